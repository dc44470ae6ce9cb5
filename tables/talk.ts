import type { Report } from './Table';
import type { Rows, TalkRow, TaskRow } from './types';

type Line = Omit<TalkRow, 'type'>;

/**
 * Somebody who talks. The result makes one line: which face the speaker shows (a number, or the full name of another
 * picture), the text, and the picture of somebody who listens on the other side.
 */
const speaker =
  (name: string, pictures: string, side: 'left' | 'right') =>
  (face: number | string, txt: string, listener = ''): Line => ({
    txt,
    show: typeof face === 'number' ? `${pictures}_emo${face}` : face,
    hide: listener,
    name,
    namebox: side === 'left' ? 1 : 2,
  });

export const mia = speaker('米雅', 'npc1', 'left');
export const kevin = speaker('凯文', 'npc2', 'left');
export const susan = speaker('苏珊', 'npc3', 'right');
/** Whoever is made over in a chapter. */
export const subject = (name: string, chapter: number) => speaker(name, `story${chapter}`, 'right');

/** Somebody talks about what another task has brought home. */
export const about = (task: number, line: Line): Line => ({ ...line, about: task });

/** The same lines, with everybody on the other side. */
export const acrossStage = (...lines: Line[]) =>
  lines.map((line): Line => ({ ...line, namebox: line.namebox === 1 ? 2 : 1 }));

/** The lines of a chapter by task. The first "x" of a line is shown as the heroine's name. */
export function talkTable(lines: Record<number, Line[]>) {
  const rows: Rows<TalkRow> = {};
  for (const [task, spoken] of Object.entries(lines)) {
    spoken.forEach((line, index) => {
      const type = `${task}_${index + 1}`;
      rows[type] = { type, ...line };
    });
  }
  return rows;
}

const pictures = new Set(
  `npc1_emo1 npc1_emo2 npc1_emo3 npc1_emo4 npc1_emo5 npc1_emo6 npc1_emo7 npc1_emo8
  npc2_emo1 npc2_emo2 npc2_emo3 npc2_emo4 npc2_emo5 npc2_emo6 npc2_emo7 npc2_emo8 npc2_emo9
  npc3_emo1 npc3_emo2 npc3_emo3 npc3_emo4 npc3_emo5
  story1_emo1 story1_emo2 story1_emo2_1 story1_emo3 story1_emo4 story2_emo1 story2_emo1_1 story2_emo2 story2_emo3 story2_emo4
  story3_emo1 story3_emo2 story3_emo3 story3_emo4 story4_emo1 story4_emo2 story4_emo3 story4_emo4
  story5_emo1 story5_emo2 story5_emo3 story5_emo3_1 story5_emo3_2 story5_emo3_3
  story6_emo1 story6_emo2 story6_emo2_1 story6_emo3 story7_emo1 story7_emo2 story7_emo3 story7_emo4 story7_emo5 story7_emo6
  union0 union1 union2 union2_0 union2_1 union2_2 union3_0_1 union3_0_2 union3_1 union4_0_1 union4_0_2 union4_1
  union5_0_1 union5_0_2 union5_1 union6_0_1 union6_0_2 union6_1 union7_0_1 union7_0_2 union7_1`.split(/\s+/),
);

export function checkTalk(rows: Rows<TalkRow>, tasks: Rows<TaskRow>, report: Report) {
  const wanted = Object.values(tasks).flatMap(({ type, talkNum }) =>
    Array.from({ length: talkNum }, (_, index) => `${type}_${index + 1}`),
  );
  for (const key of wanted) if (!rows[key]) report(`line ${key} is missing`);
  for (const [key, row] of Object.entries(rows)) {
    if (!wanted.includes(key)) report(`line ${key} is never played`);
    for (const picture of [row.show, row.hide]) {
      if (picture && !pictures.has(picture)) report(`line ${key} shows the unknown picture "${picture}"`);
    }
    if (row.about && !tasks[row.about]) report(`line ${key} is about the unknown task ${row.about}`);
    if (/[a-z]x|x[a-z]|x.*x/i.test(row.txt)) report(`line ${key} has an "x" that is not the heroine's name`);
  }
}
