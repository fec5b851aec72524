import type { AdvRequest } from '../bus/commands';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import type { AdvType } from '../settings/settings';
import type { CVTimer } from '../tools/CVTimer';

/** The steps that a channel's module reports of an ad. The ad manager adds "timeout" by itself. */
const REPORTED_STEPS = ['loading', 'ready', 'show', 'clicked', 'close', 'failed'] as const;
export type AdvLifeCycle = (typeof REPORTED_STEPS)[number] | 'timeout';

/** One request for an ad, and what has become of it. */
export class CVAdvItem {
  readonly advId: string;
  /** The type is null when the settings do not know the id. */
  readonly advType: AdvType | null;
  readonly advGroupId: string;
  readonly userData: string;
  readonly tag: string;
  /** The type whose rules the ad follows. A module that shows an ad of another type in its place changes it. */
  showAdvType: AdvType | null;

  // The channel's module fills these in for the statistics.
  statisChannelName = '';
  statisSdkAdvId = '';
  statisNativeAdTitle = '';

  /** The steps that have been handled. */
  readonly lifeCycleLog = new Set<AdvLifeCycle>();
  bOpenAdvResultResponsed = false;
  bClickAdvResultResponsed = false;
  timeoutTimer: CVTimer | null = null;

  /** `advData` is the whole request of the game. */
  constructor(readonly advData: AdvRequest) {
    const { advId, userData = '', tag = '' } = advData;
    this.advId = advId;
    this.userData = userData;
    this.tag = tag;
    const groups = Object.entries(CVConfig.getConfig().s_sdk_adv_info);
    const [groupId = advId, info] = groups.find(([, entry]) => entry?.group.includes(advId)) ?? [];
    if (!info) CVSDK.console.warn('CVAdvBase.searchAdvTypeByAdvId advType not found! advId: ', advId);
    this.advGroupId = groupId;
    this.advType = info?.type ?? null;
    this.showAdvType = this.advType;
  }

  /** From now on all reports of the channel's module are ignored, and only the time-out can end the request. */
  setLifeCycleLogAllCycle() {
    for (const step of REPORTED_STEPS) this.lifeCycleLog.add(step);
  }
}
