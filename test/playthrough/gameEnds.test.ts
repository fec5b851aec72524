/**
 * A child plays every game to its end, and closes all dialogs. If only the cross of a screen is left then, a finger
 * must point at it, because nothing else tells her that the game is over.
 */
import { expect, test } from 'vitest';
import { PANEL_STYLE } from '../../src/core/panel/PANEL_STYLE';
import { todaysShare } from '../today';
import { WAYS_OUT } from './atHome';
import { PLAYS, startToPlay } from './plays';

const DAYS = 10;
/** After this many seconds nothing more opens by itself. */
const LAST_OFFER = 30;

const today = todaysShare(PLAYS, DAYS);
test.each(today)('%s: at the end the player sees how to go on', async (_, way) => {
  const game = await startToPlay();
  await way(game);
  for (let second = 0; second < LAST_OFFER; second++) {
    game.run(1);
    const top = game.registry.mgrPanel.getDialogViewStack().at(-1);
    if (!top || top.panelStyle === PANEL_STYLE.fullScreen) continue;
    const wayOut = WAYS_OUT.map((button) => `${top.panelName}/${button}`).find((path) => game.playtest.canTap(path));
    if (wayOut) game.tap(wayOut);
  }
  const [only, ...others] = game.targets;
  if (others.length > 0 || !only?.path.endsWith('/cc_buttonClose')) return;
  expect(only.node.children.some((node) => node instanceof game.inside.GuideFinger)).toBe(true);
});
