/** What a child buys in the part shop, and what she is saving for. */
import type { ItemRow } from '../../src/contracts/rows';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Child } from './children';
import type { Game } from './Game';
import { PartShop, SALE_TAB, tabOf } from './PartShop';
import { clearRewards, tapTwice } from './services';

type Taste = Pick<Child, 'buys' | 'saves'>;

/** How many coins a diamond is worth to the player when she compares prices. */
const COINS_FOR_DIAMOND = 150;
const priceOf = ({ costItem, costCount = 0 }: ItemRow) =>
  costCount * (costItem === CURRENCY.diamond ? COINS_FOR_DIAMOND : 1);

/** The garments that the shop has for her: those that she has not bought yet. */
export function forSale({ registry: { db, mgrPart } }: Game): readonly ItemRow[] {
  return mgrPart.getBuyParts().map((id) => db.get_item_db(id)!);
}

/** What she would like to buy, her greatest wish first. */
function wishes(game: Game, { buys, saves }: Taste): readonly ItemRow[] {
  const { db, mgrSuit } = game.registry;
  const goods = forSale(game).filter(({ costItem }) => saves === 'clothes' || costItem === CURRENCY.coin);
  if (buys === 'stars') {
    const starsOf = ({ quality = 0 }: ItemRow) => quality;
    return goods.toSorted((one, other) => starsOf(other) - starsOf(one) || priceOf(other) - priceOf(one));
  }
  const costOf = (parts: readonly ItemRow[]) => parts.reduce((sum, part) => sum + priceOf(part), 0);
  const missing = mgrSuit.getAllSuits().map((id) =>
    db
      .get_suit_db(id)!
      .parts.filter((part) => game.count(part) === 0)
      .map((part) => db.get_item_db(part)!),
  );
  const suits = missing.filter((parts) => parts.every((part) => goods.includes(part)));
  return [...new Set([...suits.toSorted((one, other) => costOf(one) - costOf(other)).flat(), ...goods])];
}
const canPay = (game: Game, { costItem, costCount }: ItemRow) => game.count(costItem!) >= costCount!;

/** The garment for which the player is saving. */
export function nextWish(game: Game, taste: Taste): string {
  const wish = wishes(game, taste).find((part) => !canPay(game, part));
  if (!wish) return '';
  return `${wish.name} for ${wish.costCount} ${wish.costItem === CURRENCY.diamond ? 'diamonds' : 'coins'}`;
}

/** Buys one wish after the other, as long as there is money. */
export function shopping(game: Game, taste: Taste) {
  if (!wishes(game, taste).some((part) => canPay(game, part))) return;
  game.goTo(JUMP_PANEL.SHOP_PAER, 'PanelShopPart');
  const shop = new PartShop(game);
  for (const part of wishes(game, taste)) {
    if (!canPay(game, part)) continue;
    const offer = game.registry.mgrPart.speBuyPartData.find(({ itemId }) => itemId === part.id);
    // A few things are not sold today, but given for an ad.
    if (offer?.sell === 0) continue;
    shop.openTab(offer ? SALE_TAB : tabOf(part.gid!));
    shop.choose(part.id);
    tapTwice(game, 'PanelShopPart/cc_buttonBuy');
    clearRewards(game);
  }
}
