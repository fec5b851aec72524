/*
 * Shows two labelled buttons that each close the dialog with their own handler from the context,
 * while the cross closes it with none, so neither handler runs then. Title, description and the
 * tie to the ad come from the base class.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { withNodes } from '../../../ui/base/withNodes';
import { OfferDialog, setText } from './OfferDialog';

const NODES = {
  cc_buttonOther: 'UIButton',
  cc_otherLabel: 'Label',
  cc_buttonAdv: 'UIButton',
  cc_advLabel: 'Label',
} as const;

/** Offers something for an ad, or something else instead. */
export class PanelAdvAndOtherDialog extends withNodes(OfferDialog<PanelContexts['PanelAdvAndOtherDialog']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    super.buildUi();
    setText(this.advLabel, this.context.advText);
    setText(this.otherLabel, this.context.otherText);
  }

  on_click_buttonOther() {
    this.closeWith(this.context.fOnClickOther);
  }
  on_click_buttonAdv() {
    this.closeWith(this.context.fOnClickAdv);
  }
  override on_click_buttonClose() {
    this.closeWith();
  }
}
