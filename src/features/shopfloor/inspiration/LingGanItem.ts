/*
 * Shows one suit as a card in two lists: the slots of `PanelLingGan` and the choices of
 * `PanelSuitSelect`. A tap on a slot stores its index in `mgrOutside.chooseSuitIndex` and opens
 * the choices. A tap on a choice sends the card itself as a message, at once or after an ad.
 * `PanelLingGan` reads the suit and the place of the picture from that card, and `PanelSuitSelect`
 * closes on the same message.
 */
import type { SuitId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Label, Sprite } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { ViewBase } from '../../../ui/base/ViewBase';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrOutside, type SuitOffer } from '../mgrOutside';

const CARD = { width: 130, height: 180 };
/**
 * The pivot is the middle of the picture, so x 65 centres it on the card of width 130, with its
 * left edge at 65 - 51 = 14.
 */
const ICON = { width: 102, height: 130, x: 65, y: 73 };
const VALUE = { x: 74, y: 155 };
const FULL = 'res/ui/pnl_outside/bg_card.png';
const EMPTY = 'res/ui/pnl_outside/card_empty.png';

/** A card with a suit and its value for the idea. It is in a slot, or a choice for one. */
export class LingGanItem extends ViewBase<void> {
  suitData: SuitOffer | null = null;
  /** The index of the card in its list. */
  index = 0;
  readonly icon = new Sprite();
  private readonly value = new Label();
  private readonly adv = new Sprite();
  private readonly trial = this.own(new AskedAd('suit_try', (suitId) => this.chooseTried(suitId)));

  constructor(private readonly kind: 'slot' | 'choice') {
    super();
    const card = Object.assign(new Sprite(), CARD);
    Object.assign(this.icon, { ...ICON, pivotX: ICON.width / 2, pivotY: ICON.height / 2 });
    Object.assign(this.value, { font: 'GameDigits', fontSize: 20, color: '#3154a8' });
    Object.assign(this.adv, { width: 40, height: 40, x: 3, y: 2 });
    mgrAdv.setAdFlag(this.adv);
    for (const node of [this.icon, this.value, this.adv]) card.addChild(node);
    addScrollViewClick(card, () => this.press());
    this.createFromNode(card);
  }

  setData(suit: SuitOffer | null, index: number) {
    this.suitData = suit;
    this.index = index;
    this.resNode.loadImage(suit ? FULL : EMPTY);
    this.icon.visible = this.value.visible = suit !== null;
    this.adv.visible = !!suit?.bAdv;
    if (!suit) return;
    this.icon.loadImage(db.get_suit_db(suit.suitId)?.icon);
    this.value.text = `${mgrOutside.calcSuitShiShangZhi(suit.suitId)}`;
    // The width depends on the text, so this must follow the new value: a text 40 wide starts at
    // 74 - 20 = 54.
    this.value.pos(VALUE.x - this.value.width / 2, VALUE.y - this.value.height / 2);
  }

  private press() {
    if (this.kind === 'slot') {
      mgrOutside.chooseSuitIndex = this.index;
      mgrAlert.openPanelLoading('PanelSuitSelect');
    } else if (this.suitData?.bAdv) this.trial.play(this.suitData.suitId);
    else this.choose();
  }
  private choose() {
    _G.sendMsg('UI_CLICK_LING_GAN_ITEM', this);
  }
  /** While the ad was playing, the list may have been closed, or have given this card to another suit. */
  private chooseTried(suitId: SuitId) {
    // A new object keeps the offer that the card now shows unchanged. `bAdv` stays true, so that
    // `PanelLingGan.take` still removes the other ad offers.
    if (this.suitData?.suitId !== suitId) this.suitData = { suitId, bAdv: true };
    this.choose();
  }
}
