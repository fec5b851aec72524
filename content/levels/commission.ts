/** A client's wish, and what the client gives for it. */
import { CURRENCY } from '../../src/tables/items';
import type { Style } from '../models/wardrobe/wear';

/** The client's post, the player's comment and the client's answer. */
type Chat = readonly [post: string, comment: string, answer: string];

export interface Wish {
  readonly client: string;
  readonly styles: readonly [Style, Style];
  /** The text of the wish. It must contain the words for both styles. */
  readonly wish: string;
  readonly happy: Chat;
  readonly sad: Chat;
}
export interface Commission extends Wish {
  /** The reward is an item, or with `piece` one of the parts that the client lends for the level. */
  readonly reward: readonly [item: string, count: number] | 'piece';
}

export const coins = (count: number) => [CURRENCY.coin, count] as const;
export const diamonds = (count: number) => [CURRENCY.diamond, count] as const;
