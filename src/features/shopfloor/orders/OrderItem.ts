/*
 * Shows one customer's order as a card that opens `PanelOrder` when tapped. The card can be given
 * another order later: `setData` keeps the places for parts that it has made, adds those that are
 * lacking and switches off the spare ones. The places are tappable views of their own, so they
 * call back to the same `openOrder` as the card.
 */
import type { StatisticsId } from '../../../contracts/rows';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import type { Order } from '../inside/mgrInside';
import { OrderPartItem } from './OrderPartItem';

/** Statistics event: a customer was chosen. */
const CHOSEN: StatisticsId = 3062;
const SLOT_SCALE = 0.7;

const NODES = { cc_head: 'Sprite', cc_layout: 'UIHVLayout', cc_price: 'Label', cc_score: 'Label' } as const;

/** An order in the letter: the customer, what she wants, and her budget. */
export class OrderItem extends withNodes(ViewBase<void>, NODES) {
  static readonly RESOURCE = 'res/prefab/OrderItem.json';

  private order!: Order;
  private readonly partItems: OrderPartItem[] = [];

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.openOrder());
  }

  setData(order: Order) {
    this.order = order;
    this.callIfLoaded(() => {
      const { parts, roleId, czDb } = order;
      while (this.partItems.length < parts.length) this.addPartItem();
      for (const [index, item] of this.partItems.entries()) {
        const part = parts[index];
        // After an order with four parts, one with two parts leaves two places switched off but
        // ready for later use.
        item.enable = part !== undefined;
        if (part) item.fillTypeOnly(part);
      }
      this.head.loadImage(db.get_role_db(roleId)?.head);
      this.price.text = `${czDb.money}`;
      // The scores are listed by the number of parts, starting at one: an order with three parts
      // reads index 2.
      this.score.text = `${czDb.partsScore[parts.length - 1]}`;
    });
  }
  private addPartItem() {
    const item = this.own(new OrderPartItem({ onFclick: () => this.openOrder() }));
    item.setScale(SLOT_SCALE);
    item.callIfLoaded(() => this.layout.addChild(item.node));
    this.partItems.push(item);
  }
  private openOrder() {
    mgrAlert.openPanelLoading('PanelOrder', this.order);
    GameStatistics.statisCommonEvent(CHOSEN);
  }
}
