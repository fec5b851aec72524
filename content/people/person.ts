/** Makes a person in 2D from a recipe: drawings, bones, motions and head icon. */
import { at, each, mirrored, moved, oval, round } from '../art/svg';
import { palette } from '../kit/theme/color';
import type { Puppet, PuppetParts } from '../skeletons/puppet';
import { type Accessory, accessories } from './accessories';
import { forearm, type Hand, NECK, neck, SHOULDER, thigh, upperArm } from './body';
import { dresses } from './clothes/dresses';
import type { Cloth } from './clothes/sewing';
import { suits } from './clothes/suits';
import { clothTones, eyeTones, hairTones, skinTones } from './colors';
import {
  type Brows,
  brows,
  cheeks,
  EYE,
  type Eye,
  eye,
  type eyeShapes,
  type FaceLook,
  FLUSHES,
  type Flush,
  head,
  MOUTH,
  type Mouth,
  mouth,
} from './face';
import { type FringeName, fringe, fringeShape } from './hair/fringes';
import { type Hairstyle, hairstyles } from './hair/styles';
import { type Expression, type Mood, moods } from './moods';
import { bake } from './motions/bake';
import { everyday } from './motions/everyday';
import type { Motions } from './motions/language';
import { school } from './motions/school';
import { both, inside } from './pen';
import { ARM_AT_REST, type ages, bonesOf, GLANCE, HEAD_RISE, LAYERS, TEMPLE } from './rig';
import { HELD, type Held, SIGNS, type Sign } from './signs';

export const outfits = { ...dresses, ...suits };

export interface Recipe {
  /** A boy has stronger brows, and neither eye shadow nor lip gloss. */
  readonly kind: 'girl' | 'boy';
  /** The default is a child. */
  readonly age?: keyof typeof ages;
  readonly skin?: keyof typeof skinTones;
  readonly hair: readonly [style: keyof typeof hairstyles, color: keyof typeof hairTones];
  /** Replaces the hairstyle's own fringe. */
  readonly fringe?: FringeName;
  readonly eyes: readonly [shape: keyof typeof eyeShapes, color: keyof typeof eyeTones];
  /** Ribbons and accessories have the accent colour, too. */
  readonly outfit: readonly [cut: keyof typeof outfits, main: keyof typeof clothTones, accent: keyof typeof clothTones];
  readonly wears?: readonly (keyof typeof accessories)[];
  /** Added to those that everybody has, or replacing them. */
  readonly motions?: Motions;
}

/**
 * The drawings of a person: the fixed ones by their slots, and for each other slot a function that draws its kinds.
 * `drawn` returns a fixed one, or nothing.
 */
export function drawPerson(recipe: Recipe) {
  const [cut, main, accent] = recipe.outfit;
  const skin = skinTones[recipe.skin ?? 'fair'];
  const hair = hairTones[recipe.hair[1]];
  const cloth: Cloth = { main: clothTones[main], accent: clothTones[accent], skin };
  const isBoy = recipe.kind === 'boy';
  const look: FaceLook = { skin, hair, isBoy, eyeShape: recipe.eyes[0], iris: eyeTones[recipe.eyes[1]] };
  const style: Hairstyle = hairstyles[recipe.hair[0]];
  const fringeName = recipe.fringe ?? style.fringe;
  const garments = outfits[cut](cloth);
  const worn = (place: Accessory['on']) =>
    each(recipe.wears ?? [], (name) => (accessories[name].on === place ? accessories[name].draw(cloth) : ''));
  const pair = (slot: string, svg: string | undefined) => ({ [`${slot}Left`]: svg, [`${slot}Right`]: svg });
  const tail = style.tail?.draw(hair, cloth.accent);
  const tailSlot = style.tail?.inFront ? 'frontTail' : 'tail';
  const shade = round([`${palette.shadow}/.3`, `${palette.shadow}/.2`, `${palette.shadow}/0`]);

  const fixed: Readonly<Record<string, string | undefined>> = {
    shadow: oval(0, -1, 48, 9, { fill: shade }),
    mane: style.mane(hair, cloth.accent),
    ...(style.tail?.isSingle ? { [`${tailSlot}Left`]: tail } : pair(tailSlot, tail)),
    ...pair('lock', style.sideLock && moved(-TEMPLE[0], -TEMPLE[1], style.sideLock(hair, cloth.accent))),
    ...pair('wing', worn('wings')),
    ...pair('thigh', garments.thigh ?? thigh(skin)),
    ...pair('shin', garments.shin),
    ...pair('arm', upperArm(skin) + (garments.sleeve ?? '')),
    back: garments.back && moved(0, -SHOULDER[1], garments.back),
    [garments.isTight ? 'seat' : 'skirt']: garments.skirt,
    trunk: neck(skin) + garments.top + worn('neck'),
    head: head(look, fringeShape(fringeName)) + worn('ears'),
    cheeks: cheeks(look),
    eyewear: worn('face'),
    fringe: fringe(hair, fringeName) + (style.ties?.(hair, cloth.accent) ?? '') + worn('hair'),
  };
  const drawn = (slot: string) => fixed[slot] ?? '';
  const drawForearm = (hand: Hand) => forearm(skin, hand) + (garments.cuff ?? '');
  const changing = {
    eyeLeft: (kind: Eye) => eye(look, kind, -1),
    eyeRight: (kind: Eye) => eye(look, kind, 1),
    brows: (kind: Brows) => brows(look, kind),
    mouth: (kind: Mouth) => mouth(look, kind),
    flush: (kind: Flush) => FLUSHES[kind](),
    sign: (kind: Sign) => SIGNS[kind](),
    held: (kind: Held) => HELD[kind](),
    forearmLeft: drawForearm,
    forearmRight: drawForearm,
  };
  return { fixed, drawn, changing, cloth, tie: style.tail?.tie ?? TEMPLE };
}
type DrawnPerson = ReturnType<typeof drawPerson>;

/** The tails of the hair, seen from the middle of the head. */
export const drawTails = ({ drawn, tie }: DrawnPerson, slot: 'tail' | 'frontTail', size = 1) =>
  mirrored(at(...tie, size, 0, drawn(`${slot}Left`))) + at(...tie, size, 0, drawn(`${slot}Right`));

/** Eyes and mouth, seen from the middle of the face. */
export const drawFeatures = ({ changing }: DrawnPerson, { eyes, rightEye = eyes, mouth }: Expression) =>
  moved(-EYE[0], EYE[1], changing.eyeLeft(eyes)) +
  moved(...EYE, changing.eyeRight(rightEye)) +
  moved(...MOUTH, changing.mouth(mouth));

function makeParts(recipe: Recipe): PuppetParts {
  const { fixed, changing, tie } = drawPerson(recipe);
  const motions: Motions = { ...everyday, ...school, ...recipe.motions };
  const animations = Object.entries(motions).map(([name, motion]) => bake(name, motion));

  const drawings: Record<string, string> = {};
  for (const [slot, svg] of Object.entries(fixed)) if (svg) drawings[slot] = svg;
  // Of the pictures that change, the sheet contains only those that a motion shows. Their names are "SLOT/KIND".
  const keys = animations.flatMap(({ slots = {} }) => Object.values(slots).flatMap(({ show = [] }) => show));
  for (const [, picture] of keys) {
    if (picture === null || drawings[picture]) continue;
    const [slot, kind] = picture.split('/') as [keyof typeof changing, never];
    drawings[picture] = changing[slot](kind);
  }

  // Before any motion plays, the person looks as at the start of the first one.
  const opening = animations[0]!.slots!;
  const slots = LAYERS.filter(([name]) => name in drawings || name in changing).map(([name, bone]) => ({
    name,
    bone,
    ...(name in changing && { show: opening[name]!.show![0]![1] }),
  }));
  const worn: readonly Accessory[] = (recipe.wears ?? []).map((name) => accessories[name]);
  const hatRise = Math.max(0, ...worn.map(({ rise = 0 }) => rise));
  return { bones: bonesOf(recipe.age ?? 'child', tie, hatRise), slots, drawings, animations };
}

/** The round frame of a head icon cuts the person off at the bottom, but the head may rise above the frame. */
const FRAME = 'M-42,0 A42,42 0 0 0 42,0 A42,42 0 0 0 -42,0Z';
const OPEN_FRAME = 'M-42,0 A42,42 0 0 0 42,0 V-55 H-42Z';

/** The head for a round frame of radius 42. */
export function drawPortrait(recipe: Recipe, mood: Mood = 'calm'): string {
  const person = drawPerson(recipe);
  const { drawn, changing } = person;
  const look: Expression = moods[mood];
  const shoulders = drawn('trunk') + both(at(...SHOULDER, 1, -ARM_AT_REST, drawn('armRight')));
  const features =
    drawn('cheeks') + (look.flush ? changing.flush(look.flush) : '') + drawFeatures(person, look) + drawn('eyewear');
  const bust = [
    drawn('mane'),
    moved(0, HEAD_RISE - NECK[1], shoulders),
    drawTails(person, 'frontTail'),
    drawn('head'),
    moved(GLANCE, 0, features),
    both(moved(...TEMPLE, drawn('lockRight'))),
    drawn('fringe'),
    moved(GLANCE, 0, changing.brows(look.brows)),
  ];
  const fitted = (...drawings: string[]) => at(0, 2, 0.46, 0, ...drawings);
  return inside(FRAME, fitted(drawTails(person, 'tail'))) + inside(OPEN_FRAME, fitted(...bust));
}

export const person = (recipe: Recipe): Puppet => ({
  opening: 'idle',
  make: () => makeParts(recipe),
  head: () => drawPortrait(recipe),
});
