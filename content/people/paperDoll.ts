/**
 * A person as a paper doll in three pieces that are placed on top of each other: the person in her clothes, her hair,
 * her accessories.
 */
import { at, moved } from '../art/svg';
import { accessories } from './accessories';
import { HIP, NECK, SHOULDER, THIGH, UPPER_ARM, WAIST } from './body';
import { hairTones } from './colors';
import { fringe } from './hair/fringes';
import { type Mood, moods } from './moods';
import { both } from './pen';
import { drawFeatures, drawPerson, drawTails, type Recipe } from './person';
import { ARM_AT_REST, GLANCE, HEAD_RISE, TEMPLE } from './rig';

/** From the ground on which the person stands up to the middle of her head. */
export const HEAD_HEIGHT = WAIST - NECK[1] + HEAD_RISE;

/** The three drawings. In each, the middle of the head is at 0, 0. */
export function drawPaperDoll(recipe: Recipe, mood: Mood) {
  const person = drawPerson({ ...recipe, wears: [] });
  const { drawn, changing, cloth } = person;
  const look = moods[mood];
  // The face has no shade of the fringe before the hair is put on.
  const bare = drawPerson({ ...recipe, wears: [], fringe: 'combed' }).drawn('head');

  const leg = moved(...HIP, drawn('thighRight'), moved(0, THIGH, drawn('shinRight')));
  const forearm = moved(0, UPPER_ARM, changing.forearmRight('soft'));
  const arm = at(...SHOULDER, 1, -ARM_AT_REST, drawn('armRight'), forearm);
  const body = [drawn('back') && moved(0, SHOULDER[1], drawn('back')), both(leg), drawn('seat'), drawn('skirt')];
  const features = [drawn('cheeks'), drawFeatures(person, look), changing.brows(look.brows)];
  const finery = (recipe.wears ?? []).map((name) => accessories[name].draw(cloth));
  return {
    clothes: [
      drawn('mane'),
      moved(0, HEAD_HEIGHT - WAIST, ...body, drawn('trunk'), both(arm)),
      bare,
      fringe(hairTones[recipe.hair[1]], 'combed'),
      moved(GLANCE, 0, ...features),
    ].join(''),
    hair:
      drawTails(person, 'tail') +
      drawTails(person, 'frontTail') +
      both(moved(...TEMPLE, drawn('lockRight'))) +
      drawn('fringe'),
    accessory: finery.join(''),
  };
}
