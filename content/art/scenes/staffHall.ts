/** Where staves are made: a hall of crystal above the clouds, with a round stage in its middle. */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { onArch, onOval } from '../arranged';
import { shaded, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { type Attributes, at, blur, box, contour, down, each, group, line, oval, path, round, times } from '../svg';
import { cloud, sparkles } from './nature';

/** The height of the doll's feet, on every screen. */
const FEET = H / 2 + 240;
const { gold, lilac, mint, pink, sky } = tones;

const crystal = (x: number, y: number, width: number, height: number, tone: Tone, turn: number) =>
  at(
    x,
    y,
    1,
    turn,
    path(`M${-width / 2},0 V${-height * 0.74} L${-width * 0.08},${-height} L${width / 2},${-height * 0.68} V0Z`, {
      fill: down('#ffffff', tone.light, tone.main, tone.deep),
      stroke: '#fff',
      'stroke-width': 3,
      'stroke-opacity': 0.8,
      'stroke-linejoin': 'round',
    }),
    path(`M${-width * 0.08},${-height} L${width * 0.1},${-height * 0.66} V0 H${width / 2} V${-height * 0.68}Z`, {
      fill: tone.deep,
      opacity: 0.26,
    }),
    line(`M${-width * 0.34},${-height * 0.66} V${-height * 0.16}`, '#fff', width * 0.09, { opacity: 0.7 }),
  );

/** Light in all colours of the staves, behind an arch of stars. */
const aurora = () =>
  group(
    { filter: blur(16), opacity: 0.6 },
    each(['#8affd8', '#7cc4ff', '#c4a0ff', '#ff9cd6'], (color, i) =>
      line(
        `M-40,${330 + i * 58} C150,${160 + i * 66} 300,${430 + i * 40} 470,${250 + i * 60} S720,${190 + i * 70} 820,${320 + i * 50}`,
        color,
        64,
      ),
    ),
  );

const runes = () =>
  onOval(MIDDLE, FEET, 246, 246 * 0.26, 18, (x, y, i) => star4(x, y, i % 3 ? 14 : 26, '#fffbe0', 0.95));
const ring = (radius: number, attributes: Attributes) => oval(MIDDLE, FEET, radius, radius * 0.26, attributes);

export function staffHall(): string {
  const roll = dice(23);
  return (
    backdrop('#5a4fc0', '#7c66dc', '#a988ee', '#d8a8f0', '#f8c8e4', '#ffe0e0') +
    times(70, () => star4(roll() * W, roll() * 640, 5 + roll() * 12, '#fff', 0.4 + roll() * 0.5)) +
    aurora() +
    oval(MIDDLE, 560, 420, 500, { fill: round(['#fffbe8/.95', '#fff0f4/.6', '#f4d8ff/.25', '#f4d8ff/0']) }) +
    onArch(MIDDLE, 620, 300, 420, 25, (x, y, i) => star4(x, y, i % 4 ? 16 : 36, '#fff6d0', 0.9)) +
    cloud(96, 800, 150, 0.75) +
    cloud(676, 790, 160, 0.75) +
    crystal(64, 900, 92, 380, lilac, -9) +
    crystal(150, 910, 66, 250, sky, 5) +
    crystal(10, 920, 80, 250, pink, -16) +
    crystal(706, 900, 92, 400, sky, 8) +
    crystal(622, 912, 64, 240, lilac, -6) +
    crystal(760, 920, 80, 260, mint, 15) +
    box(0, 838, W, H - 838, 0, { fill: down('#e8c4f4/0', '#d9b4f4/.9', '#b898ec') }) +
    ring(330, { fill: down('#ffffff', '#f2dcff', '#c8a8f4'), stroke: '#fff', 'stroke-width': 5 }) +
    path(`M${MIDDLE - 330},${FEET} a330,86 0 0 0 660,0 v26 a330,86 0 0 1 -660,0Z`, { fill: shaded(gold) }) +
    ring(286, { fill: round(['#fffdf0', '#fff0fa', '#e6ccff']), stroke: gold.main, 'stroke-width': 4 }) +
    ring(206, contour('#fff', 4)) +
    ring(150, { fill: round(['#ffffff', '#ffffff/0']) }) +
    runes() +
    cloud(70, 1030, 130, 0.9) +
    cloud(690, 1040, 140, 0.9) +
    sparkles(31, 34, W, 800, 120)
  );
}
