/**
 * The table of all commands and their data. Names with "/c/" are sent between game and SDK as JSON; names with "/sdk/"
 * never leave the SDK. An answer has the `code` 1 for success and 0 for failure, as a number or as text.
 */
import type { AD_KINDS, AdKind } from '../ads/adKinds';
import type { CVAdvItem } from '../ads/CVAdvItem';
import type { CheckerItem } from '../checker/items';
import type { Row } from '../statistics/Uploader';

type NoData = Readonly<Record<string, unknown>>;

/** A request with a note from the game, which comes back unchanged in the answer. */
export interface Noted {
  readonly userData?: unknown;
}

/** A position in shares of the stage, counted from its bottom left corner, with a size in pixels. */
export interface StagePlace {
  readonly x: number;
  readonly y: number;
  readonly width?: number;
  readonly height?: number;
}

/** A position in page pixels, counted from the top left corner. */
interface PagePlace {
  readonly left: number;
  readonly top: number;
}

export interface AdvRequest {
  readonly advId: string;
  readonly userData?: string;
  /** The name of the ad in the statistics. */
  readonly tag?: string;
  /** Only icon ads have a position and a type. */
  readonly style?: StagePlace;
  readonly type?: string;
}

interface AdRequests {
  '/c/openAdv': AdvRequest;
  '/c/closeAdv': AdvRequest;
  '/c/clickNativeAdv': AdvRequest;
  '/c/closeNativeAdv': AdvRequest & { readonly closeType?: number };
  '/c/openGridAd': Noted & { readonly style?: StagePlace; readonly type?: string };
  '/c/closeGridAd': Noted & { readonly type?: string };
}

interface GoodsRequests {
  '/c/openPay': Noted & { readonly payId: string };
  '/c/useCdkey': {
    readonly userId: string;
    readonly cdkStr: string;
    readonly channelId: string;
    readonly requestId: string;
  };
}

interface ShareRequests {
  '/c/openShare': Noted & {
    readonly title?: string;
    readonly content?: string;
    readonly imagePath?: string;
    readonly url?: string;
  };
  '/c/recorderGameVideo': {
    readonly action: string;
    readonly type?: string;
    readonly isRecordVoice?: boolean;
    readonly durationTime?: number;
  };
  '/c/shareGameVideo': Noted & { readonly videoTag?: string };
  '/c/jumpToVideoView': Noted & { readonly videoId?: string };
}

interface PlayerRequests {
  '/c/userLogin': Noted;
  '/c/userLoginReport': Noted;
  '/c/userIsLogin': NoData;
  '/c/loginOut': NoData;
  '/c/getUserInfoMsg': Noted & { readonly style?: StagePlace };
  '/c/openUserInfoAccreditButton': Noted & { readonly style?: StagePlace };
  '/c/closeUserInfoAccreditButton': NoData;
  /** Here `userData` is the text to save. */
  '/c/saveUserData': { readonly userData?: string };
  '/c/getUserData': NoData;
  '/c/setUserCloudStorage': Noted & { readonly data?: string; readonly immediately?: number };
  '/c/getUserCloudStorage': Noted;
  '/c/addGameToMyFavorite': Noted & { readonly typeId?: number; readonly content?: string };
  '/c/installShortcut': Noted;
  '/c/getShortcutState': Noted;
  '/c/followOfficialAccount': Noted & { readonly type?: number };
  '/c/getFollowOfficialAccountState': Noted & { readonly type?: number };
  '/c/addSubscribe': Noted & { readonly templateIds?: readonly string[]; readonly isNotFromClick?: boolean };
  '/c/navigateLaunchRewardScene': NoData;
}

interface RankPage extends Noted {
  readonly rankId?: string;
  /** True requests the list of the previous period. */
  readonly isLast?: boolean;
}

interface RankRequests {
  '/c/getRankData': {
    readonly dataNum?: number;
    readonly rankName?: string;
    readonly order?: number;
    readonly rankType?: number;
    readonly videoTag?: string;
  };
  '/c/saveRankData': {
    readonly startTime?: number;
    readonly endTime?: number;
    readonly rankName?: string;
    readonly score?: number;
    readonly order?: number;
  };
  '/c/getUserNumInRank': Noted & { readonly rankIds?: readonly string[] };
  '/c/getUserInfoByIdInRank': RankPage & { readonly uid?: string };
  '/c/getUserInfoListByRankId': RankPage & { readonly rangeIds?: readonly number[] };
  '/c/reportUserInfoInRank': Noted & {
    readonly rankId?: string;
    readonly userInfo?: { readonly uid?: string; readonly score?: number };
  };
  '/c/modifyScoreByArray': Noted & {
    readonly info?: {
      readonly rankid?: string;
      readonly uids?: readonly string[];
      readonly scores?: readonly number[];
    };
  };
}

interface OtherGameRequests {
  '/c/openJump': Noted & { readonly type: string; readonly count?: number; readonly gameIndex?: string | number };
  '/c/jumpOtherGame': Noted & { readonly gameIndex: string | number; readonly type: string };
  '/c/openRecommendation': { readonly typeId?: number; readonly style?: PagePlace };
  '/c/closeRecommendation': NoData;
  '/c/jumpLeisureSubject': Noted;
  '/c/openMoreGame': NoData;
  '/c/openCvMoreGame': NoData;
  '/c/openJf': NoData;
}

interface DeviceRequests {
  '/c/setClipboardData': Noted & { readonly clipboardData: string };
  '/c/getClipboardData': Noted;
  '/c/phoneVibrate': Noted & { readonly type?: string; readonly intensity?: string };
  '/c/callPhone': { readonly phoneNum: string };
  '/c/cvWebView': { readonly url: string };
  '/c/openUrl': Noted & { readonly url: string };
  '/c/exitGame': NoData;
}

interface SdkRequests {
  '/c/getBaseChannelInfo': NoData;
  '/c/setVersion': NoData;
  '/c/openAdvancedSetting': NoData;
  /** Both contain the name of a statistics event, followed by its values. */
  '/c/postMegadata': readonly string[];
  '/c/megadataServer': readonly string[];
  /** Lets testers mark the areas that a channel covers with its own buttons. */
  '/c/showChannelMask': { readonly channel?: string };
  '/c/closeChannelMask': { readonly channel?: string };
  /** Lets testers choose how the demo channel decides. */
  '/c/setVuzirururDebugMode': { readonly debugMode: number };
}

/** Only native channels answer these; in a page nobody does. */
interface NativeRequests {
  '/c/createGameIcon': Noted & { readonly style?: unknown; readonly count?: number };
  '/c/gameIconHandler': Noted & { readonly type?: string };
  '/c/mpsdkAdHandler': { readonly type?: string; readonly dataMsg?: unknown };
  '/c/openChannelMoreGameBox': NoData;
  '/c/queryShare': NoData;
  '/c/openInviteComment': NoData;
  '/c/reportChannelFeedSceneLoaded': Noted;
  '/c/requestChannelFeedSubscribe': Noted & { readonly scene?: number };
  '/c/checkChannelFeedSubscribeStatus': Noted & { readonly scene?: number };
  '/c/showChannelMoreGame': { readonly type?: string; readonly style?: PagePlace };
  '/c/hideChannelMoreGame': NoData;
  /** The game answers "/c/changePatchInfo" with this. */
  '/c/changePatchInfoResult': { readonly code: number };
}

/** The requests of the game, each with its data. */
export interface Requests
  extends AdRequests,
    GoodsRequests,
    ShareRequests,
    PlayerRequests,
    RankRequests,
    OtherGameRequests,
    DeviceRequests,
    SdkRequests,
    NativeRequests {}
export type RequestName = keyof Requests;

/** These requests get no answer. */
type Unanswered =
  | '/c/exitGame'
  | '/c/openMoreGame'
  | '/c/openCvMoreGame'
  | '/c/openJf'
  | '/c/callPhone'
  | '/c/cvWebView'
  | '/c/openAdvancedSetting'
  | '/c/showChannelMask'
  | '/c/closeChannelMask'
  | '/c/setVuzirururDebugMode'
  | '/c/openInviteComment'
  | '/c/showChannelMoreGame'
  | '/c/hideChannelMoreGame'
  | '/c/changePatchInfoResult';

/** Usually an answer has the request's name plus "Result". These are the exceptions. */
interface OddlyAnswered {
  '/c/setVersion': '/c/channelInfoResult';
  '/c/openPay': '/c/payResult';
  '/c/openShare': '/c/shareResult';
  '/c/useCdkey': '/c/useCdkey';
  '/c/megadataServer': '/c/megadataServer';
  '/c/navigateLaunchRewardScene': '/c/launchRewardResult';
}

/** These may follow the first answer to a request. */
type SecondAnswer = '/c/openNativeAdvResult' | '/c/clickAdvResult' | '/c/jumpOtherGameRewardResult';

/** The game receives these without a request: from the SDK, its debugger or a native channel. */
type Notice =
  | '/c/copInfoResult'
  | '/c/jumpNewGuide'
  | '/c/cleanUpGameArchive'
  | '/c/showPointDebugInfo'
  | '/c/exitGame'
  | '/c/lifeCycle'
  | '/c/prePayResult'
  | '/c/appShareResult'
  | '/c/extraBonus'
  | '/c/advValidCountResult'
  | '/c/pauseSound'
  | '/c/resumeSound'
  | '/c/changePatchInfo'
  | '/c/onChannelMoreGameRewardResult';

/** The names of everything that the game may receive. */
export type ReplyName =
  | `${Exclude<RequestName, Unanswered | keyof OddlyAnswered>}Result`
  | OddlyAnswered[keyof OddlyAnswered]
  | SecondAnswer
  | Notice;

interface InnerCommands {
  '/sdk/initUserLogin': NoData;
  '/sdk/onGameStart': NoData;
  '/sdk/onGamePause': NoData;
  '/sdk/onGameResume': NoData;
  '/sdk/onCopChanged': NoData;

  '/sdk/getStorge': { readonly key: string };
  '/sdk/setStorge': { readonly key: string; readonly data: string };
  '/sdk/getClipboardData': { readonly finishCallback: (text: string | null) => void };
  '/sdk/setClipboardData': { readonly data: string; readonly finishCallback: (isStored: boolean) => void };
  '/sdk/isSupportClipboard': NoData;

  '/sdk/collectionModuleCheckerConfig': NoData;
  '/sdk/collectionModuleCheckerMoreGameAbTestConfig': NoData;
  /** The time is in seconds since 1970. */
  '/sdk/touchScreenEnd': { readonly lastTouchScreenEnd: number };

  /** A channel with its own statistics receives each row and each event. */
  '/sdk/cvsdkMegadataUpload': { readonly parameter: Row };
  '/sdk/channelMegadataPost': readonly string[];

  '/sdk/closeNativeAdv': { readonly advItem: CVAdvItem; readonly closeType: number | undefined };
  '/sdk/clickNativeAdv': CVAdvItem;
}

type AdName = (typeof AD_KINDS)[AdKind]['inCommands'];

/** The ad manager sends these to the modules that show the ads of a real channel. */
type AdCommands = Record<`/sdk/${'prepareShow' | 'show' | 'close'}${AdName}Adv`, CVAdvItem>;

/** Everything that is sent on the SDK's bus. */
export interface Commands extends Requests, InnerCommands, AdCommands {}
export type Command = keyof Commands;

/** The commands that are questions, each with the type of its answer. */
interface ReturnValues {
  '/sdk/getStorge': string;
  '/sdk/isSupportClipboard': boolean;
  '/sdk/collectionModuleCheckerConfig': readonly CheckerItem[];
  '/sdk/collectionModuleCheckerMoreGameAbTestConfig': readonly CheckerItem[];
}
export type ReturnValue<Name extends Command> = Name extends keyof ReturnValues ? ReturnValues[Name] : never;
