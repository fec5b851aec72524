/** The students of the fairy school: who they are, what they say, and in which other lessons they appear. */
import type { ContractIdx } from '../../src/contracts/rows';

/**
 * The lessons that choose their students through `alsoIn`. The classroom is not among them,
 * because it does not filter by this field.
 */
type Lesson = 'canteen' | 'singing' | 'babies';

/**
 * studentsIn returns copies whose id is a text, so its results do not fit this type and cannot be
 * passed where a Student is expected.
 */
export interface Student {
  /**
   * Must be unique, since it is the id in the other lessons too. There it is a text, so a strict
   * comparison of 2 with '2' fails unless one side is converted first.
   */
  readonly id: number;
  readonly name: string;
  /** The student's 2D figure in `skeletons/spine`. */
  readonly figure: string;
  /** Missing for boys, who cannot be under contract. */
  readonly contractIdx?: ContractIdx;
  /** How the student comes to class: from the start, after her quest, or for an ad. */
  readonly joins: 'free' | 'quest' | 'ad';
  /**
   * Empty for a student who appears in none of these lessons, such as student 3. The order within
   * the list has no effect, because studentsIn only asks whether the lesson is included.
   */
  readonly alsoIn: readonly Lesson[];
  /**
   * Left out for girls rather than set to false. The compiler does not link it to `contractIdx`,
   * so a new boy needs this set and the other left out by hand.
   */
  readonly isBoy?: boolean;
  readonly schoolName: string;
  /**
   * Classmates share a school as well: students 2, 6 and 18 are all in 流星班 and all in STARS. The
   * two fields are independent texts, so moving a class means changing each of its students.
   */
  readonly className: string;
  /**
   * May mention other students by name. That of student 14 speaks of student 9, so renaming 黛溶
   * means changing this text and the name of student 14 too.
   */
  readonly description: string;
  /**
   * Exactly four lines; the tuple makes a missing or a fifth one a compile error.
   */
  readonly says: readonly [string, string, string, string];
}

/**
 * The school names are constants so that all students of a school carry the identical text.
 * `schoolName` accepts any string, so a name typed by hand could differ unnoticed.
 */
const BLOSSOM = '花语仙子学院';
const STARS = '星光仙子学院';
const WAVES = '潮汐仙子学院';

/**
 * studentsIn keeps this order, so moving a student here moves her in each of her lessons: the
 * singing lesson gets 2, 6, 10 and then 12 to 18. No two students share a `contractIdx`. Student
 * 10 has the index 0, which is falsy, so whether a student can be under contract must be tested
 * against undefined and not by truthiness.
 */
export const students: readonly Student[] = [
  {
    id: 1,
    name: '棠公主',
    figure: 'q_tanggongzhu86',
    contractIdx: 1,
    joins: 'quest',
    alsoIn: ['babies'],
    schoolName: BLOSSOM,
    className: '海棠班',
    description: '走到哪里，哪里的花就开。最拿手的是编花环，最怕的是数学题。',
    says: ['今天的花也开得很好呢。', '我给你留了一朵海棠！', '这道题……可以用花瓣数吗？', '下课一起去花园吧！'],
  },
  {
    id: 2,
    name: '柯岑',
    figure: 'q_kecen',
    contractIdx: 14,
    joins: 'free',
    alsoIn: ['canteen', 'singing', 'babies'],
    schoolName: STARS,
    className: '流星班',
    description: '班里的小班长，铅笔永远削得尖尖的。笑起来两条辫子会一起跳。',
    says: ['作业我早就写完啦！', '要借铅笔吗？我有三支。', '举手要举高高哦！', '今天轮到谁擦黑板呀？'],
  },
  {
    id: 3,
    name: '瑶公主',
    figure: 'q_yaogongzhu',
    contractIdx: 2,
    joins: 'quest',
    alsoIn: [],
    schoolName: WAVES,
    className: '月白班',
    description: '说话轻轻的，像月光落在水面。她的字是全校最好看的。',
    says: ['嘘，听，风在翻书。', '我把名字写成了小月亮。', '慢慢来，不着急。', '你的发带真好看。'],
  },
  {
    id: 4,
    name: '芮荞',
    figure: 'q_ruiqiao',
    contractIdx: 3,
    joins: 'quest',
    alsoIn: ['babies'],
    schoolName: BLOSSOM,
    className: '青苗班',
    description: '口袋里总装着种子。窗台上那排小花盆，都是她的宝贝。',
    says: ['我的豆豆今天发芽了！', '给植物唱歌，它会长高哦。', '别踩到小蚂蚁～', '闻到了吗？薄荷的味道。'],
  },
  {
    id: 5,
    name: '葛蕙萍',
    figure: 'q_gehuiping',
    contractIdx: 6,
    joins: 'free',
    alsoIn: ['canteen'],
    schoolName: BLOSSOM,
    className: '麦穗班',
    description: '书包里有一半是课本，一半是小饼干。谁饿了，找她就对了。',
    says: ['饼干要不要来一块？', '烤箱响的时候最幸福啦。', '吃饱了才有力气学习！', '今天的食堂有甜汤吗？'],
  },
  {
    id: 6,
    name: '裴筝',
    figure: 'q_peizheng',
    contractIdx: 8,
    joins: 'free',
    alsoIn: ['canteen', 'singing', 'babies'],
    schoolName: STARS,
    className: '流星班',
    description: '跳得比猫还高，跑得比铃声还快。午睡时会把自己团成一团。',
    says: ['喵……啊不，到！', '体育课什么时候开始呀？', '我能跳过三个书包！', '困困……再眯一分钟。'],
  },
  {
    id: 7,
    name: '荇蔻',
    figure: 'q_xingkou',
    contractIdx: 4,
    joins: 'quest',
    alsoIn: ['babies'],
    schoolName: BLOSSOM,
    className: '糖果班',
    description: '最喜欢条纹和草莓糖。她画的每一张画里，都藏着一颗糖。',
    says: ['猜猜糖在哪只手？', '粉色配粉色，刚刚好！', '我画了你，你来看！', '下课铃也是甜甜的～'],
  },
  {
    id: 8,
    name: '卓芸',
    figure: 'q_zhuoyunbs',
    contractIdx: 19,
    joins: 'free',
    alsoIn: ['canteen'],
    schoolName: WAVES,
    className: '彩云班',
    description: '会用心愿牌猜明天的天气，十次能猜对九次。剩下那次，她带了伞。',
    says: ['心愿牌说，今天会有好事！', '明天是晴天，我保证。', '抽一张吧，什么颜色？', '云朵像不像一只兔子？'],
  },
  {
    id: 9,
    name: '黛溶',
    figure: 'q_dairong',
    contractIdx: 5,
    joins: 'quest',
    alsoIn: ['babies'],
    schoolName: STARS,
    className: '夜空班',
    description: '晚自习从不开灯，因为她的裙子会发光。认识天上的每一颗星。',
    says: ['那颗最亮的星叫什么？', '天黑了也不用怕哦。', '我在数星星，别吵～', '送你一点点星光。'],
  },
  {
    id: 10,
    name: '蒲婉筠',
    figure: 'q_puwanjun',
    contractIdx: 0,
    joins: 'free',
    alsoIn: ['canteen', 'singing'],
    schoolName: WAVES,
    className: '初雪班',
    description: '冬天出生的女孩，手却总是暖暖的。谁冷了，她就把围巾分一半。',
    says: ['手冷吗？我给你捂捂。', '下雪的时候一起堆雪人！', '热牛奶要趁热喝哦。', '我的围巾可以绕两个人。'],
  },
  {
    id: 11,
    name: '秋萱',
    figure: 'q_qiuxuan',
    contractIdx: 10,
    joins: 'ad',
    alsoIn: ['canteen', 'babies'],
    schoolName: WAVES,
    className: '彩云班',
    description: '每天早起一小时编辫子。她说，把头发编整齐，心也会整齐。',
    says: ['左三下，右三下，编好啦。', '要我帮你编辫子吗？', '书要从第一页开始看。', '我最喜欢秋天的风。'],
  },
  {
    id: 12,
    name: '毒琼蕖',
    figure: 'q_duqiongqu',
    contractIdx: 7,
    joins: 'ad',
    alsoIn: ['canteen', 'singing', 'babies'],
    schoolName: STARS,
    className: '夜空班',
    description: '看上去凶凶的，其实每天偷偷给流浪猫送鱼干。千万别说出去！',
    says: ['咳……位子给你留好了。', '我才没有喂猫呢！', '哼，这题很简单。', '蝙蝠其实很可爱的。'],
  },
  {
    id: 13,
    name: '镜娇薇',
    figure: 'q_jingjiaowei',
    contractIdx: 9,
    joins: 'ad',
    alsoIn: ['singing', 'babies'],
    schoolName: WAVES,
    className: '镜湖班',
    description: '从镜湖边来的插班生。蝴蝶一见她就排成队，跟着她上课。',
    says: ['这里的镜子会说话吗？', '蝴蝶也想听课呢。', '请多多关照～', '湖水今天是什么颜色？'],
  },
  {
    id: 14,
    name: '暗影黛溶',
    figure: 'q_daironghei',
    contractIdx: 15,
    joins: 'ad',
    alsoIn: ['canteen', 'singing', 'babies'],
    schoolName: STARS,
    className: '夜空班',
    description: '黛溶的影子，有一天自己走进了教室。她想知道上学是什么感觉。',
    says: ['原来这就是同桌。', '影子也要写作业吗？', '我可以坐窗边的位置吗？', '今天……很开心。'],
  },
  {
    id: 15,
    name: '澈王子',
    figure: 'q_chewangzi',
    joins: 'ad',
    alsoIn: ['canteen', 'singing'],
    isBoy: true,
    schoolName: WAVES,
    className: '镜湖班',
    description: '坐着小船来上学的王子。他会给每个人开门，也总是忘带橡皮。',
    says: ['请先坐，我帮你拿书包。', '谁能借我一块橡皮？', '我的小船停在校门口。', '今天的你也很闪亮。'],
  },
  {
    id: 16,
    name: '林一舟',
    figure: 'q_linyizhou',
    joins: 'free',
    alsoIn: ['singing', 'babies'],
    isBoy: true,
    schoolName: WAVES,
    className: '彩云班',
    description: '会把草稿纸折成小船，一只比一只小。最小的那只，只有米粒大。',
    says: ['这只小船送给你。', '眼镜起雾了，等我一下。', '图书馆见！', '第三题我有两种办法。'],
  },
  {
    id: 17,
    name: '夏小满',
    figure: 'q_xiaxiaoman',
    joins: 'free',
    alsoIn: ['canteen', 'singing', 'babies'],
    isBoy: true,
    schoolName: BLOSSOM,
    className: '麦穗班',
    description: '晒太阳冠军，笑声能从操场传到食堂。西瓜只吃中间那一口。',
    says: ['快看，我又晒黑了！', '今天食堂有西瓜吗？', '哈哈哈，痒痒！', '一起去操场跑一圈？'],
  },
  {
    id: 18,
    name: '陆星河',
    figure: 'q_luxinghe',
    joins: 'free',
    alsoIn: ['singing'],
    isBoy: true,
    schoolName: STARS,
    className: '流星班',
    description: '天文社社长，社员只有他和一架望远镜。正在寻找第二位社员。',
    says: ['昨晚我看见了流星。', '要不要加入天文社？', '木星有好多好多月亮。', '嘘，我在听星星唱歌。'],
  },
];

/** The students of a lesson by their ids there, which are those of the classroom as texts. */
export const studentsIn = (lesson: Lesson) =>
  students.filter(({ alsoIn }) => alsoIn.includes(lesson)).map((student) => ({ ...student, id: `${student.id}` }));
/**
 * Takes the figure and not the student, so it serves both the students here and the copies from
 * studentsIn, whose ids differ in type. For student 2 it gives res/icon_head/q_kecen.png.
 */
export const headOf = (figure: string) => `res/icon_head/${figure}.png`;
