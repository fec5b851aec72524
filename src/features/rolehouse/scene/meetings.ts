/** Finds the parts that react to a dropped one. */
import { Rectangle, type Sprite } from '../../../platform';
import { touch_fixed_offset } from '../constants';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HouseCenter } from './HouseCenter';
import { HouseLogicNode } from './HouseLogicNode';
import { HousePartBase } from './HousePartBase';
import { isBehindGate, isGate } from './strays';

/** How high above a friend's hair a hat may be let go. */
const ABOVE_HAIR = 20;

/**
 * The area in which a friend takes things. It is as wide as she is drawn. She may be taller than her part, and a hat is
 * put on top of her hair.
 */
function reachOf(friend: HousePartBase): Rectangle {
  const { x, y, height } = friend.worldTriggerRect;
  const sides = friend.touchAreas.flatMap((area) => [area.x, area.x + area.width]);
  const left = Math.min(...sides);
  const slots = friend.containerList.map(({ worldTriggerRect: slot }) => slot.y + slot.height / 2 - ABOVE_HAIR);
  const top = Math.min(y, ...slots);
  return new Rectangle(x + left, top, Math.max(...sides) - left, y + height - top);
}

/**
 * The parts that overlap the dropped one, in this order: those in front first, and the parts inside a part before the
 * part itself.
 */
export function rectTestAllPart(root: HouseLogicNode, dropped: HousePartBase) {
  const { worldTriggerRect: area, foot } = dropped;
  const finger = { x: foot.x - touch_fixed_offset.x, y: foot.y - touch_fixed_offset.y };
  return partsBelow(root, dropped, (children) => children.toReversed()).filter((part) => {
    // An invited friend only takes what is dropped directly on her, or she would take things from those beside her.
    if (part.isFriend) return reachOf(part).contains(foot.x, foot.y);
    const { worldTriggerRect: reach, containerList } = part;
    // A closed floor only refuses what would land on it, and not a friend whose head touches it.
    if (isGate(part)) return reach.contains(foot.x, foot.y);
    if (reach.intersects(area)) return true;
    if (dropped.isOnlyTapped) return false;
    // A dragged part hangs a little above the finger. What the finger points to also reacts, such as a plant; but a
    // friend only looks for a place there.
    const pointedTo = dropped.isFriend ? containerList : [part, ...containerList];
    return pointedTo.some(({ worldTriggerRect: place }) => place.contains(finger.x, finger.y));
  });
}

/** The ground parts below the dropped one. Those at the back come first. */
export function rectTestAllBottomContainer(root: HouseLogicNode, dropped: HousePartBase) {
  const { foot } = dropped;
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
 * Lets a dropped part and the parts at its place react to each other, until one of them ends the drop. Ground parts
 * come last.
 */
export function meetParts(house: HouseCenter, dropped: HousePartBase) {
  const root = house.housePartRoot;
  if (!root) return;
  const isOpen = (part: HousePartBase) => mgrRoleHouse.isPartUnlock(part.name) && !isBehindGate(part);
  const isSettledBy = (other: HousePartBase) => !other.destroyed && house.scripts.meet(dropped, other);

  const touching = rectTestAllPart(root, dropped)
    .filter(({ partId }) => house.check_house_part_event(dropped.partId, partId))
    .filter(isOpen);
  if (touching.some(isSettledBy) || dropped.bStopPutEvent) return;
  rectTestAllBottomContainer(root, dropped)
    .filter((part) => isOpen(part) && !touching.includes(part))
    .some(isSettledBy);
}
