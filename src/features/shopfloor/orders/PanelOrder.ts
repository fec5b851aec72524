import { HuDongPartItem, type OrderOffer } from '../../../avatar/parts/HuDongPartItem';
import type { PanelContexts } from '../../../contracts/panels';
import type { PartId, StatisticsId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd, TOO_LATE } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { playItemScaleAndJump } from '../../../ui/effects/flights';
import { changeStars, setStars } from '../../../ui/effects/stars';
import { mgrInside } from '../inside/mgrInside';
import { OrderPartItem } from './OrderPartItem';
import { arranged, costOf, LENT, offersFor } from './offers';

/** The ad point for switching to another customer. */
const CHANGE_AD = 'order_change';
/** Statistics event: an order was served. */
const SERVED: StatisticsId = 3064;

const HEARTS = 5;
const OFFER_SCALE = 0.76;

/** How many seconds a piece of the card takes to unfold, and how many the offered parts take to slide in or out. */
const UNFOLD = 0.5;
const SLIDE = 0.3;
const OFFERS_Y = { waiting: 400, gone: 360 };
const BUTTONS_X = 200;
const COUNT_TIME = 0.3;

const NODES = {
  cc_topCard: 'Image',
  cc_bottomCard: 'Image',
  cc_infoNode: 'Sprite',
  cc_slotNode: 'Sprite',
  cc_head: 'Sprite',
  cc_name: 'Label',
  cc_desc: 'Label',
  cc_moneyCount: 'Label',
  cc_layout: 'UIHVLayout',
  cc_hearts: 'UIHVLayout',
  cc_changeNode: 'Sprite',
  cc_buttonAdvChange: 'UIButton',
  cc_buttonAdvChangeHeadline: 'UIButton',
  cc_okNode: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_bottomNode: 'Sprite',
  cc_partList: listOf<HuDongPartItem>(),
  cc_labelNone: 'Label',
} as const;

/** The order of one customer: the player chooses a part for each wish. All parts together should match the budget. */
export class PanelOrder extends withNodes(PanelBase<PanelContexts['PanelOrder']>, NODES) {
  override openAndCloseAnimEnabled = true;

  /** Whether all animations of the opening are over. */
  private isOpen = false;
  /** The place that is being filled. */
  private curSelectIdx = 0;
  private readonly usedItem: (PartId | undefined)[] = [];
  /** The part that flies to its place. A second tap on it must not remove it again. */
  private flyingPart: PartId | null = null;
  private partItems: OrderPartItem[] = [];
  /** The parts for each place, and the ones that the list shows. */
  private allMatchParts: readonly OrderOffer[][] = [];
  private curMatchParts: readonly OrderOffer[] = [];
  /** The number shown for the budget while it counts. */
  private readonly shown = { money: 0 };
  private readonly loan = this.own(new AskedAd(LENT, (partId) => this.lend(partId)));
  private readonly nextCustomer = this.own(new AskedAd(CHANGE_AD, (next) => this.changeTo(next.nextIndex)));

  private get order() {
    return this.context;
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/HuDongPartItem.json', OrderPartItem.RESOURCE);
  }
  override buildUi() {
    mgrGuide.dispatchGuide('ENTER_ORDER');
    const { roleId, parts, czDb } = this.order;
    const customer = db.get_role_db(roleId);
    this.head.loadImage(customer?.head);
    this.name.text = customer?.name ?? '';
    this.desc.text = customer?.text1 ?? '';
    this.shown.money = czDb.money;
    this.partItems = parts.map(() => this.addPartItem());
    setStars(this.hearts, 0, HEARTS);
    this.allMatchParts = offersFor(parts.map(({ partType }) => partType));
    this.partList.onItemCreate = () => {
      const item = new HuDongPartItem((partId) => this.loan.play(partId));
      item.setScale(OFFER_SCALE);
      return item;
    };
    this.partList.onItemChange = (item, index) => this.fillOffer(item, index);
    this.showChangeButton();
    this.registerMsg({
      UI_CLICK_ORDER_PART_ITEM: (item) => this.selectSlot(this.partItems.indexOf(item)),
      UI_SELECT_ORDER_PART_ITEM: (item) => this.onOfferChosen(item),
    });
    this.unfold();
    this.updateState();
  }
  private addPartItem() {
    const item = this.own(new OrderPartItem());
    item.callIfLoaded(() => this.layout.addChild(item.node));
    return item;
  }
  private fillOffer(item: HuDongPartItem, index: number) {
    const offer = this.curMatchParts[index];
    if (offer) item.setOrderPart(offer, this.usedItem[this.curSelectIdx] === offer.partId);
    else Logger.error('PanelOrder: 找不到部件:', index);
    if (index === 0) this.offerToGuide(item);
  }

  // Opening and closing.

  private unfold() {
    const { topCard, bottomCard, infoNode, slotNode, changeNode, okNode, bottomNode } = this;
    const growing = (card: Sprite) => {
      const { height } = card;
      card.height = 0;
      return tween(card).to(UNFOLD, { height }, OPTION.SINE_OUT);
    };
    infoNode.scaleY = 0;
    slotNode.alpha = 0;
    changeNode.x = -BUTTONS_X;
    okNode.x = BUTTONS_X;
    Object.assign(bottomNode, { y: OFFERS_Y.waiting, alpha: 0, visible: false });
    growing(bottomCard).start();
    growing(topCard)
      .call(() => {
        tween(slotNode).to(UNFOLD, { alpha: 1 }).start();
        tween(infoNode)
          .to(UNFOLD, { scaleY: 1 }, OPTION.BACK_OUT)
          .call(() => this.slideIn())
          .start();
      })
      .start();
  }
  private slideIn() {
    const { changeNode, okNode, bottomNode } = this;
    tween(changeNode).to(UNFOLD, { x: 0 }, OPTION.BACK_OUT).start();
    tween(okNode)
      .to(UNFOLD, { x: 0 }, OPTION.BACK_OUT)
      .call(() => {
        bottomNode.visible = true;
        tween(bottomNode)
          .to(SLIDE, { y: 0, alpha: 1 }, OPTION.SINE_IN)
          .call(() => {
            this.isOpen = true;
            this.offerToGuide(this.partList.getItem(0));
          })
          .start();
      })
      .start();
  }
  override onDialogCloseAnim(done: Done) {
    tween(this.bottomNode, true).to(SLIDE, { y: OFFERS_Y.gone, alpha: 0 }, OPTION.SINE_OUT).hide().start();
    for (const node of [this.topCard, this.bottomCard, this.changeNode, this.okNode]) {
      tween(node, true).to(SLIDE, { alpha: 0 }).start();
    }
    this.scheduleOnce(SLIDE, done);
  }
  override onOpenComplete() {
    super.onOpenComplete();
    _G.sendMsg('ORDRE_OPENED');
  }
  override regGuide() {
    mgrGuide.registerGuideNode('PanelOrder.buttonOk', this.buttonOk.node, true);
  }
  /** The guide points at the first part, which may load late. */
  private offerToGuide(first: HuDongPartItem | undefined) {
    if (this.isOpen) first?.callIfLoaded(() => mgrGuide.registerGuideNode('PanelOrder.orderItem', first.node, true));
  }

  // Choosing.

  private selectSlot(index: number) {
    if (index < 0) return;
    this.curSelectIdx = index;
    this.updateState();
  }
  private onOfferChosen(item: HuDongPartItem) {
    const { partId } = item;
    const slot = this.curSelectIdx;
    if (this.flyingPart === partId) return;
    if (this.usedItem[slot] === partId) {
      this.usedItem[slot] = undefined;
      return this.updateState();
    }
    this.usedItem[slot] = partId;
    this.flyingPart = partId;
    playItemScaleAndJump(partId, item.getIconPos(), this.partItems[slot]!.getIconWorldPos(), null, () => {
      if (this.flyingPart === partId) this.flyingPart = null;
      if (!this.isDisposed) this.updateState();
    });
  }

  /** Unlocks a part for this order after an ad. If the player is still at this place, it is also chosen. */
  private lend(partId: PartId): boolean {
    if (this.isClosing) return false;
    for (const offer of this.allMatchParts.flat()) if (offer.partId === partId) offer.bAdv = false;
    const index = this.curMatchParts.findIndex((offer) => offer.partId === partId);
    const item = this.partList.getItem(index);
    if (item) {
      this.fillOffer(item, index);
      _G.sendMsg('UI_SELECT_ORDER_PART_ITEM', item);
    }
    return true;
  }

  /** Updates the chosen parts, their cost, and the parts for the current place. */
  private updateState() {
    for (const [slot, item] of this.partItems.entries()) {
      const partId = this.usedItem[slot];
      if (partId) item.fillPart(partId);
      else item.fillTypeOnly(this.order.parts[slot]!);
      item.setSelected(slot === this.curSelectIdx);
    }
    this.countTo(this.order.czDb.money - costOf(this.usedItem));
    changeStars(this.hearts, this.star, HEARTS);
    const isTaken = (partId: PartId) =>
      this.usedItem.some((used, slot) => used === partId && slot !== this.curSelectIdx);
    const offers = this.allMatchParts[this.curSelectIdx] ?? [];
    this.curMatchParts = arranged(offers.filter(({ partId }) => !isTaken(partId)));
    this.partList.updateList(this.curMatchParts.length);
    this.labelNone.visible = this.curMatchParts.length === 0;
  }
  private get star() {
    return mgrInside.calcStar(this.order.czDb.money, costOf(this.usedItem));
  }
  private countTo(money: number) {
    const onUpdate = () => {
      this.moneyCount.text = `${Math.round(this.shown.money)}`;
    };
    tween(this.shown, true).to(COUNT_TIME, { money }, { onUpdate }).start();
  }

  on_click_buttonOk() {
    const items = this.partItems.flatMap((item) =>
      item.partId ? { pos: item.getIconWorldPos(), itemId: item.partId } : [],
    );
    this.close();
    _G.sendMsg('ORDRE_FINISH', { star: this.star, order: this.order, items });
    GameStatistics.statisCommonEvent(SERVED);
  }

  // Another customer.

  private showChangeButton() {
    const canChange = mgrInside.curOrders.length > 1 && mgrAdv.offer(CHANGE_AD);
    const { isStrict } = mgrAdv;
    this.buttonAdvChange.node.visible = canChange && !isStrict;
    this.buttonAdvChangeHeadline.node.visible = canChange && isStrict;
  }
  on_click_buttonAdvChange() {
    const orders = mgrInside.curOrders;
    if (orders.length < 2) return mgrAlert.alertText('订单数目不足');
    this.nextCustomer.play({ nextIndex: (orders.indexOf(this.order) + 1) % orders.length });
  }
  on_click_buttonAdvChangeHeadline() {
    this.on_click_buttonAdvChange();
  }
  private changeTo(nextIndex: number): boolean {
    const next = mgrInside.curOrders[nextIndex];
    if (!next || this.isClosing) return false;
    const change = () => {
      this.close(true);
      mgrPanel.openPanel('PanelOrder', next);
    };
    whenInFront(this, change, () => this.nextCustomer.makeUp(TOO_LATE));
    return true;
  }
}
