/**
 * A creature of round shapes with a lovable face. Its model, its pictures and its clips are all made from one recipe.
 */
import type { Sharp } from 'sharp';
import type { ClipFile, MaterialFile, ModelFile } from '../../../src/platform/files3d/write';
import type { MaterialInfo } from '../../../src/render/materials/MaterialInfo';
import type { Triple } from '../../../src/tables/types';
import { outlineOf } from '../bake/outline';
import { GONE, type Skeleton } from '../doll/bones';
import { animator, modelOf, type Slot } from '../file/model';
import type { Drawing } from '../file/pictures';
import { line, surfaces } from '../file/surfaces';
import type { Shape } from '../shape/Shape';
import { surfaceOf } from '../shape/surface';
import { v } from '../shape/vectors';
import { CLOUD } from './acting';
import { bonesAt, Front, fieldOf, type Piece } from './body';
import { type Coat, painter } from './coat';
import type { EyeColors } from './eyes';
import { type Face, faceBones, shapeFace } from './face';
import { unfold } from './unfold';

/** Something that the creature wears or sits on, with colours of its own. */
export interface Thing {
  readonly shape: () => Shape;
  readonly coat: Coat;
}
/** Thin wings, painted on clear film. */
interface Sails {
  readonly shape: () => Shape;
  readonly drawing: Drawing;
}
export interface Creature {
  /** The id of its model. */
  readonly id: string;
  /** All bones except those of the face. The first is called "root"; others are called "body" and "head". */
  readonly bones: Skeleton;
  readonly body: readonly Piece[];
  readonly coat: Coat;
  readonly face: Face;
  readonly eyes: EyeColors;
  readonly things?: readonly Thing[];
  readonly sails?: Sails;
  /** Metres, without ears and feathers that stand far out. */
  readonly height: number;
  /** The box around its body. */
  readonly from: Triple;
  readonly to: Triple;
  readonly clips: Readonly<Record<string, ClipFile>>;
}

const TRIANGLES = 7000;
const CELL = 0.0055;
const PICTURE = 1024;

export const creatureFile = (id: string) => `res/model/creature/${id}.lh`;
export const creaturePicture = (id: string, part: 'coat' | 'face' | 'sails') =>
  `res/texture/creature/${id}_${part}.webp`;

/** The bones of a creature and of its face. Its cloud is only visible in some clips. */
export const skeletonWithFace = (bones: Skeleton, face: Face): Skeleton => ({
  ...bones,
  ...(bones[CLOUD] && { [CLOUD]: { ...bones[CLOUD], scale: GONE } }),
  ...faceBones(face, bones.head!.place.z),
});

/** Soft, with a light edge, like plush. */
const fur: MaterialInfo = {
  ...surfaces.cloth,
  shadowRange: 0.34,
  shadowBoundary: 0.3,
  EdgeHightRange: 0.62,
  EdgeHightBoundary: 0.2,
  EdgeHightIntensity: 0.1,
};
const plain: MaterialInfo = { ...surfaces.facePattern, renderMode: 0 };
export const creatureMaterials = ({ id }: Pick<Creature, 'id'>) => ({
  [id]: { body: { 0: line('#8a5a86'), 1: fur, 2: plain, 3: surfaces.sheer } },
});

export async function shapeCreature(creature: Creature): Promise<{ model: ModelFile; coat: Sharp }> {
  const { id, bones, body, coat, face, things = [], sails, from, to } = creature;
  const field = fieldOf(body);
  const whole = await surfaceOf(field, { from: v(...from), to: v(...to), cell: CELL, triangles: TRIANGLES });
  const skin = whole.lead((place) => bonesAt(body, place));
  const { lids, features } = shapeFace(face, new Front(field));
  const { shape, picture } = unfold(
    [
      { shape: skin, colorAt: painter(coat, field) },
      { shape: lids.unlined(), colorAt: painter(coat) },
      ...things.map((thing) => ({ shape: thing.shape(), colorAt: painter(thing.coat) })),
    ],
    PICTURE,
  );
  const material = (name: string, part: Parameters<typeof creaturePicture>[1]): MaterialFile => ({
    type: 'lit',
    name,
    texture: creaturePicture(id, part),
  });
  // The line comes first: then it also shines through a coat that is made translucent.
  const slots: Slot[] = [
    { shape: outlineOf(shape), material: material('line', 'coat') },
    { shape, material: material('coat', 'coat') },
    { shape: features, material: material('face', 'face') },
  ];
  if (sails) slots.push({ shape: sails.shape(), material: material('sails', 'sails') });
  const model = modelOf({
    name: id,
    skeleton: skeletonWithFace(bones, face),
    animator,
    meshes: [{ name: 'body', slots }],
  });
  return { model, coat: picture };
}
