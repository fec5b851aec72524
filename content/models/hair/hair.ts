/**
 * A hairstyle as a model: hidden insides removed, shade in the normals, bones that swing; and its shadow on the face.
 */
import type { Sharp } from 'sharp';
import type { ModelFile } from '../../../src/platform/files3d/write';
import { castShadow, shadowLayer } from '../bake/castShadow';
import { outlineOf } from '../bake/outline';
import { Obstacles } from '../bake/rays';
import { evened, openness, shade, visiblePart } from '../bake/shade';
import { bodyShape } from '../doll/body';
import { bones, SKULL, type Skeleton } from '../doll/bones';
import { headShape } from '../doll/head';
import { modelOf } from '../file/model';
import { webp } from '../file/pictures';
import { clamp, mix, smooth } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { seenFrom, simplify } from '../shape/surface';
import { type Vector3, v } from '../shape/vectors';
import { hairPlace } from './color';

export interface Hairstyle {
  /** Makes the hair's shape, with its bones. */
  readonly shape: () => Shape;
  readonly bones?: Skeleton;
  readonly triangles?: number;
}
interface Options {
  /** Fixed hair hangs on a head that has none of its own, and does not move there. */
  readonly isFixed?: boolean;
}
interface Hair {
  /** One for each picture. */
  readonly models: readonly ModelFile[];
  /** The hair's shadow, for slot 0 of the face. */
  readonly shadow: Buffer;
}

/** Combing takes seconds, so if a style is needed in several colours, request all of them at once. */
export async function hair(style: Hairstyle, pictures: readonly string[], options: Options = {}): Promise<Hair> {
  const { shape, bones: own = {}, triangles = 10_200 } = style;
  const whole = shape();
  soften(whole);
  for (const corner of whole.corners) corner.v = hairPlace(corner.place.y);
  const skin = headShape(14);
  const all = new Obstacles(skin, await bodyShape(), whole);
  // Half of the hair is inside other locks.
  const locks = (
    await simplify(visiblePart(whole, all), triangles, { error: 0.004, shading: 0.12, seen })
  ).straighten();
  const open = [...evened(locks, openness(locks, all))];
  for (const [i, corner] of locks.corners.entries()) {
    // Locks start closely together in the parting. It is on top, in full light, and needs neither shade nor lines.
    const parting = smooth(1.53, 1.56, corner.place.y);
    corner.line = clamp((open[i]! - mix(0.42, 0.72, parting)) * 4);
    open[i] = Math.max(open[i]!, 0.72 * parting);
  }
  const line = outlineOf(locks);
  shade(locks, (_, i) => (open[i]! - 0.2) * 1.7);

  const models = pictures.map((texture) =>
    modelOf({
      name: 'hair',
      ...(options.isFixed ? { origin: SKULL } : { skeleton: { ...bones, ...own } }),
      meshes: [{ name: 'part', slots: [locks, line].map((shape) => ({ shape, material: { type: 'lit', texture } })) }],
    }),
  );
  // The layer of the face that shows it ends at her temples, and its edge has corners.
  const depth = ({ z }: Vector3) => smooth(0.18, 0.36, z);
  const size = { width: 256, height: 256, reach: 0.2, depth };
  return { models, shadow: await smoothed(shadowLayer(castShadow(skin, new Obstacles(whole), size), size)) };
}

/** The shadow in its final size. Only its alpha changes: with one colour everywhere, the file is half as large. */
async function smoothed(shadow: Sharp): Promise<Buffer> {
  const size = { width: 512, height: 512 };
  const alphas = await shadow
    .extractChannel('alpha')
    .resize({ ...size, kernel: 'cubic' })
    .blur(1.5)
    .raw()
    .toBuffer();
  const shares = Float32Array.from(alphas, (alpha) => alpha / 255);
  return webp(shadowLayer(shares, size));
}

/** The camera comes close to the doll's face, and sees the outline of her head largest of all. */
const seen = seenFrom((y) => mix(0.75, 1, smooth(0.85, 1.05, y)) + 0.7 * smooth(1.26, 1.4, y));

/** Part of every normal comes from one large round shape: that calms the shadows. */
function soften(shape: Shape): void {
  const middle = { y: 1.392, z: -0.0104 };
  for (const { place, normal } of shape.corners) {
    const out = v(place.x, place.y > middle.y ? place.y - middle.y : 0.02, place.z - middle.z).normalize();
    if (normal.dot(out) > -0.2) normal.lerp(out, 0.5).normalize();
  }
}
