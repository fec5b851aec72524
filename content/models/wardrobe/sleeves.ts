/** The dresses whose sleeves reach down to the place of an armband. With them the doll wears a wider one. */
import type { DesignName } from './designs';
import { wardrobe } from './wardrobe';

export const SLEEVED: readonly DesignName[] = ['cape', 'coat', 'hanfu', 'jacket', 'longSleeves', 'robe', 'starlight'];

export const dressesWithSleeves = wardrobe
  .filter(({ look }) => SLEEVED.some((design) => design === look?.piece))
  .map(({ id }) => id);
