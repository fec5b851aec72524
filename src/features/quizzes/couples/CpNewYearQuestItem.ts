import type { QuestId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = {
  cc_imageIcon: 'Sprite',
  cc_labelQuestName: 'Label',
  cc_labelDesc: 'Label',
  cc_nodeProgress: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_buttonGo: 'UIButton',
  cc_buttonReceive: 'UIButton',
  cc_nodeReceived: 'Sprite',
} as const;

/** A quest of the new year: how far it is, the way to it, and its reward. */
export class CpNewYearQuestItem extends withNodes(ViewBase<void>, NODES) {
  override resourceName = 'res/prefab/CpNewYearQuestItem.json';

  private questId: QuestId = '';

  refreshItem(questId: QuestId) {
    this.questId = questId;
    this.callIfLoaded(() => this.refresh());
  }
  private refresh() {
    const { mQuest } = models;
    const { questId } = this;
    const row = db.get_quest_db(questId);
    if (!row) return;
    this.buttonGo.node.visible = mQuest.isUpdatable(questId);
    this.buttonReceive.node.visible = mQuest.isCommitable(questId);
    this.nodeReceived.visible = mQuest.isFinish(questId);
    this.labelQuestName.text = row.name ?? '';
    this.labelDesc.text = row.desc ?? '';
    this.imageIcon.loadImage(row.icon ?? '');
    const wanted = mQuest.getDbValue(questId);
    const done = mQuest.isUpdatable(questId) ? mQuest.getCurValue(questId) : wanted;
    this.barMaskProgress.progress = done / wanted;
    this.labelProgress.text = `${done}/${wanted}`;
  }

  on_click_buttonGo() {
    const row = db.get_quest_db_map()[this.questId];
    if (!row?.jump) return;
    mgrGame.jumpQuestType = row.type;
    mgrJumpPanel.jumpTo(row.jump, null, { questId: this.questId });
  }
  on_click_buttonReceive() {
    if (!models.mQuest.isCommitable(this.questId)) return mgrAlert.alertText('任务还未完成哦~');
    const [reward] = models.mQuest.commit(this.questId) ?? [];
    if (reward) mgrAlert.openPanelLoading('PanelNewYearItemGet', { itemInfo: reward });
  }
}
