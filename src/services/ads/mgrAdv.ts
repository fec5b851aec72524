import type { AdPoint, AdPoints } from '../../contracts/ads';
import type { AdResult, Messages, NativeAd } from '../../contracts/messages';
import type { PanelName } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { removeFrom } from '../../core/tools/lists';
import { Mathf } from '../../core/tools/Mathf';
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
import { payOn } from './askedOn';
import { DebugBanner } from './DebugBanner';

type Row = Readonly<AdvRow>;

interface Answer {
  readonly code: number | string;
  readonly msg?: string;
  readonly userData?: string;
}

/** The object that has requested an ad. */
export interface Asker {
  /** Whether its screen has closed. Whoever requests the same ad then takes over the one that is loading or playing. */
  readonly isOver: boolean;
  /** Runs once with the result of the ad. Only one that has failed may still be reported as watched. */
  onAnswer(isWatched: boolean, params: unknown): void;
  /** Runs instead if another ad has already given the same. */
  onSecondAd(): void;
}

/** An ad that was requested from the channel. Its number is sent with it, and comes back with the answer. */
interface Request {
  readonly number: number;
  readonly row: Row;
  readonly params: unknown;
  asker: Asker | null;
  /** The screens that are open when the player asks for it. */
  askedOn: readonly PanelBase[];
  /** A player whose ad has failed asks again. Then both ads are for the same wish, and only the first to end pays. */
  readonly wish: { isPaid: boolean };
  /** One that has failed may be offered to the player again. She may also have watched it after all. */
  state: 'open' | 'failed' | 'offered';
  limit?: Timer;
}

/** The name of an ad's pause of the sound, so that it does not affect other reasons for silence. */
const SILENCE = 'ad';
/**
 * A video may load for half a minute and play for a minute. If the channel has not answered by then, the ad has failed.
 */
const ANSWER_SECONDS = 120;
const NO_ANSWER = '广告播放失败了，重新试试看吧！';
/** For a player without ads, each one counts as watched after this time. */
const NO_ADS_SECONDS = 0.1;
/** The values of a video button's statistics event. */
const BUTTON_EVENT = { shown: 1, tapped: 2 } as const;
/** Tells the channel who has closed a native ad. */
const CLOSED_BY = { game: 0, player: 1 } as const;

/**
 * Plays ads. For an ad button, `offer` decides whether it is shown. A tap plays the ad through an `AskedAd`, which gets
 * the result: each request gets one answer, at its time limit at the latest.
 */
export class mgrAdv extends AdGate {
  /** The point of the interstitial that was shown last, or ''. A panel clears it when it closes that ad. */
  static curShowInster = '';
  /** The request of the banner that is open, or null. */
  static openBanner: AdResult | null = null;

  private static lastNumber = 0;
  /** The ads that somebody is waiting for, the oldest first. */
  private static readonly requests: Request[] = [];
  /** The last native ad of each point, for views that are still loading when it arrives. */
  private static readonly nativeAds = new Map<string, Messages['NATIVE_ADV_LOADED']>();

  /** The points that were counted as shown, by screen. */
  private static readonly countedOn = new WeakMap<object, Set<AdPoint>>();

  private static panelNativeAdv: PanelName | null = null;
  private static panelAdvLoading: ClassOf<PanelBase> | null = null;
  private static panelNativeBanner: PanelName | null = null;

  static override onload() {
    const listen = (command: ReplyName, handle: (answer: Answer) => void) =>
      SDKBridge.registerCmd(command, (data) => handle(data as unknown as Answer));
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

  /** From now on all ads count as watched. @public For players who have paid for a game without ads. */
  static setNoAds() {
    FileRecord.setData(SAVED.KEY_NO_ADS, true);
  }
  static isNoAds() {
    return FileRecord.getData(SAVED.KEY_NO_ADS);
  }

  // Ad buttons.

  /**
   * Shows the small mark of an ad in the node. Views do this by themselves. With a slot, online parameters may hide the
   * mark at random.
   */
  static setAdFlag(node: Sprite, slot?: number) {
    node.loadImage(db.cop.ad_flag_style === 1 ? 'res/ui/btns/art_adv.png' : 'res/ui/btns/video.png');
    if (slot !== undefined) node.visible = !Mathf.randomEnable(db.cop.ad_flag_hide_ratios[slot]);
  }
  /** Whether the channel wants a button to refuse beside each one that plays an ad, and no cross in the corner. */
  static get isStrict() {
    return db.cop.b_headline_strict_ad === 1;
  }
  /** Decides whether an ad is offered now, and counts an offer as shown. */
  static offer(point: AdPoint): boolean {
    const isOffered = this.checkActive(point);
    if (isOffered) this.statisVideoShow(point);
    return isOffered;
  }
  static statisVideoShow(point: AdPoint) {
    countButton(point, 'shown');
  }
  /** Counts an ad as shown only once for this screen, however often its button appears there. */
  static statisVideoShowOnce(screen: object, point: AdPoint) {
    const counted = this.countedOn.get(screen) ?? new Set();
    if (!counted.has(point)) this.statisVideoShow(point);
    this.countedOn.set(screen, counted.add(point));
  }
  static statisVideoClick(point: AdPoint) {
    countButton(point, 'tapped');
  }

  // Requesting ads.

  /** Returns true if the ad was requested from the channel. `params` come back with the result. */
  static dispatchAdv<Name extends AdPoint>(
    point: Name,
    params: AdPoints[Name] | null = null,
    skipCheck = false,
    showLoading = false,
    asker: Asker | null = null,
  ) {
    const row = rowOf(point);
    if (!row) return false;
    if (this.joinRequest(row, params, asker)) return true;
    Logger.log('调用广告', point);
    this.bShowMoreGameBox = false;
    if (!skipCheck && !this.checkActive(point)) {
      if (this.bShowMoreGameBox) mgrSdk.opentChannelMoreGameBox();
      return false;
    }
    if (showLoading && this.panelAdvLoading) mgrPanel.openPanel(this.panelAdvLoading, { advName: point, params });
    else if (showLoading) Logger.error('mgrAdv.dispatchAdv 找不到panelAdvLoading.');
    if (row.pauseSound) mgrSound.pauseSound(SILENCE);
    this.updateCdByType(point);
    Logger.log('触发广告', point);
    this.request(row, params, asker);
    return true;
  }
  /**
   * A second tap does not request a second video while the first one is loading or playing. Neither does a player who
   * leaves a screen and reopens it.
   */
  private static joinRequest(row: Row, params: unknown, asker: Asker | null): boolean {
    if (row.advType !== 'video') return false;
    const request = this.findEarlier('open', row, params, asker);
    if (!request) return false;
    request.asker = asker;
    request.askedOn = mgrPanel.getDialogViewStack();
    return true;
  }
  /** The last request with which the player has asked for the same thing, here or on a screen that has closed. */
  private static findEarlier(state: Request['state'], { advName }: Row, params: unknown, asker: Asker | null) {
    const isFree = ({ asker: other }: Request) => !other || other === asker || other.isOver;
    return this.requests.findLast((each) => each.state === state && isFor(each, advName, params) && isFree(each));
  }
  /** Whether an ad of this asker is loading, playing, or offered to the player again. */
  static isAsked(asker: Asker) {
    return this.requests.some((request) => request.asker === asker && request.state !== 'failed');
  }
  private static request(row: Row, params: unknown, asker: Asker | null) {
    const { advName, advId, advType, tag } = row;
    this.lastNumber += 1;
    const askedOn = mgrPanel.getDialogViewStack();
    const failed = this.findEarlier('failed', row, params, asker)?.wish;
    const wish = failed && !failed.isPaid ? failed : { isPaid: false };
    const request: Request = { number: this.lastNumber, row, params, asker, askedOn, wish, state: 'open' };
    request.limit = Timer.callLater(ANSWER_SECONDS, () => this.endWait(request));
    this.requests.push(request);
    const userData = JSON.stringify({ advName, params, number: request.number });
    this.nativeAds.delete(advName);
    if (advType === 'video') {
      _G.sendMsg('SDK_VIDEO_VISIBLE', true);
      this.statisVideoClick(advName as AdPoint);
    }
    if (advType === 'banner') this.openNativeBanner({ advName, params } as AdResult);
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

  // The channel's answers.

  private static onOpenAdvResult({ code, msg = '', userData }: Answer) {
    const isGood = isSuccess({ code });
    if (!isGood && `${code}` !== `${ANSWER_CODE.failure}`) return Logger.log('广告未知code:', code);
    const request = this.findRequest(readNote(userData));
    if (!request) return Logger.warn('mgrAdv.onOpenAdvResult: nobody waits for this ad', userData);
    if (isGood) {
      request.limit?.stop();
      removeFrom(this.requests, request);
      this.resumeSound();
      this.onShown(request);
    } else if (request.state === 'open') {
      const isOffered = request.row.advType === 'video' && db.cop.b_ad_video_replay_prompt === 1;
      if (isOffered) this.offerAgain(request, msg);
      else this.fail(request, msg);
    }
  }
  /** An answer without a number belongs to the newest request with the same params. */
  private static findRequest({ advName, params, number }: Readonly<Record<string, unknown>>) {
    return this.requests.findLast(
      (request) => isFor(request, advName, params) && (number === undefined || number === request.number),
    );
  }
  /** If the channel has said nothing, the ad has failed. If it has said so itself, nothing more can come of it. */
  private static endWait(request: Request) {
    if (request.state === 'open') this.fail(request, NO_ANSWER);
    else if (request.state === 'failed') removeFrom(this.requests, request);
  }
  /** An ad may still come, or end, after it has failed. If the player watches it, that counts. */
  private static fail(request: Request, reason: string) {
    request.state = 'failed';
    this.resumeSound();
    this.tellFailure(request, reason);
  }
  private static resumeSound() {
    const isSilent = this.requests.some(({ row, state }) => row.pauseSound && state === 'open');
    if (!isSilent) mgrSound.resumeSound(SILENCE);
  }
  private static onShown({ row, params, asker, askedOn, wish }: Request) {
    const { advName, advId, advType, copCountKey } = row;
    if (copCountKey) this.countShown(advName);
    if (advType === 'video' || advType === 'banner') _G.sendMsg('SDK_VIDEO_VISIBLE', false);
    if (advType === 'video') models.mGoal.commit('VIDEO_SHOW_SUC', 1, advName);
    if (advType === 'interstitial') {
      this.curShowInster = advName;
      if (db.cop.b_show_inst_mask === 1) mgrPanel.openPanel('PanelMask', { advId });
    }
    payOn(askedOn, () => {
      if (wish.isPaid) asker?.onSecondAd();
      else asker?.onAnswer(true, params);
      wish.isPaid = true;
      _G.sendMsg('ADV_SHOW_SUC', { advName, params } as AdResult);
    });
    Logger.log('广告弹出成功:', advName);
  }
  private static tellFailure({ row: { advName, advType }, params, asker }: Request, reason = '') {
    if (advType === 'video') _G.sendMsg('SDK_VIDEO_VISIBLE', false);
    asker?.onAnswer(false, params);
    _G.sendMsg('ADV_SHOW_FAIL', { advName, params } as AdResult);
    if (advType === 'video' && reason) registry.mgrAlert.alertText(reason);
    Logger.log('广告弹出失败:', advName);
  }
  /**
   * The player may try to watch it again. It is still the same wish, so the asker is told of the failure only if she
   * declines.
   */
  private static offerAgain(request: Request, reason: string) {
    const { row, params, asker } = request;
    request.state = 'offered';
    this.resumeSound();
    _G.sendMsg('SDK_VIDEO_VISIBLE', false);
    /** Only the first answer counts, and none if the ad was watched after all. */
    const answer = (act: Done) => () => {
      const isOffered = request.state === 'offered' && !request.wish.isPaid;
      request.state = 'failed';
      if (isOffered) act();
    };
    const again = () => this.dispatchAdv(row.advName as AdPoint, params as null, true, true, asker);
    const decline = answer(() => this.tellFailure(request));
    registry.mgrAlert.alertDialog({
      desc: '需要观看完整视频才能获得奖励',
      confirm: answer(again),
      cancel: decline,
      confirmText: '确定',
      cancelText: '取消',
      closeMsg: 'UI_CLOSE_DIALOG',
      gone: decline,
    });
    if (reason) registry.mgrAlert.alertText(reason);
  }

  /** The channel has sent the texts and the picture of an ad that the game must draw itself. */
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

function countButton(point: AdPoint, event: keyof typeof BUTTON_EVENT) {
  const tag = rowOf(point)?.tag;
  if (tag) GameStatistics.statisVideoPointEvent(tag, BUTTON_EVENT[event]);
}

/** Compares the params of two ads, because the channel returns a copy of what was sent. */
export const areSame = (one: unknown, other: unknown) => JSON.stringify(one ?? null) === JSON.stringify(other ?? null);
const isFor = (request: Request, advName: unknown, params: unknown) =>
  request.row.advName === advName && areSame(request.params, params);

registry.mgrAdv = mgrAdv;
declare module '../../core/registry' {
  interface Registry {
    mgrAdv: typeof mgrAdv;
  }
}
