/** What the channel says about itself when the game starts. */
import type { OtherGame } from '../../contracts/messages';
import type { OnlineParameters } from '../../contracts/online';
import { safeParseInt } from '../../core/tools/texts';
import { db } from '../../data/tables/db';
import { host } from '../../platform';
import type { mgrSdk } from './mgrSdk';

/** These flags say what the channel can do. Missing ones are off. */
const FLAGS = [
  'isAbout',
  'isThirdExit',
  'isShareEnabled',
  'isPayEnabled',
  'isCVMoreGame',
  'isUseSdkRank',
  'isWebView',
  'isShowUrlAdIcon',
  'isSupportRecordShare',
  'isSupportInstallShortcut',
  'isSupportFindMinigames',
  'isSupportRecommendationBtn',
  'is4399Watermark',
  'isJumpLeisureEnabled',
  'isSupportFollowOfficialAccount',
  'isSupportFavoriteGuide',
  'isSupportVideoRank',
  'isSupportSubscribe',
  'isSupportChannelMoreGameBox',
  'isSupportGridAd',
  'isSupportOpenUrl',
  'isSupportLaunchReward',
  'isSupportUserCloudStorage',
] as const satisfies readonly (keyof OnlineParameters)[];

/** If these flags are missing in the channel's result, online parameters cannot switch them on either. */
const FLAGS_AS_TOLD = [
  'isSupportChannelFeedSubscribe',
  'isLaunchGameFromChannelFeed',
  'isSupportChannelMoreGame',
] as const satisfies readonly (keyof OnlineParameters)[];

type Flag = (typeof FLAGS | typeof FLAGS_AS_TOLD)[number];

export interface ChannelResult extends Partial<Record<Flag, boolean>> {
  readonly appName?: string;
  readonly uuid?: string;
  readonly packageVersion?: string;
  readonly cvsdkVersion?: string;
  readonly channelUserId?: string;
  readonly copChannelId?: string;
  readonly appIdOrPkgName?: string;
  readonly findMinigamesImageUrl?: string;
  readonly channelFeedGameChannel?: unknown;
  readonly payInfo?: Readonly<Record<string, unknown>>;
  readonly jumpInfo?: readonly OtherGame[];
  readonly pop_review_ratio?: number | string;
  /** The online parameters, as JSON. They may override the flags. */
  readonly copInfo: string;
}

/** On this channel errors are printed as warnings, for the rest of the run. */
const CHANNEL_WITHOUT_ERRORS = 'vivo';

export function takeChannelResult(sdk: typeof mgrSdk, result: ChannelResult) {
  for (const flag of FLAGS) db.cop[flag] = !!result[flag];
  for (const flag of FLAGS_AS_TOLD) db.cop[flag] = result[flag] as boolean;
  db.cop.pop_review_ratio = safeParseInt(result.pop_review_ratio, 0);

  if (result.appName) sdk.h5_channel = result.appName.toLowerCase();
  if (sdk.h5_channel === CHANNEL_WITHOUT_ERRORS) host.console.error = (...values) => host.console.warn(...values);

  sdk.payInfo = result.payInfo ?? {};
  sdk._testJumpInfo = result.jumpInfo ?? [];
  sdk.findmeImageUrl = result.findMinigamesImageUrl ?? '';
  sdk.channelFeedGameChannel = result.channelFeedGameChannel;
  sdk.uuid = result.uuid ?? '0';
  sdk.packageVersion = result.packageVersion ?? '0';
  sdk.cvsdkVersion = result.cvsdkVersion ?? '0';
  sdk.channelUserId = result.channelUserId ?? '';
  sdk.copChannelId = result.copChannelId ?? '';
  sdk.appIdOrPkgName = result.appIdOrPkgName ?? '';

  sdk.hotfixCop_V6(result.copInfo);
  sdk.isChnResult = true;
}
