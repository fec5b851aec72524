/**
 * The heads of invented players, "res/icon_head/1.png" and so on. The first is that of the player. The rankings use the
 * first 18; each card player has her own face.
 */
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
  // These are used only by the card game.
  ['peach', 'laughing', { kind: 'girl', skin: 'golden', hair: ['buns', 'ginger'], eyes: ['round', 'amber'], outfit: ['hanfu', 'peach', 'mint'], wears: ['blossom'] }],
  ['sky', 'glad', { kind: 'boy', hair: ['tousled', 'silver'], eyes: ['bright', 'blue'], outfit: ['coat', 'navy', 'sky'] }],
  ['rose', 'winking', { kind: 'girl', hair: ['twintails', 'cherry'], eyes: ['almond', 'rose'], outfit: ['sailor', 'red', 'gold'], wears: ['starClip'] }],
  ['mint', 'calm', { kind: 'girl', skin: 'brown', hair: ['long', 'cocoa'], fringe: 'parted', eyes: ['gentle', 'green'], outfit: ['petals', 'mint', 'gold'], wears: ['wreath'] }],
  ['lilac', 'dazzled', { kind: 'girl', hair: ['bob', 'lilac'], eyes: ['round', 'violet'], outfit: ['starlight', 'plum', 'gold'], wears: ['witchHat'] }],
  ['gold', 'content', { kind: 'boy', skin: 'rosy', hair: ['neat', 'ginger'], eyes: ['calm', 'green'], outfit: ['blazer', 'cocoa', 'gold'], wears: ['freckles'] }],
  ['pink', 'shy', { kind: 'girl', skin: 'rosy', hair: ['braids', 'blonde'], fringe: 'full', eyes: ['gentle', 'blue'], outfit: ['pinafore', 'pink', 'cream'], wears: ['bow'] }],
  ['sky', 'laughing', { kind: 'girl', hair: ['wavy', 'blue'], fringe: 'swept', eyes: ['round', 'teal'], outfit: ['sailor', 'sky', 'pink'], wears: ['earrings'] }],
  ['peach', 'winking', { kind: 'girl', skin: 'golden', hair: ['puffs', 'midnight'], eyes: ['almond', 'brown'], outfit: ['dungarees', 'peach', 'sky'], wears: ['starClip'] }],
  ['mint', 'glad', { kind: 'boy', skin: 'golden', hair: ['tousled', 'midnight'], eyes: ['bright', 'brown'], outfit: ['dungarees', 'mint', 'gold'], wears: ['glasses'] }],
  ['rose', 'dazzled', { kind: 'girl', hair: ['ringlets', 'pink'], eyes: ['round', 'rose'], outfit: ['gown', 'rose', 'gold'], wears: ['crown'] }],
  ['lilac', 'content', { kind: 'girl', skin: 'brown', hair: ['ponytail', 'cherry'], eyes: ['gentle', 'amber'], outfit: ['coat', 'lilac', 'gold'], wears: ['beret'] }],
  ['gold', 'laughing', { kind: 'girl', hair: ['buns', 'blonde'], fringe: 'wispy', eyes: ['round', 'green'], outfit: ['hanfu', 'gold', 'red'], wears: ['earrings'] }],
  ['sky', 'calm', { kind: 'girl', skin: 'rosy', hair: ['long', 'silver'], eyes: ['almond', 'blue'], outfit: ['starlight', 'sky', 'pearl'], wears: ['tiara'] }],
  ['pink', 'glad', { kind: 'boy', hair: ['neat', 'chestnut'], eyes: ['bright', 'teal'], outfit: ['prince', 'pink', 'gold'] }],
  ['mint', 'winking', { kind: 'girl', skin: 'golden', hair: ['bob', 'cherry'], fringe: 'full', eyes: ['round', 'green'], outfit: ['pinafore', 'mint', 'cream'], wears: ['catEars'] }],
  ['peach', 'shy', { kind: 'girl', hair: ['wavy', 'ginger'], eyes: ['gentle', 'amber'], outfit: ['petals', 'peach', 'rose'], wears: ['wreath', 'freckles'] }],
  ['lilac', 'laughing', { kind: 'boy', skin: 'brown', hair: ['neat', 'cocoa'], eyes: ['bright', 'violet'], outfit: ['blazer', 'plum', 'gold'] }],
  ['gold', 'dazzled', { kind: 'girl', skin: 'brown', hair: ['twintails', 'midnight'], eyes: ['round', 'amber'], outfit: ['sailor', 'gold', 'navy'], wears: ['bow'] }],
  ['rose', 'content', { kind: 'girl', hair: ['topknot', 'cocoa'], fringe: 'parted', eyes: ['almond', 'brown'], outfit: ['hanfu', 'rose', 'cream'], wears: ['blossom', 'pearls'] }],
  ['sky', 'winking', { kind: 'boy', skin: 'rosy', hair: ['tousled', 'blonde'], eyes: ['bright', 'blue'], outfit: ['sailor', 'navy', 'red'], wears: ['freckles'] }],
  ['pink', 'calm', { kind: 'girl', hair: ['ponytail', 'lilac'], fringe: 'swept', eyes: ['gentle', 'rose'], outfit: ['coat', 'pink', 'pearl'], wears: ['locket', 'starClip'] }],
  ['mint', 'laughing', { kind: 'girl', skin: 'rosy', hair: ['braids', 'mint'], eyes: ['round', 'teal'], outfit: ['dungarees', 'mint', 'pink'], wears: ['glasses'] }],
];

export default players.map(([ground, mood, recipe], index) =>
  drawnPortrait(`res/icon_head/${index + 1}.png`, ground, () => drawPortrait(recipe, mood)),
) satisfies Picture[];
