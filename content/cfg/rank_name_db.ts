/** The children whom the player meets in the card game, each with a name and a face. */
import type { TableContent } from '../../src/tables/registry';

/** The names that go with each head, from "res/icon_head/2.png" on. The first head is the player's own. */
const names: readonly (readonly string[])[] = [
  ['薄荷糖糖', '小团子'],
  ['向日葵妹妹', '阿暖', '蜂蜜柚子'],
  ['雀斑安安', '麦田小路'],
  ['书包里的星', '林小舟'],
  ['紫罗兰公主', '眨眼睛'],
  ['樱桃船长', '海风味汽水', '小满'],
  ['红豆糯米', '梨花落了'],
  ['喵喵教主', '银铃儿'],
  ['皮皮虾', '青蛙骑士', '跑得快'],
  ['蓝月亮湖', '悄悄话'],
  ['画画的栗子', '贝雷帽'],
  ['辫子大王', '笑一笑', '可可西里'],
  ['小王子阿光', '披风少年'],
  ['眼镜兔', '薄荷书签'],
  ['花环姐姐', '春天在这里', '四叶草'],
  ['数星星的人', '夜航船'],
  ['蝴蝶结多多', '金色泡泡', '甜甜圈'],
];
const rows = names.flatMap((list, index) => list.map((name) => ({ name, icon: `res/icon_head/${index + 2}.png` })));

export default Object.fromEntries(
  rows.map((row, index) => [index + 1, { id: index + 1, ...row }]),
) satisfies TableContent<'rank_name_db'>;
