/** Hurtful words, which are not allowed in a name or a message. */
import type { TableContent } from '../../src/tables/registry';

const words =
  '笨蛋 傻瓜 傻子 白痴 蠢 丑八怪 死胖子 讨厌鬼 坏蛋 骗子 废物 垃圾人 滚开 闭嘴 去死 打死 杀 混蛋 小偷'.split(' ');

export default words.map((word) => ({ word })) satisfies TableContent<'badword_db'>;
