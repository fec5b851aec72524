/*
 * Lists the rows of the shop stage table and lets the player call one of these customers by an ad.
 * A tap in a row hands its stage id to the ad, whose callback adds that stage through
 * `mgrManicure`. The message `ADV_SHOW_SUC` updates the rows, which then look up again who is
 * waiting.
 */
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { mgrManicure } from '../mgrManicure';
import { CUSTOMER_AD } from '../shop/PanelManicureShop';
import { ManicureShopBookItem } from './ManicureShopBookItem';

const NODES = {
  cc_scrollView: listOf<ManicureShopBookItem>(),
} as const;

/** The customers of the nail shop. For an ad, the player chooses who comes next. */
export class PanelManicureShopBook extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = false;

  /**
   * Without params the callback returns false and adds nobody.
   */
  private readonly ad = this.own(
    new AskedAd(CUSTOMER_AD, (params) => !!params && mgrManicure.addShopStageById(params.stageId)),
  );

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/ManicureShopBookItem.json');
  }
  /**
   * `customers` and `hasAds` are read once, so later updates of the rows reuse them. The list
   * index is a position in `customers`, which is why its length goes to `updateList`.
   */
  override buildUi() {
    const customers = Object.values(db.get_manicure_shop_stage_db_map());
    const hasAds = mgrAdv.offer(CUSTOMER_AD);
    const fOnClickAdv = (stageId: number) => void this.ad.play({ stageId });
    this.scrollView.onItemCreate = () => fadeInEntry(new ManicureShopBookItem({ fOnClickAdv }));
    this.scrollView.onItemChange = (item, index) => item.refreshItem(customers[index]!, hasAds);
    this.scrollView.updateList(customers.length, 0);
    this.registerMsg({ ADV_SHOW_SUC: () => this.scrollView.updateItems() });
  }
}
