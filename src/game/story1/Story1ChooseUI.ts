import { ChapterChooseUI } from '../chapter/ChapterChooseUI';

/** The buttons of chapter 1's scene for choosing anew. */
export class Story1ChooseUI extends ChapterChooseUI {}
