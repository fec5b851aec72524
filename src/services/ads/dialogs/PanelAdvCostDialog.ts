import type { PanelContexts } from '../../../contracts/panels';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { withNodes } from '../../../ui/base/withNodes';
import { OfferDialog, setText } from './OfferDialog';

/** Statistics event: the player refuses the offer of a dance game. */
const DANCE_REFUSED = { event: 49003, value: 2 };
/** Three buttons fit side by side only at this scale. */
const CROWDED_SCALE = 0.7;

const NODES = {
  cc_buttonClose: 'UIButton',
  cc_layoutBtns: 'UIHVLayout',
  cc_buttonCost: 'UIButton',
  cc_costLabel: 'Label',
  cc_costCount: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_advLabel: 'Label',
} as const;

/** Offers something for an ad, or for diamonds. */
export class PanelAdvCostDialog extends withNodes(OfferDialog<PanelContexts['PanelAdvCostDialog']>, NODES) {
  override buildUi() {
    super.buildUi();
    const { advText, costText, cost } = this.context ?? {};
    setText(this.advLabel, advText);
    setText(this.costLabel, costText);
    if (cost !== undefined) this.costCount.text = `${cost}`;

    const isStrict = db.cop.b_headline_strict_ad === 1;
    const hasCost = db.cop.b_show_adv_cost !== 0;
    const scale = isStrict && hasCost ? CROWDED_SCALE : 1;
    Object.assign(this.layoutBtns.node, { scaleX: scale, scaleY: scale });
    this.buttonCost.node.visible = hasCost;
    this.buttonCancel.node.visible = isStrict;
    this.buttonClose.node.visible = !isStrict || !hasCost;
    this.layoutBtns.updateLayout(0, true);
  }

  on_click_buttonCost() {
    this.closeWith(this.context?.fOnClickCost);
  }
  on_click_buttonAdv() {
    this.closeWith(this.context?.fOnClickAdv);
  }
  on_click_buttonCancel() {
    this.leave();
  }
  on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    this.closeWith(() => {
      if (this.context?.bFromDanceWithMe) GameStatistics.statisCommonEvent(DANCE_REFUSED.event, DANCE_REFUSED.value);
    });
  }
}
