import type { Label, Node } from '../../engine';
import { CombieGameData } from '../combieGame/CombieGameData';
import { GoldData } from '../DataMgr/GoldData';
import { GridGameData } from '../gridGame/GridGameData';
import { RewardBox } from './RewardBox';
import { TopInfo, TopInfoType } from './TopInfo';

/** What the box can give, by the award's kind. */
const AWARDS: Record<string, { icon: string; type: TopInfoType; pay(amount: number): void }> = {
  drop9: { icon: 'icon1', type: TopInfoType.Gold, pay: (amount) => GoldData.Instance.SetGoldNum(amount) },
  hdrop1: { icon: 'icon2', type: TopInfoType.Heart, pay: (amount) => GridGameData.Instance.setHeartCount(amount) },
  drop8: { icon: 'icon3', type: TopInfoType.Energy, pay: (amount) => CombieGameData.Instance.setEnergy(amount) },
};

/** Gives an award of the merge board once more. */
export class GetBox extends RewardBox {
  /** Where the icons fly from. */
  iconNode!: Node;
  numlabel!: Label;
  private kind = '';
  private amount = 0;

  ShowBox(kind: string, amount: number) {
    this.kind = kind;
    this.amount = amount;
    for (const { icon } of Object.values(AWARDS)) {
      const picture = this.iconNode.find(icon);
      if (picture) picture.active = icon === AWARDS[kind]?.icon;
    }
    this.numlabel.text = `x${amount}`;
    this.open();
  }

  GetBtnClick() {
    const award = AWARDS[this.kind];
    award?.pay(this.amount);
    if (award) TopInfo.Instance?.getAward(award.type, this.iconNode.toWorld(), 1, 3);
    this.close();
  }

  CloseBtnClick() {
    this.close();
  }
}
