import { mgrAlert } from '../../hub/mgrAlert';

/** What an ad button says if there is no ad at the moment. */
export function tellNoAd() {
  mgrAlert.alertText('广告拉取中，稍后再试');
}
