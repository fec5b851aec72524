/** No thing may lie where a finger can't get at it: behind a closed floor, or beside what the screen shows. */
import { DESIGN } from '../../../core/DESIGN';
import { timer } from '../../../platform';
import { HOUSE_PART_CLASS } from '../constants';
import { loadFromExportData } from './exportedScenes';
import { freePlace } from './freePlace';
import type { HouseCenter } from './HouseCenter';
import type { HouseLogicNode } from './HouseLogicNode';
import { HousePartBase } from './HousePartBase';
import { findPartData, type RecordPlace } from './NodeRecord';

/** A friend falls so far to the lowest floor, which is never closed. */
const FALL = 200;

function middleOf({ worldTriggerRect: { x, y, width, height } }: HouseLogicNode) {
  return { x: x + width / 2, y: y + height / 2 };
}

/** Whether the part is on a floor that is still closed. */
export function isBehindGate(part: HousePartBase): boolean {
  const { x, y } = middleOf(part);
  return part.house.housePartRoot!.children.some(
    (gate) =>
      gate !== part &&
      gate instanceof HousePartBase &&
      gate.row?.className === HOUSE_PART_CLASS.HousePartChuangLian &&
      gate.worldTriggerRect.contains(x, y),
  );
}

/** The narrowest screen shows only the middle of the house. */
function isBesideScreen(part: HousePartBase): boolean {
  const root = part.house.housePartRoot!;
  const { x, y } = middleOf(part);
  const middle = middleOf(root);
  return Math.abs(x - middle.x) > DESIGN.width / 2 + 1 || Math.abs(y - middle.y) > root.height / 2;
}

/**
 * Brings back what the player had lost in an earlier visit: a thing to its first place, a friend to the floor. Furniture,
 * which nobody can carry, always stands where it belongs now.
 */
export function bringStraysHome(house: HouseCenter) {
  const exported = loadFromExportData(house.houseId);
  house.housePartRoot?.foreachNode((part) => {
    if (!(part instanceof HousePartBase)) return;
    if (part.isDragEnable && !isBehindGate(part) && !isBesideScreen(part)) return;
    const place = findPartData(part.name, exported);
    if (place) putBack(part, place);
    else if (part.isDragEnable) letFall(part);
  });
}
function putBack(part: HousePartBase, [{ name, child }, index]: RecordPlace) {
  const home = part.house.findChildByName(name);
  if (!home) return;
  if (part.parent !== home) home.addChild(part);
  part.pos(...child[index]!.pos);
}
function letFall(part: HousePartBase) {
  const { houseTopNode, housePartRoot } = part.house;
  const { width, height } = housePartRoot!;
  houseTopNode.addChild(part);
  part.pos(width / 2 + freePlace(part.house, part), height - FALL);
  // The floor answers once all parts have started.
  timer.frameOnce(3, part, part.drop);
}
