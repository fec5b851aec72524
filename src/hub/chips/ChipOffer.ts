import type { AdPoint } from '../../contracts/ads';
import type { ContractIdx, EffectId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { OPTION, PROP, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import type { Label, Sprite } from '../../platform';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { CURRENCY } from '../../tables/items';
import type { PanelBase3D } from '../../ui/base/PanelBase3D';
import type { UIButton } from '../../ui/components/UIButton';
import { showUpTo } from '../../ui/helper/showUpTo';
import { askBeforeContract } from '../game/callCharacter';
import { mgrAlert } from '../mgrAlert';
import { endChipOffer } from './dueOffers';

/** The effect where a chip has landed. */
const LIGHT: EffectId = '132';

export interface ChipTerms {
  readonly role: ContractIdx;
  readonly ad: AdPoint;
  /** What the character says while she can be won, after a new chip, and when all chips are there. */
  readonly words: Readonly<Record<'stay' | 'nextTime' | 'contract', string>>;
  /** The price of the next chip in diamonds. */
  readonly priceOf: (chips: number) => number;
}

/** The nodes of the box with the offer. */
interface ChipBox {
  readonly spriteChipAdd: Sprite;
  readonly labelSuc: Label;
  readonly buttonAdd: UIButton;
  readonly buttonAddAd: UIButton;
  readonly buttonSure: UIButton;
  readonly buttonContract: UIButton;
}

/**
 * After a won game, the player can get one more chip of a character, for diamonds or an ad. When all places are full,
 * she can call the character.
 */
export class ChipOffer {
  /** The price of the offered chip, in diamonds. */
  price = 0;
  /** Whether the next chip can be paid for. Each won game offers one. */
  private isOpen = false;
  private readonly ad: AskedAd<AdPoint>;

  /** `call` starts the character's ceremony. */
  constructor(
    private readonly panel: PanelBase3D & ChipBox,
    private readonly places: readonly Sprite[],
    private readonly terms: ChipTerms,
    private readonly call: Done,
  ) {
    this.ad = new AskedAd(terms.ad, () => this.addChip());
  }

  private get chipCount() {
    return registry.mgrCollect.getRoleCurrentAndNeedChipCount(this.terms.role)[0];
  }
  private get hasAll() {
    return !registry.mgrCollect.lacksChipsOfRole(this.terms.role);
  }

  /** Makes the offer after a game was won. */
  open() {
    const { chipCount, panel, terms } = this;
    showUpTo(this.places, chipCount);
    panel.spriteChipAdd.visible = false;
    this.price = terms.priceOf(chipCount);
    if (this.hasAll) return this.showResult();
    this.isOpen = true;
    panel.labelSuc.text = terms.words.stay;
    const hasAd = mgrAdv.offer(terms.ad);
    this.showButtons({ canAdd: true, hasAd });
  }
  /** There are no more chips for this game. The character says goodbye, or can be called. */
  private showResult() {
    const { words } = this.terms;
    this.panel.labelSuc.text = this.hasAll ? words.contract : words.nextTime;
    this.showButtons({ canCall: this.hasAll, canLeave: !this.hasAll });
  }
  private showButtons({ canAdd = false, hasAd = false, canLeave = false, canCall = false }) {
    const { buttonAdd, buttonAddAd, buttonSure, buttonContract } = this.panel;
    buttonAdd.node.visible = canAdd;
    buttonAddAd.node.visible = hasAd;
    buttonSure.node.visible = canLeave;
    buttonContract.node.visible = canCall;
  }

  buy() {
    if (this.canAdd() && mgrAlert.pay(CURRENCY.diamond, this.price)) this.addChip();
  }
  playAd() {
    if (this.canAdd()) this.ad.play();
  }
  /** An ad from an earlier box may have brought the last chip meanwhile. Then the character can be called. */
  private canAdd() {
    if (this.isOpen && this.hasAll) this.open();
    return this.isOpen && !this.hasAll;
  }

  /** A chip is paid for. The player gets it even if the box or the panel has been closed meanwhile. */
  private addChip() {
    if (!registry.mgrCollect.giveChipOfRole(this.terms.role)) return false;
    const { panel } = this;
    if (!this.end() || panel.isClosing) return true;
    this.showButtons({});
    const place = this.places[Math.min(this.chipCount, this.places.length) - 1]!;
    const flying = panel.spriteChipAdd;
    Object.assign(flying, PROP.SCALE_ALPHA0, { x: 0, y: -100, visible: true });
    tween(flying)
      .to(1, { scaleX: 3, scaleY: 3, alpha: 1 }, OPTION.BACK_OUT)
      .delay(0.3)
      .to(1, { x: place.x, y: place.y, scaleX: 0.9, scaleY: 0.9 })
      .hide()
      .call(() => {
        if (panel.isDisposed) return;
        place.visible = true;
        panel.addEffect(LIGHT).play(panel.node2Camera(place), 1, 0.5);
        this.showResult();
      })
      .start();
    return true;
  }

  /** Ends the offer, and returns whether it was still open. */
  private end() {
    const wasOpen = this.isOpen;
    this.isOpen = false;
    if (wasOpen) endChipOffer(this.terms.role);
    return wasOpen;
  }

  /** Asks whether to call the character. */
  askForContract() {
    const { panel } = this;
    panel.buttonContract.interactable = false;
    const agree = () => {
      if (!panel.isClosing) this.call();
    };
    const cancel = () => {
      panel.buttonContract.interactable = true;
    };
    askBeforeContract(this.terms.role, agree, cancel);
  }

  /** The player has closed the box. */
  dispose() {
    this.end();
    this.ad.dispose();
  }
}
