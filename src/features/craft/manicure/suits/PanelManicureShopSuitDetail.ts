import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry, fadeOut } from '../../../../ui/effects/entrances';
import { CurrencyBar } from '../../../../ui/widgets/CurrencyBar';
import { cutToFrame } from '../hand/cutToFrame';
import { preloadHand } from '../hand/preloadHand';
import { sparkleAround } from '../hand/sparkleAt';
import { mgrManicure } from '../mgrManicure';
import { ManicureShopPartItem } from '../stage/ManicureShopPartItem';
import { PART_AD } from '../stage/partAd';
import { preloadSuit, SuitHand } from './SuitHand';
import { showProgress } from './showProgress';

const HAND_SCALE = 0.65;
const FADE = 0.1;

const NODES = {
  cc_imageBg: 'Sprite',
  cc_nodeAvatar: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_barValue: 'Label',
  cc_buttonAward: 'UIButton',
  cc_awardCount: 'Label',
  cc_labelSuitName: 'Label',
  cc_topNode: 'Sprite',
  cc_scrollView: listOf<ManicureShopPartItem>(),
} as const;

/** One suit of the nail shop: its hand, its parts, and the diamonds for a player who has all of them. */
export class PanelManicureShopSuitDetail extends withNodes(
  PanelBase3D<PanelContexts['PanelManicureShopSuitDetail']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private get suit() {
    return db.get_manicure_shop_suit_db(this.context.suitId)!;
  }
  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/ManicureShopPartItem.json');
    preloadHand(loader);
    preloadSuit(loader, this.suit);
  }

  override buildUi() {
    this.own(new CurrencyBar()).setParent(this.topNode);
    const { suit } = this;
    this.buttonAward.node.visible = !mgrManicure.isShopSuitAwarded(suit.id);
    this.labelSuitName.text = suit.name;
    this.awardCount.text = `*${suit.diamondCount}`;
    this.own(new SuitHand(this.nodeAvatar, HAND_SCALE)).show(suit);
    cutToFrame(this.nodeAvatar, this.imageBg);
    sparkleAround(this, this.imageBg);
    this.buildList(suit.lotteryPartIds);
    this.fillData();
    this.registerMsg({ MANICURE_PART_COUNT_CHANGE: () => this.fillData() });
  }
  private buildList(partIds: readonly number[]) {
    const hasAds = mgrAdv.offer(PART_AD);
    this.scrollView.onItemCreate = () => fadeInEntry(new ManicureShopPartItem({ bSuit: true }));
    this.scrollView.onItemChange = (item, index) => item.refreshItem(db.get_manicure_part_db(partIds[index])!, hasAds);
    this.scrollView.updateList(partIds.length, 0);
  }
  private fillData() {
    this.scrollView.updateItems();
    showProgress(this.context.suitId, this.barMask, this.barValue);
  }

  on_click_buttonAward() {
    const { suitId } = this.context;
    const { curValue, maxValue } = mgrManicure.getShopSuitProgress(suitId);
    if (curValue < maxValue) return mgrAlert.alertDialog('集齐套装后再来领取吧~');
    this.buttonAward.interactable = false;
    mgrManicure.getShopSuitAward(suitId);
    fadeOut(this.buttonAward.node, FADE);
  }
}
