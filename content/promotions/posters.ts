/** The posters of the cards that promote a feature: its real character, pet or place. */
import type { promotions } from '../../src/features/events/promotions/promotionPanels';
import { own } from '../art/items/own';
import { arena } from '../art/scenes/arena';
import { ballroom } from '../art/scenes/ballroom';
import { lotusLake, sealHall, snowVillage, starStage } from '../art/scenes/bossPlaces';
import { boutique } from '../art/scenes/boutique';
import { cardHall } from '../art/scenes/cardHall';
import { corridor } from '../art/scenes/corridor';
import { dreamSky } from '../art/scenes/dreamSky';
import { fateGarden } from '../art/scenes/fateGarden';
import { friendship } from '../art/scenes/friendship';
import { gala } from '../art/scenes/gala';
import { duelSky } from '../art/scenes/ladder';
import { lanternSky } from '../art/scenes/lanternSky';
import { contestStage } from '../art/scenes/magicMirror';
import { nailSalon } from '../art/scenes/nailSalon';
import { nursery } from '../art/scenes/nursery';
import { photoWall } from '../art/scenes/photoWall';
import { pianoGarden } from '../art/scenes/pianoGarden';
import { garden } from '../art/scenes/scenes';
import { classroom, musicRoom } from '../art/scenes/school';
import {
  bambooMoon,
  dreamClouds,
  greenhouse,
  iceHall,
  memoryClouds,
  roseHall,
  starTent,
} from '../art/scenes/sealPlaces';
import { shoemakersRoom } from '../art/scenes/slipperHall';
import { starGarden } from '../art/scenes/staffPlaces';
import { swapTable } from '../art/scenes/swapTable';
import { tailorRoom } from '../art/scenes/tailorRoom';
import { townGround } from '../art/scenes/town/ground';
import { waterGrotto } from '../art/scenes/trialPlaces';
import { at } from '../art/svg';
import { drawBaby, type School } from '../babies/baby';
import { looks } from '../babies/parents';
import { beach, candyHills, castleHall, forest, heaven, lesson, moonPond, roseGarden, seabed } from '../houses/places';
import { tones } from '../kit/theme/color';
import cheng from '../skeletons/spine/q_chewangzi';
import huhu from '../skeletons/spine/q_huhu';
import kecen from '../skeletons/spine/q_kecen';
import bride from '../skeletons/spine/q_kecenhunsha';
import langlang from '../skeletons/spine/q_langlang';
import lulu from '../skeletons/spine/q_lulu';
import mimi from '../skeletons/spine/q_mimi';
import ruiqiao from '../skeletons/spine/q_ruiqiao';
import tiantian from '../skeletons/spine/q_tiantian';
import tutu from '../skeletons/spine/q_tutu';
import xingxing from '../skeletons/spine/q_xingxing';
import xiongxiong from '../skeletons/spine/q_xiongxiong';
import { bust, type Cast, child, house, model, pair, part, partner, pet, role, sign, thought, toy } from './cast';
import { indoors, outdoors, type Poster, scene, world } from './poster';

/**
 * These are whole sets of colours, because `ballroom` takes the tone itself for its cloth. The
 * `tone` field of a poster is different: it holds only a name, such as 'rose', which poster.ts
 * looks up for the frame, the title, the bows and the wash over the feet. The name also decides
 * the ribbon of `news`: a poster in 'rose' gets a gold ribbon, and one in another tone gets a rose
 * ribbon, so that the ribbon stands out from the frame.
 */
const { rose, gold } = tones;

/**
 * A motion and a point of time in it, at which `child` draws its figure through `drawAtRest`. The
 * posters share this one object, so a change here alters tiantian on two posters, and xiongxiong
 * and huhu as well. In PanelActiveClassNew, tiantian has the height -300: the sign only mirrors
 * the figure, so that it faces the other way from the right side, and the size stays 300.
 */
const cheers = { animation: 'joy', time: 0.3 };
/**
 * The pose that most of the small figures take. `child` counts a figure as 300 tall and scales it
 * from its feet. In PanelActiveClassNew, kecen has the spot 250, 540 and the height 400, so the
 * scale is 400 / 300, about 1.33, and the feet stay at 250, 540. In
 * PanelActiveRoleHouseStageClass, xingxing has -330, which gives 1.1 and a mirrored figure. To
 * make a figure larger without lifting it off the ground, change only the height.
 */
const waves = { animation: 'wave', time: 0.4 };
/**
 * Used for lulu in PanelActiveRoleHouseSpecialEvent, and for langlang in
 * PanelActiveRoleHouseStageSpecial and PanelActiveFashionSkating2ndPhase. The place in the `cast`
 * list decides what a runner passes in front of. On the first poster lulu comes after the house
 * and the mailbox and so covers them, while on the last one langlang comes first and stays behind
 * the larger character. Figures made by `child` also get the white rim of a cut-out, which toys do
 * not, so a runner still stands out where it overlaps them.
 */
const runs = { animation: 'run', time: 0.2 };
/**
 * Only mimi in PanelActiveClassNew4 sings. mimi comes first in that list, so the piano, the drum
 * and the notes are drawn over the figure, although its feet at 536 are lower than those of the
 * piano at 528 and the drum at 524. Depth follows the order of the list, not y. The feet also lie
 * below 470, where the coloured wash begins to cover the cast, so they fade towards the title.
 */
const sings = { animation: 'sing', time: 0.4 };

/**
 * `ballroom` returns finished markup, so this hall is drawn once, when the module loads. `scene`
 * expects a function, which is why PanelActiveDance passes `() => hall`. It also asks for a zoom
 * of 0.6 instead of the usual 0.66, so the 626 units of the frame's height show about 1043 units
 * of the hall rather than 948. The default `top` of 150 then lifts the picture by 150 * 0.6 = 90.
 * `scene` works out the sideways shift from the zoom, so the middle of the hall stays at 240, the
 * middle of the frame, whatever zoom is chosen.
 */
const hall = ballroom({
  wall: ['#8f7ad8', '#c6a6ef', '#f6c6e6'],
  night: ['#40308f', '#7a5cc9', '#e59ad0'],
  floor: ['#f9d3ea', '#d7a9ea', '#a884dc'],
  cloth: rose,
});
/**
 * The same room as `hall` in other colours, for PanelActiveDanceWithMe2, so a change inside
 * `ballroom` shows on both posters. It is drawn at load time too and wrapped in the same way, with
 * the same zoom of 0.6. The gold cloth is independent of that poster's `tone`, which is 'lilac':
 * `draw` calls `place` without arguments, so the tone colours the frame, the title and the wash
 * but does not reach the room. To recolour the poster as a whole, change both.
 */
const mintHall = ballroom({
  wall: ['#4fa8a8', '#8fdcc8', '#e3f7d8'],
  night: ['#243f86', '#4a7fc2', '#9fe0dd'],
  floor: ['#eafbe6', '#b4e8d4', '#6fc4b4'],
  cloth: gold,
});
/** A baby around the middle of its head. */
const baby =
  (look: keyof typeof looks, school: School, [x, y, size]: readonly [number, number, number]): Cast =>
  () =>
    at(x, y, size, 0, drawBaby(looks[look], school));

/**
 * `satisfies` makes the compiler demand an entry for each promotion panel and for
 * PanelActiveNingHeng, and refuse other keys. `pathOf` cuts 'PanelActive' from the key, so its
 * exact spelling ends up in the file name: PanelActivelMakingClothes gives lMakingClothes.jpg. A
 * title needs two characters or more, because the seed for the flying motifs reads the first two.
 * Up to four characters get size 88, while six, as in PanelActiveDIYCut, get 420 / 6 = 70. Cast
 * spots count from the poster's corner, but a place counts from the frame's, at 10, 44: a ground
 * of 420 lies at 464 on the poster.
 */
export const posters = {
  // The school.
  PanelActiveClass: {
    title: '仙子学院',
    line: '开学啦，一起去上课吧！',
    tone: 'mint',
    place: scene(classroom),
    cast: [
      bust(14, [256, 640, 590]),
      sign('open-book', [76, 470, 92], -12),
      sign('pencil', [424, 236, 74], 16),
      sign('backpack', [426, 462, 96], 10),
    ],
    air: 'stars',
  },
  PanelActiveClassNew: {
    title: '新同学来了',
    line: '猜猜今天谁坐你旁边？',
    tone: 'sky',
    place: scene(corridor, 0.66, 190),
    cast: [
      child(tutu, [98, 520, 300], waves),
      child(tiantian, [402, 520, -300], cheers),
      child(kecen, [250, 540, 400], waves),
    ],
    air: 'hearts',
    news: '新学期',
  },
  PanelActiveClassNew2: {
    title: '算术小课堂',
    line: '三个苹果加两个苹果是几个？',
    tone: 'gold',
    place: outdoors(lesson('meadow', ''), 420),
    cast: [
      child(lulu, [130, 528, 390], waves),
      toy('owl', [372, 520, 210], 'sun'),
      sign('red-apple', [270, 150, 76], -8),
      sign('red-apple', [350, 178, 76], 8),
      sign('red-apple', [426, 150, 76], -4),
      sign('green-apple', [300, 238, 76], 6),
      sign('green-apple', [384, 262, 76], -6),
    ],
    air: 'stars',
  },
  PanelActiveClassNew3: {
    title: '女王的课堂',
    line: '神秘的班级等你来揭秘！',
    tone: 'lilac',
    place: outdoors(castleHall('moon'), 440),
    cast: [bust(20, [250, 640, 590]), sign('crown', [90, 210, 100], -14), sign('key', [420, 450, 84], 20)],
  },
  PanelActiveClassNew4: {
    title: '音乐课开讲',
    line: '拿起话筒，大声唱出来！',
    tone: 'rose',
    place: scene(musicRoom, 0.66, 120),
    cast: [
      child(mimi, [250, 536, 430], sings),
      toy('piano', [92, 528, 150], 'berry'),
      toy('drum', [412, 524, 108], 'candy'),
      sign('musical-note', [112, 220, 86], -14),
      sign('musical-notes', [398, 190, 92], 12),
    ],
    air: 'hearts',
  },
  PanelActiveClassNew5: {
    title: '连线小达人',
    line: '帮小动物找到好朋友！',
    tone: 'peach',
    place: outdoors(lesson('sea', ''), 420),
    cast: [
      toy('kitten', [92, 276, 130], 'candy'),
      toy('puppy', [92, 410, 130], 'sun'),
      toy('bunny', [92, 540, 130], 'moon'),
      sign('fish', [414, 340, 92]),
      sign('carrot', [414, 214, 92]),
      sign('bone', [414, 474, 92]),
      child(ruiqiao, [252, 538, 380], waves),
    ],
    air: 'stars',
  },
  PanelActiveClassNew6: {
    title: '毕业旅行',
    line: '和同学们一起拍张合影！',
    tone: 'pink',
    place: scene(photoWall, 0.66, 110),
    cast: [
      role(19, [116, 548, 410], -3),
      role(20, [386, 548, -410], 3),
      role(14, [250, 560, 460]),
      sign('camera', [250, 446, 104], -8),
    ],
    air: 'flowers',
    news: '新课程',
  },
  PanelActiveAnsweringGame: {
    title: '图里找一找',
    line: '小脑筋转一转，谁藏在哪？',
    tone: 'mint',
    place: indoors('sea', 'stripes'),
    cast: [
      toy('bayWindow', [392, 214, 170], 'sea'),
      toy('cupboard', [92, 500, 330], 'meadow'),
      toy('bed', [380, 528, 180], 'sea'),
      toy('mouse', [404, 450, 74], 'sun'),
      toy('teddy', [70, 536, 90], 'peach'),
      child(huhu, [236, 566, 480], waves),
      sign('magnifying-glass-tilted-left', [396, 330, 160], 8),
    ],
    air: 'stars',
  },

  // Tests.
  PanelActiveTest: {
    title: '缘分测试',
    line: '水晶球说，你和谁最有缘？',
    tone: 'lilac',
    place: scene(fateGarden, 0.66, 180),
    cast: [bust(2, [262, 640, 580]), toy('crystalBall', [98, 528, 150], 'moon'), sign('sparkles', [410, 190, 86])],
    air: 'stars',
  },
  PanelActiveRoleTest2: {
    title: '命中注定',
    line: '新的仙子正在等你召唤！',
    tone: 'sky',
    place: scene(starTent, 0.66, 120),
    cast: [role(13, [142, 556, 480], -4), role(11, [358, 556, -480], 4), sign('purple-heart', [250, 156, 92])],
    air: 'hearts',
    news: '第二季',
  },
  PanelActiveRoleTest3: {
    title: '命运之门',
    line: '收集心愿泡泡，遇见新伙伴',
    tone: 'pink',
    place: scene(memoryClouds),
    cast: [bust(25, [246, 640, 590]), sign('crystal-ball', [410, 466, 106], 8), sign('ribbon', [86, 212, 80], -12)],
    air: 'bubbles',
  },
  PanelActiveDreamTest: {
    title: '梦境测试',
    line: '闭上眼睛，今晚梦见什么？',
    tone: 'lilac',
    place: scene(dreamSky, 0.66, 90),
    cast: [
      toy('moonCradle', [250, 506, 300], 'moon'),
      bust(23, [256, 640, 520]),
      sign('cloud', [88, 500, 100]),
      sign('balloon', [418, 224, 104], 10),
    ],
    air: 'stars',
    heads: 96,
  },
  PanelActiveBeautifulRabbit: {
    title: '柚眠兔',
    line: '做个好梦，把它带回家',
    tone: 'pink',
    place: scene(dreamClouds, 0.66, 130),
    cast: [pet(6, [250, 556, 490]), sign('carrot', [78, 474, 88], -20), sign('balloon', [428, 196, 92], 8)],
    air: 'hearts',
  },
  PanelActiveXiaRiJiangGongZhu: {
    title: '夏日绛公主',
    line: '海浪、阳光，还有绛公主！',
    tone: 'sky',
    place: world('sunset', 0),
    cast: [
      toy('palmTree', [92, 512, 330], 'meadow'),
      bust(30, [262, 640, 600]),
      toy('watermelon', [426, 540, 90], 'candy'),
      toy('beachBall', [70, 544, 84], 'candy'),
    ],
    air: 'bubbles',
  },
  PanelActiveShengShaoGongZhu: {
    title: '笙韶公主',
    line: '云端的仙音为你响起',
    tone: 'lilac',
    place: outdoors(heaven, 430),
    cast: [bust(31, [250, 640, 600]), sign('musical-notes', [92, 196, 80], -10), sign('dove', [420, 180, 84], 6)],
    air: 'petals',
  },
  PanelActiveKuangYi: {
    title: '宝石猎人邝弈',
    line: '一起去找最亮的那颗宝石',
    tone: 'sky',
    place: world('crystal', 1),
    cast: [bust(32, [250, 640, 590]), sign('gem-stone', [92, 228, 96], -10), sign('gem-stone', [420, 470, 80], 14)],
  },

  // Friends and dances.
  PanelActiveCp: {
    title: '最佳拍档',
    line: '测一测谁和你最有默契',
    tone: 'pink',
    place: scene(friendship),
    cast: [pair(0, [250, 720, 666]), sign('two-hearts', [250, 98, 80])],
    air: 'hearts',
  },
  PanelActiveCpNewYear: {
    title: '新春好拍档',
    line: '牵起手，一起过大年！',
    tone: 'rose',
    place: world('lanterns', 4),
    cast: [
      partner(8, [160, 590, 490], -3),
      partner(9, [348, 590, 490], 3),
      sign('red-paper-lantern', [66, 112, 100]),
      sign('red-paper-lantern', [434, 112, 100]),
      sign('two-hearts', [256, 122, 76]),
    ],
    air: 'petals',
  },
  PanelActiveDance: {
    title: '神秘舞会',
    line: '画一个魔法阵，请仙子来跳舞',
    tone: 'rose',
    place: scene(() => hall, 0.6),
    cast: [role(26, [156, 556, 480], -5), model(35, [352, 556, -470], 5), sign('magic-wand', [250, 132, 96], -20)],
    air: 'stars',
  },
  PanelActiveDanceNew: {
    title: '足尖上的舞',
    line: '四支新舞，等你来转圈圈',
    tone: 'sky',
    place: scene(starStage, 0.66, 130),
    cast: [
      role(17, [252, 560, 520], -4),
      sign('ballet-shoes', [88, 466, 106], -12),
      sign('musical-note', [418, 210, 80], 10),
    ],
    air: 'petals',
    news: '新舞步',
  },
  PanelActiveDanceWithMe: {
    title: '与我共舞',
    line: '月光琴键上，跳一支双人舞',
    tone: 'lilac',
    place: scene(pianoGarden, 0.66, 180),
    cast: [pair(2, [250, 584, 530]), sign('musical-notes', [66, 128, 84], -10)],
    air: 'petals',
  },
  PanelActiveDanceWithMe2: {
    title: '梦境柯岑',
    line: '集齐碎片，她就来与你共舞',
    tone: 'lilac',
    place: scene(() => mintHall, 0.6),
    cast: [
      role(23, [250, 566, 540]),
      sign('puzzle-piece', [86, 470, 92], -12),
      sign('puzzle-piece', [416, 220, 80], 18),
    ],
    air: 'hearts',
    news: '新舞伴',
  },

  // Crafts.
  PanelActiveManicureShop: {
    title: '美甲小店',
    line: '客人到啦，涂什么颜色好？',
    tone: 'pink',
    place: scene(nailSalon, 0.66, 140),
    cast: [bust(4, [250, 640, 590]), sign('nail-polish', [88, 456, 130], -12), sign('ring', [420, 452, 92], 12)],
    air: 'flowers',
  },
  PanelActivelMakingClothes: {
    title: '仙子制衣',
    line: '自己动手，做一条新裙子',
    tone: 'peach',
    place: scene(tailorRoom, 0.66, 170),
    cast: [
      toy('dressForm', [104, 520, 300], 'berry'),
      toy('sewingMachine', [402, 526, 170], 'sea'),
      role(6, [252, 560, 470]),
      sign('thread', [412, 236, 80], 10),
    ],
    air: 'hearts',
    heads: 76,
  },
  PanelActiveDIYCut: {
    title: '咔嚓！剪一剪',
    line: '剪出花边，喷上新颜色',
    tone: 'mint',
    place: indoors('meadow', 'flowers'),
    cast: [
      model(53, [290, 566, 520], 3),
      sign('scissors', [106, 330, 190], -24),
      sign('artist-palette', [414, 476, 104], 12),
    ],
    air: 'petals',
    news: '新工具',
  },
  PanelActiveMakeBaby: {
    title: '魔法玩偶',
    line: '会变出什么样的小宝宝呢？',
    tone: 'pink',
    place: scene(nursery, 0.66, 140),
    cast: [
      baby('pink', 'blossom', [136, 330, 1.3]),
      baby('mint', 'waves', [364, 330, 1.3]),
      toy('starMobile', [250, 190, 150], 'moon'),
      sign('baby-bottle', [250, 470, 120], 10),
    ],
    air: 'hearts',
    heads: 150,
  },
  PanelActiveDressUpRoom: {
    title: '布置小窝',
    line: '我的房间，我来做主！',
    tone: 'peach',
    place: indoors('peach', 'hearts'),
    cast: [
      toy('bayWindow', [130, 330, 200], 'peach'),
      toy('clock', [390, 250, 120], 'candy'),
      toy('bed', [346, 540, 200], 'berry'),
      toy('lamp', [82, 528, 200], 'sun'),
      child(xiongxiong, [206, 544, 330], cheers),
      toy('teddy', [400, 470, 90], 'sun'),
    ],
    air: 'hearts',
    heads: 206,
  },
  PanelActiveSelectPartGame: {
    title: '桐眸柯岑',
    line: '猜猜她想穿哪一件？',
    tone: 'mint',
    place: scene(boutique),
    cast: [
      bust(29, [250, 640, 600]),
      sign('kimono', [90, 300, 124], -10),
      sign('womans-hat', [414, 200, 104], 12),
      sign('high-heeled-shoe', [416, 462, 96]),
    ],
    air: 'petals',
  },
  PanelActiveShaoNvQiongQu: {
    title: '少女琼蕖',
    line: '水晶鞋是她的吗？试一试！',
    tone: 'rose',
    place: scene(shoemakersRoom, 0.66, 140),
    cast: [bust(24, [250, 640, 590]), sign('high-heeled-shoe', [96, 462, 132], -8), sign('sparkles', [416, 202, 86])],
    air: 'hearts',
  },
  PanelActiveXinZhuoYun: {
    title: '卓芸新装',
    line: '帮娃娃选衣服，收集碎片',
    tone: 'lilac',
    place: scene(starGarden, 0.66, 130),
    cast: [bust(33, [250, 640, 590]), sign('dress', [92, 462, 110], -10), sign('butterfly', [414, 190, 90], 12)],
    air: 'petals',
  },
  PanelActiveCandyBox: {
    title: '糖果盒',
    line: '做点心送朋友，赢一个糖果盒',
    tone: 'pink',
    place: outdoors(candyHills, 430),
    cast: [
      toy('candyTree', [92, 520, 300], 'candy'),
      child(tiantian, [250, 540, 380], cheers),
      part('26008', [392, 560, 200]),
      sign('lollipop', [420, 240, 130], 14),
    ],
    air: 'hearts',
    heads: 140,
  },

  // Houses and puzzles.
  PanelActiveRoleHouse: {
    title: '仙子小镇',
    line: '七座小屋，都有秘密！',
    tone: 'mint',
    place: scene(townGround, 0.66, 330),
    cast: [
      house('House_WGL', [368, 250, 190]),
      house('House_TTB', [130, 276, 190]),
      house('House_WHP', [372, 408, 200]),
      house('House_LTW', [132, 450, 200]),
      house('House_TGZ', [262, 548, 230]),
    ],
    air: 'petals',
  },
  PanelActiveRoleHouseNew: {
    title: '芦汀湾',
    line: '海风吹开了新的小屋',
    tone: 'sky',
    place: outdoors(beach, 380),
    cast: [
      house('House_LTW', [250, 478, 390]),
      child(xingxing, [96, 548, 230], waves),
      toy('sandCastle', [398, 548, 120], 'sun'),
    ],
    air: 'bubbles',
    news: '新小屋',
  },
  PanelActiveRoleHouseNew1: {
    title: '五更漏',
    line: '钟声响起，夜里的塔醒了',
    tone: 'lilac',
    place: world('dream', 0),
    cast: [
      house('House_WGL', [250, 486, 410]),
      child(kecen, [400, 548, -230], waves),
      toy('owl', [92, 536, 110], 'moon'),
    ],
    air: 'stars',
    news: '新小屋',
  },
  PanelActiveRoleHouseTTB: {
    title: '藤苔堡',
    line: '绿藤后面，藏着一座城堡',
    tone: 'mint',
    place: outdoors(forest, 420),
    cast: [
      house('House_TTB', [250, 486, 400]),
      child(ruiqiao, [92, 548, 230], waves),
      toy('squirrel', [408, 540, 110], 'meadow'),
    ],
    air: 'petals',
    news: '新小屋',
  },
  PanelActiveRoleHouseSHC: {
    title: '珊瑚巢',
    line: '潜到海底，去朋友家做客',
    tone: 'rose',
    place: outdoors(seabed, 430),
    cast: [
      house('House_SHC', [250, 486, 400]),
      toy('turtle', [96, 268, 90], 'sea'),
      toy('submarine', [398, 546, 140], 'sun'),
      toy('clam', [96, 546, 120], 'berry'),
    ],
    air: 'bubbles',
    news: '新小屋',
  },
  PanelActiveRoleHouseWHP: {
    title: '雾琥珀宫',
    line: '夕阳里的宫殿打开了大门',
    tone: 'gold',
    place: world('sunset', 2),
    cast: [
      house('House_WHP', [250, 486, 400]),
      child(cheng, [94, 548, 250], waves),
      toy('lantern', [412, 540, 130], 'sun'),
    ],
    news: '新小屋',
  },
  PanelActiveRoleHouseMJKC: {
    title: '柯岑小屋',
    line: '花园尽头，是柯岑的家',
    tone: 'pink',
    place: outdoors(roseGarden, 420),
    cast: [
      house('House_KC', [250, 486, 400]),
      child(bride, [400, 550, -270], waves),
      toy('puppy', [92, 540, 110], 'sun'),
    ],
    air: 'hearts',
    news: '新小屋',
  },
  PanelActiveRoleHouseMJKCSpecial: {
    title: '柯岑的心愿',
    line: '月光下的小屋，还差什么？',
    tone: 'lilac',
    place: outdoors(moonPond, 420),
    cast: [house('House_KC', [148, 420, 250]), bust(23, [300, 640, 520]), sign('love-letter', [92, 500, 104], -12)],
    air: 'stars',
  },
  PanelActiveRoleHouseSpecialEvent: {
    title: '小屋来信',
    line: '叮咚！有人请你帮个忙',
    tone: 'sky',
    place: scene(garden, 0.66, 180),
    cast: [
      house('House_TGZ', [346, 430, 270]),
      toy('owlMailbox', [92, 536, 220], 'berry'),
      child(lulu, [250, 548, 320], runs),
      sign('love-letter', [138, 170, 116], -14),
    ],
    air: 'hearts',
  },
  PanelActiveRoleHouseStageSpecial: {
    title: '紧急救援',
    line: '下雨了，快给小羊送把伞！',
    tone: 'sky',
    place: world('rain', 1),
    cast: [
      house('House_TTB', [370, 380, 230]),
      toy('coldLamb', [366, 540, 170], 'sea'),
      child(langlang, [150, 546, 380], runs),
      sign('umbrella-with-rain-drops', [250, 140, 150], 8),
    ],
    air: 'bubbles',
  },
  PanelActiveHouseAdventure: {
    title: '小屋探险',
    line: '带上地图，坐气球出发！',
    tone: 'gold',
    place: world('clouds', 0),
    cast: [
      house('House_WHP', [110, 540, 170]),
      house('House_SHC', [396, 540, 170]),
      toy('hotAirBalloon', [250, 470, 400], 'candy'),
      sign('world-map', [410, 200, 100], 10),
      sign('compass', [88, 218, 84], -10),
    ],
    air: 'stars',
  },
  PanelActiveRoleHouseStageMain: {
    title: '仙子侦探',
    line: '钥匙藏在哪里？动手找找',
    tone: 'peach',
    place: outdoors(castleHall('berry'), 420),
    cast: [
      toy('chest', [250, 530, 190], 'sun'),
      toy('sleepyBear', [104, 534, 170], 'sun'),
      toy('mirror', [406, 528, 240], 'moon'),
      sign('old-key', [250, 220, 190], 20),
      sign('locked', [92, 236, 92], -10),
    ],
    heads: 262,
  },
  PanelActiveRoleHouseStageMain2: {
    title: '仙子侦探2',
    line: '小动物们又遇到麻烦啦',
    tone: 'mint',
    place: outdoors(forest, 410),
    cast: [
      toy('monkeyWantsBanana', [108, 530, 270], 'meadow'),
      toy('pandaWantsMoonCake', [392, 530, 270], 'meadow'),
      toy('elephantWantsPeanuts', [250, 548, 330], 'sea'),
    ],
    air: 'petals',
    news: '新谜题',
    heads: 276,
  },
  PanelActiveRoleHouseStageClass: {
    title: '课堂解谜',
    line: '动动脑筋，得到小称号',
    tone: 'gold',
    place: outdoors(lesson('moon', ''), 420),
    cast: [
      child(huhu, [120, 540, 330], cheers),
      child(xingxing, [384, 540, -330], waves),
      toy('starGlobe', [250, 536, 170], 'sun'),
      sign('light-bulb', [250, 196, 150]),
    ],
    air: 'stars',
    heads: 190,
  },

  // Characters who can be called.
  PanelActiveAnYingDaiRong: {
    title: '暗影黛溶',
    line: '她从影子里走来了',
    tone: 'lilac',
    place: world('storm', 0),
    cast: [bust(15, [250, 640, 600]), sign('bat', [90, 200, 90], -10), sign('crescent-moon', [416, 176, 86], 10)],
  },
  PanelActiveRescueRole: {
    title: '救救蓝娇薇',
    line: '四把钥匙，打开冰封的锁',
    tone: 'sky',
    place: scene(iceHall, 0.66, 160),
    cast: [
      bust(16, [250, 640, 590]),
      sign('locked-with-key', [92, 460, 106], -10),
      sign('snowflake', [416, 200, 90], 10),
    ],
    air: 'snow',
  },
  PanelActiveRoleRuanXiao: {
    title: '阮绡来了',
    line: '用五把钥匙唤醒舞蹈仙子',
    tone: 'lilac',
    place: scene(greenhouse, 0.66, 160),
    cast: [bust(17, [250, 640, 590]), sign('key', [90, 456, 96], -14), sign('butterfly', [420, 196, 84], 10)],
    air: 'petals',
  },
  PanelActiveRoleTanZhenZhen: {
    title: '谭蓁蓁',
    line: '玫瑰大厅里，谁在等你？',
    tone: 'gold',
    place: scene(roseHall, 0.66, 160),
    cast: [bust(18, [250, 640, 590]), sign('rose', [92, 448, 110], -14), sign('rose', [414, 206, 84], 12)],
    air: 'petals',
  },
  PanelActiveJgz: {
    title: '绛公主',
    line: '桃花开了，公主下山啦',
    tone: 'rose',
    place: world('peach', 0),
    cast: [
      bust(27, [250, 640, 600]),
      sign('cherry-blossom', [88, 216, 90], -10),
      sign('cherry-blossom', [420, 468, 80], 16),
    ],
    air: 'petals',
  },
  PanelActivePuWanJunSuBai: {
    title: '蒲婉筠素白',
    line: '来沙滩跑一跑，捡起贝壳',
    tone: 'sky',
    place: world('sea', 1),
    cast: [bust(34, [250, 640, 600]), sign('spiral-shell', [92, 460, 106], -12), sign('coconut', [416, 456, 86], 10)],
    air: 'bubbles',
  },
  PanelActiveMuXianZi: {
    title: '妲公主',
    line: '你搭我猜，赢她的碎片！',
    tone: 'rose',
    place: world('lanterns', 1),
    cast: [bust(37, [214, 640, 600]), sign('folding-hand-fan', [92, 454, 116], -12), thought('dress', [408, 168, 150])],
    air: 'petals',
  },
  PanelActiveNingHeng: {
    title: '宁蘅仙子',
    tone: 'mint',
    place: scene(waterGrotto, 0.66, 130),
    cast: [
      bust(12, [250, 640, 590]),
      sign('wrapped-gift', [92, 462, 106], -10),
      sign('puzzle-piece', [416, 210, 80], 12),
    ],
    air: 'bubbles',
  },

  // Pets.
  PanelActivePet: {
    title: '斑纹澄鹿',
    line: '林间的小鹿在看着你',
    tone: 'mint',
    place: world('garden', 3),
    cast: [
      pet(1, [250, 560, 500]),
      sign('four-leaf-clover', [86, 470, 88], -12),
      sign('butterfly', [418, 208, 84], 10),
    ],
    air: 'petals',
  },
  PanelActivePetBear: {
    title: '雾崖绵熊',
    line: '抱抱我，我就跟你回家',
    tone: 'sky',
    place: world('snow', 1),
    cast: [pet(2, [250, 560, 480]), sign('honey-pot', [92, 462, 104], -10), sign('snowflake', [416, 196, 80])],
    air: 'snow',
  },
  PanelActivePetDNDH: {
    title: '靛霓缎狐',
    line: '摸摸尾巴，把它叫醒吧',
    tone: 'lilac',
    place: scene(dreamSky, 0.66, 90),
    cast: [pet(3, [250, 560, 480]), sign('bell', [88, 466, 92], -12), sign('crescent-moon', [420, 180, 86], 8)],
    air: 'stars',
  },
  PanelActivePetPYQ: {
    title: '珀羽雀',
    line: '找齐四块碎片，它就飞来',
    tone: 'gold',
    place: world('garden', 1),
    cast: [pet(4, [250, 556, 470]), sign('gem-stone', [88, 210, 84], -10), sign('nest-with-eggs', [412, 472, 110], 6)],
    air: 'petals',
  },
  PanelActivePetTWD: {
    title: '苕纹蝶',
    line: '写一张贺卡，蝴蝶来送信',
    tone: 'pink',
    place: scene(garden, 0.66, 190),
    cast: [pet(5, [250, 540, 460]), sign('love-letter', [96, 474, 112], -14), sign('tulip', [412, 470, 96], 12)],
    air: 'flowers',
    heads: 120,
  },

  // Staves.
  PanelActiveStavesPZ: {
    title: '裴筝法杖',
    line: '跳蛋糕攒能量，唤醒法杖',
    tone: 'pink',
    place: world('stage', 0),
    cast: [bust(8, [250, 640, 590]), part('26002', [104, 530, 230], -8), sign('musical-note', [418, 206, 90], 10)],
    air: 'stars',
  },
  PanelActiveStavesYGZ: {
    title: '瑶公主法杖',
    line: '接下委托，收集法杖碎片',
    tone: 'mint',
    place: scene(bambooMoon, 0.66, 130),
    cast: [role(2, [250, 566, 540]), part('26006', [110, 480, 260], -10), sign('puzzle-piece', [412, 456, 90], 14)],
    air: 'petals',
  },

  // The card game.
  PanelActiveCardFighting: {
    title: '仙子卡牌',
    line: '抽卡、组队、开始对决！',
    tone: 'rose',
    place: scene(duelSky),
    cast: [bust(1, [150, 640, 480]), bust(7, [356, 640, -480]), sign('crossed-swords', [250, 170, 120])],
    air: 'stars',
  },
  PanelActiveCardFighting2: {
    title: '星光卡牌赛',
    line: '站上舞台，赢特别卡牌',
    tone: 'gold',
    place: scene(arena, 0.66, 130),
    cast: [role(36, [250, 560, 510]), sign('trophy', [92, 460, 120], -8), sign('glowing-star', [412, 196, 96], 10)],
    air: 'stars',
  },
  PanelActiveCardDeal: {
    title: '换卡小集市',
    line: '小猫摆摊啦，你换不换？',
    tone: 'peach',
    place: scene(swapTable, 0.66, 60),
    cast: [
      sign(own('cat', 'peach', 'rose'), [250, 300, 300]),
      sign(own('cards', 'pink', 'sky'), [110, 476, 150], -12),
      sign(own('cards', 'mint', 'gold'), [390, 476, 150], 12),
      sign('counterclockwise-arrows-button', [250, 486, 84]),
    ],
    air: 'hearts',
  },
  PanelActiveCardFighting3: {
    title: '冰莲试炼',
    line: '湖心开出冰莲，等你来摘',
    tone: 'sky',
    place: scene(lotusLake),
    cast: [bust(102, [250, 640, 600]), toy('lotus', [92, 532, 110], 'sea'), toy('lotus', [412, 540, 90], 'berry')],
    air: 'snow',
  },
  PanelActiveCardFighting4: {
    title: '封印之战',
    line: '解开封印，救出卡牌仙子',
    tone: 'lilac',
    place: scene(sealHall),
    cast: [bust(9, [250, 640, 600]), sign('locked', [92, 430, 110], -10), sign('key', [416, 440, 100], 16)],
  },
  PanelActiveCardFighting5: {
    title: '冬日卡牌',
    line: '雪村里的对手已经就位！',
    tone: 'sky',
    place: scene(snowVillage),
    cast: [role(21, [250, 560, 510]), toy('penguin', [92, 540, 130], 'sea'), toy('snowBody', [412, 536, 190], 'sea')],
    air: 'snow',
  },
  PanelActiveCardFighting6: {
    title: '新年卡牌',
    line: '点亮灯笼，过关领红包',
    tone: 'rose',
    place: scene(lanternSky, 0.66, 190),
    cast: [
      model(44, [250, 562, 510]),
      sign('red-paper-lantern', [84, 200, 120]),
      sign('red-envelope', [416, 466, 110], 12),
    ],
    air: 'petals',
    news: '新春',
  },
  PanelActiveCardFighting7: {
    title: '龙灯大挑战',
    line: '年兽来了，谁敢上场？',
    tone: 'gold',
    place: scene(cardHall, 0.66, 110),
    cast: [
      toy('babyDragon', [372, 544, 230], 'berry'),
      role(101, [184, 562, 490], -3),
      sign('red-paper-lantern', [416, 206, 110], 10),
    ],
    air: 'stars',
    news: '新关卡',
  },

  // Fashion.
  PanelActiveFashionShow: {
    title: '最美女神',
    line: '走上T台，全场为你欢呼',
    tone: 'pink',
    place: scene(gala, 0.66, 110),
    cast: [model(45, [124, 556, 420], -4), model(12, [376, 556, -420], 4), model(63, [250, 566, 490])],
    air: 'stars',
    heads: 66,
  },
  PanelActiveFashionShow2: {
    title: '换装对决',
    line: '三个主题，看谁搭得更美',
    tone: 'lilac',
    place: scene(contestStage, 0.66, 130),
    cast: [model(83, [144, 560, 470], -5), model(51, [356, 560, -470], 5), sign('high-voltage', [250, 230, 110])],
    air: 'hearts',
    news: '新主题',
  },
  PanelActiveLtWj: {
    title: '雷霆婉筠',
    line: '赢下时装秀，收集她的碎片',
    tone: 'gold',
    place: world('storm', 3),
    cast: [
      bust(28, [250, 640, 600]),
      sign('high-voltage', [88, 212, 110], -10),
      sign('high-voltage', [416, 456, 90], 14),
    ],
  },
  PanelActiveFashionSkating: {
    title: '冰上时装秀',
    line: '滑起来！沿路捡漂亮衣服',
    tone: 'sky',
    place: world('snow', 4),
    cast: [role(22, [246, 552, 510], -7), sign('ice-skate', [92, 466, 120], -8), sign('dress', [414, 210, 96], 12)],
    air: 'snow',
  },
  PanelActiveFashionSkating2ndPhase: {
    title: '逃离蝉公主',
    line: '后面有人追，快跳过去！',
    tone: 'mint',
    place: world('clouds', 4),
    cast: [
      child(langlang, [112, 540, 310], runs),
      role(12, [318, 552, 500], 8),
      sign('ice-skate', [424, 440, 106], 10),
    ],
    air: 'snow',
    news: '第二季',
  },
  PanelActiveFashionSkating3rdPhase: {
    title: '糖果冰道',
    line: '滑过糖果山，收集新套装',
    tone: 'pink',
    place: world('candy', 2),
    cast: [
      model(20, [248, 552, 500], -6),
      sign('ice-skate', [412, 470, 110], 10),
      sign('candy', [88, 210, 86], -12),
      sign('lollipop', [86, 456, 100], -10),
    ],
    air: 'hearts',
    news: '第三季',
  },

  PanelActiveAnniversar: {
    title: '一周年庆典',
    line: '谢谢你，陪我们走过一年',
    tone: 'gold',
    place: world('palace', 0),
    cast: [
      sign('balloon', [76, 110, 96], -8),
      sign('balloon', [426, 110, 96], 8),
      role(3, [112, 540, 400], -4),
      role(14, [388, 540, -400], 4),
      role(1, [250, 530, 430]),
      toy('birthdayCake', [250, 566, 170], 'candy'),
    ],
    air: 'stars',
  },
} satisfies Record<keyof typeof promotions | 'PanelActiveNingHeng', Poster>;
