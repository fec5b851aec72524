/** The icons of three games in the channel's side bar. The middle one is ours. */
import { type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import type { Picture } from '../picture';
import { ownTile } from '../services/pieces';
import { at, box, down } from '../svg';

const SIZE = 56;
const tile =
  (name: string, { light, main }: Tone) =>
  () =>
    box(3, 3, 50, 50, 14, { fill: down(light, main), stroke: '#fff', 'stroke-width': 2 }) +
    at(SIZE / 2, SIZE / 2, 0.34, 0, emoji(name)());

const picture = (name: string, draw: () => string): Picture => ({
  path: `res/ui/side_bar/${name}.png`,
  width: SIZE,
  height: SIZE,
  draw,
});

export default [
  picture('garden', tile('tulip', tones.mint)),
  picture('own', () => ownTile(SIZE / 2, SIZE / 2, 50)),
  picture('bakery', tile('cupcake', tones.gold)),
] satisfies Picture[];
