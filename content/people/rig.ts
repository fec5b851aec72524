/**
 * The bones and slots of every person. The person stands at the origin, about 300 pixels tall, and looks a little to
 * the right. Left and right are those of the screen. The left limbs are the mirrored right ones, so that the same angle
 * lifts either arm.
 */
import type { SkeletonFile } from '../../src/platform/skeleton/skeletonFile';
import type { Point } from '../../src/tables/types';
import { FOREARM, HIP, NECK, SHOULDER, THIGH, UPPER_ARM, WAIST } from './body';
import { EYE, MOUTH } from './face';

export const SIDES = ['Left', 'Right'] as const;
export type Side = (typeof SIDES)[number];
export const signOf = (side: Side) => (side === 'Right' ? 1 : -1);

/** How large the whole person is, and how large the head is on the body. */
export const ages = {
  small: { body: 0.8, head: 1.12 },
  child: { body: 1, head: 1 },
  grownUp: { body: 1.28, head: 0.78 },
} as const;

/** From the joint of the neck to the middle of the head. */
export const HEAD_RISE = 53;
/** How far the features are to the right of the middle of the face. */
export const GLANCE = 3;
/** The angle in degrees between a hanging arm and the body. */
export const ARM_AT_REST = 24;
/** Where the side locks swing, seen from the middle of the head. */
export const TEMPLE: Point = [60, -28];

type Bone = SkeletonFile['bones'][number];

/** The game hangs things on these bones. It expects "xiubiao" to point down, and "shenti", "tou" and "toufa" up. */
const attachPoints = (hatRise: number): Bone[] => [
  { name: 'shenti', parent: 'chest', y: -14, rotation: -90 },
  { name: 'tou', parent: 'skull', rotation: -90 },
  { name: 'toufa', parent: 'skull', y: -76 - hatRise, rotation: -90 },
  { name: 'shouchiwu', parent: 'handRight' },
  { name: 'xiubiao', parent: 'armRight', x: 2, y: 18, rotation: 90 + ARM_AT_REST },
];

function sideBones(side: Side, tie: Point): Bone[] {
  const sign = signOf(side);
  /** A bone that mirrors everything that hangs on it, for the left side. */
  const socket = (name: string, parent: string, [x, y]: Point): Bone[] => [
    { name: `${name}Socket${side}`, parent, x: x * sign, y, scaleX: sign },
    { name: `${name}${side}`, parent: `${name}Socket${side}`, ...(name === 'arm' && { rotation: -ARM_AT_REST }) },
  ];
  return [
    ...socket('leg', 'hips', HIP),
    { name: `shin${side}`, parent: `leg${side}`, y: THIGH },
    ...socket('arm', 'chest', SHOULDER),
    { name: `forearm${side}`, parent: `arm${side}`, y: UPPER_ARM },
    { name: `hand${side}`, parent: `forearm${side}`, y: FOREARM },
    ...socket('wing', 'chest', [6, -22]),
    ...socket('lock', 'skull', TEMPLE),
    ...socket('tail', 'skull', tie),
    { name: `eye${side}`, parent: 'face', x: EYE[0] * sign, y: EYE[1] },
  ];
}

/** `tie` is where the right tail of the hair is tied, `hatRise` how high the person's own hat is. */
export function bonesOf(age: keyof typeof ages, tie: Point, hatRise: number): Bone[] {
  const { body, head } = ages[age];
  return [
    { name: 'ground', scaleX: body, scaleY: body },
    { name: 'shadow', parent: 'ground' },
    { name: 'feet', parent: 'ground' },
    { name: 'hips', parent: 'feet', y: -WAIST },
    { name: 'skirt', parent: 'hips' },
    { name: 'chest', parent: 'hips' },
    { name: 'cape', parent: 'chest', y: SHOULDER[1] },
    { name: 'head', parent: 'chest', y: NECK[1], scaleX: head, scaleY: head },
    { name: 'skull', parent: 'head', y: -HEAD_RISE },
    { name: 'mane', parent: 'skull' },
    { name: 'face', parent: 'skull', x: GLANCE },
    { name: 'mouth', parent: 'face', y: MOUTH[1] },
    { name: 'sign', parent: 'skull', x: 86, y: -92, scaleX: 1.25, scaleY: 1.25 },
    ...SIDES.flatMap((side) => sideBones(side, tie)),
    ...attachPoints(hatRise),
  ];
}

/** The name of a slot and the bone that it hangs on. */
type Layer = readonly [slot: string, bone: string];
const pair = (slot: string, bone = slot) => SIDES.map((side): Layer => [slot + side, bone + side]);

/** From back to front. A person has only the slots for which there is a drawing. */
export const LAYERS: readonly Layer[] = [
  ['shadow', 'shadow'],
  ...pair('wing'),
  ...pair('tail'),
  ['mane', 'mane'],
  ['back', 'cape'],
  ...SIDES.flatMap((side): Layer[] => [
    [`thigh${side}`, `leg${side}`],
    [`shin${side}`, `shin${side}`],
  ]),
  ['seat', 'hips'],
  ['skirt', 'skirt'],
  ['trunk', 'chest'],
  ...pair('arm'),
  ...pair('frontTail', 'tail'),
  ['head', 'skull'],
  ['cheeks', 'face'],
  ['flush', 'face'],
  ...pair('eye'),
  ['mouth', 'mouth'],
  ['eyewear', 'face'],
  ...pair('lock'),
  ['fringe', 'skull'],
  ['brows', 'face'],
  ['held', 'handRight'],
  ...pair('forearm'),
  ['sign', 'sign'],
];
