import { ChapterUI } from '../chapter/ChapterUI';

/** The buttons over chapter 3. */
export class Story3UI extends ChapterUI {}
