/**
 * How a builder says that the game may start while it continues with files that only single features need. If it never
 * says so, the game waits until the builder is done. The message travels as an order to the cores, which does nothing
 * there.
 */
import { type Order, onAnyCore } from './cores';

const letGameStart = onAnyCore(import.meta.url, async () => {});
export default letGameStart;

export const letsGameStart = ({ module }: Order) => module === import.meta.url;
