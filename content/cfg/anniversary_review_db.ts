/** The first year of the fairies' town. The last step of the path is left to the player. */
import type { TableContent } from '../../src/tables/registry';

const entries = [
  ['2020年9月29日', '棠公主在小镇点亮了第一盏花灯，梳妆屋开门啦！'],
  ['2020年11月8日', '芮荞寄来一封信：冬天之前，她要学会打蝴蝶结。'],
  ['2020年12月24日', '初雪的夜里，大家围着炉火，做了一百顶小绒帽。'],
  ['2021年2月14日', '荇蔻把一颗会唱歌的种子，埋在了窗台下面。'],
  ['2021年4月5日', '种子开花了！花瓣上写着每一位朋友的名字。'],
  ['2021年6月1日', '小精灵们第一次放假，却都偷偷跑回来帮忙。'],
  ['2021年7月20日', '萤火虫借给瑶公主一条裙子，天亮前就要还。'],
  ['2021年9月29日', '一年啦！花灯从街头一直亮到了云朵边上。'],
];

export default Object.fromEntries([
  ...entries.map(([time, desc], index) => [index + 1, { time, desc }]),
  [entries.length + 1, { desc: '' }],
]) satisfies TableContent<'anniversary_review_db'>;
