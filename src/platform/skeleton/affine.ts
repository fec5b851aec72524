/** Position, rotation and scale in 2D: (a, b) is the x axis, (c, d) the y axis, (tx, ty) the origin. */
import { DEGREE } from '../math';
import type { Place } from './skeletonFile';

export interface Affine {
  readonly a: number;
  readonly b: number;
  readonly c: number;
  readonly d: number;
  readonly tx: number;
  readonly ty: number;
}

export function affineOf({ x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 }: Place): Affine {
  const angle = rotation * DEGREE;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  return { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, tx: x, ty: y };
}

/** Combines two placements: `inner` is relative to `outer`. */
export function within(outer: Affine, inner: Affine): Affine {
  const { a, b, c, d, tx, ty } = outer;
  return {
    a: a * inner.a + c * inner.b,
    b: b * inner.a + d * inner.b,
    c: a * inner.c + c * inner.d,
    d: b * inner.c + d * inner.d,
    tx: a * inner.tx + c * inner.ty + tx,
    ty: b * inner.tx + d * inner.ty + ty,
  };
}
