/**
 * How a child plays the runs on the ice: swiping along the route that proves a track can be won, and looking at how far
 * the skater is.
 */
import { findRoute, type Move } from '../../content/tracks/route';
import { RUSH, tracks } from '../../content/tracks/tracks';
import type { SkatingTrackRow } from '../../src/tables/running';
import type { Game } from './Game';

/** The runs against the clock, away from the chaser, and for fans. */
export const CLOCK = 'PanelFashionSkating';
export const CHASE = 'PanelFashionSkating2ndPhase';
export const FANS = 'PanelFashionSkating3rdPhase';
export type SkatingRun = typeof CLOCK | typeof CHASE | typeof FANS;

/** The marker of the top bar moves this many pixels. */
const FLAG_WAY = 255;
/** Milliseconds of a frame on a good device. */
const SMOOTH = 1000 / 60;
/** How far a finger moves for each swipe. */
const SWIPE = { left: [-60, 0], right: [60, 0], up: [0, -60], down: [0, 60] } as const;

export function swipe(game: Game, move: Move) {
  const x = game.stage.width / 2;
  const y = game.stage.height / 2;
  const [right, down] = SWIPE[move];
  game.drag([
    { x, y },
    { x: x + right, y: y + down },
  ]);
}

/** Opens a run, and waits until the skater may move. */
export function startRun(game: Game, panel: SkatingRun, stageId = 1) {
  game.playtest.open(panel, { stageId });
  game.until(() => game.panels.at(-1) === panel, 30);
  game.until(() => placeOf(game, panel) > 0 || game.registry.mgrGuide.isGuiding, 20);
}
/** How much of the course the skater has finished, from 0 to 1. */
export const placeOf = (game: Game, panel: SkatingRun) => game.find(`${panel}/cc_spritePosFlag`)!.x / FLAG_WAY;

/**
 * Skates to the end of the course, as long as nothing covers the run. The game may have drawn any track. With long
 * frames the swipes come too late to win every one.
 */
export function skate(game: Game, panel: SkatingRun, frameMs = SMOOTH) {
  const before = game.frameMs;
  game.frameMs = frameMs;
  const { stageData } = game.view<{ readonly stageData: SkatingTrackRow }>(panel);
  const track = tracks[stageData.stageModelId]!;
  const course = track.course();
  const swipes = findRoute(course, { speed: track.speed, rush: RUSH })!.flatMap(({ at, move }) =>
    move ? [{ at, move }] : [],
  );
  game.until(() => {
    const next = swipes[0];
    if (next && placeOf(game, panel) * course.length >= next.at) {
      swipe(game, next.move);
      swipes.shift();
    }
    return placeOf(game, panel) >= 1 || game.panels.at(-1) !== panel;
  }, 100);
  game.frameMs = before;
}
