import { registry } from '../../core/registry';

/** What an ad button says if there is no ad at the moment. */
export function tellNoAd() {
  registry.mgrAlert.alertText('广告拉取中，稍后再试');
}
