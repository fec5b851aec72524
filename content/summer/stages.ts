/** The ten stages of the summer run, and what can be bought for it. */

const SEGMENTS = 10;
const LEVELS = Array.from({ length: 10 }, (_, index) => index + 1);

/** Each stage takes the player a little further into the summer: its name, its places, and the charm that it needs. */
const STAGES: readonly (readonly [name: string, places: readonly number[], charm: number])[] = [
  ['暑假第一天', [1], 190],
  ['海边的约会', [1, 2], 220],
  ['森林野餐会', [2], 250],
  ['清凉冰雪馆', [4], 300],
  ['夏夜舞会', [3], 350],
  ['彩灯一条街', [5], 410],
  ['海岛大冒险', [1, 2, 4], 470],
  ['仙子生日宴', [3, 5], 540],
  ['流星许愿夜', [3, 4, 5], 620],
  ['暑假闭幕式', [1, 2, 3, 4, 5], 700],
];

export const stages = STAGES.map(([name, questionCategoryPool, needCharmNum], index) => ({
  id: index + 1,
  name,
  // Each stage adds new parts of the way.
  stageModelIds: Array.from({ length: Math.min(SEGMENTS, index + 4) }, (_, segment) => segment + 1),
  questionCategoryPool,
  needCharmNum,
}));

/** The runner starts with more charm at each level. The prices are in coins. */
export const charmLevels = LEVELS.map((level) => ({
  level,
  charmNum: 100 + 20 * (level - 1),
  lvUpCost: 150 * level,
}));
/** A butterfly gives more at each level. The prices are in diamonds. */
export const energyLevels = LEVELS.map((level) => ({
  level,
  charmAddition: (level - 1) * 0.2,
  lvUpCost: 10 * level,
}));
