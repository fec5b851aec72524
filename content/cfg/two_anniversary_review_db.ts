/** The second year of the fairies' town. */
import type { TableContent } from '../../src/tables/registry';

const entries = [
  ['2021年10月10日', '旧花灯里飞出一只小云雀，它说：我想当邮递员！'],
  ['2021年12月12日', '云雀送错了十二封信，也让十二个人成了朋友。'],
  ['2022年1月31日', '除夕的舞会上，柯岑把最后一支舞留给了雪人。'],
  ['2022年3月21日', '雪人化成了一条小溪，小溪会背它最爱的歌。'],
  ['2022年5月4日', '秋萱在溪边开了一家裁缝铺，专做会跳舞的裙子。'],
  ['2022年6月18日', '水晶鞋少了一只。原来是小狐狸拿去当摇篮了。'],
  ['2022年8月4日', '星星掉进许愿池，许愿的人排到了彩虹桥。'],
  ['2022年9月1日', '教室里来了新同学，她的眼睛像桐花一样温柔。'],
  ['2022年9月29日', '两岁生日快乐！蛋糕有两层，一层给你，一层给梦。'],
] as const;

export default Object.fromEntries(
  entries.map(([time, desc], index) => [index + 1, { time, desc }]),
) satisfies TableContent<'two_anniversary_review_db'>;
