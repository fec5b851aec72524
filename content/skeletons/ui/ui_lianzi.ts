/**
 * The curtain of the slipper game, around the middle of the screen. In "l1" it comes down. In "l2" it rises again, but
 * only so far that the feet of the princess behind it are visible.
 */
import { rimmed, shaded } from '../../art/motifs';
import { across, box, contour, down, oval, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { clamp, mix } from '../../models/shape/numbers';
import { animationOf } from '../keys';
import type { Puppet } from '../puppet';

const { gold, rose } = tones;
const COLUMNS = [0, 1, 2, 3];
const WIDTH = 194;
const LENGTH = 300;
const FOLDS = 6;
const VELVET = ['#d8609c', '#f08dbd', '#f9b3d4', '#ef8abb', '#cf5796'];

/** Above the top edge of the tallest screen. */
const TOP = -640;
const FULL = { closed: 1280, open: 424, away: 6 };
const SECONDS = { falls: 1.2, rises: 1.4 };

const fold = WIDTH / FOLDS;
/** One column of cloth, which hangs from its top edge and is drawn longer or shorter. */
const cloth = () => times(FOLDS, (i) => box(i * fold - WIDTH / 2, 0, fold + 1, LENGTH, 0, { fill: across(...VELVET) }));

/** The gathered bottom end of a column with its golden fringe. */
const seam = () =>
  path(`M${-WIDTH / 2},-2 H${WIDTH / 2} V18 Q0,74 ${-WIDTH / 2},18Z`, { fill: down('#f08dbd', '#d8609c') }) +
  times(3, (i) =>
    path(
      `M${-WIDTH / 2},${-2 + i * 6} Q0,${26 + i * 17} ${WIDTH / 2},${-2 + i * 6}`,
      contour(i === 1 ? '#f9b3d4' : '#c24f8c', 3, { opacity: 0.7 }),
    ),
  ) +
  times(25, (i) => {
    const x = (i / 24 - 0.5) * (WIDTH - 8);
    const y = 18 + 28 * (1 - (x / (WIDTH / 2)) ** 2);
    return box(x - 3, y, 6, 20, 3, { fill: shaded(gold) });
  }) +
  path(`M${-WIDTH / 2},18 Q0,74 ${WIDTH / 2},18`, contour(gold.deep, 9)) +
  path(`M${-WIDTH / 2},18 Q0,74 ${WIDTH / 2},18`, contour(gold.light, 4));

/** Hangs between two columns. */
const tassel = () =>
  path('M-3,-4 L3,-4 L4,20 H-4Z', { fill: gold.deep }) +
  oval(0, 22, 11, 10, rimmed(gold, 1.5)) +
  path('M-10,28 L-15,66 Q0,74 15,66 L10,28Z', rimmed(gold, 1.5)) +
  box(-10, 30, 20, 5, 2, { fill: rose.main });

/** Falls like cloth: it arrives, and swings back a little. */
const fallen = (time: number) => {
  const share = Math.min(1, time / 0.8);
  const back = time > 0.8 ? 0.02 * Math.sin(((time - 0.8) / 0.4) * Math.PI) : 0;
  return mix(FULL.away, FULL.closed, share ** 2 - back);
};
const risen = (time: number) => {
  const share = clamp((time - 0.2) / 1.1);
  // It slows down on its way.
  return mix(FULL.closed, FULL.open, 1 - (1 - share) ** 3);
};

const motion = (name: string, seconds: number, lengthAt: (time: number) => number) =>
  animationOf(name, seconds, (phase) => {
    const length = lengthAt(phase * seconds);
    return { cloth: { scale: [1, length / LENGTH] }, seam: { move: [0, length] } };
  });

const xOf = (column: number) => (column - 1.5) * (WIDTH - 2);

export default {
  make: () => ({
    bones: [
      { name: 'cloth', y: TOP },
      { name: 'seam', y: TOP },
      ...COLUMNS.flatMap((column) => [
        { name: `cloth${column}`, parent: 'cloth', x: xOf(column) },
        { name: `seam${column}`, parent: 'seam', x: xOf(column) },
        { name: `tassel${column}`, parent: 'seam', x: xOf(column) + WIDTH / 2 },
      ]),
    ],
    slots: [
      ...COLUMNS.map((column) => ({ name: `cloth${column}`, bone: `cloth${column}`, show: 'cloth' })),
      ...COLUMNS.map((column) => ({ name: `seam${column}`, bone: `seam${column}`, show: 'seam' })),
      ...COLUMNS.map((column) => ({ name: `tassel${column}`, bone: `tassel${column}`, show: 'tassel' })),
    ],
    drawings: { cloth: cloth(), seam: seam(), tassel: tassel() },
    animations: [motion('l1', SECONDS.falls, fallen), motion('l2', SECONDS.rises, risen)],
  }),
} satisfies Puppet;
