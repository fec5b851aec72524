/** The runs on the ice: the words for their ends, the finish, and what is counted. */
import { type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { resultWords } from '../resultWords';

const result = (file: string, words: string, tone: Tone, stars: number) =>
  resultWords(`res/ui/pnl_skating_show/${file}.png`, words, tone, stars);

export default [
  result('art_03', '滑冰成功', tones.pink, 4),
  result('art_09', '差一点点', tones.lilac, 0),
  sticker('res/ui/skating/finish.png', emoji('chequered-flag', { grey: 330 })),
  sticker('res/ui/skating/fan.png', emoji('folding-hand-fan')),
] satisfies Picture[];
