import { type Sprite, Vector2 } from '../../platform';
import { UpdateCom } from '../base/UpdateCom';
import { getSelfGlobalPos } from '../helper/places';

/** Keeps the lipstick on its point of the turning wreath. `bg` holds both. */
export function ride(lipstick: Sprite, followTarget: Sprite, bg: Sprite) {
  const place = new Vector2();
  lipstick.addComponent(UpdateCom).lateUpdate = () => {
    const { x, y } = getSelfGlobalPos(followTarget, place, bg);
    lipstick.pos(x, y);
  };
}
