/** Where the four places of the carousel stand. An offset of 1 turns it by one place. */
import { Mathf } from '../../../core/tools/Mathf';

/** Where each cell stands when the ring is not turned. */
export const ORIGINS = [0, 1, 2, 3];
/** The ring is seen from a little above. */
const RADIUS = { x: 200, y: 30 };
const LIFT = -100;
const SMALLEST = 0.6;

/** A throw gets no faster above the first speed and no shorter below the second, both in pixels per second. */
const FASTEST = 4000;
const SLOWEST = 1000;
const SHORTEST = 0.1;
const LONGEST = 1;
const CELL = 800;

/** Halves are rounded away from zero. */
const nearest = (value: number) => Math.sign(value) * Math.round(Math.abs(value));
const wrapped = (value: number, size: number) => ((value % size) + size) % size;

/** Where the cell of this origin stands, how large it is, and which of the suits it shows. */
export function placeOf(origin: number, offset: number, suits: number) {
  const turn = origin + offset;
  const angle = (turn * Math.PI) / 2;
  const nearness = (1 - Math.cos(angle)) / 2;
  return {
    x: RADIUS.x * Math.sin(angle),
    y: -RADIUS.y * Math.cos(angle) + LIFT,
    nearness,
    scale: Mathf.lerp(SMALLEST, 1, nearness),
    suit: suits > 0 ? wrapped(wrapped(nearest(turn), ORIGINS.length) - nearest(offset), suits) : -1,
  };
}

/** Where the ring comes to rest when it is released at this speed, in pixels per second, and after how many seconds. */
export function throwFrom(offset: number, velocity: number) {
  const speed = Mathf.clamp(velocity, -FASTEST, FASTEST);
  const seconds = Mathf.lerpFromInverseLerp(SHORTEST, LONGEST, SLOWEST, FASTEST, Math.abs(speed));
  return { seconds, offset: nearest(offset - (0.5 * speed * seconds ** 2) / CELL) };
}
