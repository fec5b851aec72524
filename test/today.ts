import { execFileSync } from 'node:child_process';
import { DAY } from '../src/core/tools/seconds';

/** In seconds since 1970, or 0 without a git history. */
function timeOfLastCommit(): number {
  try {
    return Number(execFileSync('git', ['log', '-1', '--format=%ct'], { encoding: 'utf8', stdio: 'pipe' }));
  } catch {
    return 0;
  }
}

/**
 * The number of the day of the last commit. Tests that would take too long check different things on every day of work,
 * but the same commit is tested in the same way on any day.
 */
export const TODAY = Math.floor(timeOfLastCommit() / DAY);

/**
 * For many similar tests: whether this one runs today. Each runs once in this many days.
 * `SHARE=all npx vitest run FILE` runs all of them, and with `-t NAME` one.
 */
export const hasTurn = (index: number, days: number) => process.env.SHARE === 'all' || index % days === TODAY % days;
/** Those of a long list that have their turn today. */
export const todaysShare = <Item>(items: readonly Item[], days: number) =>
  items.filter((_, index) => hasTurn(index, days));
