/** The questions at the gates of the summer run: five places, each with a question about eight types of parts. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { namesOf } from '../pipeline/namesOf';

/**
 * The name of a place is also the start of its picture files, as in "ice_1.png", so renaming a
 * place means renaming its pictures.
 */
export type Place = 'beach' | 'forest' | 'ball' | 'ice' | 'lanterns';

/** What suits the place, and what does not, by the last word of the parts' names. */
interface Choice {
  /**
   * Only parts of this type are searched, so the same ending on a part of another type does no
   * harm.
   */
  readonly type: number;
  /**
   * No two questions may share their words, even in different places: the test counts 40 different
   * ones.
   */
  readonly words: string;
  /**
   * These are endings, so one entry can stand for many parts whose names differ only at the start.
   * At least one part must be found for each question.
   */
  readonly right: readonly string[];
  /**
   * Parts of the type that match neither list are in neither answer, so a doubtful garment can
   * simply be left out.
   */
  readonly wrong: readonly string[];
}

/**
 * Nine types serve all places, and each place leaves one out: the beach has no wings, for example,
 * and the ball nothing held in the hand.
 */
const { dress, earrings, gloves, hair, headdress, heldInHand, necklace, shoes, wings } = PART_TYPE;

/**
 * The order counts, both of the places and of the questions in them, because ids, categories and
 * picture numbers come from it. Each place needs exactly eight questions: a ninth at the beach
 * would get id 9, which already belongs to the first one of the forest. The stages name places by
 * their number here, so 4 in a stage means the ice.
 */
const choices: Readonly<Record<Place, readonly Choice[]>> = {
  beach: [
    { type: shoes, words: '踩沙滩穿哪双？', right: ['花朵凉鞋'], wrong: ['雪地靴', '高筒靴'] },
    { type: headdress, words: '哪顶能遮太阳？', right: ['草帽'], wrong: ['步摇', '头纱'] },
    { type: dress, words: '海边穿什么？', right: ['人鱼裙', '水手服'], wrong: ['毛绒斗篷裙', '宫廷礼服'] },
    { type: hair, words: '海风吹不乱的？', right: ['麻花辫', '丸子头'], wrong: ['公主切', '长卷发'] },
    { type: earrings, words: '像贝壳里来的？', right: ['珍珠耳坠'], wrong: ['圆环耳环', '爱心耳环'] },
    { type: necklace, words: '大海送的项链？', right: ['珍珠项链'], wrong: ['暖暖围巾', '铃铛颈带'] },
    { type: gloves, words: '玩水戴什么？', right: ['手镯戒指'], wrong: ['毛绒手套', '长手套'] },
    { type: heldInHand, words: '带什么去海边？', right: ['贝壳气球', '蕾丝阳伞'], wrong: ['雪花法杖', '兔子灯'] },
  ],
  forest: [
    { type: shoes, words: '爬山穿哪双？', right: ['运动鞋'], wrong: ['水晶鞋', '缎带舞鞋'] },
    { type: headdress, words: '森林里的头饰？', right: ['花环'], wrong: ['星星冠冕', '小皇冠'] },
    { type: dress, words: '野餐穿什么？', right: ['背带裙'], wrong: ['锦绣旗袍', '星空长裙'] },
    { type: hair, words: '跑跳最方便的？', right: ['高马尾', '俏皮短发'], wrong: ['长卷发', '宫廷卷发'] },
    { type: wings, words: '像蜻蜓的翅膀？', right: ['蜻蜓翅膀'], wrong: ['小恶魔翅膀', '水晶之翼'] },
    { type: earrings, words: '花丛里的耳环？', right: ['花串耳环'], wrong: ['流星耳坠', '月亮耳坠'] },
    { type: necklace, words: '森林里的项链？', right: ['花朵项链'], wrong: ['宝石项圈', '暖暖围巾'] },
    { type: heldInHand, words: '哪个像一朵花？', right: ['花朵法杖', '花朵气球'], wrong: ['月亮法杖', '蕾丝阳伞'] },
  ],
  ball: [
    { type: shoes, words: '舞会穿哪双？', right: ['水晶鞋'], wrong: ['运动鞋', '雪地靴'] },
    { type: headdress, words: '公主戴什么？', right: ['小皇冠', '星星冠冕'], wrong: ['草帽', '猫耳发箍'] },
    { type: dress, words: '舞会穿什么？', right: ['宫廷礼服', '星空长裙'], wrong: ['背带裙', '水手服'] },
    { type: hair, words: '卷卷的头发？', right: ['宫廷卷发'], wrong: ['俏皮短发', '公主切'] },
    { type: necklace, words: '最闪亮的项链？', right: ['宝石项圈', '珍珠项链'], wrong: ['暖暖围巾', '铃铛颈带'] },
    { type: gloves, words: '跳舞戴什么？', right: ['长手套', '荷叶手套'], wrong: ['毛绒手套'] },
    { type: earrings, words: '像星光的耳坠？', right: ['流星耳坠'], wrong: ['樱桃耳环', '花串耳环'] },
    { type: wings, words: '像天鹅的翅膀？', right: ['天使翅膀'], wrong: ['小恶魔翅膀', '蜻蜓翅膀'] },
  ],
  ice: [
    { type: shoes, words: '冰雪馆穿哪双？', right: ['雪地靴'], wrong: ['花朵凉鞋', '水晶鞋'] },
    { type: dress, words: '冰雪馆穿什么？', right: ['毛绒斗篷裙'], wrong: ['人鱼裙', '花瓣裙'] },
    { type: necklace, words: '脖子怎么保暖？', right: ['暖暖围巾'], wrong: ['珍珠项链', '花朵项链'] },
    { type: gloves, words: '小手怎么保暖？', right: ['毛绒手套'], wrong: ['手镯戒指', '星星手链'] },
    { type: wings, words: '像冰做的翅膀？', right: ['水晶之翼'], wrong: ['蝴蝶翅膀', '小恶魔翅膀'] },
    { type: heldInHand, words: '谁能变出雪花？', right: ['雪花法杖'], wrong: ['太阳法杖', '糖果法杖'] },
    { type: headdress, words: '冰雪女王戴什么？', right: ['星星冠冕'], wrong: ['草帽', '花环'] },
    { type: hair, words: '滑冰最方便的？', right: ['丸子头'], wrong: ['长卷发', '公主切'] },
  ],
  lanterns: [
    { type: dress, words: '灯会穿什么？', right: ['齐胸襦裙', '锦绣旗袍'], wrong: ['摇滚夹克裙', '水手服'] },
    { type: headdress, words: '古风的头饰？', right: ['步摇'], wrong: ['猫耳发箍', '草帽'] },
    { type: hair, words: '古风的发型？', right: ['公主切', '丸子头'], wrong: ['双马尾', '俏皮短发'] },
    { type: heldInHand, words: '提什么去灯会？', right: ['兔子灯'], wrong: ['糖果法杖', '雪花法杖'] },
    { type: shoes, words: '古风舞穿哪双？', right: ['缎带舞鞋'], wrong: ['运动鞋', '高筒靴'] },
    { type: earrings, words: '像月亮的耳坠？', right: ['月亮耳坠'], wrong: ['樱桃耳环', '爱心耳环'] },
    { type: necklace, words: '叮当响的项链？', right: ['铃铛颈带'], wrong: ['珍珠项链', '花朵项链'] },
    { type: wings, words: '仙女的翅膀？', right: ['仙子翅膀', '蝴蝶翅膀'], wrong: ['巨大蝴蝶结', '小恶魔翅膀'] },
  ],
};

/**
 * The position in this list gives the category, counted from 1. The first question of the ice, at
 * index 3, gets id 3 * 8 + 0 + 1 = 25 and category 4.
 */
export const places = namesOf(choices);

/**
 * Finds the ids of all parts of the type whose names end in at least one of the endings, in the
 * order of the wardrobe. An ending that fits nothing raises no error here; if a whole list stays
 * empty, the test reports the question.
 */
const partsNamed = (type: number, endings: readonly string[]) =>
  wardrobe
    .filter((part) => part.type === type && endings.some((ending) => part.name.endsWith(ending)))
    .map(({ id }) => id);

/** All questions, in the order of their ids, which start at 1. */
export const questions = places.flatMap((place, category) =>
  choices[place].map(({ type, words, right, wrong }, index) => ({
    id: category * 8 + index + 1,
    category: category + 1,
    place,
    words,
    picture: `res/texture/summer/${place}_${index + 1}.png`,
    right: partsNamed(type, right),
    wrong: partsNamed(type, wrong),
  })),
);
