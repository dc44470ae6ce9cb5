import { Component, findFrame, type Skeleton } from '../../engine';
import { SpineTool } from '../../tools/SpineTool';
import { type FriendLook, optionLook, smile, startLook } from './looks';

/** A letter friend's figure. What she wears lasts as long as the page. */
export class LetterDress extends Component {
  bodySK!: Skeleton;
  personNum = 0;

  /** Puts on the friend's own clothes. */
  InitializedPerson(friend: number) {
    this.personNum = friend;
    this.wear(startLook(friend));
  }

  /** Hair. */
  ChangeDress1(option: number) {
    this.change(1, option);
  }

  /** Clothes. */
  ChangeDress2(option: number) {
    this.change(2, option);
  }

  /** Shoes. */
  ChangeDress3(option: number) {
    this.change(3, option);
  }

  /** What is held or worn beside. */
  ChangeDress4(option: number) {
    this.change(4, option);
  }

  /** Looks happy with the old hair. */
  smile() {
    this.wear(smile(this.personNum));
  }

  /** A hop of joy. */
  hop() {
    SpineTool.playAnim(this.bodySK, 'joy', false, () => SpineTool.playAnim(this.bodySK, 'stand', true));
  }

  /** Stands still, as in a photo. */
  freeze() {
    SpineTool.playAnim(this.bodySK, 'None');
  }

  private change(step: number, option: number) {
    this.wear(optionLook(this.personNum, step, option));
  }

  private wear(look: FriendLook) {
    for (const [slot, picture] of Object.entries(look)) SpineTool.changeSlot(this.bodySK, slot, findFrame(picture));
  }
}
