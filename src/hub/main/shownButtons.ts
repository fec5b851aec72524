/** Decides which buttons are visible, by the channel and the online parameters. */
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { THANKS, wasThanked } from '../../services/offers/gifts';
import { PanelFind } from '../../services/offers/PanelFind';
import { hotActivities, newestOf } from '../game/hotActivities';
import { mgrGame } from '../game/mgrGame';
import type { HubView, NodeName } from './HubView';

const { cop } = db;
const isOn = (name: string) => mgrSdk.getSubCop(name) !== 0;

const RULES = {
  s4399: () => cop.is4399Watermark,
  nodeButtonFind: () => cop.isSupportFindMinigames && PanelFind.hasGuide,
  nodeMoreGame: () => isOn('b_more_game_list'),
  nodeButtonJumpGame: () => isOn('b_more_game_jili'),
  nodeButtonCvMoreGame: () => cop.isCVMoreGame,
  nodeButtonKefu: () => cop.s_kefu_text !== '',
  nodeButtonInstall: () => cop.isSupportInstallShortcut && !mgrSdk.isInstallShortcut,
  nodeButtonMoreWonderful: () => cop.isJumpLeisureEnabled,
  nodeMoreGameBox: () => cop.isSupportChannelMoreGameBox && isOn('b_more_game_box'),
  nodeSubscribe: () => mgrGame.isSupportSubscribe,
  nodeButtonLaunchReward: () => cop.isSupportLaunchReward,
  nodeButtonShareReward: () =>
    cop.isShareEnabled && isOn('b_share_reward') && !registry.mgrShareReward.isAllRewardReceived(),
  nodeButtonFeedSubscribe: () => cop.isSupportChannelFeedSubscribe,
  nodeButtonChannelMoreGame: () => cop.isSupportChannelMoreGame,
  nodeButtonFollow: () => cop.isSupportFollowOfficialAccount && cop.b_open_follow === 1,
  nodeTheater: () => cop.b_open_theater === 1,
  nodeGridAdNode: () => cop.isSupportGridAd,
  nodeButtonCompenstateKS: () => cop.b_open_compensate === 1 && !registry.mgrCompensate.isAllUnclockId(),
} as const satisfies Partial<Record<NodeName, () => boolean>>;

export type OptionalNode = keyof typeof RULES;

/** Shows or hides these optional nodes, or all of them. */
export function refreshButtons(hub: HubView, names = Object.keys(RULES) as readonly OptionalNode[]) {
  for (const name of names) hub[name].visible = RULES[name]();
}

/** Hides the red dot when the present for following the game's account was given. */
export function refreshFollowTip(hub: HubView) {
  if (wasThanked(THANKS.following)) hub.tipButtonFollow.visible = false;
}

export function refreshPrivacyText(hub: HubView) {
  hub.labelAdvanced.text = mgrSdk.h5_channel === 'qq' ? '用户与隐私' : '隐私政策';
  hub.buttonAdvanced.node.visible = !!cop.b_advanced_setting_main;
}

/** Gives the button for activities the picture of the newest one in this edition. Without any there is no button. */
export function refreshActivityIcon(hub: HubView) {
  const newest = newestOf(hotActivities());
  hub.spriteHotActivity.skin = newest?.panelMainIcon ?? '';
  hub.buttonHotActivity.node.visible = newest !== undefined;
}
