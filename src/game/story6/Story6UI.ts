import { ChapterUI } from '../chapter/ChapterUI';

/** The buttons over chapter 6. */
export class Story6UI extends ChapterUI {}
