/*
 * Shows the lucky cat's shop and redraws it from mgrCat, which holds the goods, the level and the
 * saved coins; the panel itself keeps little more than the list of pay ids on show and the cat
 * figure. A purchase adds one point of experience at once, and the bar follows when the stars land
 * on it. Levelling up happens in another dialog, which reports back through a callback for the
 * celebration, while UP_STATE_CHANGE refreshes the goods and numbers. A timer redraws the savings,
 * and collecting them can lead to an invitation to the cat's game.
 */
import type { PayRow } from '../../contracts/rows';
import type { Done, ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import type { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../core/sound/mgrSound';
import { GameUtility } from '../../core/tools/GameUtility';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import type { Sprite, XY } from '../../platform';
import { ITEM_TYPE } from '../../tables/items';
import { PanelBase } from '../../ui/base/PanelBase';
import { listOf, withNodes } from '../../ui/base/withNodes';
import { fadeInEntry } from '../../ui/effects/entrances';
import { playBezierTo } from '../../ui/effects/flights';
import { local2local, middleOf } from '../../ui/helper/places';
import { addClickEvent } from '../../ui/helper/taps';
import { mgrAlert } from '../mgrAlert';
import { buyFromShop } from '../shops/buyFromShop';
import { ShopItemCurrency } from '../shops/ShopItemCurrency';
import { LuckyCat } from './LuckyCat';
import { CAT, mgrCat } from './mgrCat';
import { PanelDialogCat } from './PanelDialogCat';

type PayId = PayRow['id'];

/** Statistics event: the first purchase in the cat's shop. */
const FIRST_PURCHASE = 7031;
/** Seconds between two updates of the cat's savings. */
const COIN_PAUSE = 5;
/** The slot of the lucky cat's visits that follow a collection. */
const VISIT_SLOT = 0;

/** The effect of a new level. */
const STARBURST = { effect: '115', seconds: 2, linger: 1 } as const;

/** Pictures that fly one after the other. */
const STARS = { picture: 'res/icon/star.png', count: 3, seconds: 1, scale: 1 };
const COINS = { picture: 'res/icon/gold.png', count: 6, seconds: 0.8, scale: 0.45 };
/** Each picture takes this many seconds longer than the one before. */
const FLIGHT_STEP = 0.05;
/** Where coins leave the button with the savings. */
const JAR_MOUTH = { x: 26, y: 26 };

/**
 * The class reaches each node under its name without the cc_ prefix, so cc_spriteCat is read as
 * this.spriteCat.
 */
const NODES = {
  cc_spriteCat: 'Sprite',
  cc_scrollView1: listOf<ShopItemCurrency>(),
  cc_labelNoneGood: 'Label',
  cc_barMaskExp: 'UIBarMask',
  cc_barValue: 'Label',
  cc_desc: 'Label',
  cc_buttonLvup: 'UIButton',
  cc_catLevel: 'Label',
  cc_buttonCoin: 'UIButton',
  cc_coinBar: 'UIBarMask',
  cc_coinCount: 'Label',
} as const;

/** The lucky cat's shop. Buying things raises the cat to its next level, which has new goods. */
export class PanelShopLvup extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * The list's cells look up their goods here by index, so it must be replaced before the list is
   * updated.
   */
  private payIds: PayId[] = [];
  private cat!: LuckyCat;

  override addPreloadRes(loader: ResLoader) {
    LuckyCat.addPreloadRes(loader);
  }

  override buildUi() {
    this.cat = new LuckyCat().sitIn(this.spriteCat);
    this.cat.act('wave');
    addClickEvent(this.spriteCat, () => this.stroke(), '');
    this.scrollView1.onItemCreate = () => fadeInEntry(new ShopItemCurrency());
    this.scrollView1.onItemChange = (cell, index) => cell.setPayId(this.payIds[index]!);
    this.refreshGoods();
    this.refreshLevel(false);
    // Starting from zero lets the first refreshCoins fill the bar from empty up to the current
    // savings.
    this.coinBar.progress = 0;
    this.refreshCoins();
    this.schedule(COIN_PAUSE, this.refreshCoins);
    this.registerMsg({
      UI_CLICK_SHOP_ITEM: (payId) => this.buy(payId),
      UP_STATE_CHANGE: ({ itemId }) => {
        if (itemId !== CAT) return;
        // A new level selects a different slice of the goods, so the list is rebuilt together with
        // the level.
        this.refreshGoods();
        this.refreshLevel(false);
      },
      PAY_SUC: () => this.refreshGoods(),
    });
  }

  // The goods, and the level that they lead to.

  private refreshGoods() {
    this.payIds = mgrCat.getPays();
    this.scrollView1.updateList(this.payIds.length);
    this.labelNoneGood.visible = this.payIds.length === 0;
  }
  private refreshLevel(isAnimated: boolean) {
    const { isMax, catLevel } = mgrCat;
    this.desc.text = `当前猫咪小店等级：${catLevel}`;
    this.barValue.text = isMax ? '' : mgrCat.getProgressStr();
    this.catLevel.text = isMax ? '最高级' : `等级${catLevel}`;
    // At the highest level there is no next step to measure, so the bar stays full and its text
    // empty.
    const progress = isMax ? 1 : mgrCat.getProgress();
    if (isAnimated) this.barMaskExp.progressTo(progress);
    else this.barMaskExp.progress = progress;
  }

  private buy(payId: PayId) {
    if (this.isClosing) return;
    // A garment that the player already has costs nothing. It counts for the cat, and is sold at once.
    const { getItemId = '' } = db.get_pay_db(payId) ?? {};
    const isHers = db.get_item_db_map()[getItemId]?.type === ITEM_TYPE.wear && models.mItem.isOwned(getItemId);
    buyFromShop(payId, (items) => this.showBought(items), isHers);
  }
  private showBought(items: ItemInfo[] = []) {
    models.mGoal.commit('BUY_CAT_SHOP');
    GameStatistics.statisCommonEventOnce(FIRST_PURCHASE);
    mgrAlert.alertItems(items, false, () => this.sendStars());
    // The experience counts from here, whether or not the stars ever fly. The bar is left to
    // sendStars, so that it grows when they land.
    mgrCat.addExp();
    this.refreshGoods();
  }
  /** Stars fly to the bar with the new experience. */
  private sendStars() {
    // The dialog with the items calls back later, when this panel may be gone.
    if (this.isDisposed) return;
    this.cat.act('joy');
    const { node, progressPosition } = this.barMaskExp;
    // The stars aim at the bar's progress position, halfway up, converted to the layer on which
    // they fly.
    const end = local2local(node, tipLayer(), { x: progressPosition, y: node.height / 2 });
    fly(STARS, _G.center, end, () => {
      if (!this.isDisposed) this.refreshLevel(true);
    });
  }

  on_click_buttonLvup() {
    if (mgrCat.isMax) mgrAlert.alertDialog('当前已达到最大等级');
    else mgrAlert.openPanelLoading('PanelCatLvup', { fOnLevelUp: () => this.celebrate() });
  }
  private celebrate() {
    if (this.isDisposed) return;
    this.cat.wear(mgrCat.catLevel);
    this.cat.act('levelup', 'wave');
    mgrSound.playSound('zlvsd_22');
    mgrSound.playSound('fx_meow');
    mgrAlert.playParticleEffect(STARBURST.effect, middleOf(this.spriteCat), STARBURST.seconds, STARBURST.linger);
    mgrAlert.letRibbonsFall();
  }

  // The cat and its savings.

  private stroke() {
    this.cat.act('purr');
    mgrSound.playSound('fx_purr');
  }
  private refreshCoins() {
    this.coinBar.progressTo(mgrCat.getCoinPercent());
    this.coinCount.text = GameUtility.convertCoinString(mgrCat.curCoinCount);
  }
  on_click_buttonCoin() {
    // This also covers the first five seconds after a collection. Returning here matters because
    // getCoin restarts the saving time: at 10 coins a minute, 5.9 seconds give floor(0.98) = 0
    // coins, and the time already waited would be lost.
    if (mgrCat.curCoinCount <= 0) {
      this.cat.act('shrug');
      return mgrAlert.alertText('稍后再来吧');
    }
    const { uiCoinPos } = mgrAlert;
    // Without a place to fly to, the pictures are left out and the coins are still paid.
    if (uiCoinPos) fly(COINS, local2local(this.buttonCoin.node, tipLayer(), { ...JAR_MOUTH }), uiCoinPos);
    mgrCat.getCoin();
    this.refreshCoins();
    this.cat.act('joy');
    mgrSound.playTalk('zlvsd_21');
    PanelDialogCat.tryOpenPanel(VISIT_SLOT);
  }
}

const tipLayer = (): Sprite => mgrPanel.getLayerNode(PANEL_LAYER.TIP);

/**
 * The pictures set off in one loop and land apart because each flight lasts longer than the last:
 * six coins take 0.8, 0.85 and so on up to 1.05 seconds. The callback goes with every picture, so
 * it must bear being called several times, three times for the stars.
 */
function fly({ picture, count, seconds, scale }: typeof STARS, from: XY, to: XY, landed?: Done) {
  for (let index = 0; index < count; index++) {
    playBezierTo(picture, from, to, seconds + index * FLIGHT_STEP, scale, landed);
  }
}
