/** The pairs of the matching homework. Partners share the colour and the emblem of their cards. */
import { animals } from '../../art/items/animals';
import { emoji } from '../../art/items/emoji';
import type { Drawing } from '../../art/items/sticker';
import { at } from '../../art/svg';
import { type ToneName, tones } from '../../kit/theme/color';
import type { Mood } from '../../people/moods';
import { drawPortrait, type Recipe } from '../../people/person';

/** The size of the matching board, and the distance between two of its pictures. */
export const BOARD = { width: 520, height: 610, card: 170, step: 215 };

/** The sign on both cards of a pair, by their colour. */
export const EMBLEMS = {
  pink: 'red-heart',
  gold: 'star',
  mint: 'four-leaf-clover',
  sky: 'droplet',
  lilac: 'crescent-moon',
  peach: 'hibiscus',
} as const satisfies Partial<Record<ToneName, string>>;
/**
 * The colours a pair may have are exactly the keys of EMBLEMS, so a new colour needs an emblem
 * before a pair can use it. There, `satisfies` checks the keys against ToneName without widening
 * them, which keeps this type to the listed six.
 */
export type PairTone = keyof typeof EMBLEMS;

/**
 * Returns a drawing that looks up the animal and its colours only when it is called, so building
 * the table of pairs draws nothing. The second colour is pearl for each doll, and only the first
 * follows the pair.
 */
const doll =
  (name: keyof typeof animals, tone: PairTone): Drawing =>
  () =>
    animals[name](tones[tone], tones.pearl);
/**
 * The recipe is spread after `kind: 'girl'`, so a recipe that names its own kind wins, as the boy
 * of the mint dolls' pair does. With the two swapped, he would be drawn as a girl. All children
 * get the same placement, so their cards match in scale.
 */
const child =
  (mood: Mood, recipe: Omit<Recipe, 'kind'> & Partial<Pick<Recipe, 'kind'>>): Drawing =>
  () =>
    at(0, 2, 1.4, 0, drawPortrait({ kind: 'girl', ...recipe }, mood));

/**
 * The tone stands apart from the drawings, and nothing ties them together: for a doll it is
 * written twice, once for the pair and once for the animal, and both must be changed together.
 * Left and right have the same type, so the compiler does not notice when they are swapped.
 */
type Pair = readonly [tone: PairTone, left: Drawing, right: Drawing];

// biome-ignore format: one pair a line
export const pairs: Readonly<Record<'dollsAndOwners' | 'spellsAndFairies' | 'fairiesAndMounts', readonly Pair[]>> = {
  dollsAndOwners: [
    ['pink', doll('rabbit', 'pink'), child('glad', { hair: ['twintails', 'pink'], eyes: ['round', 'rose'], outfit: ['pinafore', 'pink', 'rose'], wears: ['bow'] })],
    ['gold', doll('bear', 'gold'), child('laughing', { hair: ['ringlets', 'blonde'], eyes: ['round', 'amber'], outfit: ['sailor', 'gold', 'gold'], wears: ['starClip'] })],
    ['mint', doll('dragon', 'mint'), child('glad', { kind: 'boy', skin: 'golden', hair: ['tousled', 'mint'], eyes: ['bright', 'green'], outfit: ['dungarees', 'mint', 'mint'] })],
    ['sky', doll('penguin', 'sky'), child('content', { hair: ['bob', 'blue'], eyes: ['gentle', 'blue'], outfit: ['sailor', 'sky', 'sky'], wears: ['beret'] })],
    ['lilac', doll('cat', 'lilac'), child('winking', { skin: 'brown', hair: ['puffs', 'lilac'], eyes: ['round', 'violet'], outfit: ['coat', 'lilac', 'lilac'], wears: ['catEars'] })],
    ['peach', doll('fox', 'peach'), child('glad', { skin: 'rosy', hair: ['braids', 'ginger'], eyes: ['gentle', 'green'], outfit: ['pinafore', 'peach', 'peach'], wears: ['blossom'] })],
  ],
  spellsAndFairies: [
    ['pink', emoji('magic-wand'), child('dazzled', { hair: ['wavy', 'pink'], eyes: ['round', 'rose'], outfit: ['petals', 'pink', 'pink'], wears: ['tiara'] })],
    ['gold', emoji('sun'), child('glad', { skin: 'golden', hair: ['ponytail', 'blonde'], eyes: ['round', 'amber'], outfit: ['starlight', 'gold', 'gold'], wears: ['crown'] })],
    ['mint', emoji('seedling'), child('content', { skin: 'rosy', hair: ['braids', 'mint'], eyes: ['gentle', 'green'], outfit: ['petals', 'mint', 'mint'], wears: ['wreath'] })],
    ['sky', emoji('water-wave'), child('calm', { hair: ['long', 'blue'], eyes: ['almond', 'blue'], outfit: ['gown', 'sky', 'sky'], wears: ['pearls'] })],
    ['lilac', emoji('crystal-ball'), child('winking', { skin: 'brown', hair: ['bob', 'lilac'], eyes: ['almond', 'violet'], outfit: ['starlight', 'lilac', 'plum'], wears: ['starClip', 'glasses'] })],
    ['peach', emoji('fire'), child('laughing', { hair: ['buns', 'ginger'], eyes: ['round', 'amber'], outfit: ['hanfu', 'peach', 'peach'], wears: ['blossom'] })],
  ],
  fairiesAndMounts: [
    ['pink', child('glad', { hair: ['ringlets', 'pink'], eyes: ['round', 'rose'], outfit: ['gown', 'pink', 'pink'], wears: ['crown'] }), emoji('unicorn')],
    ['gold', child('calm', { skin: 'brown', hair: ['topknot', 'blonde'], eyes: ['almond', 'amber'], outfit: ['hanfu', 'gold', 'gold'], wears: ['earrings'] }), emoji('deer')],
    ['mint', child('laughing', { hair: ['twintails', 'mint'], eyes: ['round', 'teal'], outfit: ['petals', 'mint', 'mint'], wears: ['wreath'] }), emoji('turtle')],
    ['sky', child('glad', { skin: 'rosy', hair: ['wavy', 'blue'], eyes: ['gentle', 'blue'], outfit: ['sailor', 'sky', 'sky'], wears: ['tiara'] }), emoji('dolphin')],
    ['lilac', child('dazzled', { hair: ['ponytail', 'lilac'], eyes: ['round', 'violet'], outfit: ['starlight', 'lilac', 'lilac'], wears: ['starClip'] }), emoji('butterfly', { turn: 265 })],
    ['peach', child('content', { skin: 'golden', hair: ['braids', 'ginger'], eyes: ['gentle', 'amber'], outfit: ['petals', 'peach', 'peach'], wears: ['blossom'] }), emoji('peacock')],
  ],
};

/**
 * The pink doll's card in `dollsAndOwners` is res/ui/pnl_class_stage/dollsAndOwners_pink_left.png.
 * The tone is what tells the pairs of a group apart, so it may occur only once in each group; a
 * second pink pair would get the same two paths. `group` is any string, so a misspelt one compiles
 * and gives a path without a picture.
 */
export const cardUrl = (group: string, tone: PairTone, side: 'left' | 'right') =>
  `res/ui/pnl_class_stage/${group}_${tone}_${side}.png`;
