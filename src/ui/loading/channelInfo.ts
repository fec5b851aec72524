import { registry } from '../../core/registry';
import type { Label, Sprite } from '../../platform';
import { setLogoImage } from '../helper/icons';

/** Shows the title and the publisher's notice as the channel wants them; nothing until the channel has told. */
export function showChannelInfo(logo: Sprite, licenceInfo: Label) {
  const info = registry.mgrSdk.getBaseChannelInfo();
  logo.visible = !!info;
  licenceInfo.visible = !!info?.isShowLicenceInfo && !!info.licenceInfo;
  if (!info) return;
  setLogoImage(logo);
  licenceInfo.text = info.licenceInfo;
}
