/** The rows of a table by their ids. */
export function byId<Row extends { readonly id: string | number }>(rows: readonly Row[]): Record<string, Row> {
  const table = Object.fromEntries(rows.map((row) => [row.id, row]));
  const twin = rows.find((row) => table[row.id] !== row);
  if (twin) throw new Error(`two rows have the id "${twin.id}"`);
  return table;
}
