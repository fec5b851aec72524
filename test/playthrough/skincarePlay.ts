/** A child plays the steps of skincare in the game under test. */
import { JUMP_PANEL } from '../../src/tables/codes';
import { AREAS, PASSES, type SkincareStep, strokeOf, TOOL, TOOL_BUTTON } from '../skincareStrokes';
import type { Game } from './Game';
import { press } from './presses';

export function enterBath(game: Game) {
  game.goTo(JUMP_PANEL.SKINCARE, 'PanelSkincare');
  game.waitToTap(TOOL_BUTTON.free);
  game.run(1);
}
/** Waits for the tools of the step, and taps one. */
export function chooseTool(game: Game, kind: keyof typeof TOOL_BUTTON = 'free') {
  press(game, TOOL_BUTTON[kind]);
  game.run(1);
}
/** Drags the chosen tool, or a bare finger, over the face until the step is done. */
export function playStep(game: Game, step: SkincareStep) {
  const isRunning = () => game.playtest.skincareStep === step;
  game.until(isRunning);
  for (let pass = 0; isRunning(); pass++) {
    if (pass === PASSES) throw new Error(`${step} does not end`);
    const points = strokeOf(step, pass, game.stage.width, game.stage.height);
    if (AREAS[step]) points.unshift(game.placeOf(game.find(TOOL)!)!);
    game.drag(points, isRunning);
  }
}

/** Steps that `tools` does not name are played with the free tool. */
export function playSteps(
  game: Game,
  steps: readonly SkincareStep[],
  tools: { [Step in SkincareStep]?: 'diamonds' | 'ad' } = {},
) {
  for (const step of steps) {
    if (!step.startsWith('SI_')) chooseTool(game, tools[step]);
    playStep(game, step);
  }
}
