/** What the player hangs on a garment. */
import type { DesignName } from '../models/wardrobe/designs';
import type { Style } from '../models/wardrobe/wear';
import { numbered } from './numbered';

/**
 * Entries carry no id of their own; it comes from the place in the list. The compiler insists on
 * exactly two styles for each ornament.
 */
interface Ornament {
  readonly design: DesignName;
  readonly styles: readonly [Style, Style];
  readonly desc: string;
  readonly isFree?: boolean;
}

/**
 * The ids run from 6001 for sash to 6010 for littleWings, and the five free ornaments have 6001 to
 * 6005. New ones belong at the end: an entry put before flutter would move flutter from 6006 to
 * 6007 and shift all that follow it.
 */
export const ornaments = numbered<Ornament>(6001, [
  { design: 'sash', styles: ['sweet', 'cute'], desc: '长长的飘带，走到哪儿飘到哪儿。', isFree: true },
  { design: 'sweetHeart', styles: ['sweet', 'elegant'], desc: '把“喜欢”两个字，大大方方挂出来。', isFree: true },
  { design: 'luckyStar', styles: ['lively', 'dreamy'], desc: '一颗大星星，牵着三颗小星星。', isFree: true },
  { design: 'roses', styles: ['elegant', 'classical'], desc: '三朵玫瑰挤在一起，说悄悄话呢。', isFree: true },
  { design: 'jingle', styles: ['lively', 'cute'], desc: '叮铃铃，小铃铛替你打招呼！', isFree: true },
  { design: 'flutter', styles: ['dreamy', 'fresh'], desc: '嘘，它刚停下来，别吓跑它。' },
  { design: 'sleepyMoon', styles: ['dreamy', 'cool'], desc: '弯弯的月亮，怀里抱着小星星。' },
  { design: 'bunny', styles: ['cute', 'lively'], desc: '红着脸的小兔子，想跟你一起出门。' },
  { design: 'pearlSwags', styles: ['elegant', 'fresh'], desc: '一颗一颗数过去，正好挂满腰间。' },
  { design: 'littleWings', styles: ['cool', 'dreamy'], desc: '有了它，裙子也想飞起来。' },
]);
