/** Containers that follow the bones of a part's figure, such as a hand that holds something or a head with a hat. */
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { safeParseInt } from '../../../core/tools/texts';
import { type SkeletonBone, timer, type XY } from '../../../platform';
import type { AttachPoint } from '../../../tables/house-scenes';
import { HOUSE_NODE_TYPE } from '../constants';
import { HouseLogicNode } from './HouseLogicNode';
import type { HousePartBase } from './HousePartBase';
import type { HouseSpineNode } from './HouseSpineNode';

const COLUMNS = ['guadian', ...Array.from({ length: 10 }, (_, index) => `guadian${index + 1}` as const)] as const;
const DEFAULT_SIZE = 50;
/** Things on the head, hair and body turn with these bones, which point up. */
const TURNING_BONES: readonly string[] = ['tou', 'toufa', 'shenti'];

const HAND = 'shouchiwu';
/** What is taller than this would hide the face of the friend who holds it. */
const TALL = 35;
/** She holds it away from her by this many degrees. */
const HELD_OUT = 30;
/** If it is also wide, she holds it this close to its near edge, and not in the middle. */
const GRIP = 18;

/** Adds the attach points from the part's row. */
export function checkGuaDian(part: HousePartBase) {
  for (const column of COLUMNS) {
    const point = part.row?.[column];
    if (point?.length) addGuaDian(part, point);
  }
}

function addGuaDian(part: HousePartBase, [bone, size, viewIndex, offsetX, offsetY]: AttachPoint) {
  const { spineList } = part.views;
  const last = spineList.length - 1;
  const view = spineList[Mathf.clamp(safeParseInt(viewIndex, last), 0, last)];
  const offset = { x: safeParseInt(offsetX, 0), y: safeParseInt(offsetY, 0) };
  view?.callIfLoaded(() => {
    if (part.destroyed) return;
    const joint = view.getSkeleton().getBone(bone);
    if (!joint) {
      Logger.warn('没有找到挂点:', bone);
      return;
    }
    Logger.log('增加spine挂点:', bone);
    const saved = part.getChildByName(bone) as HouseLogicNode | null;
    const slot = saved ?? makeSlot(part, view, bone, safeParseInt(size, DEFAULT_SIZE));
    const seen = { matrix: joint.resultMatrix, x: view.x, y: view.y, scaleX: view.scaleX };
    const follow = () => {
      const { x, y, scaleX } = view;
      if (bone === HAND) holdOut(slot);
      const matrix = joint.resultMatrix;
      // A pose lasts for at least two frames, so most frames change nothing.
      if (matrix === seen.matrix && scaleX === seen.scaleX && x === seen.x && y === seen.y) return;
      seen.matrix = matrix;
      seen.x = x;
      seen.y = y;
      seen.scaleX = scaleX;
      followBone(joint, view, slot, offset);
    };
    followBone(joint, view, slot, offset);
    timer.frameLoop(1, part, follow);
  });
}

function makeSlot(part: HousePartBase, view: HouseSpineNode, bone: string, size: number) {
  const slot = new HouseLogicNode();
  slot.houseNodeType = HOUSE_NODE_TYPE.CONTAINER;
  slot.houseNodeUid = part.house.takeUid();
  Object.assign(slot, { name: bone, width: size, height: size, pivotX: size / 2, pivotY: size / 2 });
  part.addChildAt(slot, part.children.indexOf(view) + 1);
  part.addContainer(slot);
  return slot;
}

function followBone(joint: SkeletonBone, view: HouseSpineNode, slot: HouseLogicNode, offset: XY) {
  if (!slot.parent) return;
  const { a, b, tx, ty } = joint.resultMatrix;
  const place = view.localToAncestor({ x: tx, y: ty }, slot.parent);
  const side = Mathf.sign(view.scaleX);
  slot.pos(place.x + offset.x * side, place.y + offset.y);
  slot.scaleX = Math.abs(slot.scaleX) * side;
  if (TURNING_BONES.includes(slot.name)) slot.rotation = Math.atan2(b, a) * Mathf.Rad2Deg + 90;
}

function holdOut(slot: HouseLogicNode) {
  const tall = slot.children.find(({ height }) => height > TALL);
  const angle = tall ? HELD_OUT * Math.sign(slot.scaleX) : 0;
  const pivotX = slot.width / 2 - (tall ? Math.max(0, tall.width / 2 - GRIP) : 0);
  if (slot.rotation !== angle) slot.rotation = angle;
  if (slot.pivotX !== pivotX) slot.pivotX = pivotX;
}
