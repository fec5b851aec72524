/** The statistics that all kinds of homework share. */

/** Statistics levels: homework that the player does, and homework that she marks. */
export const LEVEL = { student: 13102, teacher: 13101 } as const;
/** Marks the end of a level that was left early. */
export const QUIT = 1;

/** Statistics events: homework was confirmed. */
export const CONFIRMED = {
  student: { failed: 2536, passed: 2537 },
  teacher: { failed: 2538, passed: 2539 },
};
/** Statistics event: the teacher wants to change the score. */
export const CHANGES_SCORE = 2540;
/**
 * Statistics events: the teacher has marked a row, or a piece of the puzzle is in place. The number of the row or piece
 * is added.
 */
export const ROW_MARKED = 2551;
export const PIECE_FIXED = 2547;
