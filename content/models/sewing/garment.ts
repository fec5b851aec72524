/** The recipe of garments that the player cuts and paints: white cloth with trimmings that stay white. */
import { ARM, SHOULDER } from '../doll/bones';
import type { Shape } from '../shape/Shape';
import { mirrored, v } from '../shape/vectors';
import type { Cut } from './cuts';
import type { Design } from './design';
import { skirtBones } from './skirtBones';
import { type Roll, spread } from './spread';
import { flat } from './swatches';

/** The pieces need no pictures: cloth is spread flat when it is sewn, and all trimmings are white. */
interface Garment {
  /** Height and radius of its hem. */
  readonly hem: readonly [height: number, radius: number];
  /** The cloth that lies around the doll in one layer, from the neck to the hem. */
  readonly trunk: () => Shape;
  readonly sleeves?: () => Shape;
  /** Further layers over it, each of them whole. */
  readonly layers?: () => readonly Shape[];
  /** How the layers hang on her, if not as they are cut. */
  readonly hang?: Roll['hang'];
  readonly trimmings: () => Shape;
  readonly cuts: readonly [Cut, Cut, Cut];
}
export interface GarmentDesign extends Design {
  readonly cuts: Garment['cuts'];
}

export function garment({ hem, trunk, sleeves, layers, hang, trimmings, cuts }: Garment): GarmentDesign {
  return {
    bones: skirtBones(...hem),
    triangles: 7400,
    cuts,
    shapes: () => ({
      canvas: spread([
        roundHer(trunk()),
        ...(layers?.() ?? []).map((layer) => ({ ...roundHer(layer), hang })),
        ...(sleeves ? roundArms(sleeves()) : []),
      ]),
      satin: trimmings().color(0.5, 0.5),
    }),
    picture: () => ({ width: 8, height: 8, pixels: 8, body: flat('#ffffff') }),
  };
}

const roundHer = (shape: Shape): Roll => ({ shape, middle: v(0, 1, 0), down: v(0, -1, 0), front: v(0, 0, 1) });

/** The seams are under the arms. */
function roundArms(both: Shape): Roll[] {
  const above = v(-ARM.y, ARM.x, 0);
  return [
    { shape: both.only((a) => a.place.x > 0), middle: SHOULDER, down: ARM, front: above },
    { shape: both.only((a) => a.place.x < 0), middle: mirrored(SHOULDER), down: mirrored(ARM), front: mirrored(above) },
  ];
}
