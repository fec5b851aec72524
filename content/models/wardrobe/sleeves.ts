/** The dresses whose sleeves reach down to the place of an armband. With them the doll wears a wider one. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import type { DesignName } from './designs';
import { wardrobe } from './wardrobe';

export const SLEEVED: readonly DesignName[] = ['cape', 'coat', 'hanfu', 'jacket', 'longSleeves', 'robe', 'starlight'];

export const dressesWithSleeves = wardrobe
  .filter(({ type, views }) => type === PART_TYPE.dress && views.some(({ id }) => SLEEVED.includes(nameIn(id))))
  .map(({ id }) => id);

/** A view is named after its design and its colour. */
function nameIn(view: string) {
  return view.split('_')[0] as DesignName;
}
