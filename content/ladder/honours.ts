/** The honours of the ladder: ranks, wins, and wins in a row. */
import { HONOUR, QUEST_TYPE } from '../../src/tables/progress';
import { type Task, task } from '../cfg/quest_db/row';

const ACTIONS = { rank: 'JIN_JI', wins: 'PVP_SUC', streak: 'PVP_ALWAYS_SUC' } as const;

const honours: readonly (readonly [kind: keyof typeof HONOUR, value: number, name: string])[] = [
  ['wins', 1, '初露锋芒'],
  ['rank', 2, '城市新星'],
  ['streak', 3, '三连胜'],
  ['wins', 10, '搭配能手'],
  ['rank', 3, '闪耀全省'],
  ['streak', 5, '势不可挡'],
  ['wins', 20, '时尚达人'],
  ['rank', 4, '全国之星'],
  ['streak', 8, '常胜将军'],
  ['wins', 50, '造型大师'],
  ['rank', 5, '世界舞台'],
  ['streak', 12, '传奇女王'],
];

export const honourTasks: readonly Task[] = honours.map(([kind, value, name], order) =>
  task(
    `${6300 + order}`,
    { type: QUEST_TYPE.pvpHonour, gid: HONOUR[kind], order, name, icon: `res/icon/duelHonour/${order}.png` },
    [ACTIONS[kind], value],
  ),
);
