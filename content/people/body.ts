/**
 * The bare body. The trunk is drawn around the waist. Each part of a limb hangs straight down from its joint and starts
 * with a round end that has no outline, so that no joint is visible however it bends. Only the right limbs are drawn.
 */
import type { Point } from '../../src/tables/types';
import { across, oval } from '../art/svg';
import { mix, type Tone } from '../kit/theme/color';
import { fill, inside, line, symmetric } from './pen';

/** The height of the waist above the ground. */
export const WAIST = 108;
/** Joints, seen from the waist. */
export const NECK: Point = [0, -52];
export const SHOULDER: Point = [19, -39];
export const HIP: Point = [11.5, 18];
/** Lengths from joint to joint; the forearm reaches to the middle of the palm. */
export const UPPER_ARM = 28;
export const FOREARM = 31;
export const THIGH = 40;

/** A rounded limb is lighter in its middle. */
const rounded = ({ light, main, deep }: Tone) =>
  across(mix(main, deep, 0.45), main, mix(main, light, 0.5), main, mix(main, deep, 0.3));

/** A part of a limb in a material. The outline of `shape` is left open at its start, where a round end closes it. */
export function limb(shape: string, radius: number, tone: Tone, ...details: string[]): string {
  const closed = `${shape} A${radius},${radius} 0 0 0 ${-radius},0Z`;
  return (
    fill(closed, rounded(tone)) + (details.length > 0 ? inside(closed, ...details) : '') + line(shape, tone.line, 1.3)
  );
}

/** A tube from one joint to the next, with a round end. */
export const tube = (from: number, to: number, length: number) =>
  `M${-from},0 L${-to},${length} A${to},${to} 0 0 0 ${to},${length} L${from},0`;

export const upperArm = (tone: Tone) =>
  limb(tube(6.6, 6, UPPER_ARM), 6.6, tone) + line('M0,-6.6 A6.6,6.6 0 0 1 6.6,0', tone.line, 1.3);

/** Each hand runs from the inner side of the wrist to the outer one. */
const HANDS = {
  soft: {
    shape:
      'C-6,26 -9.5,29 -9,32.5 C-8.6,34.6 -6.4,34 -5.4,32.6 C-5.6,38 -3,41.5 1,41 C6,40.5 7.6,35 7,31 C6.6,27 5,25 4.7,23',
    creases: 'M-1,40.4 L-1.2,36.5 M3,40.2 L2.6,36.2',
  },
  open: {
    shape:
      'C-6,25 -12,26 -12,29.4 C-11.6,31.8 -8,31 -6.4,30.6 L-7.4,38.6 C-7.4,41.6 -4,41.6 -3.4,39 C-3.2,44 1,44 1.2,40 C2.4,43.4 6,42.4 5.4,38.4 C7.6,40.4 10,38.6 8.8,35.6 C7.6,31 6,26 4.7,23',
    creases: 'M-3.4,39 L-2.8,35 M1.2,40 L1,35.4 M5.4,38.4 L4.4,34.6',
  },
  fist: {
    shape: 'C-8,26 -8.6,31 -7,34.6 C-5,39 4,39.4 6.6,35 C8.4,31 7,26 4.7,23',
    creases: 'M-2.4,37.4 V33.8 M1.8,37.4 V33.8 M-7,31 Q-4,32 -2.6,29.6',
  },
  point: {
    shape:
      'C-8,26 -8,30 -6.2,33.4 L-5.8,44 C-5.6,47 -1.8,47 -1.6,44 L-1.2,37.4 C2,38.6 5.4,37.4 6.6,35 C8.4,31 7,26 4.7,23',
    creases: 'M-1.2,37.4 V33.6 M2.8,37.2 V33.6',
  },
} as const;
export type Hand = keyof typeof HANDS;

export function forearm(skin: Tone, hand: Hand): string {
  const { shape, creases } = HANDS[hand];
  const arm = `M-6,0 C-6.4,8 -5,17 -4.7,23 ${shape} C5,17 6.4,8 6,0`;
  const warmth = oval(0, 39, 11, 7, { fill: skin.deep, opacity: 0.25 });
  return limb(arm, 5.4, skin, warmth) + line(creases, skin.line, 0.8);
}

export const thigh = (tone: Tone) => limb(tube(10.6, 8.3, THIGH), 10.6, tone);

/** From the knee down into the shoe; the ground is 50 below the knee. */
const SHIN = 'M-8.3,0 C-8.8,12 -6.4,26 -5.6,36 L-6,44 H6.6 L5.6,36 C6.6,26 9.2,12 8.3,0';
export const shin = (tone: Tone, ...details: string[]) => limb(SHIN, 7.7, tone, ...details);

const NECK_AND_CHEST = symmetric('M0,-62 L7,-62 L7,-51 C8,-47 15,-46 21,-44 L17,-20 L0,-20');
export const neck = (skin: Tone) =>
  fill(NECK_AND_CHEST, skin.main) +
  inside(NECK_AND_CHEST, oval(0, -55, 15, 8.5, { fill: skin.deep })) +
  line(NECK_AND_CHEST, skin.line, 1.3);
