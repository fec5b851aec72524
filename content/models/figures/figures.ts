/** Figures that are not dressed by anybody: judges, partners, opponents. Each has a body, a face and hair as whole models. */

import type { MaterialInfo } from '../../../src/render/materials/MaterialInfo';
import { lips } from '../face/cheeksAndLips';
import { type BrowForm, brow, iris, lashes, type Pupil } from '../face/eyes';
import { lashForms } from '../face/lashForms';
import { faceLayers } from '../face/layers';
import type { Drawing } from '../file/pictures';
import { hair as hairSurface, line, lines, surfaces } from '../file/surfaces';
import type { ClothColour } from '../sewing/colours';
import { type DyeName, dyes } from '../wardrobe/dyes';
import { eyeColours } from '../wardrobe/eyeColours';
import type { Hairstyle } from '../wardrobe/hair';

interface Figure {
  /** Files in this folder, or designs of the wardrobe. */
  readonly clothes: readonly string[];
  readonly colour: ClothColour;
  readonly hair: Hairstyle;
  readonly dye: DyeName;
  /** What differs from the doll's usual face. */
  readonly face: Readonly<Record<'brows' | 'lashes' | 'iris' | 'lips', Drawing>>;
}

const boyish = (
  form: BrowForm,
  colour: string,
  eyes: keyof typeof eyeColours,
  pupil: Pupil = 'round',
): Figure['face'] => ({
  brows: brow(form, colour, -4),
  lashes: lashes({ spikes: [], lower: [], wing: 0 }),
  iris: iris(eyeColours[eyes], pupil),
  lips: lips({ form: 'bitten', colour: '#f0a898', deep: '#c87868', gloss: 0.2 }),
});

export const figures: Readonly<Record<string, Figure>> = {
  npc01: {
    clothes: ['prince'],
    colour: 'sky',
    hair: 'short',
    dye: 'blonde',
    face: boyish('straight', '#a8703c', 'aqua'),
  },
  npc02: {
    clothes: ['sporty'],
    colour: 'mint',
    hair: 'short',
    dye: 'brown',
    face: boyish('straight', '#5c3830', 'cocoa'),
  },
  npc12: {
    clothes: ['../designs/dresses/lace', '../designs/shoes/maryJanes'],
    colour: 'rose',
    hair: 'buns',
    dye: 'lilac',
    face: {
      brows: brow('arched', '#7c60c0'),
      lashes: lashes(lashForms.fan),
      iris: iris(eyeColours.rose, 'flower'),
      lips: lips({ form: 'heart', colour: '#e0506c', deep: '#a82c4c' }),
    },
  },
};
export const figureFile = (figure: string, part: 'body' | 'face' | 'toufa') => `res/model/figure/${part}_${figure}.lh`;
export const figurePicture = (figure: string, what: string) => `res/texture/figure/${figure}_${what}.webp`;

/** Their materials, by model, mesh and slot. */
const slots = (...list: readonly MaterialInfo[]) => Object.fromEntries(list.entries());
export const figureMaterials = Object.fromEntries(
  Object.entries(figures).flatMap(([name, { clothes, dye }]) => [
    [
      `body_${name}`,
      {
        ty_shenti: slots(surfaces.skin, lines.skin),
        part: slots(...clothes.flatMap(() => [surfaces.cloth, lines.cloth])),
      },
    ],
    [
      `face_${name}`,
      {
        ty_lian00: slots(...faceLayers.map((layer) => (layer.name === 'skin' ? surfaces.face : surfaces.facePattern))),
      },
    ],
    [`toufa_${name}`, { part: slots(hairSurface(dyes[dye].shadow), line(dyes[dye].edge)) }],
  ]),
);
