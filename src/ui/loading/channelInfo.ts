import { registry } from '../../core/registry';
import type { Label, Sprite } from '../../platform';
import { setLogoImage } from '../helper/icons';

/** The space below the publisher's notice. */
const MARGIN = 10;

/** Shows the title and the publisher's notice as the channel wants them; nothing until the channel has told. */
export function showChannelInfo(logo: Sprite, licenceInfo: Label) {
  const info = registry.mgrSdk.getBaseChannelInfo();
  logo.visible = !!info;
  licenceInfo.visible = !!info?.isShowLicenceInfo && !!info.licenceInfo;
  // The channel writes line breaks as a backslash and an n.
  licenceInfo.text = licenceInfo.visible ? info!.licenceInfo.replaceAll('\\n', '\n') : '';
  if (info) setLogoImage(logo);
}

/** Lets the health advice grow with the publisher's notice in it. */
export function growWithNotice(advice: Sprite, licenceInfo: Label) {
  const { height } = advice;
  licenceInfo.on('resize', advice, () => {
    advice.height = Math.max(height, licenceInfo.y + licenceInfo.height + MARGIN);
  });
}
