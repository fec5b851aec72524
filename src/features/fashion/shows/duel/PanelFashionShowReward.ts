import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { iconOf } from '../../../../data/tables/items';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { countGift } from './gifts';
import { SPECIAL_AD } from './payDuel';

/** Statistics event of this dialog. Its value says what happens. */
const DIALOG = 34008;
const HAPPENS = { opens: 0, refuses: 1, asksForAd: 2 };
const BANNER_SLOT = 18;

const NODES = {
  cc_bg: 'Box',
  cc_spritePartReward: 'Sprite',
  cc_buttonGiveUp: 'UIButton',
  cc_buttonPartRewardAd: 'UIButton',
} as const;

/** After a duel, a special gift for an ad. */
export class PanelFashionShowReward extends withNodes(PanelBase<PanelContexts['PanelFashionShowReward']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly ad = this.own(new AskedAd(SPECIAL_AD, () => this.giveReward()));

  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    const [first] = this.context.dropRewards;
    this.spritePartReward.loadImage(iconOf(first?.itemId));
    GameStatistics.statisCommonEvent(DIALOG, HAPPENS.opens);
  }
  private giveReward() {
    const { dropRewards } = this.context;
    mgrAlert.addAndAlertItems(dropRewards);
    countGift(dropRewards[0]);
    this.close();
  }

  on_click_buttonGiveUp() {
    this.closeWith(() => GameStatistics.statisCommonEvent(DIALOG, HAPPENS.refuses));
  }
  on_click_buttonPartRewardAd() {
    GameStatistics.statisCommonEvent(DIALOG, HAPPENS.asksForAd);
    this.ad.play();
  }
}
