/** The sizes of the entries in the card book's lists. */
export const BOOK_CELL = { width: 178, height: 318 };
export const GROUP_CELL = { width: 534, height: 400 };
