/*
 * Shows one quest at a time and carries out what its two buttons ask for. `refreshItem` stores the
 * id and fills the view from the quest's row, and the buttons later work from that stored id. The
 * go button sends the player where `jumpOfQuest` points, and the receive button commits the quest.
 * Subclasses decide how a reward is shown and may act just before the jump.
 */
import type { QuestId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import type { QuestRow } from '../../tables/progress';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { showCount } from '../../ui/helper/showCount';
import { mgrJumpPanel } from '../game/mgrJumpPanel';
import { mgrAlert } from '../mgrAlert';
import { jumpOfQuest } from './jumpOfQuest';

const NODES = {
  cc_imageIcon: 'Sprite',
  cc_labelQuestName: 'Label',
  cc_nodeProgress: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_buttonGo: 'UIButton',
  cc_buttonReceive: 'UIButton',
} as const;

/** An entry in a list of quests: its progress, the way to it, and its reward. */
export abstract class QuestItem extends withNodes(ViewBase<void>, NODES) {
  protected questId: QuestId = '';

  refreshItem(questId: QuestId) {
    this.questId = questId;
    this.callIfLoaded(() => {
      const row = db.get_quest_db(questId);
      if (row) this.refresh(row);
    });
  }
  protected refresh({ name = '', icon = '', goals }: Readonly<QuestRow>) {
    const { mQuest } = models;
    const { questId } = this;
    this.buttonGo.node.visible = mQuest.isUpdatable(questId);
    this.buttonReceive.node.visible = mQuest.isCommitable(questId);
    this.labelQuestName.text = name;
    this.imageIcon.loadImage(icon);
    // A quest without goals is done from the start.
    const wanted = goals.length ? mQuest.getDbValue(questId) : 1;
    // A quest that no longer takes progress shows a full bar: with 5 wanted it reads 5 of 5,
    // whatever its stored count.
    const done = mQuest.isUpdatable(questId) ? mQuest.getCurValue(questId) : wanted;
    showCount(this.barMaskProgress, this.labelProgress, done, wanted);
  }

  on_click_buttonGo() {
    const row = db.get_quest_db_map()[this.questId];
    const jump = row && jumpOfQuest(row);
    // An unknown quest, or one without a jump, ends here, so `beforeJump` runs just for a player
    // who really leaves.
    if (!jump) return;
    this.beforeJump(row);
    mgrJumpPanel.jumpTo(jump, null, { questId: this.questId });
  }
  protected beforeJump(_quest: Readonly<QuestRow>) {}

  on_click_buttonReceive() {
    if (!models.mQuest.isCommitable(this.questId)) return mgrAlert.alertText('任务还未完成哦~');
    // `commit` may give nothing back, in which case no reward appears. Of several rewards just the
    // first is shown.
    const [reward] = models.mQuest.commit(this.questId) ?? [];
    if (reward) this.showReward(reward);
  }
  /** The player already has the reward. */
  protected abstract showReward(reward: ItemInfo): void;
}
