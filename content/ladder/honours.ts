/** The honours of the ladder: ranks, wins, and wins in a row. */
import { HONOUR, QUEST_TYPE } from '../../src/tables/progress';
import { type Task, task } from '../cfg/quest_db/row';

const ACTIONS = { rank: 'JIN_JI', wins: 'PVP_SUC', streak: 'PVP_ALWAYS_SUC' } as const;

/** The sign on the rosette is a name of the icon set. */
const honours: readonly (readonly [kind: keyof typeof HONOUR, value: number, name: string, sign: string])[] = [
  ['wins', 1, '初露锋芒', 'ribbon'],
  ['rank', 2, '城市新星', 'cityscape'],
  ['streak', 3, '三连胜', 'fire'],
  ['wins', 10, '搭配能手', 'dress'],
  ['rank', 3, '闪耀全省', 'rainbow'],
  ['streak', 5, '势不可挡', 'rocket'],
  ['wins', 20, '时尚达人', 'sparkles'],
  ['rank', 4, '全国之星', 'glowing-star'],
  ['streak', 8, '常胜将军', 'unicorn'],
  ['wins', 50, '造型大师', 'artist-palette'],
  ['rank', 5, '世界舞台', 'globe-showing-asia-australia'],
  ['streak', 12, '传奇女王', 'crown'],
];

export const honourTasks: readonly Task[] = honours.map(([kind, value, name], order) =>
  task(
    `${6300 + order}`,
    { type: QUEST_TYPE.pvpHonour, gid: HONOUR[kind], order, name, icon: `res/icon/duelHonour/${order}.png` },
    [ACTIONS[kind], value],
  ),
);

export const honourSigns = honours.map(([, , , sign]) => sign);
