import type { Done } from '../../../contracts/shared';
import { tween } from '../../../core/motion/tween';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playMoveIn, playMoveOut } from '../../../ui/effects/entrances';
import { setRocking } from '../../../ui/effects/loops';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';
import { coinsBar } from '../../../ui/widgets/coinsBar';
import { RoleLevel } from '../../../ui/widgets/RoleLevel';
import { UITip } from '../../../ui/widgets/UITip';

/** How many seconds things take to slide. */
const SLIDE = 0.3;
const COINS_BAR = { x: -300, y: 210 };
const LEVEL_X = { in: 5, out: -120 };

const OTHER_GAMES = { slot: 19, height: 350 };

/** With this much money, the player is reminded of the shop for parts. */
const WEALTH = { coins: 10000, diamonds: 40 };

/** The slots of the parts that a character would like after a game. */
export const OFFERED = [1, 2, 3] as const;

const NODES = {
  cc_topNode: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_bottomLeftNode: 'Sprite',
  cc_bottomRightNode: 'Sprite',
  cc_levelNode: 'Sprite',
  cc_barLevel: 'UIBarMask',
  cc_labelLevel: 'Label',
  cc_buttonClose: 'UIButton',
  cc_buttonFree: 'UIButton',
  cc_buttonShopPart: 'UIButton',
  cc_tipShopPart: 'Sprite',
  cc_nodeMoreGameBox: 'Sprite',
  cc_buttonMoreGameBox: 'UIButton',
  cc_nodeGridAdNode: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',

  /** The invitation to the next game. */
  cc_nodeInfo: 'Sprite',
  cc_labelDesc: 'Label',
  cc_labelBubble: 'Label',
  cc_spritePiJuan: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_labelBtn: 'Label',
  cc_layoutAddCount: 'UIHVLayout',
  cc_buttonBuyCount: 'UIButton',
  cc_buttonStartAdv: 'UIButton',
  cc_nodeReward: 'Sprite',
  cc_spriteReward: 'Sprite',

  /** Parts that the character would like to have, after a game. */
  cc_nodePartBuy: 'Sprite',
  ...numbered('cc_nodePart', OFFERED, 'Sprite'),
  ...numbered('cc_spritePart', OFFERED, 'Sprite'),
  ...numbered('cc_costIcon', OFFERED, 'Sprite'),
  ...numbered('cc_costCount', OFFERED, 'Label'),
  ...numbered('cc_buttonBuyPart', OFFERED, 'UIButton'),
  ...numbered('cc_labelOwned', OFFERED, 'Label'),
} as const;

/** What the screens of the companion games share: they clear the screen for a game, and restore it afterwards. */
export abstract class AccompanyView extends withNodes(PanelBase3D, NODES) {
  /** Shows the coins of the current game. */
  protected readonly coinsBar = this.own(new coinsBar());
  private gridAd: vGridAdNode | null = null;

  /** `gridSlot` is the panel's place in `grid_ad_ratio`. */
  protected buildFrame(gridSlot: number) {
    this.own(new RoleLevel(this.barLevel, this.labelLevel));
    this.own(new CurrencyBar()).setParent(this.topNode);
    this.gridAd = vGridAdNode.addTo(this.nodeGridAdNode, gridSlot, this.panelName);
    this.coinsBar.setParent(this.topLeftNode);
    this.coinsBar.setPosition(COINS_BAR.x, COINS_BAR.y);
    for (const { node, out } of this.sliders) node.x = out;
    this.nodeMoreGameBox.visible = db.cop.isSupportChannelMoreGameBox && mgrSdk.getSubCop('b_more_game_box') !== 0;
    this.refreshTip();
    this.own(new UITip(this.buttonStart.node, () => true));
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }

  /** The nodes that slide away for a game. Their places are relative to a holder at the edge of the screen. */
  private get sliders(): { node: Sprite; home: number; out: number }[] {
    return [
      { node: this.buttonClose.node, home: 43, out: -120 },
      { node: this.buttonFree.node, home: -45, out: 120 },
      { node: this.buttonShopPart.node, home: -45, out: 120 },
      { node: this.buttonMoreGameBox.node, home: 0, out: 120 },
      { node: this.bottomLeftNode, home: 0, out: -200 },
      { node: this.bottomRightNode, home: 0, out: 200 },
    ];
  }
  protected slideHome() {
    this.coinsBar.moveOut();
    this.levelNode.visible = true;
    tween(this.levelNode, true).to(SLIDE, { x: LEVEL_X.in }).start();
    for (const { node, home } of this.sliders) playMoveIn(node, home, SLIDE);
    this.gridAd?.setshowGrid(true);
    this.spriteJumpOtherGameDrag.visible = true;
  }
  /** `cleared` runs when everything has slid away. */
  protected slideAway(cleared: Done) {
    this.coinsBar.init();
    this.coinsBar.moveIn();
    tween(this.levelNode, true).to(SLIDE, { x: LEVEL_X.out }).hide().start();
    for (const { node, out } of this.sliders) playMoveOut(node, out, SLIDE);
    this.gridAd?.setshowGrid(false);
    this.spriteJumpOtherGameDrag.visible = false;
    this.scheduleOnce(SLIDE, cleared);
  }

  /** The button of the part shop wobbles if the player can afford something there. */
  protected refreshTip() {
    const { tipShopPart } = this;
    const { mItem } = models;
    const isRich = mItem.enoughItem(CURRENCY.coin, WEALTH.coins) || mItem.enoughItem(CURRENCY.diamond, WEALTH.diamonds);
    if (isRich === tipShopPart.visible) return;
    tipShopPart.visible = isRich;
    setRocking(tipShopPart, isRich);
  }
}
