import { ChapterUI } from '../chapter/ChapterUI';

/** The buttons over chapter 5. */
export class Story5UI extends ChapterUI {}
