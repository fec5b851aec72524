/*
 * Draws random parts that the player can pay for and shows them in the slots of the box.
 * partBuyFadeIn stores the draw in canBuyPartIds, and from then on a slot and its part are matched
 * by their shared index in that list. A tap goes through tryBuyPart with the same index. Starting
 * a purchase doesn't change the slot here; markOwned swaps the buy button for the owned label.
 */
import { buyPart, priceToday } from '../../../avatar/parts/buyPart';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { ItemId, PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { randomGotArrayDatas } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { iconOf } from '../../../data/tables/items';
import { mgrAlert } from '../../../hub/mgrAlert';
import { fadeIn, fadeOut } from '../../../ui/effects/entrances';
import { showPrice } from '../../../ui/helper/icons';
import { type AccompanyView, OFFERED } from './AccompanyView';
import { FADE } from './Invitation';

/** After a game, the character would like some parts that the player can afford. */
export class PartOffer {
  /** The offered parts, by slot. */
  private canBuyPartIds: readonly PartId[] = [];

  constructor(private readonly view: AccompanyView) {}

  get isShown() {
    return this.view.nodePartBuy.visible;
  }
  private get slots() {
    const { view } = this;
    return OFFERED.map((place) => ({
      node: view[`nodePart${place}`],
      icon: view[`spritePart${place}`],
      costIcon: view[`costIcon${place}`],
      costCount: view[`costCount${place}`],
      buy: view[`buttonBuyPart${place}`].node,
      owned: view[`labelOwned${place}`],
    }));
  }

  /** Returns false if the player cannot afford anything. */
  partBuyFadeIn(): boolean {
    // Each part is checked alone against what the player has, so buying one can leave too little
    // for the others.
    const isAffordable = (partId: PartId) => {
      const price = priceToday(partId);
      return price !== null && models.mItem.enoughItem(price.itemId, price.count);
    };
    const { slots, view } = this;
    this.canBuyPartIds = randomGotArrayDatas(mgrPart.getBuyParts().filter(isAffordable), slots.length);
    if (this.canBuyPartIds.length === 0) return false;
    // Runs over all slots, even beyond the list. With two parts for three slots, the third finds
    // no part and is hidden.
    for (const slot of slots.keys()) this.fill(slot);
    fadeIn(view.nodePartBuy, FADE);
    return true;
  }
  private fill(index: number) {
    const { node, icon, costIcon, costCount, buy, owned } = this.slots[index]!;
    const partId = this.canBuyPartIds[index];
    const price = partId ? priceToday(partId) : null;
    node.visible = price !== null;
    if (!partId || !price) return;
    icon.loadImage(iconOf(partId));
    showPrice(price, costCount, costIcon);
    buy.visible = true;
    owned.visible = false;
  }
  /** Marks an offered part that the player has just got, here or in the shop. */
  markOwned(itemId: ItemId) {
    // An item that isn't offered gives index -1, which finds no slot.
    const slot = this.slots[this.canBuyPartIds.indexOf(itemId)];
    if (!slot) return;
    slot.buy.visible = false;
    slot.owned.visible = true;
  }
  partBuyFadeOut(gone: Done) {
    fadeOut(this.view.nodePartBuy, FADE, gone);
  }

  tryBuyPart(index: number) {
    const partId = this.canBuyPartIds[index];
    // The price is asked for again, because priceToday can return null for a part.
    if (partId && priceToday(partId)) buyPart(partId);
    else mgrAlert.alertText('暂不可购买该物品');
  }
}
