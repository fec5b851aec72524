/** Magic things that are never sold: the player earns them piece by piece. */
import { holdClips } from '../clips/holding';
import type { ClothColor } from '../sewing/colors';
import { type DesignName, madeFrom } from './designs';
import type { Style, Wear } from './wear';

/**
 * `staff` is renamed because the builder below takes that name.
 */
const { staff: upright, raised, cheek } = holdClips;

/**
 * `name`, `rating` and `more` follow the spread, so they win over the same keys from `madeFrom`,
 * with `more` replaced whole, not merged.
 */
const staff = (
  id: string,
  name: string,
  design: DesignName,
  color: ClothColor,
  styles: readonly [Style, Style],
  idleAnim = raised,
): Wear => ({
  id,
  ...madeFrom(design, color),
  name,
  rating: [5, ...styles],
  more: { idleAnim },
});

/**
 * The prefix 26 lies outside the 10 to 25 of `ID_STARTS`, so `partsOfSet` counts no staff to a
 * set, and `isOfType` is false for these ids.
 */
export const staves = [
  staff('26001', '柯岑法杖', 'wingedHeart', 'sky', ['sweet', 'elegant']),
  staff('26002', '裴筝法杖', 'lyre', 'rose', ['classical', 'dreamy']),
  staff('26003', '泽衍权', 'sunScales', 'red', ['classical', 'cool'], upright),
  staff('26004', '玉如意', 'ruyi', 'mint', ['classical', 'elegant']),
  staff('26005', '霭霖之书', 'mistBook', 'sky', ['dreamy', 'classical']),
  staff('26006', '瑶公主法杖', 'starGuide', 'lilac', ['elegant', 'dreamy']),
  staff('26007', '霁晖纨扇', 'rainbowFan', 'aqua', ['classical', 'fresh'], cheek),
  staff('26008', '糖果盒', 'candyDome', 'pink', ['cute', 'sweet'], upright),
];
