/** The characters who can be under contract. Each has her own set of clothes and her own face. */
import { CHARACTERS, type CharacterIdx } from '../../../src/data/constants/CHARACTERS';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { treasureParts } from './sets';
import { partsOfSet } from './wardrobe';
import { idOf, isOfType } from './wear';

interface Look {
  readonly set: number;
  readonly parts: readonly string[];
}
type Person = Pick<(typeof CHARACTERS)[number], 'name' | 'isHuman' | 'gifts'>;

/** The makeup is given by the numbers of its sets; if a value is left out, it is the usual one. */
interface Face {
  /** Wings and hair that do not belong to the character's set. */
  readonly wings?: number;
  readonly hair?: number;
  /** Parts that come with her contract, instead of those of her set. */
  readonly others?: readonly string[];
  readonly brows?: number;
  readonly lashes?: number;
  readonly shadow?: number;
  readonly eyes?: number;
  readonly blush?: number;
  readonly lips?: number;
}
/** The kinds of makeup, in the order of their part types. */
const KINDS = ['brows', 'lashes', 'shadow', 'eyes', 'blush', 'lips'] as const;

/** The first digits of an id say which type the part has. */
const startOf = (id: string) => id.slice(0, 2);

function look(set: number, face: Face): Look {
  const clothes = partsOfSet(set).filter((id) => !isOfType(id, PART_TYPE.heldInHand) && !treasureParts.includes(id));
  const makeup = KINDS.flatMap((kind, type) => {
    const hasOwn = clothes.some((id) => isOfType(id, type));
    return hasOwn ? [] : [idOf(type, face[kind] ?? 1)];
  });
  const wings = face.wings ? [idOf(PART_TYPE.wings, face.wings)] : [];
  const hair = face.hair ? [idOf(PART_TYPE.hair, face.hair)] : [];
  const parts = [...makeup, ...clothes, ...hair, ...wings];
  return { set, parts: wearing(parts, face.others) };
}

/** Puts parts on, each in the place of its type. */
export function wearing(parts: readonly string[], others: readonly string[] = []) {
  const isCovered = (id: string) => others.some((other) => startOf(other) === startOf(id));
  return [...parts.filter((id) => !isCovered(id)), ...others];
}

/** Fire and water have their own looks, too. */
const powers = { 101: { name: '火之使者', isHuman: false }, 102: { name: '水之使者', isHuman: false } };
export type Contracted = CharacterIdx | keyof typeof powers;

const looks: Readonly<Record<Contracted, Look>> = {
  0: look(13, { eyes: 22, brows: 18, lips: 5 }),
  1: look(1, {}),
  2: look(27, { eyes: 50, brows: 8, shadow: 8, lips: 15 }),
  3: look(2, { brows: 18, blush: 24, lips: 3 }),
  4: look(9, { lashes: 9, lips: 9 }),
  5: look(8, { brows: 8, lashes: 21, lips: 67 }),
  6: look(22, { brows: 18, blush: 24, lips: 3 }),
  7: look(34, { eyes: 67, brows: 18 }),
  8: look(38, { eyes: 9, brows: 9, lashes: 34, lips: 83 }),
  9: look(36, { eyes: 25, brows: 25, shadow: 17, lips: 15 }),
  10: look(37, { brows: 8, lashes: 50, shadow: 8, lips: 5 }),
  11: look(12, { eyes: 42, brows: 18, lashes: 21, lips: 50 }),
  12: look(39, { eyes: 50, brows: 8, lips: 50 }),
  13: look(17, { brows: 53, lashes: 61, lips: 53 }),
  14: look(7, { eyes: 11, brows: 53, blush: 41, lips: 83 }),
  15: look(42, { brows: 42, lashes: 34, shadow: 34, lips: 34 }),
  16: look(10, { eyes: 17, brows: 24, blush: 2, lips: 3 }),
  17: look(62, { eyes: 2, brows: 53, shadow: 11, lips: 15 }),
  18: look(52, { eyes: 1, brows: 3, lips: 9 }),
  19: look(41, { eyes: 17, brows: 68, lashes: 61, lips: 3 }),
  20: look(47, { eyes: 37, brows: 68, lashes: 34, lips: 5 }),
  21: look(48, { eyes: 25, brows: 25, shadow: 52, lips: 15 }),
  22: look(49, { eyes: 11, brows: 3, shadow: 11, lips: 20 }),
  23: look(50, { brows: 8, shadow: 8 }),
  24: look(51, { eyes: 9, brows: 9, lashes: 9, lips: 9 }),
  25: look(53, { eyes: 17, shadow: 39 }),
  26: look(54, { eyes: 2, brows: 3, shadow: 11, lips: 20 }),
  27: look(55, {}),
  28: look(56, { others: ['12068', '15068', '16068', '20068'] }),
  29: look(57, { eyes: 2, brows: 18, shadow: 11, lips: 44 }),
  30: look(58, { eyes: 55, brows: 45, blush: 41, lips: 20, others: ['11067', '12070', '15070'] }),
  31: look(59, { eyes: 37, brows: 25, shadow: 52, lips: 15 }),
  32: look(60, { eyes: 8, brows: 42, lashes: 2, lips: 3 }),
  33: look(61, { wings: 50, eyes: 22, brows: 18, lips: 44 }),
  34: look(85, { eyes: 25, brows: 25, shadow: 52, lips: 15 }),
  35: look(83, { brows: 3, blush: 13 }),
  36: look(84, { lashes: 58, shadow: 44, lips: 44 }),
  37: look(44, { eyes: 55, brows: 18, lashes: 34 }),
  101: look(121, { hair: 84, eyes: 55, brows: 45, shadow: 55, lips: 44 }),
  102: look(122, { hair: 37, eyes: 17, brows: 53, lips: 53 }),
};

/** A character who is won in pieces is shown in the parts that these pieces bring. */
export const characters: Readonly<Record<number, Look & Omit<Person, 'gifts'>>> = Object.fromEntries(
  Object.entries(looks).map(([index, { set, parts }]) => {
    const { name, isHuman, gifts }: Person = { ...CHARACTERS, ...powers }[Number(index)]!;
    return [index, { name, set, isHuman, parts: wearing(parts, gifts) }];
  }),
);

/** The deer's number among the contracts. The deer can only be called. */
export const DEER = 103;

/** The id of a character's row in `role_db`. The first clients have the numbers up to 20. */
export const roleOf = (character: number) => (character === 1 ? 'main' : `r${31 + character}`);
export const headOf = (character: number) => `res/icon_head/${roleOf(character)}.png`;
export const figureOf = (character: number, isLocked = false) =>
  `res/icon/character/${character}${isLocked ? '_locked' : ''}.png`;
/** The large picture of a character, and the one that shows only her upper half. */
export const largeFigureOf = (character: number) => `res/icon/character/large/${character}.png`;
export const bustOf = (character: number) => `res/icon/character/bust/${character}.png`;
