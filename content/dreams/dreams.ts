/**
 * The two dreams of the dream test: who guards the player, and whose feelings she finds. Each has four magic circles
 * and four places with four things. The thing says something kind about the player; together with the circle it decides
 * who waits at the end.
 */
import { namesOf } from '../pipeline/namesOf';
import { type PrintName, prints } from './prints';

export interface Thing {
  readonly name: string;
  /** The icon in the set that `emoji` uses. */
  readonly icon: string;
  /** One line of at most `LONGEST` characters. */
  readonly words: string;
}
const thing = (name: string, icon: string, words: string): Thing => ({ name, icon, words });

export interface Place {
  readonly name: string;
  /** The number of its button. */
  readonly id: number;
  readonly things: readonly [Thing, Thing, Thing, Thing];
}
/** A character who waits at the end of a dream: her contract index, and what she does for the player. */
type Meeting = readonly [character: number, words: string];

export interface Dream {
  /** The circles are numbered from here. */
  readonly firstCircle: number;
  readonly circles: readonly [string, string, string, string];
  /** In the order of the buttons. */
  readonly places: readonly [Place, Place, Place, Place];
  readonly meetings: readonly Meeting[];
}

/** More characters do not fit into one line of the result. */
export const LONGEST = 17;

const guardians: Dream = {
  firstCircle: 1,
  circles: ['梦境法阵', '时间法阵', '画卷法阵', '冰晶法阵'],
  places: [
    {
      name: '溜冰场',
      id: 1,
      things: [
        thing('小冰鞋', 'ice-skate', '滑倒了也会笑着站起来，你真棒！'),
        thing('雪人', 'snowman', '你的拥抱，连雪人都觉得暖。'),
        thing('小企鹅', 'penguin', '你走得慢慢的，却从不停下。'),
        thing('热可可', 'hot-beverage', '和你在一起，冬天也是甜的。'),
      ],
    },
    {
      name: '桐眸阁',
      id: 2,
      things: [
        thing('竹笛', 'flute', '你的心里藏着一支好听的歌。'),
        thing('画卷', 'scroll', '你看见的颜色，总比别人多一种。'),
        thing('折扇', 'folding-hand-fan', '你轻轻一笑，就有凉凉的风。'),
        thing('红灯笼', 'red-paper-lantern', '你是一盏小灯，照亮身边的人。'),
      ],
    },
    {
      name: '婚礼现场',
      id: 3,
      things: [
        thing('捧花', 'bouquet', '你把祝福分给了每一个朋友。'),
        thing('戒指', 'ring', '答应过的事，你都记在心里。'),
        thing('大蛋糕', 'birthday-cake', '最大的那一块，你总留给别人。'),
        thing('白鸽', 'dove', '你说话轻轻的，让人好安心。'),
      ],
    },
    {
      name: '古城墙',
      id: 4,
      things: [
        thing('风筝', 'kite', '你的梦想飞得高，线也握得稳。'),
        thing('号角', 'postal-horn', '需要帮忙时，你第一个站出来。'),
        thing('旧钥匙', 'old-key', '再难的门，你也愿意试一试。'),
        thing('小狮子', 'lion', '个子小小的，勇气却大大的。'),
      ],
    },
  ],
  // Characters who are nine places apart belong to the same print.
  meetings: [
    [1, '棠公主在你的梦里点亮了花灯。'],
    [2, '瑶公主把月光铺成了回家的路。'],
    [13, '水之芮荞唱着浪花的摇篮曲。'],
    [6, '葛蕙萍陪你在云上蹦蹦跳跳。'],
    [0, '蒲婉筠替你把好梦留到天亮。'],
    [4, '荇蔻在你的枕边种了一朵花。'],
    [14, '柯岑牵着小白马来接你啦！'],
    [3, '芮荞给你留了最红的那颗莓果。'],
    [16, '蓝娇薇为你披上了雪做的披风。'],
    [5, '黛溶把晚霞折成了一只小船。'],
    [12, '宁蘅的花香会一路陪着你。'],
    [8, '裴筝用琴声为你赶走了黑夜。'],
    [17, '阮绡在你的窗前画了一道彩虹。'],
    [9, '镜娇薇说，镜子里的你在发光。'],
    [10, '秋萱用红叶替你盖住了小秘密。'],
    [19, '卓芸说，你的愿望她都听见了。'],
    [18, '谭蓁蓁把小被子又掖好了一点。'],
    [7, '毒琼蕖假装路过，赶跑了噩梦。'],
  ],
};

const feelings: Dream = {
  firstCircle: 5,
  circles: ['桐眸法阵', '时间法阵', '画卷法阵', '冰晶法阵'],
  places: [
    {
      name: '情语塔',
      id: 6,
      things: [
        thing('小信封', 'love-letter', '信里没有字，只画了一颗心。'),
        thing('铃铛', 'bell', '叮当一声，高兴得藏不住了。'),
        thing('蜡烛', 'candle', '小小的火苗，是说不出的想念。'),
        thing('小鸟', 'bird', '小鸟学会了一句悄悄话：谢谢。'),
      ],
    },
    {
      name: '桐眸阁',
      id: 5,
      things: [
        thing('风铃', 'wind-chime', '风铃响了，是有人在想你。'),
        thing('月饼', 'moon-cake', '月亮圆圆的，心里也满满的。'),
        thing('茶壶', 'teapot', '茶还热着，有人刚刚笑过。'),
        thing('孔雀', 'peacock', '羽毛都开了屏，今天好得意呀！'),
      ],
    },
    {
      name: '水下废土',
      id: 7,
      things: [
        thing('海螺', 'spiral-shell', '海螺里有浪声，还有一点想家。'),
        thing('水母', 'jellyfish', '一闪一闪的，像害羞的心跳。'),
        thing('珊瑚', 'coral', '孤单的珊瑚，等来了新朋友。'),
        thing('海龟', 'turtle', '慢慢地游，难过也会慢慢变小。'),
      ],
    },
    {
      name: '黑洞遗迹',
      id: 8,
      things: [
        thing('彗星', 'comet', '彗星跑得好快，急着来见你。'),
        thing('小行星', 'ringed-planet', '转呀转，开心得停不下来。'),
        thing('望远镜', 'telescope', '望了很久很久，原来是期待。'),
        thing('水晶球', 'crystal-ball', '水晶球亮了，里面全是好奇。'),
      ],
    },
  ],
  meetings: [
    [11, '契约婉筠把这份心情交给你。'],
    [20, '伊珂芙笑了，她终于等到了你。'],
    [21, '邹凇怡想把这首歌唱给你听。'],
    [15, '暗影黛溶有你在，就不怕黑了。'],
    [22, '蝉公主的心事，只告诉你一个人。'],
    [23, '梦境柯岑说：原来你也在这里！'],
    [24, '少女琼蕖的脸红成了小苹果。'],
    [25, '幻境棠公主想和你交换愿望。'],
    [26, '公主柯岑为你行了一个礼。'],
    [27, '绛公主抱抱你，心里暖暖的。'],
    [28, '雷霆婉筠的雷声，其实是鼓掌。'],
    [29, '桐眸柯岑把这一刻画了下来。'],
    [30, '夏日绛公主分你一半大西瓜。'],
    [31, '笙韶公主的笛声变得好轻快。'],
    [32, '邝弈嘴上不说，心里可高兴了。'],
    [33, '新卓芸松了口气：有你真好。'],
    [34, '蒲婉筠素白把手放进你的手心。'],
    [35, '新蓁蓁打了个滚，笑出了声。'],
    [36, '铎琮公主请你坐在她的身边。'],
    [37, '妲公主把最亮的宝石送给你。'],
  ],
};

export const dreams = [guardians, feelings] as const;
export const thingsOf = ({ places }: Dream) => places.flatMap(({ things }) => things);
/** The things by their ids, starting with 1. */
export const things = dreams.flatMap(thingsOf);

/** With another circle, the meeting is this many places further in the list. */
const STEP = 5;
/** The character at the end of a path: its circle and its thing are each counted from 0 within the dream. */
export const meetingOf = ({ meetings }: Dream, circle: number, thing: number): number =>
  (thing + STEP * circle) % meetings.length;

/** In the order of their numbers. */
export const printOrder = namesOf(prints);

const FOLDER = 'res/icon_dream';
export const circlePicture = (id: number) => `${FOLDER}/circle${id}.png`;
export const placePicture = (id: number) => `${FOLDER}/place${id}.png`;
export const thingPicture = (id: number) => `${FOLDER}/thing${id}.png`;
export const printPicture = (name: PrintName) => `${FOLDER}/print_${name}.png`;
