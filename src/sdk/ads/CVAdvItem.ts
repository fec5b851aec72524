import type { AdvRequest } from '../bus/commands';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import type { AdvType } from '../settings/settings';
import type { CVTimer } from '../tools/CVTimer';

/** What a channel tells about an ad that was asked for. */
export type AdvLifeCycle = 'loading' | 'ready' | 'show' | 'clicked' | 'close' | 'failed' | 'timeout';

/** One request for an ad. */
export class CVAdvItem {
  readonly advId: string;
  /** Null when the settings do not know the id. */
  readonly advType: AdvType | null;
  readonly advGroupId: string;
  readonly userData: string;
  readonly tag: string;

  // For the statistics: where the ad comes from.
  statisChannelName = '';
  statisSdkAdvId = '';
  statisNativeAdTitle = '';

  /** What has happened to it so far. */
  readonly lifeCycleLog = new Set<AdvLifeCycle>();
  bOpenAdvResultResponsed = false;
  bClickAdvResultResponsed = false;
  timeout: CVTimer | null = null;

  constructor({ advId, userData = '', tag = '' }: AdvRequest) {
    this.advId = advId;
    this.userData = userData;
    this.tag = tag;
    const found = Object.entries(CVConfig.getConfig().s_sdk_adv_info).find(([, { group }]) => group.includes(advId));
    if (!found) CVSDK.console.warn('CVAdvBase.searchAdvTypeByAdvId advType not found! advId: ', advId);
    this.advGroupId = found?.[0] ?? advId;
    this.advType = found?.[1].type ?? null;
  }

  setSource(channelName: string, sdkAdvId: string, nativeAdTitle = '') {
    this.statisChannelName = channelName;
    this.statisSdkAdvId = sdkAdvId;
    this.statisNativeAdTitle = nativeAdTitle;
  }
}
