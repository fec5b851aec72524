/** A shell that opens, and its pearl. */
import type { ToneName } from '../../kit/theme/color';
import { ball, sheet } from '../../models/shape/forms';
import { smooth, TURN } from '../../models/shape/numbers';
import type { Corner } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { brightness } from '../../rooms/props/ramps';
import { build, type Thing } from '../language/things';

/**
 * Builds two ribbed halves from one formula, mirrored in y, and a separate pearl. Both bones stand
 * at the hinge and have no parent, so the lid can turn without the lower half. The acts move just
 * the lid, through `look`.
 */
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
      // `round` runs once about the thin cross-section, outer face first and then the inner one.
      // `out` runs from the hinge to the rim.
      const at = (round: number, out: number) => {
        const across = Math.cos(round * TURN);
        const width = RADIUS * (0.3 + 0.75 * Math.sin(Math.min(1, out * 1.2) * 0.5 * Math.PI));
        const rib = 1 + 0.07 * Math.cos(across * 7 * Math.PI);
        // The power moves the highest point towards the hinge, to an `out` of about 0.33. 1.02
        // keeps the root above zero at the sides, where across is 1 or -1.
        const bulge = 0.3 * Math.sin(Math.PI * (0.003 + 0.99 * out) ** 0.62) * rib * Math.sqrt(1.02 - across ** 2);
        const length =
          out * (1.25 * RADIUS * (1 - 0.3 * across ** 2) + 0.022 * Math.abs(Math.cos(across * 3.5 * Math.PI)));
        return v(width * across, 0.16 + side * (bulge + 0.02 * Math.sin(round * TURN)), HINGE + length);
      };
      const columns = 60;
      // Mirroring reverses the order of the corners, so one half has to be turned.
      const shape = sheet(at, { columns, rows: 12, isTurned: side > 0 });
      // A row has columns + 1 corners, so the rest is the column. Those past 30 belong to the
      // inner face.
      const isInside = (index: number) => index % (columns + 1) > columns / 2;
      /** It shines, and has stripes that start at the hinge. */
      const nacre = ({ place: { x, z } }: Corner) => {
        const out = (z - HINGE) / (1.25 * RADIUS);
        return 1 - 0.2 * out + 0.12 * Math.cos((x / RADIUS / (0.5 + 0.5 * out)) * 7 * Math.PI);
      };
      // Times `side`, a normal that points down lights the lower half as one that points up lights
      // the lid.
      const light = ({ place, normal }: Corner) =>
        0.3 + 0.35 * Math.cos((place.x / RADIUS) * 7 * Math.PI) ** 2 + 0.25 * normal.y * side;
      return ramps.paint('body', shape, (corner, index) => (isInside(index) ? nacre(corner) : light(corner))).bold(3);
    };
    return [half(1).on('lid'), half(-1).on('low')];
  });
export function pearl(tone: ToneName): Thing {
  const globe = ball(v(0, 0, 0), 0.13, { columns: 24, rows: 14 });
  return build(tone, { height: 0.3, floats: true }, (ramps) => [
    ramps.paint('own', globe, ({ normal }) => 0.2 + 0.8 * brightness(normal)).bold(2),
  ]);
}

const look = (open: number) => ({ lid: { place: [0, 0.16, HINGE], turn: [-78 * open, 0, 0] } }) as const;
/**
 * Sleeping opens the lid by 0.01 to 0.07 and starts at 0.04, where opening starts too. The squared
 * sine lifts it to 1.05 at t 0.75, but is zero at the end, so it rests at 1.
 */
export const shellActs = {
  sleeps: motion(2, (t) => look(0.04 + 0.03 * Math.sin(t * TURN))),
  opens: motion(1.6, (t) => look(0.04 + 0.96 * smooth(0, 0.75, t) + 0.1 * Math.sin(t * Math.PI) ** 2)),
};
