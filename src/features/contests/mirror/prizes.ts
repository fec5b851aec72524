/** The prizes come in a fixed order, one board of eight after the other. After that, the last full board repeats. */

/** How many prizes a board has. */
export const lottery_each_count = 8;

const lastBoard = (prizes: number) => Math.max(0, Math.floor(prizes / lottery_each_count) - 1) * lottery_each_count;

/** The index of the first prize on the board after this many draws. */
export const boardStart = (drawn: number, prizes: number) =>
  drawn < prizes ? Math.floor(drawn / lottery_each_count) * lottery_each_count : lastBoard(prizes);

/** The index of the next prize. */
export const prizePlace = (drawn: number, prizes: number) =>
  drawn < prizes ? drawn : lastBoard(prizes) + (drawn % lottery_each_count);
