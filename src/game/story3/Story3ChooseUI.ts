import { ChapterChooseUI } from '../chapter/ChapterChooseUI';

/** The buttons of chapter 3's scene for choosing anew. */
export class Story3ChooseUI extends ChapterChooseUI {}
