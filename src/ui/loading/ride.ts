import { type Sprite, Vector2 } from '../../platform';
import { getSelfGlobalPos } from '../helper/places';

const place = new Vector2();

/** Keeps the lipstick on its point of the turning wreath. Call it in every frame. `bg` holds both. */
export function ride(lipstick: Sprite, followTarget: Sprite, bg: Sprite) {
  const { x, y } = getSelfGlobalPos(followTarget, place, bg);
  lipstick.pos(x, y);
}
