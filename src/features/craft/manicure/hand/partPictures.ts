/** Creates the pictures of a part, and places them on the hand. */
import type { ManicurePartId } from '../../../../contracts/rows';
import { db } from '../../../../data/tables/db';
import type { Image, Sprite } from '../../../../platform';
import type { ManicureEffect, ManicurePartLayout } from '../../../../tables/manicure';
import { layoutOf, resourcesOf } from '../layouts';
import { mgrManicure } from '../mgrManicure';

/** What a part is placed relative to: the box of a nail, or a point at the origin of the hand. */
export interface Container {
  readonly node: Sprite;
  readonly normalizeScale: number;
}

interface Lying {
  readonly slot: number;
  readonly container: Container;
  readonly parent: Sprite;
  /** The root of the view. Pictures are placed in its coordinates. */
  readonly root: Sprite;
}

const PER_PICTURE = 1;

/** Returns the pictures in the order of the part's resources. In layout files, y points up. */
export function createPartPictures(partId: ManicurePartId, lying: Lying): Image[] {
  const part = db.get_manicure_part_db(partId);
  const type = db.get_manicure_part_type_db(part?.type);
  if (!part || !type) return [];
  const isPerPicture = type.bUseResourceIndexWithLayoutIndex === PER_PICTURE;
  const usualSlot = type.bUseFirstLayout ? 1 : lying.slot;
  const ofNail = type.bUseShapeResources ? db.get_manicure_shape_db_map()[partId]?.[lying.slot - 1] : undefined;
  const pictures = (ofNail?.resources ?? resourcesOf(partId)).map(([kind, resource], place) => {
    const picture = lying.parent.addChild(mgrManicure.createResNode(kind, resource));
    picture.zOrder = type.orders[isPerPicture ? 0 : place] ?? 0;
    const layout = layoutOf(partId, isPerPicture ? place + 1 : usualSlot);
    if (layout) lay(picture, layout, lying, !!type.bUseContainerNormalizeScale);
    return picture;
  });
  if (pictures[0]) addEffects(pictures[0], part.effectResources);
  return pictures;
}

function lay(picture: Image, layout: ManicurePartLayout, { container, root }: Lying, isScaled: boolean) {
  const { x, y, apx, apy, parentApx, parentApy, scaleX, scaleY, rotate, order } = layout;
  const { node, normalizeScale } = container;
  const scale = isScaled ? normalizeScale : 1;
  const hold = { x: 0, y: 0 };
  if (parentApx !== 0 || parentApy !== 0) {
    hold.x = parentApx * node.width;
    hold.y = Math.abs(parentApy - 1) * node.height;
    node.localToAncestor(hold, root);
  }
  picture.zOrder += order;
  picture.pos(Math.round(x + hold.x), Math.round(hold.y - y));
  picture.scaleX = scaleX * scale;
  picture.scaleY = scaleY * scale;
  picture.anchorX = apx;
  picture.anchorY = Math.abs(apy - 1);
  picture.rotation = rotate + node.rotation;
}

/** Adds pictures in front of the first one, which move with it. */
function addEffects(first: Image, effects: readonly ManicureEffect[] = []) {
  for (const { resType, id, order, pos, scaleX, scaleY, rotate } of effects) {
    const effect = first.addChild(mgrManicure.createResNode(resType, id));
    Object.assign(effect, { zOrder: order, x: pos.x, y: pos.y, scaleX, scaleY, rotation: rotate });
  }
}
