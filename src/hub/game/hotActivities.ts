import { db } from '../../data/tables/db';
import { isInEdition } from '../../data/tables/editions';
import type { HotActivityRow } from '../../tables/events';

/** The activities of this edition, in the order of the online parameters. */
export function hotActivities(): Readonly<HotActivityRow>[] {
  const rows = db.get_hot_activity_db_map();
  return db.cop.hot_activity_list_v2.flatMap((id) => {
    const row = rows[id];
    return row && isInEdition(row) ? row : [];
  });
}

/** The activity with the highest number, if there is any. */
export const newestOf = (rows: readonly Readonly<HotActivityRow>[]) => rows.toSorted((a, b) => b.id - a.id)[0];
