import type { Label, Node } from '../../engine';
import { RewardBox } from './RewardBox';

/** Shows what a task has paid. */
export class GetTaskReward extends RewardBox {
  reward1!: Label;
  reward2!: Label;
  /** One icon for each kind of second reward. */
  reward2Type!: Node;

  ShowBox(kind: string, experience: string, second: string) {
    for (const icon of this.reward2Type.children) icon.active = icon.name === kind;
    this.reward1.text = experience;
    this.reward2.text = second;
    this.open();
  }

  GetBtnClick() {
    this.close();
  }

  CloseBtnClick() {
    this.close();
  }
}
