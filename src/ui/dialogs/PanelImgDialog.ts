import type { PanelContexts } from '../../contracts/panels';
import { withNodes } from '../base/withNodes';
import { ConfirmDialog, showPicture } from './ConfirmDialog';

const NODES = { cc_imageicon: 'Image' } as const;

/** A message with a picture and one or two buttons. */
export class PanelImgDialog extends withNodes(ConfirmDialog<PanelContexts['PanelImgDialog']>, NODES) {
  override buildUi() {
    super.buildUi();
    showPicture(this.imageicon, this.context);
  }
}
