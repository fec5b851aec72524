import type { AdPoint } from '../../../../contracts/ads';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { ShownChipOffer } from '../../../../hub/chips/dueOffers';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { chipsOfPet, petInChips } from '../../chips';
import { mgrCollect } from '../../mgrCollect';
import { CHIP_NODES, showPetChips } from './shownChips';

/** What a chip costs in diamonds. */
const PRICE = 150;

const NODES = {
  ...CHIP_NODES,
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_buttonContract: 'UIButton',
  cc_nodeParticle: 'Sprite',
} as const;

/** How a chip was paid for. */
export type Got = 'free' | 'bought' | 'watched';

/** Offers one of the pet's four chips for diamonds or an ad. When all are there, a button leads to the pet. */
export abstract class PetChipPanel<Context> extends withNodes(PanelBase3D, NODES)<Context> {
  override panelStyle = PANEL_STYLE.overlay;

  /** Seconds until the new chip shows, while its effect plays. */
  protected abstract readonly revealsAfter: number;
  /** The offer of a chip after a game. */
  private readonly offer: ShownChipOffer | null;
  protected abstract playChipEffect(count: number): void;
  protected abstract report(count: number, how: Got): void;

  private readonly ad: AskedAd<AdPoint>;

  constructor(
    private readonly petId: number,
    private readonly adPoint: AdPoint,
    context: Context,
    /** Whether the player has come from a game that offers a chip. */
    protected readonly isReward: boolean,
  ) {
    super(context);
    this.ad = this.own(new AskedAd(adPoint, () => this.getReward('watched')));
    this.offer = isReward ? this.own(new ShownChipOffer(petInChips(petId).chipId!)) : null;
  }

  protected get count() {
    return chipsOfPet(this.petId)[0];
  }
  private get isFull() {
    return !mgrCollect.lacksChipsOfPet(this.petId);
  }
  override buildUi() {
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName }) => {
        if (advName !== this.adPoint || !this.isFull || !this.buttonAdvUnlock.node.visible) return;
        showPetChips(this, this.count);
        this.offerChip();
      },
    });
  }
  /**
   * Offers one more chip, and returns whether an ad can give it. If the player has all of them, the button to the pet
   * shows instead.
   */
  protected offerChip(): boolean {
    this.buttonBuyUnlock.node.visible = !this.isFull;
    this.buttonContract.node.visible = this.isFull;
    const hasAd = !this.isFull && mgrAdv.offer(this.adPoint);
    this.buttonAdvUnlock.node.visible = hasAd;
    return hasAd;
  }
  protected hidePrice() {
    this.buttonBuyUnlock.node.visible = false;
    this.buttonAdvUnlock.node.visible = false;
  }
  /** Gives one chip at most each time the panel is open. */
  protected getReward(how: Got) {
    if (!mgrCollect.giveChipOfPet(this.petId)) return false;
    this.offer?.dispose();
    const { count } = this;
    this.report(count, how);
    // The ad counts even if the panel has been closed meanwhile.
    if (this.isClosing) return true;
    this.hidePrice();
    this.playChipEffect(count);
    this.scheduleOnce(this.revealsAfter, () => {
      showPetChips(this, count);
      this.buttonContract.node.visible = this.isFull;
      this.buttonSure.node.visible = !this.isFull;
    });
    return true;
  }

  on_click_buttonBuyUnlock() {
    if (!this.isFull && mgrAlert.pay(CURRENCY.diamond, PRICE)) this.getReward('bought');
  }
  on_click_buttonAdvUnlock() {
    this.ad.play();
  }
}
