/** The board on which the detectives pin their cases: quilted cloth under crossed ribbons, and notes at its edges. */
import { tones } from '../../kit/theme/color';
import { staggered } from '../arranged';
import { emoji } from '../items/emoji';
import { stuck } from '../items/sticker';
import { softShadow, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { at, box, contour, disc, down, each, filled, oval, path, round, times } from '../svg';

const STEP = 192;
const RIBBON = 15;
const { gold, lilac, pink, pearl } = tones;

/** Draws something in each field of the quilt. The first one is at this x, on the top edge. */
const onQuilt = (x: number, draw: (x: number, y: number) => string) =>
  staggered(x, 0, STEP, STEP / 2, 6, 2 * Math.ceil(H / STEP), draw);

/** Each field is a cushion with light in its middle. */
const cushions = () =>
  onQuilt(MIDDLE - 2 * STEP, (x, y) =>
    path(`M${x},${y - STEP / 2} l${STEP / 2},${STEP / 2} l${-STEP / 2},${STEP / 2} l${-STEP / 2},${-STEP / 2}Z`, {
      fill: round(['#fff/.5', '#fff/.12', '#8a6bd0/.16']),
    }),
  );

/** A ribbon runs through the corners of the cushions, to the right or to the left. */
const ribbon = (x: number, slope: 1 | -1) => {
  const line = (shift: number) => `M${x - slope * 40},${shift - 40} l${slope * (H + 80)},${H + 80}`;
  return (
    path(line(5), { stroke: '#7a55bd', 'stroke-width': RIBBON, 'stroke-opacity': 0.2 }) +
    path(line(0), { stroke: pink.light, 'stroke-width': RIBBON }) +
    path(line(0), { stroke: '#fff', 'stroke-width': RIBBON - 10, 'stroke-opacity': 0.55 })
  );
};
const ribbons = () => {
  const across = Math.ceil(W / STEP);
  const count = across + Math.ceil(H / STEP);
  const left = MIDDLE - STEP / 2 - Math.floor(across / 2) * STEP;
  return (
    times(count, (i) => ribbon(left + (across - 1 - i) * STEP, 1)) + times(count, (i) => ribbon(left + i * STEP, -1))
  );
};

/** In the corners between the fields. */
const buttons = () =>
  onQuilt(
    MIDDLE - 2.5 * STEP,
    (x, y) =>
      oval(x, y + 4, 13, 12, { fill: '#6f4bb5', opacity: 0.28 }) +
      disc(x, y, 12, { fill: round([pearl.light, pearl.main, pearl.deep], 0.38, 0.3, 0.8) }) +
      oval(x - 4, y - 4, 3.6, 2.6, { fill: '#fff' }),
  );

/** A slip of paper, held by the ribbons. */
const note = (x: number, y: number, turn: number, paper: string, sign: string) =>
  at(
    x,
    y,
    1,
    turn,
    box(-52, -50, 104, 112, 8, softShadow(0.3, 6)),
    box(-52, -56, 104, 112, 8, { fill: paper }),
    box(-52, -56, 104, 14, 6, { fill: '#fff', opacity: 0.6 }),
    at(0, 4, 0.72, 0, sign),
  );

export function memoBoard(): string {
  const notes = [
    note(32, 316, -12, '#fff4d2', emoji('magnifying-glass-tilted-left', { grey: 335 })()),
    note(738, 268, 10, '#ffe3ef', emoji('paw-prints')()),
    note(32, 640, 9, '#e1f6ea', emoji('old-key')()),
    note(738, 560, -9, '#e5ecff', emoji('light-bulb')()),
    note(32, 1130, -7, '#ffe3ef', emoji('crown')()),
    note(738, 1050, 12, '#fff4d2', emoji('footprints')()),
  ];
  return (
    backdrop('#d9c8ff', '#e6cdfa', '#f7cfe8', '#ffd8e2') +
    cushions() +
    ribbons() +
    buttons() +
    notes.join('') +
    star4(150, 420, 30, gold.light, 0.9) +
    star4(W - 130, 800, 26, '#fff', 0.9) +
    oval(MIDDLE, H * 0.45, W * 0.62, H * 0.5, { fill: round(['#fff/.28', '#fff/0']) }) +
    filled(W, 130, down(`${lilac.deep}/.35`, `${lilac.deep}/0`))
  );
}

/** The very last case: a night sky with everything that has helped to solve the others. */
export function specialCase(): string {
  const width = 532;
  const height = 300;
  const things = ['crystal-ball', 'old-key', 'crown', 'magnifying-glass-tilted-left', 'gem-stone'];
  return (
    box(0, 0, width, height, 28, { fill: down('#4a3aa6', '#7a55cf', '#c584e6') }) +
    times(40, (i) => star4((i * 97) % width, (i * 53) % 190, 6 + (i % 5) * 3, '#fff', 0.35 + (i % 4) * 0.15)) +
    oval(width / 2, 130, 190, 120, { fill: round([`${gold.light}/.7`, `${gold.light}/0`]) }) +
    each(things, (name, i) => {
      const side = i - 2;
      return stuck(emoji(name), width / 2 + side * 92, 128 - (2 - Math.abs(side)) * 14, i === 2 ? 115 : 82, side * 7);
    }) +
    box(5, 5, width - 10, height - 10, 24, contour(gold.main, 6))
  );
}
