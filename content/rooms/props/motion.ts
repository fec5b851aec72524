/** Writes the clips of props. */
import { Euler, Quaternion } from 'three';
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { degrees } from '../../models/shape/numbers';

export interface Move {
  /** The offset from the parent node. */
  readonly place?: Triple;
  /** Degrees. */
  readonly turn?: Triple;
  /** One factor for all directions, or one for each. */
  readonly scale?: number | Triple;
}

const KEYS_A_SECOND = 12;

/** `at` returns where each node, a path of names joined by "/", is from 0, the start, to 1, the end. */
export function motion(duration: number, at: (share: number) => Readonly<Record<string, Move>>): ClipFile {
  const last = Math.ceil(duration * KEYS_A_SECOND);
  const shares = Array.from({ length: last + 1 }, (_, i) => i / last);
  const moves = shares.map(at);
  const times = Float32Array.from(shares, (share) => share * duration);
  const tracks = Object.entries(moves[0]!).flatMap(([node, first]) => {
    const track = (part: Track['part'], values: (move: Move) => readonly number[]): Track => ({
      path: node.split('/'),
      part,
      times,
      values: Float32Array.from(moves.flatMap((nodes) => values(nodes[node]!))),
    });
    return [
      ...(first.place ? [track('position', ({ place }) => place!)] : []),
      ...(first.turn ? [track('rotation', ({ turn }) => rotation(turn!))] : []),
      ...(first.scale === undefined ? [] : [track('scale', ({ scale }) => factors(scale!))]),
    ];
  });
  return { duration, tracks };
}

const factors = (scale: number | Triple): Triple => (typeof scale === 'number' ? [scale, scale, scale] : scale);
const rotation = ([x, y, z]: Triple) =>
  new Quaternion().setFromEuler(new Euler(degrees(x), degrees(y), degrees(z), 'YXZ')).toArray();
