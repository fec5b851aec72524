/** Halves of names for invented competitors: any first one goes with any second one. */
import type { TableContent } from '../../src/tables/registry';

const firsts =
  '软糖 奶油 草莓 星星 樱花 薄荷 蜜桃 泡泡 棉花 月光 彩虹 布丁 柠檬 雪花 铃铛 茉莉 可可 珍珠 蓝莓 阳光'.split(' ');
const seconds =
  '小鹿 兔兔 公主 猫咪 精灵 松鼠 仙子 小熊 糖糖 画家 舞者 天使 星探 裁缝 狐狸 甜心 海豚 魔女 女孩 蝴蝶'.split(' ');

export default firsts.map((name, index) => ({ name, name1: seconds[index]! })) satisfies TableContent<'name_db'>;
