/*
 * Turns the events of a house into command queues. `run` takes an event of one part and `meet`
 * takes a drop of one part on another; both lead to `doAction`, which finds the actions by part id
 * and event name. An action whose conditions pass gets a new `HouseCmd`, filled from `COMMANDS`
 * and started at once, so it can change the house before the next action is checked.
 */
import { Logger } from '../../../core/Logger';
import { type Sprite, timer } from '../../../platform';
import { HouseConditionCompareType as COMPARE, HouseEventConditionType as CONDITION } from '../constants';
import type { HouseCenter } from '../scene/HouseCenter';
import { HousePartBase } from '../scene/HousePartBase';
import type { HouseScripts, NodeEvent } from '../scene/HouseScripts';
import { COMMANDS } from './commands';
import type { HouseAction, HouseCondition, HouseEventData } from './eventFile';
import { HouseCmd } from './HouseCmd';
import { runHouseCode } from './houseCode';
import { getLocalVar } from './variables';
import { runChain } from './verbs';

/** One run of an action: the part that reacts, what caused it, and the place of the action in its list. */
interface Run {
  readonly part: HousePartBase;
  readonly cause: Sprite | null;
  /**
   * Event and index, such as `TouchDown 0`. It stays the same from run to run, so a new run finds
   * the queue of the previous one.
   */
  readonly key: string;
}

/** Houses that use an event file: it has actions with conditions, and their commands run in queues. */
export class EventScripts implements HouseScripts {
  /** The last queue of each action, by `Run.key`. */
  private readonly queues = new WeakMap<HousePartBase, Map<string, HouseCmd>>();

  constructor(
    private readonly house: HouseCenter,
    private readonly data: HouseEventData,
  ) {}

  private actionsOf({ partId }: HousePartBase, event: string): readonly HouseAction[] | undefined {
    return this.data.houseEvents[partId]?.events[event];
  }
  /**
   * Conditions are not checked here, so a part can hear a touch and still do nothing.
   */
  hearsTouch(part: HousePartBase) {
    return !!this.actionsOf(part, 'TouchDown') || !!this.actionsOf(part, 'TouchUp');
  }

  run(event: NodeEvent, part: HousePartBase, cause?: Sprite) {
    if (event === 'InitEvent') {
      runChain(part, part.row?.initEvent);
      // The chain of the table runs at once, the actions of the file later and without a cause.
      timer.callLater(part, () => this.doAction(part, event));
      return;
    }
    if (event === 'StartGame') runHouseCode(part);
    // House code that returns true replaces the actions of the file here, whereas at `StartGame`
    // both run.
    if (event === 'ContainerChanged' && runHouseCode(part)) return;
    this.doAction(part, event, cause);
  }

  /** Runs the actions that the part has for this event. Returns their queues. */
  private doAction(part: HousePartBase, event: string, cause: Sprite | null = null): HouseCmd[] {
    const started: HouseCmd[] = [];
    for (const [index, action] of (this.actionsOf(part, event) ?? []).entries()) {
      const run: Run = { part, cause, key: `${event} ${index}` };
      if (!action.cmd || !(action.condition ?? []).every((condition) => this.isConditionPass(condition, run))) continue;
      Logger.log('触发事件:', event, ' 条件索引:', index);
      const queue = this.startQueue(run, action.cmd);
      started.push(queue);
      // The flag is read as soon as `start` returns, so a queue that sets it after a delay no
      // longer holds back the following actions.
      if (queue.isStopPropagation) break;
    }
    return started;
  }
  private startQueue({ part, cause, key }: Run, commands: NonNullable<HouseAction['cmd']>) {
    const queue = new HouseCmd(part, cause);
    for (const { name, params } of commands) {
      // Names come from the file. Checking own properties keeps inherited ones such as `toString`
      // from being called; unknown names are skipped.
      if (Object.hasOwn(COMMANDS, name)) COMMANDS[name](queue, params);
    }
    if (!this.queues.has(part)) this.queues.set(part, new Map());
    // Stored before the start, so that an event caused by the first steps already finds this queue
    // running.
    this.queues.get(part)!.set(key, queue);
    queue.start();
    return queue;
  }

  private isConditionPass(condition: HouseCondition, { part, cause, key: run }: Run): boolean {
    const { type, key, value } = condition;
    // Without a key the condition passes, whatever its type.
    if (!key) return true;
    switch (type) {
      case CONDITION.Switch1:
      case CONDITION.Switch2:
        return this.house.getGlobalSwitchs(key) === value;
      case CONDITION.Var:
        return isValuePass(this.house.getGlobalValue(key), condition);
      case CONDITION.LocalVar:
        return isValuePass(getLocalVar(part, key), condition);
      case CONDITION.PartId:
        return partIdOf(cause) === key;
      case CONDITION.NodeName:
        return cause?.name === key;
      case CONDITION.ChildNum:
        return cause?.children.length === value;
      case CONDITION.RunSingle:
        // The new queue is not stored yet, so this asks about the previous run.
        return !this.queues.get(part)?.get(run)?.isRunning;
      default:
        Logger.error('未知条件类型:', type);
        return false;
    }
  }

  /**
   * First the dropped part reacts to the other, then the other to the dropped one. The drop is over as soon as
   * something moves the part.
   */
  meet(dropped: HousePartBase, other: HousePartBase) {
    // If the dropped part stops the event, the other is not asked.
    const isStopped = this.answer(dropped, other, dropped) || this.answer(other, dropped, dropped);
    return isStopped || dropped.bStopPutEvent;
  }
  private answer(part: HousePartBase, met: HousePartBase, dropped: HousePartBase) {
    // Checked for both answers, because the first may have destroyed one of the parts.
    if (part.destroyed || met.destroyed) return false;
    const queues = this.doAction(part, `part_${met.partId}`, met);
    if (queues.length > 0) {
      // Set just when an action has started; if conditions refuse them all, the flag stays as it
      // was.
      dropped.bNodeEvent = true;
      Logger.log('脚本节点事件:', part.partId, met.partId);
    }
    return queues.some(({ isStopPropagation }) => isStopPropagation);
  }
}

/** A container counts as the part that it belongs to. */
function partIdOf(node: Sprite | null): string | undefined {
  // For the container `left` in the part `box` this gives `box`; nodes deeper inside give
  // undefined.
  if (node instanceof HousePartBase) return node.partId;
  return node?.parent instanceof HousePartBase ? node.parent.partId : undefined;
}

/**
 * A missing `value` counts as 0. `Bigger` is strict: with a value of 2, 2 fails and 3 passes.
 */
function isValuePass(current: number, { value = 0, compare }: HouseCondition) {
  switch (compare) {
    case COMPARE.Equal:
      return current === value;
    case COMPARE.Bigger:
      return current > value;
    case COMPARE.Smaller:
      return current < value;
    case COMPARE.NotEqual:
      return current !== value;
    default:
      Logger.error('isValuePass 未知比较符:', compare);
      return false;
  }
}
