/** Looks in one style, piece by piece. The pieces of a set share the last digits of their ids. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import type { ItemRow } from '../../../src/tables/items';
import { holdClips } from '../clips/holding';
import type { ClothColor } from '../sewing/colors';
import { type DesignName, isDesign, madeFrom, skinOf } from './designs';
import type { DyeName } from './dyes';
import { type Hairstyle, hairstyles, hairViews } from './hair';
import { idOf, type Wear } from './wear';

/**
 * The key decides the palette: a hairstyle takes a dye, a design takes a cloth colour. A misspelt
 * piece or a colour from the wrong palette is thus caught by the type check, and pieceOf relies on
 * that. The type does not stop a set from having two pieces of one part type, but their ids would
 * be the same, so a set may have only one dress, one pair of shoes and so on.
 */
type Pieces = { readonly [Name in Hairstyle]?: DyeName } & { readonly [Name in DesignName]?: ClothColor };

interface SetInfo {
  /**
   * Goes into the id of every piece, together with the part type, so changing it changes all those
   * ids. It must be unique: makeup.ts looks sets up by it and takes the first match. garments.ts
   * gives idOf the numbers from 301 on for the pieces that are made by hand.
   */
  readonly number: number;
  /**
   * Put before the name of each piece, and before the noun of the makeup with the same number.
   */
  readonly name: string;
  /**
   * The order of the keys is the order in which the parts appear in setParts.
   */
  readonly pieces: Pieces;
}
/**
 * Lets each set be written as one short call, while its pieces are still checked against Pieces.
 */
const set = (number: number, name: string, pieces: Pieces): SetInfo => ({ number, name, pieces });

/**
 * The lucky dresses of the star signs, which their guardians only lend. Each has a different form, so that a child
 * recognises hers at a glance.
 */
const luckySets = [
  set(101, '火星', { jacket: 'red' }),
  set(102, '春星', { pinafore: 'mint' }),
  set(103, '彗星', { candy: 'aqua' }),
  set(104, '海星', { mermaid: 'pink' }),
  set(105, '日冕', { gown: 'sun' }),
  set(106, '月光', { lace: 'white' }),
  set(107, '星云', { tutu: 'rose' }),
  set(108, '紫微', { qipao: 'lilac' }),
  set(109, '北斗', { coat: 'mint' }),
  set(110, '织女', { hanfu: 'night' }),
  set(111, '极光', { starlight: 'rose' }),
  set(112, '水星', { petals: 'sky' }),
];

/** What a character wears over her own clothes while she has a power. Her hair stays, so everybody recognises her. */
const powerSets = [
  set(121, '烈焰', {
    petals: 'red',
    boots: 'red',
    tiara: 'red',
    stars: 'red',
    starChoker: 'red',
    starChain: 'red',
    butterfly: 'red',
  }),
  set(122, '碧波', {
    starlight: 'aqua',
    maryJanes: 'aqua',
    veil: 'aqua',
    pearls: 'aqua',
    pearlString: 'aqua',
    starChain: 'aqua',
    dragonfly: 'aqua',
  }),
];

/** The suit of the daily sign-in has one piece for each of its first seven days. */
export const SIGN_IN_SUIT = 63;

/**
 * Number and position are independent: 37 stands after 62. The number makes the ids, while the
 * position decides the order of setParts. A set can be small and still be needed here, because
 * makeup finds its name through this list. Set 67 has just a hairstyle and one other piece, yet
 * seven rows or fewer of makeup.ts may refer to it by that number.
 */
export const sets: readonly SetInfo[] = [
  set(1, '花仙', {
    long: 'blonde',
    petals: 'pink',
    slippers: 'pink',
    crown: 'pink',
    fairy: 'pink',
    starStaff: 'pink',
    heartPendant: 'rose',
  }),
  set(2, '薄荷', {
    ponytail: 'blonde',
    petals: 'mint',
    slippers: 'mint',
    wreath: 'mint',
    blossoms: 'mint',
  }),
  set(3, '晴天', {
    bob: 'peach',
    pinafore: 'sky',
    sneakers: 'sky',
    sunhat: 'sky',
    balloons: 'sky',
  }),

  set(5, '玫瑰园', {
    curls: 'brown',
    gown: 'rose',
    glass: 'rose',
    wreath: 'rose',
    jewelCollar: 'rose',
    opera: 'white',
  }),
  set(7, '汽水', {
    tails: 'mint',
    sailor: 'mint',
    sneakers: 'mint',
    ribbon: 'mint',
    candyStaff: 'mint',
  }),
  set(8, '星河', {
    straight: 'blue',
    starlight: 'night',
    glass: 'lilac',
    tiara: 'lilac',
    stars: 'lilac',
    moonStaff: 'lilac',
  }),
  set(9, '奶油', {
    buns: 'pink',
    candy: 'pink',
    maryJanes: 'pink',
    kitten: 'pink',
    cherries: 'rose',
    backBow: 'pink',
  }),
  set(10, '蓝莓', {
    braids: 'brown',
    sailor: 'sky',
    maryJanes: 'sky',
    ribbon: 'sky',
    bowChoker: 'sky',
  }),
  set(11, '森林', {
    long: 'mint',
    lace: 'mint',
    boots: 'mint',
    wreath: 'pink',
    dragonfly: 'mint',
    flowerStaff: 'mint',
  }),
  set(12, '紫藤', {
    curls: 'lilac',
    gown: 'lilac',
    glass: 'sky',
    tiara: 'sky',
    moons: 'lilac',
    fairy: 'lilac',
  }),
  set(13, '初雪', {
    long: 'brown',
    coat: 'rose',
    furBoots: 'rose',
    scarf: 'rose',
    mittens: 'rose',
  }),
  set(15, '天鹅', {
    buns: 'brown',
    tutu: 'pink',
    slippers: 'rose',
    tiara: 'rose',
    angel: 'white',
    lacy: 'white',
  }),
  set(17, '海浪', {
    long: 'blue',
    mermaid: 'aqua',
    sandals: 'aqua',
    pearlString: 'white',
    pearls: 'white',
    bangles: 'mint',
  }),
  set(18, '烟雨', {
    straight: 'black',
    hanfu: 'sky',
    slippers: 'sky',
    hairpin: 'sky',
    fan: 'mint',
  }),
  set(20, '糖果', {
    tails: 'pink',
    candy: 'sun',
    stockings: 'sun',
    ribbon: 'sun',
    bowChoker: 'sun',
    candyStaff: 'pink',
  }),
  set(21, '人鱼', {
    curls: 'pink',
    mermaid: 'lilac',
    sandals: 'lilac',
    crown: 'lilac',
    pearls: 'lilac',
    crystalStaff: 'lilac',
    lacy: 'lilac',
  }),
  set(22, '可可', {
    bob: 'brown',
    lace: 'cocoa',
    maryJanes: 'cocoa',
    ribbon: 'cocoa',
    heartPendant: 'cocoa',
  }),
  set(24, '郊游', {
    braids: 'blonde',
    pinafore: 'cocoa',
    sneakers: 'sun',
    sunhat: 'sun',
    balloons: 'pink',
  }),
  set(25, '冰晶', {
    ponytail: 'silver',
    tutu: 'sky',
    glass: 'aqua',
    tiara: 'aqua',
    crystal: 'sky',
    snowStaff: 'sky',
  }),
  set(27, '瑶台', {
    straight: 'lilac',
    hanfu: 'lilac',
    slippers: 'lilac',
    hairpin: 'lilac',
    lantern: 'lilac',
    flowerLei: 'lilac',
  }),
  set(33, '暖阳', {
    braids: 'peach',
    petals: 'sun',
    sandals: 'sun',
    wreath: 'sun',
    hoops: 'sun',
    sunStaff: 'sun',
  }),
  set(34, '夜莺', {
    straight: 'red',
    lace: 'ink',
    boots: 'ink',
    ribbon: 'ink',
    imp: 'ink',
    opera: 'ink',
    moons: 'red',
    jewelCollar: 'ink',
    fan: 'ink',
  }),
  set(35, '甜心', {
    curls: 'blonde',
    gown: 'pink',
    glass: 'pink',
    crown: 'rose',
    hearts: 'rose',
    heartStaff: 'rose',
  }),
  set(36, '镜湖', {
    long: 'silver',
    starlight: 'sky',
    slippers: 'white',
    veil: 'white',
    jewelCollar: 'sky',
    butterfly: 'sky',
  }),
  set(38, '节拍', {
    short: 'pink',
    jacket: 'lilac',
    boots: 'lilac',
    kitten: 'lilac',
    starChain: 'sky',
  }),
  set(41, '海风', {
    bob: 'blue',
    pinafore: 'aqua',
    sandals: 'sky',
    sunhat: 'aqua',
    bangles: 'aqua',
  }),
  set(42, '暗影', {
    long: 'black',
    gown: 'ink',
    boots: 'night',
    tiara: 'ink',
    imp: 'lilac',
    moons: 'ink',
  }),
  /** Customers of the tailor's shop bring it. */
  set(43, '晨露', {
    ponytail: 'mint',
    tutu: 'mint',
    slippers: 'aqua',
    wreath: 'aqua',
    dragonfly: 'sky',
    blossoms: 'aqua',
  }),
  set(44, '锦绣', {
    buns: 'black',
    qipao: 'red',
    maryJanes: 'red',
    hairpin: 'red',
    hoops: 'red',
    fan: 'red',
  }),
  set(45, '女王', {
    curls: 'red',
    gown: 'red',
    glass: 'red',
    crown: 'red',
    jewelCollar: 'red',
    opera: 'red',
  }),
  set(46, '桃林', {
    braids: 'pink',
    hanfu: 'pink',
    maryJanes: 'rose',
    hairpin: 'pink',
    flowerLei: 'pink',
    fan: 'pink',
  }),
  set(47, '电光', {
    short: 'blue',
    jacket: 'sky',
    sneakers: 'lilac',
    kitten: 'sky',
    stars: 'sky',
    starChoker: 'sky',
  }),
  set(48, '冰舞', {
    buns: 'silver',
    coat: 'sky',
    furBoots: 'sky',
    scarf: 'sky',
    mittens: 'sky',
    snowStaff: 'white',
  }),
  set(49, '蝉鸣', {
    long: 'peach',
    starlight: 'mint',
    sandals: 'mint',
    wreath: 'sky',
    dragonfly: 'sun',
    hoops: 'mint',
  }),
  set(50, '梦境', {
    tails: 'lilac',
    starlight: 'lilac',
    glass: 'night',
    crown: 'sky',
    butterfly: 'lilac',
    bookStaff: 'lilac',
    moons: 'sky',
    starChoker: 'night',
    lacy: 'sky',
  }),
  set(51, '少女', {
    bob: 'pink',
    lace: 'rose',
    stockings: 'pink',
    ribbon: 'rose',
    cherries: 'red',
    wristBows: 'pink',
    heartPendant: 'pink',
    backBow: 'white',
    bouquet: 'rose',
  }),
  set(52, '云朵', {
    buns: 'blonde',
    petals: 'lilac',
    stockings: 'lilac',
    veil: 'lilac',
    balloons: 'lilac',
    wristBows: 'lilac',
  }),
  set(53, '幻境', {
    curls: 'mint',
    gown: 'sky',
    glass: 'mint',
    crown: 'aqua',
    butterfly: 'aqua',
    crystalStaff: 'mint',
    pearls: 'mint',
    jewelCollar: 'aqua',
    opera: 'mint',
  }),
  set(54, '公主', {
    curls: 'peach',
    gown: 'mint',
    slippers: 'sun',
    tiara: 'mint',
    pearlString: 'pink',
    parasol: 'mint',
  }),
  set(55, '绛云', {
    long: 'red',
    hanfu: 'red',
    slippers: 'red',
    hairpin: 'rose',
    flowerLei: 'red',
    lantern: 'red',
  }),
  set(56, '雷霆', {
    short: 'silver',
    jacket: 'ink',
    boots: 'sky',
    crown: 'ink',
    starChain: 'ink',
    sunStaff: 'night',
  }),
  set(57, '碧桐', {
    ponytail: 'black',
    qipao: 'mint',
    maryJanes: 'mint',
    hairpin: 'mint',
    pearlString: 'mint',
    parasol: 'aqua',
  }),
  set(58, '夏日', {
    bob: 'red',
    sailor: 'red',
    sandals: 'red',
    sunhat: 'red',
    flowerLei: 'sun',
    bangles: 'red',
  }),
  set(59, '笙歌', {
    straight: 'silver',
    hanfu: 'white',
    slippers: 'night',
    hairpin: 'white',
    moons: 'white',
    angel: 'lilac',
  }),
  set(60, '骑士', {
    short: 'black',
    coat: 'night',
    boots: 'cocoa',
    crown: 'night',
    scarf: 'night',
    backBow: 'night',
  }),
  set(61, '青瓷', {
    straight: 'brown',
    qipao: 'sky',
    stockings: 'white',
    hairpin: 'aqua',
    hoops: 'sky',
    pearlString: 'sky',
  }),

  set(62, '轻纱', {
    ponytail: 'blue',
    tutu: 'lilac',
    maryJanes: 'white',
    wreath: 'lilac',
    dragonfly: 'lilac',
    blossoms: 'lilac',
  }),

  // Single pieces: rewards, and pieces that the shop sells one by one.
  set(37, '秋萱', { curls: 'blue', gown: 'night', glass: 'sun', tiara: 'white' }),
  set(39, '宁蘅', {
    ponytail: 'lilac',
    tutu: 'aqua',
    boots: 'aqua',
    crystal: 'mint',
    moons: 'mint',
    starChoker: 'mint',
    starChain: 'mint',
    aurora: 'lilac',
  }),
  set(64, '缘分', {
    ponytail: 'pink',
    candy: 'lilac',
    stockings: 'rose',
    veil: 'pink',
    starChoker: 'lilac',
  }),
  set(67, '魔镜', { ponytail: 'red', moons: 'night' }),
  set(68, '惊雷', { tutu: 'night', jewelCollar: 'night', moonStaff: 'night' }),
  set(70, '海岛', { mermaid: 'rose', flowerLei: 'aqua' }),
  set(77, '霓虹', { sneakers: 'ink' }),
  set(79, '冰上', { skates: 'white' }),
  set(80, '泡泡', { robe: 'pink', turban: 'pink' }),
  set(81, '暖冬', {
    tails: 'brown',
    coat: 'cocoa',
    furBoots: 'cocoa',
    scarf: 'cocoa',
    mittens: 'cocoa',
  }),
  set(82, '校园', {
    ponytail: 'brown',
    sailor: 'rose',
    maryJanes: 'lilac',
    ribbon: 'pink',
    bouquet: 'pink',
  }),
  set(83, '喵喵', {
    tails: 'blonde',
    jacket: 'rose',
    sneakers: 'rose',
    kitten: 'ink',
    bowChoker: 'rose',
    backBow: 'rose',
  }),
  set(84, '新年', {
    buns: 'red',
    qipao: 'rose',
    slippers: 'cocoa',
    ribbon: 'red',
    lantern: 'rose',
    hearts: 'red',
  }),
  set(85, '婚礼', {
    curls: 'silver',
    gown: 'white',
    glass: 'white',
    veil: 'rose',
    pearls: 'pink',
    bouquet: 'white',
    lacy: 'pink',
  }),

  set(SIGN_IN_SUIT, '花信', {
    long: 'lilac',
    starlight: 'pink',
    sandals: 'pink',
    wreath: 'white',
    blossoms: 'pink',
    flowerStaff: 'pink',
    butterfly: 'pink',
  }),

  // New sets go here. The pose on a suit's picture depends on how many sets are before it.

  ...luckySets,
  ...powerSets,
];

/** The doll's pose while she holds a thing. All staves share one pose. */
const holding: { readonly [Name in DesignName]?: keyof typeof holdClips } = {
  parasol: 'shoulder',
  bouquet: 'chest',
  balloons: 'floating',
  lantern: 'ahead',
  fan: 'cheek',
};
/**
 * Gives the extra fields of a part's item row that depend on what the piece is. Hair, and designs
 * that are neither held nor dresses, get an empty object, so `more` is set for every part of a
 * set.
 */
const besides = (piece: string, type: number): Partial<ItemRow> => {
  // Hairstyles leave here. The check also narrows the plain string to a design name, which the
  // lookup in `holding` and the call of skinOf below need.
  if (!isDesign(piece)) return {};
  // Anything held that has no entry in `holding` counts as a staff: starStaff gets the clip
  // `staff`, while fan gets `cheek`. A new thing to hold that is no staff therefore needs an entry
  // there, or the doll will hold it like one.
  if (type === PART_TYPE.heldInHand) return { idleAnim: holdClips[holding[piece] ?? 'staff'] };
  // Only dresses take the fields from skinOf. For shoes, wings or jewellery the result is empty.
  // The garments that the player makes call skinOf themselves in garments.ts and do not pass
  // through here.
  return type === PART_TYPE.dress ? skinOf(piece) : {};
};

/** The same for hair as `madeFrom` for everything that is sewn. */
const combed = (style: Hairstyle, dye: DyeName) => ({
  name: hairstyles[style].noun,
  type: PART_TYPE.hair,
  views: hairViews(style, dye),
  look: { piece: style, color: dye },
});
/**
 * Turns one entry of a set into a part. Sewing and hair come from different makers, but both give
 * a name, a type and views, so everything after the first line treats them alike.
 */
const pieceOf = ({ number, name: setName }: SetInfo, piece: string, color: string): Wear => {
  // Object.entries has widened the piece and its colour to plain strings, so the casts restore
  // what Pieces already checked. Whatever is not a design is taken for a hairstyle; this holds as
  // long as Pieces has no third sort of key and no name is both a design and a hairstyle.
  const part = isDesign(piece) ? madeFrom(piece, color as ClothColor) : combed(piece as Hairstyle, color as DyeName);
  // The type is known only once the part is made, as the set lists pieces by name. The id and the
  // extra fields below both depend on it.
  const { name, type } = part;
  // The spread comes first so that the id, the name and `more` replace anything the maker gave.
  // The set's name is put in front, unless the piece's own name already starts with it and would
  // repeat it: ponytail in set 2 becomes 薄荷高马尾.
  return {
    ...part,
    id: idOf(type, number),
    name: name.startsWith(setName) ? name : `${setName}${name}`,
    more: besides(piece, type),
  };
};
/**
 * Makes one part for each piece, set after set, in the order in which they are written. Set 2
 * gives five: ponytail, petals, slippers, wreath and blossoms. This runs once while the module
 * loads, so `sets` and the helpers above must be defined before it.
 */
export const setParts: readonly Wear[] = sets.flatMap((info) =>
  Object.entries(info.pieces).map(([piece, color]) => pieceOf(info, piece, color)),
);

/**
 * Parts that belong to a character's suit, but not to the clothes in which she comes. The fate test, the ball and
 * dance-with-me give them.
 */
const treasures: Readonly<Record<number, readonly (keyof typeof PART_TYPE)[]>> = {
  34: ['earrings', 'necklace'],
  50: ['earrings', 'necklace', 'gloves', 'eyeShadow'],
  51: ['necklace', 'wings', 'lenses'],
  53: ['earrings', 'necklace', 'gloves', 'lenses'],
};
/**
 * Object.entries gives the set numbers as strings, so Number turns '34' back into 34 for idOf.
 * Here `set` is that string and hides the function of the same name. Only ids are built, 13 in
 * all, and no part is looked up. Each type listed must therefore have a part with that number: a
 * piece in the set, or a row in makeup.ts for eye shadow and lenses.
 */
export const treasureParts: readonly string[] = Object.entries(treasures).flatMap(([set, types]) =>
  types.map((type) => idOf(PART_TYPE[type], Number(set))),
);

/**
 * The ids are built from the number alone, without reading the pieces. This relies on each lucky
 * set having a dress as its one piece; any other piece added to such a set would be in setParts
 * but not here. There is one id for each set, from 101 to 112, in the order of luckySets.
 */
export const luckyDresses: readonly string[] = luckySets.map(({ number }) => idOf(PART_TYPE.dress, number));
