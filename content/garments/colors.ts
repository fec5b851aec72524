/** The colours in the spray can: plain ones, some that fade into another, and some that glitter. */
import { numbered } from './numbered';

/**
 * Lists the spray can's colours and builds the paths of their pictures. Each entry describes how
 * its paint looks, and whether the player has it for free, through its tones and two optional
 * flags. The list goes through numbered, and an id then leads to a picture and an icon.
 */
interface Color {
  readonly name: string;
  readonly desc: string;
  /** What is on its drop, by a name of the icon set, because not every child can tell it by its colour. */
  readonly sign: string;
  /** The colour, and what it fades into. */
  readonly tones: readonly [main: string, other?: string];
  /**
   * Left out, it means plain paint. In this list a colour either glitters or fades, never both:
   * the glittering ones have a single tone.
   */
  readonly glitters?: boolean;
  /**
   * The first twelve colours set this, and the other twelve leave it out.
   */
  readonly isFree?: boolean;
}

/**
 * The type argument checks each entry, so one without a sign or a first tone doesn't compile. The
 * signs are all different; a repeated one would no longer tell two drops apart.
 */
export const colors = numbered<Color>(4001, [
  { name: '草莓粉', desc: '甜甜的粉，闻起来像草莓。', sign: 'strawberry', tones: ['#ff8fbd'], isFree: true },
  { name: '柠檬黄', desc: '亮亮的黄，看一眼就想笑。', sign: 'lemon', tones: ['#ffd94f'], isFree: true },
  { name: '天空蓝', desc: '从晴天上借来的蓝。', sign: 'cloud', tones: ['#7fbcff'], isFree: true },
  { name: '薄荷绿', desc: '凉凉的绿，像含着一颗糖。', sign: 'herb', tones: ['#7be0bb'], isFree: true },
  { name: '葡萄紫', desc: '一串葡萄只能榨一滴。', sign: 'grapes', tones: ['#b394f4'], isFree: true },
  { name: '樱桃红', desc: '红得像樱桃，千万别咬。', sign: 'cherries', tones: ['#f4506f'], isFree: true },
  { name: '蜜桃橙', desc: '软软的橙色，像刚熟的桃子。', sign: 'peach', tones: ['#ffab7c'], isFree: true },
  { name: '奶油白', desc: '涂错了？用奶油盖住它！', sign: 'soft-ice-cream', tones: ['#fff6e6'], isFree: true },
  { name: '彩虹糖', desc: '一喷就是粉粉蓝蓝两种糖。', sign: 'lollipop', tones: ['#ff9cc6', '#8fc8ff'], isFree: true },
  { name: '星光粉', desc: '粉色里撒满了小星星。', sign: 'star', tones: ['#ff9fc8'], glitters: true, isFree: true },
  { name: '日落', desc: '太阳下山前，最后一抹颜色。', sign: 'sun', tones: ['#ffc75c', '#ff7fa2'], isFree: true },
  {
    name: '星光蓝',
    desc: '海面上的星星，一闪一闪。',
    sign: 'spouting-whale',
    tones: ['#7eb0ff'],
    glitters: true,
    isFree: true,
  },
  { name: '可可棕', desc: '热乎乎的可可，暖到心里。', sign: 'hot-beverage', tones: ['#a9705a'] },
  { name: '青草绿', desc: '小兔子最爱的颜色。', sign: 'rabbit-face', tones: ['#8ed45f'] },
  { name: '夜空蓝', desc: '把夜晚穿在身上。', sign: 'crescent-moon', tones: ['#4f5fc4'] },
  { name: '玫瑰红', desc: '一整座花园的玫瑰都在这里。', sign: 'rose', tones: ['#e0447f'] },
  { name: '海浪', desc: '从浅浅的绿，到深深的蓝。', sign: 'water-wave', tones: ['#9df0d6', '#5b93f0'] },
  { name: '紫藤花', desc: '紫色的花，慢慢开成粉色。', sign: 'hyacinth', tones: ['#a98cf2', '#ffc0e0'] },
  { name: '春天', desc: '嫩叶和花朵一起醒来了。', sign: 'tulip', tones: ['#c7f28c', '#ffb3d1'] },
  { name: '极光', desc: '只在最冷的夜里出现的颜色。', sign: 'snowflake', tones: ['#6fe8d8', '#b08cff'] },
  { name: '星光金', desc: '金灿灿，像打开了宝箱！', sign: 'crown', tones: ['#ffcf58'], glitters: true },
  { name: '星光紫', desc: '仙子最喜欢的魔法粉末。', sign: 'magic-wand', tones: ['#b596ff'], glitters: true },
  { name: '星光绿', desc: '萤火虫送来的小灯笼。', sign: 'red-paper-lantern', tones: ['#74dcb4'], glitters: true },
  { name: '星光红', desc: '红宝石磨成了粉，好亮！', sign: 'gem-stone', tones: ['#f05a80'], glitters: true },
]);
/**
 * Taken from the list itself, so it follows whatever numbered returns.
 */
export type PaintColor = (typeof colors)[number];

/**
 * Both paths differ only in their folder: 4001 gives res/paint/color/4001.png here and
 * res/icon/color/4001.png below. Changing an id therefore means renaming both files.
 */
export const colorPicture = (id: number) => `res/paint/color/${id}.png`;
export const colorIcon = (id: number) => `res/icon/color/${id}.png`;
