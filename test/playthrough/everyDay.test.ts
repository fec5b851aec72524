/**
 * A child starts with nothing, plays every day, and gets nothing for free. Each day must be as good as the first.
 * `DAYS=30 CHILD=thrifty npx vitest run test/playthrough/everyDay` plays a month of one of the `CHILDREN`.
 */
import { expect, test } from 'vitest';
import { CHILDREN } from './children';
import { Player } from './Player';

const days = Number(process.env.DAYS ?? 7);
const name = (process.env.CHILD ?? 'hurried') as keyof typeof CHILDREN;

test(`${days} days of a ${name} child: each has something to look forward to`, async () => {
  const player = new Player(CHILDREN[name]);
  for (let day = 1; day <= days; day++) process.stdout.write(await player.playDay());
  expect(player.ledger.complaints).toEqual([]);
});
