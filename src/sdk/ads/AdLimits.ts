import * as shape from '../../core/save/shape';
import { isOneDay, time } from '../../core/tools/dates';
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

/** Counts the ads that were shown, and holds new ones to the pauses and daily limits of the settings. */
export class AdLimits {
  private record: shape.ValueOf<typeof RECORD> = { advTypeDailyCountLog: {}, advTypeDailyRefreshTime: 0 };
  private readonly advTypeLastTriggerTimeLog = new Map<AdvType, number>();
  private sdkInitTime = 0;

  constructor(private readonly storage: CVStorageManager) {}

  init() {
    this.sdkInitTime = time();
    this.record = this.storage.getRecord('CVAdvManager', RECORD);
    this.refreshDay();
  }

  get secondsSinceStart() {
    return time() - this.sdkInitTime;
  }

  /** Gives how many ads of this type were shown today. */
  getCount(type: AdvType): number {
    return this.record.advTypeDailyCountLog[type] ?? 0;
  }

  /** Gives the time of the last ad of this type in this run. */
  getLastTime(type: AdvType): number | undefined {
    return this.advTypeLastTriggerTimeLog.get(type);
  }

  /** Gives the reason why no ad of this kind may be shown now, or null. */
  findRefusal(kind: AdKind): string | null {
    this.refreshDay();
    const { launchCd, cd, dailyLimit } = rulesOf(kind);
    if (this.secondsSinceStart < CVConfig.getConfig().i_sdk_adv_all_launch_cd / 1000) return 'in all adv launch cd';
    if (this.secondsSinceStart < launchCd) return `in ${kind} adv launch cd`;

    const sinceLast = time() - (this.getLastTime(kind) ?? 0);
    if (cd > 0 && sinceLast <= cd) {
      CVSDK.console.log(`广告类型[${kind}]cd中，请${Math.ceil(cd - sinceLast)}后再试`);
      return `${ADV_FAIL_TIP.BUSY} ${ADV_ERR_CODE.ADV_TYPE_CD}`;
    }
    const count = this.getCount(kind);
    if (dailyLimit > 0 && count >= dailyLimit) {
      CVSDK.console.log(`广告类型[${kind}]今日已播放${count}次，限制${dailyLimit}次。无法播放。`);
      return `${ADV_FAIL_TIP.NOAD} ${ADV_ERR_CODE.ADV_TYPE_DAILY_LIMIT}`;
    }
    return null;
  }

  countSuccess(type: AdvType) {
    this.advTypeLastTriggerTimeLog.set(type, time());
    this.record.advTypeDailyCountLog[type] = this.getCount(type) + 1;
    this.storage.setRecord('CVAdvManager', this.record);
  }

  private refreshDay() {
    if (isOneDay(this.record.advTypeDailyRefreshTime, time())) return;
    this.record = { advTypeDailyCountLog: {}, advTypeDailyRefreshTime: time() };
    this.storage.setRecord('CVAdvManager', this.record);
  }
}
