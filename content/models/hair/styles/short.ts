/** Short and lively. */
import { seeded } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { lock, over } from '../lock';
import { scalp } from '../scalp';

export default {
  triangles: 8000,
  shape: () => {
    const random = seeded(11);
    const layer = (up: number, count: number, off: number, length: number) =>
      Array.from({ length: count }, (_, i) => {
        const turn = 62 + ((296 - 62) * i) / (count - 1);
        const sway = (random() - 0.5) * 26;
        const end = up - length - random() * 10;
        const way = [
          over(turn, up, off),
          over(turn + sway * 0.3, (up * 2 + end) / 3, off + 0.045),
          over(turn + sway * 0.7, (up + end * 2) / 3, off + 0.04),
          over(turn + sway, end, off + 0.062),
        ];
        return lock(way, { width: 0.046, rings: 20, tip: 1.8, isDark: i % 2 === 1 });
      });
    return Shape.join(
      scalp(0.03),
      ...layer(78, 8, 0.05, 50),
      ...layer(46, 12, 0.045, 48),
      ...layer(14, 13, 0.03, 50),
      fringe('tufts'),
    ).on('Bip001 Head');
  },
} satisfies Hairstyle;
