/** The runs on the ice: the words for their ends, the finish, and what is counted. */
import { type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { letters } from '../letters';
import { star4 } from '../motifs';
import type { Picture } from '../picture';
import { each } from '../svg';

const SPARKS: readonly [x: number, y: number, size: number][] = [
  [46, 44, 46],
  [396, 36, 40],
  [384, 134, 30],
  [66, 140, 30],
];
const result = (file: string, words: string, tone: Tone, stars: number): Picture => ({
  path: `res/ui/pnl_skating_show/${file}.png`,
  width: 440,
  height: 170,
  draw: () =>
    letters(words, 220, 112, 82, tone, -4) +
    each(SPARKS.slice(0, stars), (x, y, size) => star4(x, y, size, tones.gold.main) + star4(x, y, size * 0.6)),
});

export default [
  result('art_03', '滑冰成功', tones.pink, 4),
  result('art_09', '差一点点', tones.lilac, 0),
  sticker('res/ui/skating/finish.png', emoji('chequered-flag', { grey: 330 })),
  sticker('res/ui/skating/fan.png', emoji('folding-hand-fan')),
] satisfies Picture[];
