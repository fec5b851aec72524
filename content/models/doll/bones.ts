/**
 * The doll's skeleton, standing with the arms 44 degrees below level, and the nodes that things hang on. No bone is
 * rotated in this pose, so that a clip can turn all of them around the axes of the world.
 */
import { type Axes, along, mirrored, type Vector3, v } from '../shape/vectors';

/** The height of the doll's head; she is 4.85 heads tall, 1.55 m. */
export const HEAD = 0.32;
export const CHIN = 1.232;
/** The middle of the skull: the face, the hair and what is on them hang here. */
export const SKULL = v(0, CHIN + HEAD / 2, -0.004);

/** The direction down the left arm. */
export const ARM = v(0.72, -0.7, 0).normalize();
export const UPPER_ARM = 0.165;
export const FOREARM = 0.15;
export const SHOULDER = v(0.092, 1.162, -0.006);
const elbow = SHOULDER.clone().addScaledVector(ARM, UPPER_ARM);
export const WRIST = elbow.clone().addScaledVector(ARM, FOREARM);
/** The axes of the left hand: towards the fingertips, towards the thumb, out of the palm. */
export const HAND: Axes = [ARM, v(0, 0, 1), v(-0.7, -0.72, 0).normalize()];
export const inHand = (down: number, aside: number, out = 0) => along(WRIST, HAND, down, aside, out);
/** A place beside the hanging left arm: how far along it from the shoulder, and how far above and in front of it. */
export const besideArm = (along: number, up: number, ahead: number) =>
  v(SHOULDER.x + ARM.x * along - ARM.y * up, SHOULDER.y + ARM.y * along + ARM.x * up, SHOULDER.z + ahead);

/** The size of hidden parts. A part whose size is 0 could not be turned. */
export const GONE = 0.001;

export interface Joint {
  readonly place: Vector3;
  readonly parent: string | null;
  /** Its size at rest, if that is not 1. */
  readonly scale?: number;
}
export type Skeleton = Readonly<Record<string, Joint>>;
/** The first bone of a thing, in the place where the thing stands. */
export const ROOT: Joint = { place: v(0, 0, 0), parent: null };

export const SIDES = ['L', 'R'] as const;
export type Side = (typeof SIDES)[number];
/** Which way a side is along x. */
export const SIGN = { L: 1, R: -1 };

const limbs = (side: Side): Skeleton => {
  const place = (left: Vector3) => (side === 'L' ? left : mirrored(left));
  const bone = (name: string) => `Bip001 ${side} ${name}`;
  return {
    [bone('Clavicle')]: { place: place(v(0.022, 1.185, -0.006)), parent: 'Bip001 Spine1' },
    [bone('UpperArm')]: { place: place(SHOULDER), parent: bone('Clavicle') },
    [bone('Forearm')]: { place: place(elbow), parent: bone('UpperArm') },
    [bone('Hand')]: { place: place(WRIST), parent: bone('Forearm') },
    [bone('Finger1')]: { place: place(inHand(0.033, 0)), parent: bone('Hand') },
    [bone('Thigh')]: { place: place(v(0.05, 0.8, 0)), parent: 'Bip001 Pelvis' },
    [bone('Calf')]: { place: place(v(0.047, 0.44, 0.004)), parent: bone('Thigh') },
    [bone('Foot')]: { place: place(v(0.045, 0.085, -0.008)), parent: bone('Calf') },
    [bone('Toe0')]: { place: place(v(0.048, 0.02, 0.05)), parent: bone('Foot') },
  };
};

/** Hips and back branch at the root, so that the bones below the hips are independent of those of the hair. */
export const bones: Skeleton = {
  Bip001: { place: v(0, 0.83, 0), parent: null },
  'Bip001 Pelvis': { place: v(0, 0.83, 0), parent: 'Bip001' },
  'Bip001 Spine': { place: v(0, 0.91, 0), parent: 'Bip001' },
  'Bip001 Spine1': { place: v(0, 1.03, 0), parent: 'Bip001 Spine' },
  'Bip001 Neck': { place: v(0, 1.2, -0.012), parent: 'Bip001 Spine1' },
  'Bip001 Head': { place: v(0, 1.245, -0.008), parent: 'Bip001 Neck' },
  ...limbs('L'),
  ...limbs('R'),
};
export const placeOf = (bone: string) => bones[bone]!.place;
/** The height of the doll's ankle while she stands. */
export const ANKLE = placeOf('Bip001 L Foot').y;

/** Spheres that keep skirts off the legs: pairs by their number, and 4 to 6 for the middle of each pair. */
const legSpheres = SIDES.flatMap((side) => {
  const sphere = (number: number, y: number) => [
    `PZD_${side}_${number}`,
    { place: v(SIGN[side] * 0.049, y, 0), parent: `Bip001 ${side} Thigh` },
  ];
  return [sphere(1, 0.72), sphere(2, 0.6), sphere(3, 0.48)];
});
const middleSpheres = [4, 5, 6].map(
  (number, i) => [`PZD_${number}`, { place: v(0, 0.72 - i * 0.12, 0), parent: 'Bip001 Pelvis' }] as const,
);

const inLeftHand: Joint = { place: inHand(0.0235, 0, 0.0145), parent: 'Bip001 L Hand' };
const inRightHand: Joint = { place: mirrored(inLeftHand.place), parent: 'Bip001 R Hand' };

/**
 * Where things hang: hair and face, a thing in the hand, a mirror, a wand, a thing in both hands, an armband, wings.
 * Games follow the hands by the nodes "hand".
 */
export const holders: Skeleton = {
  Guadian_toufa: { place: SKULL, parent: 'Bip001 Head' },
  Guadian_shouchi: inRightHand,
  Guadian_jingzi: inLeftHand,
  Guadian_mofabang: inRightHand,
  Guadian_handr: inRightHand,
  Guadian_handl: inLeftHand,
  Guadian_chunjie: { place: v(0, 1.06, 0.16), parent: 'Bip001 Spine1' },
  Guadian_zuobi1: { place: SHOULDER.clone().addScaledVector(ARM, 0.07), parent: 'Bip001 L UpperArm' },
  Guadian_beibu: { place: v(0, 1.08, -0.06), parent: 'Bip001 Spine1' },
  ...Object.fromEntries([...legSpheres, ...middleSpheres]),
};

/** Names from the model's root down to a bone. */
export function pathTo(skeleton: Skeleton, bone: string): string[] {
  const joint = skeleton[bone];
  if (!joint) throw new Error(`There is no bone ${bone}`);
  return joint.parent ? [...pathTo(skeleton, joint.parent), bone] : [bone];
}
