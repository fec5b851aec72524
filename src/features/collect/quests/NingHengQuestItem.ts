import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { models } from '../../../data/models/models';
import { mgrAlert } from '../../../hub/mgrAlert';
import { QuestItem } from '../../../hub/quests/QuestItem';
import type { QuestRow } from '../../../tables/progress';
import { withNodes } from '../../../ui/base/withNodes';

/** The group of quests that show a special badge instead of a picture. */
const SPECIAL = 1;
/** The place of the name: above the progress, or beside the button if there is none. */
const NAME_Y = { withProgress: 12, alone: 34 };

const NODES = { cc_spriteSpecial: 'Sprite' } as const;

/** A quest that gives chips of character 12. */
export class NingHengQuestItem extends withNodes(QuestItem, NODES) {
  protected override refresh(row: Readonly<QuestRow>) {
    super.refresh(row);
    const hasProgress = models.mQuest.isUpdatable(row.id);
    this.nodeProgress.visible = hasProgress;
    this.labelQuestName.y = hasProgress ? NAME_Y.withProgress : NAME_Y.alone;
    this.spriteSpecial.visible = row.gid === SPECIAL;
    this.imageIcon.visible = row.gid !== SPECIAL;
  }
  /** The board prepares the flight of the new pieces. It starts when the player has seen the reward. */
  protected override showReward(reward: ItemInfo) {
    mgrAlert.alertItems(reward, false, () => _G.sendMsg('NINGHENG_CLICKGET_ANIM', reward));
    _G.sendMsg('NINGHENG_CLICKGET_SHOW', reward);
  }
}
