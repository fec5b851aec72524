/** Short and lively. */
import { mix, seeded, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { lock, over } from '../lock';
import { scalp, usualHairline } from '../scalp';

export default {
  triangles: 8000,
  shape: () => {
    const random = seeded(11);
    const layer = (up: number, count: number, off: number, length: number) =>
      Array.from({ length: count }, (_, i) => {
        const turn = 62 + ((296 - 62) * i) / (count - 1);
        const sway = (random() - 0.5) * 26;
        // Over the ears it is cut shorter, so that her earrings can be seen.
        const overEar = smooth(60, 12, Math.abs(Math.abs(180 - turn) - 80));
        const usual = up - length - random() * 10;
        const end = mix(usual, Math.max(usual, -18), overEar);
        const way = [
          over(turn, up, off),
          over(turn + sway * 0.3, (up * 2 + end) / 3, off + 0.045),
          over(turn + sway * 0.7, (up + end * 2) / 3, off + 0.04),
          over(turn + sway, end, off + 0.062),
        ];
        return lock(way, { width: 0.046, rings: 20, tip: 1.8, isDark: i % 2 === 1 });
      });
    // Between the fringe and the ears, where the temples would be bare.
    const temples = [46, 58].flatMap((turn, i) =>
      [turn, -turn].map((side) =>
        lock(
          [
            over(side, 66, 0.05),
            over(side, 40, 0.07),
            over(side * 1.04, 14, 0.062),
            over(side * 1.1, -12 - 8 * i, 0.06),
          ],
          {
            width: 0.034,
            rings: 20,
            tip: 1.8,
            isDark: i % 2 === 1,
          },
        ),
      ),
    );
    return Shape.join(
      // At the back it ends above the tips.
      scalp(0.03, (x, z) => usualHairline(x, z) + 0.12 * smooth(0, -0.25, z)),
      ...temples,
      ...layer(78, 8, 0.05, 50),
      ...layer(46, 12, 0.045, 48),
      ...layer(14, 13, 0.03, 56),
      fringe('tufts'),
    ).on('Bip001 Head');
  },
} satisfies Hairstyle;
