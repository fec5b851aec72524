/**
 * The commands of event files. Each adds a step to the queue of the part that runs it. The editor's catalogue
 * (`src/debug/houseEditor`) has the names and defaults of their parameters.
 */
import type { GuideKey } from '../../../contracts/guide';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { clearTween, OPTION, PROP, tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { safeParseBool, safeParseFloat, safeParseInt } from '../../../core/tools/texts';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, timer, type XY } from '../../../platform';
import { playCinema } from '../../../scripts/cinema/playCinema';
import { vCinemaTalkDialog } from '../../../scripts/cinema/vCinemaTalkDialog';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { getSelfGlobalPos, middleOf, moveNodeToNodeByKeepPos } from '../../../ui/helper/places';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { HouseLogicNode } from '../scene/HouseLogicNode';
import { HousePartBase } from '../scene/HousePartBase';
import * as acts from './acts';
import type { HouseCmd } from './HouseCmd';
import { getLocalVar, optValue, setLocalVar, tellVarChange } from './variables';

/** Statistics event: the merging machine was opened in its house. */
const MERGING_OPENED = 33006;

type Params = readonly (string | undefined)[];
type Command = (queue: HouseCmd, params: Params) => void;

/** The number of the linear easing in `action_move_to`. */
const EVEN = 3;
/** With this duration, `action_move_to` chooses one that fits the distance. */
const BY_DISTANCE = -1;
const BUBBLE = 'vCinemaTalkDialog';
/** The drawing order of a part that speaks: nobody stands in front of its bubble. */
const SPEAKING = 10_000;
/** The house and floor of the workshop where things are merged. */
const WORKSHOP = { house: 'House_WHP', floor: 3 } as const;

// Kinds of steps.

/** A step that takes no time. */
const atOnce =
  (act: (node: Sprite, params: Params, queue: HouseCmd) => void): Command =>
  (queue, params) =>
    queue.addNow(() => act(queue.node, params, queue));
/** A step that takes no time. It does nothing for a node that is not a part. */
const ofPart = (act: (part: HousePartBase, params: Params, queue: HouseCmd) => void) =>
  atOnce((node, params, queue) => {
    if (node instanceof HousePartBase) act(node, params, queue);
  });
/**
 * A step that takes no time, and concerns the game around the house. If the node is not a part, the queue's own part is
 * used.
 */
const ofGame = (act: (part: HousePartBase, params: Params) => void) =>
  atOnce((node, params, { part }) => act(node instanceof HousePartBase ? node : part, params));
const afterDelay =
  (act: (node: Sprite) => void): Command =>
  (queue, [delay]) =>
    queue.add((next) => {
      const { node } = queue;
      const seconds = safeParseFloat(delay, 0);
      const go = () => {
        act(node);
        next();
      };
      if (seconds > 0) acts.later(node, seconds, go);
      else go();
    });
/** Changes a variable, and tells all parts about it. */
const changing = (change: (part: HousePartBase, params: Params) => void) => (part: HousePartBase, params: Params) => {
  change(part, params);
  tellVarChange(part);
};
const inWorkshop = (act: (part: HousePartBase, params: Params) => void) =>
  ofGame((part, params) => {
    if (mgrRoleHouse.isFloorUnlock(WORKSHOP.house, WORKSHOP.floor)) act(part, params);
  });

const once = (call: Done): Done => {
  let isDone = false;
  return () => {
    if (!isDone) call();
    isDone = true;
  };
};

/** Plays an animation, and waits for its full length, even if something interrupts it. */
const playing =
  (play: (part: HousePartBase, animation: string, end: Done) => void): Command =>
  (queue, [animation = '', wait = 'true']) =>
    queue.add((next) => {
      const { node } = queue;
      const part = node instanceof HousePartBase ? node : null;
      const figure = part?.views.getSpine(animation);
      if (!part || !figure) return next();
      const isAwaited = safeParseBool(wait);
      const end = isAwaited ? once(next) : () => {};
      play(part, animation, end);
      if (isAwaited) acts.later(part, figure.getAnimDuration(animation) + 0.05, end);
      else next();
    });

// Moving parts.

/** Starts a motion. Continues at once, or with `isAwaited` when the motion has ended. */
function moving(queue: HouseCmd, node: Sprite, isAwaited: boolean, next: Done, motion: (arrived: Done) => void) {
  if (isAwaited) queue.waitFor(node, motion, next);
  else {
    motion(() => {});
    next();
  }
}
/** A step that moves a part. */
function addWay(
  queue: HouseCmd,
  isAwaited: boolean,
  way: (part: HousePartBase, arrived: Done) => void,
  mover = () => queue.node,
) {
  queue.add((next) => {
    const part = mover();
    if (part instanceof HousePartBase && part.parent) {
      moving(queue, part, isAwaited, next, (arrived) => way(part, arrived));
    } else next();
  });
}
/** Moves a node evenly to a point of its parent. */
const glide =
  (goalOf: (node: Sprite, x: number, y: number, queue: HouseCmd) => XY): Command =>
  (queue, [x, y, seconds, wait]) =>
    queue.add((next) => {
      const { node } = queue;
      const goal = goalOf(node, safeParseFloat(x, 0), safeParseFloat(y, 0), queue);
      moving(queue, node, safeParseBool(wait), next, (arrived) => {
        if (node instanceof HousePartBase) node.action_move_to(goal, arrived, safeParseFloat(seconds, 0), EVEN);
        else tween(node).to(safeParseFloat(seconds, 0), { x: goal.x, y: goal.y }).call(arrived).start();
      });
    });

/** A part that was released without finding a place now belongs to the room. */
function settle(part: HousePartBase) {
  const { housePartRoot, houseTopNode } = part.house;
  if (part.parent === houseTopNode && !part.isTouched && housePartRoot) moveNodeToNodeByKeepPos(part, housePartRoot);
}
/**
 * Tells the drop that the next motion in the queue takes care of the part. That motion may still turn out to be for
 * another node.
 */
function reserve(queue: HouseCmd) {
  queue.part.bStopPutEvent = true;
  queue.addNow(() => {
    if (queue.node !== queue.part) release(queue.part);
  });
}
/** The part does not move after all. If the drop is already over, the part still needs a place. */
function release(part: HousePartBase) {
  if (part.bStopPutEvent) part.bStopPutEvent = false;
  else settle(part);
}
const isFull = (mode: string | undefined, container: HouseLogicNode) =>
  mode === 'single' && container.children.length > 0;
const canBeMoved = (node: Sprite | null): node is HousePartBase =>
  node instanceof HousePartBase && !!node.parent && !node.bStopPutEvent;

/** All commands that event files can call. */
export const COMMANDS = {
  // Pictures, animations and sounds.

  playAnim: ofPart((part, [animation = '', loop = 'true']) => {
    part.views.playAnim(animation, safeParseBool(loop));
  }),
  playAnimOnce: playing((part, animation, end) => part.views.playAnim(animation, false, end)),
  playAnimOnceBack: playing((part, animation, end) => part.views.playAnimAndReturn(animation, end)),
  changeSprite: ofPart((part, [index]) => {
    part.views.spriteList.at(-1)?.setSpriteIndex(safeParseInt(index, 0));
  }),
  direct: ofPart((part, [direction = '']) => part.views.flipView(direction)),
  setOrder: ofPart((part, [order]) => acts.setOrder(part, safeParseInt(order, 0))),
  hide: afterDelay((node) => node.setVisible(false)),
  show: afterDelay((node) => node.setVisible(true)),
  stopTween: atOnce((node) => {
    if (node instanceof HousePartBase) node.stopMoving();
    else clearTween(node);
  }),
  playSound: atOnce((_, [sound = '']) => mgrSound.playSound(sound)),
  stopSound: atOnce((_, [sound = '']) => mgrSound.stopSound(sound)),
  particle(queue, [id, x, y, seconds, scaleX]) {
    if (!id) return;
    queue.addNow(() => {
      const { node, part } = queue;
      if (!(node instanceof HouseLogicNode)) return;
      const offset = { x: safeParseFloat(x, 0), y: safeParseFloat(y, 0) };
      const life = safeParseFloat(seconds, acts.EFFECT_SECONDS);
      const effect = acts.playEffect(node, id, offset, life);
      if (!effect) return;
      effect.setScale(safeParseFloat(scaleX, 1), 1, 1);
      part.house.particles.add(id, effect, node, life);
    });
  },
  /** Runs before all steps of the queue. */
  destroyParticle({ part }, [id = '']) {
    part.house.particles.stop(id);
  },
  showTalk(queue, [text, x, y, isFlipped]) {
    if (!text) return;
    queue.addNow(() => {
      queue.node.zOrder = SPEAKING;
      const bubble = new vCinemaTalkDialog();
      bubble.setParent(queue.node);
      bubble.setPosition(safeParseInt(x, 0), safeParseInt(y, 0));
      bubble.setRichString(text);
      bubble.flipText(safeParseBool(isFlipped));
      bubble.callIfLoaded(() => {
        const { node } = bubble;
        Object.assign(node, { name: BUBBLE, scaleX: 0.0001, scaleY: 0.0001 });
        tween(node)
          .to(0.3, { scaleX: safeParseBool(isFlipped) ? -1 : 1, scaleY: 1 }, OPTION.BACK_OUT)
          .start();
      });
    });
  },
  hideTalk: atOnce((node) => {
    const bubble = node instanceof HouseLogicNode && node.findChildByName(BUBBLE);
    if (bubble) tween(bubble).to(0.2, PROP.ALPHA0).removeSelf().start();
    if (node instanceof HousePartBase) node.resetZOrder();
  }),

  // Scaling and rotating.

  scaleTo: (queue, [x, y, seconds, wait]) =>
    queue.add((next) => {
      const { node } = queue;
      const scale = { scaleX: safeParseFloat(x, node.scaleX), scaleY: safeParseFloat(y, node.scaleY) };
      moving(queue, node, safeParseBool(wait), next, (arrived) => {
        if (node instanceof HousePartBase) node.scaleTo(scale, safeParseFloat(seconds, 0), arrived);
        else tween(node).to(safeParseFloat(seconds, 0), scale).call(arrived).start();
      });
    }),
  rotateTo: (queue, [angle, seconds, wait]) =>
    queue.add((next) => {
      const { node } = queue;
      moving(queue, node, safeParseBool(wait), next, (arrived) =>
        tween(node)
          .to(safeParseFloat(seconds, 0), { rotation: safeParseInt(angle, 0) })
          .call(arrived)
          .start(),
      );
    }),
  rotatePingPong: atOnce((node, [first, second, seconds]) => {
    const half = safeParseFloat(seconds, 0) / 2;
    // Without a duration, the node would rotate endlessly in one frame.
    if (half <= 0) return;
    tween(node)
      .to(half, { rotation: safeParseFloat(first, 0) })
      .to(half, { rotation: safeParseFloat(second, 0) })
      .union()
      .repeatForever()
      .start();
  }),
  /** The point is relative to the middle of the house, with y pointing up. */
  moveTo: glide((node, x, y, { part }) => {
    const root = part.house.housePartRoot!;
    const place = root.localToGlobal({ x: x + root.width / 2, y: root.height / 2 - y });
    return node.parent!.globalToLocal(place);
  }),
  moveBy: glide((node, x, y) => ({ x: node.x + x, y: node.y + y })),
  moveToNode(queue, [name, wait, seconds, ease]) {
    if (!name) return;
    const goal = acts.findNode(queue.part.house, name);
    if (!goal) {
      Logger.error('event_moveTo 找不到目标点:', name);
      return;
    }
    reserve(queue);
    addWay(queue, safeParseBool(wait), (part, arrived) => {
      const end = () => {
        settle(part);
        arrived();
      };
      part.action_move_to(acts.placeOf(goal, part), end, safeParseFloat(seconds, BY_DISTANCE), safeParseInt(ease, 0));
    });
  },
  moveOnContainer(queue, [name, wait = 'true', seconds]) {
    if (!name) return;
    const container = acts.findContainer(queue.part.house, name);
    if (!container) {
      Logger.error('event_moveOn 目标点不存在或者不是容器节点:', name);
      return;
    }
    reserve(queue);
    addWay(queue, safeParseBool(wait), (part, arrived) =>
      acts.moveOn(part, container, arrived, safeParseFloat(seconds, BY_DISTANCE)),
    );
  },
  /** Puts the part into a container of the part that it meets. */
  put(queue, [mode = '', name, wait, x, y]) {
    const { part: owner, cause } = queue;
    if (!(cause instanceof HousePartBase) || !cause.parent || !canBeMoved(owner)) return;
    // What is dropped goes to what is there, and not the other way round.
    if (cause.parent === cause.house.houseTopNode) return;
    const landing = cause.getTopPositionFromRect(owner.foot, name);
    if (!landing || isFull(mode, landing.container)) return;
    reserve(queue);
    addWay(queue, safeParseBool(wait), (part, arrived) => {
      const place = { x: part.foot.x, y: landing.y };
      moveNodeToNodeByKeepPos(part, landing.container);
      const goal = acts.landingIn(landing.container, part, mode, place);
      part.action_jump_to({ x: goal.x + safeParseFloat(x, 0), y: goal.y + safeParseFloat(y, 0) }, arrived);
    });
  },
  /** Puts another part into one of this part's own containers. */
  putToSelf(queue, [nodeName, mode = '', containerName, wait, x, y, seconds]) {
    const { house, containerList } = queue.part;
    const other = nodeName ? acts.findNode(house, nodeName) : null;
    const container = containerList.find(({ name }) => name === containerName);
    if (!canBeMoved(other) || !container || isFull(mode, container)) return;
    const way = (part: HousePartBase, arrived: Done) => {
      const place = part.foot;
      moveNodeToNodeByKeepPos(part, container);
      const goal = acts.landingIn(container, part, mode, place);
      const shifted = { x: goal.x + safeParseFloat(x, 0), y: goal.y + safeParseFloat(y, 0) };
      part.action_move_to(shifted, arrived, safeParseFloat(seconds, BY_DISTANCE));
    };
    addWay(queue, safeParseBool(wait), way, () => other);
  },
  /** Moves the things in the part's containers to another container. */
  removeContainerPartsToNode(queue, [containerName, partName, goalName, wait, seconds]) {
    if (!goalName) return;
    const { containerList, house } = queue.part;
    const goal = acts.findContainer(house, goalName);
    if (!goal) {
      Logger.error('removeContainerPartsToNode 目标点不存在或者不是容器节点:', goalName);
      return;
    }
    const parts = containerList
      .filter(({ name }) => !containerName || name === containerName)
      .flatMap(({ children }) => children)
      .filter((child) => child instanceof HousePartBase)
      .filter(({ name }) => !partName || name === partName);
    if (parts.length === 0) return;
    queue.add((next) => {
      const movers = parts.filter(({ parent }) => parent);
      if (movers.length === 0) return next();
      let onTheWay = movers.length;
      const oneArrived = () => {
        onTheWay -= 1;
        if (onTheWay === 0) next();
      };
      for (const part of movers) {
        moving(queue, part, safeParseBool(wait), oneArrived, (arrived) => {
          const end = () => {
            moveNodeToNodeByKeepPos(part, goal);
            arrived();
          };
          part.action_move_to(middleOf(goal, part.parent!), end, safeParseFloat(seconds, BY_DISTANCE));
        });
      }
    });
  },
  goBack(queue, [wait = 'true']) {
    reserve(queue);
    queue.add((next) => {
      const { node: part } = queue;
      if (part instanceof HousePartBase && part.lastStayNode && !part.lastStayNode.destroyed) {
        moving(queue, part, safeParseBool(wait), next, (arrived) => part.goBack(arrived));
      } else {
        release(queue.part);
        next();
      }
    });
  },
  saveParent: ofPart((part) => {
    if (!acts.saveParent(part)) Logger.error('没有父节点信息');
  }),
  goBackParent: ofPart((part) => {
    if (part.parentUid) part.checkParent();
    else Logger.error('找不到记录点信息');
  }),
  moveOnHousePartRoot: atOnce((node, _, { part }) => moveNodeToNodeByKeepPos(node, part.house.housePartRoot!)),

  // Changing and removing parts.

  changePart(queue, [partId, isDelayed = 'true']) {
    if (!partId) return;
    queue.add((next) => {
      const { node } = queue;
      const change = () => {
        if (node instanceof HousePartBase) acts.becomePart(node, partId);
        next();
      };
      if (safeParseBool(isDelayed)) timer.frameOnce(1, node, change);
      else change();
    });
  },
  setTouchEnable: ofPart((part, [isEnabled]) => {
    part.touchSwitch = safeParseBool(isEnabled);
    part.checkTouchState();
  }),
  /** The parts around this one don't notice the press. */
  stopTouchEvent: ofPart((part) => {
    part.bStopTouchEvent = true;
  }),
  destory: atOnce((node, _, { part }) => {
    if (node instanceof HousePartBase) acts.destroyPart(node);
    else acts.remove(part.house, node);
  }),
  destroyNode: atOnce((_, [name = ''], { part }) => acts.destroyNode(part.house, name)),
  collect: atOnce((node, [goal], { part }) => acts.collect(part.house, node, goal)),

  // The queue itself.

  /** The next steps change another node. */
  switchNode(queue, [name]) {
    if (!name) return;
    const { part } = queue;
    queue.addNow(() => {
      // While the player holds the part, it cannot be found in the house.
      const node = name === part.name ? part : acts.findNode(part.house, name);
      if (node) queue.node = node;
      else Logger.warn('找不到需要触发事件的节点:', name);
    });
  },
  delayTime: (queue, [seconds]) => queue.add((next) => acts.later(queue.node, safeParseFloat(seconds, 0.1), next)),
  stopCmd: atOnce((_node, _params, queue) => queue.stopOthers()),
  /** Runs before all steps of the queue. */
  STOP_EVENT(queue) {
    queue.isStopPropagation = true;
  },
  nothing() {},

  // Variables.

  setGlobalVar: ofGame(
    changing(({ house }, [name = '', operator, operand]) =>
      house.setGlobalVars(name, optValue(operator, house.getGlobalValue(name), operand)),
    ),
  ),
  setLocalVar: ofPart(
    changing((part, [name = '', operator, operand]) =>
      setLocalVar(part, name, optValue(operator, getLocalVar(part, name), operand)),
    ),
  ),
  setGlobalSwitch: ofGame(
    changing(({ house }, [name = '', value]) => house.setGlobalSwitchs(name, safeParseInt(value, 0))),
  ),

  // The game around the house.

  sendGuideMsg(queue, [key]) {
    if (key) queue.addNow(() => mgrGuide.sendMsgKey(key as GuideKey));
  },
  collectMergeMaterial: inWorkshop((part, [id]) => {
    if (id) _G.sendMsg('ROLE_HOUSE_COLLECT_MERGE_MATERIAL', { id, startPos: getSelfGlobalPos(part) });
    else Logger.error('娃娃屋收集合成材料id异常:', part.name);
  }),
  openMerge: inWorkshop(() => {
    GameStatistics.statisCommonEvent(MERGING_OPENED);
    mgrAlert.openPanelLoading('PanelRoleHouseMerge');
  }),
  triggerStageEvent: ofGame((part, [eventId]) => acts.triggerStageEvent(part, eventId)),
  endStage: ofGame((part, [count]) => {
    acts.reachEnd(part, safeParseFloat(count, 1));
  }),
  showCinema(queue, [id, isMaskHidden, isSkipHidden, wait]) {
    if (!id) return;
    const options = { bHideMask: safeParseBool(isMaskHidden), bHideSkip: safeParseBool(isSkipHidden) };
    queue.add((next) => {
      const isWaiting = safeParseBool(wait);
      if (!isWaiting) next();
      playCinema(id, isWaiting ? next : () => {}, options);
    });
  },
} satisfies Record<string, Command>;

export type CommandName = keyof typeof COMMANDS;
