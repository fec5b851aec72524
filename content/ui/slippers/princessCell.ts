/** The cell of a princess in the list. */
export const CELL = { width: 168, height: 232 };
