import { WATCH_DRAWING } from './drawing';

/** How many ms of game time a frame takes in a hurry. */
const FRAME_MS = 1000 / 30;

/**
 * Runs before the game, and lets it play as fast as the machine can: frames follow each other without a pause, and each
 * takes the same time for the game. The speed is normal while files load and while the game draws to the screen.
 */
export const HURRY = `${WATCH_DRAWING}
{
  const now = performance.now.bind(performance);
  const ask = globalThis.requestAnimationFrame.bind(globalThis);
  const { port1, port2 } = new MessageChannel();
  /** The game's clock is this far ahead of the real one. */
  let ahead = 0;
  let last = 0;
  let waiting = [];
  performance.now = () => now() + ahead;

  const run = () => {
    last = performance.now();
    for (const call of waiting.splice(0)) call(last);
  };
  port1.onmessage = () => {
    ahead += Math.max(0, last + ${FRAME_MS} - performance.now());
    run();
  };
  globalThis.requestAnimationFrame = (call) => {
    if (waiting.push(call) > 1) return;
    if (globalThis.playtest?.isQuiet() && !drawing.isShown) port2.postMessage(null);
    else ask(run);
  };
}`;
