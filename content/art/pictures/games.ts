/** What other games look like on a phone: "res/games/NAME.png", and a second set in "res/games/round". */
import { type ToneName, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { type Drawing, stuck } from '../items/sticker';
import { letters } from '../letters';
import { edged, pale, softShadow, star4 } from '../motifs';
import type { Picture } from '../picture';
import { box, disc, down, round } from '../svg';

const SIZE = 96;

/** Lists show only a game's picture, so its title is part of it. */
const titled = (title: string, ground: ToneName) => letters(title, SIZE / 2, 85, 20, tones[ground]);

const square = (name: string, title: string, ground: ToneName, drawing: Drawing): Picture => ({
  path: `res/games/${name}.png`,
  width: SIZE,
  height: SIZE,
  draw: () =>
    box(8, 12, 80, 80, 22, softShadow(0.35, 3, tones.lilac.line)) +
    box(7, 6, 82, 82, 22, { fill: pale(tones[ground]), stroke: '#fff', 'stroke-width': 4 }) +
    stuck(drawing, SIZE / 2, 38, 54) +
    titled(title, ground),
});

/** A medal with a golden rim. */
const medal = (name: string, title: string, ground: ToneName, drawing: Drawing): Picture => ({
  path: `res/games/round/${name}.png`,
  width: SIZE,
  height: SIZE,
  draw: () =>
    disc(48, 51, 40, softShadow(0.35, 2, tones.lilac.line)) +
    disc(48, 47, 43, {
      fill: down(tones.gold.light, tones.gold.deep),
      ...edged(tones.gold),
    }) +
    disc(48, 47, 37, {
      fill: round([tones[ground].light, tones[ground].deep]),
      stroke: '#fff',
      'stroke-width': 2,
    }) +
    stuck(drawing, 48, 41, 50, -8) +
    star4(78, 18, 22) +
    titled(title, ground),
});

const game = (...look: Parameters<typeof square>) => [square(...look), medal(...look)];

export default [
  game('balloon', '气球旅行', 'sky', emoji('balloon')),
  game('cake', '草莓蛋糕', 'pink', emoji('shortcake')),
  game('candy', '糖果罐罐', 'mint', emoji('candy')),
  game('castle', '云上城堡', 'lilac', emoji('castle')),
  game('cat', '小猫午茶', 'peach', own('cat', 'lilac', 'gold')),
  game('crown', '皇冠工坊', 'pink', own('crown')),
  game('flower', '花花小园', 'mint', own('flower')),
  game('rabbit', '小兔搬家', 'gold', own('rabbit', 'pearl', 'pink')),
  game('star', '数数星星', 'lilac', own('star', 'gold')),
  game('unicorn', '彩角小马', 'sky', own('unicorn', 'pink')),
].flat();
