/** The players with the most titles. */
import { group, label, list, panel, paper, ribbon, sizeOf } from '../../kit';
import playerItem from '../../prefab/houseTitles/RankRoleHouseStageTitleItem';

const head = (words: string, x: number, width: number) =>
  label(words, 'name', width, { x, y: 36, height: 36, fontSize: 23 });

export default paper({ width: 530, height: 780, close: 'btnClose' }, [
  ribbon('称号榜', { y: -40, width: 280 }),
  head('排名', 34, 90),
  head('玩家名字', 138, 220),
  head('称号数', 382, 110),
  panel('well', { width: 496, height: 600, x: 17, y: 82 }),
  list('scroll', 584, { cell: sizeOf(playerItem), x: 25, y: 90 }),
  group({ x: 265, y: 698 }, [
    panel('pill', { width: 330, height: 52, x: -165 }),
    label('我的排名：', 'name', 160, { x: -150, y: 7, height: 38, align: 'right' }),
    label('未上榜', 'name', 130, { name: 'labelMyRank', x: 16, y: 7, height: 38, align: 'left' }),
  ]),
]);
