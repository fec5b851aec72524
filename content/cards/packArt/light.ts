/** The light that comes out of packs and books: parts of one picture, which brighten what is behind them. */
import type { MaterialFile } from '../../../src/platform/files3d/write';
import type { Point } from '../../../src/tables/types';
import { sheet } from '../../models/shape/forms';
import { mix } from '../../models/shape/numbers';
import { type Vector3, v } from '../../models/shape/vectors';

/** `art/pictures/cardPacks.ts` draws it: a line, a star, a glow and a fan of rays, from the top down. */
export const LIGHT_PICTURE = 'res/effect/packlight.png';
const TILES = { line: [0, 0.125], star: [0.125, 0.375], glow: [0.375, 0.625], rays: [0.625, 1] } as const;

export const lightMaterial: MaterialFile = {
  type: 'unlit',
  texture: LIGHT_PICTURE,
  mode: 'additive',
  bothSides: true,
};

/** One piece of light, flat in front of the player. `from` is its bottom left corner, as seen from `place`. */
export function light(
  tile: keyof typeof TILES,
  place: Vector3,
  from: Point,
  size: readonly [width: number, height: number],
) {
  const [top, bottom] = TILES[tile];
  return sheet((u, down) => v(place.x + from[0] + u * size[0], place.y + from[1] + (1 - down) * size[1], place.z), {
    columns: 1,
    rows: 1,
    picture: (u, down) => [u, mix(top, bottom, down)],
  });
}
