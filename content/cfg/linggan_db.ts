/**
 * The levels of the butterflies, each with an idea for the inspiration cards. A game takes half a minute, with more and
 * faster butterflies on every level. A player who misses one of them still earns all three rewards.
 */
import type { TableContent } from '../../src/tables/registry';
import { gameAwards } from '../levels/gameAwards';
import { type Style, tagOf } from '../models/wardrobe/wear';

type Weighted = readonly [style: Style, weight: number];

interface Level {
  /** The levels of the player. */
  readonly for: readonly [lowest: number, highest: number];
  readonly butterflies: number;
  /** Seconds between two butterflies, and the duration of each flight. */
  readonly pause: number;
  readonly flight: number;
  readonly score: number;
  readonly idea: string;
  readonly words: string;
  readonly picture: string;
  readonly styles: readonly [Weighted, Weighted];
  /** The worth of the suits that fill the bar. */
  readonly worth: number;
}
const levels: readonly Level[] = [
  {
    for: [0, 4],
    butterflies: 10,
    pause: 2.4,
    flight: 10,
    score: 17,
    idea: '糖果派对',
    words: '甜甜的糖果铺满了桌子，\\n快穿上最甜的裙子来玩吧！',
    picture: 'candy',
    styles: [
      ['sweet', 1.2],
      ['lively', 0.8],
    ],
    worth: 120,
  },
  {
    for: [5, 10],
    butterflies: 12,
    pause: 2.1,
    flight: 9.5,
    score: 14,
    idea: '花园茶会',
    words: '花儿都开了，茶也泡好了，\\n小鸟在等一位清新的客人。',
    picture: 'garden',
    styles: [
      ['fresh', 1.2],
      ['cute', 0.8],
    ],
    worth: 160,
  },
  {
    for: [11, 18],
    butterflies: 14,
    pause: 1.9,
    flight: 9,
    score: 12,
    idea: '云上野餐',
    words: '坐在软软的云朵上，\\n和小动物们一起分享点心。',
    picture: 'clouds',
    styles: [
      ['cute', 1.2],
      ['dreamy', 0.8],
    ],
    worth: 200,
  },
  {
    for: [19, 27],
    butterflies: 16,
    pause: 1.7,
    flight: 8.5,
    score: 10.5,
    idea: '画舫灯会',
    words: '湖面上漂着一盏盏花灯，\\n古风的衣袖随风飘起来。',
    picture: 'lanterns',
    styles: [
      ['classical', 1.2],
      ['elegant', 0.8],
    ],
    worth: 240,
  },
  {
    for: [28, 38],
    butterflies: 18,
    pause: 1.55,
    flight: 8,
    score: 9.5,
    idea: '星光舞台',
    words: '灯光亮起，音乐响起，\\n最酷的小歌星就是你！',
    picture: 'stage',
    styles: [
      ['cool', 1.2],
      ['lively', 0.8],
    ],
    worth: 280,
  },
  {
    for: [39, 99],
    butterflies: 20,
    pause: 1.4,
    flight: 7.5,
    score: 8.5,
    idea: '月亮舞会',
    words: '月亮女王发来了邀请，\\n优雅地转个圈，星星会为你鼓掌。',
    picture: 'moon',
    styles: [
      ['dreamy', 1.2],
      ['elegant', 0.8],
    ],
    worth: 320,
  },
];

export default levels.map((level, index) => {
  const [[first, tag1Weight], [second, tag2Weight]] = level.styles;
  return {
    levelLimit: level.for,
    butterflyCount: level.butterflies,
    butterflyDeltaTime: level.pause,
    butterflyLifeTime: level.flight,
    butterflyScore: level.score,
    butterflyCoins: 20,
    score: level.worth,
    lingGanScore: 30 + 5 * index,
    lingGanName: level.idea,
    lingGanDesc: level.words,
    lingGanIcon: `res/ui/pnl_outside/idea_${level.picture}.png`,
    tag1: tagOf(first),
    tag1Weight,
    tag2: tagOf(second),
    tag2Weight,
    items: gameAwards(index),
  };
}) satisfies TableContent<'linggan_db'>;
