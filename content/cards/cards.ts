/**
 * The cards of the collection. They come from sixteen worlds; a world gives its cards their backdrop and their element.
 * `npm run taken` photographs the figures, and everything else about a card follows from its line here.
 */
import type { CardType } from '../../src/tables/cards';
import type { CardPose } from './poses';

/**
 * Each element belongs to two worlds and has its own list in `friends`. A new one needs a list
 * there, which the compiler demands.
 */
export type Element = 'petals' | 'water' | 'fire' | 'ice' | 'wind' | 'light' | 'stars' | 'thunder';
/**
 * `ALL` is a key of `CardType`, but no card can have it. Tables such as `ranks` and `dresses` are
 * records over this type, so a new rarity does not compile until it has its numbers and its frame.
 */
export type Rarity = Exclude<keyof typeof CardType, 'ALL'>;
/** How much of the figure the card shows: face and shoulders, down to the knees, or everything. */
export type CardView = 'near' | 'half' | 'far';
type CardMood = 'calm' | 'joy' | 'laugh' | 'amazed';

/**
 * `as const satisfies` checks that each value is an element and still keeps the exact keys, from
 * which `World` is made. With a plain `Record<string, Element>` as its type, any text would pass
 * for a world.
 */
export const worlds = {
  garden: 'petals',
  peach: 'petals',
  sea: 'water',
  rain: 'water',
  lanterns: 'fire',
  sunset: 'fire',
  snow: 'ice',
  crystal: 'ice',
  bamboo: 'wind',
  clouds: 'wind',
  palace: 'light',
  candy: 'light',
  night: 'stars',
  dream: 'stars',
  stage: 'thunder',
  storm: 'thunder',
} as const satisfies Record<string, Element>;
/**
 * `lines` is a record over these names, so a world without a list of cards is a type error.
 */
export type World = keyof typeof worlds;

/**
 * One row of the table below. Values are told apart by position alone, so a change of their order
 * must also be made in the destructuring where `cards` is built. The compiler would not notice if
 * two neighbours of the same type, such as `name` and `skill`, were swapped.
 */
type Line = readonly [
  id: number,
  rarity: Rarity,
  /** The figure's contract index. It gives the card her face and her hair. */
  character: number,
  /** The sets that she wears. Later ones add what the first ones lack. */
  outfit: readonly number[],
  pose: CardPose,
  mood: CardMood,
  view: CardView,
  name: string,
  skill: string,
];

// biome-ignore format: one card a line
const lines: Readonly<Record<World, readonly Line[]>> = {
  garden: [
    [7, 'N', 3, [2], 'strolls', 'laugh', 'far', '薄荷芮荞', '叶尖露珠'],
    [1, 'R', 1, [1], 'casts', 'laugh', 'far', '花仙棠棠', '花瓣雨'],
    [3, 'SR', 4, [102, 24], 'blushes', 'laugh', 'near', '雏菊荇蔻', '悄悄花语'],
    [27, 'SR', 26, [54], 'holds', 'calm', 'far', '花伞柯岑', '伞下春天'],
    [161, 'SSR', 25, [112, 53], 'flies', 'laugh', 'far', '蝶舞棠棠', '千蝶同行'],
    [48, 'UR', 0, [5, 12], 'twirls', 'laugh', 'half', '玫瑰婉筠', '玫瑰旋风'],
  ],
  peach: [
    [8, 'N', 35, [51], 'wonders', 'amazed', 'half', '桃枝蓁蓁', '一朵落花'],
    [2, 'R', 27, [46], 'holds', 'calm', 'half', '桃扇绛绛', '扇底香风'],
    [11, 'R', 17, [108, 61], 'curtsies', 'laugh', 'far', '桃溪阮绡', '流水落红'],
    [5, 'SR', 22, [27], 'greets', 'laugh', 'near', '桃笺蝉儿', '春日来信'],
    [6, 'SSR', 37, [46, 36], 'glides', 'laugh', 'far', '桃夭妲妲', '十里桃花'],
    [64, 'SGR', 31, [59], 'dreams', 'calm', 'half', '桃仙笙韶', '花开一瞬'],
  ],
  sea: [
    [9, 'N', 19, [41], 'hails', 'laugh', 'far', '海风卓芸', '小小浪花'],
    [4, 'R', 13, [17], 'flies', 'laugh', 'far', '浪尖芮荞', '浪花跳跳'],
    [28, 'SR', 16, [104, 21], 'ponders', 'calm', 'near', '珍珠娇薇', '贝壳秘密'],
    [162, 'SSR', 102, [21], 'casts', 'calm', 'half', '潮汐使者', '月光潮汐'],
    [58, 'TR', 5, [17, 21], 'spins', 'laugh', 'far', '深海黛溶', '漩涡之歌'],
    [49, 'UR', 30, [70, 21], 'kisses', 'laugh', 'half', '珊瑚绛绛', '珊瑚心愿'],
  ],
  rain: [
    [10, 'N', 10, [61], 'hides', 'calm', 'half', '雨巷秋萱', '滴答滴答'],
    [12, 'R', 29, [57], 'holds', 'laugh', 'far', '油伞柯岑', '伞上雨声'],
    [29, 'SR', 3, [18], 'offers', 'calm', 'near', '荷露芮荞', '荷叶接雨'],
    [30, 'SR', 33, [43], 'leaps', 'laugh', 'far', '踩水卓芸', '水花圆舞'],
    [42, 'SSR', 21, [18, 53], 'dreams', 'calm', 'far', '烟雨凇怡', '一帘烟雨'],
    [65, 'SGR', 6, [110, 18], 'promises', 'laugh', 'half', '莲灯蕙萍', '莲灯渡河'],
  ],
  lanterns: [
    [78, 'N', 18, [84], 'cheers', 'laugh', 'half', '灯会蓁蓁', '一盏小灯'],
    [13, 'R', 36, [44], 'proud', 'calm', 'near', '红绸铎琮', '红绸火花'],
    [31, 'SR', 30, [84, 44], 'welcomes', 'laugh', 'far', '爆竹绛绛', '噼里啪啦'],
    [163, 'SSR', 37, [44, 33], 'spins', 'laugh', 'far', '龙灯妲妲', '火龙翻身'],
    [66, 'SGR', 27, [55], 'holds', 'laugh', 'half', '年灯绛绛', '万家灯火'],
    [50, 'UR', 101, [121], 'casts', 'calm', 'half', '赤焰使者', '凤凰火羽'],
  ],
  sunset: [
    [79, 'N', 35, [58], 'beckons', 'laugh', 'far', '贝壳蓁蓁', '晚风集合'],
    [14, 'R', 14, [24], 'hails', 'joy', 'half', '风筝柯岑', '追着太阳'],
    [32, 'SR', 20, [33, 58], 'wonders', 'calm', 'near', '橘光珂芙', '橘子汽水'],
    [43, 'SSR', 9, [105, 33], 'glides', 'calm', 'far', '晚霞娇薇', '霞光披肩'],
    [67, 'SGR', 8, [33], 'casts', 'laugh', 'half', '夏焰裴筝', '向日葵焰'],
    [59, 'TR', 7, [45, 34], 'proud', 'calm', 'half', '落日琼蕖', '落日熔金'],
  ],
  snow: [
    [80, 'N', 0, [13], 'blushes', 'laugh', 'near', '围巾婉筠', '呼出白雾'],
    [15, 'R', 24, [81], 'leaps', 'laugh', 'far', '雪球琼蕖', '雪球滚滚'],
    [33, 'SR', 12, [109, 48], 'cheers', 'laugh', 'far', '雪兔宁蘅', '雪兔出动'],
    [164, 'SSR', 21, [48], 'casts', 'calm', 'half', '冰舞凇怡', '冰上圆舞'],
    [68, 'SGR', 23, [25], 'twirls', 'calm', 'far', '初雪柯岑', '第一片雪'],
    [51, 'UR', 34, [85, 48], 'offers', 'calm', 'half', '雪冠婉筠', '白雪加冕'],
  ],
  crystal: [
    [81, 'N', 32, [60], 'ponders', 'calm', 'half', '寻晶邝弈', '敲敲石头'],
    [16, 'R', 16, [39, 25], 'hides', 'amazed', 'far', '微光娇薇', '洞中微光'],
    [34, 'SR', 11, [12], 'promises', 'calm', 'near', '紫晶婉筠', '紫晶誓言'],
    [44, 'SSR', 9, [36], 'dreams', 'calm', 'half', '镜晶娇薇', '镜中千影'],
    [69, 'SGR', 5, [39], 'glides', 'laugh', 'far', '极光黛溶', '极光缎带'],
    [74, 'TGR', 25, [53], 'flies', 'calm', 'far', '冰莲棠棠', '冰莲盛放'],
  ],
  bamboo: [
    [82, 'N', 29, [57, 61], 'greets', 'laugh', 'half', '竹笛柯岑', '一声竹笛'],
    [17, 'R', 6, [61, 57], 'strolls', 'calm', 'far', '茶席蕙萍', '清风煮茶'],
    [18, 'R', 33, [108, 57], 'beckons', 'laugh', 'near', '青团卓芸', '竹叶包包'],
    [35, 'SR', 2, [18, 27], 'welcomes', 'calm', 'far', '抚琴瑶瑶', '琴声过竹'],
    [165, 'SSR', 22, [49], 'flies', 'laugh', 'far', '蝉翼蝉儿', '薄翼乘风'],
    [60, 'TR', 31, [110, 59], 'casts', 'calm', 'half', '月竹笙韶', '竹影剑舞'],
  ],
  clouds: [
    [83, 'N', 4, [3], 'holds', 'laugh', 'far', '气球荇蔻', '飘呀飘呀'],
    [19, 'R', 18, [52], 'kisses', 'joy', 'half', '云朵蓁蓁', '棉花飞吻'],
    [36, 'SR', 23, [15], 'leaps', 'joy', 'far', '羽毛柯岑', '羽毛轻轻'],
    [45, 'SSR', 24, [107, 15], 'spins', 'laugh', 'half', '风铃琼蕖', '风铃合唱'],
    [70, 'SGR', 17, [43, 11], 'flies', 'laugh', 'far', '青鸟阮绡', '青鸟送信'],
    [52, 'UR', 2, [59, 15], 'welcomes', 'calm', 'half', '云海瑶瑶', '云海翻涌'],
  ],
  palace: [
    [84, 'N', 19, [22], 'curtsies', 'laugh', 'far', '见习卓芸', '第一支舞'],
    [21, 'R', 14, [54, 35], 'curtsies', 'laugh', 'half', '舞会柯岑', '午夜舞步'],
    [20, 'SR', 1, [35], 'blushes', 'laugh', 'near', '甜心棠棠', '心心相印'],
    [166, 'SSR', 36, [45], 'proud', 'calm', 'half', '女王铎琮', '王冠之光'],
    [53, 'UR', 26, [105, 35], 'twirls', 'laugh', 'far', '日冕柯岑', '金色晨曦'],
    [75, 'TGR', 34, [85], 'holds', 'laugh', 'half', '白纱婉筠', '永恒誓约'],
  ],
  candy: [
    [85, 'N', 8, [80], 'wonders', 'amazed', 'near', '泡泡裴筝', '泡泡泡泡'],
    [22, 'R', 4, [9], 'cheers', 'laugh', 'half', '奶油荇蔻', '奶油喵喵'],
    [37, 'SR', 24, [64, 51], 'offers', 'laugh', 'half', '草莓琼蕖', '草莓请你'],
    [46, 'SSR', 18, [20], 'casts', 'laugh', 'far', '彩糖蓁蓁', '糖果彩虹'],
    [71, 'SGR', 3, [103, 20], 'leaps', 'laugh', 'far', '汽水芮荞', '咕噜气泡'],
    [54, 'UR', 35, [9, 83], 'kisses', 'joy', 'half', '喵糖蓁蓁', '甜甜喵拳'],
  ],
  night: [
    [86, 'N', 10, [37], 'ponders', 'calm', 'near', '数星秋萱', '数到一百'],
    [23, 'R', 5, [8], 'holds', 'calm', 'half', '星河黛溶', '星河渡船'],
    [38, 'SR', 20, [36, 8], 'hails', 'laugh', 'far', '流星珂芙', '抓住流星'],
    [167, 'SSR', 12, [68, 39], 'glides', 'calm', 'far', '星舞宁蘅', '北斗圆舞'],
    [55, 'UR', 28, [8, 36], 'casts', 'calm', 'half', '银河婉筠', '银河倾落'],
    [76, 'TGR', 2, [110, 50], 'dreams', 'calm', 'far', '织星瑶瑶', '织女星梭'],
  ],
  dream: [
    [87, 'N', 17, [106, 22], 'hides', 'joy', 'half', '晚安阮绡', '数羊曲'],
    [24, 'R', 23, [50], 'holds', 'calm', 'half', '梦书柯岑', '翻开梦境'],
    [39, 'SR', 13, [52, 36], 'promises', 'joy', 'near', '枕月芮荞', '枕着月亮'],
    [61, 'TR', 16, [111, 50], 'flies', 'laugh', 'far', '梦蝶娇薇', '梦里飞行'],
    [72, 'SGR', 11, [12, 50], 'spins', 'laugh', 'far', '紫梦婉筠', '紫藤摇篮'],
    [77, 'TGR', 7, [111, 36], 'welcomes', 'calm', 'half', '幻月琼蕖', '月下千梦'],
  ],
  stage: [
    [88, 'N', 32, [47], 'proud', 'laugh', 'half', '鼓手邝弈', '咚次哒次'],
    [25, 'R', 8, [38], 'hails', 'laugh', 'far', '节拍裴筝', '跟我一起'],
    [40, 'SR', 15, [83, 38], 'kisses', 'laugh', 'near', '主唱黛溶', '高音闪电'],
    [47, 'SSR', 28, [47, 38], 'leaps', 'laugh', 'far', '电光婉筠', '电光吉他'],
    [62, 'TR', 101, [101, 56], 'cheers', 'laugh', 'half', '炫火使者', '安可安可'],
    [56, 'UR', 20, [107, 47], 'spins', 'laugh', 'far', '霓虹珂芙', '霓虹漩涡'],
  ],
  storm: [
    [89, 'N', 33, [10], 'hides', 'amazed', 'half', '躲雷卓芸', '捂住耳朵'],
    [26, 'R', 32, [60, 56], 'strolls', 'calm', 'far', '骑士邝弈', '雷霆披风'],
    [41, 'SR', 7, [34], 'proud', 'calm', 'near', '夜莺琼蕖', '夜莺低鸣'],
    [73, 'SGR', 29, [68], 'casts', 'laugh', 'far', '雷鼓柯岑', '春雷第一声'],
    [63, 'TR', 15, [42], 'flies', 'calm', 'half', '暗翼黛溶', '暗翼惊雷'],
    [57, 'UR', 28, [56], 'casts', 'calm', 'half', '雷霆婉筠', '万钧雷霆'],
  ],
};

/**
 * A row of `lines` with names for its values, plus what is worked out from its world and its
 * position there: `world`, `element`, `place` and `likes`.
 */
export interface Card {
  /**
   * Must be unique, since `cardOf` returns the first match and the picture files are named after
   * it. It also orders cards of equal rarity by power: `numbersOf` in the balance adds a card's
   * index among them, so the R cards 1, 2 and 4 have 125, 126 and 127. A new R card with the id 3
   * would raise all later ones by one.
   */
  readonly id: number;
  readonly rarity: Rarity;
  readonly character: number;
  /**
   * The order matters, because earlier sets take precedence over later ones.
   */
  readonly outfit: readonly number[];
  /**
   * Besides the figure's posture this decides its height in a group picture, where poses in the
   * air are lifted a little.
   */
  readonly pose: CardPose;
  readonly mood: CardMood;
  readonly view: CardView;
  readonly name: string;
  readonly skill: string;
  /**
   * The key of the list in `lines` that holds the card; the row itself does not repeat it.
   */
  readonly world: World;
  /**
   * Looked up in `worlds`, so two cards of one world cannot differ in it.
   */
  readonly element: Element;
  /** The card's place among those of its world, which all have different light. */
  readonly place: number;
  /** The contract indexes of the guardians whom this card likes, the favourite first. */
  readonly likes: readonly number[];
}

/** The guardians who belong to an element. */
const friends: Readonly<Record<Element, readonly number[]>> = {
  petals: [1, 3, 27, 4, 22, 26],
  water: [13, 16, 19, 5, 30, 33],
  fire: [37, 36, 27, 30, 20, 18],
  ice: [21, 9, 34, 32, 12, 0],
  wind: [2, 22, 6, 29, 31, 17],
  light: [14, 26, 35, 24, 1, 25],
  stars: [10, 12, 23, 11, 5, 20],
  thunder: [28, 8, 7, 15, 32, 24],
};
/**
 * Equal to the number of bonuses in the balance's `GUARDIANS`, which are matched to the likes by
 * index. A fifth like would get no promotion rate there.
 */
const LIKED = 4;

/** The favourite guardian of a card is the character herself, if possible, followed by three friends of her element. */
function likesOf(element: Element, character: number, place: number): number[] {
  // Six characters for each element. Even without the card's own character five remain, enough to
  // fill the list.
  const near = friends[element];
  // Searches the lists of all elements, not just the card's own, so a character keeps the first
  // place on a card of a foreign element too. Characters such as 101 and 102 are in none of them
  // and cannot guard.
  const isGuardian = Object.values(friends).some((list) => list.includes(character));
  // Turns the list by the card's place, so that cards of one world prefer different friends, and
  // drops the character so that she is not liked twice. Card 1 has the character 1 and place 1
  // among the petals: 1, 3, 27, 4, 22, 26 becomes 3, 27, 4, 22, 26.
  const others = near.map((_, index) => near[(index + place) % near.length]!).filter((one) => one !== character);
  // Card 1 thus likes 1, 3, 27 and 4. If the character is no guardian, four friends fill the list:
  // card 162 with character 102 and place 3 among the water gets 5, 30, 33 and 13.
  return [...(isGuardian ? [character] : []), ...others].slice(0, LIKED);
}

/**
 * Places are given out while the rows are still in the order of their world, and only then is
 * everything sorted by id. Moving a row within its world therefore changes the likes of the cards
 * that shift, but not the order of this list. `Object.entries` forgets the exact keys, hence the
 * cast.
 */
export const cards: readonly Card[] = (Object.entries(lines) as [World, readonly Line[]][])
  .flatMap(([world, list]) =>
    list.map(([id, rarity, character, outfit, pose, mood, view, name, skill], place): Card => {
      // The element comes first because the likes depend on it.
      const element = worlds[world];
      // `place` counts from 0, so the first card of a world sees its element's friends in the
      // order in which they are written.
      const likes = likesOf(element, character, place);
      return { id, rarity, character, outfit, pose, mood, view, name, skill, world, element, place, likes };
    }),
  )
  .sort((one, other) => one.id - other.id);
/**
 * The `!` only quiets the compiler: an unknown id gives undefined, and a caller that reads a field
 * of it fails. The ids in the groups are held against the cards by a test.
 */
export const cardOf = (id: number) => cards.find((card) => card.id === id)!;

/**
 * All pictures of single cards are below this folder, with a subfolder for each kind except the
 * full picture.
 */
const FOLDER = 'res/icon/card';
/**
 * These functions only build the path and do not check that there is such a card or file.
 */
export const cardPicture = (id: number) => `${FOLDER}/${id}.png`;
export const cardIcon = (id: number) => `${FOLDER}/small/${id}.png`;
/** The whole figure, without a backdrop. */
export const cardFigure = (id: number) => `${FOLDER}/figure/${id}.png`;
/**
 * File names are in lower case, so SSR leads to `frame/ssr.png`. The frames are written to this
 * same path, which keeps both sides in step.
 */
export const cardFrame = (rarity: Rarity) => `${FOLDER}/frame/${rarity.toLowerCase()}.png`;
/**
 * One icon serves all cards of an element, whatever their world.
 */
export const elementIcon = (element: Element) => `${FOLDER}/element/${element}.png`;
