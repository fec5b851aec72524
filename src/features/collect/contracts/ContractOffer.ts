import type { AdPoint } from '../../../contracts/ads';
import type { ContractIdx } from '../../../contracts/rows';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import type { PanelBase } from '../../../ui/base/PanelBase';
import type { UIButton } from '../../../ui/components/UIButton';

interface Terms {
  /** The page with the offer. */
  readonly page: PanelBase;
  readonly role: ContractIdx;
  readonly adPoint: AdPoint;
  readonly diamonds: number;
  /** Holds the two buttons. It is visible until the contract is made. */
  readonly node: Sprite;
  readonly buyButton: UIButton;
  readonly adButton: UIButton;
  /** Runs when the contract is paid for, as soon as the player is on the page. */
  readonly begin: (way: 'bought' | 'watched') => void;
}

/** Offers a character's contract for diamonds or an ad. It can only be paid once. */
export class ContractOffer {
  private readonly ad: AskedAd<AdPoint>;

  constructor(private readonly terms: Terms) {
    this.ad = new AskedAd(terms.adPoint, () => !this.isMade && this.take('watched'));
  }
  /** An ad that the player asked for on an earlier visit may bring the character while the offer is shown. */
  private get isMade() {
    return mgrGame.isContractUnlock(this.terms.role);
  }

  /** Shows the offer, unless the player already has the character. */
  refresh() {
    const { adPoint, node, adButton } = this.terms;
    node.visible = !this.isMade;
    if (node.visible) adButton.node.visible = mgrAdv.offer(adPoint);
  }
  buy() {
    if (this.isMade || mgrAlert.pay(CURRENCY.diamond, this.terms.diamonds)) this.take('bought');
  }
  watch() {
    if (this.isMade) this.take('watched');
    else this.ad.play();
  }
  private take(way: 'bought' | 'watched') {
    const { page, role, buyButton, adButton, begin } = this.terms;
    buyButton.interactable = false;
    adButton.interactable = false;
    // The character is paid for, even if the player leaves before the ceremony.
    mgrGame.contractUnlock(role);
    whenInFront(page, () => begin(way));
  }

  /** The panel is closing. */
  dispose() {
    this.ad.dispose();
  }
}
