/** For pages: waiting for the game, and measured times. */
import type { Done } from '../../src/contracts/shared';
import { timer } from '../../src/platform';

export const wait = (ms: number) => new Promise((next) => setTimeout(next, ms));
export const frames = (count: number) => new Promise<void>((done) => timer.frameOnce(count, {}, done));
/** Waits until a function calls back. */
export const called = (begin: (done: Done) => void) => new Promise<void>((done) => begin(() => done()));

export const median = (values: readonly number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!;
