/** The doll and what she wears. */
import { EDIT_TYPE } from '../../../src/data/constants/EDIT_TYPE';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import type { TableContent } from '../../../src/tables/registry';
import { skincareParts } from '../../models/wardrobe/skincare';
import { views, wardrobe } from '../../models/wardrobe/wardrobe';
import { modelRow, type View } from '../../models/wardrobe/wear';
import { byId } from '../../pipeline/byId';

/**
 * Part types that are missing here count as onFace. Gloves and things held in the hand share one
 * group.
 */
const GROUPS: Readonly<Record<number, number>> = {
  [PART_TYPE.hair]: EDIT_TYPE.hair,
  [PART_TYPE.headdress]: EDIT_TYPE.headdress,
  [PART_TYPE.earrings]: EDIT_TYPE.earrings,
  [PART_TYPE.necklace]: EDIT_TYPE.necklace,
  [PART_TYPE.dress]: EDIT_TYPE.clothes,
  [PART_TYPE.shoes]: EDIT_TYPE.shoes,
  [PART_TYPE.gloves]: EDIT_TYPE.hands,
  [PART_TYPE.heldInHand]: EDIT_TYPE.hands,
  [PART_TYPE.wings]: EDIT_TYPE.back,
};
/**
 * Stockings are recognised by the start of their view id, and this check must come first, or their
 * part type would decide.
 */
const editTypeOf = (view: View, partType: number) =>
  view.id.startsWith('stockings') ? EDIT_TYPE.stockings : (GROUPS[partType] ?? EDIT_TYPE.onFace);

/**
 * Only views with a file get an edit type. If parts share a view, the last one decides, and
 * skincare comes after the wardrobe.
 */
const editTypes = new Map(
  [...wardrobe, ...skincareParts].flatMap((part) =>
    part.views.filter((view) => 'file' in view).map((view) => [view.id, editTypeOf(view, part.type)]),
  ),
);
/** A doll who wears nothing of a kind wears this empty model, whatever the kind. */
editTypes.delete('nothing');

/**
 * All views get a row, even those without an entry in editTypes, whose editType is then undefined.
 */
export default byId(
  [...views.values()].map((view) => ({ ...modelRow(view), editType: editTypes.get(view.id) })),
) satisfies TableContent<'model_db'>;
