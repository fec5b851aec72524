/** The short stories before the detectives' cases, by their ids. */
import type { SceneName } from '../../art/pictures/scenes';
import type { ActorName } from '../cast';
import { backdrop, bubble, enter, mood, type Story, say, story } from '../language';

/**
 * The parts of a case story that differ; `caseStory` supplies the walks, motions and order. The
 * fields are spoken in the order in which they stand here, over three steps: `arrives` in the
 * first, `trouble` in the second, and `plea` together with `answer` in the last. Each step has a
 * line in the talk box, so each waits for a tap.
 */
interface Case {
  /**
   * Set once in the first step, and it stays for the whole story because no later step names
   * another backdrop. Having a backdrop also makes `compile` choose the large `pair` layout for
   * the two actors, instead of the small one that plays over the current screen.
   */
  readonly place: SceneName;
  /**
   * Enters at the right before the detective enters at the left, so this must be somebody else,
   * although the type would accept `detective` too. The figure needs the motions `sad`, `cry` and
   * `think`.
   */
  readonly client: ActorName;
  /** What the detective says on arriving. */
  readonly arrives: string;
  /**
   * Stars must come in pairs, and the text must not contain < or >. The box holds 3 lines of 17
   * characters, not counting stars: the line of `zt2_01` has 14 and stays on one line, while that
   * of `zt2_23` has 21 and breaks after its first sentence, into 7 and 14.
   */
  readonly trouble: string;
  /**
   * Shares its step with `answer`, which is possible only because the answer is a bubble: the talk
   * box has room for one line in a step. The limits of `trouble` apply here too. The plea of
   * `zt2_01` has 10 and 7 characters, which is exactly one full line of 17.
   */
  readonly plea: string;
  /** The detective's answer, in a bubble of at most 20 characters. */
  readonly answer: string;
}

/**
 * The keys become the ids of the finished stories, so renaming one renames its story. The type
 * checks the scene and the client of each row, but it accepts any string as a key and any length
 * of text. A text that is too long is refused only when the story is compiled.
 */
const cases: Readonly<Record<string, Case>> = {
  // 玉簪是谁的
  zt2_01: {
    place: 'palace',
    client: 'dairong',
    arrives: '嗨！听说花园里有谜案？',
    trouble: '我踩到一支*玉簪*，差点摔一跤！',
    plea: '它的主人一定急坏了。你能找到她吗？',
    answer: '看看谁头上空空的！',
  },
  // 桂花糕不见了
  zt2_02: {
    place: 'palaceHall',
    client: 'yao',
    arrives: '闻到了！是桂花糕的香味！',
    trouble: '我才转了个身，*桂花糕*就少了一大块！',
    plea: '我听见有人在吧唧嘴，可是没看到人……',
    answer: '嘘，跟着碎渣走！',
  },
  // 花瓶碎碎案
  zt2_03: {
    place: 'palaceHall',
    client: 'wanjun',
    arrives: '刚才什么东西“哐当”一声？',
    trouble: '我最爱的*花瓶*碎了！小猫说不是它……',
    plea: '它一边说一边舔爪子。先帮我拼起来好吗？',
    answer: '小鱼会告诉我们！',
  },
  // 书桌与茶桌
  zt2_04: {
    place: 'palaceHall',
    client: 'zhuoyun',
    arrives: '咦？你的牙齿怎么黑黑的？',
    trouble: '我把*墨汁*当成茶喝啦！呸呸呸！',
    plea: '桌子太乱了，茶和笔都分不清。帮帮我！',
    answer: '吃的喝的放一边！',
  },
  // 过河的石头
  zt2_05: {
    place: 'palace',
    client: 'peizheng',
    arrives: '呱呱？谁在唱歌？',
    trouble: '青蛙想去看荷花，可是*石头路*不见了！',
    plea: '石头上画着小花，好像是在数数呢。',
    answer: '一、二、三、四！',
  },
  // 看不见的字
  zt2_06: {
    place: 'palaceHall',
    client: 'tang',
    arrives: '这封信上怎么一个字都没有？',
    trouble: '昨天明明有人写了*藏宝的地方*！',
    plea: '会不会是字太害羞，躲起来了？',
    answer: '找放大镜照一照！',
  },
  // 一兔一灯笼
  zt2_07: {
    place: 'palace',
    client: 'yao',
    arrives: '哇，今天是灯会吗？',
    trouble: '小兔们都来了，可是*灯笼*一盏都没亮！',
    plea: '多了浪费，少了有兔子会哭。该点几盏？',
    answer: '数一数兔耳朵！',
  },
  // 王子的笛子
  zt2_08: {
    place: 'palace',
    client: 'wanjun',
    arrives: '今天的太阳好晒呀！',
    trouble: '王子要吹笛子，可是*笛子*借出去了！',
    plea: '借给谁了？谁又借给了谁？我都晕了……',
    answer: '一个一个去换！',
  },
  // 影子戏开场
  zt2_09: {
    place: 'palaceHall',
    client: 'peizheng',
    arrives: '戏要开始了吗？我来看戏！',
    trouble: '灯一亮，影子都在，*演员*却站错了地方！',
    plea: '小象站到了小兔的影子前，真好笑！',
    answer: '影子最诚实啦！',
  },
  // 玉如意之谜
  zt2_10: {
    place: 'palace',
    client: 'ningheng',
    arrives: '终于见到你了，玉如意在哪里？',
    trouble: '它就在这里，可是*三颗宝石*全跑丢了！',
    plea: '一颗怕黑，一颗爱水，一颗跟着小猫走了。',
    answer: '一颗都不能少！',
  },
  // 小船要出海
  zt2_11: {
    place: 'dunes',
    client: 'yao',
    arrives: '我们要去哪里破案？',
    trouble: '去*落日国*！那里的太阳权杖不亮了。',
    plea: '可是我的小船……嗯……只剩下半只了。',
    answer: '先把船装好！',
  },
  // 宝宝找妈妈
  zt2_12: {
    place: 'dunes',
    client: 'dairong',
    arrives: '怎么到处都是呜呜的哭声？',
    trouble: '沙漠起雾了，*宝宝们*找不到妈妈了！',
    plea: '它们都说自己的妈妈最好看，这怎么找呀？',
    answer: '长得像就对了！',
  },
  // 照着菜单做汉堡
  zt2_13: {
    place: 'dunes',
    client: 'zhuoyun',
    arrives: '咕噜噜……是我的肚子在叫。',
    trouble: '我开了汉堡店，可是每次都*做反*了！',
    plea: '客人说面包不能夹在最中间。真的吗？',
    answer: '从下往上看菜单！',
  },
  // 晴天和雨天
  zt2_14: {
    place: 'dunes',
    client: 'tang',
    arrives: '今天会下雨吗？',
    trouble: '我晴天穿*雨衣*，雨天戴墨镜，又湿又热！',
    plea: '大家都在笑我。你帮我分一分好不好？',
    answer: '太阳和小云来帮忙',
  },
  // 毛毛虫的袜子
  zt2_15: {
    place: 'dunes',
    client: 'ningheng',
    arrives: '阿嚏！谁的脚这么冷？',
    trouble: '是毛毛虫！它说脚冷，要我织*袜子*。',
    plea: '可我忘了问，它到底有几只脚呢？',
    answer: '数一数就知道！',
  },
  // 会打呼噜的沙子
  zt2_16: {
    place: 'dunes',
    client: 'peizheng',
    arrives: '呼噜……呼噜……你睡着了？',
    trouble: '不是我！是*沙堆*在打呼噜！',
    plea: '我的球和水桶都在上面，我不敢去拿……',
    answer: '轻轻地收东西！',
  },
  // 落日集市
  zt2_17: {
    place: 'dunes',
    client: 'wanjun',
    arrives: '好热闹的集市！',
    trouble: '小狮子想要*王冠*，可是它没有钱。',
    plea: '我口袋里只有一把花生。这够吗？',
    answer: '花生也能换宝贝！',
  },
  // 冰块里的企鹅
  zt2_18: {
    place: 'sunTemple',
    client: 'yao',
    arrives: '怎么越走越冷了？',
    trouble: '小企鹅玩捉迷藏，躲进了*冰块*里！',
    plea: '它赢了，可是出不来了。冰块又厚又硬！',
    answer: '叫上大人和太阳！',
  },
  // 太阳走过的路
  zt2_19: {
    place: 'sunTemple',
    client: 'tang',
    arrives: '猫头鹰怎么还在睡？',
    trouble: '它分不清*早上和晚上*了，已经睡了三天！',
    plea: '我画了四张画，可是挂乱了顺序。',
    answer: '先从日出开始！',
  },
  // 泽衍权之谜
  zt2_20: {
    place: 'sunTemple',
    client: 'dairong',
    arrives: '这就是太阳权杖泽衍权！',
    trouble: '它掉了*三片鳞*，所以太阳一直不肯下山！',
    plea: '大家都三天没睡觉了……哈啊……',
    answer: '从大到小装回去！',
  },
  // 消失的皇冠
  zt2_21: {
    place: 'theatre',
    client: 'wanjun',
    arrives: '戏台上怎么空空的？',
    trouble: '*锦绣戏服*不见了，连狮子的*皇冠*也找不到！',
    plea: '地上灰蒙蒙的，好像有谁来过……',
    answer: '放大镜，出发！',
  },
  // 谁掉了东西
  zt2_22: {
    place: 'street',
    client: 'che',
    arrives: '戏台门口好热闹呀！',
    trouble: '昨晚有三个人来过，还*掉了东西*！',
    plea: '羽毛、栗子，还有一罐蜂蜜。会是谁的呢？',
    answer: '问问它们的主人！',
  },
  // 撕碎的海报
  zt2_23: {
    place: 'theatre',
    client: 'kecen',
    arrives: '咦，谁把纸撕成了一片一片？',
    trouble: '是今晚的*海报*！拼不好，就没人知道演什么啦！',
    plea: '我只记得上面有一座城堡。',
    answer: '拼图我最拿手！',
  },
  // 够不到的风筝
  zt2_24: {
    place: 'theatre',
    client: 'zhuoyun',
    arrives: '大家都抬着头，在看什么呀？',
    trouble: '风筝挂在戏台上，上面系着*戏服的腰带*！',
    plea: '小猴子会爬，可是它够不着……',
    answer: '那就搭一座塔！',
  },
  // 星星回来了
  zt2_25: {
    place: 'starryPark',
    client: 'wanjun',
    arrives: '天黑了，戏台怎么还不亮？',
    trouble: '台上的*星星*不见了，戏服也还没找到……',
    plea: '小伙伴们都神神秘秘的，好像在缝什么东西。',
    answer: '原来是一个惊喜！',
  },
  // 小狗四岁啦
  zt2_26: {
    place: 'theatre',
    client: 'tang',
    arrives: '三个大谜案都解开啦！',
    trouble: '嘘——还有*最后一个秘密*，千万别告诉小狗！',
    plea: '今天是它的生日，可是蛋糕上缺了点什么。',
    answer: '数好了就吹蜡烛！',
  },
};

/** The detective comes, somebody describes the problem and asks for help. */
const caseStory = ({ place, client, arrives, trouble, plea, answer }: Case): Story =>
  story(
    [
      backdrop(place),
      enter(client, 'right'),
      mood(client, 'sad'),
      enter('detective', 'left'),
      say('detective', arrives),
    ],
    say(client, trouble, 'cry'),
    [say(client, plea, 'think'), bubble('detective', answer)],
  );

/**
 * Builds the stories on import and keeps each id. This only makes lists of words; nothing is
 * compiled yet. For example, `zt2_22` becomes steps of five, one and two words, with che as the
 * client in the street. None of them has a choice, label or `goTo`, so step 0 leads to 1, 1 to 2,
 * and 2 to 3, the number that stands for the end.
 */
export default Object.fromEntries(Object.entries(cases).map(([id, row]) => [id, caseStory(row)]));
