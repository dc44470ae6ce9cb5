import { ChapterChooseUI } from '../chapter/ChapterChooseUI';

/** The buttons of chapter 4's scene for choosing anew. */
export class Story4ChooseUI extends ChapterChooseUI {}
