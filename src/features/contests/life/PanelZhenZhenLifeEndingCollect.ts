/*
 * Lists the endings from the table in a scroll view, one ZhenzhenLifeEndingItem for each row, with
 * the count of seen endings above. The count is written once, since taking a reward does not
 * change how many endings were seen.
 */
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { countEndings } from './lifeStory';
import { ZhenzhenLifeEndingItem } from './ZhenzhenLifeEndingItem';

const NODES = {
  cc_labelCount: 'Label',
  cc_scrollView: listOf<ZhenzhenLifeEndingItem>(),
} as const;

/** All endings of the life story. */
export class PanelZhenZhenLifeEndingCollect extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/ZhenzhenLifeEndingItem.json');
  }
  override buildUi() {
    this.labelCount.text = countEndings();
    const endings = db.get_zhenzhen_life_ending_db_arr();
    this.scrollView.onItemCreate = () => fadeInEntry(new ZhenzhenLifeEndingItem());
    // The list is as long as the endings array, so the index of an entry finds its row.
    this.scrollView.onItemChange = (item, index) => item.refreshItem(endings[index]!);
    this.scrollView.updateList(endings.length);
  }
}
