/**
 * A child plays every game to its end, and closes all dialogs. If only the cross of a screen is left then, a finger
 * must point at it, because nothing else tells her that the game is over. What she does there must be heard: who cannot
 * read learns from sounds that she has found, won or lost something.
 */
import { expect, test, vi } from 'vitest';
import { PANEL_STYLE } from '../../src/core/panel/PANEL_STYLE';
import { todaysShare } from '../today';
import { WAYS_OUT } from './atHome';
import type { Game } from './Game';
import { GAMES, PLAYS, startToPlay } from './plays';

const DAYS = 10;
/** After this many seconds nothing more opens by itself. */
const LAST_OFFER = 30;

/** The click of all buttons, and the chime of all presents. */
const EVERYWHERE = ['zlvsd_01', 'zlvsd_14'];
/** Here she only looks around, or leaves before anything is decided. */
const QUIET = ['house', 'characters', 'dolls', 'dollsRoom', 'staves', 'pets'];

/** Here a finger only steers somebody, who is heard when she catches something. */
const STEERED = /Skating|Parkour|LifeGame/;
/** Seconds until a thing that was let go has landed. */
const LANDS = 0.5;

/** The screens on which she has moved something with a finger, and has heard nothing. */
function watchDrags(game: Game) {
  const silent = new Set<string>();
  const playSound = vi.spyOn(game.inside.sound, 'playSound');
  const { drag } = game;
  game.drag = (...way) => {
    const panel = game.panels.at(-1)!;
    const before = playSound.mock.calls.length;
    const isSilent = () => playSound.mock.calls.length === before && !STEERED.test(panel);
    drag.apply(game, way);
    if (isSilent()) game.run(LANDS);
    if (isSilent()) silent.add(panel);
  };
  return silent;
}

const today = todaysShare(PLAYS, DAYS);
test.each(today)('%s: she hears what she does, and at the end she sees how to go on', async (name, way) => {
  const game = await startToPlay();
  game.heard.clear();
  const silentDrags = watchDrags(game);
  await way(game);
  expect([...silentDrags]).toEqual([]);
  const voices = game.registry.db.get_voice_db_map();
  const heard = [...game.heard].filter((id) => !(id in voices) && !EVERYWHERE.includes(id));
  if (name in GAMES && !QUIET.includes(name)) expect(heard).not.toEqual([]);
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
