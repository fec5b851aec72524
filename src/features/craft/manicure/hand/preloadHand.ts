import type { ResLoader } from '../../../../core/load/ResLoader';
import { db } from '../../../../data/tables/db';

/** The bare hand with its usual nails. */
const HAND = 9901;
const USUAL_SHAPE = 1004;

/** Loads the usual hand, so that it is complete when a screen opens. */
export function preloadHand(loader: ResLoader) {
  const nails = db.get_manicure_shape_db_map()[USUAL_SHAPE] ?? [];
  const pictures = [db.get_manicure_part_db(HAND), ...nails].flatMap((row) => row?.resources ?? []);
  for (const [, url] of pictures) loader.addImage(url);
}
