/*
 * Lets the player fill slots with suits and turns their total value into points for the butterfly
 * game. Building the panel deals the suits first, because the list, the bar and the first total
 * all read `curSuits`. After that, each choice arrives as a message from a card and goes through
 * `take`, which moves suits between `curSuits` and `mgrOutside.unusedSuits` and then updates the
 * total. The OK button uses the last total, so it does not depend on the bar having finished its
 * move.
 */
import type { SuitId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { numberTo, OPTION, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import type { Label } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { playImageScaleAndJump } from '../../../ui/effects/flights';
import { middleOf } from '../../../ui/helper/places';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';
import { mgrOutside, type SuitOffer } from '../mgrOutside';
import { LingGanItem } from './LingGanItem';

const SLOTS = 5;
/** How many suits can be tried for an ad. The player owns none of their parts. */
const TRIES = 3;
/** Statistics event: the player sees the cards. */
const SHOWN = 3053;
const DESCRIPTION = { x: 23, y: 35, color: '#6d392f', fontSize: 20, lineHeight: 5 };
/** How many seconds the bar takes to move. */
const BAR = 0.3;

const NODES = {
  cc_lingGanIcon: 'Sprite',
  cc_lingGanTitle: 'Label',
  cc_descNode: 'Sprite',
  cc_barMaskValue: 'UIBarMask',
  cc_barLabel: 'Label',
  cc_bottomNode: 'Sprite',
  cc_reuseScrollView: listOf<LingGanItem>(),
  cc_buttonOk: 'UIButton',
} as const;

/**
 * An idea for an outfit: suits that fit it fill a bar, which raises the score of the butterfly game.
 * No way leads here yet.
 */
export class PanelLingGan extends withNodes(PanelBase, NODES) {
  private curSuits: (SuitOffer | null)[] = [];
  /** The total value of all chosen suits. */
  private _lastValue = 0;

  override buildUi() {
    mgrGuide.dispatchGuide('ENTER_LINGGAN');
    GameStatistics.statisCommonEvent(SHOWN);
    this.dealSuits();
    const { reuseScrollView: list } = this;
    list.onItemCreate = () => new LingGanItem('slot');
    list.onItemChange = (card, index) => card.setData(this.curSuits[index] ?? null, index);
    list.updateList(this.curSuits.length);
    this.refreshShiShangZhi(false);
    this.describe();
    this.registerMsg({ UI_CLICK_LING_GAN_ITEM: (card) => this.take(card) });

    Object.assign(this.bottomNode, { y: 500, alpha: 0 });
    tween(this.bottomNode).delay(0.3).to(0.5, { y: 0, alpha: 1 }, OPTION.SINE_IN).start();
  }
  /** Puts the first suits of which the player owns a part into the slots. All others can be chosen. */
  private dealSuits() {
    const begun: SuitId[] = [];
    const others: SuitId[] = [];
    mgrOutside.getLingGanSuits(begun, others);
    const offers = begun.map((suitId): SuitOffer => ({ suitId, bAdv: false }));
    // `splice` takes the slots' suits out of `offers` and leaves the rest. With seven begun suits,
    // five go into slots and two remain to choose from.
    this.curSuits = offers.splice(0, SLOTS);
    // This is the same array as `offers`, so the ad offers put in front below also appear among
    // the unused suits.
    mgrOutside.unusedSuits = offers;
    if (!mgrAdv.getActive('suit_try') || others.length === 0) return;
    for (let tries = 0; tries < TRIES; tries++) {
      const suitId = Mathf.randomFromArray(others, true);
      // A draw without a result is skipped, so there can be fewer than three ad offers.
      if (suitId) offers.unshift({ suitId, bAdv: true });
    }
    mgrAdv.statisVideoShow('suit_try');
  }
  private describe() {
    const { lingGanDesc, lingGanIcon, lingGanName } = mgrOutside.curLingGanDb;
    // The table writes a line break as a backslash and an n, which must become a real one before
    // the text is laid out.
    this.descNode.addChild(new SimpleRichText(lingGanDesc.replaceAll('\\n', '\n'), DESCRIPTION));
    this.lingGanIcon.loadImage(lingGanIcon);
    this.lingGanTitle.text = lingGanName;
  }

  private refreshShiShangZhi(animated = true) {
    const { score } = mgrOutside.curLingGanDb;
    const sum = this.curSuits.reduce(
      (total, suit) => total + (suit ? mgrOutside.calcSuitShiShangZhi(suit.suitId) : 0),
      0,
    );
    // While the number runs, it has fractions, which are cut off here.
    const write = (value: number) => `${Math.trunc(value)}/${score}`;
    if (animated) {
      // The bar stops at full, but the label shows the real total: 120 of 100 gives a full bar and
      // "120/100".
      this.barMaskValue.progressTo(Math.min(1, sum / score), null, BAR);
      tween<Label>(this.barLabel, true)
        .then(numberTo(BAR, this._lastValue, sum, write))
        .start();
    } else {
      this.barMaskValue.progress = sum / score;
      this.barLabel.text = write(sum);
    }
    // This comes after the tween is made, because the number runs from the old total to the new
    // one.
    this._lastValue = sum;
  }

  /** Puts the chosen suit into its slot. */
  private take(card: LingGanItem) {
    const suit = card.suitData;
    if (!suit) return;
    // The slot is read once, so that the picture still lands in the right place if another slot is
    // tapped during its flight.
    const { chooseSuitIndex: slot } = mgrOutside;
    // Only one suit can be tried in each game.
    if (suit.bAdv) mgrOutside.unusedSuits = mgrOutside.unusedSuits.filter(({ bAdv }) => !bAdv);
    // From now on the suit counts as a normal one: its slot shows no ad sign, and if it is
    // replaced later, it can be chosen again without an ad. The ad offers must be filtered out
    // before this, as that step reads the flag.
    suit.bAdv = false;
    // Offers are compared as objects, not by their ids. `filter` makes a new array, so the list
    // that `PanelSuitSelect` took when it was built does not change under its cards.
    mgrOutside.unusedSuits = mgrOutside.unusedSuits.filter((other) => other !== suit);
    const place = this.curSuits.indexOf(suit);
    if (place >= 0) {
      Logger.warn('PanelLingGan: the suit is already in a slot', suit.suitId);
      this.curSuits[place] = null;
    }
    // Read after the old place was cleared: if the suit was already in this very slot, `before` is
    // null and the suit does not return to the unused ones.
    const before = this.curSuits[slot];
    if (before) mgrOutside.unusedSuits.push(before);
    this.curSuits[slot] = suit;
    this.refreshShiShangZhi();

    const target = this.reuseScrollView.getItem(slot);
    if (!target) return;
    const picture = db.get_suit_db(suit.suitId)?.icon ?? '';
    // The slot shows the suit when the picture lands, although the total has counted it already.
    // If the panel is gone by then, nothing is drawn.
    const land = () => this.isDisposed || target.setData(suit, slot);
    playImageScaleAndJump(picture, middleOf(card.icon), middleOf(target.icon), null, land);
  }

  on_click_buttonOk() {
    this.closeWith(() => {
      const { lingGanScore, score } = mgrOutside.curLingGanDb;
      // The points follow the share of the bar: with `lingGanScore` 50 and a total of 75 out of
      // 100, 37.5 is cut to 37.
      mgrOutside.lingGanScore += Math.trunc(lingGanScore * (this._lastValue / score));
      _G.sendMsg('ADD_SCORE', middleOf(this.buttonOk.node));
    });
  }
}
