/** Heads of the player's character and of the clients, each on a round photo: "res/icon_head/ROLE.png". */
import { color, type ToneName, tones } from '../../kit/theme/color';
import { drawn } from '../items/drawn';
import { emoji } from '../items/emoji';
import { type Drawing, stickerFilter } from '../items/sticker';
import type { Picture } from '../picture';
import { at, blur, group, oval, round } from '../svg';

const SIZE = 110;
const MIDDLE = SIZE / 2;

/** The head stands a little over the upper edge. */
function portrait(role: string, ground: ToneName, head: Drawing, size = 0.78): Picture {
  const { light, main, deep } = tones[ground];
  return {
    path: `res/icon_head/${role}.png`,
    width: SIZE,
    height: SIZE,
    draw: () =>
      oval(MIDDLE, MIDDLE + 5, 47, 47, { fill: color.shadow, opacity: 0.35, filter: blur(2.5) }) +
      oval(MIDDLE, MIDDLE + 1, 48, 48, { fill: '#fff', stroke: deep, 'stroke-width': 2.5 }) +
      oval(MIDDLE, MIDDLE + 1, 42, 42, { fill: round(['#fff', light, main], 0.5, 0.35, 0.85) }) +
      at(MIDDLE, MIDDLE - 2, size, 0, group({ filter: stickerFilter() }, head())),
  };
}

const girl =
  (name: 'hair' | 'tails' | 'girl', hair: ToneName, bow: ToneName): Drawing =>
  () =>
    drawn[name](tones[hair], tones[bow]);

export default [
  portrait('main', 'pink', girl('girl', 'gold', 'pink')),
  portrait('r1', 'rose', girl('tails', 'pink', 'rose')),
  portrait('r2', 'mint', emoji('rabbit-face', { grey: 335 })),
  portrait('r3', 'lilac', girl('hair', 'peach', 'lilac')),
  portrait('r4', 'sky', girl('tails', 'gold', 'sky')),
  portrait('r5', 'lilac', girl('hair', 'lilac', 'sky')),
  portrait('r6', 'sky', emoji('penguin')),
  portrait('r7', 'peach', girl('tails', 'peach', 'rose')),
  portrait('r8', 'gold', girl('hair', 'rose', 'gold')),
  portrait('r9', 'mint', emoji('cat-face')),
  portrait('r10', 'lilac', girl('girl', 'sky', 'gold')),
  portrait('r11', 'mint', emoji('old-woman-light')),
  portrait('r12', 'rose', girl('tails', 'lilac', 'rose')),
  portrait('r13', 'sky', girl('hair', 'mint', 'pink')),
  portrait('r14', 'pink', emoji('bear')),
  portrait('r15', 'mint', girl('hair', 'peach', 'mint')),
  portrait('r16', 'sky', emoji('snowman-without-snow')),
  portrait('r17', 'gold', emoji('fox')),
  portrait('r18', 'pink', girl('hair', 'gold', 'pink')),
  portrait('r19', 'peach', emoji('dragon-face')),
  portrait('r20', 'gold', girl('girl', 'rose', 'gold')),
];
