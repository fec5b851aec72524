/** A tour through the features: in by the door, the first thing that a child does there, and home again. */
import { afterAll, expect, test } from 'vitest';
import { todaysShare } from '../today';
import { saveSights } from './Onlooker';
import { browser } from './shippedPage';
import { Tourist } from './Tourist';
import { TOUR } from './tour';

/** How many games run at the same time: a single one would not use all cores. */
const MOST_TOURISTS = 3;

/** In Node, each run of the tour visits all features; here each day visits a third of them. `SHARE=all` visits all. */
const DAYS = 3;
const today = todaysShare(TOUR, DAYS);

const tourists: Promise<Tourist>[] = [];
const resting: Tourist[] = [];
const waiting: ((tourist: Tourist) => void)[] = [];

/** Returns a tourist on the hub who has nothing to do. */
async function callTourist(): Promise<Tourist> {
  const rested = resting.pop();
  if (rested) return rested;
  if (tourists.length === MOST_TOURISTS) return new Promise((called) => waiting.push(called));
  const tourist = Tourist.start(browser);
  tourists.push(tourist);
  return tourist;
}
function letRest(tourist: Tourist) {
  const call = waiting.shift();
  if (call) call(tourist);
  else resting.push(tourist);
}

afterAll(async () => {
  const seen = (await Promise.all(tourists)).flatMap(({ onlooker }) => onlooker.pictures);
  await saveSights('tour', seen);
}, 60_000);

const named = today.map((stop) => [stop.feature, stop] as const);
test.concurrent.each(named)('%s', { timeout: 600_000 }, async (_, stop) => {
  const tourist = await callTourist();
  try {
    await tourist.visit(stop);
    expect(tourist.onlooker.takeFaults()).toEqual([]);
  } catch (error) {
    // An error in one feature does not keep the tourist from the next.
    await tourist.startAnew();
    throw error;
  } finally {
    letRest(tourist);
  }
});
