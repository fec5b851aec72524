/*
 * Offers two ways to get a ticket for the wheel: the quests, or an ad that gives one at once.
 * Either way closes this panel when it succeeds, and each choice is counted in the statistics.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { ROOM_ITEM } from '../../../tables/dress-up-room';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const BANNER_SLOT = 8;
const TICKET_AD = 'get_dress_up_room_lottery_ticket';
/** Statistics event: the player chooses a source. */
const CHOSEN = 28017;
/**
 * These numbers go along with the event and tell the two choices apart.
 */
const SOURCE = { quests: 1, ad: 2 };

const NODES = {
  cc_bg: 'Box',
  cc_nodeSouceAd: 'Sprite',
  cc_buttonGoQuest: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
} as const;

/** Shows where to get tickets for the wheel of the doll's room. */
export class PanelDressUpRoomLotteryTicketSource extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * The ticket is given in this callback and not on the tap, so a tap alone brings nothing. The
   * panel closes here too, and stays open until then.
   */
  private readonly ticketAd = this.own(
    new AskedAd(TICKET_AD, () => {
      mgrAlert.addAndAlert({ itemId: ROOM_ITEM.ticket, count: 1 });
      this.close();
    }),
  );

  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    // The part with the ad is shown only when there is one to offer. The quests remain in either
    // case.
    this.nodeSouceAd.visible = mgrAdv.offer(TICKET_AD);
  }
  on_click_buttonGoQuest() {
    GameStatistics.statisCommonEvent(CHOSEN, SOURCE.quests);
    this.closeWith(() => mgrAlert.openPanelLoading('PanelQuest'));
  }
  on_click_buttonAdvGet() {
    // Counts the tap, whether or not the ad then brings a ticket.
    GameStatistics.statisCommonEvent(CHOSEN, SOURCE.ad);
    this.ticketAd.play();
  }
}
