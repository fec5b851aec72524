import type { AdPoint } from '../../../contracts/ads';
import type { Done } from '../../../contracts/shared';
import { iconOf } from '../../../data/tables/items';
import type { ShownChipOffer } from '../../../hub/chips/dueOffers';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import type { ValueOf } from '../../../tables/types';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import type { Whole } from '../chips';
import { giveChip, lacksChips } from '../giveChip';

/** What a chip costs in diamonds. */
const PRICE = 150;

const NODES = {
  cc_imageRole: 'Sprite',
  cc_spriteChipIcon: 'Sprite',
  cc_labelDesc: 'Label',
  cc_layoutUnlock: 'Sprite',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_spriteAdvUnlock: 'Sprite',
  cc_buttonToUnlock: 'UIButton',
} as const;

interface Context {
  readonly desc?: string;
  readonly fOnClick1?: (got?: boolean) => void;
  readonly fOnClick2?: Done;
  readonly fOnTaken?: Done;
}

/** How a chip was paid for, with the value for the statistics. */
export const PAID = { other: 0, byAd: 1, byWins: 2 } as const;
export type Paid = ValueOf<typeof PAID>;

/**
 * The jigsaw board of a character, pet or staff, shown after a game that brings her chips. It offers one more chip for
 * diamonds or an ad. When the dialog closes, `fOnClick1` goes on as usual; `fOnClick2` leads a player who is collecting
 * this one to its page.
 */
export abstract class ChipBoardPanel<Of extends Context> extends withNodes(PanelBase, NODES)<Of> {
  private chipAd: AskedAd<AdPoint> | null = null;
  /** Null if the panel only shows the board, or if its opener remembers the offer. */
  protected abstract readonly offer: ShownChipOffer | null;
  /** True while a chip is being shown. The buttons do nothing then. */
  private isShowingChip = false;
  /**
   * What the opener does next. It waits until the dialog closes, because a full board stays open, and no other screen
   * may cover it.
   */
  private goOn: Done = () => this.context.fOnClick1?.();

  /** The ad that gives a chip, if there is one. */
  protected abstract readonly advName: AdPoint | undefined;
  /** What the chips belong to. */
  protected abstract get whole(): Whole;
  /** Whether the player is collecting this one. */
  protected abstract get isTarget(): boolean;
  /** Statistics: a chip was given, and the player has seen it. */
  protected abstract countChip(paid: Paid): void;
  /** Shows the chips that the player has. */
  protected abstract refreshChip(): void;
  /** Shows the next step for a full board, or closes. */
  protected abstract afterChip(paid: Paid): void;

  protected get chips() {
    return this.whole.chips();
  }
  protected get isFull() {
    const [held, needed] = this.chips;
    return held >= needed;
  }
  protected get isOffered() {
    return lacksChips(this.whole);
  }

  override buildUi() {
    this.refreshUi();
    if (this.advName) this.chipAd = this.own(new AskedAd<AdPoint>(this.advName, () => this.unlockOnce(PAID.byAd)));
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName }) => {
        if (advName === this.advName && !this.isOffered && !this.isShowingChip) this.refreshUi();
      },
    });
  }
  protected refreshUi() {
    this.buttonToUnlock.node.visible = false;
    this.buttonAdvUnlock.node.visible = !!this.advName && mgrAdv.offer(this.advName);
    this.layoutUnlock.visible = this.isOffered;
    this.spriteChipIcon.loadImage(iconOf(this.whole.chipId));
    this.refreshChip();
  }
  /** Puts the pieces on a board. Their pictures are in the same folder as that of the board. */
  protected showPieces(board: Sprite, folder: string, count: number) {
    const ground = board.getChildByName('spriteFragment')!;
    board.visible = true;
    ground.loadImage(`${folder}gray_bg.png`);
    for (const [place, piece] of ground.children.entries()) {
      piece.visible = place < count;
      if (piece.visible) piece.loadImage(`${folder}fragment_0${place + 1}.png`);
    }
  }
  /** Shows the button that a full board leads on with. */
  protected showFull(button: Sprite = this.buttonToUnlock.node) {
    this.layoutUnlock.visible = false;
    button.visible = true;
  }

  /** The chip belongs to the player as soon as it is paid for. Everything else waits until she has seen it. */
  protected unlockOnce(paid: Paid) {
    const given = giveChip(this.whole, paid === PAID.byAd);
    if (!given) return false;
    this.offer?.dispose();
    this.context.fOnTaken?.();
    this.isShowingChip = true;
    mgrAlert.alertItems(given, false, () => {
      this.isShowingChip = false;
      this.countChip(paid);
      if (this.isDisposed) return;
      const { fOnClick1, fOnClick2 } = this.context;
      this.goOn = () => (this.isTarget ? fOnClick2?.() : fOnClick1?.(true));
      this.refreshChip();
      this.afterChip(paid);
    });
    return true;
  }
  protected override get takesTaps() {
    return super.takesTaps && !this.isShowingChip;
  }

  on_click_buttonBuyUnlock() {
    if (!this.isOffered) return;
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.unlockOnce(PAID.other);
  }
  on_click_buttonAdvUnlock() {
    this.chipAd?.play();
  }
  protected leave() {
    this.closeWith(this.goOn);
  }
  override on_click_buttonClose() {
    this.leave();
  }
}
