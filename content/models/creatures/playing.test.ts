import { Matrix4, Object3D, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { actOf, petNames } from '../../../src/hub/main/petActs';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { valueOfTrack } from '../../films/making/movingParts';
import dollClips from '../clips/pets';
import { bones, CHIN, type Skeleton } from '../doll/bones';
import { allCreatures } from './creatures';

/** The camera of the hub. */
const CAMERA = new Vector3(0.1, 1.25, 2.7);
/** The doll's eyes and the corners of her mouth, on the skin of her face. */
const FEATURES = [-1, 1].flatMap((side) => [
  [side * 0.06, CHIN + 0.125, 0.12] as const,
  [side * 0.045, CHIN + 0.05, 0.11] as const,
]);
/** Seconds from one moment to the next. */
const STEP = 0.1;
/** The line from a feature to the camera is tested at this many points, each after this share of it. */
const POINTS = 30;
const POINT_STEP = 0.006;

/** How a clip has moved each bone from its place at rest. */
function movesAt(skeleton: Skeleton, { tracks }: ClipFile, seconds: number): Map<string, Matrix4> {
  const nodes = new Map(Object.keys(skeleton).map((bone) => [bone, new Object3D()]));
  for (const [bone, { place, parent }] of Object.entries(skeleton)) {
    const above = parent ? skeleton[parent]!.place : new Vector3();
    const node = nodes.get(bone)!;
    node.position.copy(place).sub(above);
    if (parent) nodes.get(parent)!.add(node);
  }
  for (const track of tracks) {
    const node = nodes.get(track.path.at(-1)!);
    const value = valueOfTrack(track, seconds);
    if (track.part === 'rotation') node?.quaternion.fromArray(value);
    else node?.[track.part].fromArray(value);
  }
  return new Map(
    [...nodes].map(([bone, node]) => {
      node.updateWorldMatrix(true, false);
      const { x, y, z } = skeleton[bone]!.place;
      return [bone, node.matrixWorld.clone().multiply(new Matrix4().makeTranslation(-x, -y, -z))];
    }),
  );
}

test.each(petNames)('%s covers neither eyes nor mouth of the doll while they play on the hub', async (pet) => {
  const { plays, dollPlays, at = [0, 0, 0], size } = actOf(pet);
  const creature = Object.values(await allCreatures()).find(({ id }) => id === pet)!;
  const clip: ClipFile = creature.clips[plays]!;
  const dollClip = (dollClips as Readonly<Record<string, ClipFile>>)[dollPlays]!;
  const ground = new Matrix4().makeTranslation(...at).scale(new Vector3(size, size, size));
  const covered: string[] = [];
  for (let now = 0; now < clip.duration; now += STEP) {
    const head = movesAt(bones, dollClip, now).get('Bip001 Head')!;
    const moves = movesAt(creature.bones, clip, now);
    const isCovered = FEATURES.some((feature) => {
      const place = new Vector3(...feature).applyMatrix4(head);
      const points = Array.from({ length: POINTS }, (_, i) => place.clone().lerp(CAMERA, (i + 1) * POINT_STEP));
      return creature.body.some(({ bone, form }) => {
        const back = ground.clone().multiply(moves.get(bone)!).invert();
        return points.some((point) => {
          const { x, y, z } = point.clone().applyMatrix4(back);
          return form(x, y, z) < 0;
        });
      });
    });
    if (isCovered) covered.push(now.toFixed(1));
  }
  expect(covered).toEqual([]);
});
