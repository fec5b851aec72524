/** Which parts a dropped one meets. */

import type { Sprite } from '../../../platform';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HouseCenter } from './HouseCenter';
import { HouseLogicNode } from './HouseLogicNode';
import { HousePartBase } from './HousePartBase';

/** Parts whose areas overlap that of the dropped one: what is drawn on top first, and each after the parts in it. */
export function rectTestAllPart(root: HouseLogicNode, dropped: HousePartBase) {
  const area = dropped.worldTriggerRect;
  return partsBelow(root, dropped, (children) => children.toReversed()).filter((part) =>
    part.worldTriggerRect.intersects(area),
  );
}

/** Ground parts over which the dropped one hangs: the lowest drawn first. */
export function rectTestAllBottomContainer(root: HouseLogicNode, dropped: HousePartBase) {
  const foot = dropped.foot;
  return partsBelow(root, dropped, (children) => children).filter(({ isGround, containerList, worldTriggerRect }) => {
    const { x, y, width, height } = worldTriggerRect;
    const isBelow = x <= foot.x && foot.x <= x + width && y + height >= foot.y;
    return isGround && containerList.length > 0 && isBelow;
  });
}

function partsBelow(
  node: Sprite,
  dropped: HousePartBase,
  order: (children: readonly Sprite[]) => readonly Sprite[],
): HousePartBase[] {
  if (node === dropped || !(node instanceof HouseLogicNode)) return [];
  const parts = order(node.children).flatMap((child) => partsBelow(child, dropped, order));
  if (node instanceof HousePartBase && node.houseNodeType !== null) parts.push(node);
  return parts;
}

/**
 * Lets a dropped part and the parts at its place answer each other, until one of them settles the drop. Ground parts
 * come last.
 */
export function meetParts(house: HouseCenter, dropped: HousePartBase) {
  const root = house.housePartRoot;
  if (!root) return;
  const isOpen = ({ name }: HousePartBase) => mgrRoleHouse.isPartUnlock(name);
  const isSettledBy = (other: HousePartBase) => !other.destroyed && house.scripts.meet(dropped, other);

  const touching = rectTestAllPart(root, dropped)
    .filter(({ partId }) => house.check_house_part_event(dropped.partId, partId))
    .filter(isOpen);
  if (touching.some(isSettledBy) || dropped.bStopPutEvent) return;
  rectTestAllBottomContainer(root, dropped)
    .filter((part) => isOpen(part) && !touching.includes(part))
    .some(isSettledBy);
}
