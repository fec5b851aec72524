/** For tests: a cake game without screens, and somebody who plays it. */
import { vi } from 'vitest';
import { partly } from '../../../../core/partly';
import { registry } from '../../../../core/registry';
import { items } from '../../../../data/testing';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { startHub } from '../../../../hub/testing';
import { Sprite } from '../../../../platform';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import type { DoufuLevelRow } from '../../../../tables/arcade';
import { type DouFuVersion, DOUFU_GAME_STATE as STATE } from '../../constants';
import { PeiZhengEnergy } from '../PeiZhengEnergy';
import type { CakeSettings } from '../settings';
import { DouFuGame } from './DouFuGame';
import { offsetX } from './measures';

/**
 * The fixed step in seconds by which play() moves the game, so a run does not depend on how fast
 * the test goes.
 */
const FRAME = 1 / 60;
const figure = { skeletonData: '', aniMode: 0, skin: '', scaleX: 1, scaleY: 1, timeScale: 1 } as const;
const FIGURES = ['q_daironghei', 'df_guilougongzhu', 'dangao', 'dangao1'];

/**
 * Call this before startLevel(): it fills the tables and sets the energy settings. The figures
 * share one plain row and differ only in their id.
 */
export function startCakes(levels: Readonly<Record<number, DoufuLevelRow>>, settings: CakeSettings) {
  startHub([], {
    item_db: items({ peizheng_staves_chip: {} }),
    doufu_level_db: levels,
    spine_db: Object.fromEntries(FIGURES.map((id) => [id, { ...figure, id }])),
  });
  // Only this one method is provided, and it answers that no chips are lacking.
  registry.mgrCollect = partly({ lacksChipsOf: () => false });
  vi.spyOn(mgrAlert, 'playParticleEffect').mockReturnValue(null);
  vi.spyOn(mgrVideoRecorder, 'stopRecordGameVideo').mockReturnValue();
  PeiZhengEnergy.gameCfg = settings;
}
export function startLevel(version: DouFuVersion, levelIdx: number) {
  const game = DouFuGame.create(new Sprite(), new Sprite(), version);
  game.loadLevel(levelIdx);
  game.start();
  return game;
}

/** Plays until `isOver`. Each cake is tapped this many seconds after this share of its way. */
export function play(game: DouFuGame, isOver: () => boolean, late: () => number = () => 0.05, share = 0.26) {
  // Null until the cake passes its mark, then the seconds left before the tap. It goes back to
  // null between cakes, so late() is asked once for each.
  let toWait: number | null = null;
  // Gives up after 7200 frames, which are 120 seconds of play, if `isOver` never holds.
  for (let frame = 0; frame < 60 * 120 && !isOver(); frame++) {
    const isComing = game.getState() === STATE.MOVE_IN;
    // With a share of 0.26 the mark lies 500 * 0.74 = 370 from the middle.
    if (!isComing) toWait = null;
    else if (toWait === null && Math.abs(game.cakeX) < offsetX * (1 - share)) toWait = late();
    if (toWait !== null) {
      // Just one frame falls into this window. A wait of 0.04 runs 0.04, 0.023, 0.007, so the tap
      // comes on the third frame, and below 0 no other follows. Infinity never gets here.
      if (toWait >= 0 && toWait < FRAME) game.jump();
      toWait -= FRAME;
    }
    game.updateState(FRAME);
  }
}
/**
 * Returns the state actually reached, which differs from the wanted one if the time ran out.
 */
export function playTo(game: DouFuGame, state: number, late?: () => number) {
  play(game, () => game.getState() === state, late);
  return game.getState();
}
/** A player who never taps. */
export const NEVER = () => Infinity;
