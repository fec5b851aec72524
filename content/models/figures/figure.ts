/** A 3D figure that nobody dresses: a judge, a partner, an opponent. Its body, face and hair are complete models. */
import { lips } from '../face/cheeksAndLips';
import { type BrowForm, brow, iris, lashes, type Pupil } from '../face/eyes';
import { type LashForm, lashForms } from '../face/lashForms';
import { faceLayers } from '../face/layers';
import type { Drawing } from '../file/pictures';
import { bySlot, hair as hairSurface, line, lines, type SurfaceName, surfaces } from '../file/surfaces';
import type { ClothColor } from '../sewing/colors';
import { designs, isDesign } from '../wardrobe/designs';
import { type DyeName, dyes } from '../wardrobe/dyes';
import { eyeColors } from '../wardrobe/eyeColors';
import type { Hairstyle } from '../wardrobe/hair';

export interface Figure {
  /**
   * Designs by their paths from this folder: 'clothes/prince', '../designs/dresses/lace'. One may have its own colour.
   */
  readonly clothes: readonly (string | readonly [design: string, color: ClothColor])[];
  readonly color: ClothColor;
  readonly hair: Hairstyle;
  readonly dye: DyeName;
  /** What differs from the doll's usual face. */
  readonly face: Readonly<Record<'brows' | 'lashes' | 'iris' | 'lips', Drawing>>;
}

/** The face of a boy: no long lashes, pale lips. */
export const boyish = (color: string, eyes: keyof typeof eyeColors, pupil: Pupil = 'round'): Figure['face'] => ({
  brows: brow('straight', color, 5),
  lashes: lashes({ spikes: [], lower: [], wing: 0 }),
  iris: iris(eyeColors[eyes], pupil),
  lips: lips({ form: 'bitten', color: '#f0a898', deep: '#c87868', gloss: 0.2 }),
});

/** The face of a girl; `color` is that of her brows. */
export const girlish = (
  browForm: BrowForm,
  color: string,
  eyes: keyof typeof eyeColors,
  pupil: Pupil,
  lashForm: LashForm,
  [mouth, deep]: readonly [color: string, deep: string],
): Figure['face'] => ({
  brows: brow(browForm, color),
  lashes: lashes(lashForms[lashForm]),
  iris: iris(eyeColors[eyes], pupil),
  lips: lips({ form: 'heart', color: mouth, deep }),
});

/** Things worn on one bone, by the folder of their design. Everything else moves with the whole body. */
const WORN_ON: Readonly<Record<string, string>> = { headwear: 'Bip001 Head', wings: 'Bip001 Spine1' };

export const garmentsOf = ({ clothes, color }: Figure) =>
  clothes.map((garment) => {
    const [source, own] = typeof garment === 'string' ? [garment, color] : garment;
    const [folder, name] = source.split('/').slice(-2) as [string, string];
    const surfaces: readonly SurfaceName[] = isDesign(name) ? designs[name].surfaces : ['cloth'];
    return { source, color: own, surfaces, bone: WORN_ON[folder] };
  });

export const FIGURE_MODELS = ['body', 'face', 'toufa'] as const;
type FigureModel = (typeof FIGURE_MODELS)[number];

export const figureFile = (figure: string, model: FigureModel) => `res/model/figure/${model}_${figure}.lh`;
export const figurePicture = (figure: string, what: string) => `res/texture/figure/${figure}_${what}.webp`;

/** The materials of a figure, by model, mesh and slot. */
export const figureMaterials = (name: string, figure: Figure) => ({
  [`body_${name}`]: {
    ty_shenti: bySlot([surfaces.skin, lines.skin]),
    part: bySlot(garmentsOf(figure).flatMap((garment) => [...garment.surfaces.map((of) => surfaces[of]), lines.cloth])),
  },
  [`face_${name}`]: {
    ty_lian00: bySlot(faceLayers.map((layer) => (layer.name === 'skin' ? surfaces.face : surfaces.facePattern))),
  },
  [`toufa_${name}`]: { part: bySlot([hairSurface(dyes[figure.dye].shadow), line(dyes[figure.dye].edge)]) },
});
