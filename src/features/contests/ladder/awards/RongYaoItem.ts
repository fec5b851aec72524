/*
 * Shows the icon and name of one honour quest, and on a tap tells what it takes to earn it.
 * setData stores the quest and the tap reads it later, so an item that gets another quest tells
 * about the new one.
 */
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { HONOUR, type QuestRow } from '../../../../tables/progress';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';

/** How an honour is earned. */
const WAYS: Readonly<Record<number, (count: number) => string>> = {
  // The quest counts ranks from 1 and the names count from 0: a value of 1 gives the first name.
  [HONOUR.rank]: (rank) => `晋级${db.game_cnf.pvp_duanwei_names[rank - 1]}后获得`,
  [HONOUR.wins]: (wins) => `胜利${wins}场后获得`,
  [HONOUR.streak]: (wins) => `连续胜利${wins}场后获得`,
};

const NODES = { cc_icon: 'Sprite', cc_name: 'Label', cc_ungetted: 'Sprite' } as const;

/** An honour of the ladder, grey until it is earned. */
export class RongYaoItem extends withNodes(ViewBase<void>, NODES) {
  private quest!: Readonly<QuestRow>;

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.tell());
  }

  setData(quest: Readonly<QuestRow>) {
    this.quest = quest;
    // An honour counts as earned when its quest can be committed; this one answer sets both the
    // grey icon and the mark.
    const isEarned = models.mQuest.isCommitable(quest.id);
    this.name.text = quest.name ?? '';
    this.icon.loadImage(quest.icon);
    this.icon.gray = !isEarned;
    this.ungetted.visible = !isEarned;
  }
  private tell() {
    const { id, gid = -1 } = this.quest;
    const way = WAYS[gid];
    // A quest whose gid has no sentence in WAYS does nothing on a tap.
    if (way) mgrAlert.alertDialog(way(models.mQuest.getDbValue(id)));
  }
}
