/** The characters who can be under contract. Each has her own set of clothes and her own face. */
import { CHIP_GIFTS } from '../../../src/data/constants/chipGifts';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { treasureParts } from './sets';
import { partsOfSet } from './wardrobe';
import { idOf, isOfType } from './wear';

interface Character {
  readonly name: string;
  readonly set: number;
  /** The character is a person, not a doll. */
  readonly isHuman?: boolean;
  readonly parts: readonly string[];
}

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

function doll(name: string, set: number, face: Face): Character {
  const clothes = partsOfSet(set).filter((id) => !isOfType(id, PART_TYPE.heldInHand) && !treasureParts.includes(id));
  const makeup = KINDS.flatMap((kind, type) => {
    const hasOwn = clothes.some((id) => isOfType(id, type));
    return hasOwn ? [] : [idOf(type, face[kind] ?? 1)];
  });
  const wings = face.wings ? [idOf(PART_TYPE.wings, face.wings)] : [];
  const hair = face.hair ? [idOf(PART_TYPE.hair, face.hair)] : [];
  const parts = [...makeup, ...clothes, ...hair, ...wings];
  return { name, set, parts: wearing(parts, face.others) };
}
const human = (...look: Parameters<typeof doll>): Character => ({ ...doll(...look), isHuman: true });

/** Puts parts on, each in the place of its type. */
export function wearing(parts: readonly string[], others: readonly string[] = []) {
  const isCovered = (id: string) => others.some((other) => startOf(other) === startOf(id));
  return [...parts.filter((id) => !isCovered(id)), ...others];
}

const looks: Readonly<Record<number, Character>> = {
  0: doll('蒲婉筠', 13, { eyes: 22, brows: 18, lips: 5 }),
  1: doll('棠公主', 1, {}),
  2: doll('瑶公主', 27, { eyes: 50, brows: 8, shadow: 8, lips: 15 }),
  3: doll('芮荞', 2, { brows: 18, blush: 24, lips: 3 }),
  4: doll('荇蔻', 9, { lashes: 9, lips: 9 }),
  5: doll('黛溶', 8, { brows: 8, lashes: 21, lips: 67 }),
  6: doll('葛蕙萍', 22, { brows: 18, blush: 24, lips: 3 }),
  7: doll('毒琼蕖', 34, { eyes: 67, brows: 18 }),
  8: doll('裴筝', 38, { eyes: 9, brows: 9, lashes: 34, lips: 83 }),
  9: doll('镜娇薇', 36, { eyes: 25, brows: 25, shadow: 17, lips: 15 }),
  10: doll('秋萱', 37, { brows: 8, lashes: 50, shadow: 8, lips: 5 }),
  11: doll('契约婉筠', 12, { eyes: 42, brows: 18, lashes: 21, lips: 50 }),
  12: doll('宁蘅', 39, { eyes: 50, brows: 8, lips: 50 }),
  13: doll('水之芮荞', 17, { brows: 53, lashes: 61, lips: 53 }),
  14: human('柯岑', 7, { eyes: 11, brows: 53, blush: 41, lips: 83 }),
  15: doll('暗影黛溶', 42, { brows: 42, lashes: 34, shadow: 34, lips: 34 }),
  16: doll('蓝娇薇', 10, { eyes: 17, brows: 24, blush: 2, lips: 3 }),
  17: human('阮绡', 62, { eyes: 2, brows: 53, shadow: 11, lips: 15 }),
  18: human('谭蓁蓁', 52, { eyes: 1, brows: 3, lips: 9 }),
  19: human('卓芸', 41, { eyes: 17, brows: 68, lashes: 61, lips: 3 }),
  20: human('伊珂芙', 47, { eyes: 37, brows: 68, lashes: 34, lips: 5 }),
  21: human('邹凇怡', 48, { eyes: 25, brows: 25, shadow: 52, lips: 15 }),
  22: human('蝉公主', 49, { eyes: 11, brows: 3, shadow: 11, lips: 20 }),
  23: human('梦境柯岑', 50, { brows: 8, shadow: 8 }),
  24: human('少女琼蕖', 51, { eyes: 9, brows: 9, lashes: 9, lips: 9 }),
  25: human('幻境棠公主', 53, { eyes: 17, shadow: 39 }),
  26: human('公主柯岑', 54, { eyes: 2, brows: 3, shadow: 11, lips: 20 }),
  27: doll('绛公主', 55, {}),
  28: human('雷霆婉筠', 56, { others: ['12068', '15068', '16068', '20068'] }),
  29: human('桐眸柯岑', 57, { eyes: 2, brows: 18, shadow: 11, lips: 44 }),
  30: doll('夏日绛公主', 58, { eyes: 55, brows: 45, blush: 41, lips: 20, others: ['11067', '12070', '15070'] }),
  31: human('笙韶公主', 59, { eyes: 37, brows: 25, shadow: 52, lips: 15 }),
  32: doll('邝弈', 60, { eyes: 8, brows: 42, lashes: 2, lips: 3 }),
  33: human('新卓芸', 61, { wings: 50, eyes: 22, brows: 18, lips: 44 }),
  34: human('蒲婉筠素白', 85, { eyes: 25, brows: 25, shadow: 52, lips: 15 }),
  35: human('新蓁蓁', 83, { brows: 3, blush: 13 }),
  36: human('铎琮公主', 84, { lashes: 58, shadow: 44, lips: 44 }),
  37: human('妲公主', 44, { eyes: 55, brows: 18, lashes: 34 }),
  /** Fire and water. */
  101: doll('火之使者', 121, { hair: 84, eyes: 55, brows: 45, shadow: 55, lips: 44 }),
  102: doll('水之使者', 122, { hair: 37, eyes: 17, brows: 53, lips: 53 }),
};

/** A character who is won in pieces is shown in the parts that these pieces bring. */
export const characters: Readonly<Record<number, Character>> = Object.fromEntries(
  Object.entries(looks).map(([index, look]) => {
    const parts = wearing(look.parts, CHIP_GIFTS[Number(index)]);
    return [index, { ...look, parts }];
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
