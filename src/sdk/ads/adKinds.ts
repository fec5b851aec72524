import { CVConfig } from '../settings/CVConfig';
import type { AdvType } from '../settings/settings';

/** The types of ads that the ad manager shows, and their names in commands and settings. */
export const AD_KINDS = {
  interstitial: { inCommands: 'Inter', inTimeout: 'inter', inLaunchCd: 'inter' },
  banner: { inCommands: 'Banner', inTimeout: 'banner', inLaunchCd: 'banner' },
  embedded: { inCommands: 'Embedded', inTimeout: 'embedded', inLaunchCd: 'embed' },
  video: { inCommands: 'Video', inTimeout: 'video', inLaunchCd: 'video' },
  url: { inCommands: 'Url', inTimeout: 'url', inLaunchCd: 'url' },
  paster: { inCommands: 'Paster', inTimeout: 'paster', inLaunchCd: 'paster' },
} as const;
export type AdKind = keyof typeof AD_KINDS;

export function isAdKind(type: AdvType | null): type is AdKind {
  return type !== null && type in AD_KINDS;
}

/** The name of the command that requests a step from the channel's modules, for an ad of this kind. */
export function commandFor(step: 'prepareShow' | 'show' | 'close', kind: AdKind) {
  return `/sdk/${step}${AD_KINDS[kind].inCommands}Adv` as const;
}

/** The settings for a kind of ad. Times are in seconds, and 0 means no rule. */
export function rulesOf(kind: AdKind) {
  const config = CVConfig.getConfig();
  const { inTimeout, inLaunchCd } = AD_KINDS[kind];
  return {
    timeout: config[`i_sdk_adv_${inTimeout}_timeout`] / 1000,
    launchCd: config[`i_sdk_adv_${inLaunchCd}_launch_cd`] / 1000,
    cd: config[`i_sdk_adv_type_${kind}_cd`] / 1000,
    dailyLimit: config[`i_sdk_adv_type_${kind}_daily_limit`],
  };
}
