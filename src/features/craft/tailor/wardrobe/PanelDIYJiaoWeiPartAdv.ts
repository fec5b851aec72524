/*
 * Offers a gift in return for an ad and records how the player responds. Building the UI reports
 * the offer as shown, and then either button reports its own answer. The ad's callback leads to
 * give, which draws the gift from a drop table and closes the panel; the item in the context only
 * decides the picture.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { GARMENT_DROPS } from '../../../../data/constants/garmentDrops';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { iconOf } from '../../../../data/tables/items';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const AD = 'diy_jiaowei_part';
/** Statistics event: what the player does with the offer. */
const OFFER = 20718;
const ANSWER = { shown: 0, watched: 1, refused: 2 };

const NODES = {
  cc_spritePart: 'Sprite',
  cc_buttonAdv: 'UIButton',
  cc_buttonCancel: 'UIButton',
} as const;

/** A customer thanks the player with a part of a suit, for an ad. No way leads here yet. */
export class PanelDIYJiaoWeiPartAdv extends withNodes(PanelBase<PanelContexts['PanelDIYJiaoWeiPartAdv']>, NODES) {
  private readonly ad = this.own(new AskedAd(AD, () => this.give()));

  override buildUi() {
    this.spritePart.loadImage(iconOf(this.context.itemId));
    mgrAdv.statisVideoShow(AD);
    GameStatistics.statisCommonEvent(OFFER, ANSWER.shown);
  }
  private give() {
    const gifts = models.mDrop.makeDrop(GARMENT_DROPS.nails);
    // An empty drop shows no gift window, but the panel closes all the same.
    if (gifts.length > 0) mgrAlert.addAndAlertItems(gifts);
    this.close();
  }

  on_click_buttonAdv() {
    // This is recorded at the tap, before the ad starts, so it counts acceptances and not finished
    // ads.
    GameStatistics.statisCommonEvent(OFFER, ANSWER.watched);
    this.ad.play();
  }
  on_click_buttonCancel() {
    this.closeWith(() => GameStatistics.statisCommonEvent(OFFER, ANSWER.refused));
  }
}
