import { offerPartLottery } from '../../../avatar/lottery/offers';
import { buyPart, handOverPart } from '../../../avatar/parts/buyPart';
import type { Offer } from '../../../avatar/parts/dailySale';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { partsOf, typeOf } from '../../../avatar/parts/outfits';
import { type Framing, Showcase } from '../../../avatar/showcase/Showcase';
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { PartId, PartType } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrGame } from '../../game/mgrGame';
import { mgrAlert } from '../../mgrAlert';
import { WayOn } from '../../wayBack/WayOn';
import { ShopMenuItem } from './ShopMenuItem';
import { ShopPartItem } from './ShopPartItem';
import { FREE_OFFER, ShopPartView } from './ShopPartView';
import { lookWith, SALE, type ShelfId, stockShelves } from './shelves';

/** What the camera shows for the `cameraIdx` of a part's type. */
const FRAMINGS: readonly Framing[] = [
  { fov: 30, distance: 1.83, offset: [0.07, 1.35, 0] },
  { fov: 30, distance: 3.05, offset: [0.12, 1.25, 0] },
  { fov: 30, distance: 7.43, offset: [0.3, 0.64, 0] },
];
const FACE = FRAMINGS[0]!;
const framingOf = (type: PartType | undefined) => FRAMINGS[db.get_part_type_db(type)?.cameraIdx ?? -1];

const SOLD_OUT = '货架上的商品已经买完了，敬请期待后续新品！';
const SALE_SOLD_OUT = '今天的特惠商品已经买完了，明天再来吧！';

/** The tabs: today's sale, and one for each type of part. */
const SHELVES = [SALE, ...Object.values(PART_TYPE)];
/** The statistics stage that lasts while the shop is open. */
const STAGE = 13013;

/** Sells single parts. The doll tries on each one. */
export class PanelShopPart extends ShopPartView {
  private wayOn!: WayOn;

  private showcase!: Showcase;
  private readonly allBuyParts = stockShelves();
  private curSelectType: ShelfId = SALE;
  /** What the open shelf holds. */
  private goods: readonly Offer[] = [];
  private readonly ad = this.own(
    new AskedAd(FREE_OFFER, (partId) => !models.mItem.isOwned(partId) && handOverPart(partId, ITEM_REASON.shopByAd)),
  );

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(ShopPartItem.RESOURCE);
    loader.addAnimationId(MODEL_ANIM.HUFU_IDLE);
    // The doll comes in her own clothes, and then tries on the first offer.
    const [first] = mgrPart.speBuyPartData;
    const looks = [mgrPart.partsWear, first ? lookWith(first.itemId) : []];
    Showcase.addPreloadRes(loader, looks.flatMap(partsOf));
  }

  override buildUi() {
    this.placeOutside();
    this.addCurrencyBar();
    this.scrollPart.onItemCreate = () => new ShopPartItem();
    this.scrollPart.onItemChange = (cell, index) => {
      const { itemId, sell } = this.goods[index]!;
      cell.setData(itemId, sell);
    };
    this.scrollMenu.onItemCreate = () => new ShopMenuItem();
    this.scrollMenu.onItemChange = (tab, index) => tab.setData(SHELVES[index]!);

    this.showcase = this.own(new Showcase(this, { touchNode: this.nodeRole }));
    this.showcase.frame(FACE);
    this.showcase.avatar.playAnimation(MODEL_ANIM.HUFU_IDLE);
    this.showEggs();
    this.slideIn();

    this.wayOn = new WayOn(this);
    // If the player came from the makeup room, that is still open beneath the shop.
    this.wayOn.isOpen = this.context?.bEnterMainWhenClose ?? true;
    this.registerMsg({
      UI_SELECT_SHOP_MENU: (shelf) => {
        if (shelf !== this.curSelectType) this.fill(shelf);
      },
      UI_SELECT_SHOP_PART: ({ partId, sell }) => this.showPart(partId, sell),
      GET_NEW_PART: (partId) => this.takeOffShelf(partId),
    });
    ShopMenuItem.selectType = SALE;
    this.scrollMenu.updateList(SHELVES.length);
    this.fill(SALE);
    offerPartLottery();
    this.own(GameStatistics.stay(STAGE));
    this.addOtherGames();
  }

  /** Shows a shelf, and selects its first part. */
  private fill(shelf: ShelfId) {
    this.curSelectType = shelf;
    this.layOut(0);
    if (shelf !== SALE) this.frame(shelf);
    const [first] = this.goods;
    this.hideInfo(() => {
      ShopPartItem.selectPart = first?.itemId ?? null;
      _G.sendMsg('UI_SELECT_SHOP_PART', { partId: first?.itemId ?? null, sell: first?.sell });
    });
  }

  /** Shows what the shelf holds now, and selects nothing. The list stays where it is, unless `start` comes first. */
  private layOut(start?: number) {
    const { curSelectType: shelf } = this;
    ShopPartItem.selectPart = null;
    const isSale = shelf === SALE;
    this.goods = isSale ? mgrPart.speBuyPartData : (this.allBuyParts.get(shelf) ?? []).map((itemId) => ({ itemId }));
    this.scrollPart.updateList(this.goods.length, start);
    const comesAgain = isSale && mgrPart.getBuyParts().length > 0;
    const whyEmpty = comesAgain ? SALE_SOLD_OUT : SOLD_OUT;
    this.labelEmptyInfo.text = this.goods.length > 0 ? '' : whyEmpty;
  }

  private showPart(partId: PartId | null, sell?: number) {
    if (!partId) return;
    this.showInfo(partId, sell);
    const type = typeOf(partId);
    if (type !== undefined) this.frame(type);
    const idle = framingOf(type) === FACE ? MODEL_ANIM.HUFU_IDLE : MODEL_ANIM.MAIN_IDLE;
    this.showcase.dress(lookWith(partId), () => this.showcase.avatar.playAnimation(idle));
  }
  private frame(type: PartType) {
    const framing = framingOf(type);
    if (framing) this.showcase.frame(framing);
  }

  on_click_buttonBuy() {
    const partId = ShopPartItem.selectPart;
    if (partId) buyPart(partId);
  }
  on_click_buttonAdvBuy() {
    const partId = ShopPartItem.selectPart;
    if (partId) this.ad.play(partId);
  }
  on_click_buttonAdvHeadline() {
    const partId = ShopPartItem.selectPart;
    if (!partId) return;
    mgrAdv.statisVideoShow(FREE_OFFER);
    const playAd = () => this.ad.play(partId);
    mgrAlert.alertAdvDialog(this.ad.with(partId), '这件商品今日限时免费，是否免费领取？', '提示', playAd, '免费领取');
  }
  /**
   * What the player has got, here or elsewhere, is no longer for sale. The doll keeps it on. The player chooses herself
   * what she buys next.
   */
  private takeOffShelf(partId: PartId) {
    const type = typeOf(partId) ?? SALE;
    const shelf = this.allBuyParts.get(type) ?? [];
    this.allBuyParts.set(
      type,
      shelf.filter((other) => other !== partId),
    );
    if (!this.goods.some(({ itemId }) => itemId === partId)) return;
    this.layOut();
    this.hideInfo();
  }

  on_click_buttonBack() {
    if (this.wayOn.isOpen) mgrGame.tryEnterMain();
    else this.close();
  }
}
