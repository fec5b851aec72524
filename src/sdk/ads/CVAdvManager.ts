import * as shape from '../../core/save/shape';
import { formatFullTime, isOneDay, time } from '../../core/tools/dates';
import { PRIORITY } from '../bus/CVEventDispatcher';
import type { AdvRequest } from '../bus/commands';
import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import type { AdvType } from '../settings/settings';
import { CVTimer } from '../tools/CVTimer';
import { advSection } from './advSection';
import { type AdvLifeCycle, CVAdvItem } from './CVAdvItem';
import { describeError, NO_AD, trimErrMessage } from './failures';

/** How commands and settings name each type. */
export const AD_KINDS = {
  interstitial: { command: 'Inter', timeout: 'inter', launch: 'inter' },
  banner: { command: 'Banner', timeout: 'banner', launch: 'banner' },
  embedded: { command: 'Embedded', timeout: 'embedded', launch: 'embed' },
  video: { command: 'Video', timeout: 'video', launch: 'video' },
  url: { command: 'Url', timeout: 'url', launch: 'url' },
  paster: { command: 'Paster', timeout: 'paster', launch: 'paster' },
} as const;
export type AdKind = keyof typeof AD_KINDS;

const isAdKind = (type: AdvType | null): type is AdKind => type !== null && type in AD_KINDS;

const BUSY = '广告准备中，请稍后再试';
const IN_CD = -109;
const OVER_LIMIT = -110;

const RECORD = shape.fields({ advTypeDailyCountLog: shape.counts(), advTypeDailyRefreshTime: shape.number(0) });
type Saved = shape.ValueOf<typeof RECORD>;

/**
 * Ads for channels that leave the bookkeeping to the SDK: pauses, limits and time-outs, and exactly one result for each
 * request. A module of the channel hears "/sdk/show...Adv" and tells what happens by `onAdvLifeCycle`.
 */
export class CVAdvManager {
  /** By ad id. */
  private readonly playingAdvItems = new Map<string, CVAdvItem>();
  private advTypeDailyCountLog: Saved['advTypeDailyCountLog'] = {};
  private advTypeDailyRefreshTime = 0;
  private readonly advTypeLastTriggerTimeLog: Partial<Record<AdvType, number>> = {};
  private sdkInitTime = 0;
  /** The banner on show, and since when the player sees it. */
  private banner: { readonly item: CVAdvItem; since: number } | null = null;

  constructor(private readonly sdk: CVSdkManager) {}

  private get recordKey() {
    return `CVAdvManager_record_${CVConfig.getConfig().s_sdk_megadata_game_id}`;
  }

  init() {
    this.sdkInitTime = time();
    const saved = this.sdk.storage.getRecord(this.recordKey, RECORD);
    this.advTypeDailyCountLog = saved.advTypeDailyCountLog;
    this.advTypeDailyRefreshTime = saved.advTypeDailyRefreshTime;

    const { bus, moduleCheckerManager } = this.sdk;
    bus.addListener('/c/openAdv', PRIORITY.NONE, ({ data }) => this.onCmdOpenAdv(data));
    bus.addListener('/c/closeAdv', PRIORITY.NONE, ({ data }) => this.onCmdCloseAdv(data));
    bus.addListener('/c/closeNativeAdv', PRIORITY.NONE, ({ data }) =>
      this.answerFor(data, '/c/closeNativeAdvResult', '关闭成功', (advItem) =>
        bus.dispatch('/sdk/closeNativeAdv', { advItem, closeType: data.closeType }),
      ),
    );
    bus.addListener('/c/clickNativeAdv', PRIORITY.NONE, ({ data }) =>
      this.answerFor(data, '/c/clickNativeAdvResult', '汇报成功', (item) => bus.dispatch('/sdk/clickNativeAdv', item)),
    );
    bus.addListener('/sdk/onGamePause', PRIORITY.NONE, () => this.reportBannerTime());
    bus.addListener('/sdk/onGameResume', PRIORITY.NONE, () => {
      if (this.banner) this.banner.since = time();
    });
    moduleCheckerManager.addSection(PRIORITY.NONE, () => advSection(this));
  }

  // Requests of the game.

  onCmdOpenAdv(request: AdvRequest) {
    this.refreshDay();
    const item = new CVAdvItem(request);
    const playing = this.playingAdvItems.get(item.advId);
    const isBusy = playing && !playing.bOpenAdvResultResponsed;
    if (isBusy || !item.advType) {
      this.tellResult(item, 0, isBusy ? '广告请求中，请勿重复请求' : 'advType not found');
      return;
    }
    this.playingAdvItems.set(item.advId, item);
    this.sdk.statisManager.reportAdv(item, 'totalAdvRequest');
    const refusal = isAdKind(item.advType) ? this.findRefusal(item.advType) : 'unknown advType';
    if (refusal) this.responseOpenAdvResult(0, refusal, item);
    else this.show(item, item.advType as AdKind);
  }

  private findRefusal(type: AdKind): string | null {
    const config = CVConfig.getConfig();
    const sinceStart = (time() - this.sdkInitTime) * 1000;
    if (sinceStart < config.i_sdk_adv_all_launch_cd) return 'in all adv launch cd';
    if (sinceStart < config[`i_sdk_adv_${AD_KINDS[type].launch}_launch_cd`]) return `in ${type} adv launch cd`;

    const cd = config[`i_sdk_adv_type_${type}_cd`];
    const sinceLast = (time() - (this.advTypeLastTriggerTimeLog[type] ?? 0)) * 1000;
    if (cd > 0 && sinceLast <= cd) return `${BUSY} ${IN_CD}`;

    const limit = config[`i_sdk_adv_type_${type}_daily_limit`];
    if (limit > 0 && this.getCount(type) >= limit) return `${NO_AD} ${OVER_LIMIT}`;
    return null;
  }

  private show(item: CVAdvItem, type: AdKind) {
    const { command, timeout } = AD_KINDS[type];
    const limit = CVConfig.getConfig()[`i_sdk_adv_${timeout}_timeout`] / 1000;
    item.timeout = CVTimer.callLater(limit, () => this.onAdvLifeCycle(item, 'timeout'));
    this.sdk.bus.dispatch(`/sdk/prepareShow${command}Adv`, item);
    const isTaken = this.sdk.bus.dispatch(`/sdk/show${command}Adv`, item);
    if (!isTaken) this.responseOpenAdvResult(0, '无模块响应', item);
  }

  onCmdCloseAdv(request: AdvRequest) {
    this.answerFor(request, '/c/closeAdvResult', '关闭成功', (item) => {
      if (isAdKind(item.advType)) this.sdk.bus.dispatch(`/sdk/close${AD_KINDS[item.advType].command}Adv`, item);
      if (item.advType !== 'banner') return;
      this.reportBannerTime();
      this.banner = null;
    });
  }

  /** For requests about an ad that was opened before. */
  private answerFor({ advId, userData }: AdvRequest, reply: string, msg: string, act: (item: CVAdvItem) => void) {
    const item = this.playingAdvItems.get(advId);
    if (item) act(item);
    this.sdk.response(reply, { code: item ? 1 : 0, msg: item ? msg : 'adv not found!', advId, userData });
  }

  // Reports of the channel.

  /** Each step counts once. `error` is whatever the channel's ads gave. */
  onAdvLifeCycle(item: CVAdvItem, lifeCycle: AdvLifeCycle, text = '', error?: unknown) {
    if (item.lifeCycleLog.has(lifeCycle)) return;
    item.lifeCycleLog.add(lifeCycle);
    const { statisManager } = this.sdk;
    const isVideo = item.advType === 'video';
    switch (lifeCycle) {
      case 'loading':
        statisManager.reportAdv(item, 'loadAdvRequest');
        break;
      case 'ready':
        if (item.lifeCycleLog.has('loading')) statisManager.reportAdv(item, 'loadAdvSuccess');
        break;
      case 'show':
        if (isVideo) {
          item.timeout?.stop();
          statisManager.reportAdv(item, 'playStart');
        } else this.succeed(item, text || '播放成功');
        break;
      case 'clicked':
        this.responseClickAdvResult(text || '点击成功', item);
        if (isVideo) this.succeed(item, text || '播放完成');
        else statisManager.reportAdv(item, 'clicked');
        break;
      case 'close':
        if (isVideo) this.endVideo(item, text);
        break;
      default:
        this.fail(item, text, error);
    }
  }

  private succeed(item: CVAdvItem, text: string) {
    if (!this.responseOpenAdvResult(1, text, item)) return;
    this.sdk.statisManager.reportAdv(item, 'success');
    if (item.advType === 'banner') this.banner = { item, since: time() };
  }
  /** A video that was seen to its end is rewarded. */
  private endVideo(item: CVAdvItem, text: string) {
    if (item.lifeCycleLog.has('show')) {
      this.succeed(item, text || '播放完成');
      this.sdk.statisManager.reportAdv(item, 'playCompletion');
    } else if (this.responseOpenAdvResult(0, text || '未播放完成', item)) {
      this.sdk.statisManager.reportAdv(item, 'failed', text || '未播放完成');
    }
  }
  private fail(item: CVAdvItem, text: string, error: unknown) {
    const { statisManager, channelInfo } = this.sdk;
    if (!this.responseOpenAdvResult(0, trimErrMessage(text, error, channelInfo.channelName), item)) return;
    const reason = describeError(text, error);
    const hasLoaded = item.lifeCycleLog.has('ready') || !item.lifeCycleLog.has('loading');
    statisManager.reportAdv(item, 'failed', reason);
    if (!hasLoaded) statisManager.reportAdv(item, 'loadAdvFailed', reason);
  }

  /** The first result of a request counts; false for later ones, and for those of ads that were asked for again. */
  private responseOpenAdvResult(code: 0 | 1, text: string, item: CVAdvItem): boolean {
    item.timeout?.stop();
    if (!this.isPlaying(item) || item.bOpenAdvResultResponsed) return false;
    item.bOpenAdvResultResponsed = true;
    if (code === 1 && item.advType) this.countSuccess(item.advType);
    this.tellResult(item, code, text);
    return true;
  }
  private responseClickAdvResult(msg: string, item: CVAdvItem) {
    if (!this.isPlaying(item) || item.bClickAdvResultResponsed) return;
    item.bClickAdvResultResponsed = true;
    this.sdk.response('/c/clickAdvResult', { code: 1, msg, advId: item.advId, userData: item.userData });
  }
  private isPlaying(item: CVAdvItem) {
    const isPlaying = this.playingAdvItems.get(item.advId) === item;
    if (!isPlaying) CVSDK.console.warn('CVAdvManager: the ad was asked for again', item.advId);
    return isPlaying;
  }
  private tellResult({ advId, userData }: CVAdvItem, code: 0 | 1, msg: string) {
    this.sdk.response('/c/openAdvResult', { code, msg: msg || NO_AD, advId, userData });
  }

  private reportBannerTime() {
    if (!this.banner) return;
    const { item, since } = this.banner;
    this.sdk.statisManager.reportAdv(item, 'hide', '', `${Math.round(time() - since)}`);
  }

  // Successes of the day.

  private countSuccess(type: AdvType) {
    this.advTypeLastTriggerTimeLog[type] = time();
    this.advTypeDailyCountLog[type] = this.getCount(type) + 1;
    this.save();
  }
  private refreshDay() {
    if (isOneDay(this.advTypeDailyRefreshTime, time())) return;
    this.advTypeDailyCountLog = {};
    this.advTypeDailyRefreshTime = time();
    this.save();
  }
  private save() {
    const { advTypeDailyCountLog, advTypeDailyRefreshTime } = this;
    this.sdk.storage.setRecord(this.recordKey, { advTypeDailyCountLog, advTypeDailyRefreshTime } satisfies Saved);
  }

  getCount(type: AdvType): number {
    return this.advTypeDailyCountLog[type] ?? 0;
  }
  /** 15:04:05; empty when there was none in this run. */
  getLastTime(type: AdvType): string {
    const last = this.advTypeLastTriggerTimeLog[type];
    return last === undefined ? '' : formatFullTime(last * 1000).slice(-8);
  }
}
