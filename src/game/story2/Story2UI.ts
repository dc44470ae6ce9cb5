import { ChapterUI } from '../chapter/ChapterUI';

/** The buttons over chapter 2. */
export class Story2UI extends ChapterUI {}
