/** The people whom the chapters make over, in their order. */
import type { PerChapter } from '../../tables/chapterNumbers';
import type { Subject } from '../person/portraits';
import { subject as qinghe } from '../story1/portraits';
import { subject as wanqing } from '../story2/portraits';
import { subject as anan } from '../story3/portraits';
import { subject as zhixia } from '../story4/portraits';
import { subject as jingming } from '../story5/portraits';
import { subject as ruohan } from '../story6/portraits';
import { subject as nanzhi } from '../story7/portraits';

export const subjects: PerChapter<Subject> = [qinghe, wanqing, anan, zhixia, jingming, ruohan, nanzhi];
