/** Where scissors may remove something from a garment. */
import { ARM, SHOULDER } from '../doll/bones';
import { TURN } from '../shape/numbers';
import type { Vector3 } from '../shape/vectors';
import { fromFront } from './tops';

/** How far a place is inside the part that is cut off, in metres; below 0 it stays. */
export type Cut = (place: Vector3) => number;

const angleOf = ({ x, z }: Vector3) => Math.atan2(x, z);
const alongArm = ({ x, y, z }: Vector3) =>
  (Math.abs(x) - SHOULDER.x) * ARM.x + (y - SHOULDER.y) * ARM.y + (z - SHOULDER.z) * ARM.z;

/** A new hem at that height. An edge says how much higher it is at each angle around the doll. */
export const hem =
  (height: number, edge: (angle: number) => number = () => 0): Cut =>
  (place) =>
    height + edge(angleOf(place)) - place.y;
export const edges = {
  scallops: (count: number, depth: number) => (angle: number) => depth * Math.abs(Math.cos((count * angle) / 2)),
  points: (count: number, depth: number) => (angle: number) =>
    depth * Math.abs(1 - 2 * Math.abs(((angle / TURN) * count) % 1)),
  /** Higher in front than behind. */
  tail: (depth: number) => (angle: number) => depth * (0.5 + 0.5 * Math.cos(angle)),
  /** Higher on one side. */
  slant: (depth: number) => (angle: number) => depth * (0.5 + 0.5 * Math.sin(angle)),
};

/** The forms of holes, by their radius: how far inside a place is. */
const forms = {
  dot: (x: number, y: number, size: number) => size - Math.hypot(x, y),
  star: (x: number, y: number, size: number) =>
    size * (0.72 + 0.28 * Math.cos(5 * Math.atan2(x, y))) - Math.hypot(x, y),
  blossom: (x: number, y: number, size: number) =>
    size * (0.8 + 0.2 * Math.cos(5 * Math.atan2(x, y))) - Math.hypot(x, y),
  diamond: (x: number, y: number, size: number) => (size - Math.abs(x) * 1.4 - Math.abs(y)) * 0.6,
  heart: (x: number, y: number, size: number) => {
    const across = Math.abs(x) / size;
    const up = y / size + 0.1;
    return size * 0.7 * (1 - Math.hypot(across * 1.05, up * 1.15 - 0.75 * Math.sqrt(across)));
  },
};
/** A ring of holes around the doll, one of them in front. */
export const holes =
  (form: keyof typeof forms, count: number, height: number, size: number, turn = 0): Cut =>
  (place) => {
    const share = (angleOf(place) / TURN) * count + turn;
    const aside = (share - Math.round(share)) * (TURN / count) * Math.hypot(place.x, place.z);
    return forms[form](aside, place.y - height, size);
  };

/** An opening from the hem up, in the direction of an angle. */
export const slit =
  (angle: number, top: number, widest: number): Cut =>
  (place) => {
    const aside = fromFront(angleOf(place) - angle) * Math.hypot(place.x, place.z);
    return Math.min((top - place.y) * widest - aside, top - place.y);
  };

/** Shorter sleeves: everything this far from the shoulder is removed. */
export const cuff =
  (from: number): Cut =>
  (place) =>
    Math.abs(place.x) > 0.1 && place.y > 0.9 ? alongArm(place) - from : -1;

export const all =
  (...cuts: readonly Cut[]): Cut =>
  (place) =>
    Math.max(...cuts.map((cut) => cut(place)));
