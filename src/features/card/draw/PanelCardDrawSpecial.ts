import type { CardId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { Ease } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { randomOne } from '../../../core/tools/picks';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Vector3 } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { CardDrawRow } from '../../../tables/cards';
import { CURRENCY } from '../../../tables/items';
import { withNodes } from '../../../ui/base/withNodes';
import { fadeIn, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { mgrCard } from '../mgrCard';
import { CardPack, type PackPlace } from './CardPack';
import { PackShop, tearingPlaces } from './PackShop';
import { SpecialRewards } from './SpecialRewards';

/** The pack for diamonds. An ad gives one card of it. */
const BOUGHT_PACK = 4;
const AD_PACK = 5;
const PACK_AD = 'free_draw_card_special';

const DISPLAY: PackPlace = { position: new Vector3(-1.28, -3.9, 0), scale: 1 };
const TEAR_PLACE: PackPlace = { position: new Vector3(0, -4, 0), scale: 2.5 };
/** What flies out of a torn pack comes close, so the camera of the effects is moved back. */
const CAMERA_Z = 5;

const ENTRANCE = { delay: 0.6, seconds: 0.3 };
/** The pack comes from this far on the left, in units of its scene for a screen of this width. */
const PACK_WAY = { units: 3, width: 576 };
const BESIDE_SCREEN = 100;

const NODES = {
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
} as const;

/**
 * Special draws: every card drawn here counts towards a card that the player chooses.
 * No way leads here yet.
 */
export class PanelCardDrawSpecial extends withNodes(PackShop, NODES) {
  adDrawCardId = AD_PACK;
  private isAdOffered = false;
  /** The pack on display. */
  private cardModel: CardPack | null = null;
  private readonly ad = this.own(new AskedAd(PACK_AD, () => this.giveOne()));

  static getMovePosArr() {
    return tearingPlaces(mgrPanel.findPanel(PanelCardDrawSpecial));
  }

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    loader.addModelId(MODEL_DB_ID.kb_04);
    loader.addPrefab2D('res/prefab/CardSpecialItem.json');
  }

  override buildUi() {
    this.openShop(1);
    this.cameraEffect.transform.localPositionZ = CAMERA_Z;
    const rewards = this.own(
      new SpecialRewards([this.nodeRewardCard1, this.nodeRewardCard2], this.barMask, this.labelProgress),
    );
    this.refreshButtons();
    this.slideIn();
    this.registerMsg({ CARD_SPECIAL_DRAW_NUM_CHANGE: () => rewards.refresh() });
  }

  /** The pack on display always comes from the usual table, even in the new-year edition. */
  private refreshButtons() {
    const row = db.get_card_draw_db(BOUGHT_PACK);
    this.isAdOffered = mgrAdv.offer(PACK_AD);
    this.boxCardDrawAd.visible = this.isAdOffered;
    if (!row) return;
    this.labelPrice.text = `${row.price}`;
    this.spriteRange.loadImage(row.rangeIcon);
    this.spriteRangeAd.loadImage(row.rangeIcon);
    this.cardModel = this.own(new CardPack(row.modelId, this.scene3DEffect.root));
  }
  private slideIn() {
    const { delay, seconds } = ENTRANCE;
    fadeIn(this.nodeReward, seconds, delay);
    const aside = _G.canvasWidth / 2 + BESIDE_SCREEN;
    playUiBackOutFrom(this.boxCardDraw, -aside, 0, delay, seconds);
    playUiBackOutFrom(this.boxCardDrawAd, aside, 0, delay, seconds);
    const way = (PACK_WAY.units * _G.canvasWidth) / PACK_WAY.width;
    const { position, scale } = DISPLAY;
    this.cardModel?.stand({ position: new Vector3(position.x - way, position.y, position.z), scale });
    this.scheduleOnce(delay, () => this.cardModel?.flyTo(DISPLAY, undefined, Ease.backOut));
  }
  protected override showGoods(isShown: boolean) {
    if (this.cardModel) this.cardModel.visible = isShown;
    for (const node of [this.nodeReward, this.nodeButtons, this.boxCardDraw]) node.visible = isShown;
    this.boxCardDrawAd.visible = isShown && this.isAdOffered;
  }

  // What the player gets.

  on_click_buttonBuyCard() {
    const row = db.get_card_draw_db(BOUGHT_PACK);
    if (row && mgrAlert.pay(CURRENCY.diamond, row.price)) this.getCard(row);
  }
  on_click_buttonBuyCardAd() {
    this.ad.play();
  }

  /**
   * Every drawn card counts. The player owns the cards as soon as the pack is paid. The count comes last, because it
   * also refreshes the copies shown on the reward cards.
   */
  private give(cardIds: readonly CardId[]) {
    for (const cardId of cardIds) {
      mgrCard.addCardNum(cardId);
      mgrCard.addCardSpecialDrawNum(1);
    }
  }
  private getCard({ id, modelId }: Readonly<CardDrawRow>) {
    const cardIds = mgrCard.getCardDrawResultIds(id);
    this.give(cardIds);
    this.openPack({ modelId, cardIds, scene: this.scene3DEffect.root, from: DISPLAY, to: TEAR_PLACE });
  }
  /** Gives the one card for an ad, without a pack to tear. */
  private giveOne() {
    const cardId = randomOne(mgrCard.getCardDrawResultIds(this.adDrawCardId));
    if (cardId === null) return;
    this.give([cardId]);
    if (this.isClosing) return;
    if (this.isOpening) return mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: [cardId] });
    this.begin();
    this.showCards([cardId]);
  }

  on_click_buttonCardDraw() {
    mgrAlert.openInstead(this, 'PanelCardDraw');
  }
  on_click_buttonCardDrawSpecial() {
    mgrAlert.alertText('已经在当前界面了哦~');
  }
}
