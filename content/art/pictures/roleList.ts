/** The list of characters: the podium of the chosen one, and the signs of her abilities. */
import { tones } from '../../kit/theme/color';
import { alongFront } from '../arranged';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { flower, heart, rimmed, softShadow } from '../motifs';
import type { Picture } from '../picture';
import { contour, down, oval, path, round } from '../svg';

const { gold, pink, rose, lilac, sky } = tones;
const SIZE = { width: 520, height: 170 };
const MIDDLE = SIZE.width / 2;
const TOP = 62;
const PETALS = [undefined, pink, lilac, undefined, rose, sky];

/** A round step of pink porcelain with a golden edge. */
const step = (y: number, radius: number, thick: number) => {
  const flat = radius * 0.2;
  return (
    path(
      `M${MIDDLE - radius},${y} a${radius},${flat} 0 0 0 ${2 * radius},0 v${thick} a${radius},${flat} 0 0 1 ${-2 * radius},0Z`,
      rimmed(pink, 2.5),
    ) +
    oval(MIDDLE, y, radius, flat, { fill: down('#fff8fc', '#ffdcec'), stroke: gold.main, 'stroke-width': 6 }) +
    oval(MIDDLE, y, radius, flat, contour('#fff', 2))
  );
};

const podium: Picture = {
  path: 'res/ui/pnl_contract/podium.png',
  ...SIZE,
  draw: () =>
    oval(MIDDLE, 124, 236, 38, softShadow(0.3, 6, lilac.line)) +
    step(88, 222, 24) +
    step(TOP, 170, 20) +
    oval(MIDDLE, TOP, 130, 24, { fill: round(['#fff', '#fff3c8/.7', '#fff/0']) }) +
    alongFront(MIDDLE, 106, 216, 44, 13, (x, y, i) =>
      i % 3 === 1
        ? heart(x, y, 18, { fill: rose.main, stroke: '#fff', 'stroke-width': 4 })
        : flower(x, y, i % 2 ? 24 : 32, i * 23, PETALS[i % PETALS.length]),
    ),
};

export default [
  podium,
  sticker('res/ui/icon/water.png', emoji('droplet')),
  sticker('res/ui/icon/locked.png', emoji('locked-with-key')),
];
