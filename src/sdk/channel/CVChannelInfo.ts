import { DEFAULT_REFERANCE_BANNER_HEIGHT } from '../CVConst';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import type { PayPoint } from '../settings/channelSettings';
import { maskCredentials } from '../settings/credentials';
import type { SdkSettings } from '../settings/settings';
import { Preparation } from '../tools/Preparation';

/** Another game that the channel advertises. */
export interface JumpEntry {
  readonly index: string;
  readonly id?: string;
  /** The address of its picture. */
  readonly url: string;
  /** The reward for a visit. */
  readonly rewards?: readonly (readonly [item: number, count: number])[];
  readonly appName?: string;
  bReceived?: boolean;
}

/** What the game is told about the channel, with the values before the channel's module has set them. */
const UNKNOWN_CHANNEL = {
  appName: '',
  uuid: '',
  channelUserId: '',
  copChannelId: '',
  cdkChannelId: '',
  appIdOrPkgName: '',
  packageVersion: '',
  cvsdkVersion: '',
  sdcardPath: '',
  gameLanguage: '',
  cardType: 0,
  isNewUser: true,
  loginDays: 0,
  findMinigamesImageUrl: '',
  /** The height of a banner on the stage. */
  referenceBannerHeight: DEFAULT_REFERANCE_BANNER_HEIGHT,
  payInfo: {} as Readonly<Record<string, PayPoint>>,

  is4399Watermark: false,
  isAbout: false,
  isThirdExit: false,
  isMoreGame: false,
  isCVMoreGame: false,
  isPayEnabled: false,
  isShareEnabled: false,
  isUseSdkRank: false,
  isShowUrlAdIcon: false,
  isJumpLeisureEnabled: false,
  isSupportClipboardData: false,
  isSupportContentSecurityCheck: false,
  isSupportChannelBlockAd: false,
  isSupportChannelMoreGameBox: false,
  isSupportFavoriteGuide: false,
  isSupportFindMinigames: false,
  isSupportFollowOfficialAccount: false,
  isSupportGridAd: false,
  isSupportInstallShortcut: false,
  isSupportJumpInfoVideoType: false,
  isSupportJumpList: false,
  isSupportOpenUrl: false,
  isSupportPasterAdv: false,
  isSupportRecommendationBtn: false,
  isSupportRecordShare: false,
  isSupportSubscribe: false,
  isSupportVibrate: true,
  isSupportVideoRank: false,
};
type Facts = typeof UNKNOWN_CHANNEL;

/** These settings switch an ability off if they are 0. */
const SWITCHES = {
  isJumpLeisureEnabled: 'i_sdk_moreWonderful_mode',
  isSupportInstallShortcut: 'i_sdk_installShortcut_mode',
  isSupportRecommendationBtn: 'i_sdk_moregame_mode',
  isSupportJumpList: 'i_sdk_jumplist_mode',
  isSupportVibrate: 'i_sdk_phone_vibrate',
  isSupportOpenUrl: 'i_sdk_support_open_url',
  isSupportRecordShare: 'i_sdk_support_record_share',
} as const satisfies Partial<Record<keyof Facts, keyof SdkSettings>>;

/** What the SDK knows about the channel. The channel's module fills it in, and the game gets it when it is complete. */
export class CVChannelInfo {
  channelName = 'default';
  _sdkUserId = '';
  /** The online parameters, as JSON. */
  copInfo = '{}';
  jumpInfo: readonly JumpEntry[] = [];
  readonly facts: Facts = { ...UNKNOWN_CHANNEL };
  /** Facts about the device that only the statistics get. */
  readonly device = { equipmentModel: '', platformVersionMessage: '', osVersionMessage: '' };
  /**
   * These abilities are known only inside the SDK. The game learns from its online parameters whether there is cloud
   * storage.
   * @public For the modules of channels.
   */
  isSupportColorSign = false;
  isSupportUserCloudStorage = false;

  /** What is still missing before the record is complete. */
  readonly preparation = new Preparation();

  /** Returns the data of "/c/channelInfoResult". What the settings switch off here stays off. */
  toResponseData() {
    const config = CVConfig.getConfig();
    const { facts } = this;
    facts.referenceBannerHeight = config.i_sdk_adv_reference_banner_height ?? facts.referenceBannerHeight;
    for (const [ability, setting] of Object.entries(SWITCHES) as [keyof typeof SWITCHES, keyof SdkSettings][]) {
      facts[ability] &&= config[setting] !== 0;
    }
    return {
      ...facts,
      appName: facts.appName.toLowerCase(),
      copInfo: this.copInfo,
      jumpInfo: this.jumpInfo
        .filter(isComplete)
        .map(({ index, url, rewards = [], bReceived = false, appName = '' }) => ({
          index,
          url,
          rewards,
          bReceived,
          appName,
        })),
      customerServiceInfo: config.t_customer_service_info,
    };
  }

  /** Returns the data for the first screens, which do not wait for the rest. */
  toBaseChannelInfoData() {
    const config = CVConfig.getConfig();
    CVSDK.console.log('config', maskCredentials(config));
    return {
      gameName: config.s_game_name,
      gameLanguage: this.facts.gameLanguage,
      channelName: this.channelName,
      appName: this.facts.appName,
      isShowLicenceInfo: config.i_sdk_licence_info_mode === 1,
      licenceInfo: config.s_sdk_licence_info.replaceAll('/n', '\\n'),
      isShowAgeLevelInfo: config.i_sdk_age_level_info_mode !== 0,
      ageLevelInfo: config.s_sdk_age_level_info || undefined,
      isStartGameByTouch: config.i_sdk_start_game_by_touch === 1,
    };
  }
}

function isComplete(entry: JumpEntry) {
  if (entry.index && entry.url) return true;
  CVSDK.console.warn('CVChannelInfo.toResponseData jump data error!', entry);
  return false;
}
