/**
 * How a builder tells that the game may start while it goes on with what only single features need. One that does not
 * tell it holds up the game until it is done. The word travels as an order to the cores, which has nothing to do there.
 */
import { type Order, onAnyCore } from './cores';

const letGameStart = onAnyCore(import.meta.url, async () => {});
export default letGameStart;

export const letsGameStart = ({ module }: Order) => module === import.meta.url;
