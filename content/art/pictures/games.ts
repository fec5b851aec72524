/** What other games look like on a phone: "res/games/NAME.png", and a second set in "res/games/round". */
import { type ToneName, tones } from '../../kit/theme/color';
import { animals } from '../items/animals';
import { drawn } from '../items/drawn';
import { emoji } from '../items/emoji';
import { type Drawing, stickerFilter } from '../items/sticker';
import { star4 } from '../motifs';
import type { Picture } from '../picture';
import { at, blur, box, down, group, oval, round } from '../svg';

const SIZE = 96;

const square = (name: string, ground: ToneName, drawing: Drawing): Picture => ({
  path: `res/games/${name}.png`,
  width: SIZE,
  height: SIZE,
  draw: () =>
    box(8, 12, 80, 80, 22, { fill: tones.lilac.line, opacity: 0.35, filter: blur(3) }) +
    box(7, 6, 82, 82, 22, { fill: down(tones[ground].light, tones[ground].main), stroke: '#fff', 'stroke-width': 4 }) +
    at(SIZE / 2, SIZE / 2 - 1, 0.56, 0, group({ filter: stickerFilter() }, drawing())),
});

/** A medal with a golden rim. */
const medal = (name: string, ground: ToneName, drawing: Drawing): Picture => ({
  path: `res/games/round/${name}.png`,
  width: SIZE,
  height: SIZE,
  draw: () =>
    oval(48, 51, 40, 40, { fill: tones.lilac.line, opacity: 0.35, filter: blur(2) }) +
    oval(48, 47, 43, 43, {
      fill: down(tones.gold.light, tones.gold.deep),
      stroke: tones.gold.line,
      'stroke-width': 2,
    }) +
    oval(48, 47, 37, 37, {
      fill: round([tones[ground].light, tones[ground].deep]),
      stroke: '#fff',
      'stroke-width': 2,
    }) +
    at(48, 47, 0.54, -8, group({ filter: stickerFilter() }, drawing())) +
    star4(78, 18, 22),
});

const game = (...look: Parameters<typeof square>) => [square(...look), medal(...look)];

export default [
  game('balloon', 'sky', emoji('balloon')),
  game('cake', 'pink', emoji('shortcake')),
  game('candy', 'mint', emoji('candy')),
  game('castle', 'lilac', emoji('castle')),
  game('cat', 'peach', () => animals.cat(tones.lilac, tones.gold)),
  game('crown', 'pink', () => drawn.crown()),
  game('flower', 'mint', () => drawn.flower(tones.pink)),
  game('rabbit', 'gold', () => animals.rabbit(tones.pearl, tones.pink)),
  game('star', 'lilac', () => drawn.star(tones.gold)),
  game('unicorn', 'sky', () => animals.unicorn(tones.pink, tones.lilac)),
].flat();
