import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemId, ItemRow } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { DbExt } from '../../data/tables/DbExt';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import { mgrAlert } from '../../hub/mgrAlert';
import { fillAnew } from '../../platform';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { CURRENCY, TOOL_PRICE } from '../../tables/items';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { UIButton } from '../../ui/components/UIButton';
import { GuideFinger } from '../../ui/effects/GuideFinger';
import { getSelfGlobalPos } from '../../ui/helper/places';
import { addUIButtonClick } from '../../ui/helper/taps';
import { mgrSkincare } from './mgrSkincare';
import { OPT_TYPE, type OperationType } from './steps';

const AD_POINT = 'skincare_item';
/** The place of skincare in the online parameter `b_video_finger`. */
const FINGER_SLOT = 0;

/** Tools of this reward class give no extra reward. */
const USUAL_REWARD = 1;

const NODES = {
  cc_toolIcon: 'Sprite',
  cc_nodeTip: 'Sprite',
  cc_labelTip: 'Label',
  cc_freeNode: 'Sprite',
  cc_labelName: 'Label',
  cc_priceNode: 'Sprite',
  cc_costIcon: 'Sprite',
  cc_costCount: 'Label',
  cc_advNode: 'Sprite',
  cc_advNodeHeadline: 'Sprite',
} as const;

/** One of the three tools of a step. A tap pays its price, notes its coins and announces the choice. */
export class SkincareItem extends withNodes(ViewBase, NODES) {
  static readonly RESOURCE = 'res/prefab/SkincareItem.json';

  /** The tool on offer. It is unset once the step has its tool, so that nothing is paid twice. */
  private itemDb: Readonly<ItemRow> | undefined;
  private optType: OperationType = OPT_TYPE.TU_FEI_ZAO;
  private clickFinger: GuideFinger | null = null;
  private readonly ad = this.own(new AskedAd(AD_POINT, (toolId) => this.onAdWatched(toolId)));

  constructor() {
    super();
    this.create();
  }
  override onCreateComplete() {
    this.node.addComponent(UIButton);
    addUIButtonClick(this.node, () => this.onClick());
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === this.itemDb?.id) this.refresh();
      },
      ADD_COINS_HUDONG_GAME: () => this.refresh(),
    });
  }
  /** The picture of the last step's tool does not stay until the new one has loaded. */
  setItem(toolId: ItemId) {
    this.itemDb = db.get_item_db(toolId);
    this.callIfLoaded(() => fillAnew(() => this.refresh()));
    return this;
  }
  setOptType(optType: OperationType) {
    this.optType = optType;
    return this;
  }
  /** Hides the button until it is set to the next tool. */
  withdraw() {
    this.itemDb = undefined;
    this.clickFinger?.hide();
    this.hide();
  }
  getIconPos() {
    return getSelfGlobalPos(this.node);
  }

  private refresh() {
    const tool = this.itemDb;
    if (!tool) return;
    this.toolIcon.loadImage(tool.icon);
    this.nodeTip.visible = DbExt.getSkincareScore(tool) > USUAL_REWARD;
    this.labelTip.text = `${mgrSkincare.getTimesCount(tool)}倍奖励`;

    const { isStrict } = mgrAdv;
    this.freeNode.visible = tool.order === TOOL_PRICE.free;
    this.priceNode.visible = tool.order === TOOL_PRICE.diamonds;
    this.advNode.visible = tool.order === TOOL_PRICE.ad && !isStrict;
    this.advNodeHeadline.visible = tool.order === TOOL_PRICE.ad && isStrict;
    switch (tool.order) {
      case TOOL_PRICE.diamonds:
        return this.offerForDiamonds(tool);
      case TOOL_PRICE.ad:
        return this.offerForAd();
      default:
        this.labelName.text = tool.name;
        this.node.visible = true;
    }
  }
  private offerForDiamonds(tool: Readonly<ItemRow>) {
    this.costIcon.loadImage(iconOf(CURRENCY.diamond));
    this.costCount.text = `${mgrSkincare.getItemPrice(tool.id)}`;
    this.node.visible = hasUsesLeft();
  }
  private offerForAd() {
    this.node.visible = mgrAdv.getActive(AD_POINT) && hasUsesLeft();
    if (!this.node.visible) return this.clickFinger?.hide();
    mgrAdv.statisVideoShow(AD_POINT);
    if (db.cop.b_video_finger[FINGER_SLOT]) this.showClickFinger();
  }
  /** A finger points at the button, but only once. */
  private showClickFinger() {
    if (this.clickFinger || _G.isGuiding) return;
    this.clickFinger = this.node.addChild(new GuideFinger());
    this.clickFinger.pos(this.node.width / 2, this.node.height / 2);
  }

  private onClick() {
    const tool = this.itemDb;
    if (!tool) return;
    if (_G.isGuiding || tool.order === TOOL_PRICE.free) return this.choose(tool, 1, false);
    if (!hasUsesLeft()) return;
    if (tool.order === TOOL_PRICE.diamonds) return this.buy(tool);
    this.clickFinger?.hide();
    this.ad.play(tool.id);
  }
  private buy(tool: Readonly<ItemRow>) {
    const price = mgrSkincare.getItemPrice(tool.id);
    if (!mgrAlert.pay(CURRENCY.diamond, price, ITEM_REASON.skincareToolUsed)) return;
    const times = mgrSkincare.getTimesCount(tool);
    mgrSkincare.addDiamond();
    this.choose(tool, times, true);
  }
  /** While the ad was playing, the player may have taken another tool or left. Then the ad gives only the coins. */
  private onAdWatched(toolId: ItemId) {
    const tool = db.get_item_db(toolId);
    if (!tool) return;
    const times = mgrSkincare.getTimesCount(tool);
    mgrSkincare.addVideoCount();
    if (toolId === this.itemDb?.id) return this.choose(tool, times, true);
    const item = { itemId: CURRENCY.coin, count: times * (tool.num3 ?? 0) };
    mgrSkincare.addCoinsCount(item.count);
    mgrAlert.addAndAlert(item);
  }
  private choose(tool: Readonly<ItemRow>, times: number, isPaid: boolean) {
    mgrSkincare.bookCoins(tool, times, isPaid);
    _G.sendMsg('UI_SELECT_OPT_ITEM', { itemDb: tool, optType: this.optType, item: this });
  }

  override dispose() {
    this.itemDb = undefined;
    super.dispose();
  }
}

const hasUsesLeft = () => mgrSkincare.getUseTimesCount() > 0;
