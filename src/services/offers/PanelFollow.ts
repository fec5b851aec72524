import { _G } from '../../core/_G';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { withNodes } from '../../ui/base/withNodes';
import { ACCOUNT, FOLLOW_STATE } from '../channel/codes';
import { mgrSdk } from '../channel/mgrSdk';
import { pointAt } from '../pointAt';
import { giveThanks, THANKS, wasThanked } from './gifts';
import { showAfter } from './showAfter';
import { ThanksOffer } from './ThanksOffer';

/** Statistics events: the gifts are given, the panel is shown, and a button to follow is pressed. */
const EVENT = { rewarded: 9001, shown: 9002, pressed: 9003 };
/** Two buttons stand this far left and right of the middle. */
const BUTTON_X = 110;

const NODES = {
  cc_buttonFollow1: 'UIButton',
  cc_buttonFullScreen: 'UIButton',
  cc_buttonFollowKuaiShou: 'UIButton',
  cc_buttonFollow: 'UIButton',
  cc_labelFollow: 'Label',
  cc_buttonThank: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

const isNotFollowing = () => mgrSdk.followState === FOLLOW_STATE.notFollowing;

/** Offers gifts for following the game's account in the channel. */
export class PanelFollow extends withNodes(ThanksOffer, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    this.showThanksGifts();
    this.showButtons();
    this.showCaption();
    this.registerMsg({ SDK_FOLLOW_OFFICIAL_ACCOUNT_SUC: () => this.onFollowed() });
    GameStatistics.statisCommonEvent(EVENT.shown);
  }
  private showButtons() {
    const { cop } = db;
    const hasSecondAccount = cop.b_show_follow_kuaishou === 1;
    this.buttonFollowKuaiShou.node.visible = hasSecondAccount;
    this.buttonFollowKuaiShou.node.x = -BUTTON_X;
    this.buttonFollow.node.x = hasSecondAccount ? BUTTON_X : 0;
    this.buttonClose.node.visible = cop.b_show_follow_close === 1;
    this.buttonFullScreen.node.visible = cop.b_follow_full_screen === 1;
    showAfter(cop.follow_close_delay_time, this.buttonThank.node);
    if (cop.b_follow_finger && isNotFollowing()) pointAt(this, this.buttonFollow.node);
  }
  private showCaption() {
    this.labelFollow.text = wasThanked(THANKS.following) ? '已领取' : '关注领取';
  }

  private onFollowed() {
    this.showCaption();
    if (!wasThanked(THANKS.following)) {
      GameStatistics.statisCommonEvent(EVENT.rewarded, 1);
      giveThanks(THANKS.following);
      _G.sendMsg('FOLLOW_TIP_UPDATE', '已领关注奖励');
    }
    this.close();
  }

  on_click_buttonFollow() {
    GameStatistics.statisCommonEvent(EVENT.pressed);
    mgrSdk.followOfficialAccount(ACCOUNT.main);
  }
  on_click_buttonFollow1() {
    this.on_click_buttonFollow();
  }
  on_click_buttonFullScreen() {
    this.on_click_buttonFollow();
  }
  /** The second account brings no gifts. */
  on_click_buttonFollowKuaiShou() {
    mgrSdk.followOfficialAccount(ACCOUNT.second);
  }
  on_click_buttonThank() {
    this.close();
  }
}
