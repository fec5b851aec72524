import type { ItemInfo } from '../../contracts/shared';
import { GameUtility } from '../../core/tools/GameUtility';
import type { Sprite } from '../../platform';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { placeRefusal } from '../../services/ads/placeRefusal';
import { PACK_AD } from '../../services/pay/packs';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { playBreathe } from '../../ui/effects/loops';
import { showOnly } from '../../ui/helper/showOnly';
import { mgrAlert } from '../mgrAlert';

/** The place of the gifts in the online parameter that hides the ad's mark. */
const AD_FLAG_SLOT = 0;
/** Half the distance between the button that refuses and the one that plays the ad. */
const BUTTON_X = 80;
/** The height that one offer takes in the dialog. */
const OFFER_HEIGHT = 280;

const NODES = {
  cc_bg: 'Box',
  cc_superNode: 'Sprite',
  cc_superCount: 'Label',
  cc_buttonSuper: 'UIButton',
  cc_superPrice: 'Label',
  cc_freeNode: 'Sprite',
  cc_freeCount: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonFree: 'UIButton',
  cc_spriteButtonFreeAdFlag: 'Sprite',
} as const;

/** What the coin gift and the diamond gift share: the pack that an ad gives. */
export abstract class PanelGiftBase extends withNodes(PanelBase, NODES) {
  /** The word that tells this gift's ad from the other gift's. */
  protected abstract readonly adParams: 'coin' | 'diamond';
  private ad: AskedAd<typeof PACK_AD> | null = null;

  protected offerForAd(gift: ItemInfo, reason: number) {
    mgrAdv.statisVideoShow(PACK_AD);
    // Without the mark, the button's text centres itself.
    mgrAdv.setAdFlag(this.spriteButtonFreeAdFlag, AD_FLAG_SLOT);
    this.freeCount.text = `*${GameUtility.convertCoinString(gift.count)}`;
    placeRefusal(this.buttonCancel, this.buttonFree, { aside: BUTTON_X });
    playBreathe(this.buttonFree.node);
    this.ad = this.own(
      new AskedAd(PACK_AD, () => {
        this.close();
        mgrAlert.addAndAlert(gift, reason);
      }),
    );
  }

  /** Hides the other offer, and shrinks the dialog to fit this one. */
  protected showOnly(offer: Sprite) {
    showOnly([this.superNode, this.freeNode], offer);
    offer.y = 0;
    this.bg.height -= OFFER_HEIGHT;
  }

  on_click_buttonFree() {
    this.ad?.play(this.adParams);
  }
  on_click_buttonCancel() {
    this.close();
  }
}
