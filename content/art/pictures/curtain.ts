/** What flies around on the curtain between two games: "res/ui/curtain". */
import { tones } from '../../kit/theme/color';
import { bow, flower, heart, shaded, star } from '../motifs';
import type { Picture } from '../picture';

const SIZE = 72;
const piece = (name: string, draw: () => string): Picture => ({
  path: `res/ui/curtain/${name}.png`,
  width: SIZE,
  height: SIZE,
  draw,
});
const line = { stroke: '#fff', 'stroke-width': 9 };
const middle = SIZE / 2;

export default [
  piece('flower', () => flower(middle, middle, 66, 8)),
  piece('heart', () => heart(middle, middle, 62, { fill: shaded(tones.rose), ...line }, -10)),
  piece('star', () => star(middle, middle, 64, { fill: shaded(tones.gold), ...line }, 12)),
  piece('bow', () => bow(middle, middle, 64, tones.lilac, -6)),
] satisfies Picture[];
