/** What the dialogs show about 柯岑, who was locked away. */
import { tones } from '../../kit/theme/color';
import { chain, chainLock } from '../items/chains';
import { stuck } from '../items/sticker';
import type { Picture } from '../picture';
import { largeBustFile } from '../portraits';
import { sparkles } from '../scenes/nature';
import { photo } from '../services/pieces';
import { box, clipped, contour, down, filled, onBothSides, round } from '../svg';

const FOLDER = 'res/ui/pnl_class_role_get';
const SIZE = { width: 330, height: 310 };
const { lilac, mint } = tones;

export default [
  {
    path: `${FOLDER}/chained.png`,
    ...SIZE,
    draw: () =>
      clipped(
        box(0, 0, SIZE.width, SIZE.height, 26),
        filled(SIZE.width, SIZE.height, round(['#ffffff', mint.light, lilac.main], 0.5, 0.4, 0.8)) +
          sparkles(5, 18, SIZE.width, SIZE.height) +
          photo(largeBustFile(14), -15, 6, 360, 360) +
          filled(SIZE.width, SIZE.height, down(`${lilac.main}/0`, `${lilac.deep}/.25`)),
        // The chains hang like garlands from lock to lock, and do not cover her face.
        onBothSides(chain(2, 34, 73, 85, 12) + chain(2, 276, 73, 219, 10), SIZE.width),
        chain(73, 219, SIZE.width - 73, 219, 36),
        box(3, 3, SIZE.width - 6, SIZE.height - 6, 24, contour('#fff', 6)),
      ),
  },
  {
    path: `${FOLDER}/lock.png`,
    width: 96,
    height: 100,
    draw: () => stuck(chainLock, 48, 50, 92),
  },
] satisfies Picture[];
