/** What a player has in the evening, and what she can look forward to. */
import { CURRENCY, type ItemRow } from '../../src/tables/items';
import type { Child } from './children';
import { openQuest } from './followQuest';
import type { Game } from './Game';
import { mainQuestsOf } from './services';
import { forSale, nextWish } from './shopping';

type Progress = readonly [have: number, all: number];

export interface Evening {
  readonly coins: number;
  readonly diamonds: number;
  readonly clientTickets: number;
  /** What the clients whom she has pleased have wished for, since the first day. */
  readonly wishes: readonly string[];
  /** The prices of the garments that she could still buy. */
  readonly coinPrices: readonly number[];
  readonly diamondPrices: readonly number[];
  /** How much of all that the shop ever sells for coins is left, from 0 to 1. */
  readonly shopLeft: number;
  /** The garment for which she is saving. Empty if there is none. */
  readonly savesFor: string;
  /** The main quest on the hub. Empty if all are done. */
  readonly quest: string;
  /** How much of it she has done. */
  readonly questCount: number;
  readonly owns: Readonly<Record<'garments' | 'suits' | 'characters' | 'pets' | 'staves', Progress>>;
}

const sumOf = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0);

export function lookBack(game: Game, child: Child): Evening {
  const { db, mgrCollect, mgrLevel, mgrSuit } = game.registry;
  const { mQuest } = game.inside.models;
  const pricesOf = (goods: readonly ItemRow[], currency: string) =>
    goods.flatMap(({ costItem, costCount = 0 }) => (costItem === currency ? costCount : []));
  const coinPrices = pricesOf(forSale(game), CURRENCY.coin);
  const pleased = mgrLevel.getLastLevel() + Number(mgrLevel.isEndStage());
  const suits = mgrSuit.getAllSuits().map((id) => mgrSuit.getSuitTypeTitle(id));
  return {
    coins: game.count(CURRENCY.coin),
    diamonds: game.count(CURRENCY.diamond),
    clientTickets: game.count(CURRENCY.clientTicket),
    wishes: db
      .get_level_db_arr()
      .slice(0, pleased)
      .map(({ title }) => title),
    coinPrices,
    diamondPrices: pricesOf(forSale(game), CURRENCY.diamond),
    shopLeft: sumOf(coinPrices) / sumOf(pricesOf(Object.values(db.get_item_db_map()), CURRENCY.coin)),
    savesFor: nextWish(game, child),
    quest: mainQuestsOf(game).find(({ id }) => !mQuest.isFinish(id))?.name ?? '',
    questCount: openQuest(game)?.count ?? 0,
    owns: {
      garments: [sumOf(suits.map(([owned]) => owned)), sumOf(suits.map(([, all]) => all))],
      suits: mgrCollect.getSuitCollectProgress(),
      characters: mgrCollect.getRoleCollectProgress(),
      pets: mgrCollect.getPetCollectProgress(),
      staves: mgrCollect.getStaffCollectProgress(),
    },
  };
}
