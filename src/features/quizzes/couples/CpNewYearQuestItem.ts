/*
 * Adapts the shared quest entry to the new year screen: it adds a description and a received mark,
 * notes the quest type before a jump, and shows rewards in a panel of its own.
 */
import type { ItemInfo } from '../../../contracts/shared';
import { models } from '../../../data/models/models';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { QuestItem } from '../../../hub/quests/QuestItem';
import type { QuestRow } from '../../../tables/progress';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_labelDesc: 'Label', cc_nodeReceived: 'Sprite' } as const;

/** A quest of the new year. */
export class CpNewYearQuestItem extends withNodes(QuestItem, NODES) {
  protected override refresh(row: Readonly<QuestRow>) {
    super.refresh(row);
    // A row without a description clears the label.
    this.labelDesc.text = row.desc ?? '';
    // Set on every refresh, so the mark also disappears when the entry shows an unfinished quest.
    this.nodeReceived.visible = models.mQuest.isFinish(row.id);
  }
  protected override beforeJump({ type }: Readonly<QuestRow>) {
    mgrGame.jumpQuestType = type;
  }
  protected override showReward(itemInfo: ItemInfo) {
    mgrAlert.openPanelLoading('PanelNewYearItemGet', { itemInfo });
  }
}
