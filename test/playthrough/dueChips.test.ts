/**
 * After many games the player is offered a chip. If she closes the page before that, the offer waits for her on the hub.
 */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import type { Game } from './Game';
import { enterHub } from './services';
import { startRun } from './skatingPlay';

const OFFER = 'PanelCollectOverRole';

/** Skates without a single swipe until the result shows. */
const skateOn = (run: 'PanelFashionSkating' | 'PanelFashionSkating2ndPhase', revive: PanelName) => (game: Game) => {
  startRun(game, run, run === 'PanelFashionSkating' ? 8 : 1);
  const giveUp = `${revive}/cc_buttonClose`;
  game.until(() => {
    if (game.playtest.canTap(giveUp)) game.tap(giveUp);
    return game.find(`${run}/cc_buttonAgain`) !== null;
  }, 120);
};
/** Walks to the judges, whose verdict ends a duel. */
function walkToJudges(game: Game) {
  game.openSample('PanelFashionShow');
  const judge = game.find('PanelFashionShow/cc_spriteJudgeHead1')!;
  const { y } = judge;
  game.until(() => judge.y !== y, 200);
}

test.each<[name: string, play: (game: Game) => void]>([
  ['a duel', walkToJudges],
  [
    'a quiz',
    (game) => {
      game.openSample('PanelFashionShow4');
      game.waitFor('PanelFashionShow3End', 240);
    },
  ],
  ['a race', skateOn('PanelFashionSkating', 'PanelSkatingRevive')],
  ['a flight', skateOn('PanelFashionSkating2ndPhase', 'PanelSkating2ndPhaseRevive')],
])('who closes the page after %s gets the offer on the hub, once', { timeout: 600_000 }, async (_, play) => {
  const game = await enterHub();
  play(game);
  expect(game.panels).not.toContain(OFFER);
  const later = await enterHub(game, 60);
  later.waitFor(OFFER);
  later.run(1);
  later.tap(`${OFFER}/cc_buttonClose`);
  later.run(3);
  expect(later.panels).toEqual(['PanelMain']);
  const last = await enterHub(later, 60);
  last.run(3);
  expect(last.panels).toEqual(['PanelMain']);
});

test('the gift of a duel is hers as soon as the judges come, and is shown when she leaves', async () => {
  const game = await enterHub();
  const { mgrAdv, mgrCollect } = game.registry;
  mgrCollect.lacksChipsOfRole = () => false;
  mgrAdv.checkActive = () => false;
  const held = () => ({ ...game.playtest.state().items });
  const before = held();
  walkToJudges(game);
  const gained = Object.keys(held()).filter((id) => held()[id]! > (before[id] ?? 0));
  expect(gained).not.toEqual([]);
  game.tap('PanelFashionShow/cc_buttonClose');
  game.waitFor('PanelItemGet');
});
