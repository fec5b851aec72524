/** Offensive words, which are not allowed in a name or a message. */
import type { TableContent } from '../../src/tables/registry';

const words =
  '笨蛋 傻瓜 傻子 白痴 蠢 丑八怪 死胖子 讨厌鬼 坏蛋 骗子 废物 垃圾人 滚开 闭嘴 去死 打死 杀 混蛋 小偷 弱智 变态 臭丫头 臭小子 恶心 神经病 不要脸 滚蛋 蠢货 胖猪'.split(
    ' ',
  );
/** Strangers may not ask a child for these. */
const contacts = '手机号 身份证 密码 转账 私聊我 家庭住址'.split(' ');

export default [...words, ...contacts].map((word) => ({ word })) satisfies TableContent<'badword_db'>;
