import type { AdPoint, AdPoints } from '../../../contracts/ads';
import type { CardId, PackId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, Vector3, type XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import type { CardDrawRow } from '../../../tables/cards';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { playFadein } from '../../../ui/effects/entrances';
import { playBreathe, removeBreathe } from '../../../ui/effects/loops';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { registerTouchEvent } from '../../../ui/helper/taps';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';
import { UITip } from '../../../ui/widgets/UITip';
import { CARD_ITEM, FIRST_PACK } from '../constants';
import { mgrCard } from '../mgrCard';
import { CardDrawItem } from './CardDrawItem';
import { addPackFiles, CardPack, type PackPlace } from './CardPack';
import { loadAhead } from './cardFiles';

/** The statistics stage that lasts while the screen is open. */
const STAGE = 45000;
/** Statistics events of the odds and of the festival's details. */
const ODDS = 29011;
const DETAILS = 39016;
/** The moments of a pack's own statistics event. */
const CHOSEN = 0;
const TORN = 1;

/** The packs of the list lie in the effect scene, and the one that is torn before a camera of its own. */
const BACK_INDEX = 2;
const EFFECT_INDEX = 1;
const CAMERA = { fieldOfView: 25, z: 16 };
/** A length of the effect scene, as the other camera shows it in the same size. */
const SIZE_RATIO = (2 * CAMERA.z * Math.tan((CAMERA.fieldOfView * Math.PI) / 360)) / 10;
const TEAR_PLACE: PackPlace = { position: new Vector3(0, -2.45, 0), scale: 1.6 };

const ENTRANCE = { height: 300, delay: 0.3, seconds: 0.3, buttons: 1.2 };

type PackAd = Extract<keyof AdPoints, 'free_draw_card' | 'free_draw_card_special' | 'free_draw_card_ice_lotus'>;
const PACK_ADS: readonly PackAd[] = ['free_draw_card', 'free_draw_card_special', 'free_draw_card_ice_lotus'];

const NODES = {
  cc_nodeLight: 'Sprite',
  cc_listCard: listOf<CardDrawItem>(),
  cc_topNode: 'Sprite',
  cc_boxFestivalReward: 'Box',
  cc_barMaskItemCount: 'UIBarMask',
  cc_labelItemCountProgress: 'Label',
  cc_buttonReceiveFestivalReward: 'UIButton',
  cc_buttonFestivalRewardDetail: 'UIButton',
  cc_boxTearCard: 'Box',
  cc_nodePos1: 'Sprite',
  cc_nodePos2: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_buttonRatioTip: 'UIButton',
} as const;

/** The player buys packs of cards here, and tears them open. */
export class PanelCardDraw extends withNodes(PanelBase3D<void>, NODES) {
  override resourceName = 'res/ui/PanelCardDraw.json';
  override panelStyle = PANEL_STYLE.fullScreen;

  private cardDrawIds: { cardDrawId: PackId; order: number }[] = [];
  /** From the choice of a pack until its last card was seen. */
  private isOpening = false;
  /** Whether the pack in the middle waits for the finger. */
  private bClick = false;
  private animCardModel: CardPack | null = null;
  /** The pack in the middle, and what is in it. */
  private opened: { row: Readonly<CardDrawRow>; cardIds: CardId[] } | null = null;
  private readonly ads = PACK_ADS.map(
    (point) => [point, new AskedAd(point, (params) => params && this.getCard(params.cardDrawId))] as const,
  );
  private currencyBar: CurrencyBar | null = null;
  private festivalTip: UITip | null = null;

  /** Where a finger tears the pack, for the guide. */
  static getMovePosArr(): [XY, XY] | null {
    const panel = mgrPanel.findPanel(PanelCardDraw);
    return panel && [getSelfGlobalPos(panel.nodePos1), getSelfGlobalPos(panel.nodePos2)];
  }

  override addPreloadRes(loader: ResLoader) {
    for (const { modelId } of Object.values(mgrCard.getCardDraws())) loader.addModelId(modelId);
    addPackFiles(loader);
  }

  override buildUi() {
    GameStatistics.statisOnStageStart(STAGE);
    this.createScene3DBack(BACK_INDEX, CAMERA.fieldOfView);
    this.camera.transform.localPositionZ = CAMERA.z;
    this.createScene3DEffect(EFFECT_INDEX);
    this.currencyBar = new CurrencyBar();
    this.currencyBar.setParent(this.topNode);
    this.currencyBar.setPosition(-156, 22);
    registerTouchEvent(this.boxTearCard, null, null, () => this.tear());
    this.playEntrance();
    this.createList();
    this.festivalTip = new UITip(this.buttonReceiveFestivalReward.node, () => (mgrCard.checkIfRewardSGR() ? 0 : -1));
    this.refreshProgress();
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId !== CARD_ITEM.festivalItem) return;
        this.refreshProgress();
        this.festivalTip?.updateTip();
      },
    });
    this.startProcMsg();
  }
  private playEntrance() {
    const { height, delay, seconds, buttons } = ENTRANCE;
    const { topNode } = this;
    const { y } = topNode;
    topNode.y = y - height;
    tween(topNode).delay(delay).to(seconds, { y }).start();
    for (const { node } of [this.buttonClose, this.buttonRatioTip]) {
      Object.assign(node, PROP.SCALE0);
      tween(node).delay(buttons).to(seconds, PROP.SCALE1, OPTION.BACK_OUT).start();
    }
  }

  // The packs.

  private createList() {
    this.cardDrawIds = Object.values(mgrCard.getCardDraws())
      .filter(({ advName }) => !advName || mgrAdv.checkActive(advName as AdPoint))
      .map(({ id, order }) => ({ cardDrawId: id, order }))
      .sort((one, other) => one.order - other.order);
    for (const { cardDrawId } of this.cardDrawIds) {
      const point = mgrCard.getCardDraw(cardDrawId)?.advName;
      if (point) mgrAdv.statisVideoShow(point as AdPoint);
    }
    this.listCard.onItemCreate = () => {
      const item = new CardDrawItem(this);
      item.callIfLoaded(() => playFadein(item.resNode));
      return item;
    };
    this.listCard.onItemChange = (item, index) => {
      const { cardDrawId } = this.cardDrawIds[index]!;
      item.refreshItem(cardDrawId);
      if (mgrGuide.isGuiding && cardDrawId === FIRST_PACK) {
        item.callIfLoaded(() => mgrGuide.registerGuideNode('PANELCARDDRAW_BUTTONBUYCARD1', item.resNode));
      }
    };
    const first = this.cardDrawIds.findIndex(({ cardDrawId }) => cardDrawId === FIRST_PACK);
    this.listCard.updateList(this.cardDrawIds.length, mgrGuide.isGuiding ? first : 0);
    if (mgrGuide.isGuiding) mgrGuide.registerGuideNode('PANELCARDDRAW_BUTTONBACK', this.buttonClose.node);
  }

  /** A pack was tapped. The first one of a newcomer is free. */
  onClickItem(packId: PackId, isFree: boolean) {
    const row = mgrCard.getCardDraw(packId);
    if (!row || this.isOpening) return;
    const { statisticsId, advName, price } = row;
    if (statisticsId) GameStatistics.statisCommonEvent(statisticsId, CHOSEN);
    if (isFree) return this.getCard(packId);
    if (advName) return void this.ads.find(([point]) => point === advName)?.[1].play({ cardDrawId: packId });
    if (models.mItem.subItem(CARD_ITEM.diamond, price)) this.getCard(packId);
    else mgrAlert.openPanelLoading('PanelCardAdFree', {});
  }

  /** A pack is paid. Everything in it is the player's from now on, whatever she sees of its opening. */
  private getCard(packId: PackId) {
    const row = mgrCard.getCardDraw(packId);
    if (!row) return;
    const cardIds = mgrCard.getCardDrawResultIds(packId);
    mgrCard.addOpenCardDrawCount();
    if (row.drawChipRewardCount) mgrCard.addCardSpecialDrawNum(row.drawChipRewardCount);
    if (row.festivalItemDropCount) models.mItem.addItem(CARD_ITEM.festivalItem, row.festivalItemDropCount);
    for (const cardId of cardIds) mgrCard.addCardNum(cardId);
    if (this.isDisposed || this.isClosing) return;
    // An ad has ended late: while one pack is opened, another one only shows its cards.
    if (this.isOpening) return mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds });

    mgrVideoRecorder.startRecordGameVideo();
    this.isOpening = true;
    this.opened = { row, cardIds };
    this.showShop(false);
    loadAhead(cardIds);
    const pack = new CardPack(row.modelId, this.scene3DBack.root);
    this.animCardModel = pack;
    pack.stand(this.placeInList(packId));
    pack.flyTo(TEAR_PLACE, () => {
      this.boxTearCard.visible = true;
      this.bClick = true;
      mgrGuide.sendMsgKey('CARD_OPEN_START');
      if (!mgrGuide.isGuiding) mgrGuide.dispatchGuide('ENTER_CARD_OPEN');
    });
  }

  /** The place of a pack in the list, as the camera of the torn one sees it. */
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

  private tear() {
    const { opened, animCardModel } = this;
    if (!this.bClick || !opened || !animCardModel) return;
    this.bClick = false;
    const { cardIds, row } = opened;
    const { statisticsId, festivalItemDropCount: count } = row;
    animCardModel.tear(() => {
      this.animCardModel = null;
      if (statisticsId) GameStatistics.statisCommonEvent(statisticsId, TORN);
      const finish = () => {
        if (this.isDisposed) return;
        this.showShop(true);
        this.listCard.updateItems();
        this.isOpening = false;
        if (count) mgrAlert.alertItems([{ itemId: CARD_ITEM.festivalItem, count }], !mgrGuide.isGuiding);
      };
      const context = { cardIds, statisticsId, fOnClose: finish };
      mgrAlert.openPanelLoading('PanelCardGetResult', context, (created) => {
        if (!created) finish();
      });
    });
  }

  /** Shows the shop, or only its stage while a pack is opened. */
  private showShop(isShown: boolean) {
    this.listCard.foreachItems((item) => item?.showPack(isShown));
    const nodes = [
      this.listCard.node,
      this.buttonClose.node,
      this.buttonRatioTip.node,
      this.topNode,
      this.boxFestivalReward,
    ];
    for (const node of nodes as Sprite[]) node.visible = isShown;
    this.nodeLight.visible = !isShown;
    this.boxTearCard.visible = false;
  }

  // The festival's reward.

  private refreshProgress() {
    const count = models.mItem.getItemCount(CARD_ITEM.festivalItem);
    const cost = db.get_card_festival_config_db(1)?.rewardCost ?? 0;
    this.barMaskItemCount.progress = cost ? Math.min(1, count / cost) : 0;
    this.labelItemCountProgress.text = `${count}/${cost}`;
    const { node } = this.buttonReceiveFestivalReward;
    node.visible = count >= cost;
    removeBreathe(node);
    if (node.visible) playBreathe(node);
    this.buttonFestivalRewardDetail.node.visible = mgrCard.bOpenFestivalStage && count < cost;
  }
  on_click_buttonReceiveFestivalReward() {
    removeBreathe(this.buttonReceiveFestivalReward.node);
    playBreathe(this.buttonReceiveFestivalReward.node);
    mgrAlert.openPanelLoading('PanelCardFestivalReward');
  }
  on_click_buttonFestivalRewardDetail() {
    GameStatistics.statisCommonEvent(DETAILS, 0);
    mgrAlert.openPanelLoading('PanelCardFestivalDetail', {});
  }

  on_click_buttonRatioTip() {
    GameStatistics.statisCommonEvent(ODDS);
    mgrAlert.openPanelLoading('PanelDialogCardRatioTip');
  }
  on_click_buttonClose() {
    this.close();
  }

  override dispose() {
    this.stopProcMsg();
    for (const [, ad] of this.ads) ad.dispose();
    GameStatistics.statisOnStageEnd(STAGE);
    mgrVideoRecorder.stopRecordGameVideo();
    this.listCard?.clearAllItems();
    this.animCardModel?.dispose();
    this.currencyBar?.dispose();
    this.festivalTip?.dispose();
    super.dispose();
  }
}

registry.PanelCardDraw = PanelCardDraw;
declare module '../../../core/registry' {
  interface Registry {
    PanelCardDraw: typeof PanelCardDraw;
  }
}
