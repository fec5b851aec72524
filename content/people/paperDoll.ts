/**
 * A person as a paper doll in three pieces that are placed on top of each other: the person in her clothes, her hair,
 * her accessories.
 */
import { at, mirrored } from '../art/svg';
import { accessories } from './accessories';
import { HIP, NECK, SHOULDER, THIGH, UPPER_ARM, WAIST } from './body';
import { clothTones, hairTones, skinTones } from './colors';
import { EYE, MOUTH } from './face';
import { fringe } from './hair/fringes';
import { type Mood, moods } from './moods';
import { both } from './pen';
import { drawPerson, type Recipe } from './person';
import { ARM_AT_REST, GLANCE, HEAD_RISE, TEMPLE } from './rig';

/** From the ground on which the person stands up to the middle of her head. */
export const HEAD_HEIGHT = WAIST - NECK[1] + HEAD_RISE;

/** The three drawings. In each, the middle of the head is at 0, 0. */
export function drawPaperDoll(recipe: Recipe, mood: Mood) {
  const { fixed, changing, tie } = drawPerson({ ...recipe, wears: [] });
  const [, main, accent] = recipe.outfit;
  const cloth = { main: clothTones[main], accent: clothTones[accent], skin: skinTones[recipe.skin ?? 'fair'] };
  const look = moods[mood];
  const drawn = (slot: string) => fixed[slot] ?? '';
  // The face has no shade of the fringe before the hair is put on.
  const bare = drawPerson({ ...recipe, wears: [], fringe: 'combed' }).fixed.head ?? '';

  const leg = at(...HIP, 1, 0, drawn('thighRight'), at(0, THIGH, 1, 0, drawn('shinRight')));
  const forearm = at(0, UPPER_ARM, 1, 0, changing.forearmRight('soft'));
  const arm = at(...SHOULDER, 1, -ARM_AT_REST, drawn('armRight'), forearm);
  const body = [drawn('back') && at(0, SHOULDER[1], 1, 0, drawn('back')), both(leg), drawn('seat'), drawn('skirt')];
  const features = [
    drawn('cheeks'),
    at(-EYE[0], EYE[1], 1, 0, changing.eyeLeft(look.eyes)),
    at(...EYE, 1, 0, changing.eyeRight('rightEye' in look ? look.rightEye : look.eyes)),
    at(...MOUTH, 1, 0, changing.mouth(look.mouth)),
    changing.brows(look.brows),
  ];
  const tails = (slot: string) =>
    mirrored(at(...tie, 1, 0, drawn(`${slot}Left`))) + at(...tie, 1, 0, drawn(`${slot}Right`));
  const finery = (recipe.wears ?? []).map((name) => accessories[name].draw(cloth));
  return {
    clothes: [
      drawn('mane'),
      at(0, HEAD_HEIGHT - WAIST, 1, 0, ...body, drawn('trunk'), both(arm)),
      bare,
      fringe(hairTones[recipe.hair[1]], 'combed'),
      at(GLANCE, 0, 1, 0, ...features),
    ].join(''),
    hair: tails('tail') + tails('frontTail') + both(at(...TEMPLE, 1, 0, drawn('lockRight'))) + drawn('fringe'),
    accessory: finery.join(''),
  };
}
