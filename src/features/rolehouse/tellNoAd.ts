import { mgrAlert } from '../../hub/mgrAlert';

/** What an ad button says when there is no ad for it now. */
export function tellNoAd() {
  mgrAlert.alertText('广告拉取中，稍后再试');
}
