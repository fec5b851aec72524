/** Writes the clips of props. */
import { Euler, MathUtils, type Quaternion } from 'three';
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { rotation } from '../../models/creatures/acting';

export interface Move {
  /** The offset from the parent node. */
  readonly place?: Triple;
  /** Degrees. */
  readonly turn?: Triple;
  /** One factor for all directions, or one for each. */
  readonly scale?: number | Triple;
}

const KEYS_A_SECOND = 12;

export function turnOf(turned: Quaternion): Triple {
  const { x, y, z } = new Euler().setFromQuaternion(turned, 'YXZ');
  return [MathUtils.radToDeg(x), MathUtils.radToDeg(y), MathUtils.radToDeg(z)];
}

/**
 * `at` returns where each node is at a moment of the clip. It gets this moment as a share of the clip, from 0 to 1, and
 * in seconds. A node is a path of names joined by "/".
 */
export function motion(
  duration: number,
  at: (share: number, second: number) => Readonly<Record<string, Move>>,
): ClipFile {
  const last = Math.ceil(duration * KEYS_A_SECOND);
  const shares = Array.from({ length: last + 1 }, (_, i) => i / last);
  const moves = shares.map((share) => at(share, share * duration));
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
      ...(first.turn ? [track('rotation', ({ turn }) => rotation(turn!).toArray())] : []),
      ...(first.scale === undefined ? [] : [track('scale', ({ scale }) => factors(scale!))]),
    ];
  });
  return { duration, tracks };
}

/** A motion that starts again at its end. */
export const loop = (...way: Parameters<typeof motion>): ClipFile => ({ ...motion(...way), looping: true });

/** The animator of a thing that plays this clip from the start. */
export const playing = (name: string, clip: ClipFile) => ({
  layers: [{ name: '', default: name, states: [{ name, clip }] }],
});

const factors = (scale: number | Triple): Triple => (typeof scale === 'number' ? [scale, scale, scale] : scale);
