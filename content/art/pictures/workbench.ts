/** The tailor's workbench. */
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { type Drawing, stuck } from '../items/sticker';
import { pale } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { tailorRoom } from '../scenes/tailorRoom';
import { box, disc, down, each, line, path } from '../svg';

const { pink, lilac, gold, rose } = tones;
const FOLDER = 'res/ui/pnl_diy_operation_main';

const round = (name: string, light: string, deep: string, rim: string): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: 92,
  height: 92,
  draw: () =>
    disc(46, 48, 43, { fill: '#7a4bb0', opacity: 0.22 }) +
    disc(46, 45, 42, { fill: down(light, deep), stroke: rim, 'stroke-width': 5 }),
});
const tool = (name: string, drawing: Drawing): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: 76,
  height: 76,
  draw: () => stuck(drawing, 38, 38, 58),
});
const can = () =>
  box(-20, -18, 40, 62, 10, { fill: pale(pink) }) +
  path('M-20,-16 Q-18,-34 -8,-34 H8 Q18,-34 20,-16Z', { fill: down('#fff', lilac.light) }) +
  box(-8, -46, 16, 13, 4, { fill: gold.main }) +
  each(
    [
      [-24, -44, 5],
      [-38, -52, 4],
      [-36, -36, 4],
      [-50, -44, 3],
    ],
    ([x, y, r]) => disc(x, y, r, { fill: pink.main }),
  );

export default [
  { path: 'res/ui/bg/tailor_bg.jpg', ...FULL_SCREEN, draw: tailorRoom },
  round('select', pink.light, pink.main, '#ffffff'),
  round('art06', '#ffffff', '#f1e2fb', lilac.light),
  // A wish that was not fulfilled.
  {
    path: `${FOLDER}/missed.png`,
    width: 48,
    height: 48,
    draw: () =>
      disc(24, 24, 21, { fill: pale(rose), stroke: '#fff', 'stroke-width': 4 }) +
      line('M16,16 L32,32 M32,16 L16,32', '#fff', 6),
  },
  tool('spray', can),
  tool('fill', emoji('bucket')),
] satisfies Picture[];
