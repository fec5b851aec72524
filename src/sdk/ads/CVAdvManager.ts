import { Timer } from '../../core/Timer';
import type { AdvRequest, ReplyName } from '../bus/commands';
import { ADV_FAIL_TIP, PRIORITY } from '../CVConst';
import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { AdLimits } from './AdLimits';
import { type AdKind, commandFor, isAdKind, rulesOf } from './adKinds';
import { type AdvLifeCycle, CVAdvItem } from './CVAdvItem';
import { describeError, trimErrMessage } from './failures';

const STILL_REQUESTING = '广告请求中，请勿重复请求';

/** Each of these steps is the end of a video. */
const LAST_STEPS: readonly AdvLifeCycle[] = ['clicked', 'close', 'failed', 'timeout'];

/**
 * Manages the ads of channels that leave this work to the SDK: pauses, limits and time-outs, and one result for each
 * request. A module of the channel receives "/sdk/show...Adv" and reports what happens through `onAdvLifeCycle`.
 */
export class CVAdvManager {
  readonly limits: AdLimits;

  /** The latest request for each ad id. */
  private readonly playingAdvItems = new Map<string, CVAdvItem>();
  /** The current banner, and since when the player has seen it. */
  private banner: { readonly item: CVAdvItem; since: number } | null = null;
  private isFirstPlayVideo = true;

  constructor(private readonly sdk: CVSdkManager) {
    this.limits = new AdLimits(sdk.storage);
  }

  init() {
    this.limits.init();
    const { bus } = this.sdk;
    bus.answer('/c/openAdv', PRIORITY.NONE, (request) => this.onCmdOpenAdv(request));
    bus.answer('/c/closeAdv', PRIORITY.NONE, (request) =>
      this.answerFor(request, '/c/closeAdvResult', '关闭成功', (item) => this.close(item)),
    );
    bus.answer('/c/closeNativeAdv', PRIORITY.NONE, (request) =>
      this.answerFor(request, '/c/closeNativeAdvResult', '关闭成功', (advItem) =>
        bus.dispatch('/sdk/closeNativeAdv', { advItem, closeType: request.closeType }),
      ),
    );
    bus.answer('/c/clickNativeAdv', PRIORITY.NONE, (request) =>
      this.answerFor(request, '/c/clickNativeAdvResult', '汇报成功', (item) =>
        bus.dispatch('/sdk/clickNativeAdv', item),
      ),
    );
    bus.addListener('/sdk/onGamePause', PRIORITY.NONE, () => this.reportBannerTime());
    bus.addListener('/sdk/onGameResume', PRIORITY.NONE, () => {
      if (this.banner) this.banner.since = Timer.now;
    });
  }

  // Requests from the game.

  private onCmdOpenAdv(request: AdvRequest) {
    const item = new CVAdvItem(request);
    const { advId, advType } = item;
    CVSDK.console.log(`CVAdvManager.onCmdOpenAdv advId:[${advId}] advType:[${advType}]`);
    if (!advType) {
      this.tellResult(item, false, 'advType not found');
      return;
    }
    const playing = this.playingAdvItems.get(advId);
    // Nobody can ask while a video plays. So one that has started is over, even if the channel has not reported it.
    if (playing && !playing.bOpenAdvResultResponsed && !playing.lifeCycleLog.has('show')) {
      CVSDK.console.log(STILL_REQUESTING);
      this.tellResult(item, false, STILL_REQUESTING);
      return;
    }

    this.playingAdvItems.set(advId, item);
    this.sdk.statisManager.reportAdv(item, 'totalAdvRequest');
    if (!isAdKind(advType)) {
      CVSDK.console.warn(`CVAdvManager.onCmdOpenAdv unknown advType! advId=[${advId}]`);
      this.responseOpenAdvResult(item, false, 'unknown advType');
      return;
    }
    const refusal = this.limits.findRefusal(advType);
    if (refusal) this.responseOpenAdvResult(item, false, refusal);
    else this.show(item, advType);
  }

  private show(item: CVAdvItem, kind: AdKind) {
    const { bus } = this.sdk;
    this.startTimeout(item, kind);
    bus.dispatch(commandFor('prepareShow', kind), item);
    const isTaken = bus.dispatch(commandFor('show', kind), item);
    if (!isTaken) this.responseOpenAdvResult(item, false, '无模块响应');
    if (kind === 'video') this.noticeVideoRequest(item);
  }

  private startTimeout(item: CVAdvItem, kind: AdKind) {
    item.startimeoutTimer(rulesOf(kind).timeout, () => this.onAdvLifeCycle(item, 'timeout'));
  }

  /** A channel with its own statistics is told of each video, and how soon the first one was requested. */
  private noticeVideoRequest({ tag }: CVAdvItem) {
    const config = CVConfig.getConfig();
    const post = (...notice: string[]) => this.sdk.bus.dispatch('/sdk/channelMegadataPost', notice);
    const seconds = Math.floor(this.limits.secondsSinceStart);
    const isEarly = seconds < config.t_sdk_miniplay_game_adv_point_first_click_event_report_time_limit;
    if (this.isFirstPlayVideo && isEarly) {
      post(config.s_sdk_miniplay_game_adv_point_first_click_event_id, tag, `${seconds}`);
    }
    this.isFirstPlayVideo = false;
    post(config.s_sdk_miniplay_game_click_video_event_id, tag);
  }

  private close(item: CVAdvItem) {
    if (isAdKind(item.advType)) this.sdk.bus.dispatch(commandFor('close', item.advType), item);
    else CVSDK.console.warn(`CVAdvManager.onCmdCloseAdv unknown advType! advId=[${item.advId}]`);
    if (item.advType !== 'banner') return;
    this.reportBannerTime();
    this.banner = null;
  }

  /** Answers a request about an ad that was opened earlier. */
  private answerFor({ advId, userData }: AdvRequest, reply: ReplyName, msg: string, act: (item: CVAdvItem) => void) {
    const item = this.playingAdvItems.get(advId);
    if (item) act(item);
    const outcome = item ? { code: 1, msg } : { code: 0, msg: 'adv not found!' };
    this.sdk.response(reply, { ...outcome, advId, userData });
  }

  // Reports from the channel's module.

  /** Handles one step in the life of an ad; each counts once. `error` is whatever the channel's ads returned. */
  onAdvLifeCycle(item: CVAdvItem, step: AdvLifeCycle, text = '', error?: unknown) {
    if (item.lifeCycleLog.has(step)) {
      CVSDK.console.log('CVAdvManager.onAdvLifeCycle lifeCycle已触发，跳过', step);
      return;
    }
    item.lifeCycleLog.add(step);
    const { statisManager } = this.sdk;
    const isVideo = item.showAdvType === 'video';
    if (isVideo && LAST_STEPS.includes(step)) item.bFinished = true;
    switch (step) {
      case 'loading':
        statisManager.reportAdv(item, 'loadAdvRequest');
        break;
      case 'ready':
        if (item.lifeCycleLog.has('loading')) statisManager.reportAdv(item, 'loadAdvSuccess');
        break;
      case 'show':
        if (isVideo) this.startVideo(item);
        else this.succeed(item, text || '播放成功');
        break;
      case 'clicked':
        this.responseClickAdvResult(item, text || '点击成功');
        if (isVideo) this.succeed(item, text || '播放完成');
        else statisManager.reportAdv(item, 'clicked');
        break;
      case 'close':
        if (isVideo) this.endVideo(item, text);
        else CVSDK.console.log('CVAdvManager.onAdvLifeCycle 其他生命周期忽略');
        break;
      case 'failed':
      case 'timeout':
        this.fail(item, text, error);
        break;
    }
  }

  /**
   * Looks for another module to show the ad. If none takes it, the ad fails.
   * @public For modules whose source has failed.
   */
  showNextAdv(item: CVAdvItem, text = '', error?: unknown) {
    if (item.bOpenAdvResultResponsed) return;
    item.lifeCycleLog.clear();
    if (isAdKind(item.advType)) {
      // A video that was interrupted while it played no longer has a time-out.
      this.startTimeout(item, item.advType);
      if (this.sdk.bus.dispatch(commandFor('show', item.advType), item)) return;
    } else {
      CVSDK.console.warn(`CVAdvManager.showNextAdv unknown advType! advId=[${item.advId}]`);
    }
    this.onAdvLifeCycle(item, 'failed', text, error);
  }

  /** A video has no result yet when it starts, and it may play as long as it likes. */
  private startVideo(item: CVAdvItem) {
    item.stopTimeoutTimer();
    // It has come too late, but the player may still watch it.
    if (item.lifeCycleLog.has('timeout')) item.bOpenAdvResultResponsed = false;
    this.sdk.statisManager.reportAdv(item, 'playStart');
  }

  /** A video is rewarded when it closes after it has played. */
  private endVideo(item: CVAdvItem, text: string) {
    if (item.lifeCycleLog.has('show')) {
      this.succeed(item, text || '播放完成');
      this.sdk.statisManager.reportAdv(item, 'playCompletion');
      return;
    }
    const reason = text || '未播放完成';
    if (this.responseOpenAdvResult(item, false, reason)) this.sdk.statisManager.reportAdv(item, 'failed', reason);
  }

  private succeed(item: CVAdvItem, text: string) {
    if (!this.responseOpenAdvResult(item, true, text)) return;
    this.sdk.statisManager.reportAdv(item, 'success');
    if (item.showAdvType === 'banner') this.banner = { item, since: Timer.now };
  }

  private fail(item: CVAdvItem, text: string, error: unknown) {
    const { statisManager, channelInfo } = this.sdk;
    if (!this.responseOpenAdvResult(item, false, trimErrMessage(text, error, channelInfo.channelName))) return;
    const reason = describeError(text, error);
    statisManager.reportAdv(item, 'failed', reason);
    const wasLoading = item.lifeCycleLog.has('loading') && !item.lifeCycleLog.has('ready');
    if (wasLoading) statisManager.reportAdv(item, 'loadAdvFailed', reason);
  }

  // Answers to the game. A module may also send them itself.

  /**
   * Only the first result of a request reaches the game, and that of a video that was watched after its time-out.
   * Returns false for any other.
   */
  responseOpenAdvResult(item: CVAdvItem, isGood: boolean, text: string): boolean {
    item.stopTimeoutTimer();
    if (item.bOpenAdvResultResponsed) {
      CVSDK.console.log('CVAdvManager.responseOpenAdvResult /c/openAdvResult alredy responsed');
      return false;
    }
    item.bOpenAdvResultResponsed = true;
    if (isGood && item.advType) this.limits.countSuccess(item.advType);
    this.tellResult(item, isGood, text);
    return true;
  }

  /** Only the first tap on an ad reaches the game. */
  responseClickAdvResult(item: CVAdvItem, msg: string) {
    if (this.playingAdvItems.get(item.advId) !== item) {
      CVSDK.console.warn(`CVAdvManager drops a tap on an earlier ad. advId=[${item.advId}]`);
      return;
    }
    if (item.bClickAdvResultResponsed) {
      CVSDK.console.log('CVAdvManager.responseClickAdvResult /c/clickAdvResult alredy responsed');
      return;
    }
    item.bClickAdvResultResponsed = true;
    this.sdk.response('/c/clickAdvResult', { code: 1, msg, advId: item.advId, userData: item.userData });
  }

  private tellResult({ advId, userData }: CVAdvItem, isGood: boolean, msg: string) {
    this.sdk.response('/c/openAdvResult', { code: isGood ? 1 : 0, msg: msg || ADV_FAIL_TIP.NOAD, advId, userData });
  }

  private reportBannerTime() {
    if (!this.banner) return;
    const { item, since } = this.banner;
    this.sdk.statisManager.reportAdvClose(item, Math.round(Timer.now - since));
  }
}
