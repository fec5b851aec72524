/**
 * The bones and slots of the lucky cat. It sits at the origin on its cushion, about 300 pixels high. Left and right are
 * those of the screen.
 */
import type { SkeletonFile } from '../../../src/platform/skeleton/skeletonFile';
import { TAIL_STEP, WRIST } from './body';

/** How deep the cat sinks into the cushion, above the ground. */
const SEAT_Y = -20;
export const TAIL_PIECES = 5;
/** The tail lies to the left and curls up at its end. */
const TAIL_CURL = [-74, 8, 20, 32, 36];
/** Degrees that the beckoning arm stands off the body. */
const ARM_LIFT = 36;

type Bone = SkeletonFile['bones'][number];

const tailBones = TAIL_CURL.map((rotation, index): Bone => {
  const root = { parent: 'seat', x: -90, y: -20 };
  return { name: `tail${index}`, rotation, ...(index ? { parent: `tail${index - 1}`, y: -TAIL_STEP } : root) };
});

export const BONES: readonly Bone[] = [
  { name: 'ground' },
  { name: 'shadow', parent: 'ground', y: 16 },
  { name: 'cushion', parent: 'ground' },
  { name: 'seat', parent: 'ground', y: SEAT_Y },
  ...tailBones,
  { name: 'trunk', parent: 'seat' },
  { name: 'throat', parent: 'trunk', y: -104 },
  { name: 'bell', parent: 'throat' },
  { name: 'head', parent: 'trunk', y: -128 },
  { name: 'skull', parent: 'head', y: -64 },
  { name: 'earLeft', parent: 'skull', x: -74, y: -58, rotation: -20, scaleX: -1.08, scaleY: 1.08 },
  { name: 'earRight', parent: 'skull', x: 74, y: -58, rotation: 20, scaleX: 1.08, scaleY: 1.08 },
  { name: 'hat', parent: 'skull', y: -82 },
  { name: 'face', parent: 'skull' },
  { name: 'eyeLeft', parent: 'face', x: -50, y: 8 },
  { name: 'eyeRight', parent: 'face', x: 50, y: 8 },
  { name: 'mouth', parent: 'face', y: 34 },
  { name: 'sign', parent: 'skull', x: -112, y: -92, scaleX: 1.9, scaleY: 1.9 },
  { name: 'holding', parent: 'trunk', x: -80, y: -74, rotation: -14 },
  { name: 'coin', parent: 'holding', x: 42, y: 40, rotation: 8, scaleX: 0.94, scaleY: 0.94 },
  { name: 'arm', parent: 'trunk', x: 97, y: -92, rotation: ARM_LIFT },
  { name: 'paw', parent: 'arm', y: WRIST, rotation: -22 },
  { name: 'footLeft', parent: 'seat', x: -64, y: -6, rotation: -10, scaleX: -1 },
  { name: 'footRight', parent: 'seat', x: 64, y: -6, rotation: 10 },
];

const tailLayers = (kind: 'edge' | 'fur') =>
  TAIL_CURL.map((_, index): readonly [string, string] => [`tail-${kind}${index}`, `tail${index}`]);

/** The slots from back to front, each with its bone. */
export const LAYERS: readonly (readonly [slot: string, bone: string])[] = [
  ['shadow', 'shadow'],
  ['cushion', 'cushion'],
  ...tailLayers('edge'),
  ...tailLayers('fur'),
  ['cape', 'throat'],
  ['trunk', 'trunk'],
  ['collar', 'throat'],
  ['earLeft', 'earLeft'],
  ['earRight', 'earRight'],
  ['head', 'skull'],
  ['cheeks', 'face'],
  ['eyeLeft', 'eyeLeft'],
  ['eyeRight', 'eyeRight'],
  ['mouth', 'mouth'],
  ['hat', 'hat'],
  ['coin', 'coin'],
  ['bell', 'bell'],
  ['holding', 'holding'],
  ['arm', 'arm'],
  ['paw', 'paw'],
  ['footLeft', 'footLeft'],
  ['footRight', 'footRight'],
  ['sign', 'sign'],
];
