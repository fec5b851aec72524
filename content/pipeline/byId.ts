/** The rows of a table by their ids. */
export const byId = <Row extends { readonly id: string | number }>(rows: readonly Row[]): Record<string, Row> =>
  Object.fromEntries(rows.map((row) => [row.id, row]));
