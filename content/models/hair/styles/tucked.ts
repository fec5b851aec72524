/** Swept back from a middle parting, so that the whole face is free. A curl hangs in front of each ear. */
import { fromHead } from '../../doll/head';
import { Shape } from '../../shape/Shape';
import type { Hairstyle } from '../hair';
import { before, lock, over } from '../lock';
import { scalp } from '../scalp';

function half(side: 1 | -1): Shape[] {
  const swept = [0, 1, 2].map((row) => {
    const way = [
      before(side * 0.005, 0.9 + 0.025 * row, 0.015),
      over(side * (42 + 8 * row), 36 + 7 * row, 0.035),
      over(side * (72 + 8 * row), 16 + 7 * row, 0.04),
      over(side * (104 + 8 * row), -4 + 4 * row, 0.03),
    ];
    return lock(way, { width: 0.032, rings: 22, isDark: row === 1 });
  });
  const curl = [
    over(side * 76, 20, 0.03),
    fromHead(side * 0.475, 0.46, 0.1),
    fromHead(side * 0.44, 0.26, 0.13),
    fromHead(side * 0.46, 0.13, 0.13),
    fromHead(side * 0.4, 0.05, 0.14),
  ];
  return [...swept, lock(curl, { width: 0.014, rings: 26 })];
}

export default {
  triangles: 3600,
  shape: () => Shape.join(scalp(0.03), ...half(1), ...half(-1)).on('Bip001 Head'),
} satisfies Hairstyle;
