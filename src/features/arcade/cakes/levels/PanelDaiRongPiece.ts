/*
 * Shows the chips held for one character and lets the player take the chip of one won level, free,
 * by ad or for diamonds. `buildUi` picks the waiting level and shows the matching buttons; all
 * three ways end in `addPiece`, which uses up `level` so that the chip is given once. After that
 * the panel either offers to call the character, if the set is full, or closes.
 */
import { _G } from '../../../../core/_G';
import { registry } from '../../../../core/registry';
import { Timer } from '../../../../core/Timer';
import { DOUFU_DAI_RONG_UNLOCK_CONTRACT_IDX as CHARACTER } from '../../../../data/constants/features';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { ShownChipOffer } from '../../../../hub/chips/dueOffers';
import { callCharacter } from '../../../../hub/game/callCharacter';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { showUpTo } from '../../../../ui/helper/showUpTo';
import { award, levelWithChip } from '../levelChips';

const AD = 'get_dairong_chip';
const PRICE = 100;
const PIECES = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
/** The chips of the first levels may be free. */
const FREE_LEVELS = 3;
/** Statistics event: what the player does on the board. */
const USED = 20103;
/**
 * The values go out with the event `USED`, so a changed number would change what the statistics
 * mean.
 */
const USE = { close: 0, buy: 1, ad: 2, free: 3, call: 4 };

const NODES = {
  ...numbered('cc_piece', PIECES, 'Sprite'),
  cc_nodeTip: 'Sprite',
  cc_layout: 'Sprite',
  cc_buttonBuy: 'UIButton',
  cc_buttonFreeGet: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonContrack: 'UIButton',
} as const;

/** The nine chips that the cake levels give. A won level hands its chip over here, and the ninth calls a character. */
export class PanelDaiRongPiece extends withNodes(PanelBase, NODES) {
  /** The won level whose chip waits to be taken. */
  private level: number | null = null;
  /**
   * Stays true after `addPiece` has cleared `level`, so the later close or call is still counted.
   */
  private isOffered = false;
  private readonly offer = levelWithChip() === null ? null : this.own(new ShownChipOffer(CHARACTER));
  /**
   * The callback passes on the result of `addPiece`: false tells the ad that no chip was left to
   * give.
   */
  private readonly ad = this.own(new AskedAd(AD, () => this.addPiece()));

  private get pieces() {
    return PIECES.map((piece) => this[`piece${piece}`]);
  }
  private get chips() {
    return registry.mgrCollect.getRoleCurrentAndNeedChipCount(CHARACTER)[0];
  }
  private get isFull() {
    return !registry.mgrCollect.lacksChipsOfRole(CHARACTER);
  }

  override buildUi() {
    const { isFull } = this;
    // With a full set no level is kept, so none of the three ways to get a chip is shown, even if
    // a won level still waits.
    this.level = isFull ? null : levelWithChip();
    this.isOffered = this.level !== null;
    showUpTo(this.pieces, this.chips);
    this.nodeTip.visible = !isFull;
    this.layout.visible = !isFull;
    this.buttonContrack.node.visible = isFull;
    const way = this.level === null ? null : this.wayToGet(this.level);
    this.buttonFreeGet.node.visible = way === 'free';
    this.buttonAdv.node.visible = way === 'ad';
    // In strict mode the player may choose between the ad and the price; otherwise buying shows
    // only when there is no ad.
    this.buttonBuy.node.visible = way === 'buy' || (way === 'ad' && mgrAdv.isStrict);
  }
  /**
   * The order matters: a free level never asks for an ad offer. With `b_free_dairong_chip` set,
   * level 3 is free, while level 4 goes on to the ad, or to the price if no ad is on offer.
   */
  private wayToGet(level: number) {
    if (db.cop.b_free_dairong_chip && level <= FREE_LEVELS) return 'free';
    if (!mgrAdv.offer(AD)) return 'buy';
    return 'ad';
  }

  /** Gives the level's chip once, whichever button was tapped first. */
  private addPiece(): boolean {
    const { level } = this;
    if (level === null) return false;
    // Cleared before anything is given. If the player buys the chip while an ad is pending, the
    // ad's call finds null and returns false.
    this.level = null;
    award(level);
    this.offer?.dispose();
    registry.mgrCollect.giveChipOfRole(CHARACTER);
    // An ad can end after the panel is gone. The chip is given by then, so the answer is still
    // true, but the nodes must not be touched.
    if (this.isDisposed) return true;
    // The count is read after the chip is given. Going from four chips to five, it takes
    // `pieces[4]`, the fifth picture.
    growIn(this.pieces[this.chips - 1]!, { seconds: 0.5 });
    Timer.callLater(1, () => (this.isFull ? this.offerCall() : this.goOn()), this);
    return true;
  }
  private offerCall() {
    this.layout.visible = false;
    this.nodeTip.visible = false;
    growIn(this.buttonContrack.node, { seconds: 0.2 });
  }
  private goOn() {
    this.closeWith(() => {
      // Tells the level board to leave for the collection, but only if this character is the one
      // being collected.
      if (registry.mgrCollect.getCollectRoleIdx() === CHARACTER) _G.sendMsg('DOUFU_LEVEL_TO_COLLECT');
    });
  }

  private count(use: number) {
    if (this.isOffered) GameStatistics.statisCommonEvent(USED, use);
  }
  override on_click_buttonClose() {
    this.count(USE.close);
    this.close();
  }
  on_click_buttonBuy() {
    // Checked before paying, so a second tap after the chip is taken costs nothing.
    if (this.level === null) return;
    this.count(USE.buy);
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.addPiece();
  }
  on_click_buttonAdv() {
    if (this.level === null) return;
    this.count(USE.ad);
    this.ad.play();
  }
  on_click_buttonFreeGet() {
    this.count(USE.free);
    this.addPiece();
  }
  on_click_buttonContrack() {
    this.count(USE.call);
    // Switched off first, so a second tap cannot start the call again.
    this.buttonContrack.interactable = false;
    callCharacter(this, CHARACTER);
  }
}
