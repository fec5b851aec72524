import { db } from '../data/tables/db';

/** Switches sharing off: its dialog would cover the screen that a sample shows. */
export function withoutShare() {
  db.cop.isShareEnabled = false;
}
