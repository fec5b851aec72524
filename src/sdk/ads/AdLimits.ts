/*
 * Decides whether an ad may be shown now, from three things: the time since the SDK started, the
 * time since the last ad of the type, and today's count. `init` must run first, since it sets the
 * start time and loads the stored counts. `CVAdvManager` then calls `findRefusal` before it shows
 * an ad and `countSuccess` once the ad has a good result, so refused and failed ads use up
 * nothing.
 */
import * as shape from '../../core/save/shape';
import { Timer } from '../../core/Timer';
import { isOneDay } from '../../core/tools/dates';
import { ADV_ERR_CODE, ADV_FAIL_TIP } from '../CVConst';
import type { CVStorageManager } from '../channel/CVStorageManager';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import type { AdvType } from '../settings/settings';
import { type AdKind, rulesOf } from './adKinds';

const RECORD = shape.fields({
  advTypeDailyCountLog: shape.counts(),
  advTypeDailyRefreshTime: shape.number(0),
});

/** Counts the ads that were shown, and checks new ones against the pauses and daily limits of the settings. */
export class AdLimits {
  private record: shape.ValueOf<typeof RECORD> = { advTypeDailyCountLog: {}, advTypeDailyRefreshTime: 0 };
  /**
   * Kept in memory only: a restart ends the pauses, while the daily counts survive it in the
   * storage.
   */
  private readonly advTypeLastTriggerTimeLog = new Map<AdvType, number>();
  private sdkInitTime = 0;

  constructor(private readonly storage: CVStorageManager) {}

  init() {
    this.sdkInitTime = Timer.elapsed;
    this.record = this.storage.getRecord('CVAdvManager', RECORD);
    this.refreshDay();
  }

  get secondsSinceStart() {
    return Timer.elapsed - this.sdkInitTime;
  }

  /** How many ads of this type were shown today. */
  getCount(type: AdvType): number {
    return this.record.advTypeDailyCountLog[type] ?? 0;
  }

  /** The time of the last ad of this type in this run. */
  getLastTime(type: AdvType): number | undefined {
    return this.advTypeLastTriggerTimeLog.get(type);
  }

  /** The reason why no ad of this kind may be shown now, or null. */
  findRefusal(kind: AdKind): string | null {
    // Must come before the checks, or a limit reached yesterday would refuse today's first ad.
    this.refreshDay();
    // The first reason found wins, and the later checks do not run.
    return this.checkLaunch(kind) ?? this.checkPause(kind) ?? this.checkDailyLimit(kind);
  }

  private checkLaunch(kind: AdKind) {
    // The setting is in milliseconds: 1000 refuses ads of all kinds for the first second. The
    // kind's own `launchCd` is compared in seconds, and both waits must be over.
    const isEarlyForAll = this.secondsSinceStart < CVConfig.getConfig().i_sdk_adv_all_launch_cd / 1000;
    if (!isEarlyForAll && this.secondsSinceStart >= rulesOf(kind).launchCd) return null;
    CVSDK.console.log('广告处于启动请求cd中');
    return `in ${isEarlyForAll ? 'all' : kind} adv launch cd`;
  }

  private checkPause(kind: AdKind) {
    const { cd } = rulesOf(kind);
    if (cd <= 0) return null;
    // With no earlier ad in this run, the gap is the whole of `Timer.now`, a date in seconds, so
    // an ordinary pause does not hold back the first ad.
    const sinceLast = Timer.now - (this.getLastTime(kind) ?? 0);
    CVSDK.console.log(`检查广告类型cd。上次播放间隔${Math.floor(sinceLast)}秒，cd${Math.floor(cd)}秒`);
    // The gap must be longer than the pause: with 10 seconds, an ad is refused at exactly 10 and
    // allowed at 10.1.
    if (sinceLast > cd) return null;
    CVSDK.console.log(`广告类型[${kind}]cd中，请${Math.ceil(cd - sinceLast)}后再试`);
    return `${ADV_FAIL_TIP.BUSY} ${ADV_ERR_CODE.ADV_TYPE_CD}`;
  }

  private checkDailyLimit(kind: AdKind) {
    const { dailyLimit } = rulesOf(kind);
    // Zero or less means that there is no limit. With a limit of 2, counts of 0 and 1 pass and 2
    // is refused.
    if (dailyLimit <= 0) return null;
    const count = this.getCount(kind);
    CVSDK.console.log(`检查广告日限。今日已播放${count}次，日限制${dailyLimit}次`);
    if (count < dailyLimit) return null;
    CVSDK.console.log(`广告类型[${kind}]今日已播放${count}次，限制${dailyLimit}次。无法播放。`);
    return `${ADV_FAIL_TIP.NOAD} ${ADV_ERR_CODE.ADV_TYPE_DAILY_LIMIT}`;
  }

  countSuccess(type: AdvType) {
    this.advTypeLastTriggerTimeLog.set(type, Timer.now);
    this.record.advTypeDailyCountLog[type] = this.getCount(type) + 1;
    // Stored at once, so that a restart does not give the player a fresh allowance.
    this.storage.setRecord('CVAdvManager', this.record);
  }

  private refreshDay() {
    if (isOneDay(this.record.advTypeDailyRefreshTime, Timer.now)) return;
    // The counts of all types start again together. The times of the last ads stay, so a pause can
    // run on past midnight.
    this.record = { advTypeDailyCountLog: {}, advTypeDailyRefreshTime: Timer.now };
    this.storage.setRecord('CVAdvManager', this.record);
  }
}
