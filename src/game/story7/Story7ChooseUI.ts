import { ChapterChooseUI } from '../chapter/ChapterChooseUI';

/** The buttons of chapter 7's scene for choosing anew. */
export class Story7ChooseUI extends ChapterChooseUI {}
