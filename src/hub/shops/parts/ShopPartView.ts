import { priceOf } from '../../../avatar/parts/priceOf';
import type { PanelContexts } from '../../../contracts/panels';
import type { PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { OPTION, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { COLOR_EGGS_QUEST, ColorEggTargetId, EGGS_STEP } from '../../../data/constants/features';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { EGGS_TYPE } from '../../../tables/progress';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { placeGroupsOutside, slideGroupsIn } from '../../../ui/effects/entrances';
import { setStars } from '../../../ui/effects/stars';
import { loadTagIconWithPart, showPrice } from '../../../ui/helper/icons';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';
import { mgrColorEggs } from '../../eggs/mgrColorEggs';
import { mgrAlert } from '../../mgrAlert';
import type { ShopMenuItem } from './ShopMenuItem';
import type { ShopPartItem } from './ShopPartItem';

/** The ad point for those parts of the daily sale that are free. */
export const FREE_OFFER = 'shop_part_get';

/** Where the groups wait outside the screen. */
const WAITING = {
  topNode: { y: -240 },
  topLeftNode: { x: -120 },
  bottomNode: { y: 360 },
} as const;
const MENU_Y = { waiting: 240, home: 68 };
const INFO_X = { waiting: 300, home: 0 };
const INFO_SECONDS = 0.4;

const OTHER_GAMES = { slot: 7, height: 350 };

const NODES = {
  cc_nodeRole: 'Sprite',
  cc_topNode: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_buttonBack: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_nodeInfo: 'Sprite',
  cc_labelPartName: 'Label',
  cc_layoutStar: 'UIHVLayout',
  cc_tag1: 'Sprite',
  cc_tag2: 'Sprite',
  cc_labelDesc: 'Label',
  cc_buttonBuy: 'UIButton',
  cc_costIcon: 'Sprite',
  cc_costCount: 'Label',
  cc_buttonAdvBuy: 'UIButton',
  cc_buttonAdvHeadline: 'UIButton',
  cc_bottomNode: 'Sprite',
  cc_scrollMenu: listOf<ShopMenuItem>(),
  cc_scrollPart: listOf<ShopPartItem>(),
  cc_labelEmptyInfo: 'Label',
  cc_buttonColorEgg: 'UIButton',
  cc_buttonColorEggYiKeFu: 'UIButton',
} as const;

/** The layout of the part shop: how it slides in, the card about a part, and what is hidden at its edges. */
export abstract class ShopPartView extends withNodes(PanelBase3D<PanelContexts['PanelShopPart'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected placeOutside() {
    placeGroupsOutside(this, WAITING);
    this.nodeInfo.x = INFO_X.waiting;
    this.scrollMenu.node.y = MENU_Y.waiting;
  }
  protected slideIn() {
    slideGroupsIn(this, WAITING);
    tween(this.scrollMenu.node).to(0.3, { y: MENU_Y.home }, OPTION.BACK_OUT).start();
  }
  protected addCurrencyBar() {
    this.own(new CurrencyBar()).setParent(this.topNode);
  }
  protected addOtherGames() {
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }

  /** Slides the card about a part away. `gone` runs then, unless the card is called back first. */
  protected hideInfo(gone: Done = () => {}) {
    tween(this.nodeInfo, true).to(INFO_SECONDS, { x: INFO_X.waiting }, OPTION.SINE_IN).call(gone).start();
  }
  protected showInfo(partId: PartId, sell?: number) {
    tween(this.nodeInfo, true).to(INFO_SECONDS, { x: INFO_X.home }, OPTION.SINE_OUT).start();
    const part = db.get_item_db(partId);
    this.labelPartName.text = part?.name ?? '';
    this.labelDesc.text = part?.desc ?? '';
    showPrice(priceOf(partId, sell), this.costCount, this.costIcon);
    loadTagIconWithPart(partId, this.tag1, this.tag2);
    setStars(this.layoutStar, part?.quality ?? 0);
    this.showButtons(sell === 0);
  }
  private showButtons(isFree: boolean) {
    const { isStrict } = mgrAdv;
    this.buttonBuy.node.visible = !isFree;
    this.buttonAdvBuy.node.visible = isFree && !isStrict;
    this.buttonAdvHeadline.node.visible = isFree && isStrict;
    if (isFree && !isStrict) mgrAdv.statisVideoShow(FREE_OFFER);
  }

  // Surprises hidden in the shop.

  protected showEggs() {
    this.buttonColorEggYiKeFu.node.visible = mgrColorEggs.isStepEnable(COLOR_EGGS_QUEST.YI_KE_FU, EGGS_STEP.SECOND);
    this.buttonColorEgg.node.visible = mgrColorEggs.isEnable(COLOR_EGGS_QUEST.GET_FISH);
  }
  on_click_buttonColorEggYiKeFu() {
    mgrColorEggs.playAndCommitColorEggStep(this.buttonColorEggYiKeFu.node, ColorEggTargetId.yi_ke_fu);
  }
  on_click_buttonColorEgg() {
    this.buttonColorEgg.node.visible = false;
    models.mGoal.commit('EGG_CLICK');
    models.mGoal.commit('EGG_GET_FISH');
    mgrAlert.alertColorEggTip(EGGS_TYPE.CLASS);
  }
}
