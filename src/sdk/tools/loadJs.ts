import { host } from '../../platform';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';

/**
 * Adds a script to the page, and reports whether it has run. A script can do everything that the game can, so it must
 * come from the page's own origin, or its address must be in the build's settings. Online parameters cannot allow one.
 * @public For the modules of channels.
 */
export function loadJs(url: string, done: (hasRun: boolean) => void, isCrossOrigin = false) {
  if (isOfOwnOrigin(url) || isInSettings(url)) {
    host.loadScript(url, isCrossOrigin, done);
    return;
  }
  CVSDK.console.warn('CVTools.loadJs refuses a script from', url);
  done(false);
}

function isOfOwnOrigin(url: string) {
  try {
    const { origin, protocol } = new URL(url, host.address);
    return /^https?:$/.test(protocol) && origin === new URL(host.address).origin;
  } catch {
    return false;
  }
}

function isInSettings(url: string) {
  return /^https?:\/\//.test(url) && Object.values(CVConfig.getBuildConfig()).includes(url);
}
