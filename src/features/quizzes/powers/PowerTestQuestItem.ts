/*
 * Draws one quest of a trial and leads the player to where it can be done. The list calls
 * refreshItem with an id and a position; refresh keeps both, and the click on the go button later
 * uses them for statistics and for the jump.
 */
import type { QuestId } from '../../../contracts/rows';
import { clearTween } from '../../../core/motion/tween';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { jumpOfQuest } from '../../../hub/quests/jumpOfQuest';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';

/** Statistics event: the player follows the first quest. The numbers of the others follow. */
const FOLLOWS = 2635;

const NODES = {
  cc_spriteBgGray: 'Sprite',
  cc_labelLocked: 'Label',
  cc_spriteBgNormal: 'Sprite',
  cc_labelName: 'Label',
  cc_labelDesc: 'Label',
  cc_buttonGo: 'UIButton',
  cc_spriteFlagFire: 'Sprite',
  cc_spriteFlagWater: 'Sprite',
  cc_imageFinished: 'Sprite',
} as const;

/** A quest of the fire or the water trial. */
export class PowerTestQuestItem extends withNodes(ViewBase<{ bFire: boolean; bWater: boolean }>, NODES) {
  private questId: QuestId = '';
  /** The quest's index in the trial. */
  private idx = 0;

  refreshItem(questId: QuestId, position: number) {
    this.callIfLoaded(() => this.refresh(questId, position));
  }
  private refresh(questId: QuestId, position: number) {
    const row = db.get_quest_db(questId);
    // An unknown quest leaves the entry as it was, including the id and index used by the click.
    if (!row) return;
    this.questId = questId;
    this.idx = position;
    const isAccepted = models.mQuest.isAccept(questId);
    const isRunning = models.mQuest.isUpdatable(questId);
    this.spriteBgNormal.visible = isAccepted;
    this.spriteBgGray.visible = !isAccepted;
    // Position counts from 0, so it equals the number of the quest before this one: the entry at
    // position 2 is titled 3 and names quest 2 as the one to finish first.
    this.labelLocked.text = position > 0 ? `完成试炼${position}后解锁` : '试炼即将开放';
    this.labelName.text = `试炼${position + 1}`;
    this.labelDesc.text = row.name ?? '';
    this.imageFinished.visible = !isRunning;
    this.spriteFlagFire.visible = this.context.bFire;
    this.spriteFlagWater.visible = this.context.bWater;
    const { node } = this.buttonGo;
    node.visible = isRunning;
    // An entry is drawn many times, so the old tween is cleared before a new one starts. Otherwise
    // breathing tweens would pile up on the button, or go on after it is hidden.
    clearTween(node);
    if (isRunning) playBreathe(node);
  }

  on_click_buttonGo() {
    const { questId, idx } = this;
    // The third quest has index 2 and sends 2637. The event is sent even if the quest turns out to
    // have no jump.
    GameStatistics.statisCommonEvent(FOLLOWS + idx, 1);
    const row = db.get_quest_db(questId);
    const jump = row && jumpOfQuest(row);
    if (!jump) return;
    // Set before the jump starts, so that it is already in place for whatever the jump runs.
    mgrGame.jumpQuestType = row.type;
    mgrJumpPanel.jumpTo(jump, null, { questId });
  }
}
