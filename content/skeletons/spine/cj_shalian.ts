/** Gauze in front of the bay house. "open" draws it apart, and leaves it outside the screen. */
import type { BoneKeys } from '../../../src/platform/skeleton/skeletonFile';
import { star4 } from '../../art/motifs';
import { box, contour, disc, down, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import type { Puppet } from '../puppet';

const { gold, peach } = tones;

const WIDTH = 210;
const LENGTH = 300;
const FOLDS = 7;
const fold = WIDTH / FOLDS;
/** The drawing must not reach too far from its bone, so the bone makes it larger. */
const SIZE = 2.05;
const OPENS = 2.2;

/** One half, which hangs from its top inner corner. */
const gauze = () =>
  path(`M0,0 H${WIDTH} V${LENGTH - 14} ${times(FOLDS, () => `q${-fold / 2},16 ${-fold},0 `)}Z`, {
    fill: down('#fffdf2/.92', `${gold.light}/.78`, `${peach.light}/.7`),
  }) +
  times(FOLDS, (i) => box(i * fold + 4, 0, fold * 0.42, LENGTH - 16, 4, { fill: down('#fff/.75', '#fff/.1') })) +
  path(`M${WIDTH},${LENGTH - 20} ${times(FOLDS, () => `q${-fold / 2},16 ${-fold},0 `)}`, contour('#fff', 5)) +
  times(FOLDS, (i) =>
    disc((i + 0.5) * fold, LENGTH - 4, 3.4, { fill: gold.main, stroke: '#fff', 'stroke-width': 1.5 }),
  ) +
  times(9, (i) => star4(20 + ((i * 67) % 170), 50 + ((i * 97) % 210), 18, '#fff', 0.9));

const half = (way: number): BoneKeys => ({
  move: [
    [0.25, 0, 0, 'smooth'],
    [OPENS, way * 470, 0],
  ],
  scale: [
    [0, 1, 1, 'smooth'],
    [0.25, 0.97, 1.01, 'smooth'],
    [OPENS, 0.42, 1.03],
  ],
  rotate: [
    [0.25, 0, 'smooth'],
    [OPENS * 0.6, way * -4, 'smooth'],
    [OPENS, way * 2],
  ],
});

export default {
  make: () => ({
    bones: [
      { name: 'left', x: 2, scaleX: -SIZE, scaleY: SIZE },
      { name: 'right', x: -2, scaleX: SIZE, scaleY: SIZE },
    ],
    slots: [
      { name: 'gauzeLeft', bone: 'left', show: 'gauze' },
      { name: 'gauzeRight', bone: 'right', show: 'gauze' },
    ],
    drawings: { gauze: gauze() },
    animations: [{ name: 'open', duration: OPENS, bones: { left: half(-1), right: half(1) } }],
  }),
} satisfies Puppet;
