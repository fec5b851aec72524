/**
 * The results of the fate test. The most frequent drops decide: one quality, or two or three in equal parts. One
 * quality may be slightly ahead of the others, clearly ahead, or the only one.
 */
import type { RoleTestRow } from '../../src/tables/quizzes';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

/**
 * These numbers are the colours of the drops. They go unchanged into maxColorIds, and the answers
 * compare them with the keys of the qualities, so both must keep the same numbering.
 */
const GENTLE = 0;
const BRAVE = 1;
const CLEVER = 2;
const LIVELY = 3;
const ROMANTIC = 4;

/**
 * The qualities are those that share the highest count, and the character is a contract index,
 * which must have a row in the contract table because the answers look it up there. Six drops in
 * five colours give some colour at least two, and four colours with two each would need eight
 * drops, so no fate has more than three qualities. A single favourite with two drops means 2 + 1 +
 * 1 + 1 + 1.
 */
type Fate = readonly [qualities: readonly number[], character: number, words: string];

/** By how often the favourite qualities were dropped. */
const groups: readonly { readonly counts: readonly number[]; readonly fates: readonly Fate[] }[] = [
  {
    counts: [2],
    fates: [
      [[GENTLE], 4, '你什么都懂一点，心里最软的那块留给了别人。荇蔻想和你一起浇花！'],
      [[BRAVE], 101, '你的心里住着一团小火苗，照亮自己，也温暖朋友。火之使者听见了你！'],
      [[CLEVER], 102, '你像泉水一样清清亮亮，看得远，想得透。水之使者愿意把魔法借给你！'],
      [[LIVELY], 6, '跑一跑，笑一笑，烦恼就追不上你。葛蕙萍早就想认识你啦！'],
      [[ROMANTIC], 5, '你会为一片晚霞停下脚步。黛溶也一样，你们可以一起看很久很久。'],
    ],
  },
  {
    counts: [3],
    fates: [
      [[GENTLE], 3, '谁难过了，你总是第一个发现。芮荞说，有你在就像有了一杯热可可。'],
      [[BRAVE], 7, '你敢说出心里话，也敢保护小小的秘密。毒琼蕖对你点了点头。'],
      [[CLEVER], 9, '别人看见镜子，你看见镜子里的故事。镜娇薇等着听你讲！'],
      [[LIVELY], 1, '你一来，房间就亮了。棠公主说：快，我们去玩下一个游戏！'],
      [[ROMANTIC], 10, '你把落叶夹进书里，把秋天留了下来。秋萱也收藏着同一片红叶。'],
    ],
  },
  {
    counts: [4, 5, 6],
    fates: [
      [[GENTLE], 12, '你的温柔像一整片草地，谁都可以躺一躺。宁蘅送你一枝最香的花。'],
      [[BRAVE], 36, '天再高，你也想爬上去看看！铎琮公主邀请你一起出发。'],
      [[CLEVER], 14, '你的小脑袋里装着一座图书馆。柯岑想和你交换一本最喜欢的书。'],
      [[LIVELY], 103, '蹦蹦跳跳停不下来的你，连斑纹澄鹿都追来了！它想驮着你去看星星。'],
      [[ROMANTIC], 2, '你的梦里有月亮、纱裙和歌声。瑶公主说，那正是她住的地方。'],
    ],
  },
  {
    counts: [2, 3],
    fates: [
      [[GENTLE, BRAVE], 27, '心软，脚步却很坚定：这就是你。绛公主愿意和你并肩站在一起。'],
      [[GENTLE, CLEVER], 18, '你会先想一想，再轻轻地说。谭蓁蓁觉得，和你聊天最舒服了。'],
      [[GENTLE, LIVELY], 17, '你像一只会跳舞的小绵羊，又暖又欢快。阮绡拉起了你的手！'],
      [[GENTLE, ROMANTIC], 31, '你听得见风在唱歌，还会为它轻轻打拍子。笙韶公主为你留了一支曲子。'],
      [[BRAVE, CLEVER], 19, '遇到难题，你的眼睛会发光。卓芸说：这个伙伴，我找了很久！'],
      [[BRAVE, LIVELY], 30, '浪花来了，你第一个跳起来！夏日绛公主笑着跟上了你。'],
      [[BRAVE, ROMANTIC], 37, '你敢做最大的梦，还敢把它讲出来。妲公主为你鼓掌！'],
      [[CLEVER, LIVELY], 20, '你的点子一个接一个，像彩色的泡泡。伊珂芙想和你开一间发明小屋。'],
      [[CLEVER, ROMANTIC], 23, '你数得清星星，也记得住每一颗的名字。梦境柯岑在星空下等你。'],
      [[LIVELY, ROMANTIC], 24, '你走路像跳舞，说话像写诗。少女琼蕖觉得你就是春天！'],
    ],
  },
  {
    counts: [2],
    fates: [
      [[GENTLE, BRAVE, CLEVER], 26, '温柔、勇敢又聪明，你已经是一位真正的公主。公主柯岑向你行礼！'],
      [[GENTLE, BRAVE, LIVELY], 8, '你是大家的小太阳，也是大家的小盾牌。裴筝想听你讲今天的冒险。'],
      [[GENTLE, BRAVE, ROMANTIC], 22, '你愿意等一朵花慢慢开，也敢为它挡一场雨。蝉公主记住了你。'],
      [[GENTLE, CLEVER, LIVELY], 16, '你最会把朋友们聚在一起，还记得每个人爱吃什么。蓝娇薇带着点心来啦！'],
      [[GENTLE, CLEVER, ROMANTIC], 13, '你安安静静的，心里却有一整片海。水之芮荞想和你一起听浪。'],
      [[GENTLE, LIVELY, ROMANTIC], 25, '你的口袋里装满了糖果和愿望。幻境棠公主说：分我一个愿望好不好？'],
      [[BRAVE, CLEVER, LIVELY], 32, '想到就去做，摔倒了就笑一笑再来。邝弈要和你组成最强小队！'],
      [[BRAVE, CLEVER, ROMANTIC], 15, '黑夜里别人害怕，你却看见了萤火虫。暗影黛溶把灯笼递给了你。'],
      [[BRAVE, LIVELY, ROMANTIC], 21, '哪里有舞台，哪里就有你！邹凇怡为你留好了中间的位置。'],
      [[CLEVER, LIVELY, ROMANTIC], 29, '你的世界总比别人多一种颜色。桐眸柯岑想看看你的画本。'],
    ],
  },
];

/**
 * Each fate takes over the counts of its group. The ids are given only after the groups are
 * joined, so they run on from one group to the next: the lively fate with three drops is the
 * fourth of the second group and gets id 5 + 4 = 9, though its character is 1. A fate put in
 * earlier therefore changes all ids after it. The rows are exported as a list because the answers
 * are worked out from them one by one.
 */
export const fateRows = groups
  .flatMap(({ counts, fates }) =>
    fates.map(([maxColorIds, contractIdx, desc]) => ({ colorMaxRatio: counts, maxColorIds, contractIdx, desc })),
  )
  .map((row, index): RoleTestRow => ({ id: index + 1, ...row }));

/**
 * The key is the running id; the character is found only in contractIdx.
 */
export default byId(fateRows) satisfies TableContent<'role_test'>;
