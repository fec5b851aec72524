import type { QuestId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { jumpOfQuest } from '../../../hub/quests/jumpOfQuest';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playTipRot } from '../../../ui/effects/loops';
import { mgrDailyQuest } from './mgrDailyQuest';

/** The place of this button in the list of chances to hide the flag of an ad. */
const HIDDEN_FLAG_SLOT = 3;

const NODES = {
  cc_icon: 'Sprite',
  cc_desc: 'Label',
  cc_getted: 'Sprite',
  cc_buttonGo: 'UIButton',
  cc_buttonReceive: 'UIButton',
  cc_tip: 'Sprite',
  cc_buttonAd: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
} as const;

/** One of today's quests. */
export class QuestItemDaily extends withNodes(ViewBase<void>, NODES) {
  private questId: QuestId = '';
  private readonly ad = this.own(new AskedAd('quest_finish', (questId) => questId && this.commitQuest(true, questId)));

  override onCreateComplete() {
    // Without the mark, the text on the button moves to the middle by itself.
    mgrAdv.setAdFlag(this.spriteAdFlag, HIDDEN_FLAG_SLOT);
  }

  /** `withAd` offers an ad that finishes the quest. */
  setData(questId: QuestId, withAd: boolean) {
    this.questId = questId;
    this.callIfLoaded(() => this.refresh(withAd));
  }
  private refresh(withAd: boolean) {
    const { mQuest } = models;
    const { questId } = this;
    const isRunning = mQuest.isUpdatable(questId);
    const isReady = mQuest.isCommitable(questId);
    this.desc.text = this.task;
    this.icon.loadImage(db.get_quest_db(questId)?.icon);
    this.buttonAd.node.visible = withAd && isRunning;
    this.buttonGo.node.visible = !withAd && isRunning;
    this.buttonReceive.node.visible = this.tip.visible = isReady;
    this.getted.visible = mQuest.isFinish(questId);
    if (isReady) playTipRot(this.tip);
  }
  private get task() {
    const { desc = '' } = db.get_quest_db(this.questId) ?? {};
    return desc.replace('%d', `${models.mQuest.getDbValue(this.questId)}`);
  }

  /**
   * Takes the reward of the quest, and reminds the player of the gift for all quests. An ad may have finished the
   * quest.
   */
  private commitQuest(forced: boolean, questId = this.questId): boolean {
    const rewards = mgrDailyQuest.collect(questId, forced);
    mgrAlert.alertItems(rewards, true, () => {
      if (mgrDailyQuest.hasGarmentGift) mgrAlert.openPanelLoading('PanelQuestTip');
    });
    return rewards.length > 0;
  }

  on_click_buttonGo() {
    const quest = db.get_quest_db(this.questId);
    const jump = quest && jumpOfQuest(quest);
    if (!jump) mgrAlert.alertDialog(`${this.task}，才能领取哦~`);
    else if (mgrPanel.findViewByName('PanelMain')) _G.sendMsg('JUMP_PANEL', jump);
    else mgrJumpPanel.jumpTo(jump);
  }
  on_click_buttonReceive() {
    this.commitQuest(false);
  }
  on_click_buttonAd() {
    this.ad.play(this.questId);
  }
}
