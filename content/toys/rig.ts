/**
 * The skeleton that all figures of the toy theatre share. A figure faces +z and stands on 0, 0; its left side is at +x.
 * Arms are rubber hoses, so that a short toy can reach far above its head.
 */
import { GONE, type Joint, ROOT, SIDES, type Side, type Skeleton } from '../models/doll/bones';
import { mirrored, type Vector3, v } from '../models/shape/vectors';
import { emotes, eyes, mouths } from './faces';

/** Metres. */
export const HIP = v(0, 0.3, 0);
export const NECK = v(0, 0.585, 0);
export const HEAD = { middle: v(0, 0.81, 0), half: v(0.228, 0.19, 0.19) };
/** The heights of the prints on the head. */
export const EYES_AT = 0.8;
export const MOUTH_AT = 0.712;
const SHOULDER = v(0.135, 0.52, 0);
const LEG = v(0.078, 0.28, 0);
/** Where the signs of a mood float. */
const SIGN = v(0.2, 1.1, 0.16);

/** The bones of an arm, from the shoulder to the wrist. */
export const ARM_BONES = 6;
export const ARM_LENGTH = 0.24;

const onSide = (side: Side, place: Vector3) => (side === 'L' ? place.clone() : mirrored(place));
export const shoulder = (side: Side) => onSide(side, SHOULDER);
export const hipOf = (side: Side) => onSide(side, LEG);
export const armBone = (side: Side, index: number) => `arm${side}${index}`;
export const hand = (side: Side) => `Bip001 ${side} Hand`;
export const leg = (side: Side) => `leg${side}`;
/** A place on the hanging arm: 0 is the shoulder, 1 is the wrist. */
export const alongArm = (side: Side, share: number) => shoulder(side).add(v(0, -share * ARM_LENGTH, 0));

const limbs = (side: Side): [string, Joint][] => [
  [leg(side), { place: hipOf(side), parent: 'root' }],
  ...Array.from({ length: ARM_BONES }, (_, i): [string, Joint] => [
    armBone(side, i),
    { place: alongArm(side, i / (ARM_BONES - 1)), parent: 'body' },
  ]),
  [hand(side), { place: alongArm(side, 1.15), parent: 'body' }],
];
const hidden = (names: readonly string[], place: Vector3, parent: string) =>
  names.map((name): [string, Joint] => [name, { place, parent, scale: GONE }]);

export const skeleton: Skeleton = {
  root: ROOT,
  shadow: ROOT,
  body: { place: HIP, parent: 'root' },
  head: { place: NECK, parent: 'body' },
  /** Loose things on the head: ears, an aerial, a hat. */
  top: { place: v(0, HEAD.middle.y + HEAD.half.y * 0.9, 0), parent: 'head' },
  ...Object.fromEntries([
    ...SIDES.flatMap(limbs),
    ...hidden(eyes, v(0, EYES_AT, 0), 'head'),
    ...hidden(mouths, v(0, MOUTH_AT, 0), 'head'),
    ...hidden(emotes, SIGN, 'root'),
  ]),
};
