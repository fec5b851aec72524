/** People who are not in the game. Together they wear everything that the kit contains, for its sheet and its tests. */
import type { Recipe } from './person';

// biome-ignore format: one person a line
export const samples: readonly Recipe[] = [
  { kind: 'girl', hair: ['long', 'blonde'], eyes: ['round', 'blue'], outfit: ['gown', 'sky', 'pink'], wears: ['tiara', 'pearls'] },
  { kind: 'girl', hair: ['buns', 'pink'], eyes: ['round', 'rose'], outfit: ['pinafore', 'pink', 'mint'] },
  { kind: 'girl', skin: 'brown', hair: ['puffs', 'cocoa'], eyes: ['round', 'amber'], outfit: ['dungarees', 'gold', 'rose'], wears: ['earrings'] },
  { kind: 'girl', skin: 'rosy', hair: ['braids', 'ginger'], eyes: ['gentle', 'green'], outfit: ['pinafore', 'mint', 'gold'], wears: ['freckles', 'wreath'] },
  { kind: 'girl', hair: ['bob', 'lilac'], eyes: ['almond', 'violet'], outfit: ['starlight', 'navy', 'gold'], wears: ['witchHat'] },
  { kind: 'girl', skin: 'golden', hair: ['ponytail', 'cherry'], eyes: ['almond', 'amber'], outfit: ['sailor', 'navy', 'red'], wears: ['starClip'] },
  { kind: 'girl', hair: ['ringlets', 'blonde'], eyes: ['round', 'teal'], outfit: ['starlight', 'rose', 'pink'], wears: ['bow'] },
  { kind: 'girl', hair: ['topknot', 'midnight'], eyes: ['gentle', 'brown'], outfit: ['hanfu', 'red', 'gold'], wears: ['blossom', 'earrings'] },
  { kind: 'girl', hair: ['wavy', 'blue'], eyes: ['gentle', 'blue'], outfit: ['petals', 'lilac', 'sky'], wears: ['crown', 'locket', 'wings'] },
  { kind: 'girl', age: 'small', hair: ['twintails', 'silver'], eyes: ['round', 'rose'], outfit: ['coat', 'lilac', 'pink'], wears: ['catEars'] },
  { kind: 'boy', hair: ['neat', 'midnight'], eyes: ['calm', 'blue'], outfit: ['blazer', 'navy', 'red'], wears: ['glasses'] },
  { kind: 'boy', skin: 'golden', hair: ['tousled', 'ginger'], eyes: ['bright', 'green'], outfit: ['dungarees', 'sky', 'mint'] },
  { kind: 'boy', age: 'grownUp', hair: ['neat', 'blonde'], fringe: 'parted', eyes: ['bright', 'violet'], outfit: ['prince', 'pearl', 'plum'], wears: ['crown'] },
  { kind: 'girl', age: 'grownUp', skin: 'golden', hair: ['bob', 'chestnut'], fringe: 'swept', eyes: ['gentle', 'brown'], outfit: ['coat', 'peach', 'cocoa'], wears: ['beret'] },
  { kind: 'girl', age: 'small', hair: ['bob', 'pink'], eyes: ['round', 'rose'], outfit: ['pinafore', 'pink', 'mint'], wears: ['bunnyEars'] },
  { kind: 'boy', age: 'small', skin: 'brown', hair: ['tousled', 'cocoa'], eyes: ['bright', 'amber'], outfit: ['dungarees', 'gold', 'red'], wears: ['bearEars'] },
  { kind: 'girl', hair: ['ponytail', 'ginger'], eyes: ['almond', 'green'], outfit: ['hanfu', 'red', 'gold'], wears: ['foxEars', 'loupe'] },
  { kind: 'girl', hair: ['long', 'chestnut'], eyes: ['gentle', 'amber'], outfit: ['petals', 'gold', 'mint'], wears: ['antlers'] },
  { kind: 'girl', hair: ['wavy', 'blue'], eyes: ['gentle', 'teal'], outfit: ['gown', 'rose', 'sky'], wears: ['veil', 'finEars'] },
  { kind: 'boy', hair: ['neat', 'blonde'], eyes: ['bright', 'blue'], outfit: ['dungarees', 'mint', 'rose'], wears: ['chefHat'] },
  { kind: 'girl', hair: ['puffs', 'cherry'], eyes: ['round', 'teal'], outfit: ['sailor', 'navy', 'red'], wears: ['bandana'] },
  { kind: 'girl', hair: ['bob', 'silver'], eyes: ['round', 'blue'], outfit: ['coat', 'cocoa', 'peach'], wears: ['sleuthCap'] },
];
