/** A child who copies exactly what the sliding finger of a guide shows. */
import type { XY } from '../../src/platform';
import type { Game } from './Game';

/** Watches one stroke of the finger from its start, and returns where it was in each frame. */
export function watchFinger(game: Game): XY[] {
  const finger = () => game.find('PanelGuide/cc_moveFinger');
  const isShown = () => finger()?.alpha === 1;
  game.until(() => !isShown());
  game.until(isShown);
  const places: XY[] = [];
  game.until(() => {
    if (!isShown()) return true;
    const { x, y } = finger()!;
    places.push({ x, y });
    return false;
  });
  return places;
}
