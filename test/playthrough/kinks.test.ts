/**
 * The doll moves, and her skirt hangs softly. It may fold from the waist to the hem; but where smooth cloth bends
 * sharply from side to side, a child sees a crack or a kink.
 */
import { DoubleSide, Line3, MathUtils, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { designNames, designs } from '../../content/models/wardrobe/designs';
import { type Surface, wear } from './movingClothes';

/** How many centimetres of a skirt may bend sharply at the same moment. */
const MOST_BENT = 20;
const SMOOTH = MathUtils.degToRad(20);
const SHARP = MathUtils.degToRad(45);
/** Above this height, sleeves bend at the elbows. */
const HIPS = 0.85;

/** Two triangles, one above the other, and the corners at the ends of the line around which they bend. */
interface Hinge {
  readonly triangles: readonly [number, number];
  readonly from: number;
  readonly to: number;
}

function bendOf({ triangles: [one, other] }: Hinge, cloth: Surface): number {
  const normal = cloth.triangle(one).getNormal(new Vector3());
  return normal.angleTo(cloth.triangle(other).getNormal(new Vector3()));
}

/** Neighbours have the same corners up to a tenth of a millimetre. */
const nameOf = ({ x, y, z }: Vector3) => [x, y, z].map((metres) => Math.round(metres * 1e4)).join();

/** The hinges of a skirt that run from side to side, and are smooth while she stands. */
function smoothHinges(cloth: Surface): Hinge[] {
  const hinges: Hinge[] = [];
  const triangles = new Map<string, number>();
  for (const triangle of cloth.triangles) {
    for (const side of [0, 1, 2]) {
      const from = triangle + side;
      const to = triangle + ((side + 1) % 3);
      const start = cloth.corner(from);
      const end = cloth.corner(to);
      if (start.y > HIPS || Math.abs(start.y - end.y) > 0.3 * start.distanceTo(end)) continue;
      triangles.set(`${nameOf(start)} ${nameOf(end)}`, triangle);
      // The neighbour has the same side in the other direction.
      const neighbour = triangles.get(`${nameOf(end)} ${nameOf(start)}`);
      if (neighbour !== undefined) hinges.push({ triangles: [triangle, neighbour], from, to });
    }
  }
  return hinges.filter((hinge) => bendOf(hinge, cloth) < SMOOTH);
}

/** How many centimetres of these hinges bend sharply where the viewer sees it. */
function sharpBends(hinges: readonly Hinge[], cloth: Surface, viewer: Vector3): number {
  const sharp = hinges.filter((hinge) => bendOf(hinge, cloth) > SHARP);
  const lengths = sharp.map(({ from, to }) => {
    const line = new Line3(cloth.corner(from), cloth.corner(to));
    const justInFront = line.getCenter(new Vector3()).addScaledVector(viewer, 0.002);
    return cloth.isHit(justInFront, viewer, 1, DoubleSide) ? 0 : line.distance() * 100;
  });
  return lengths.reduce((sum, length) => sum + length, 0);
}

const KINDS = ['dresses', 'garments'];
test.each(designNames.filter((name) => KINDS.includes(designs[name].folder)))('%s', async (design) => {
  const { cloth, findScenes } = await wear(design);
  const hinges = smoothHinges(cloth);
  expect(await findScenes(MOST_BENT, (viewer) => sharpBends(hinges, cloth, viewer))).toEqual({});
});
