import { tones } from '../../kit/theme/color';
import { bow, crown, heart, pale, rich, shaded, star4 } from '../motifs';
import { at, box, disc, down, each, oval, path, times } from '../svg';
import { drawn } from './drawn';

const { gold, lilac, rose, pink } = tones;

/** A diamond with a white edge, which separates it from the others in its heap. */
const gem = () =>
  path('M-26,-32 H26 L46,-8 L0,42 L-46,-8Z', { stroke: '#fff', 'stroke-width': 9, 'stroke-linejoin': 'round' }) +
  drawn.diamond();
/** A coin with a dark rim, for the same reason. */
export const rimmedCoin = () => disc(0, 0, 47, { fill: '#e08a2a' }) + drawn.coin();

/** A pyramid of pieces, whose lowest row lies at `y`. */
export function heap(piece: () => string, rows: number, scale: number, y: number): string {
  const step = 70 * scale;
  return times(rows, (row) =>
    times(row + 1, (place) => {
      const turn = ((row * 5 + place * 3) % 5) * 9 - 18;
      return at((place - row / 2) * step, y - (rows - 1 - row) * step * 0.62, scale, row ? turn : 0, piece());
    }),
  );
}

/** Coins that lie on each other, the lowest at `y`. */
function coinStack(x: number, y: number, count: number): string {
  const edge = { stroke: '#e08a2a', 'stroke-width': 1.5 };
  return times(count, (index) => {
    const level = y - index * 7;
    return (
      oval(x, level + 4, 16, 7, { fill: gold.deep, ...edge }) + oval(x, level, 16, 7, { fill: gold.light, ...edge })
    );
  });
}

/** The shop's money packs: the larger the amount, the higher the heap and the more splendid its container. */
export const packs: Record<string, () => string> = {
  pack_coin_1: () => coinStack(-20, 26, 4) + coinStack(8, 22, 7) + at(20, 22, 0.44, 10, rimmedCoin()),
  pack_coin_2: () =>
    heap(rimmedCoin, 4, 0.31, 2) +
    path('M-40,10 H40 L34,42 Q32,46 26,46 H-26 Q-32,46 -34,42Z', { fill: down(rose.light, pink.main, pink.deep) }) +
    box(-45, 6, 90, 11, 5, { fill: rich(rose) }) +
    bow(0, 26, 40, gold) +
    at(-38, 38, 0.26, -12, rimmedCoin()) +
    coinStack(36, 40, 3) +
    star4(30, -30, 18, gold.light),
  pack_diamond_1: () => heap(gem, 2, 0.44, 22),
  pack_diamond_2: () =>
    heap(gem, 3, 0.35, 15) +
    path('M-42,22 H42 Q36,38 12,39 L18,46 H-18 L-12,39 Q-36,38 -42,22Z', { fill: shaded(gold) }) +
    heart(0, 31, 12, { fill: rose.main }),
  pack_diamond_3: () =>
    heap(gem, 4, 0.3, 2) +
    path('M-38,10 H38 C46,28 38,47 24,47 H-24 C-38,47 -46,28 -38,10Z', { fill: shaded(lilac) }) +
    box(-43, 6, 86, 10, 5, { fill: pale(gold) }) +
    heart(0, 31, 24, { fill: '#fff' }) +
    at(37, 39, 0.26, 16, gem()),
  pack_diamond_4: () =>
    path('M-46,10 V-20 Q-46,-40 -24,-40 H24 Q46,-40 46,-20 V10Z', { fill: shaded(gold) }) +
    path('M-39,10 V-19 Q-39,-33 -23,-33 H23 Q39,-33 39,-19 V10Z', { fill: down(rose.deep, rose.line) }) +
    heap(gem, 5, 0.28, 6) +
    crown(0, -42, 32) +
    box(-47, 10, 94, 38, 7, { fill: rich(pink) }) +
    box(-49, 8, 98, 9, 4, { fill: shaded(gold) }) +
    each([-35, 27], (x) => box(x, 14, 8, 34, 0, { fill: gold.main })) +
    box(-11, 14, 22, 22, 6, { fill: shaded(gold) }) +
    heart(0, 25, 13, { fill: rose.main }) +
    at(-42, 42, 0.25, -18, gem()) +
    at(42, 42, 0.25, 18, gem()),
};
