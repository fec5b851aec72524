/** The titles of the trial, and its cards: those that decide the start, and those that the keys turn over. */
import type { ToneName } from '../kit/theme/color';

interface Title {
  readonly name: string;
  /** A picture of the icon set. */
  readonly sign: string;
  readonly tone: ToneName;
  readonly hasKey?: true;
}
const title = (name: string, sign: string, tone: ToneName): Title => ({ name, sign, tone });
const withKey = (...info: Parameters<typeof title>): Title => ({ ...title(...info), hasKey: true });

/** By level. */
export const titles: readonly Title[] = [
  title('小学生', 'backpack', 'sky'),
  title('见习魔女', 'magic-wand', 'lilac'),
  title('Zelvana战士', 'shield', 'mint'),
  title('森林守护者', 'deciduous-tree', 'mint'),
  title('仙境精灵', 'butterfly', 'lilac'),
  title('花朵仙子', 'tulip', 'pink'),
  title('四叶草仙子', 'four-leaf-clover', 'mint'),
  title('高级仙子', 'woman-fairy', 'pink'),
  title('彩虹仙子', 'rainbow', 'sky'),
  withKey('星光使者', 'glowing-star', 'gold'),
  title('月亮祭司', 'crescent-moon', 'lilac'),
  title('水晶公主', 'gem-stone', 'sky'),
  withKey('占卜大师', 'crystal-ball', 'lilac'),
  title('时光女王', 'hourglass-done', 'peach'),
  withKey('银河女神', 'milky-way', 'rose'),
  title('桐眸之主', 'crown', 'gold'),
];
export const badgePicture = (level: number) => `res/ui/pnl_select_part_game/level${level}.png`;

/** The levels at which a run can start, by card. */
export const STARTS = [0, 2, 4, 7];
export const startPicture = (index: number) => `res/ui/pnl_select_part_game/start${index + 1}.png`;

interface KeyCard {
  readonly sign: string;
  readonly tone: ToneName;
  readonly words: string;
}
/** What each key turns over in the sleeping fortune teller's dream. */
export const keyCards: readonly KeyCard[] = [
  { sign: 'sun-with-face', tone: 'gold', words: '太阳牌：今天的你，会把笑容送给三个人！' },
  { sign: 'full-moon-face', tone: 'lilac', words: '月亮牌：害怕的时候，月亮会陪你一起走。' },
  { sign: 'glowing-star', tone: 'sky', words: '星星牌：悄悄许个愿吧，星星正竖着耳朵！' },
  { sign: 'ferris-wheel', tone: 'pink', words: '转轮牌：好运转呀转，就停在你的面前！' },
  { sign: 'rainbow', tone: 'mint', words: '彩虹牌：谢谢你叫醒我！我们做好朋友吧！' },
];
export const keyPicture = (number: number) => `res/ui/pnl_select_part_game/key${number}.png`;
