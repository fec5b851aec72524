/** What parts can do. The verbs of event chains and the commands of event files both use this. */
import type { EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, timer, type XY } from '../../../platform';
import { local2local, middleOf, placeIn } from '../../../ui/helper/places';
import { HOUSE_NODE_TYPE } from '../constants';
import { friendsBeside } from '../scene/freePlace';
import type { HouseCenter } from '../scene/HouseCenter';
import { HouseLogicNode } from '../scene/HouseLogicNode';
import { HousePartBase } from '../scene/HousePartBase';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';

/** The effect when a part arrives in a container. */
const ARRIVAL_EFFECT: EffectId = '132';
export const EFFECT_SECONDS = 2;
/** Parts closer together than this would hide each other. */
const APART = 42;
/** Closer together than this, one friend would hide the face of another. */
const FRIENDS_APART = 70;
/** From the middle of a friend to the outer corner of her eye. */
const EYE = 20;
/** The distance between the places that are tried for a part. */
const STEP = 6;
/** A part that makes room keeps this distance from the ends of a shelf, so that it doesn't hang in the air. */
const EDGE = 18;

export function later(node: Sprite, seconds: number, call: Done) {
  timer.once(seconds * 1000, node, call);
}

// Places.

/** The place of a node, in the coordinates of the part's parent. */
export const placeOf = (node: Sprite, part: HousePartBase): XY => placeIn(part.parent!, node);

/** Finds a node inside the house. The house itself is left out, so that scripts cannot move or destroy it. */
export const findNode = (house: HouseCenter, name: string) => house.housePartRoot?.findChildByName(name) ?? null;

export function findContainer(house: HouseCenter, name: string): HouseLogicNode | null {
  const node = findNode(house, name);
  return node instanceof HouseLogicNode && node.houseNodeType === HOUSE_NODE_TYPE.CONTAINER ? node : null;
}

/**
 * Where a part lands in a container: in its middle, or where it was released. In a house it hides no other part there.
 */
export function landingIn(container: HouseLogicNode, part: HousePartBase, mode: string, place: XY): XY {
  if (mode === 'center' || mode === 'single') return middleOf(container, part.parent!);
  const wanted = container.globalToLocal(place);
  return part.house.bStage ? wanted : besideOthers(container, part, wanted);
}
/** The nearest free place on the screen, or the one with the most room if the container is crowded. */
function besideOthers(container: HouseLogicNode, part: HousePartBase, { x, y }: XY): XY {
  const things = container.children
    .filter((child) => child instanceof HousePartBase)
    .filter((child) => child !== part)
    .map(({ restingPlace }) => restingPlace);
  // She may stand on the ground in front of a seat that is taken.
  const friends = friendsBeside(part)
    .filter(({ isHeld }) => !isHeld)
    .map((friend) => local2local(friend.parent!, container, friend.restingPlace))
    .filter((friend) => Math.abs(friend.y - y) < part.height);
  // A large thing would hide her face, too.
  const friendsApart = part.isFriend ? FRIENDS_APART : part.width / 2 + EYE;
  const roomAt = (place: number) =>
    Math.min(
      1,
      ...things.map((thing) => Mathf.distance(thing, { x: place, y }) / APART),
      ...friends.map((friend) => Math.abs(friend.x - place) / friendsApart),
    );
  const isOnScreen = (place: number) => {
    const seenAt = container.localToGlobal({ x: place, y }).x;
    return seenAt > APART && seenAt < _G.canvasWidth - APART;
  };
  const places = Array.from({ length: Math.floor(container.width / STEP) }, (_, index) => index * STEP)
    .filter((place) => place >= EDGE && place <= container.width - EDGE && isOnScreen(place))
    .toSorted((one, other) => Math.abs(one - x) - Math.abs(other - x));
  const nearestFirst = [x, ...places];
  const most = Math.max(...nearestFirst.map(roomAt));
  return { x: nearestFirst.find((place) => roomAt(place) === most) ?? x, y };
}

export function moveOn(part: HousePartBase, container: HouseLogicNode, arrived: Done, seconds?: number) {
  const settle = () => {
    mgrAlert.playParticleEffect(ARRIVAL_EFFECT, middleOf(container), EFFECT_SECONDS);
    // The owner of the container may be squashed with joy at this moment.
    container.addChild(part);
    part.pos(container.width / 2, container.height / 2);
    arrived();
  };
  part.action_move_to(middleOf(container, part.parent!), settle, seconds);
}

/** Saves the part's current place, to which it can return. Returns false if that place is not in the house. */
export function saveParent(part: HousePartBase) {
  const { parent } = part;
  if (!(parent instanceof HouseLogicNode) || parent.houseNodeType === null || !parent.houseNodeUid) return false;
  part.parentUid = parent.houseNodeUid;
  part.posOnParent = [part.x, part.y];
  return true;
}

// Pictures and animations.

export function setOrder(part: HousePartBase, order: number) {
  if (order) part.customZOrder = order;
  part.resetZOrder();
}

/** Plays an effect at the node's foot. `offset` is relative to that. */
export function playEffect(node: HouseLogicNode, id: EffectId, offset: XY, seconds: number) {
  const { x, y } = node.foot;
  const effect = mgrAlert.playParticleEffect(id, { x: x + offset.x, y: y + offset.y }, seconds);
  effect?.followTarget(node, mgrAlert.camerafont, offset.x, offset.y);
  return effect;
}

// Changing and removing parts.

/** The part becomes another one, but keeps its pictures. */
export function becomePart(part: HousePartBase, partId: string) {
  part.partId = partId;
  if (!part.row) return;
  part.initFromDb();
  part.checkTouchState();
}
/** Removes a node for good. The parts in it stay in the house. */
export function remove(house: HouseCenter, node: Sprite) {
  if (node instanceof HousePartBase) node.disposeByUser();
  else node.destroy();
  house.saveSoon();
}
export function destroyPart(part: HousePartBase) {
  const statistics = part.row?.statistics;
  remove(part.house, part);
  if (statistics) GameStatistics.statisCommonEvent(statistics);
}
export function destroyNode(house: HouseCenter, name: string) {
  const node = findNode(house, name);
  if (node) remove(house, node);
  else Logger.warn('找不到需要销毁的节点:', name);
}
/** Removes a node, and counts it for quests that need this thing. */
export function collect(house: HouseCenter, node: Sprite, goal: string | undefined) {
  if (goal) {
    remove(house, node);
    models.mGoal.commit('ROLE_HOUSE_EVENT', 1, goal);
  } else Logger.error('娃娃屋提交id异常:', node.name);
}

// Stages.

export function triggerStageEvent(part: HousePartBase, eventId: string | undefined) {
  if (eventId) _G.sendMsg('ROLE_HOUSE_TRIGGER_STAGE', { eventId });
  else Logger.error('触发解密关卡事件id异常:', part.name);
}
/** Notes that one goal of the stage is reached. The last one ends the stage. */
export function reachEnd(part: HousePartBase, count: number) {
  mgrRoleHouseStage.endStageCount += 1;
  if (mgrRoleHouseStage.endStageCount < count) return false;
  part.isStart = false;
  part.house.isTouchEnable = false;
  part.house.saveData();
  _G.sendMsg('ROLE_HOUSE_STAGE_END');
  return true;
}
