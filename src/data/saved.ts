/** What the models and the statistics keep in the save record. Times are seconds of the game clock. */
import { saveKeys } from '../core/save/keys';
import * as shape from '../core/save/shape';
import { QUEST_STATE } from './models/QUEST_STATE';

/** A level track whose next step is taken as soon as it can be. */
const waitingStep = { itemId: shape.text(), attrName: shape.text() };

/** The note says who waits for the goal; it is part of the goal's messages. */
const goalCounter = shape.entry({
  userData: shape.optional(shape.entry({ type: shape.text(), data: shape.text() })),
  commits: shape.number(0),
});

export const SAVED = saveKeys({
  /** The player's bag, by item. */
  items_data: shape.counts(),
  /**
   * How many of today's free ones are left, by daily count. A number below 0 says how many others, which were bought or
   * won, were used as well.
   */
  free_left: shape.counts(),
  /** The level of each track, and the steps that wait for an item or for a goal. */
  up_data: shape.fields({
    levels: shape.mapOf(shape.index()),
    exps: shape.fields({}),
    autoUp: shape.fields({
      byItem: shape.mapOf(shape.listOf(shape.entry({ ...waitingStep, costCount: shape.number() }))),
      byGoal: shape.mapOf(shape.listOf(shape.entry(waitingStep))),
    }),
  }),
  /** For each refilling item, when the current wait for a refill started. `added` is always 0. */
  aotu_increase_data: shape.mapOf(shape.entry({ time: shape.past(), added: shape.number(0) })),
  /** The index of the next entry, for each drop that gives its entries in order. */
  lotter_data: shape.mapOf(shape.index()),
  /** The window of each switch, and how many uses are left in it. */
  switch_data: shape.mapOf(shape.entry({ count: shape.number(), startTime: shape.number(), endTime: shape.number() })),
  /** The counters of goals by action, target ("_default_" for any) and goal. */
  s_goal_data: shape.mapOf(shape.mapOf(shape.mapOf(goalCounter))),
  /** The accepted quests. `first`: the reward was never collected before. */
  quest_data: shape.mapOf(shape.entry({ state: shape.oneOf(Object.values(QUEST_STATE)), first: shape.flag(true) })),
  /** Statistics events that count only once and have been sent. */
  key_statistics: shape.mapOf(shape.oneOf([1])),
});
