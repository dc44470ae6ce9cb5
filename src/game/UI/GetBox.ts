import type { Label, Node } from '../../engine';
import type { Balance } from '../DataMgr/rewards';
import { giveReward } from './giveReward';
import { RewardBox } from './RewardBox';

/** What the box can give, and its picture. */
const AWARDS: Record<string, { icon: string; reward: Balance }> = {
  drop9: { icon: 'icon1', reward: 'gold' },
  hdrop1: { icon: 'icon2', reward: 'heart' },
  drop8: { icon: 'icon3', reward: 'energy' },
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
    const kind = AWARDS[this.kind]?.reward;
    if (kind) giveReward({ kind, amount: this.amount }, { from: this.iconNode.toWorld(), count: 3 });
    this.close();
  }

  /** The box says that the player has won it. */
  CloseBtnClick() {
    this.GetBtnClick();
  }
}
