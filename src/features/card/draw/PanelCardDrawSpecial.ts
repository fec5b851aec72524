import type { CardId, PackId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../core/tools/picks';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, Vector3, type XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { playUiBackOutFrom } from '../../../ui/effects/entrances';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { registerTouchEvent } from '../../../ui/helper/taps';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';
import { CARD_ITEM } from '../constants';
import { mgrCard } from '../mgrCard';
import { addPackFiles, CardPack, type PackPlace } from './CardPack';
import { loadAhead } from './cardFiles';
import { SpecialRewards } from './SpecialRewards';

/** The pack for diamonds, and the one of which an ad gives a card. */
const BOUGHT_PACK = 4;
const AD_PACK = 5;
const PACK_AD = 'free_draw_card_special';
/** Statistics event of the odds. */
const ODDS = 29011;

const CAMERA = { fieldOfView: 25, z: 16 };
const DISPLAY: PackPlace = { position: new Vector3(-1.25, -4.65, 0), scale: 1.35 };
const TEAR_PLACE: PackPlace = { position: new Vector3(0, -4, 0), scale: 2.5 };

const ENTRANCE = { height: 300, top: 0.3, seconds: 0.3, buttons: 1.2, packs: 0.6 };
/** The pack comes from so far on the left, in units of its scene on a screen of this width. */
const PACK_WAY = { units: 3, width: 576 };
const BESIDE_SCREEN = 100;

const NODES = {
  cc_nodeLight: 'Sprite',
  cc_topNode: 'Sprite',
  cc_nodeReward: 'Sprite',
  cc_nodeRewardCard1: 'Sprite',
  cc_nodeRewardCard2: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_nodeButtons: 'Sprite',
  cc_buttonCardDraw: 'UIButton',
  cc_buttonCardDrawSpecial: 'UIButton',
  cc_boxCardDraw: 'Sprite',
  cc_spriteRange: 'Sprite',
  cc_buttonBuyCard: 'UIButton',
  cc_labelPrice: 'Label',
  cc_boxCardDrawAd: 'Sprite',
  cc_spriteRangeAd: 'Sprite',
  cc_buttonBuyCardAd: 'UIButton',
  cc_boxTearCard: 'Box',
  cc_nodePos1: 'Sprite',
  cc_nodePos2: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_buttonRatioTip: 'UIButton',
} as const;

/** The special draw: every card that is drawn here counts towards a card of the player's choice. */
export class PanelCardDrawSpecial extends withNodes(PanelBase3D<void>, NODES) {
  override resourceName = 'res/ui/PanelCardDrawSpecial.json';
  override panelStyle = PANEL_STYLE.fullScreen;

  adDrawCardId = AD_PACK;
  /** From the choice of a pack until its last card was seen. */
  private isOpening = false;
  /** Whether the pack in the middle waits for the finger. */
  private bClick = false;
  private getCardIds: CardId[] = [];
  private isAdOffered = false;
  private cardModel: CardPack | null = null;
  private animCardModel: CardPack | null = null;
  private rewards: SpecialRewards | null = null;
  private currencyBar: CurrencyBar | null = null;
  private readonly ad = new AskedAd(PACK_AD, () => this.giveOne());

  /** Where a finger tears the pack. */
  static getMovePosArr(): [XY, XY] | null {
    const panel = mgrPanel.findPanel(PanelCardDrawSpecial);
    return panel && [getSelfGlobalPos(panel.nodePos1), getSelfGlobalPos(panel.nodePos2)];
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(MODEL_DB_ID.kb_04);
    addPackFiles(loader);
    loader.addPrefab2D('res/prefab/CardSpecialItem.json');
  }

  override buildUi() {
    this.createScene3DBack(1, CAMERA.fieldOfView);
    this.camera.transform.localPositionZ = CAMERA.z;
    this.createScene3DEffect(1);
    // What flies out of a torn pack comes near.
    this.cameraEffect.transform.localPositionZ = 5;
    this.currencyBar = new CurrencyBar();
    this.currencyBar.setParent(this.topNode);
    this.currencyBar.setPosition(-156, 22);
    registerTouchEvent(this.boxTearCard, null, null, () => this.tear());
    this.rewards = new SpecialRewards([this.nodeRewardCard1, this.nodeRewardCard2], this.barMask, this.labelProgress);
    this.refreshButtons();
    this.playEntrance();
    this.registerMsg({ CARD_SPECIAL_DRAW_NUM_CHANGE: () => this.rewards?.refresh() });
    this.startProcMsg();
  }

  /** The pack on display is always that of the usual table, also in the new-year edition. */
  private refreshButtons() {
    const row = db.get_card_draw_db(BOUGHT_PACK);
    this.isAdOffered = mgrAdv.checkActive(PACK_AD);
    this.boxCardDrawAd.visible = this.isAdOffered;
    if (this.isAdOffered) mgrAdv.statisVideoShow(PACK_AD);
    if (!row) return;
    this.labelPrice.text = `${row.price}`;
    this.spriteRange.loadImage(row.rangeIcon);
    this.spriteRangeAd.loadImage(row.rangeIcon);
    this.cardModel = new CardPack(row.modelId, this.scene3DEffect.root);
    this.cardModel.stand(DISPLAY);
  }
  private playEntrance() {
    const { height, top, seconds, buttons, packs } = ENTRANCE;
    const { topNode } = this;
    const { y } = topNode;
    topNode.y = y - height;
    tween(topNode).delay(top).to(seconds, { y }).start();
    for (const { node } of [this.buttonClose, this.buttonRatioTip]) {
      Object.assign(node, PROP.SCALE0);
      tween(node).delay(buttons).to(seconds, PROP.SCALE1, OPTION.BACK_OUT).start();
    }
    this.nodeReward.alpha = 0;
    tween(this.nodeReward).delay(packs).to(seconds, PROP.ALPHA1).start();
    const aside = _G.canvasWidth / 2 + BESIDE_SCREEN;
    playUiBackOutFrom(this.boxCardDraw, -aside, 0, packs, seconds);
    playUiBackOutFrom(this.boxCardDrawAd, aside, 0, packs, seconds);
    const way = (PACK_WAY.units * _G.canvasWidth) / PACK_WAY.width;
    const { position, scale } = DISPLAY;
    this.cardModel?.stand({ position: new Vector3(position.x - way, position.y, position.z), scale });
    this.scheduleOnce(packs, () => this.cardModel?.flyTo(DISPLAY, () => {}));
  }

  // Opening a pack.

  on_click_buttonBuyCard() {
    const price = db.get_card_draw_db(BOUGHT_PACK)?.price;
    if (this.isOpening || price === undefined) return;
    if (models.mItem.subItem(CARD_ITEM.diamond, price)) this.getCard(BOUGHT_PACK);
    else mgrAlert.alertNotEnough(CARD_ITEM.diamond);
  }
  on_click_buttonBuyCardAd() {
    if (!this.isOpening) this.ad.play();
  }

  /** Every card that is drawn counts. They are the player's as soon as the pack is paid. */
  private give(cardIds: readonly CardId[]) {
    for (const cardId of cardIds) {
      mgrCard.addCardSpecialDrawNum(1);
      mgrCard.addCardNum(cardId);
    }
  }
  /** The ad gives one card, without a pack to tear. */
  private giveOne() {
    const cardId = randomOne(mgrCard.getCardDrawResultIds(this.adDrawCardId));
    if (cardId === null) return;
    this.give([cardId]);
    if (this.isDisposed || this.isClosing) return;
    this.begin();
    this.showCards([cardId]);
  }
  private getCard(packId: PackId) {
    const modelId = mgrCard.getCardDraw(packId)?.modelId;
    if (!modelId) return;
    this.getCardIds = mgrCard.getCardDrawResultIds(packId);
    this.give(this.getCardIds);
    this.begin();
    loadAhead(this.getCardIds);
    const pack = new CardPack(modelId, this.scene3DEffect.root);
    this.animCardModel = pack;
    pack.stand(DISPLAY);
    pack.flyTo(TEAR_PLACE, () => {
      this.boxTearCard.visible = true;
      this.bClick = true;
      if (!mgrGuide.isGuiding) mgrGuide.dispatchGuide('ENTER_CARD_OPEN');
    });
  }
  private begin() {
    mgrVideoRecorder.startRecordGameVideo();
    this.isOpening = true;
    this.showShop(false);
  }
  private tear() {
    if (!this.bClick || !this.animCardModel) return;
    this.bClick = false;
    this.animCardModel.tear(() => {
      this.animCardModel = null;
      this.showCards(this.getCardIds);
    });
  }
  private showCards(cardIds: CardId[]) {
    const finish: Done = () => {
      if (this.isDisposed) return;
      this.showShop(true);
      this.isOpening = false;
    };
    mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds, fOnClose: finish }, (created) => {
      if (!created) finish();
    });
  }

  private showShop(isShown: boolean) {
    if (this.cardModel) this.cardModel.visible = isShown;
    const { buttonClose, buttonRatioTip, topNode, nodeReward, nodeButtons, boxCardDraw } = this;
    const nodes: Sprite[] = [buttonClose.node, buttonRatioTip.node, topNode, nodeReward, nodeButtons, boxCardDraw];
    for (const node of nodes) node.visible = isShown;
    this.boxCardDrawAd.visible = isShown && this.isAdOffered;
    this.nodeLight.visible = !isShown;
    this.boxTearCard.visible = false;
  }

  on_click_buttonRatioTip() {
    GameStatistics.statisCommonEvent(ODDS);
    mgrAlert.openPanelLoading('PanelDialogCardRatioTip');
  }
  on_click_buttonCardDraw() {
    mgrAlert.openPanelLoading('PanelCardDraw', undefined, (created) => {
      if (created) this.close();
    });
  }
  on_click_buttonCardDrawSpecial() {
    mgrAlert.alertText('已经在当前界面了哦~');
  }
  on_click_buttonClose() {
    this.close();
  }

  override dispose() {
    this.stopProcMsg();
    this.ad.dispose();
    mgrVideoRecorder.stopRecordGameVideo();
    this.currencyBar?.dispose();
    this.cardModel?.dispose();
    this.animCardModel?.dispose();
    this.rewards?.dispose();
    super.dispose();
  }
}
