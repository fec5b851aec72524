import type { AdPoint, AdPoints } from '../../contracts/ads';
import type { AdResult, Messages, NativeAd } from '../../contracts/messages';
import type { PanelName } from '../../contracts/panels';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import type { ClassOf, Sprite } from '../../platform';
import { SDKBridge } from '../../sdk/bridge/SDKBridge';
import type { ReplyName } from '../../sdk/bus/commands';
import type { AdvRow } from '../../tables/ads';
import type { PanelBase } from '../../ui/base/PanelBase';
import { ANSWER_CODE, isEmpty, isSuccess } from '../channel/codes';
import { mgrSdk } from '../channel/mgrSdk';
import { readNote } from '../channel/readNote';
import { SAVED } from '../saved';
import { AdGate, rowOf } from './AdGate';
import { DebugBanner } from './DebugBanner';

type Row = Readonly<AdvRow>;

interface Answer {
  readonly code: number | string;
  readonly msg?: string;
  readonly userData?: string;
}

/** An ad pauses the sound under this name, so that other reasons to be silent stay as they are. */
const SILENCE = 'ad';
/** A video may load for half a minute and play for a minute. After that nobody waits for the channel any more. */
const ANSWER_SECONDS = 120;
const NO_ANSWER = '广告播放失败了，重新试试看吧！';
/** For a player without ads, each counts as watched after this time. */
const NO_ADS_SECONDS = 0.1;
/** The values of a video button's statistics event. */
const BUTTON_EVENT = { shown: 1, tapped: 2 } as const;
/** The channel is told who has closed a native ad. */
const CLOSED_BY = { game: 0, player: 1 } as const;

/**
 * Plays ads. A feature asks for the ad of its point and hears by message what became of it. For an ad button,
 * `offer` decides whether it shows, and `setAdFlag` marks it; a tap calls `dispatchAdv` with `skipCheck`. The reward is
 * given on `ADV_SHOW_SUC` with the same `advName`, and nowhere else.
 */
export class mgrAdv extends AdGate {
  /** The point of the interstitial that was shown last, or ''. A panel clears it when it closes that ad. */
  static curShowInster = '';
  /** The request of the banner that is open, or null. */
  static openBanner: AdResult | null = null;

  private static bSoundPaused = false;
  /** An ad that silences the game has a time limit here, by its point, until the channel answers. */
  private static readonly waits = new Map<string, Timer>();
  /** The ads that were asked for and not yet shown, by their words. A channel may say twice that one was shown. */
  private static readonly owed = new Set<string>();
  /** The last native ad of each point, for views that are still loading when it comes. */
  private static readonly nativeAds = new Map<string, Messages['NATIVE_ADV_LOADED']>();

  private static panelNativeAdv: PanelName | null = null;
  private static panelAdvLoading: ClassOf<PanelBase> | null = null;
  private static panelNativeBanner: PanelName | null = null;

  static override onload() {
    super.onload();
    const listen = (command: ReplyName, handle: (answer: Answer) => void) =>
      SDKBridge.registerCmd(command, (data) => handle((data ?? {}) as unknown as Answer));
    listen('/c/openAdvResult', (answer) => this.onOpenAdvResult(answer));
    listen('/c/openNativeAdvResult', (answer) =>
      this.onOpenNativeAdvResult(answer as Answer & { nativeData: NativeAd }),
    );
    listen('/c/clickNativeAdvResult', () => Logger.warn('这个消息好像没有作用'));
    listen('/c/clickAdvResult', ({ code, userData }) => {
      Logger.log('/c/clickAdvResult', code);
      if (isSuccess({ code })) _G.sendMsg('ADV_CLICK_SUC', readNote(userData) as AdResult);
    });
    SDKBridge.registerCmd('/c/advValidCountResult', (counts) => {
      if (!isEmpty(counts)) this.setKinds(counts);
      _G.sendMsg('SDK_COP_CHANGED');
    });
  }

  static setNativeUi(interstitial: PanelName, loading: ClassOf<PanelBase> | null, banner: PanelName) {
    this.panelNativeAdv = interstitial;
    this.panelAdvLoading = loading;
    this.panelNativeBanner = banner;
  }

  /** From now on all ads count as watched. */
  static setNoAds() {
    FileRecord.setData(SAVED.KEY_NO_ADS, true);
  }
  static isNoAds() {
    return FileRecord.getData(SAVED.KEY_NO_ADS);
  }

  // Ad buttons.

  /** Shows the small mark of an ad in the node. */
  static setAdFlag(node: Sprite) {
    node.loadImage(db.cop.ad_flag_style === 1 ? 'res/ui/btns/art_adv.png' : 'res/ui/btns/video.png');
  }
  /** Decides whether an ad is offered now, and counts an offer as shown. */
  static offer(point: AdPoint): boolean {
    const isOffered = this.checkActive(point);
    if (isOffered) this.statisVideoShow(point);
    return isOffered;
  }
  static statisVideoShow(point: AdPoint) {
    const tag = rowOf(point)?.tag;
    if (tag) GameStatistics.statisVideoPointEvent(tag, BUTTON_EVENT.shown);
  }
  static statisVideoClick(point: AdPoint) {
    const tag = rowOf(point)?.tag;
    if (tag) GameStatistics.statisVideoPointEvent(tag, BUTTON_EVENT.tapped);
  }

  // Asking for ads.

  /** Gives true when the channel was asked. `params` come back with the result. */
  static dispatchAdv<Name extends AdPoint>(
    point: Name,
    params: AdPoints[Name] | null = null,
    skipCheck = false,
    showLoading = false,
  ) {
    const row = rowOf(point);
    if (!row) return false;
    // A second tap asks for no second ad while the first one is on its way.
    if (this.waits.has(point) && this.owed.has(wordsOf({ advName: point, params } as AdResult))) return true;
    Logger.log('调用广告', point);
    this.bShowMoreGameBox = false;
    if (!skipCheck && !this.checkActive(point)) {
      if (this.bShowMoreGameBox) mgrSdk.opentChannelMoreGameBox();
      return false;
    }
    if (showLoading && this.panelAdvLoading) mgrPanel.openPanel(this.panelAdvLoading, { advName: point, params });
    else if (showLoading) Logger.error('mgrAdv.dispatchAdv 找不到panelAdvLoading.');
    if (row.pauseSound && mgrSound.musicEnabled) {
      this.bSoundPaused = true;
      mgrSound.pauseSound(SILENCE);
    }
    this.updateCdByType(point);
    Logger.log('触发广告', point);
    this.request(row, params);
    return true;
  }
  private static request(row: Row, params: unknown) {
    const { advName, advId, advType, tag } = row;
    const userData = JSON.stringify({ advName, params });
    this.nativeAds.delete(advName);
    this.owed.add(wordsOf({ advName, params } as AdResult));
    if (advType === 'video') {
      _G.sendMsg('SDK_VIDEO_VISIBLE', true);
      this.statisVideoClick(advName as AdPoint);
    }
    if (advType === 'banner') this.openNativeBanner({ advName, params } as AdResult);
    if (row.pauseSound) this.startWaiting(advName, userData);
    if (this.isNoAds()) {
      const watched = { code: ANSWER_CODE.success, userData, msg: 'no ads.' };
      Timer.callLater(NO_ADS_SECONDS, () => this.onOpenAdvResult(watched));
    } else {
      SDKBridge.sendToSdk('/c/openAdv', { advId, userData, tag });
    }
  }
  private static openNativeBanner(userData: AdResult) {
    this.openBanner = userData;
    if (_G.H5_TEST) mgrPanel.openPanel(DebugBanner);
    if (this.panelNativeBanner) mgrPanel.openPanelWithSingleton(this.panelNativeBanner, { userData });
    else Logger.warn('mgrAdv._openBannerNativeAdv 找不到panelNativeBanner.');
  }

  /** A channel that says nothing has failed: the sound comes back, and the feature can go on. */
  private static startWaiting(point: string, userData: string) {
    this.stopWaiting(point);
    const giveUp = () => this.onOpenAdvResult({ code: ANSWER_CODE.failure, userData, msg: NO_ANSWER });
    this.waits.set(point, Timer.callLater(ANSWER_SECONDS, giveUp));
  }
  private static stopWaiting(point: string) {
    this.waits.get(point)?.stop();
    this.waits.delete(point);
  }

  // The channel's answers.

  private static onOpenAdvResult({ code, msg = '', userData }: Answer) {
    const result = readNote(userData) as AdResult;
    const row = rowOf(result.advName);
    const isGood = isSuccess({ code });
    if (!isGood && `${code}` !== `${ANSWER_CODE.failure}`) return Logger.log('广告未知code:', code);
    if (!row) return;
    this.stopWaiting(row.advName);
    if (row.pauseSound && this.bSoundPaused) {
      this.bSoundPaused = false;
      mgrSound.resumeSound(SILENCE);
    }
    if (!isGood) this.onFailed(row, result, msg);
    else if (this.owed.delete(wordsOf(result))) this.onShown(row, result);
    else Logger.warn('mgrAdv.onOpenAdvResult: nobody waits for this ad', userData);
  }
  private static onShown({ advName, advId, advType, copCountKey }: Row, result: AdResult) {
    if (copCountKey) this.countShown(advName);
    if (advType === 'video' || advType === 'banner') _G.sendMsg('SDK_VIDEO_VISIBLE', false);
    if (advType === 'video') models.mGoal.commit('VIDEO_SHOW_SUC', 1, advName);
    if (advType === 'interstitial') {
      this.curShowInster = advName;
      if (db.cop.b_show_inst_mask === 1) mgrPanel.openPanel('PanelMask', { advId });
    }
    _G.sendMsg('ADV_SHOW_SUC', result);
    Logger.log('广告弹出成功:', advName);
  }
  private static onFailed({ advName, advType }: Row, result: AdResult, reason: string) {
    if (advType === 'video') {
      _G.sendMsg('SDK_VIDEO_VISIBLE', false);
      if (db.cop.b_ad_video_replay_prompt === 1) this.offerAgain(result);
    }
    _G.sendMsg('ADV_SHOW_FAIL', result);
    if (advType === 'video' && reason) registry.mgrAlert.alertText(reason);
    Logger.log('广告弹出失败:', advName);
  }
  private static offerAgain({ advName, params }: AdResult) {
    const again = () => this.dispatchAdv(advName, params, true, true);
    const text = '需要观看完整视频才能获得奖励';
    registry.mgrAlert.alertDialog(text, '提示', again, _G.EMPTY_FUN, '确定', '取消', 'UI_CLOSE_DIALOG');
  }

  /** The channel has sent the texts and the picture of an ad, which the game must draw itself. */
  private static onOpenNativeAdvResult({ code, msg, userData, nativeData }: Answer & { nativeData: NativeAd }) {
    if (!isSuccess({ code })) return Logger.log('打开原生广告失败:', msg);
    const loaded = { nativeData, userData: readNote(userData) as AdResult };
    const row = rowOf(loaded.userData.advName);
    if (!row) return Logger.error('mgrAdv.openNativeAdvResult userData数据异常');
    if (row.advType !== 'interstitial') {
      this.nativeAds.set(row.advName, loaded);
      _G.sendMsg('NATIVE_ADV_LOADED', loaded);
    } else if (this.panelNativeAdv) {
      mgrPanel.openPanelWithSingleton(this.panelNativeAdv, loaded);
    } else {
      Logger.warn('mgrAdv._openInstNativeAdv 找不到panelNativeAdv.');
    }
  }
  static getNativeAd(point: AdPoint) {
    return this.nativeAds.get(point);
  }

  // Ads that stay until they are closed: banners, grids, native ones.

  static closeAdv(point: AdPoint) {
    const row = rowOf(point);
    if (!row) return;
    Logger.log('mgrAdv.closeAdv', point);
    if (row.advType === 'banner') {
      this.openBanner = null;
      _G.sendMsg('ADV_CLOSE_NATIVE_BANNER');
    }
    SDKBridge.sendToSdk('/c/closeAdv', { advId: row.advId, userData: JSON.stringify({ advName: point }) });
  }
  static closeNativeAdv(point: AdPoint, byPlayer: boolean) {
    const row = rowOf(point);
    if (!row) return;
    const userData = JSON.stringify({ advName: point });
    const closeType = byPlayer ? CLOSED_BY.player : CLOSED_BY.game;
    SDKBridge.sendToSdk('/c/closeNativeAdv', { advId: row.advId, closeType, userData });
  }
  static onNativeAdvClick(point: AdPoint, userData: object) {
    const row = rowOf(point);
    if (!row) return;
    const clicked = JSON.stringify({ ...userData, bClick: true });
    SDKBridge.sendToSdk('/c/clickNativeAdv', { advId: row.advId, userData: clicked, tag: row.tag });
  }
}

/** What goes out with an ad, as it can be compared: the channel brings back a copy. */
export const wordsOf = ({ advName, params }: AdResult) => JSON.stringify([advName, params ?? null]);

registry.mgrAdv = mgrAdv;
declare module '../../core/registry' {
  interface Registry {
    mgrAdv: typeof mgrAdv;
  }
}
