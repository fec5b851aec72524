/** A shell that opens, and its pearl. */
import type { ToneName } from '../../kit/theme/color';
import { ball, sheet } from '../../models/shape/forms';
import { smooth, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { build, type Thing } from '../language/things';
import { bold } from './forms';

const RADIUS = 0.62;
const HINGE = -0.3;
const bones = {
  low: { place: v(0, 0.16, HINGE), parent: null },
  lid: { place: v(0, 0.16, HINGE), parent: null },
};

export const shell = (tone: ToneName): Thing =>
  build(tone, { height: 0.9, middle: 0.4, bones }, (ramps) => {
    /** `side` 1 is the lid. */
    const half = (side: number) => {
      const at = (round: number, out: number) => {
        const across = Math.cos(round * TURN);
        const angle = 1.25 * across;
        const rib = 1 + 0.05 * Math.abs(Math.cos(angle * 7));
        const reach = RADIUS * (0.12 + 0.88 * out) * (0.8 + 0.2 * Math.cos(angle)) * 1.5;
        const bulge = 0.24 * Math.sin(Math.PI * out ** 0.8) * rib * (1 - 0.35 * across ** 2) + 0.02 * Math.sin(round * TURN);
        return v(Math.sin(angle) * reach, 0.16 + side * bulge, HINGE + Math.cos(angle) * reach);
      };
      const shape = sheet(at, { columns: 44, rows: 10, isTurned: side > 0 });
      return bold(3, ramps.paint('body', shape, (corner) => 0.35 + 0.45 * Math.hypot(shape.corners[corner]!.place.x, shape.corners[corner]!.place.z - HINGE) + 0.2 * shape.corners[corner]!.normal.y));
    };
    return [half(1).on('lid'), half(-1).on('low')];
  });
export const pearl = (tone: ToneName): Thing =>
  build(tone, { height: 0.3, floats: true }, (ramps) => [
    bold(2, ramps.paint('white', ball(v(0, 0, 0), 0.13, { columns: 24, rows: 14 }))),
  ]);

const look = (open: number) => ({ lid: { place: [0, 0.16, HINGE], turn: [-78 * open, 0, 0] } } as const);
export const shellActs = {
  sleeps: motion(2, (t) => look(0.04 + 0.03 * Math.sin(t * TURN))),
  opens: motion(1.6, (t) => look(0.04 + 0.96 * smooth(0, 0.75, t) + 0.1 * Math.sin(t * Math.PI) ** 2)),
};
