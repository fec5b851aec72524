/** The heads of invented players: "res/icon_head/1.png" to "18.png". The player herself has the first one. */
import type { ToneName } from '../../kit/theme/color';
import type { Mood } from '../../people/moods';
import { drawPortrait, type Recipe } from '../../people/person';
import type { Picture } from '../picture';
import { drawnPortrait } from './clients';

// biome-ignore format: one child a line
const players: readonly (readonly [ground: ToneName, mood: Mood, recipe: Recipe])[] = [
  ['pink', 'glad', { kind: 'girl', hair: ['long', 'blonde'], eyes: ['round', 'blue'], outfit: ['gown', 'pink', 'rose'], wears: ['tiara', 'pearls'] }],
  ['mint', 'content', { kind: 'girl', hair: ['buns', 'pink'], eyes: ['round', 'rose'], outfit: ['pinafore', 'mint', 'pink'] }],
  ['gold', 'glad', { kind: 'girl', skin: 'brown', hair: ['puffs', 'cocoa'], eyes: ['round', 'amber'], outfit: ['dungarees', 'gold', 'rose'], wears: ['earrings'] }],
  ['sky', 'calm', { kind: 'girl', skin: 'rosy', hair: ['braids', 'ginger'], eyes: ['gentle', 'green'], outfit: ['pinafore', 'sky', 'pink'], wears: ['freckles', 'wreath'] }],
  ['peach', 'glad', { kind: 'boy', hair: ['neat', 'midnight'], eyes: ['calm', 'blue'], outfit: ['blazer', 'navy', 'red'], wears: ['glasses'] }],
  ['lilac', 'winking', { kind: 'girl', hair: ['ringlets', 'lilac'], eyes: ['round', 'violet'], outfit: ['starlight', 'lilac', 'gold'], wears: ['bow'] }],
  ['sky', 'glad', { kind: 'girl', skin: 'golden', hair: ['ponytail', 'cherry'], eyes: ['almond', 'amber'], outfit: ['sailor', 'navy', 'red'], wears: ['starClip'] }],
  ['rose', 'calm', { kind: 'girl', hair: ['topknot', 'midnight'], eyes: ['gentle', 'brown'], outfit: ['hanfu', 'red', 'gold'], wears: ['blossom', 'earrings'] }],
  ['pink', 'dazzled', { kind: 'girl', hair: ['twintails', 'silver'], eyes: ['round', 'rose'], outfit: ['coat', 'lilac', 'pink'], wears: ['catEars'] }],
  ['mint', 'laughing', { kind: 'boy', skin: 'golden', hair: ['tousled', 'ginger'], eyes: ['bright', 'green'], outfit: ['dungarees', 'sky', 'mint'] }],
  ['lilac', 'shy', { kind: 'girl', hair: ['wavy', 'blue'], eyes: ['gentle', 'blue'], outfit: ['petals', 'lilac', 'sky'], wears: ['locket'] }],
  ['gold', 'content', { kind: 'girl', skin: 'golden', hair: ['bob', 'chestnut'], fringe: 'swept', eyes: ['gentle', 'brown'], outfit: ['coat', 'peach', 'cocoa'], wears: ['beret'] }],
  ['rose', 'laughing', { kind: 'girl', skin: 'brown', hair: ['braids', 'midnight'], eyes: ['round', 'violet'], outfit: ['sailor', 'pink', 'gold'], wears: ['bow'] }],
  ['sky', 'winking', { kind: 'boy', skin: 'brown', hair: ['tousled', 'cocoa'], eyes: ['bright', 'amber'], outfit: ['prince', 'pearl', 'gold'] }],
  ['peach', 'glad', { kind: 'girl', hair: ['bob', 'mint'], fringe: 'parted', eyes: ['almond', 'teal'], outfit: ['sailor', 'mint', 'gold'], wears: ['glasses'] }],
  ['mint', 'glad', { kind: 'girl', skin: 'rosy', hair: ['wavy', 'chestnut'], fringe: 'wispy', eyes: ['gentle', 'green'], outfit: ['petals', 'mint', 'rose'], wears: ['blossom'] }],
  ['gold', 'calm', { kind: 'girl', hair: ['long', 'midnight'], eyes: ['almond', 'violet'], outfit: ['starlight', 'navy', 'gold'], wears: ['starClip'] }],
  ['pink', 'laughing', { kind: 'girl', skin: 'rosy', hair: ['twintails', 'blonde'], fringe: 'swept', eyes: ['round', 'teal'], outfit: ['pinafore', 'rose', 'mint'], wears: ['freckles'] }],
];

export default players.map(([ground, mood, recipe], index) =>
  drawnPortrait(`${index + 1}`, ground, () => drawPortrait(recipe, mood)),
) satisfies Picture[];
