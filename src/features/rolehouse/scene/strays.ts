/**
 * Brings back things that the player could not reach: behind a closed floor, outside the visible area, or in the air
 * behind the furniture.
 */
import { _G } from '../../../core/_G';
import { type Sprite, timer, type XY } from '../../../platform';
import { moveNodeToNodeByKeepPos } from '../../../ui/helper/places';
import { HOUSE_PART_CLASS } from '../constants';
import { loadFromExportData } from './exportedScenes';
import { freePlace } from './freePlace';
import type { HouseCenter } from './HouseCenter';
import type { HouseLogicNode } from './HouseLogicNode';
import { HousePartBase } from './HousePartBase';
import { findPartData } from './NodeRecord';

/** From this height a friend falls to the lowest floor, which is never closed. */
const FALL = 200;
/**
 * What a friend would do for ever. She dangles if the player was carrying her when the page closed. Earlier versions
 * also saved friends while they were eating.
 */
const INTERRUPTED = ['dangle', 'eat'];

interface Home {
  readonly node: Sprite;
  readonly place: XY;
}

function middleOf({ worldTriggerRect: { x, y, width, height } }: HouseLogicNode) {
  return { x: x + width / 2, y: y + height / 2 };
}

/** What closes a floor. */
export const isGate = (part: HousePartBase) => part.row?.className === HOUSE_PART_CLASS.HousePartChuangLian;

/** Whether the part is on a floor that is still closed. */
export function isBehindGate(part: HousePartBase): boolean {
  const { x, y } = middleOf(part);
  return part.house.housePartRoot!.children.some(
    (gate) => gate !== part && gate instanceof HousePartBase && isGate(gate) && gate.worldTriggerRect.contains(x, y),
  );
}

/** Whether the part is outside the middle of the house, which is all that a narrow screen shows. */
function isBesideScreen(part: HousePartBase): boolean {
  const root = part.house.housePartRoot!;
  const { x, y } = middleOf(part);
  const middle = middleOf(root);
  return Math.abs(x - middle.x) > _G.canvasWidth / 2 + 1 || Math.abs(y - middle.y) > root.height / 2;
}

/** The first place of a thing. Friends have none, nor do things whose container no longer exists. */
function firstHomeOf({ house, name }: HousePartBase): Home | null {
  const found = findPartData(name, loadFromExportData(house.houseId));
  if (!found) return null;
  const [parent, index] = found;
  const node = house.findChildByName(parent.name);
  const [x, y] = parent.child[index]!.pos;
  return node && { node, place: { x, y } };
}
/** A place above the middle of the lowest floor. */
function aboveFloor(part: HousePartBase): Home {
  const node = part.house.housePartRoot!;
  return { node, place: { x: node.width / 2 + freePlace(part), y: node.height - FALL } };
}

/**
 * Lets a part fall from where it is, as if the player had released it there. If it finds no place, it goes to its first
 * one.
 */
export function letFall(part: HousePartBase) {
  const { house } = part;
  const { node, place } = firstHomeOf(part) ?? aboveFloor(part);
  part.willGoBackTo(node, place);
  moveNodeToNodeByKeepPos(part, house.houseTopNode);
  // A friend who has lost her seat stands up. In a stage this would count as a move of the player.
  if (!house.bStage) house.scripts.run('TouchUp', part);
  // The part below may be new, and only reacts when it is active.
  timer.frameOnce(3, part, part.drop);
}

/**
 * Brings back what was out of reach after an earlier visit: things to their first place, friends to the floor.
 * Furniture, which cannot be moved, is put back to where it belongs.
 */
export function bringStraysHome(house: HouseCenter) {
  house.housePartRoot?.foreachNode((part) => {
    if (!(part instanceof HousePartBase)) return;
    const home = firstHomeOf(part);
    const mustMove = part.isDragEnable ? isAstray(part, home) : home !== null;
    if (!mustMove) {
      // Her seat tells her what to do.
      if (part.isFriend && INTERRUPTED.some((motion) => part.views.isPlaying(motion))) letFall(part);
      return;
    }
    const { node, place } = home ?? aboveFloor(part);
    if (part.parent !== node) node.addChild(part);
    part.pos(place.x, place.y);
    if (!home) letFall(part);
  });
}
function isAstray(part: HousePartBase, home: Home | null) {
  const { parent, house } = part;
  // What a friend holds can always be reached with her, even if she stands at the side.
  const owner = parent?.parent;
  if (owner instanceof HousePartBase && owner.isDragEnable) return false;
  const isHome = parent === home?.node && part.x === home.place.x && part.y === home.place.y;
  // A part that was moved must be on a floor or in something. Only at its first place can it be directly in the house.
  const hangsInAir = parent === house.housePartRoot && !isHome;
  return hangsInAir || isBehindGate(part) || isBesideScreen(part);
}
