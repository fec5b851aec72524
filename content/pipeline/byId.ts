/** The rows of a table by the column that names them. */
export function byKey<Key extends string, Row extends Readonly<Record<Key, string | number>>>(
  key: Key,
  rows: readonly Row[],
): Record<string, Row> {
  const table = Object.fromEntries(rows.map((row) => [row[key], row]));
  const twin = rows.find((row) => table[row[key]] !== row);
  if (twin) throw new Error(`two rows have the ${key} "${twin[key]}"`);
  return table;
}

export const byId = <Row extends { readonly id: string | number }>(rows: readonly Row[]) => byKey('id', rows);
