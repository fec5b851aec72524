/**
 * The verbs of event chains. Each takes its parameters off the front of the chain, and most of them then run the rest on
 * the same part, at once or when they are done.
 */

import type { GuideKey } from '../../../contracts/guide';
import type { EffectId, SoundId, StatisticsId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { tween } from '../../../core/motion/tween';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, timer, type XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import type { EventChain } from '../../../tables/house-scenes';
import { getSelfGlobalPos, local2local, moveNodeToNodeByKeepPos } from '../../../ui/helper/places';
import { HOUSE_NODE_TYPE, STOP_EVENT } from '../constants';
import { HouseLogicNode } from '../scene/HouseLogicNode';
import { HousePartBase } from '../scene/HousePartBase';

/** `STOP_EVENT` settles the drop that ran the chain. */
export type ChainResult = typeof STOP_EVENT | undefined;
type Verb = (part: HousePartBase, chain: EventChain) => ChainResult;

/** Plays where a part has arrived in a container. */
const ARRIVAL_EFFECT = '132';
const EFFECT_SECONDS = 2;

/** Runs a chain on a part. A destroyed part only passes the word on to other nodes. */
export function runChain(part: HousePartBase, chain: EventChain | undefined): ChainResult {
  if (!chain?.length) return undefined;
  const [verb = '', ...rest] = chain;
  if (part.destroyed && verb !== 'triggerNodeEvent') return undefined;
  if (Object.hasOwn(VERBS, verb)) return VERBS[verb]!(part, rest);
  Logger.error(`【${part.partId}】没有【${chain.join()}】事件.`);
  return undefined;
}

const numberOr = (text: string | undefined, instead: number) => {
  const number = Number.parseFloat(text ?? '');
  return Number.isNaN(number) ? instead : number;
};
/** The middle of a node, as a point of the part's parent. */
const middleOf = (node: Sprite, part: HousePartBase) =>
  local2local(node, part.parent!, { x: node.width / 2, y: node.height / 2 });

const destroyNode: Verb = (part, [name = '', ...rest]) => {
  const node = part.house.findChildByName(name);
  if (node) {
    node.destroy();
    part.house.saveData();
  } else Logger.warn('找不到需要销毁的节点:', name);
  return runChain(part, rest);
};

const VERBS: Readonly<Record<string, Verb>> = {
  // Looks and sounds.

  anim(part, [spec = '', ...rest]) {
    part.views.playAnim(spec);
    return runChain(part, rest);
  },
  /** The rest waits for the animation's end. */
  animOnce(part, [spec = '', ...rest]) {
    if (!part.views.playAnim(spec, false, () => runChain(part, rest))) runChain(part, rest);
    return STOP_EVENT;
  },
  /** Afterwards the figure goes on with what it did before. */
  animOnceBack(part, [spec = '', ...rest]) {
    if (!part.views.playAnimAndReturn(spec, () => runChain(part, rest))) runChain(part, rest);
    return undefined;
  },
  sprite(part, [index, ...rest]) {
    const picture = Number.parseInt(index ?? '', 10);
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
    later(part, numberOr(delay, 0), () => {
      part.visible = true;
      runChain(part, rest);
    });
    return undefined;
  },
  /** "x_y_seconds"; without the second number both scales are the same. */
  scale(part, [spec = '', ...rest]) {
    const [x, y, time] = spec.split('_');
    const scaleX = numberOr(x, 0);
    const scale = { scaleX, scaleY: numberOr(y, scaleX) };
    const seconds = numberOr(time, 0);
    if (!seconds) {
      Object.assign(part, scale);
      return runChain(part, rest);
    }
    tween<Sprite>(part)
      .to(seconds, scale)
      .call(() => runChain(part, rest))
      .start();
    return undefined;
  },
  setOrder(part, [order, ...rest]) {
    part.customZOrder = Number.parseInt(order ?? '', 10) || part.customZOrder;
    part.resetZOrder();
    return runChain(part, rest);
  },
  sound(part, [sound, ...rest]) {
    mgrSound.playSound(sound as SoundId);
    return runChain(part, rest);
  },
  stopSound(part, [sound, ...rest]) {
    mgrSound.stopSound(sound as SoundId);
    return runChain(part, rest);
  },
  /** "effect_x_y_seconds", counted from the part's foot. */
  particle(part, [spec = '', ...rest]) {
    const [id, x, y, life] = spec.split('_');
    if (id) {
      const offset = { x: numberOr(x, 0), y: numberOr(y, 0) };
      const foot = part.foot;
      const place = { x: foot.x + offset.x, y: foot.y + offset.y };
      const effect = mgrAlert.playParticleEffect(id as EffectId, place, numberOr(life, EFFECT_SECONDS));
      effect?.followTarget(part, mgrAlert.camerafont, offset.x, offset.y);
    }
    return runChain(part, rest);
  },

  // Ways.

  /** Takes in the part that was dropped here: "on" the container's edge, or in its "center"; "single" takes only one. */
  put(part, [mode = 'on', ...rest]) {
    const dropped = part.triggerNode;
    if (!dropped?.parent) return undefined;
    const [kind, containerName] = mode.split('_');
    const foot = dropped.foot;
    const place = part.getTopPositionFromRect(foot, containerName);
    if (!place || (kind === 'single' && place.container.children.length > 0)) return undefined;
    const { container, y } = place;
    moveNodeToNodeByKeepPos(dropped, container);
    const isCentered = kind === 'center' || kind === 'single';
    dropped.action_jump_to(isCentered ? middleOf(container, dropped) : container.globalToLocal({ x: foot.x, y }));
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
    const container = part.house.findChildByName(name);
    if (!(container instanceof HouseLogicNode) || container.houseNodeType !== HOUSE_NODE_TYPE.CONTAINER) {
      Logger.error('event_moveOn 目标点不存在或者不是容器节点:', name);
      return undefined;
    }
    part.action_move_to(middleOf(container, part), () => {
      mgrAlert.playParticleEffect(ARRIVAL_EFFECT as EffectId, getSelfGlobalPos(container), EFFECT_SECONDS);
      moveNodeToNodeByKeepPos(part, container);
    });
    runChain(part, rest);
    return STOP_EVENT;
  },
  moveTo(part, [name, ...rest]) {
    if (!name) return undefined;
    const goal = part.house.findChildByName(name);
    if (!goal) {
      Logger.error('event_moveTo 找不到目标点:', name);
      return undefined;
    }
    part.action_move_to(placeFor(part, goal));
    runChain(part, rest);
    return STOP_EVENT;
  },
  /** Visits the places "name0", "name1" and so on, one each time, and then begins anew. */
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
    part.action_move_to(placeFor(part, goal));
    runChain(part, rest);
    return STOP_EVENT;
  },
  /** The part will return to where it is now. */
  saveParent(part, rest) {
    const { parent } = part;
    if (!(parent instanceof HouseLogicNode) || parent.houseNodeType === null || !parent.houseNodeUid) return undefined;
    part.parentUid = parent.houseNodeUid;
    part.posOnParent = [part.x, part.y];
    runChain(part, rest);
    return undefined;
  },
  goBackParent(part, rest) {
    if (!part.parentUid) return undefined;
    part.checkParent();
    runChain(part, rest);
    return STOP_EVENT;
  },

  // What becomes of parts.

  destroy(part, rest) {
    const statistics = part.row?.statistics;
    part.destroy();
    if (statistics) GameStatistics.statisCommonEvent(statistics as StatisticsId);
    part.house.saveData();
    return runChain(part, rest);
  },
  destoryNode: destroyNode,
  destroyNode,
  /** The part becomes another one, but keeps its looks. */
  changePart(part, [partId = '', ...rest]) {
    runChain(part, rest);
    timer.callLater(part, () => {
      part.partId = partId;
      if (!part.row) return;
      part.initFromDb();
      part.checkTouchState();
    });
    return STOP_EVENT;
  },
  /** The part counts for quests that look for this thing. */
  collect(part, [goal, ...rest]) {
    if (goal) {
      part.destroy();
      part.house.saveData();
      models.mGoal.commit('ROLE_HOUSE_EVENT', 1, goal);
    } else Logger.error('娃娃屋提交id异常:', part.name);
    return runChain(part, rest);
  },

  // The chain itself.

  nothing: () => undefined,
  delayTime(part, [seconds, ...rest]) {
    later(part, numberOr(seconds, 0.1), () => runChain(part, rest));
    return undefined;
  },
  /** The rest runs on another node. */
  triggerNodeEvent(part, [name = '', ...rest]) {
    const node = part.house.findChildByName(name);
    if (node instanceof HousePartBase) runChain(node, rest);
    else Logger.warn('找不到需要触发事件的节点:', name);
    return undefined;
  },
  /** The parts that hold this one do not feel the press. */
  stopTouchEvent(part, rest) {
    part.bStopTouchEvent = true;
    return runChain(part, rest);
  },
  sendGuideMsg(part, [key, ...rest]) {
    mgrGuide.sendMsgKey(key as GuideKey);
    return runChain(part, rest);
  },
  triggerStageEvent(part, [eventId, ...rest]) {
    if (eventId) _G.sendMsg('ROLE_HOUSE_TRIGGER_STAGE', { eventId });
    else Logger.error('触发解密关卡事件id异常:', part.name);
    return runChain(part, rest);
  },
  /** The stage ends when so many of its ends have been reached. */
  endStage(part, [count]) {
    const stages = registry.mgrRoleHouseStage;
    stages.endStageCount += 1;
    if (stages.endStageCount < numberOr(count, 1)) return undefined;
    part.isStart = false;
    part.house.isTouchEnable = false;
    part.house.saveData();
    _G.sendMsg('ROLE_HOUSE_STAGE_END');
    return STOP_EVENT;
  },
};

/** The place of a node, as a point of the part's parent. */
function placeFor(part: HousePartBase, goal: Sprite): XY {
  return part.parent!.globalToLocal(getSelfGlobalPos(goal));
}
function later(part: HousePartBase, seconds: number, call: () => void) {
  timer.once(seconds * 1000, part, call);
}
