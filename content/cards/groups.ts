/** Cards of one world that meet in a picture. A player who has them all gets a present. */
import type { CardInGroup, CardRewards } from '../../src/tables/cards';
import { cardOf, type World } from './cards';
import { FIGURE } from './looks';
import { card, coins, diamonds, pack, tickets } from './opponents';
import { isInAir } from './poses';

export const GROUP_PICTURE = { width: 505, height: 266 };
/** The height at which the figures in front stand. */
const GROUND = 262;

interface Group {
  readonly id: number;
  readonly world: World;
  readonly name: string;
  readonly members: readonly number[];
  readonly reward: CardRewards;
}

/** The first member is in the middle, the next ones beside her. */
// biome-ignore format: one group a line
const list: readonly (readonly [world: World, name: string, members: readonly number[], reward: CardRewards])[] = [
  ['garden', '花园茶会', [48, 1, 27, 7, 161], pack(2)],
  ['rain', '烟雨江南', [12, 42, 30, 10], diamonds(60)],
  ['sea', '海底派对', [49, 4, 162, 9, 58], pack(3)],
  ['peach', '十里桃花', [6, 2, 5, 11, 64], card(20)],
  ['candy', '糖果工坊', [54, 22, 46, 71], coins(8000)],
  ['bamboo', '竹林雅集', [35, 17, 82, 165], tickets(8)],
  ['sunset', '晚霞沙滩', [43, 14, 67, 79], diamonds(80)],
  ['snow', '初雪来信', [164, 15, 33, 80, 68], pack(3)],
  ['stage', '闪电乐队', [47, 25, 62, 88, 56], card(45)],
  ['clouds', '云上合唱', [45, 36, 19, 83, 70], diamonds(100)],
  ['night', '星河列车', [55, 23, 167, 38], pack(4)],
  ['lanterns', '元宵灯会', [66, 13, 31, 78, 163], card(50)],
  ['storm', '雷云骑士', [57, 26, 73, 89], diamonds(120)],
  ['palace', '皇家舞会', [166, 53, 21, 84, 75], pack(4)],
  ['crystal', '水晶秘境', [74, 44, 16], diamonds(150)],
  ['dream', '好梦剧场', [77, 24, 61], card(55)],
];
export const groups: readonly Group[] = list.map(([world, name, members, reward], index) => ({
  id: index + 1,
  world,
  name,
  members,
  reward,
}));

interface Spot {
  /** The middle of the figure, as a fraction of the picture's width. */
  readonly x: number;
  readonly size: number;
  /** How far she stands behind the others, in pixels. */
  readonly back: number;
}
const spots: Readonly<Record<number, readonly Spot[]>> = {
  3: [
    { x: 0.5, size: 1.02, back: 0 },
    { x: 0.2, size: 0.92, back: 6 },
    { x: 0.8, size: 0.92, back: 6 },
  ],
  4: [
    { x: 0.37, size: 0.98, back: 0 },
    { x: 0.64, size: 0.96, back: 2 },
    { x: 0.13, size: 0.86, back: 12 },
    { x: 0.87, size: 0.86, back: 12 },
  ],
  5: [
    { x: 0.5, size: 1, back: 0 },
    { x: 0.3, size: 0.9, back: 6 },
    { x: 0.7, size: 0.9, back: 6 },
    { x: 0.11, size: 0.82, back: 16 },
    { x: 0.89, size: 0.82, back: 16 },
  ],
};

/** How far she floats above the others. */
const LIFT = 16;

export function placesIn({ members }: Group): CardInGroup[] {
  return members.map((cardId, index) => {
    const { x, size, back } = spots[members.length]![index]!;
    const { pose } = cardOf(cardId);
    const height = FIGURE.height * size;
    return {
      cardId,
      posX: Math.round(x * GROUP_PICTURE.width - (FIGURE.width * size) / 2),
      posY: Math.round(GROUND - back - height - (isInAir(pose) ? LIFT : 0)),
      zOrder: members.length - index,
      scale: size,
    };
  });
}

const FOLDER = 'res/icon/card/group';
export const groupPicture = (id: number) => `${FOLDER}/${id}.jpg`;
export const groupTitle = (id: number) => `${FOLDER}/title/${id}.png`;
