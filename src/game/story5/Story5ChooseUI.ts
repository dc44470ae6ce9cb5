import { ChapterChooseUI } from '../chapter/ChapterChooseUI';

/** The buttons of chapter 5's scene for choosing anew. */
export class Story5ChooseUI extends ChapterChooseUI {}
