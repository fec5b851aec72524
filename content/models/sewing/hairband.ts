import { over } from '../hair/lock';
import { type PictureMap, tube } from '../shape/forms';

/** A thin band over the hair, from ear to ear. Its ends are `turn` degrees away from the face. */
export function hairband(turn: number, radius: number, picture: PictureMap) {
  const way = Array.from({ length: 15 }, (_, i) =>
    i < 7 ? over(turn, i * 13, 0.125) : over(-turn, (14 - i) * 13, 0.125),
  );
  return tube(way, radius, { rings: 26, sides: 5, picture });
}
