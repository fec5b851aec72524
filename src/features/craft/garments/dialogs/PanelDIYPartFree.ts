/*
 * Shows the picture of the current contract's character beside the icon of the thing on loan, and
 * closes on the button.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { roleOf } from '../../../../data/tables/characters';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const CAT_SLOT = 18;

const NODES = {
  cc_imageRole: 'Sprite',
  cc_spritePart: 'Sprite',
  cc_buttonOk: 'UIButton',
} as const;

/** Says that a locked thing can be used this once. */
export class PanelDIYPartFree extends withNodes(PanelBase<PanelContexts['PanelDIYPartFree']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    // The contract may have no character, or one without an image. The sprite is then left as it
    // was, and the part's icon is loaded all the same.
    const image = roleOf(mgrGame.contractIndex)?.image;
    if (image) this.imageRole.loadImage(image);
    this.spritePart.loadImage(this.context.partIcon);
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  }
  on_click_buttonOk() {
    this.close();
  }
}
