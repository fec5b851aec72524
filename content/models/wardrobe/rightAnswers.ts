/**
 * Which parts are a right answer to a question with certain words. No quiz about clothes may offer them as wrong ones
 * there, so a row lists everything that a child could defend.
 */
import type { DesignName } from './designs';
import type { Hairstyle } from './hair';
import { wardrobe } from './wardrobe';

type Piece = DesignName | Hairstyle;

/**
 * The words may stand anywhere in a question, and the rows add up: 牛仔 is in two of them, so both
 * the pinafore and the jacket suit it. A question that matches no row has no right answer at all,
 * which the tests report for a new one.
 */
const occasions: readonly (readonly [words: RegExp, ...pieces: readonly Piece[]])[] = [
  [/海|沙滩|贝壳/, 'mermaid', 'sailor', 'sunhat', 'sandals', 'pearls', 'pearlString', 'parasol', 'whaleShell'],
  [/玩水/, 'bangles', 'starChain'],
  [/太阳|热/, 'sunhat', 'parasol', 'fan', 'snowStaff'],
  [/雪|冰|冬|保暖/, 'coat', 'scarf', 'mittens', 'furBoots', 'tiara', 'crystal', 'dragonfly', 'snowStaff', 'parasol'],
  [/过年|新年|灯会/, 'qipao', 'hanfu', 'hairpin', 'lantern', 'fan', 'coat', 'scarf', 'mittens', 'furBoots'],
  [/古风|诗会|功夫/, 'hanfu', 'qipao', 'hairpin', 'straight', 'buns', 'slippers', 'fan', 'lantern'],
  [/舞会|跳舞|公主|女王/, 'gown', 'starlight', 'crown', 'tiara', 'glass', 'jewelCollar', 'opera', 'lacy', 'bangles'],
  [/婚礼|新娘/, 'gown', 'qipao', 'veil', 'bouquet'],
  [/芭蕾|天鹅/, 'tutu', 'slippers', 'tiara', 'angel'],
  [/天使|医院/, 'angel'],
  [/星|夜|太空/, 'starlight', 'tiara', 'stars', 'moons', 'starChoker', 'starChain', 'moonStaff', 'starStaff'],
  [/月/, 'moons', 'hoops', 'moonStaff', 'lantern'],
  [/森林|春天|花丛|花仙子/, 'petals', 'wreath', 'blossoms', 'flowerLei', 'butterfly', 'dragonfly', 'flowerStaff'],
  [/仙女|花仙子/, 'fairy', 'butterfly', 'dragonfly', 'angel'],
  [/野餐|郊游|农场|化石|牛仔/, 'pinafore', 'sunhat', 'sneakers', 'balloons', 'parasol'],
  [/爬山|跑步|足球/, 'sneakers'],
  [/开学|上学/, 'sailor', 'pinafore', 'maryJanes'],
  [/摇滚|赛车|牛仔/, 'jacket'],
  [/小猫|猫咪|万圣/, 'kitten', 'bowChoker', 'imp', 'jacket'],
  [/咖啡|下午茶|厨师/, 'lace'],
  [/糖果|派对|小丑/, 'candy', 'candyStaff', 'stockings', 'balloons'],
  [/泡泡浴/, 'robe', 'turban'],
  [/最方便|吹不乱/, 'ponytail', 'short', 'buns', 'braids'],
  [/卷/, 'curls', 'long'],
  [/蜻蜓/, 'dragonfly'],
  [/一朵花/, 'flowerStaff', 'butterflyFlower', 'blossomFlower', 'fan'],
  [/闪亮/, 'jewelCollar', 'pearlString', 'starChoker'],
  [/叮当/, 'bowChoker'],
];

/**
 * Maps each part id to its design or hairstyle. Parts without a look, such as makeup, map to
 * undefined, which equals no name in the rows, so they never count as right.
 */
const pieces = new Map(wardrobe.map(({ id, look }) => [id, look?.piece]));

/**
 * The colour plays no part: a gown suits a ball in red as well as in white. The expressions are
 * shared between calls, so they must not get the g flag, with which `test` would remember its last
 * position and give changing answers.
 */
export const isRightAnswer = (partId: string, question: string) =>
  occasions.some(
    ([words, ...suitable]) => words.test(question) && suitable.some((name) => name === pieces.get(partId)),
  );
