import type { AdvRequest } from '../bus/commands';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import type { AdvType } from '../settings/settings';
import { CVTimer } from '../tools/CVTimer';

/** The steps of an ad that a channel's module reports. The ad manager itself adds "timeout". */
const REPORTED_STEPS = ['loading', 'ready', 'show', 'clicked', 'close', 'failed'] as const;
export type AdvLifeCycle = (typeof REPORTED_STEPS)[number] | 'timeout';

/** The id and the entry of the settings group that contains this ad id. */
function findGroup(advId: string) {
  return Object.entries(CVConfig.getConfig().s_sdk_adv_info).find(([, { group }]) => group.includes(advId));
}

/** Returns null if the settings do not know the id. */
export function searchAdvTypeByAdvId(advId: string): AdvType | null {
  const [, entry] = findGroup(advId) ?? [];
  if (!entry) CVSDK.console.warn('CVAdvBase.searchAdvTypeByAdvId advType not found! advId: ', advId);
  return entry?.type ?? null;
}

/** An id that the settings do not know is its own group. */
export function searchAdvGroupIdByAdvId(advId: string): string {
  const [groupId] = findGroup(advId) ?? [];
  if (!groupId) CVSDK.console.warn('CVAdvBase.calcAdvGroupIdByAdvId adbGroupId not found! advId: ', advId);
  return groupId ?? advId;
}

/** One request for an ad, and its progress. */
export class CVAdvItem {
  readonly advId: string;
  /** The type is null if the settings do not know the id. */
  readonly advType: AdvType | null;
  readonly advGroupId: string;
  readonly userData: string;
  readonly tag: string;
  /** The type whose rules the ad follows. A module that shows an ad of another type instead changes it. */
  showAdvType: AdvType | null;

  // The channel's module fills these in for the statistics.
  statisChannelName = '';
  statisSdkAdvId = '';
  statisNativeAdTitle = '';

  /** The steps that have been handled. */
  readonly lifeCycleLog = new Set<AdvLifeCycle>();
  bOpenAdvResultResponsed = false;
  bClickAdvResultResponsed = false;
  /** Whether a video has ended, in any way. */
  bFinished = false;

  private timeoutTimer: CVTimer | null = null;

  /** `advData` is the whole request of the game. */
  constructor(readonly advData: AdvRequest) {
    const { advId, userData = '', tag = '' } = advData;
    this.advId = advId;
    this.userData = userData;
    this.tag = tag;
    this.advGroupId = searchAdvGroupIdByAdvId(advId);
    this.advType = searchAdvTypeByAdvId(advId);
    this.showAdvType = this.advType;
  }

  /** Starts the time-out of the request, unless it is already running. */
  startimeoutTimer(seconds: number, onTimeout: () => void) {
    if (!this.timeoutTimer?.isRunning()) this.timeoutTimer = CVTimer.callLater(seconds, onTimeout);
  }

  stopTimeoutTimer() {
    this.timeoutTimer?.stop();
  }

  /**
   * From now on all reports of the channel's module are ignored, and only the time-out can end the request.
   * @public For the modules of channels.
   */
  setLifeCycleLogAllCycle() {
    for (const step of REPORTED_STEPS) this.lifeCycleLog.add(step);
  }
}
