import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import type { ManicureShopSuitRow } from '../../../../tables/manicure';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { preloadHand } from '../hand/preloadHand';
import { ManicureShopSuitItem } from './ManicureShopSuitItem';
import { preloadSuit } from './SuitHand';

type Tab = ManicureShopSuitRow['gid'];

const NODES = {
  cc_scrollView: listOf<ManicureShopSuitItem>(),
  cc_buttonType1: 'UIButton',
  cc_buttonType2: 'UIButton',
} as const;

/** All suits of the nail shop, in two tabs. */
export class PanelManicureShopSuit extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = false;
  private gid: Tab | null = null;

  /** The suits of the open tab. */
  private get suits() {
    return Object.values(db.get_manicure_shop_suit_db_map()).filter(({ gid }) => gid === this.gid);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/ManicureShopSuitItem.json');
    preloadHand(loader);
    for (const suit of Object.values(db.get_manicure_shop_suit_db_map())) preloadSuit(loader, suit);
  }
  override buildUi() {
    this.scrollView.onItemCreate = () => fadeInEntry(new ManicureShopSuitItem());
    this.scrollView.onItemChange = (item, index) => item.refreshItem(this.suits[index]!);
    this.onSelectType(1);
    this.registerMsg({ MANICURE_PART_COUNT_CHANGE: () => this.scrollView.updateItems() });
  }

  private onSelectType(gid: Tab) {
    if (gid === this.gid) return;
    this.gid = gid;
    for (const [tab, { node }] of [this.buttonType1, this.buttonType2].entries()) {
      node.getChildByName('focus')?.setVisible(tab + 1 === gid);
    }
    this.scrollView.updateList(this.suits.length, 0);
  }
  on_click_buttonType1() {
    this.onSelectType(1);
  }
  on_click_buttonType2() {
    this.onSelectType(2);
  }
}
