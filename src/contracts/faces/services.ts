/** Ads, payment, sharing, recording, other games. */
import type { Label, Sprite, XY } from '../../platform';
import type { AdPoint, AdPoints } from '../ads';
import type { PanelName } from '../panels';
import type { ItemId } from '../rows';
import type { Done, ItemInfo } from '../shared';
import type { Manager, MsgHandler } from './core';
import type { PanelBase, ViewBase } from './ui';

/**
 * Ads by ad point. An ad button: `checkActive` decides whether it shows, `setAdFlag` marks it, `statisVideoShow` counts
 * it. On the tap `dispatchAdv` with `skipCheck`. The reward is given on `ADV_SHOW_SUC` with the same `advName`, and
 * nowhere else.
 */
export interface mgrAdv extends Manager {
  /** Could be offered: switched on, something left today. Asking changes nothing. */
  getActive(point: AdPoint): boolean;
  /** Also draws by the point's chance, and starts its pause: two calls in a row may differ. */
  checkActive(point: AdPoint, notWhileGuiding?: boolean): boolean;
  /** True when the channel was asked. `params` come back with the result. */
  dispatchAdv<Point extends AdPoint>(
    point: Point,
    params?: AdPoints[Point] | null,
    skipCheck?: boolean,
    showLoading?: boolean,
  ): boolean;
  /** Banners and grids. */
  closeAdv(point: AdPoint): void;
  statisVideoShow(point: AdPoint): void;
  /** The small mark of an ad. */
  setAdFlag(node: Sprite): void;
  /** Per day; 10000 where there is no limit. */
  getMaxCount(point: AdPoint): number;
  getLeftCount(point: AdPoint): number;
  /** Starts the pause of its kind of ad anew; ends that of videos. */
  updateCdByType(point: AdPoint): void;
  resetVideoCd(): void;
  resetAllCount(): void;
  /** New online parameters are here. */
  hotfixCop(): void;
  /** The interstitial shown last, or ''. Panels clear it. */
  curShowInster: string;
  setNativeUi(interstitial: PanelName, loading: PanelName | null, banner: PanelName): void;
}

/** Banners and interstitials that belong to panels. */
export interface mgrBannerInt extends Manager {
  pauseBanner(panel: string): void;
  resumeBanner(panel: string): void;
}

/** Screen recordings of at least 15 seconds can be shared. */
export interface mgrVideoRecorder extends Manager {
  /** Starts afresh when one runs. */
  startRecordGameVideo(): void;
  stopRecordGameVideo(): void;
  /** 1 nothing to share, 2 records, 3 done. */
  readonly recordStatus: 1 | 2 | 3;
  canShare(): boolean;
  isRecording(): boolean;
  /** The player's own switch. */
  getUserOpenVideoRecord(): boolean;
  setUserOpenVideoRecord(on: boolean): void;
}

/** What the channel tells about the game. */
export interface ChannelInfo {
  gameName: string;
  gameLanguage: string;
  channelName: string;
  appName: string;
  isShowLicenceInfo: boolean;
  licenceInfo: string;
  isShowAgeLevelInfo: boolean;
  ageLevelInfo: string;
}

/** Requests to the channel. Their answers are messages. */
export interface mgrSdk {
  onload(): void;
  start(): void;
  setVersion(ignored?: unknown): void;
  /** The channel has answered and the online parameters are in. */
  readonly isChnResult: boolean;
  readonly h5_channel: string;
  readonly uuid: string;
  readonly channelUserId: string;
  readonly copChannelId: string;
  readonly appIdOrPkgName: string;
  /** The online parameters as text. */
  readonly COP_INFO: string;
  /** Undefined until it has come. */
  getBaseChannelInfo(): ChannelInfo | undefined;
  /** A switch inside a list of online parameters; 0 when there is none. */
  getSubCop(name: string): number;
  hotfixCop_V6(parameters: string): void;

  /** Adds it now, or as soon as the bag is there. */
  tryAddItem(itemId: ItemId, count: number, reason?: number): void;
  share(userData?: unknown): void;
  queryShare(): void;
  sendCDK(code: string): void;
  openReview(): void;
  openUrlApk(): void;
  sendAdvancedSetting(): void;
  /** 1 follows, 2 does not. */
  readonly followState: number;
  followOfficialAccount(type?: number): void;
  getFollowOfficialAccountState(type?: number): void;
  addSubscribe(templateIds: unknown, notFromClick?: boolean): void;
  addGameToMyFavorite(typeId?: number, content?: string): void;
  readonly isInstallShortcut: boolean;
  readonly isInstallShortcutHasPrompt: boolean;
  installShortcut(userData?: unknown): void;
  getShortcutState(userData?: unknown): void;
  navigateLaunchRewardScene(): void;
  reportChannelFeedSceneLoaded(userData?: unknown): void;
  getRankData(count: number, name: string, order: number, type: number, videoTag?: string): void;
  jumpToVideoView(videoId: string, userData?: unknown): void;
  openCvMoreGame(): void;
  openMoreWonderful(): void;
  opentChannelMoreGameBox(): void;
  showChannelMoreGame(type: number | string, left?: number, top?: number): void;
  closeCrossRecommend(): void;
  /** Developers: end the tutorial. */
  onJumpNewGuide(data?: unknown): void;
}

/** Goods of `pay_db`. */
export interface mPay {
  /** All goods of a group; those that can be bought now, in order. */
  getAllPays(group: number): string[];
  getPays(group: number): string[];
  getActive(payId: string): boolean;
  /** Takes the price, unless it is free, and gives the goods. */
  buyGoods(payId: string, done: (success: boolean, items?: ItemInfo[]) => void, reason?: number, free?: boolean): void;
}
/** One of the data models: `BaseFacade` makes it, then loads and starts all of them. */
export type mPayClass = new (handlers: MsgHandler) => mPay & Pick<Manager, 'onload' | 'start' | 'stopProcMsg'>;

export interface mgrInnerCdk extends Manager {
  /** Any gift code; those that the game does not know go to the channel. */
  receiveInnerCdk(code: string): void;
}

// Widgets. Dispose them with their panel.

/** A native ad inside a node; hidden until it has come. */
export interface WidgetNativeAdvClass {
  new (point: AdPoint, node: Sprite, loaded?: Done): { dispose(): void };
}

/** The channel's grid of ads, 140 x 200, while its panel is on top. */
export interface vGridAdNode extends Sprite {
  setshowGrid(show: boolean): void;
}
export interface vGridAdNodeClass {
  new (slot: number, panel: string): vGridAdNode;
}

/** A button that taps the native banner; shows only with it. */
export interface vbuttonAdBanner extends ViewBase {
  create(): void;
  setParentNode(parent: Sprite, slot: number, position?: XY): void;
}
export interface vbuttonAdBannerClass {
  new (): vbuttonAdBanner;
}

/** Other games: a strip at the side. */
export interface vJumpOtherDragLeftClass {
  new (options?: { height?: number }): ViewBase;
}
/** A strip at the bottom. Show and hide in pairs. */
export interface MoreGameBannerClass {
  setBannerVisible(show: boolean, slot?: number, offsetY?: number): void;
}
/** One icon, in place of the sprite. */
export interface MoreGameIconClass {
  new (sprite: Sprite): { dispose(): void };
}
export interface GameCross {
  create(node: Sprite, type: number): void;
  setVisible(visible: boolean): void;
  isEmpty(): boolean;
}

/** The share block of result screens. */
export interface ShareButton {
  /** 0 none, 1 plain, 2 the recording. */
  readonly shareMode: 0 | 1 | 2;
  dispose(): void;
}
export interface ShareButtonClass {
  new (options: {
    shareNode: Sprite;
    /** Its place in the online parameter `share_mode`. */
    copIdx: number;
    /** The player declines. */
    onClickClose?: Done;
    fullButton?: Sprite;
    buttonOK?: Sprite;
    buttonClose?: Sprite;
    /** For the pointing finger. */
    panel?: PanelBase;
    /** Says `desc` beside an offer to share, else `descWithoutShare`. */
    labelDesc?: Label;
    desc?: string;
    descWithoutShare?: string;
  }): ShareButton;
}

export interface ServiceFaces {
  mgrAdv: mgrAdv;
  mgrBannerInt: mgrBannerInt;
  mgrVideoRecorder: mgrVideoRecorder;
  mgrSdk: mgrSdk;
  mgrInnerCdk: mgrInnerCdk;
  mPay: mPayClass;
  WidgetNativeAdv: WidgetNativeAdvClass;
  vGridAdNode: vGridAdNodeClass;
  vbuttonAdBanner: vbuttonAdBannerClass;
  vbuttonAdBanner1: vbuttonAdBannerClass;
  vJumpOtherDragLeft: vJumpOtherDragLeftClass;
  MoreGameBanner: MoreGameBannerClass;
  MoreGameIcon: MoreGameIconClass;
  GameCross: GameCross;
  ShareButton: ShareButtonClass;
}
