/** The prints on the roller. Each is a seamless square with things of the icon set. */
import { numbered } from './numbered';

/**
 * An entry as it is written down, still without its id. Code elsewhere uses PaintPrint, which has
 * the id too.
 */
interface Print {
  readonly name: string;
  readonly desc: string;
  /** Names of the icon set; the first is the largest. */
  readonly things: readonly string[];
  /**
   * Prints that are not free leave this out, so it is undefined there and not false.
   */
  readonly isFree?: boolean;
}

/**
 * The ids run from 5001 to 5020, and the ten free prints have 5001 to 5010. An id is also part of
 * two image paths, so a print that changes its place in the list needs its images renamed as well;
 * new ones go at the end. Up to 1000 prints fit before the ids reach 6001, where those of the
 * ornaments begin.
 */
export const prints = numbered<Print>(5001, [
  { name: '小爱心', desc: '一颗一颗，全都是喜欢。', things: ['pink-heart', 'red-heart'], isFree: true },
  { name: '小星星', desc: '滚一滚，星星就排好队啦。', things: ['star', 'glowing-star'], isFree: true },
  { name: '小雏菊', desc: '草地上的小花，搬到裙子上了。', things: ['blossom', 'white-flower'], isFree: true },
  { name: '樱桃', desc: '成双成对的樱桃，最要好了。', things: ['cherries', 'red-heart'], isFree: true },
  { name: '草莓', desc: '数一数，今天摘了多少颗？', things: ['strawberry', 'blossom'], isFree: true },
  { name: '蝴蝶', desc: '轻轻的，别把它们吵醒。', things: ['butterfly', 'cherry-blossom'], isFree: true },
  { name: '小猫咪', desc: '喵！满裙子都是小猫。', things: ['cat-face', 'paw-prints'], isFree: true },
  { name: '彩虹', desc: '雨停了，彩虹住进了裙子。', things: ['rainbow', 'cloud'], isFree: true },
  { name: '蝴蝶结', desc: '每一个都系得漂漂亮亮。', things: ['ribbon', 'pink-heart'], isFree: true },
  { name: '糖果', desc: '只能看，不能舔哦。', things: ['candy', 'lollipop'], isFree: true },
  { name: '小兔子', desc: '蹦蹦跳跳，一转眼就满裙子了。', things: ['rabbit-face', 'carrot'] },
  { name: '小熊', desc: '抱一抱，软软的小熊。', things: ['teddy-bear', 'pink-heart'] },
  { name: '樱花', desc: '风一吹，裙子上下起花瓣雨。', things: ['cherry-blossom', 'rosette'] },
  { name: '冰淇淋', desc: '快穿上，不然要化掉啦！', things: ['soft-ice-cream', 'shaved-ice'] },
  { name: '小鱼', desc: '咕噜咕噜，它们在裙子里游泳。', things: ['tropical-fish', 'bubbles'] },
  { name: '贝壳', desc: '把耳朵贴近，有海的声音。', things: ['spiral-shell', 'droplet'] },
  { name: '月亮', desc: '每个月亮都做着不同的梦。', things: ['crescent-moon', 'star'] },
  { name: '雪花', desc: '没有两片是一样的。', things: ['snowflake', 'sparkles'] },
  { name: '独角兽', desc: '传说中的朋友，来参加舞会。', things: ['unicorn', 'sparkles'] },
  { name: '皇冠', desc: '公主的裙子，当然要有皇冠。', things: ['crown', 'gem-stone'] },
]);
/**
 * Derived from the finished list, so it is a Print together with the id that was added.
 */
export type PaintPrint = (typeof prints)[number];

/**
 * The first print gives res/paint/print/5001.png. The id is not looked up in the list, so the
 * caller must pass one that is there.
 */
export const printPicture = (id: number) => `res/paint/print/${id}.png`;
export const printIcon = (id: number) => `res/icon/print/${id}.png`;
