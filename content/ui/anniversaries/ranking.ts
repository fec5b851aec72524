/** The lines of the popularity ranking, and the columns in them. */
export const LINE = { width: 496, height: 74 };

export const COLUMNS = {
  rank: { x: 16, width: 90 },
  role: { x: 126, width: 190 },
  count: { x: 330, width: 150 },
};
