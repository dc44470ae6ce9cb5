import type { ChapterNumber } from '../../../tables/chapterNumbers';

/** Where a picture lies in its frame, and how large. */
export interface Place {
  x: number;
  y: number;
  scale: number;
}

export interface HandbookChapter {
  /** Of the person who is made over. */
  name: string;
  title: string;
  /** The room in its preview and enlarged. */
  room: Place;
  largeRoom: Place;
}

const chapter = (name: string, title: string, room: Place, largeRoom: Place): HandbookChapter => ({
  name,
  title,
  room,
  largeRoom,
});
const at = (x: number, y: number, scale = 0.3): Place => ({ x, y, scale });

/** What the handbook tells of each chapter. */
export const handbookChapters: Record<number, HandbookChapter> = {
  1: chapter('青禾', '女插画师的烦恼', at(-25, 35), at(12, 49, 0.33)),
  2: chapter('晚晴', '时尚小编大改造', at(20, 20), at(-5, -81, 0.36)),
  3: chapter('安安', '社恐宅女的愿望', at(-25, -50), at(-80, -30)),
  4: chapter('知夏', '职场女孩变身记', at(-40, -60), at(12, -10, 0.37)),
  5: chapter('景明', '男医生重拾自信', at(-150, -35), at(-45, -30, 0.29)),
  6: chapter('若涵', '超模的回归之路', at(24, -60), at(-29, -102, 0.34)),
  7: chapter('南枝', '花艺师惊艳逆袭', at(30, 10), at(-24, -15, 0.27)),
} satisfies Record<ChapterNumber, HandbookChapter>;
