import type { Label, Node } from '../../engine';
import { type Balance, payReward } from '../DataMgr/rewards';
import { flyReward } from './giveReward';
import { RewardBox } from './RewardBox';

/** What the box can give, and its picture. */
const AWARDS: Record<string, { icon: string; reward: Balance }> = {
  drop9: { icon: 'icon1', reward: 'gold' },
  hdrop1: { icon: 'icon2', reward: 'heart' },
  drop8: { icon: 'icon3', reward: 'energy' },
};

/** Gives an award of the merge board once more. The player has it as soon as the box says so. */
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
    if (this.reward) payReward(this.reward);
    this.open();
  }

  GetBtnClick() {
    if (this.reward) flyReward(this.reward, { from: this.iconNode.toWorld(), count: 3 });
    this.close();
  }

  CloseBtnClick() {
    this.GetBtnClick();
  }

  private get reward() {
    const kind = AWARDS[this.kind]?.reward;
    return kind && { kind, amount: this.amount };
  }
}
