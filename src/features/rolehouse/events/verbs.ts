/**
 * The verbs of event chains. Each takes its parameters from the start of the chain. Most of them then run the rest on
 * the same part, at once or when they are finished.
 */
import type { GuideKey } from '../../../contracts/guide';
import { Logger } from '../../../core/Logger';
import { mgrSound } from '../../../core/sound/mgrSound';
import { safeParseFloat, safeParseInt } from '../../../core/tools/texts';
import { timer } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import type { EventChain } from '../../../tables/house-scenes';
import { moveNodeToNodeByKeepPos } from '../../../ui/helper/places';
import { STOP_EVENT } from '../constants';
import { HousePartBase } from '../scene/HousePartBase';
import * as acts from './acts';

/** `STOP_EVENT` ends the drop that has run the chain. */
type ChainResult = typeof STOP_EVENT | undefined;
type Verb = (part: HousePartBase, chain: EventChain) => ChainResult;

/** Runs a chain on a part. A destroyed part can only trigger other nodes. */
export function runChain(part: HousePartBase, chain: EventChain | undefined): ChainResult {
  if (!chain?.length) return undefined;
  const [verb = '', ...rest] = chain;
  if (part.destroyed && verb !== 'triggerNodeEvent') return undefined;
  if (Object.hasOwn(VERBS, verb)) return VERBS[verb]!(part, rest);
  Logger.error(`【${part.partId}】没有【${chain.join()}】事件.`);
  return undefined;
}

const destroyNode: Verb = (part, [name = '', ...rest]) => {
  acts.destroyNode(part.house, name);
  return runChain(part, rest);
};

const VERBS: Readonly<Record<string, Verb>> = {
  // Pictures, animations and sounds.

  anim(part, [animation = '', ...rest]) {
    part.views.playAnim(animation);
    return runChain(part, rest);
  },
  /** The rest runs when the animation has ended. */
  animOnce(part, [animation = '', ...rest]) {
    if (!part.views.playAnim(animation, false, () => runChain(part, rest))) runChain(part, rest);
    return STOP_EVENT;
  },
  /** Afterwards the figure continues what it did before. */
  animOnceBack(part, [animation = '', ...rest]) {
    if (!part.views.playAnimAndReturn(animation, () => runChain(part, rest))) runChain(part, rest);
    return undefined;
  },
  sprite(part, [index, ...rest]) {
    const picture = safeParseInt(index, Number.NaN);
    if (!Number.isNaN(picture)) part.views.spriteList.at(-1)?.setSpriteIndex(picture);
    return runChain(part, rest);
  },
  direct(part, [direction = '', ...rest]) {
    part.views.flipView(direction);
    return runChain(part, rest);
  },
  hide(part, rest) {
    part.visible = false;
    runChain(part, rest);
    return undefined;
  },
  show(part, [delay, ...rest]) {
    const seconds = safeParseFloat(delay, 0);
    const go = () => {
      part.visible = true;
      runChain(part, rest);
    };
    if (seconds > 0) acts.later(part, seconds, go);
    else go();
    return undefined;
  },
  /** "x_y_seconds". Without y, both scales are the same. */
  scale(part, [animation = '', ...rest]) {
    const [x, y, time] = animation.split('_');
    const scaleX = safeParseFloat(x, 0);
    const scale = { scaleX, scaleY: safeParseFloat(y, scaleX) };
    const seconds = safeParseFloat(time, 0);
    if (!seconds) {
      Object.assign(part, scale);
      return runChain(part, rest);
    }
    part.scaleTo(scale, seconds, () => runChain(part, rest));
    return undefined;
  },
  setOrder(part, [order, ...rest]) {
    acts.setOrder(part, safeParseInt(order, 0));
    return runChain(part, rest);
  },
  sound(part, [sound = '', ...rest]) {
    mgrSound.playSound(sound);
    return runChain(part, rest);
  },
  stopSound(part, [sound = '', ...rest]) {
    mgrSound.stopSound(sound);
    return runChain(part, rest);
  },
  /** "effect_x_y_seconds", relative to the part's foot. */
  particle(part, [animation = '', ...rest]) {
    const [id, x, y, life] = animation.split('_');
    const offset = { x: safeParseFloat(x, 0), y: safeParseFloat(y, 0) };
    if (id) acts.playEffect(part, id, offset, safeParseFloat(life, acts.EFFECT_SECONDS));
    return runChain(part, rest);
  },

  // Moving parts.

  /**
   * Takes in the part that was dropped here: "on" the container's edge, or in its "center". "single" takes only one.
   */
  put(part, [mode = 'on', ...rest]) {
    const dropped = part.triggerNode;
    if (!dropped?.parent) return undefined;
    const [kind, containerName] = mode.split('_');
    const { foot } = dropped;
    const place = part.getTopPositionFromRect(foot, containerName);
    if (!place || (kind === 'single' && place.container.children.length > 0)) return undefined;
    const { container, y } = place;
    moveNodeToNodeByKeepPos(dropped, container);
    dropped.action_jump_to(acts.landingIn(container, dropped, kind!, { x: foot.x, y }));
    runChain(part, rest);
    return STOP_EVENT;
  },
  goBack(part, rest) {
    if (!part.goBack()) return undefined;
    runChain(part, rest);
    return STOP_EVENT;
  },
  goBack2(part, rest) {
    return part.goBack() ? runChain(part, rest) : undefined;
  },
  moveOn(part, [name, ...rest]) {
    if (!name) return undefined;
    const container = acts.findContainer(part.house, name);
    if (!container) {
      Logger.error('event_moveOn 目标点不存在或者不是容器节点:', name);
      return undefined;
    }
    acts.moveOn(part, container, () => {});
    runChain(part, rest);
    return STOP_EVENT;
  },
  moveTo(part, [name, ...rest]) {
    if (!name) return undefined;
    const goal = acts.findNode(part.house, name);
    if (!goal) {
      Logger.error('event_moveTo 找不到目标点:', name);
      return undefined;
    }
    part.action_move_to(acts.placeOf(goal, part));
    runChain(part, rest);
    return STOP_EVENT;
  },
  /** Visits the places "name0", "name1" and so on, one each time, and then starts again. */
  moveOneByOne(part, [prefix, ...rest]) {
    if (!prefix) return undefined;
    const { house } = part;
    if (!house.findChildByName(prefix + part.nextPlace)) part.nextPlace = 0;
    const goal = house.findChildByName(prefix + part.nextPlace);
    if (!goal) {
      Logger.error('event_moveOneByOne 找不到目标点:', `${prefix}0`);
      return undefined;
    }
    part.nextPlace += 1;
    part.action_move_to(acts.placeOf(goal, part));
    runChain(part, rest);
    return STOP_EVENT;
  },
  /** Saves the part's current place, to which it can return. */
  saveParent(part, rest) {
    if (acts.saveParent(part)) runChain(part, rest);
    return undefined;
  },
  goBackParent(part, rest) {
    if (!part.parentUid) return undefined;
    part.checkParent();
    runChain(part, rest);
    return STOP_EVENT;
  },

  // Changing and removing parts.

  destroy(part, rest) {
    acts.destroyPart(part);
    return runChain(part, rest);
  },
  destoryNode: destroyNode,
  destroyNode,
  /** The part becomes another one, but keeps its pictures. */
  changePart(part, [partId = '', ...rest]) {
    runChain(part, rest);
    timer.callLater(part, () => acts.becomePart(part, partId));
    return STOP_EVENT;
  },
  /** Removes the part, and counts it for quests that need this thing. */
  collect(part, [goal, ...rest]) {
    acts.collect(part.house, part, goal);
    return runChain(part, rest);
  },

  // The chain itself.

  nothing: () => undefined,
  delayTime(part, [seconds, ...rest]) {
    acts.later(part, safeParseFloat(seconds, 0.1), () => runChain(part, rest));
    return undefined;
  },
  /** The rest runs on another node. */
  triggerNodeEvent(part, [name = '', ...rest]) {
    const node = part.house.findChildByName(name);
    if (node instanceof HousePartBase) runChain(node, rest);
    else Logger.warn('找不到需要触发事件的节点:', name);
    return undefined;
  },
  /** The parts around this one don't notice the press. */
  stopTouchEvent(part, rest) {
    part.bStopTouchEvent = true;
    return runChain(part, rest);
  },
  sendGuideMsg(part, [key, ...rest]) {
    mgrGuide.sendMsgKey(key as GuideKey);
    return runChain(part, rest);
  },
  triggerStageEvent(part, [eventId, ...rest]) {
    acts.triggerStageEvent(part, eventId);
    return runChain(part, rest);
  },
  /** The stage ends when this many goals have been reached. */
  endStage(part, [count]) {
    return acts.reachEnd(part, safeParseFloat(count, 1)) ? STOP_EVENT : undefined;
  },
};
