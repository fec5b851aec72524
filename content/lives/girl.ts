/** 新蓁蓁 in 2D, as a child and as a grown-up. */
import { person, type Recipe } from '../people/person';

const looks = {
  kind: 'girl',
  hair: ['twintails', 'blonde'],
  eyes: ['round', 'amber'],
  outfit: ['sailor', 'navy', 'rose'],
} satisfies Recipe;

export const girl = person({ ...looks, wears: ['catEars'] });

/** How the girl looks as a grown-up. */
export const grownUp = (outfit: Recipe['outfit'], wears: Recipe['wears'], motions: Recipe['motions']) =>
  person({ ...looks, age: 'grownUp', outfit, wears, motions });
