/**
 * The face is eleven thin pictures on top of each other. Each has its part of the face, seen flat from the front, in
 * thousandths of the head's height from the middle of the chin: x to her left, y up.
 */
import { filled } from '../../art/svg';
import type { Drawing } from '../file/pictures';

/**
 * A piece of the face with a picture of its own; the pieces of a layer are below each other in one file. Each needs
 * clear space at its edges, because the triangles there reach into the next one.
 */
export interface Strip {
  readonly bottom: number;
  readonly top: number;
  /** The part with a drawing. There are triangles only there. */
  readonly drawn?: readonly [bottom: number, top: number];
  /** Bones that move it: for the left and the right half, or one for both. */
  readonly bones?: readonly [left: string, right: string];
}
export interface FaceLayer {
  readonly name: string;
  /** The layer reaches this far to both sides. */
  readonly aside: number;
  readonly strips: readonly Strip[];
  /** Width of the file. */
  readonly pixels: number;
}

const eyes = ['eye_L', 'eye_R'] as const;
const mouth = (bone: string) => [bone, bone] as const;
const eyeball = { aside: 400, strips: [{ bottom: 220, top: 580, drawn: [280, 525], bones: eyes }] } as const;
const whole = { aside: 480, strips: [{ bottom: 0, top: 960 }] };

/** The layers by their material slots. The game's code knows 3, a pattern that may burn, and 8, the skin. */
export const faceLayers = [
  { name: 'hairShadow', ...whole, pixels: 512 },
  { name: 'blush', aside: 460, strips: [{ bottom: 80, top: 420 }], pixels: 640 },
  {
    name: 'eyeShadow',
    aside: 460,
    strips: [
      { bottom: 196, top: 680, drawn: [230, 610], bones: eyes },
      { bottom: 240, top: 560, drawn: [275, 510], bones: ['shut_L', 'shut_R'] },
      { bottom: 240, top: 580, drawn: [320, 545], bones: ['joy_L', 'joy_R'] },
    ],
    pixels: 768,
  },
  { name: 'pattern', ...whole, pixels: 1024 },
  { name: 'white', ...eyeball, pixels: 640 },
  { name: 'iris', ...eyeball, pixels: 1024 },
  {
    name: 'lashes',
    aside: 460,
    strips: [
      { bottom: 220, top: 620, drawn: [255, 590], bones: eyes },
      { bottom: 240, top: 480, drawn: [270, 410], bones: ['shut_L', 'shut_R'] },
      { bottom: 280, top: 500, drawn: [330, 460], bones: ['joy_L', 'joy_R'] },
    ],
    pixels: 1024,
  },
  { name: 'brows', aside: 420, strips: [{ bottom: 500, top: 720, bones: ['brow_L', 'brow_R'] }], pixels: 768 },
  { name: 'skin', ...whole, pixels: 768 },
  {
    name: 'lips',
    aside: 140,
    strips: [
      { bottom: 60, top: 250, bones: mouth('lips') },
      { bottom: 40, top: 250, bones: mouth('laugh') },
    ],
    pixels: 448,
  },
  { name: 'sparkles', ...whole, pixels: 768 },
] as const satisfies readonly FaceLayer[];

export type FaceLayerName = (typeof faceLayers)[number]['name'];
export const slotOf = (name: FaceLayerName) => faceLayers.findIndex((layer) => layer.name === name);

/** Where each strip of a layer starts in its file, and how high that file is. */
export function piledUp(strips: readonly Strip[]) {
  let height = 0;
  const starts = strips.map(({ bottom, top }) => {
    const start = height;
    height += top - bottom;
    return start;
  });
  return { starts, height };
}

/** A file for a layer: a drawing for each of its strips. */
export function facePicture(name: FaceLayerName, ...drawings: readonly string[]): Drawing {
  const { aside, strips, pixels }: FaceLayer = faceLayers.find((layer) => layer.name === name)!;
  const width = 2 * aside;
  const { starts, height } = piledUp(strips);
  const parts = strips.map(({ bottom, top }, i) => {
    const size = top - bottom;
    return (
      `<svg x="0" y="${starts[i]}" width="${width}" height="${size}" viewBox="${-aside} ${-top} ${width} ${size}">` +
      `${drawings[i] ?? ''}</svg>`
    );
  });
  return { width, height, pixels, body: parts.join(''), isLayer: name !== 'skin' };
}
/** An empty picture. */
export const noPicture: Drawing = {
  width: 8,
  height: 8,
  pixels: 8,
  body: filled(8, 8, 'none'),
  isLayer: true,
};
