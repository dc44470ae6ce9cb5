import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

/** The heroine of chapter 1. */
export class Story1Dress extends ChapterDress {
  get def() {
    return person;
  }

  /** Painted lids behind glasses look like sunglasses: with them her eyes stay open while everybody looks at her. */
  private get hasNewGlasses() {
    return !!this.headSK.getPicture('temples');
  }

  protected override get staring() {
    return this.hasNewGlasses ? 'wide' : super.staring;
  }

  override CloseEye() {
    if (!this.hasNewGlasses) super.CloseEye();
  }
}
