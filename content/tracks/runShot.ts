import { degrees } from '../models/shape/numbers';
import type { Shot } from '../studio/scene/photograph';

/** How far the camera is behind and above the doll, and how many degrees it looks down. */
interface View {
  readonly behind: number;
  readonly up: number;
  readonly down: number;
}

/** The doll at `z`, as the camera of a running game sees her. While she stands still, she looks at it. */
export const runShot = (
  z: number,
  { behind, up, down }: View,
  isStill: boolean,
  [width, height]: readonly [number, number] = [576, 1024],
): Shot => ({
  from: [0, up, z + behind],
  to: [0, up - Math.sin(degrees(down)), z + behind - Math.cos(degrees(down))],
  fieldOfView: 80,
  width,
  height,
  place: [0, 0, z],
  turn: isStill ? 0 : 180,
  ground: [1, 0, 0],
});
