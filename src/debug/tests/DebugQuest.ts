/*
 * Lists the quests of the table and runs the steps of a quest's life on the chosen one. The
 * actions other than accepting and printing go through one guard, which checks that the player has
 * the quest and refreshes the info line afterwards. Progress is never written into a quest
 * directly: it is reported to the goals model, goal by goal.
 */
import type { QuestId } from '../../contracts/rows';
import { Logger } from '../../core/Logger';
import { models } from '../../data/models/models';
import { QUEST_STATE } from '../../data/models/QUEST_STATE';
import { db } from '../../data/tables/db';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Label, TextInput } from '../../platform';
import { DebugBase } from '../kit/DebugBase';
import { TextList } from '../kit/TextList';
import { create_btn, create_input, create_label } from '../kit/widgets';

const LIST = { x: 100, y: 50, width: 400, height: 700, rowHeight: 50 };

/** Accepts, advances, completes, collects and drops any quest. */
export class DebugQuest extends DebugBase {
  /**
   * The rows are built from this array in the same order, so a row number can be used as an index
   * here.
   */
  private readonly ids: readonly QuestId[] = Object.keys(db.get_quest_db_map());
  private id: QuestId | null = null;
  private info!: Label;
  private count!: TextInput;

  override buildUi() {
    const list = new TextList(this.node, LIST, (index) => {
      this.id = this.ids[index]!;
      this.refresh();
    });
    list.setRows(this.ids.map((id) => `[${id}]:[${nameOf(id)}]`));
    this.info = this.node.addChild(create_label(10, 800, 500));
    this.info.name = 'info';
    this.count = this.node.addChild(create_input('1', 10, 850));
    this.count.name = 'count';
    this.node.addChild(create_btn('做任务', this, this.advance)).pos(100, 850);
    this.node.addChild(create_btn('直接完成', this, this.fulfil)).pos(210, 850);
    this.node.addChild(create_btn('提交任务', this, this.collect)).pos(320, 850);
    this.node.addChild(create_btn('取消任务', this, this.drop)).pos(430, 850);
    this.node.addChild(create_btn('打印状态', this, this.print)).pos(100, 910);
    this.node.addChild(create_btn('接任务', this, this.accept)).pos(210, 910);
  }
  private refresh() {
    if (this.id) this.info.text = describe(this.id);
  }
  private print() {
    // Logs all the quests of the table, whichever is chosen.
    for (const id of this.ids) Logger.log(describe(id));
  }

  private accept() {
    if (!this.id) return;
    // Asked before accepting, because the call below can change the answer. A quest that is
    // already accepted is accepted again, just with another message.
    const isAgain = models.mQuest.isAccept(this.id);
    mgrAlert.alertText(isAgain ? `重新接此任务[${this.id}]` : `接任务[${this.id}]`);
    models.mQuest.accept(this.id);
    this.refresh();
  }
  /** Does something with the chosen quest, if the player has it. */
  private withQuest(call: (id: QuestId) => void) {
    if (!this.id) return;
    if (models.mQuest.isAccept(this.id)) call(this.id);
    else mgrAlert.alertText(`未接此任务[${this.id}]`);
    // Comes after the call, so that the line shows the new state.
    this.refresh();
  }
  private advance() {
    const count = Number.parseInt(this.count.text, 10);
    this.withQuest((id) => {
      // An unreadable number gives NaN and, like 0, reports nothing. A negative one passes through
      // to the goals.
      if (count) for (const goal of goalsOf(id)) commit(goal, count);
    });
  }
  private fulfil() {
    this.withQuest((id) => {
      // Both questions are asked anew for each goal, since reporting one may already change the
      // quest or the progress of the next. The missing amount is therefore read right before it is
      // reported.
      for (const goal of goalsOf(id)) if (models.mQuest.isUpdatable(id)) commit(goal, models.mGoal.getDeltaValue(goal));
    });
  }
  private collect() {
    this.withQuest((id) => {
      // No result and an empty list of rewards lead to the same message.
      if (!models.mQuest.commit(id)?.length) mgrAlert.alertText(`没有奖励或者任务失败[${id}]`);
    });
  }
  private drop() {
    this.withQuest((id) => {
      models.mQuest.cancel(id);
      mgrAlert.alertText(`取消成功[${id}]`);
    });
  }
}

/**
 * A quest that isn't in the table has no goals, so the loops over them simply do nothing.
 */
const goalsOf = (id: QuestId) => db.get_quest_db(id)?.goals ?? [];

/** Daily quests have no name, only a description with a place for their number. */
function nameOf(id: QuestId) {
  const { name, desc = '' } = db.get_quest_db(id) ?? {};
  // Just a missing name falls back to the description. With a value of 5, "Serve %d guests"
  // becomes "Serve 5 guests".
  return name ?? desc.replace('%d', `${models.mQuest.getDbValue(id)}`);
}

function describe(id: QuestId) {
  const { mQuest } = models;
  const quest = `[${id}][${nameOf(id)}] - `;
  // Returns before state and progress are asked for, which are shown for accepted quests alone.
  if (!mQuest.isAccept(id)) return `${quest}[empty][empty]`;
  // Looks up the name of the state from its value, by searching the pairs of name and value.
  const state = Object.entries(QUEST_STATE).find(([, value]) => value === mQuest.getState(id))?.[0];
  return `${quest}[${state}][${mQuest.getCurValue(id)}/${mQuest.getDbValue(id)}]`;
}

/** Reports this many of what the goal counts, as if the player had done it. A negative number takes it back. */
function commit(goal: string, count: number) {
  const row = db.get_goal_db(goal);
  if (!row) return;
  // The model is told the action and its target, not the id of the goal, just as for a real deed
  // of the player.
  models.mGoal.commit(row.actionId, count, row.targetId);
  mgrAlert.alertText(`完成目标[${goal}][${count}]次.`);
}
