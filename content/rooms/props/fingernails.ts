/** The doll's painted nails. They are on her fingertips, and each shows one column of the picture of five nails. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { looks, nailModels } from '../../manicure/visitors';
import { ARM, HAND, inHand, WRIST } from '../../models/doll/bones';
import { modelOf } from '../../models/file/model';
import { sheet } from '../../models/shape/forms';
import { degrees, mix } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { mirrored, type Vector3 } from '../../models/shape/vectors';
import type { Props } from './props';

/** The last joint and the tip of a finger, and its radius there. */
interface Tip {
  readonly joint: Vector3;
  readonly end: Vector3;
  readonly radius: number;
}
/** These follow the forms of the doll's fingers: place at the palm, place at the tip, length, bend, radius. */
const fingers: readonly Tip[] = [
  [0.0132, 0.02, 0.036, 0.003, 0.0049],
  [0.0046, 0.0072, 0.042, 0.005, 0.005],
  [-0.0042, -0.0052, 0.04, 0.007, 0.0049],
  [-0.0126, -0.0172, 0.033, 0.008, 0.0045],
].map(([root, tip, length, bend, radius]) => ({
  joint: inHand(0.034 + length! * 0.5, mix(root!, tip!, 0.5), bend! * 0.3),
  end: inHand(0.034 + length! * 0.96, tip!, bend),
  radius: radius! * 0.74,
}));
const thumb: Tip = { joint: inHand(0.024, 0.0225, 0.005), end: inHand(0.041, 0.0285, 0.007), radius: 0.0047 };

/** Larger than real nails, so that they are visible from far away. */
const LENGTH = { before: 0.006, beyond: 0.0095 };
const LIFT = 0.0006;
const BEND = degrees(74);
const COLUMNS = 5;

function nail({ joint, end, radius }: Tip, column: number, isRight: boolean): Shape {
  const along = end.clone().sub(joint).normalize();
  const back = HAND[2].clone().negate();
  back.addScaledVector(along, -back.dot(along)).normalize();
  const aside = along.clone().cross(back);
  const place = (u: number, down: number) => {
    const narrow = down < 0.7 ? 1 : Math.sqrt(Math.max(0.04, 1 - ((down - 0.7) / 0.31) ** 2));
    const angle = (u - 0.5) * 2 * BEND * narrow;
    const point = end
      .clone()
      .addScaledVector(along, mix(-LENGTH.before, LENGTH.beyond, down))
      .addScaledVector(aside, Math.sin(angle) * radius * 1.12)
      .addScaledVector(back, Math.cos(angle) * (radius + LIFT));
    return isRight ? mirrored(point) : point;
  };
  const picture = (u: number, v: number) => [(column + u) / COLUMNS, v] as const;
  return sheet(place, { columns: 5, rows: 7, picture, isTurned: !isRight });
}

function nails(tips: readonly (readonly [tip: Tip, column: number])[], isRight: boolean, bone: Vector3): ModelFile {
  const shape = new Shape();
  for (const [tip, column] of tips) shape.add(nail(tip, column, isRight));
  const material = { type: 'unlit', texture: looks[0]!.texture.path } as const;
  const origin = isRight ? mirrored(bone) : bone;
  return modelOf({ name: 'nails', meshes: [{ name: 'nails', slots: [{ shape, material }] }], origin });
}

const [fingersLeft, fingersRight, thumbLeft, thumbRight] = nailModels;
const four = fingers.map((tip, index) => [tip, index + 1] as const);
const KNUCKLES = WRIST.clone().addScaledVector(ARM, 0.033);

export default {
  models: {
    [fingersLeft]: () => nails(four, false, KNUCKLES),
    [fingersRight]: () => nails(four, true, KNUCKLES),
    [thumbLeft]: () => nails([[thumb, 0]], false, WRIST),
    [thumbRight]: () => nails([[thumb, 0]], true, WRIST),
  },
  attachNodes: {
    [fingersLeft]: 'Bip001 L Finger1',
    [fingersRight]: 'Bip001 R Finger1',
    [thumbLeft]: 'Bip001 L Hand',
    [thumbRight]: 'Bip001 R Hand',
  },
} satisfies Props;
