import type { DoufuLevelRow } from '../../src/tables/arcade';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

/**
 * From a few cakes to many. In the first nine levels, whoever jumps as soon as she has seen a cake lands on it, however
 * small she is; the special levels are for quick fingers.
 */
const LEVELS: readonly (readonly [name: string, makeCount: number, moveInTime: number])[] = [
  ['杯子蛋糕', 5, 1.65],
  ['曲奇饼干', 6, 1.65],
  ['甜甜圈', 8, 1.65],
  ['松饼', 9, 1.65],
  ['苹果派', 10, 1.65],
  ['布丁', 12, 1.65],
  ['草莓蛋糕', 14, 1.65],
  ['冰淇淋', 16, 1.65],
  ['生日蛋糕', 18, 1.65],
  ['糖果之夜', 21, 0.92],
  ['棒棒糖之巅', 25, 0.84],
];
const SPECIAL = 10;

const level = (id: number, name: string, makeCount: number, moveInTime: number): DoufuLevelRow => ({
  id,
  name,
  icon: `res/ui/cakes/level${Math.min(id, LEVELS.length)}.png`,
  chip: 'res/icon/dairong_chip.png',
  makeCount,
  partnerCount: 3,
  deltaTime: 0.45,
  moveInTime,
  moveOutTime: 0.2,
  jumpTime: id < SPECIAL ? 0.6 : 0.5,
  jumpHeight: 240,
  ...(id >= SPECIAL && id <= LEVELS.length && { gid: 1 }),
});

export default {
  ...byId(LEVELS.map(([name, count, time], index) => level(index + 1, name, count, time))),
  // A cake can come in a third of this time, and must still be visible on its way.
  21: level(21, '云端蛋糕', 1000000, 1.4),
} satisfies TableContent<'doufu_level_db'>;
