import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { hotActivities, newestOf } from '../../../hub/game/hotActivities';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { faceOf, HotActivityItem } from './HotActivityItem';

/** Statistics event: the list is opened. */
const OPENED = 2631;
/** How many entries fit into the window. */
const SHOWN = 4;

const NODES = { cc_scrollView: listOf<HotActivityItem>() } as const;

/** The current activities: a list of pictures, each of which leads to a game. */
export class PanelHotActivity extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The first pictures load in advance: without its picture, an entry does not say where it leads. */
  override addPreloadRes(loader: ResLoader) {
    for (const row of hotActivities().slice(0, SHOWN)) loader.addImage(faceOf(row).picture);
  }
  override buildUi() {
    const rows = hotActivities();
    const newest = newestOf(rows);
    this.scrollView.onItemCreate = () => fadeInEntry(new HotActivityItem({ newest, list: this }));
    this.scrollView.onItemChange = (item, index) => item.refreshItem(rows[index]!);
    this.scrollView.updateList(rows.length);
    GameStatistics.statisCommonEvent(OPENED);
  }
}
