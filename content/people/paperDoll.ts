/**
 * A person as a paper doll in three pieces that are placed on top of each other: the person in her clothes, her hair,
 * her accessories.
 */
import { at, mirrored, moved } from '../art/svg';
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

  const leg = moved(...HIP, drawn('thighRight'), moved(0, THIGH, drawn('shinRight')));
  const forearm = moved(0, UPPER_ARM, changing.forearmRight('soft'));
  const arm = at(...SHOULDER, 1, -ARM_AT_REST, drawn('armRight'), forearm);
  const body = [drawn('back') && moved(0, SHOULDER[1], drawn('back')), both(leg), drawn('seat'), drawn('skirt')];
  const features = [
    drawn('cheeks'),
    moved(-EYE[0], EYE[1], changing.eyeLeft(look.eyes)),
    moved(...EYE, changing.eyeRight('rightEye' in look ? look.rightEye : look.eyes)),
    moved(...MOUTH, changing.mouth(look.mouth)),
    changing.brows(look.brows),
  ];
  const tails = (slot: string) => mirrored(moved(...tie, drawn(`${slot}Left`))) + moved(...tie, drawn(`${slot}Right`));
  const finery = (recipe.wears ?? []).map((name) => accessories[name].draw(cloth));
  return {
    clothes: [
      drawn('mane'),
      moved(0, HEAD_HEIGHT - WAIST, ...body, drawn('trunk'), both(arm)),
      bare,
      fringe(hairTones[recipe.hair[1]], 'combed'),
      moved(GLANCE, 0, ...features),
    ].join(''),
    hair: tails('tail') + tails('frontTail') + both(moved(...TEMPLE, drawn('lockRight'))) + drawn('fringe'),
    accessory: finery.join(''),
  };
}
