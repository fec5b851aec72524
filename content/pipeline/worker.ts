/** The process for one core: it executes orders, one at a time. */
import { constants, setPriority } from 'node:os';
import type { Answer, Order } from './cores';

async function carryOut({ id, module, values }: Order): Promise<Answer> {
  try {
    const { default: work } = (await import(module)) as { default: (...values: readonly unknown[]) => unknown };
    return { id, result: await work(...values) };
  } catch (error) {
    return { id, error: error instanceof Error ? (error.stack ?? error.message) : String(error) };
  }
}

// The game may already be running, and must not wait for a core.
setPriority(constants.priority.PRIORITY_BELOW_NORMAL);
process.on('message', async (order: Order) => process.send?.(await carryOut(order)));
