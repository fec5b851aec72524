/** The doll's body, and the dark line around body and head. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { lazily } from '../../pipeline/lazily';
import { outlineOf } from '../bake/outline';
import { animator, modelOf, type Slot } from '../file/model';
import { clamp, smooth } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { surfaceOf } from '../shape/surface';
import { mirrored, type Vector3, v } from '../shape/vectors';
import { unfold } from './bodySkin';
import { ARM, bones, holders, WRIST } from './bones';
import { body } from './figure';
import { headShape } from './head';
import { bodyWeights } from './weights';

/** Fingers are thin, but everybody looks at hands: they keep triangles as if they were larger. */
function handsNear(place: Vector3): Vector3 {
  const own = (left: Vector3) => (place.x > 0 ? left : mirrored(left));
  const wrist = own(WRIST);
  const palm = wrist.clone().addScaledVector(own(ARM), 0.04);
  const near = smooth(0.09, 0.05, place.distanceTo(palm));
  return place.clone().lerp(wrist, -0.9 * near);
}

/** The shape of the doll's skin. It is made once and shared, so don't change anything in it. */
export const bodyShape = lazily(async (): Promise<Shape> => {
  const from = v(-0.42, -0.02, -0.11);
  const to = v(0.42, 1.325, 0.115);
  const whole = await surfaceOf(body, { from, to, cell: 0.0035, triangles: 6300, seen: handsNear });
  return unfold(whole).lead(bodyWeights);
});

/** The skin, and the dark line around body and head. */
export async function bodySlots(picture: string): Promise<Slot[]> {
  const skin = (await bodyShape()).only(() => true);
  // There is no line in the crook of the arm, where it would come through when the arm bends.
  for (const corner of skin.corners) {
    const { x, y, z } = corner.place;
    corner.line = clamp((Math.hypot(Math.abs(x) - 0.21, y - 1.047, z + 0.006) - 0.045) / 0.02);
  }
  const head = headShape(14).on('Bip001 Head').color(0.25, 0.02);
  const line = Shape.join(outlineOf(skin), outlineOf(head));
  const material = { type: 'lit', texture: picture } as const;
  return [
    { shape: skin, material: { ...material, name: 'skin' } },
    { shape: line, material: { ...material, name: 'line' } },
  ];
}

export const bodyModel = async (picture: string): Promise<ModelFile> =>
  modelOf({
    name: 'body',
    skeleton: { ...bones, ...holders },
    animator,
    meshes: [{ name: 'ty_shenti', slots: await bodySlots(picture) }],
  });
