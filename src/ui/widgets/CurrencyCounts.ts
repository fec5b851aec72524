import type { Done } from '../../contracts/shared';
import { OPTION, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { GameUtility } from '../../core/tools/GameUtility';
import { models } from '../../data/models/models';
import type { Sprite } from '../../platform';
import { CURRENCY } from '../../tables/items';
import { ViewBase } from '../base/ViewBase';
import { withNodes } from '../base/withNodes';
import { isShown, local2local } from '../helper/places';

/** Where flying icons land, in the icon's own coordinates. */
const LANDING = { x: 22, y: 22 };
const OUT_Y = -150;

const NODES = {
  cc_buttonCoin: 'UIButton',
  cc_coinIcon: 'Sprite',
  cc_coinCount: 'Label',
  cc_coinAdd: 'Sprite',
  cc_buttonDiamon: 'UIButton',
  cc_diamondIcon: 'Sprite',
  cc_diamondCount: 'Label',
  cc_diamondAdd: 'Sprite',
} as const;

/** What all bars of coins and diamonds share: they show the amounts, and tell flying icons where to land. */
export abstract class CurrencyCounts extends withNodes(ViewBase, NODES) {
  /** Whether the plus signs, which promise more coins and diamonds, are hidden. */
  protected readonly hidesAddMarks: boolean = false;

  /** The bars of all open screens, the newest last. */
  private static readonly bars = new Set<CurrencyCounts>();

  /**
   * Sets where icons that fly now will land: in the newest visible bar. If there is none, they go where the last ones
   * went.
   */
  static tellPlaces() {
    [...this.bars].findLast(({ node }) => isShown(node))?.tryRefreshIconPos();
  }

  override onCreateComplete() {
    CurrencyCounts.bars.add(this);
    this.refreshCoin();
    this.refreshDiamond();
    this.refreshAddMarks();
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === CURRENCY.coin) this.refreshCoin();
        if (itemId === CURRENCY.diamond) this.refreshDiamond();
      },
      SDK_COP_CHANGED: () => this.refreshAddMarks(),
      // It may have been the last one of the day.
      ADV_SHOW_SUC: () => this.refreshAddMarks(),
    });
  }
  moveIn(done: Done = () => {}) {
    this.callIfLoaded(() => {
      tween(this.node, true).to(0.3, { y: 0 }, OPTION.BACK_OUT).call(done).start();
    });
  }
  /** @public For screens that hide their bar. */
  moveOut() {
    this.callIfLoaded(() => tween(this.node, true).to(0.3, { y: OUT_Y }, OPTION.SINE_OUT).start());
  }

  /** Tells `mgrAlert` where flying coins and diamonds land. */
  tryRefreshIconPos() {
    this.callIfLoaded(() => {
      const layer = mgrPanel.getLayerNode(PANEL_LAYER.UI);
      const landing = (icon: Sprite) => local2local(icon, layer, { ...LANDING });
      registry.mgrAlert.initCurrencyIconPosition(landing(this.coinIcon), landing(this.diamondIcon), null);
    });
  }
  refreshCoin() {
    const count = models.mItem.getItemCount(CURRENCY.coin);
    this.coinCount.text = GameUtility.convertCoinString(Math.floor(count));
  }
  refreshDiamond() {
    this.diamondCount.text = GameUtility.convertCoinString(models.mItem.getItemCount(CURRENCY.diamond));
  }
  refreshAddMarks() {
    const { isCoinGiftEnable, isDiamondGiftEnable } = registry.mgrAlert;
    this.coinAdd.visible = isCoinGiftEnable && !this.hidesAddMarks;
    this.diamondAdd.visible = isDiamondGiftEnable && !this.hidesAddMarks;
  }

  on_click_buttonCoin() {
    registry.mgrAlert.alertNotEnough(CURRENCY.coin, false);
  }
  on_click_buttonDiamon() {
    registry.mgrAlert.alertNotEnough(CURRENCY.diamond, false);
  }

  override dispose() {
    CurrencyCounts.bars.delete(this);
    super.dispose();
  }
}
