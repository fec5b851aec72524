/**
 * Cast shadows, which the toon material cannot draw, painted into pictures: chin on neck, fringe on forehead, skirt on
 * legs.
 */
import sharp, { type Sharp } from 'sharp';
import type { Point } from '../../../src/tables/types';
import { channelsOf } from '../../kit/theme/color';
import { areaOf, blend, sharesAt } from '../shape/flatTriangle';
import type { Shape } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';
import { cone, type Obstacles, shareOfFree } from './rays';

/**
 * The direction to the painted light: higher and further left than the game's own light, so that the shadows have a
 * shape.
 */
const toLight = v(-0.42, 0.62, 0.72).normalize();
const SKIN_SHADOW = '#f9c3b8';

interface ShadowOptions {
  readonly width: number;
  readonly height: number;
  readonly reach?: number;
  /** How wide the edge of the shadow is. A wider one needs more rays. */
  readonly soft?: number;
  readonly rays?: number;
  /** How much of the shadow is left on a surface with this normal; all of it by default. */
  readonly depth?: (normal: Vector3) => number;
}

/** How much of each pixel of the shape's picture is in shadow, 0 to 1. */
export function castShadow(shape: Shape, obstacles: Obstacles, options: ShadowOptions): Float32Array {
  const { width, height, reach = 0.6, soft = 0.03, rays: count = 16, depth = () => 1 } = options;
  // A pixel has no value until a triangle covers it.
  const shadow = new Float32Array(width * height).fill(Number.NaN);
  const rays = cone(toLight, soft, count);
  eachPixel(shape, width, height, (pixel, place, normal) => {
    const from = place.addScaledVector(normal, 0.002);
    shadow[pixel] = Math.max(shadow[pixel]! || 0, (1 - shareOfFree(obstacles, from, rays, reach)) * depth(normal));
  });
  return bleed(shadow, width);
}

/** Calls a function for the middle of each pixel that a triangle covers, with the place and the normal there. */
function eachPixel(
  shape: Shape,
  width: number,
  height: number,
  visit: (pixel: number, place: Vector3, normal: Vector3) => void,
): void {
  shape.eachTriangle((...indices) => {
    const corners = indices.map((index) => shape.corners[index]!);
    const triangle = corners.map(({ u, v }): Point => [u * width, v * height]) as [Point, Point, Point];
    if (Math.abs(areaOf(triangle)) < 1e-9) return;
    const places = corners.map(({ place }) => place);
    const normals = corners.map(({ normal }) => normal);
    const xs = triangle.map(([x]) => Math.round(x));
    const ys = triangle.map(([, y]) => Math.round(y));
    for (let y = Math.max(Math.min(...ys), 0); y < Math.min(Math.max(...ys), height); y++) {
      for (let x = Math.max(Math.min(...xs), 0); x < Math.min(Math.max(...xs), width); x++) {
        const shares = sharesAt(triangle, x + 0.5, y + 0.5);
        if (Math.min(...shares) < -1e-6) continue;
        visit(y * width + x, blend(places, shares), blend(normals, shares).normalize());
      }
    }
  });
}

const SPREAD = 6;
/** Spreads values to pixels that no triangle covered, as far as `SPREAD` pixels. */
function bleed(values: Float32Array, width: number): Float32Array {
  let now = values;
  for (let step = 0; step < SPREAD; step++) {
    const old = now;
    now = old.map((value, i) => {
      if (!Number.isNaN(value)) return value;
      const x = i % width;
      const near = [
        x > 0 ? old[i - 1] : undefined,
        x < width - 1 ? old[i + 1] : undefined,
        old[i - width],
        old[i + width],
      ];
      const known = near.filter((other) => other !== undefined && !Number.isNaN(other)) as number[];
      return known.length ? known.reduce((sum, other) => sum + other, 0) / known.length : value;
    });
  }
  return now.map((value) => value || 0);
}

/** The shadow's colour, as opaque as the shadow is deep. */
export function shadowLayer(shadow: Float32Array, { width, height }: ShadowOptions): Sharp {
  const [r, g, b] = channelsOf(SKIN_SHADOW);
  const data = new Uint8Array(shadow.length * 4);
  for (const [i, amount] of shadow.entries()) data.set([r, g, b, amount * 255], i * 4);
  return sharp(data, { raw: { width, height, channels: 4 } });
}

/** The picture with the shadow on it. Pixels that are darker, such as rosy knees, stay as they are. */
export async function paintShadow(image: Sharp, shadow: Float32Array, options: ShadowOptions) {
  const { data, info } = await image.removeAlpha().raw().toBuffer({ resolveWithObject: true });
  const mask = await shadowLayer(shadow, options)
    .extractChannel('alpha')
    .resize(info.width, info.height, { kernel: 'cubic', fit: 'fill' })
    .raw()
    .toBuffer();
  const dark = channelsOf(SKIN_SHADOW);
  for (const [i, amount] of mask.entries()) {
    for (let part = 0; part < 3; part++) {
      const at = i * 3 + part;
      data[at]! -= (amount / 255) * Math.max(0, data[at]! - dark[part]!);
    }
  }
  return sharp(data, { raw: { width: info.width, height: info.height, channels: 3 } });
}
