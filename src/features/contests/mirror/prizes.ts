/** The prizes come in a fixed order, a board of eight after the other. The last whole board comes again and again. */
import { lottery_each_count } from '../constants';

const lastBoard = (prizes: number) => Math.max(0, Math.floor(prizes / lottery_each_count) - 1) * lottery_each_count;

/** The place of the first prize on the board, when she has drawn this many. */
export const boardStart = (drawn: number, prizes: number) =>
  drawn < prizes ? Math.floor(drawn / lottery_each_count) * lottery_each_count : lastBoard(prizes);

/** The place of the next prize. */
export const prizePlace = (drawn: number, prizes: number) =>
  drawn < prizes ? drawn : lastBoard(prizes) + (drawn % lottery_each_count);
