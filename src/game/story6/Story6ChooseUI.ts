import { ChapterChooseUI } from '../chapter/ChapterChooseUI';

/** The buttons of chapter 6's scene for choosing anew. */
export class Story6ChooseUI extends ChapterChooseUI {}
