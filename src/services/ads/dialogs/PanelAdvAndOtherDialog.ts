import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import type { Label } from '../../../platform';
import { OfferDialog, setText } from './OfferDialog';

/** Offers something for an ad, or something else. */
export class PanelAdvAndOtherDialog extends OfferDialog<PanelContexts['PanelAdvAndOtherDialog']> {
  override resourceName = 'res/ui/PanelAdvAndOtherDialog.json';
  override panelLayer = PANEL_LAYER.DIALOG;
  override _exportNodeInfo = {
    cc_mask: 'Sprite',
    cc_bg: 'Box',
    cc_titleLabel: 'Label',
    cc_descLabel: 'Label',
    cc_buttonClose: 'UIButton',
    cc_buttonOther: 'UIButton',
    cc_otherLabel: 'Label',
    cc_buttonAdv: 'UIButton',
    cc_spriteAdFlag: 'Sprite',
    cc_advLabel: 'Label',
  };
  declare readonly otherLabel: Label;
  declare readonly advLabel: Label;

  override buildUi() {
    super.buildUi();
    setText(this.advLabel, this.context?.advText);
    setText(this.otherLabel, this.context?.otherText);
  }

  on_click_buttonOther() {
    this.closeWith(this.context?.fOnClickOther);
  }
  on_click_buttonAdv() {
    this.closeWith(this.context?.fOnClickAdv);
  }
  on_click_buttonClose() {
    this.closeWith();
  }
}
