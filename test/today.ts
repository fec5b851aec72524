import { DAY } from '../src/core/tools/seconds';

/** The number of this day. Tests that would take too long check different things every day. */
export const TODAY = Math.floor(Date.now() / (DAY * 1000));

/**
 * For many similar tests: whether this one runs today. Each runs once in this many days.
 * `SHARE=all npx vitest run FILE` runs all of them, and with `-t NAME` one.
 */
export const hasTurn = (index: number, days: number) => process.env.SHARE === 'all' || index % days === TODAY % days;
/** Those of a long list that have their turn today. */
export const todaysShare = <Item>(items: readonly Item[], days: number) =>
  items.filter((_, index) => hasTurn(index, days));
