import type { TalkRow } from '../../../tables/types';
import { TalkInfo } from '../DataMgr/TaskData';

/** Lines that a chapter adds to those of its table. */
export const said = (...lines: Omit<TalkRow, 'type'>[]) =>
  lines.map(
    ({ txt, show, hide, name, namebox, about }) => new TalkInfo(txt, show, hide || undefined, name, namebox, about),
  );
