/** Skincare: its tools and what they stamp, the dish on which they wait, and a soap bubble. */
import { tones } from '../../kit/theme/color';
import { toolDrawings } from '../../skincare/drawings';
import { TOOL_SIZE, tools } from '../../skincare/tools';
import { inCircle } from '../arranged';
import { sticker } from '../items/sticker';
import { eyeLights, heart, softShadow } from '../motifs';
import type { Picture } from '../picture';
import { blur, disc, down, line, moved, round, turned } from '../svg';
import { roundStamp } from './brushes';

const { pink, lilac, sky, mint, gold } = tones;

/** Cream covers evenly up to a soft rim. */
const CREAM = [1, 1, 1, 1, 1, 0.8, 0];
const stampSizes = new Map(tools.map(({ stamp, stampSize }) => [stamp, stampSize]));
const stamps = [...stampSizes].map(([file, size]) => roundStamp(file, size, CREAM));

const scallops = (radius: number, fill: string) => inCircle(16, () => disc(0, -72, radius, { fill }));
const dish: Picture = {
  path: 'res/ui/pnl_skincare/dish.png',
  width: 200,
  height: 200,
  draw: () =>
    moved(
      100,
      98,
      disc(0, 6, 86, softShadow(0.35, 4)),
      scallops(17.5, pink.deep),
      scallops(15, '#ffffff'),
      disc(0, 0, 76, { fill: '#ffffff' }),
      inCircle(16, () => disc(0, -77, 3, { fill: pink.main })),
      disc(0, 0, 66, { fill: down(lilac.light, pink.light), stroke: gold.main, 'stroke-width': 3 }),
      heart(0, 3, 64, { fill: '#ffffff', opacity: 0.55 }),
    ),
};

const sheen = (turn: number, color: string) =>
  turned(turn, line('M-30,40 A50,50 0 0 0 30,40', color, 7, { filter: blur(2.5) }));
const bubble: Picture = {
  path: 'res/ui/pnl_skincare/eff_qipao_01.png',
  width: 128,
  height: 128,
  draw: () =>
    moved(
      64,
      64,
      disc(0, 0, 60, {
        fill: round(['#fff/.08', '#fff/.12', `${sky.light}/.3`, `${sky.main}/.7`]),
        stroke: '#ffffff',
        'stroke-width': 3,
      }),
      sheen(-40, pink.main),
      sheen(40, mint.main),
      sheen(-120, gold.light),
      eyeLights(-20, -32, 62),
    ),
};

export default [
  ...tools.map(({ icon, drawing }) => sticker(icon, toolDrawings[drawing], TOOL_SIZE)),
  ...stamps,
  dish,
  bubble,
] satisfies Picture[];
