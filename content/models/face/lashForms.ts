/** False lashes. */
import type { LashStyle } from './eyes';

/**
 * Options for false lashes, kept as plain data under a name. An entry states only what it sets:
 * `natural` sets nothing, and `star` only a jewel. `wispy`, `cat` and `petal` give `lower` an
 * explicit empty list, which differs from leaving the key out, as `fan` does. `satisfies` checks
 * each entry against `LashStyle` but keeps the names as literal keys.
 */
export const lashForms = {
  natural: {},
  wispy: {
    spikes: [
      [-34, -96, -10, -24, 4],
      [-2, -108, 0, -28, 4],
      [30, -106, 12, -30, 4],
      [58, -94, 22, -32, 5],
      [82, -72, 32, -30, 5],
      [98, -44, 40, -24, 5],
    ],
    lower: [],
  },
  fan: {
    wing: 0.6,
    spikes: [
      [-66, -74, -24, -32, 8],
      [-36, -96, -14, -42, 8],
      [0, -108, 0, -48, 9],
      [36, -104, 18, -48, 9],
      [68, -86, 34, -44, 9],
      [94, -54, 46, -32, 9],
      [106, -20, 46, -12, 8],
    ],
  },
  cat: {
    wing: 3.5,
    flick: [100, -42, 66, -50, 13],
    spikes: [
      [84, -72, 46, -46, 8],
      [58, -96, 26, -34, 7],
    ],
    lower: [],
  },
  doll: {
    spikes: [
      [98, -46, 38, -32, 10],
      [70, -86, 30, -42, 10],
      [34, -106, 14, -44, 10],
    ],
    lower: [
      [-14, 94, -4, 26, 6],
      [22, 95, 6, 30, 6],
      [56, 84, 16, 28, 6],
      [84, 60, 26, 20, 6],
    ],
  },
  feather: {
    length: 1.3,
    spikes: [
      [104, -26, 56, -12, 12],
      [98, -50, 56, -36, 12],
      [76, -80, 42, -54, 12],
      [46, -102, 24, -52, 10],
    ],
  },
  star: { jewel: 'star' },
  drop: { jewel: 'drop', wing: 2 },
  petal: { jewel: 'petal', lower: [] },
} satisfies Record<string, LashStyle>;
/**
 * The union of the keys above; a new entry joins it by itself.
 */
export type LashForm = keyof typeof lashForms;
