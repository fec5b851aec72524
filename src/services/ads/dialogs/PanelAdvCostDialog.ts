/*
 * Lets a player take an offer for an ad, for diamonds or not at all. The base class fills title
 * and description, then `buildUi` hands the buttons to `showWaysToPay`, which arranges them for
 * the channel. Both ways to refuse share one path, which may count the refusal.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { withNodes } from '../../../ui/base/withNodes';
import { showWaysToPay } from '../showWaysToPay';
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
    const { ad, advText, costText, cost } = this.context;
    setText(this.advLabel, advText);
    setText(this.costLabel, costText);
    this.costCount.text = `${cost}`;

    // A result of true hides the cross. With an ad and a price on a strict channel, the button to
    // refuse becomes the third in the row, at scale 0.7, and replaces the cross. With the ad alone
    // there, both stay.
    this.buttonClose.node.visible = !showWaysToPay(ad.isThere, {
      ad: this.buttonAdv,
      price: this.buttonCost,
      refuse: this.buttonCancel,
      row: this.layoutBtns.node,
      crowded: CROWDED_SCALE,
    });
  }

  on_click_buttonCost() {
    this.closeWith(this.context.fOnClickCost);
  }
  on_click_buttonAdv() {
    this.closeWith(this.context.fOnClickAdv);
  }
  on_click_buttonCancel() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    this.closeWith(() => {
      if (this.context.bFromDanceWithMe) GameStatistics.statisCommonEvent(DANCE_REFUSED.event, DANCE_REFUSED.value);
    });
  }
}
