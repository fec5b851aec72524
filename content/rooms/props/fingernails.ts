/** The doll's painted nails. They are on her fingertips, and each shows one column of the picture of five nails. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { looks, nailModels } from '../../manicure/visitors';
import { ARM, HAND, WRIST } from '../../models/doll/bones';
import { fingers, thumb } from '../../models/doll/figure';
import { modelOfShape } from '../../models/file/modelOfShape';
import { sheet } from '../../models/shape/forms';
import { degrees, mix } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { mirrored, towards, type Vector3 } from '../../models/shape/vectors';
import type { Props } from './props';

/** The last joint and the tip of a finger, and its radius there. */
interface Tip {
  readonly joint: Vector3;
  readonly tip: Vector3;
  readonly radius: number;
}

/** Larger than real nails, so that they are visible from far away. */
const LENGTH = { before: 0.006, beyond: 0.0095 };
const LIFT = 0.0006;
const BEND = degrees(74);
const COLUMNS = 5;

function nail({ joint, tip, radius }: Tip, column: number): Shape {
  const along = towards(joint, tip);
  const back = HAND[2].clone().negate();
  // The part of this direction that runs along the finger is taken away, so that the nail stands
  // at a right angle to the finger even if the finger is bent against the hand. This needs `along`
  // to have length 1.
  back.addScaledVector(along, -back.dot(along)).normalize();
  const aside = along.clone().cross(back);
  const place = (u: number, down: number) => {
    // The sides are parallel for the first 0.7 of the length and then close in an ellipse. At down
    // = 1 the root is of 1 - (0.3 / 0.31)², about 0.06, so the end keeps a quarter of the bend and
    // the sheet doesn't shrink to a point.
    const narrow = down < 0.7 ? 1 : Math.sqrt(Math.max(0.04, 1 - ((down - 0.7) / 0.31) ** 2));
    const angle = (u - 0.5) * 2 * BEND * narrow;
    return tip
      .clone()
      .addScaledVector(along, mix(-LENGTH.before, LENGTH.beyond, down))
      .addScaledVector(aside, Math.sin(angle) * radius * 1.12)
      .addScaledVector(back, Math.cos(angle) * (radius + LIFT));
  };
  // Column 2 at u = 0.5 reads at (2 + 0.5) / 5 = 0.5, the middle of the picture.
  const picture = (u: number, v: number) => [(column + u) / COLUMNS, v] as const;
  return sheet(place, { columns: 5, rows: 7, picture, isTurned: true });
}

/**
 * Only the left nails are calculated; the right ones are their twin. The origin is mirrored with
 * them, or it would no longer fit the shape.
 */
function nails(tips: readonly (readonly [tip: Tip, column: number])[], isRight: boolean, bone: Vector3): ModelFile {
  const left = Shape.join(...tips.map(([tip, column]) => nail(tip, column)));
  const shape = isRight ? left.twin() : left;
  const origin = isRight ? mirrored(bone) : bone;
  return modelOfShape('nails', 'nails', shape, { type: 'unlit', texture: looks[0]!.texture.path }, { origin });
}

const [fingersLeft, fingersRight, thumbLeft, thumbRight] = nailModels;
/**
 * Column 0 is the thumb's, so the fingers start at 1. A fifth finger would read beyond the
 * picture.
 */
const four = fingers.map(({ radius, ...finger }, index) => [{ ...finger, radius: radius * 0.74 }, index + 1] as const);
const one = [[{ ...thumb, radius: 0.0047 }, 0]] as const;
const KNUCKLES = WRIST.clone().addScaledVector(ARM, 0.033);

export default {
  models: {
    [fingersLeft]: () => nails(four, false, KNUCKLES),
    [fingersRight]: () => nails(four, true, KNUCKLES),
    [thumbLeft]: () => nails(one, false, WRIST),
    [thumbRight]: () => nails(one, true, WRIST),
  },
  attachNodes: {
    [fingersLeft]: 'Bip001 L Finger1',
    [fingersRight]: 'Bip001 R Finger1',
    [thumbLeft]: 'Bip001 L Hand',
    [thumbRight]: 'Bip001 R Hand',
  },
} satisfies Props;
