/*
 * Offers a pack in return for an ad and reports each step of the offer. Opening the panel counts
 * it as shown, and either button then counts the answer. Declining closes the panel at once, while
 * accepting starts the ad, whose reward callback gives the pack and closes.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { FIRST_PACK } from '../constants';
import { mgrCard } from '../mgrCard';

const PACK_AD = 'free_draw_card';
/** Statistics event of the offer. */
const OFFER = 35001;
const STEP = { shown: 0, declined: 1, accepted: 2 } as const;

const NODES = { cc_buttonNo: 'UIButton', cc_buttonAd: 'UIButton' } as const;

/** Offers a pack for an ad. */
export class PanelCardAdDraw extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  adDrawCardId = FIRST_PACK;
  private readonly ad = this.own(new AskedAd(PACK_AD, () => this.givePack()));

  override buildUi() {
    GameStatistics.statisCommonEvent(OFFER, STEP.shown);
    mgrAdv.statisVideoShow(PACK_AD);
  }

  on_click_buttonNo() {
    GameStatistics.statisCommonEvent(OFFER, STEP.declined);
    this.close();
  }
  on_click_buttonAd() {
    // Counted before the ad plays, so this event tells of the choice, not of a reward.
    GameStatistics.statisCommonEvent(OFFER, STEP.accepted);
    this.ad.play();
  }
  private givePack() {
    // The id is read when the reward arrives; unless it was changed, this asks for one pack 2.
    mgrCard.getReward({ collectReward3: [this.adDrawCardId, 1] });
    this.close();
  }
}
