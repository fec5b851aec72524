import type { PanelContexts } from '../../../contracts/panels';
import { withNodes } from '../../../ui/base/withNodes';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { mgrAdv } from '../mgrAdv';

const NODES = { cc_buttonClose: 'UIButton' } as const;

/** Offers something for an ad. It only asks: its opener plays the ad. */
export class PanelAdvDialog<
  Context extends PanelContexts['PanelAdvDialog'] = PanelContexts['PanelAdvDialog'],
> extends withNodes(ConfirmDialog, NODES)<Context> {
  protected override get isQuestion() {
    return true;
  }
  override buildUi() {
    super.buildUi();
    this.context.ad.closeWhenPaid(this);
  }
  /** Strict channels require a button to refuse beside the ad button, and no cross. */
  protected override placeButtons(hasCancelText: boolean) {
    const { isStrict } = mgrAdv;
    super.placeButtons(hasCancelText || isStrict);
    this.buttonClose.node.visible = hasCancelText || !isStrict;
  }
}
