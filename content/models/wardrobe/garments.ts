/** The garments that the player makes herself, and their ornaments. They are never sold. */
import { ORNAMENT_TYPE } from '../../../src/data/constants/PART_TYPE';
import { garments } from '../../garments/garments';
import { ornaments } from '../../garments/ornaments';
import { type DesignName, designs, madeFrom, skinOf } from './designs';
import { idOf, type Style, type Wear } from './wear';

/** The stars of everything that the player makes. */
const STARS = 4;
const FIRST_GARMENT = 301;
const FIRST_ORNAMENT = 311;

const made = (design: DesignName, number: number, styles: readonly [Style, Style], more: Wear['more']): Wear => ({
  ...madeFrom(design, designs[design].color),
  id: idOf(designs[design].type, number),
  rating: [STARS, ...styles],
  more,
});

export const garmentParts = garments.map(({ design, styles }, i) =>
  made(design, FIRST_GARMENT + i, styles, skinOf(design)),
);
export const ornamentParts = ornaments.map(({ design, styles }, i) =>
  made(design, FIRST_ORNAMENT + i, styles, { gid: ORNAMENT_TYPE }),
);

/** The part of a design. There is only one of each. */
export function partOf(design: DesignName): Wear {
  const part = [...garmentParts, ...ornamentParts].find(({ look }) => look?.piece === design);
  if (!part) throw new Error(`No garment or ornament has the design ${design}`);
  return part;
}
