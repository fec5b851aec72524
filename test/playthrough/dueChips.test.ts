/** After some games, won or lost, the player is offered a chip. The offer waits for her if she closes the page. */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import type { JumpId } from '../../src/contracts/rows';
import { JUMP_PANEL } from '../../src/tables/codes';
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

test.each<[entry: PanelName, jump: JumpId, play: (game: Game) => void]>([
  [
    'PanelFashionShowMain',
    JUMP_PANEL.FASHION_SHOW,
    (game) => {
      game.openSample('PanelFashionShow');
      // The duel is decided when the judges come in.
      const judge = game.find('PanelFashionShow/cc_spriteJudgeHead1')!;
      const { y } = judge;
      game.until(() => judge.y !== y, 200);
    },
  ],
  [
    'PanelFashionShow4Main',
    JUMP_PANEL.FASHION_SHOW4,
    (game) => {
      game.openSample('PanelFashionShow4');
      game.waitFor('PanelFashionShow3End', 240);
    },
  ],
  ['PanelSkatingStage', JUMP_PANEL.FASHION_SKATING, skateOn('PanelFashionSkating', 'PanelSkatingRevive')],
  [
    'PanelSkatingPreview',
    JUMP_PANEL.FASHION_SKATING_2ND_PHASE,
    skateOn('PanelFashionSkating2ndPhase', 'PanelSkating2ndPhaseRevive'),
  ],
])('who closes the page before the offer gets it on %s, once', { timeout: 600_000 }, async (entry, jump, play) => {
  const visit = async (earlier: Game) => {
    const game = await enterHub(earlier, 60);
    game.registry.mgrJumpPanel.jumpTo(jump);
    game.waitFor(entry, 30);
    game.run(4);
    return game;
  };
  const game = await enterHub();
  play(game);
  expect(game.panels).not.toContain(OFFER);
  const later = await visit(game);
  expect(later.panels).toContain(OFFER);
  later.tap(`${OFFER}/cc_buttonClose`);
  later.run(2);
  expect((await visit(later)).panels).not.toContain(OFFER);
});
