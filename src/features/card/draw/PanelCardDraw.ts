import type { AdPoint, AdPoints } from '../../../contracts/ads';
import type { PackId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { registry } from '../../../core/registry';
import { sort_db_by_order } from '../../../core/tools/lists';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Vector3 } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { UITip } from '../../../ui/widgets/UITip';
import { CARD_ITEM, FIRST_PACK } from '../constants';
import { showLanterns, showWayToCards } from '../festival/lanterns';
import { mgrCard } from '../mgrCard';
import { CardDrawItem } from './CardDrawItem';
import type { PackPlace } from './CardPack';
import { CAMERA, PackShop, tearingPlaces } from './PackShop';

/** The statistics stage that lasts while the screen is open. */
const STAGE = 45000;
/** Statistics event of the festival's details. */
const DETAILS = 39016;
/** The values of a pack's own statistics event. */
const CHOSEN = 0;
const TORN = 1;

/** The torn pack is in front of the list, whose packs are behind it. */
const BACK_INDEX = 2;
/** Converts a length in the list's scene to the one that looks the same to the camera of the torn pack. */
const SIZE_RATIO = (2 * CAMERA.z * Math.tan((CAMERA.fieldOfView * Math.PI) / 360)) / 10;
const TEAR_PLACE: PackPlace = { position: new Vector3(0, -2.45, 0), scale: 1.6 };

type PackAd = Extract<keyof AdPoints, 'free_draw_card' | 'free_draw_card_special' | 'free_draw_card_ice_lotus'>;
const PACK_ADS: readonly PackAd[] = ['free_draw_card', 'free_draw_card_special', 'free_draw_card_ice_lotus'];

const NODES = {
  cc_listCard: listOf<CardDrawItem>(),
  cc_boxFestivalReward: 'Box',
  cc_barMaskItemCount: 'UIBarMask',
  cc_labelItemCountProgress: 'Label',
  cc_buttonReceiveFestivalReward: 'UIButton',
  cc_buttonFestivalRewardDetail: 'UIButton',
} as const;

/** The player buys packs of cards here, and tears them open. */
export class PanelCardDraw extends withNodes(PackShop, NODES) {
  private readonly ads = new Map<string, AskedAd<PackAd>>(
    PACK_ADS.map((point) => [
      point,
      this.own(new AskedAd(point, (params) => params && this.getCard(params.cardDrawId))),
    ]),
  );

  static getMovePosArr() {
    return tearingPlaces(mgrPanel.findPanel(PanelCardDraw));
  }

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    for (const { modelId } of Object.values(mgrCard.getCardDraws())) loader.addModelId(modelId);
  }

  override buildUi() {
    this.own(GameStatistics.stay(STAGE));
    this.openShop(BACK_INDEX);
    this.createList();
    const festivalTip = this.own(new UITip(this.buttonReceiveFestivalReward.node, () => mgrCard.checkIfRewardSGR()));
    this.refreshProgress();
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId !== CARD_ITEM.festivalItem) return;
        this.refreshProgress();
        festivalTip.updateTip();
      },
    });
  }

  // The packs.

  private createList() {
    const cardDrawIds = Object.values(mgrCard.getCardDraws())
      .filter(({ advName }) => !advName || mgrAdv.offer(advName as AdPoint))
      .sort(sort_db_by_order)
      .map(({ id }) => id);
    this.listCard.onItemCreate = () => fadeInEntry(new CardDrawItem(this));
    this.listCard.onItemChange = (item, index) => {
      const cardDrawId = cardDrawIds[index]!;
      item.refreshItem(cardDrawId);
      if (mgrGuide.isGuiding && cardDrawId === FIRST_PACK) {
        item.callIfLoaded(() => mgrGuide.registerGuideNode('PANELCARDDRAW_BUTTONBUYCARD1', item.resNode));
      }
    };
    const first = cardDrawIds.indexOf(FIRST_PACK);
    this.listCard.updateList(cardDrawIds.length, mgrGuide.isGuiding ? first : 0);
    if (mgrGuide.isGuiding) mgrGuide.registerGuideNode('PANELCARDDRAW_BUTTONBACK', this.buttonClose.node);
  }
  protected override showGoods(isShown: boolean) {
    this.listCard.node.visible = isShown;
    this.listCard.foreachItems((item) => item?.showPack(isShown));
    this.boxFestivalReward.visible = isShown;
  }

  /** A pack was tapped. The first one of a newcomer is free. */
  onClickItem(packId: PackId, isFree: boolean) {
    const row = mgrCard.getCardDraw(packId);
    if (!row) return;
    const { statisticsId, advName, price } = row;
    if (statisticsId) GameStatistics.statisCommonEvent(statisticsId, CHOSEN);
    if (isFree) return this.getCard(packId);
    if (advName) return void this.ads.get(advName)?.play({ cardDrawId: packId });
    if (!models.mItem.enoughItem(CURRENCY.diamond, price)) mgrAlert.openPanelLoading('PanelCardAdFree', {});
    else if (mgrAlert.pay(CURRENCY.diamond, price)) this.getCard(packId);
  }

  /**
   * Gives the contents of a paid pack. They belong to the player from now on, even if she does not watch the opening.
   */
  private getCard(packId: PackId) {
    const row = mgrCard.getCardDraw(packId);
    if (!row) return;
    const { modelId, statisticsId, drawChipRewardCount, festivalItemDropCount: count } = row;
    const cardIds = mgrCard.getCardDrawResultIds(packId);
    mgrCard.addOpenCardDrawCount();
    if (drawChipRewardCount) mgrCard.addCardSpecialDrawNum(drawChipRewardCount);
    if (count) models.mItem.addItem(CARD_ITEM.festivalItem, count);
    for (const cardId of cardIds) mgrCard.addCardNum(cardId);
    if (this.isClosing) return;
    // An ad has ended late: while one pack is being opened, the cards of another are only listed.
    if (this.isOpening) return mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds });

    const from = this.placeInList(packId);
    this.openPack({
      modelId,
      cardIds,
      statisticsId,
      scene: this.scene3DBack.root,
      from,
      to: TEAR_PLACE,
      ready: () => mgrGuide.sendMsgKey('CARD_OPEN_START'),
      torn: () => statisticsId && GameStatistics.statisCommonEvent(statisticsId, TORN),
      seen: () => {
        // The first pack is no longer free, so its price appears.
        this.listCard.updateItems();
        if (count) mgrAlert.alertItems([{ itemId: CARD_ITEM.festivalItem, count }], !mgrGuide.isGuiding);
      },
    });
  }
  /** Where a pack of the list is, as the camera of the torn one sees it. */
  private placeInList(packId: PackId): PackPlace {
    let found: PackPlace = TEAR_PLACE;
    this.listCard.foreachItems((item) => {
      if (item?.packId !== packId) return false;
      const { position, scale } = item.packPlace;
      found = { position: new Vector3(position.x * SIZE_RATIO, position.y * SIZE_RATIO, 0), scale: scale * SIZE_RATIO };
      return true;
    });
    return found;
  }

  // The festival's reward.

  private refreshProgress() {
    showLanterns(this.barMaskItemCount, this.labelItemCountProgress);
    const isEnough = showWayToCards(this.buttonReceiveFestivalReward);
    this.buttonFestivalRewardDetail.node.visible = mgrCard.bOpenFestivalStage && !isEnough;
  }
  on_click_buttonReceiveFestivalReward() {
    mgrAlert.openPanelLoading('PanelCardFestivalReward');
  }
  on_click_buttonFestivalRewardDetail() {
    GameStatistics.statisCommonEvent(DETAILS);
    mgrAlert.openPanelLoading('PanelCardFestivalDetail', {});
  }

  override dispose() {
    // The packs go back to their pool before their scene is destroyed.
    this.listCard?.clearAllItems();
    super.dispose();
  }
}

registry.PanelCardDraw = PanelCardDraw;
declare module '../../../core/registry' {
  interface Registry {
    PanelCardDraw: typeof PanelCardDraw;
  }
}
