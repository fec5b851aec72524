/** The runs on the ice: the words for their ends, the finish, and what is counted. */
import { type Tone, tones } from '../../kit/theme/color';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { resultWords } from '../resultWords';
import { effect, group, oval, round } from '../svg';

const result = (file: string, words: string, tone: Tone, stars: number) =>
  resultWords(`res/ui/pnl_skating_show/${file}.png`, words, tone, stars);

/** Whoever can be won by skating, in front of a soft light. */
const portrait = (path: string, character: number): Picture => ({
  path,
  width: 154,
  height: 216,
  draw: () => oval(77, 120, 74, 92, { fill: round(['#ffffff/.95', '#ffffff/.6', '#ffffff/0']) }),
  paste: [{ file: `content/taken/${largeFigureOf(character)}`, x: 6, y: 6, width: 142 }],
});

/** The great fan, and its cover while it has no energy. */
const greatFan = emoji('folding-hand-fan');
const pale = () => effect('pale', (id) => `<filter id="${id}"><feColorMatrix type="saturate" values="0.08"/></filter>`);

export default [
  portrait('res/ui/pnl_skating_stage/role.png', 21),
  portrait('res/ui/pnl_skating_2nd_phase/art_09.png', 22),
  portrait('res/ui/pnl_collect_main/collect_role/role_23.png', 23),
  portrait('res/ui/pnl_collect_main/collect_role/role_25.png', 25),
  sticker('res/ui/skating/greatFan.png', greatFan, 240),
  sticker('res/ui/skating/greatFanShade.png', () => group({ filter: pale() }, greatFan()), 240),
  result('art_03', '滑冰成功', tones.pink, 4),
  result('art_09', '差一点点', tones.lilac, 0),
  sticker('res/ui/skating/finish.png', emoji('chequered-flag', { grey: 330 })),
  sticker('res/ui/skating/fan.png', emoji('folding-hand-fan')),
] satisfies Picture[];
