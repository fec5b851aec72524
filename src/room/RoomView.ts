import { offerPartLottery, openPartLottery } from '../avatar/lottery/offers';
import type { PanelContexts } from '../contracts/panels';
import { _G } from '../core/_G';
import { OPTION, tween } from '../core/motion/tween';
import { PANEL_STYLE } from '../core/panel/PANEL_STYLE';
import { COLOR_EGGS_QUEST, ColorEggTargetId, EGGS_STEP } from '../data/constants/features';
import { db } from '../data/tables/db';
import { mgrColorEggs } from '../hub/eggs/mgrColorEggs';
import { mgrAlert } from '../hub/mgrAlert';
import { mgrSdk } from '../services/channel/mgrSdk';
import { vGridAdNode } from '../services/otherGames/vGridAdNode';
import { vJumpOtherDragLeft } from '../services/otherGames/vJumpOtherDragLeft';
import { PanelBase3D } from '../ui/base/PanelBase3D';
import { listOf, withNodes } from '../ui/base/withNodes';
import { placeGroupsOutside, slideGroupsIn } from '../ui/effects/entrances';
import type { RoomMenuItem } from './menu/RoomMenuItem';
import type { RoomPartItem } from './menu/RoomPartItem';

/** Where the groups at the edges wait. */
const WAITING = {
  topNode: { y: -200 },
  topLeftNode: { x: -120 },
  topRightNode: { x: 150 },
  leftNode: { x: -200 },
  rightNode: { x: 120 },
  bottomNode: { y: 460 },
} as const;
/** The y of the tabs while they wait and once they are in place, and the width of the shelf that holds them. */
const TABS = { waiting: 240, y: 68, shelf: 768 };
/** The margin beside the parts, and the smallest width of each part. */
const PARTS = { margin: 10, width: 106 };
const GRID_SLOT = 1;
const OTHER_GAMES = { slot: 13 };

const NODES = {
  cc_touchNode: 'Sprite',
  cc_topNode: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_topRightNode: 'Sprite',
  cc_leftNode: 'Sprite',
  cc_rightNode: 'Sprite',
  cc_bottomNode: 'Sprite',
  cc_scoreNode: 'Sprite',
  cc_barScore: 'Image',
  cc_imageScore: 'Image',
  cc_tag1: 'Sprite',
  cc_tag2: 'Sprite',
  cc_btnBack: 'UIButton',
  cc_btnOk: 'UIButton',
  cc_btnReset: 'UIButton',
  cc_buttonShop: 'UIButton',
  cc_buttonShopLvup: 'UIButton',
  cc_buttonMoreGameBox: 'UIButton',
  cc_buttonSuitLottery: 'UIButton',
  cc_buttonColorEggClock: 'UIButton',
  cc_nodeGridAdNode: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_brushAnimNode: 'Sprite',
  cc_brushIcon: 'UIDrag',
  cc_brushHead: 'Sprite',
  cc_scrollMenu: listOf<RoomMenuItem>(),
  cc_scrollPart: listOf<RoomPartItem>(),
  /** This node blocks all touches while it is visible. */
  cc_lockToucNode: 'Sprite',
} as const;

/** The layout of the makeup room: how it slides in, and the buttons that lead elsewhere. */
export abstract class RoomView extends withNodes(PanelBase3D<PanelContexts['PanelRoom']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** Moves the groups at the edges off the screen, ready to slide in. */
  protected placeOutside() {
    placeGroupsOutside(this, WAITING);
    this.fillShelf();
    this.scrollMenu.node.y = TABS.waiting;
  }
  /** Wide screens show more parts side by side, and tall ones more rows. */
  private fillShelf() {
    const { scrollPart } = this;
    const width = Math.min(_G.canvasWidth, TABS.shelf) - 2 * PARTS.margin;
    scrollPart.eachCount = Math.floor(width / PARTS.width);
    scrollPart.itemWidth = Math.min(scrollPart.itemWidth, width / scrollPart.eachCount);
    scrollPart.width = scrollPart.eachCount * scrollPart.itemWidth;
    scrollPart.node.x = (TABS.shelf - scrollPart.width) / 2;
    scrollPart.height += _G.top;
  }
  protected slideIn() {
    slideGroupsIn(this, WAITING);
    tween(this.scrollMenu.node, true).to(0.3, { y: TABS.y }, OPTION.BACK_OUT).start();
  }

  on_click_buttonShop() {
    mgrAlert.openPanelLoading('PanelShopPart', { bEnterMainWhenClose: false });
  }
  on_click_buttonShopLvup() {
    mgrAlert.openPanelLoading('PanelShopLvup');
  }
  on_click_buttonMoreGameBox() {
    mgrSdk.opentChannelMoreGameBox();
  }
  on_click_buttonSuitLottery() {
    openPartLottery();
  }
  on_click_buttonColorEggClock() {
    mgrColorEggs.playAndCommitColorEggStep(this.buttonColorEggClock.node, ColorEggTargetId.huai_biao);
  }

  protected showOffers() {
    const hasLottery = !_G.isGuiding && offerPartLottery();
    this.buttonSuitLottery.node.visible = hasLottery && !!db.cop.b_show_suit_lottery_btn;
    const hasClock = mgrColorEggs.isStepEnable(COLOR_EGGS_QUEST.HUAI_BIAO, EGGS_STEP.FIRST);
    this.buttonColorEggClock.node.visible = hasClock;
    this.showMoreGamesButton();
    vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }
  protected showMoreGamesButton() {
    this.buttonMoreGameBox.node.visible = db.cop.isSupportChannelMoreGameBox && mgrSdk.getSubCop('b_more_game_box') > 0;
  }
}
