/** The honours of the ladder: ranks, wins, and wins in a row. */
import { QUEST_TYPE } from '../../src/tables/progress';
import { type Task, task } from '../cfg/quest_db/row';

/** What an honour counts, by the group of its quest. */
const KINDS = ['JIN_JI', 'PVP_SUC', 'PVP_ALWAYS_SUC'] as const;
const RANK = 0;
const WINS = 1;
const STREAK = 2;

const honours: readonly (readonly [kind: 0 | 1 | 2, value: number, name: string])[] = [
  [WINS, 1, '初露锋芒'],
  [RANK, 2, '城市新星'],
  [STREAK, 3, '三连胜'],
  [WINS, 10, '搭配能手'],
  [RANK, 3, '闪耀全省'],
  [STREAK, 5, '势不可挡'],
  [WINS, 20, '时尚达人'],
  [RANK, 4, '全国之星'],
  [STREAK, 8, '常胜将军'],
  [WINS, 50, '造型大师'],
  [RANK, 5, '世界舞台'],
  [STREAK, 12, '传奇女王'],
];

export const honourTasks: readonly Task[] = honours.map(([kind, value, name], order) =>
  task(
    `${6300 + order}`,
    { type: QUEST_TYPE.pvpHonour, gid: kind, order, name, icon: `res/icon/duelHonour/${order}.png` },
    [KINDS[kind], value],
  ),
);
