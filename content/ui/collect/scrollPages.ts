import type { CharacterIdx } from '../../../src/data/constants/CHARACTERS';

export interface Page {
  /** The symbol on the page's button. */
  readonly sign: string;
  /** Who stands in each row. */
  readonly rows: readonly (readonly CharacterIdx[])[];
}
/** Pages 1 to 5. Code may hide 25 and 26. */
export const pages: readonly Page[] = [
  {
    sign: 'school',
    rows: [
      [35, 33, 18],
      [19, 36, 17],
      [14, 26, 29],
    ],
  },
  {
    sign: 'suit',
    rows: [
      [11, 4, 15],
      [10, 16],
      [6, 3, 5],
    ],
  },
  {
    sign: 'rank',
    rows: [
      [20, 9, 13, 24],
      [0, 12, 1],
      [32, 28, 34, 37],
    ],
  },
  {
    sign: 'star',
    rows: [
      [8, 2, 7],
      [27, 30, 31],
    ],
  },
  { sign: 'skating', rows: [[22], [23, 21], [25]] },
];
