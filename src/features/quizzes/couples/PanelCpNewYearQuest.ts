import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { byOrderIn } from '../../../core/tools/lists';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { QUEST_TYPE } from '../../../tables/progress';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { CpNewYearQuestItem } from './CpNewYearQuestItem';

const NODES = {
  cc_scrollView: listOf<CpNewYearQuestItem>(),
} as const;

/** The new-year quests. Each gives a gesture, which the player's character then shows on the hub. */
export class PanelCpNewYearQuest extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const quests = models.mQuest.getQuestByType(QUEST_TYPE.newYear).sort(byOrderIn(db.get_quest_db_map()));
    this.scrollView.onItemCreate = () => fadeInEntry(new CpNewYearQuestItem());
    this.scrollView.onItemChange = (item, index) => item.refreshItem(quests[index]!);
    this.scrollView.updateList(quests.length);
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questDb }) => {
        if (questDb.type === QUEST_TYPE.newYear) this.scrollView.updateList();
      },
    });
  }
}
