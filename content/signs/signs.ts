/** The twelve star signs: how each looks, what it says to the player, and who guards people born under it. */
import { type ToneName, tones } from '../kit/theme/color';

export interface Sign {
  readonly name: string;
  /** The first and the last day, as month and day. */
  readonly days: readonly [from: string, to: string];
  /** Its animal or thing, as the icon set or `signFigures` calls it. */
  readonly figure: string;
  readonly tone: ToneName;
  readonly words: string;
  /** The contract indexes of three guardians: for small children, for older ones, and for everybody else. */
  readonly guardians: readonly [small: number, older: number, grown: number];
  /** A spirit of fire or water also looks after some signs. */
  readonly spirit?: 101 | 102;
}

const FIRE = 101;
const WATER = 102;

export const signs: readonly Sign[] = [
  {
    name: '白羊座',
    days: ['3.21', '4.19'],
    figure: 'ram',
    tone: 'rose',
    words: '你总是第一个举手、第一个出发。跑累了也没关系，星星会在终点等你。',
    guardians: [1, 36, 28],
    spirit: FIRE,
  },
  {
    name: '金牛座',
    days: ['4.20', '5.20'],
    figure: 'ox',
    tone: 'mint',
    words: '你慢慢地走，稳稳地做，连小蜗牛都夸你有耐心。好吃的要留一口给自己哦！',
    guardians: [3, 6, 33],
  },
  {
    name: '双子座',
    days: ['5.21', '6.21'],
    figure: 'woman-with-bunny-ears',
    tone: 'gold',
    words: '你的小脑袋里住着两个好朋友，一个爱提问，一个爱讲笑话，永远不会无聊。',
    guardians: [4, 14, 35],
  },
  {
    name: '巨蟹座',
    days: ['6.22', '7.22'],
    figure: 'crab',
    tone: 'sky',
    words: '你的拥抱最暖和，谁难过了都想坐到你身边。今天也记得抱抱自己。',
    guardians: [0, 13, 34],
    spirit: WATER,
  },
  {
    name: '狮子座',
    days: ['7.23', '8.22'],
    figure: 'lion',
    tone: 'gold',
    words: '你笑起来像个小太阳，大家都想跟着你走。真正的狮子，也会保护小小的朋友。',
    guardians: [30, 20, 27],
    spirit: FIRE,
  },
  {
    name: '处女座',
    days: ['8.23', '9.22'],
    figure: 'woman-fairy',
    tone: 'mint',
    words: '别人没看见的小花，你一眼就能发现。画歪了一笔也很可爱，不用擦掉。',
    guardians: [22, 17, 29],
  },
  {
    name: '天秤座',
    days: ['9.23', '10.23'],
    figure: 'balance-scale',
    tone: 'pink',
    words: '两块蛋糕，你总能分得一样大。选不出来的时候，闭上眼睛，听听心里的声音。',
    guardians: [18, 9, 37],
  },
  {
    name: '天蝎座',
    days: ['10.24', '11.22'],
    figure: 'scorpion',
    tone: 'lilac',
    words: '朋友的秘密放在你这里最安全。你认准的事，连月亮都劝不动你。',
    guardians: [24, 7, 15],
    spirit: WATER,
  },
  {
    name: '射手座',
    days: ['11.23', '12.21'],
    figure: 'bow-and-arrow',
    tone: 'peach',
    words: '你的鞋子最爱旅行，口袋里装满了捡来的宝贝。下一个冒险，就在转角。',
    guardians: [19, 8, 32],
    spirit: FIRE,
  },
  {
    name: '摩羯座',
    days: ['12.22', '1.19'],
    figure: 'goat',
    tone: 'sky',
    words: '山再高，你也一步一步往上爬。爬到一半，别忘了坐下来看看风景。',
    guardians: [16, 21, 10],
  },
  {
    name: '水瓶座',
    days: ['1.20', '2.18'],
    figure: 'amphora',
    tone: 'lilac',
    words: '你的点子像泡泡，一个接一个地冒出来。哪怕听起来怪怪的，也请大声说出来！',
    guardians: [25, 5, 31],
  },
  {
    name: '双鱼座',
    days: ['2.19', '3.20'],
    figure: 'fishes',
    tone: 'pink',
    words: '你会和云朵聊天，会替小鱼做梦。把梦画下来，它就离你更近一点。',
    guardians: [23, 2, 11],
    spirit: WATER,
  },
];

export const toneOf = ({ tone }: Sign) => tones[tone];
/** The round picture of a sign, counted from 1. */
export const signPicture = (id: number) => `res/icon_sign/${id}.png`;
/** Its animal or thing alone. */
export const figurePicture = (id: number) => `res/icon_sign/figure${id}.png`;
