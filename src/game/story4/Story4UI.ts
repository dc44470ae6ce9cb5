import { ChapterUI } from '../chapter/ChapterUI';

/** The buttons over chapter 4. */
export class Story4UI extends ChapterUI {}
