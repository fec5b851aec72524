import type { PanelContexts } from '../../contracts/panels';
import type { Image } from '../../platform';
import { ConfirmDialog } from './ConfirmDialog';

/** A message with a picture and one or two buttons. */
export class PanelImgDialog extends ConfirmDialog<PanelContexts['PanelImgDialog']> {
  override resourceName = 'res/ui/PanelImgDialog.json';
  declare readonly imageicon: Image;

  constructor(context?: PanelContexts['PanelImgDialog']) {
    super(context);
    this._exportNodeInfo.cc_imageicon = 'Image';
  }

  override buildUi() {
    super.buildUi();
    const { url, scaleIcon } = this.context ?? {};
    if (url) this.imageicon.skin = url;
    if (scaleIcon) this.imageicon.scaleX = this.imageicon.scaleY = scaleIcon;
  }
}
