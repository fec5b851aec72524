/** The doll's full-length dances. A word for the place in which the magic circle calls each comes with it. */
import { ANIMATION_DB_ID } from '../../src/data/constants/resourceIds';

type Cell = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
const CELLS: Readonly<Record<Cell, string>> = {
  1: '左上角',
  2: '正上方',
  3: '右上角',
  4: '左边',
  5: '正中间',
  6: '右边',
  7: '左下角',
  8: '正下方',
  9: '右下角',
};

const dance = (id: string, name: string, icon: string, cell: Cell) => ({
  /** The id of a dance is that of its clip. */
  id,
  name,
  icon,
  picture: `res/icon/dance/${icon}.png`,
  tipPos: cell,
  tips: `在${CELLS[cell]}画一个圈`,
});

export const dances = [
  dance(ANIMATION_DB_ID.jiaoweiwu_jiaoweiwu, '转圈圈舞', 'ballet-shoes', 5),
  dance(ANIMATION_DB_ID.sjyn_sjyn, '小花舞', 'hibiscus', 8),
  dance('doll_dance-stars', '摘星星舞', 'glowing-star', 2),
  dance('doll_dance-rabbit', '小兔跳跳舞', 'rabbit-face', 7),
  dance('doll_dance-butterfly', '蝴蝶舞', 'butterfly', 1),
  dance('doll_dance-waves', '海浪舞', 'water-wave', 9),
  dance('doll_dance-princess', '公主圆舞曲', 'crown', 3),
  dance('doll_dance-rainbow', '彩虹摇摆舞', 'rainbow', 4),
];
