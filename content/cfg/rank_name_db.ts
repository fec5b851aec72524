/** The children whom the player meets in the card game, each with her own name and face. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

/** The player herself has the first head, "res/icon_head/1.png". */
const FIRST_HEAD = 2;

/** In the order of the heads, which `art/pictures/players.ts` draws. */
const names =
  '薄荷糖糖 向日葵妹妹 雀斑安安 书包里的星 紫罗兰公主 樱桃船长 红豆糯米 喵喵教主 青蛙骑士 蓝月亮湖 画画的栗子 辫子大王 小王子阿光 眼镜兔 花环姐姐 数星星的人 甜甜圈 小团子 云上阿白 草莓火箭 绿野朵朵 魔女学徒 可可豆子 小麦穗 汽水海豚 橘子队长 小书虫 玫瑰女王 贝雷帽 春卷卷 雪地铃铛 玫瑰骑士 猫耳朵 枫叶信 晚安班长 金色小号 梨花落了 海风少年 丁香小鹿 四叶草'.split(
    ' ',
  );

export default byId(
  names.map((name, index) => ({ id: index + 1, name, icon: `res/icon_head/${FIRST_HEAD + index}.png` })),
) satisfies TableContent<'rank_name_db'>;
