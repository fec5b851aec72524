import { db } from '../../../data/tables/db';
import type { Label } from '../../../platform';
import { GConfig } from '../../../sdk/GConfig';

/** Shows how many cakes a level takes. */
export function showGoal(label: Label, levelIdx: number) {
  label.font = GConfig.bmf_math;
  label.text = `${db.get_doufu_level_db(levelIdx)?.makeCount ?? ''}`;
}
