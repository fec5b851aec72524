/** The clients of the guessing game, all of them girls: their looks, and hints at what each would like to wear. */
import type { ToneName } from '../kit/theme/color';
import type { Recipe } from '../people/person';
import type { Step, steps } from './candidates';

/** The client's wish in each step, with its hint. Only that one of the four things may fit it. */
type Wishes = { readonly [Name in Step]: readonly [wish: keyof (typeof steps)[Name], hint: string] };

/**
 * One round of the game as data. The look is a recipe for a person without its kind, so whoever
 * draws her has to add that. The wishes refer to the candidates by name, and the compiler rejects
 * a name that its step does not have.
 */
interface Client {
  /**
   * Tones may repeat: the second and the seventh client both have sky. So a tone cannot serve to
   * tell clients apart.
   */
  readonly ground: ToneName;
  /** She wears none of the things from which the player chooses, unless it is what she wishes for. */
  readonly look: Omit<Recipe, 'kind'>;
  /**
   * A hint has to contain at least one of the signs of the wished thing and none of the signs of
   * the other three in that step. For the first client's dress, the hint contains 暖, a sign of
   * coat, and no sign of mermaid, qipao or tutu. Signs of other steps do no harm. The line break
   * counts as a character, so it must not fall inside the sign that is meant to match.
   */
  readonly wishes: Wishes;
  /** What she says if everything is right, and if something is not. */
  readonly thanks: string;
  /**
   * The same words serve whichever choice was wrong, so none of these lines gives away where the
   * mistake is.
   */
  readonly sighs: string;
}

/**
 * The place in this list decides which picture belongs to a client, so moving one means renaming
 * pictures; new clients go at the end. The wishes are spread evenly: each of the twenty things is
 * wished for by two or three of the ten clients, each time with another hint. A look may show a
 * thing from the game only if she wishes for it: the fourth client has midnight hair and a tiara,
 * and so she wishes for blackBuns and crown. Change her hair or her wishes only with the other in
 * mind.
 */
export const clients: readonly Client[] = [
  {
    ground: 'pink',
    look: {
      hair: ['buns', 'cocoa'],
      eyes: ['round', 'amber'],
      outfit: ['coat', 'rose', 'cream'],
      wears: ['catEars'],
    },
    wishes: {
      face: ['cat', '脸上要有几根胡须，\n喵～'],
      hair: ['blackBuns', '头发要梳得圆圆的，\n像两颗汤圆！'],
      head: ['ears', '两只耳朵竖起来，\n听听谁在说悄悄话！'],
      dress: ['coat', '风呼呼地吹，\n我想穿得暖暖的。'],
      back: ['bow', '背后系一条\n大大的丝带吧！'],
    },
    thanks: '喵！就是我想要的样子！',
    sighs: '呜喵……有一点点不对哦。',
  },
  {
    ground: 'sky',
    look: {
      skin: 'golden',
      hair: ['wavy', 'blue'],
      eyes: ['gentle', 'teal'],
      outfit: ['sailor', 'sky', 'cream'],
      wears: ['pearls'],
    },
    wishes: {
      face: ['stars', '脸上要闪闪的，\n像夜里的灯塔！'],
      hair: ['blue', '头发的颜色\n要像大海一样！'],
      head: ['crown', '我想当一天女王，\n头上戴什么好呢？'],
      dress: ['mermaid', '裙子下面要有\n一条漂亮的尾巴！'],
      back: ['angel', '翅膀要像白云一样，\n又白又软！'],
    },
    thanks: '哇，海风也在为你鼓掌！',
    sighs: '唔……浪花说，还差一点点。',
  },
  {
    ground: 'lilac',
    look: {
      hair: ['topknot', 'lilac'],
      eyes: ['gentle', 'violet'],
      outfit: ['starlight', 'lilac', 'gold'],
      wears: ['earrings'],
    },
    wishes: {
      face: ['hearts', '观众都说“喜欢你”，\n把它画在脸上吧！'],
      hair: ['blondeCurls', '头发要卷卷的，\n转圈时会弹起来！'],
      head: ['wreath', '把小花编成一圈，\n戴在头上！'],
      dress: ['tutu', '天鹅湖的音乐\n响起来啦！'],
      back: ['butterfly', '毛毛虫长大以后，\n背上会有什么？'],
    },
    thanks: '太美了！我要转三个圈！',
    sighs: '哎呀，好像踩错了一个舞步。',
  },
  {
    ground: 'rose',
    look: {
      hair: ['puffs', 'midnight'],
      eyes: ['almond', 'brown'],
      outfit: ['hanfu', 'red', 'gold'],
      wears: ['tiara'],
    },
    wishes: {
      face: ['flowers', '要让小蜜蜂\n也想停在我脸上！'],
      hair: ['blackBuns', '我最喜欢\n黑黑亮亮的头发！'],
      head: ['crown', '头上要有宝石，\n一闪一闪的！'],
      dress: ['qipao', '穿上它，就能\n去拿红包啦！'],
      back: ['bow', '我要把自己打扮成\n一份大礼物！'],
    },
    thanks: '恭喜恭喜！你全都猜对啦！',
    sighs: '差一点点，再来一次好不好？',
  },
  {
    ground: 'gold',
    look: {
      skin: 'brown',
      hair: ['twintails', 'cherry'],
      eyes: ['bright', 'violet'],
      outfit: ['dungarees', 'plum', 'gold'],
      wears: ['witchHat'],
    },
    wishes: {
      face: ['cat', '画一只小猫，\n吓大家一跳！'],
      hair: ['pinkTails', '头发像粉色棉花糖，\n好想咬一口！'],
      head: ['ears', '给我一对毛茸茸的\n小耳朵！'],
      dress: ['tutu', '我想踮起脚尖，\n跳舞跳到天亮！'],
      back: ['imp', '万圣节到啦，\n不给糖就飞走！'],
    },
    thanks: '嘻嘻，大家一定认不出我！',
    sighs: '嘿嘿，这次是我骗到你啦。',
  },
  {
    ground: 'peach',
    look: {
      skin: 'golden',
      hair: ['bob', 'ginger'],
      eyes: ['round', 'green'],
      outfit: ['pinafore', 'peach', 'mint'],
      wears: ['freckles'],
    },
    wishes: {
      face: ['hearts', '脸蛋上要有\n两颗小爱心！'],
      hair: ['blondeCurls', '头发要像阳光\n一样亮！'],
      head: ['sunhat', '好热好热，\n我的脸要晒红啦！'],
      dress: ['mermaid', '我要去海底\n看珊瑚！'],
      back: ['butterfly', '有种翅膀爱找花蜜，\n就是那一对！'],
    },
    thanks: '哈哈，我们快去玩吧！',
    sighs: '嗯……好像哪里怪怪的。',
  },
  {
    ground: 'sky',
    look: {
      skin: 'rosy',
      hair: ['long', 'silver'],
      eyes: ['gentle', 'blue'],
      outfit: ['coat', 'sky', 'pearl'],
      wears: ['beret'],
    },
    wishes: {
      face: ['stars', '夜空里有它，\n可以对它许愿哦。'],
      hair: ['blue', '我喜欢蓝色，\n连头发也要！'],
      head: ['wreath', '我想把整座花园\n戴在头上！'],
      dress: ['coat', '外面下雪啦，\n我要去堆雪人！'],
      back: ['angel', '翅膀要用软软的\n羽毛来做！'],
    },
    thanks: '谢谢你，我的愿望实现了！',
    sighs: '没关系，雪花也有不一样的。',
  },
  {
    ground: 'mint',
    look: {
      hair: ['braids', 'chestnut'],
      eyes: ['round', 'green'],
      outfit: ['petals', 'mint', 'rose'],
      wears: ['glasses'],
    },
    wishes: {
      face: ['flowers', '春天到了，\n脸上也要变漂亮！'],
      hair: ['pinkTails', '扎两条高高的马尾，\n跑起来一甩一甩！'],
      head: ['sunhat', '在沙滩上玩一天\n也不怕！'],
      dress: ['qipao', '过年的时候，\n奶奶也穿过它！'],
      back: ['imp', '我今天想当个\n爱捣蛋的小家伙！'],
    },
    thanks: '你比小鸟还懂我的心！',
    sighs: '唔，风把我的话吹跑了吗？',
  },
  {
    ground: 'lilac',
    look: {
      skin: 'rosy',
      hair: ['ringlets', 'midnight'],
      eyes: ['round', 'violet'],
      outfit: ['starlight', 'navy', 'gold'],
      wears: ['starClip'],
    },
    wishes: {
      face: ['stars', '摘几颗星星，\n贴在我脸上！'],
      hair: ['blackBuns', '头顶要有\n两颗小丸子！'],
      head: ['wreath', '我要一个\n香香的花环！'],
      dress: ['mermaid', '我想变成一条\n会唱歌的鱼！'],
      back: ['angel', '我是小天使，\n会飞哦！'],
    },
    thanks: '今晚我会为你唱一首歌！',
    sighs: '啊……这首歌走调了。',
  },
  {
    ground: 'gold',
    look: {
      hair: ['ponytail', 'blonde'],
      eyes: ['round', 'rose'],
      outfit: ['gown', 'pink', 'gold'],
      wears: ['tiara'],
    },
    wishes: {
      face: ['cat', '喵喵喵！\n猜猜我想画什么？'],
      hair: ['blondeCurls', '今天我想当\n金发小公主！'],
      head: ['crown', '没有王冠，\n怎么当公主呢？'],
      dress: ['tutu', '我要跳芭蕾\n给国王看！'],
      back: ['bow', '舞会的礼物上都有它，\n我背后也要！'],
    },
    thanks: '我宣布，你是最棒的裁缝！',
    sighs: '公主不生气，我们再试一次。',
  },
];

/**
 * Takes the index in clients, which starts at 0, while the files count from 1: index 0 gives
 * guess1.png and index 9 gives guess10.png.
 */
export const clientPicture = (index: number) => `res/icon_head/guess${index + 1}.png`;
