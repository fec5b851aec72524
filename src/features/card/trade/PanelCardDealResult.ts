import type { PanelContexts } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playEnding } from '../../../ui/effects/verdict';
import { mgrCard } from '../mgrCard';

/** Statistics events: a trade was made, or refused. The value of the second says what the player does then. */
const EVENT = { traded: 39008, refused: 39009 };
const WHEN_REFUSED = { left: 0, drawsCards: 1 };
const SHARE_SLOT = 43;
const BANNER_SLOT = 21;

const NODES = {
  cc_bg: 'Box',
  cc_nodeSuc: 'Sprite',
  cc_buttonSure: 'UIButton',
  cc_nodeFail: 'Sprite',
  cc_buttonCardDraw: 'UIButton',
} as const;

/** Says whether the cards were traded. */
export class PanelCardDealResult extends withNodes(PanelBase<PanelContexts['PanelCardDealResult']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const { bSuc } = this.context;
    playEnding(bSuc);
    this.nodeSuc.visible = bSuc;
    this.nodeFail.visible = !bSuc;
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
  }

  on_click_buttonSure() {
    GameStatistics.statisCommonEvent(EVENT.traded);
    this.leave();
  }
  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(EVENT.refused, WHEN_REFUSED.left);
    this.leave();
  }
  on_click_buttonCardDraw() {
    GameStatistics.statisCommonEvent(EVENT.refused, WHEN_REFUSED.drawsCards);
    // The trading page waits below the shop.
    this.leave(() => mgrAlert.openPanelLoading('PanelCardDraw'));
  }
  private leave(thenGo?: Done) {
    this.closeWith(() => {
      // The offer to share must outlive this dialog, so `mgrCard` owns it.
      mgrAlert.tryOpenShare(mgrCard, SHARE_SLOT, '快叫小伙伴们一起来交换卡牌吧！', '快去交换更多卡牌吧！');
      PanelDialogCat.tryOpenPanel(SHARE_SLOT);
      this.context.fOnCloseCall();
      thenGo?.();
    });
  }
}
