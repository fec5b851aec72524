/*
 * Follows a garment to its quest and shows how far the first goal of that quest has come, as a
 * sentence, a count and a bar. Both buttons close it with the callback that the opener put in the
 * context.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { showCount } from '../../../../ui/helper/showCount';

const NODES = {
  cc_spritePart: 'Sprite',
  cc_imageRole: 'Sprite',
  cc_labelCondition: 'Label',
  cc_labelCount: 'Label',
  cc_progress: 'UIBarMask',
  cc_buttonOk: 'UIButton',
} as const;

/** Shows how many designs for a customer unlock her garment, and how many the player has made. */
export class PanelDIYPartUnlockDesc extends withNodes(PanelBase<PanelContexts['PanelDIYPartUnlockDesc']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const garment = db.get_make_clothes_model_db(this.context.modelId);
    const quest = db.get_quest_db(garment?.questId);
    if (garment) this.spritePart.loadImage(garment.texture);
    // Without a quest there is nothing to count, so only the garment's picture is loaded.
    if (!quest) return;
    const [goal = ''] = quest.goals;
    // The count never exceeds this. If 5 are wanted and 7 are made, it shows 5 of 5, and a quest
    // that no longer updates shows 5 of 5 too.
    const wanted = models.mGoal.getDbValue(goal);
    // After a quest is finished, its goal no longer counts.
    const made = models.mQuest.isUpdatable(quest.id) ? Math.min(models.mGoal.getCurValue(goal), wanted) : wanted;
    if (quest.icon) this.imageRole.loadImage(quest.icon);
    this.labelCondition.text = `帮我设计${wanted}次`;
    showCount(this.progress, this.labelCount, made, wanted);
  }
  on_click_buttonOk() {
    this.closeWith(this.context.closeCallback);
  }
  override on_click_buttonClose() {
    this.closeWith(this.context.closeCallback);
  }
}
