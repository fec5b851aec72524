/** The colours of a creature: patches in space that its skin runs through, so that no pattern is ever stretched. */
import type { Triple } from '../../../src/tables/types';
import { channelsOf } from '../../kit/theme/color';
import type { Field } from '../shape/fields';
import { between, clamp, smooth } from '../shape/numbers';
import type { Vector3 } from '../shape/vectors';
import { egg, type Piece } from './body';

/** Everything inside this form has its colour. */
interface Patch {
  readonly color: string;
  readonly form: Field;
  /** Half the width of the soft edge. */
  readonly edge: number;
  /** 1 covers everything under it. */
  readonly strength: number;
}
export interface Coat {
  readonly color: string;
  /** The colour where little light arrives. */
  readonly shade: string;
  /** Later patches lie over earlier ones. */
  readonly patches?: readonly Patch[];
}

type Edge = Pick<Patch, 'edge'> & Partial<Pick<Patch, 'strength'>>;
export const patch = (color: string, form: Field, edge: Edge): Patch => ({ color, form, strength: 1, ...edge });
/** An egg of colour on the left and on the right side. */
export function spots(color: string, at: Triple, size: Triple, edge: Edge, tilt?: Triple): Patch {
  const form = egg(at, size, tilt);
  return patch(color, (x, y, z) => form(Math.abs(x), y, z), edge);
}
/** Everything within `reach` of these pieces: the tips of ears, a whole tail. */
export const near = (color: string, pieces: readonly Piece[], reach: number, edge: Edge): Patch =>
  patch(color, (x, y, z) => Math.min(...pieces.map(({ form }) => form(x, y, z))) - reach, edge);

/** Soft noise from -1 to 1, stretched in the direction of the fur. */
function fur({ x, y, z }: Vector3): number {
  const wave = (a: number, b: number, c: number) => Math.sin(a + 1.7 * Math.sin(b) + 1.3 * Math.sin(c));
  return (
    0.5 * wave(x * 210 + z * 90, y * 60 + 1, z * 170) +
    0.3 * wave(z * 260 - x * 130, x * 190, y * 90 + 2) +
    0.2 * wave(x * 420 + y * 60, z * 380, y * 150)
  );
}

/** How far tufts of fur reach over the edges of the patches, in metres. */
const TUFTS = 0.003;
/** How far a corner sees before the body itself is in the way; creases get the colour of the shade. */
const CREASE = 0.045;

/** Returns the colour of each place on the skin. `body` darkens the creases between its parts. */
export function painter({ color, shade, patches = [] }: Coat, body?: Field) {
  const base = channelsOf(color);
  const dark = channelsOf(shade);
  const layers = patches.map((each) => ({ ...each, color: channelsOf(each.color) }));
  return (place: Vector3, normal: Vector3): Triple => {
    const grain = fur(place);
    const { x, y, z } = place;
    let now = base;
    for (const { color: own, form, edge, strength } of layers) {
      const share = smooth(edge, -edge, form(x, y, z) + grain * TUFTS) * strength;
      if (share > 0) now = between(now, own, share);
    }
    // Without a body, only surfaces that face down are dark.
    const seen = body
      ? body(x + normal.x * CREASE, y + normal.y * CREASE, z + normal.z * CREASE) / CREASE
      : 0.75 + 0.5 * normal.y;
    return between(now, dark, 0.75 * (1 - smooth(-0.1, 0.95, seen)) + 0.03 * clamp(grain));
  };
}
