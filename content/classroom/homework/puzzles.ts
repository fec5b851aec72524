/** The girls of the puzzle homework. Each is cut into her clothes, her hair and her ornament. */
import type { Mood } from '../../people/moods';
import type { Recipe } from '../../people/person';
import { namesOf } from '../../pipeline/namesOf';

// biome-ignore format: one girl a line
export const GIRLS: readonly (readonly [mood: Mood, looks: Omit<Recipe, 'kind'>])[] = [
  ['glad', { hair: ['twintails', 'blonde'], eyes: ['round', 'blue'], outfit: ['petals', 'pink', 'rose'], wears: ['tiara'] }],
  ['content', { hair: ['ringlets', 'pink'], eyes: ['round', 'rose'], outfit: ['gown', 'sky', 'pink'], wears: ['crown'] }],
  ['glad', { skin: 'rosy', hair: ['braids', 'ginger'], eyes: ['gentle', 'green'], outfit: ['pinafore', 'mint', 'gold'], wears: ['wreath'] }],
  ['calm', { skin: 'golden', hair: ['ponytail', 'cherry'], eyes: ['almond', 'amber'], outfit: ['sailor', 'navy', 'red'], wears: ['bow'] }],
  ['laughing', { hair: ['twintails', 'silver'], eyes: ['round', 'violet'], outfit: ['starlight', 'lilac', 'gold'], wears: ['catEars'] }],
  ['shy', { skin: 'brown', hair: ['puffs', 'cocoa'], eyes: ['round', 'amber'], outfit: ['petals', 'gold', 'peach'], wears: ['blossom'] }],
  ['glad', { hair: ['ponytail', 'mint'], eyes: ['round', 'teal'], outfit: ['hanfu', 'mint', 'pink'], wears: ['crown'] }],
  ['content', { skin: 'golden', hair: ['ringlets', 'chestnut'], eyes: ['gentle', 'brown'], outfit: ['coat', 'peach', 'cocoa'], wears: ['beret'] }],
  ['dazzled', { hair: ['twintails', 'blue'], eyes: ['round', 'blue'], outfit: ['gown', 'lilac', 'sky'], wears: ['tiara'] }],
  ['glad', { skin: 'brown', hair: ['braids', 'midnight'], eyes: ['round', 'violet'], outfit: ['starlight', 'rose', 'gold'], wears: ['wreath'] }],
  ['calm', { hair: ['long', 'lilac'], eyes: ['almond', 'violet'], outfit: ['pinafore', 'plum', 'pink'], wears: ['bow'] }],
  ['laughing', { skin: 'rosy', hair: ['puffs', 'ginger'], eyes: ['gentle', 'green'], outfit: ['sailor', 'sky', 'gold'], wears: ['catEars'] }],
];

/** How large the girls are drawn. */
export const SCALE = 1.7;

/** Which part of the drawing each piece's picture shows; the middle of her head is at 0, 0. */
const WINDOWS = {
  clothes: { x: 0, y: 52, width: 212, height: 338 },
  hair: { x: 0, y: 18, width: 250, height: 236 },
  accessory: { x: 0, y: -62, width: 156, height: 118 },
};
export type Piece = keyof typeof WINDOWS;
export const PIECES = namesOf(WINDOWS);

/** A piece's size on the photograph, and the middle of its place there. The clothes are in the middle of the paper. */
export function pieceOf(name: Piece) {
  const { x, y, width, height } = WINDOWS[name];
  const { clothes } = WINDOWS;
  const toPixels = (units: number) => Math.round(units * SCALE);
  return {
    width: toPixels(width),
    height: toPixels(height),
    /** The middle of her head in the picture. */
    head: [toPixels(width / 2 - x), toPixels(height / 2 - y)] as const,
    place: [toPixels(x - clothes.x), toPixels(y - clothes.y)] as const,
  };
}

export const pieceUrl = (name: Piece, girl: number) => `res/ui/pnl_class_stage/${name}_${girl}.png`;

/** The columns that name the pictures of a girl's pieces. */
export const picturesOf = (girl: number) => ({
  pictureUrl1: pieceUrl('clothes', girl),
  pictureUrl2: pieceUrl('hair', girl),
  pictureUrl3: pieceUrl('accessory', girl),
});
