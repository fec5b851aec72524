import type { PanelContexts } from '../../../contracts/panels';
import { registry } from '../../../core/registry';
import { SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { withNodes } from '../../../ui/base/withNodes';
import { SuitPreview } from './SuitPreview';

const NODES = { cc_spriteTips: 'Sprite', cc_buttonSure: 'UIButton' } as const;

/**
 * The suit of the classroom's hero. After a game it also shows what was won; the opener has already given it.
 * No way leads here yet.
 */
export class PanelSuitDetailKeCen extends withNodes(
  SuitPreview<PanelContexts['PanelSuitDetailKeCen'] | undefined>,
  NODES,
) {
  protected firstSuit() {
    return SUITID_NAME_MAP.HBKC;
  }
  override buildUi() {
    super.buildUi();
    const { bResult = false, items = [] } = this.context ?? {};
    this.spriteTips.visible = !bResult;
    this.buttonSure.node.visible = bResult;
    if (bResult) this.liftList(this.reuseScrollParts.node);
    if (items.length > 0) registry.mgrAlert.alertItems(items);
  }
  on_click_buttonSure() {
    this.close();
  }
}
