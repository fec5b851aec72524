import type { Game } from './Game';
import { finishTutorial, listOf, switchedOn } from './services';
import { wildTaps } from './wildTaps';

/** The channel switches on everything that it has. */
function prepare(game: Game) {
  finishTutorial(game);
  game.playtest.setParameters({
    some_function: switchedOn(
      'b_cdkey_enabled',
      'b_more_game_list',
      'b_more_game_jili',
      'b_more_game_icon',
      'b_more_game_banner',
    ),
    more_game_banner_switch: listOf(7, 1),
    jump_icon_switch: listOf(10, 1),
    jump_banner_switch: listOf(28, 1),
    ad_banner_ratios: listOf(134, 100),
    ad_interstitial_ratios: listOf(3, 100),
    b_open_follow: 1,
    b_show_follow_kuaishou: 1,
    b_follow_full_screen: 1,
    b_follow_finger: 1,
  });
}

const PANELS = [
  'PanelFollow',
  'PanelSubscribe',
  'PaneOpenUrlReward',
  'PanelFeedSubscribe',
  'PanelInvite',
  'PanelInstall',
  'PanelFind',
  'PanelMoreGame',
  'PanelTryGame',
  'PanelJumpOherDialog',
] as const;

for (const panel of PANELS) wildTaps(panel, { moves: 30, prepare });
