import { over } from '../hair/lock';
import { type PictureMap, tube } from '../shape/forms';
import { curve } from '../shape/numbers';

/** How far from the skull it is, by degrees above the ears. Its ends go into the hair, however thin that is. */
const off = curve([24, 0.045], [36, 0.1], [54, 0.12], [90, 0.115]);

/** A thin band over the hair, from ear to ear. Its ends are `turn` degrees away from the face. */
export function hairband(turn: number, radius: number, picture: PictureMap) {
  const way = Array.from({ length: 15 }, (_, i) => {
    const up = 90 - (66 * Math.abs(i - 7)) / 7;
    return over(i < 7 ? turn : -turn, up, off(up));
  });
  return tube(way, radius, { rings: 26, sides: 5, picture });
}
