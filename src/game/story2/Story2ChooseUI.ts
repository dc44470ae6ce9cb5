import { ChapterChooseUI } from '../chapter/ChapterChooseUI';

/** The buttons of chapter 2's scene for choosing anew. */
export class Story2ChooseUI extends ChapterChooseUI {}
