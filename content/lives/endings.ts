/**
 * The endings of the life story, in the order in which the game tries them. A life has six points, and no more than
 * four of one kind: the most frequent kind decides what the girl becomes, and the second one decides how.
 */
import type { ToneName } from '../kit/theme/color';

interface Ending {
  readonly title: string;
  /** The colour of its card. */
  readonly tone: ToneName;
  /** The fewest and the most points for music, wisdom and kindness. */
  readonly music: Range;
  readonly wisdom: Range;
  readonly kindness: Range;
  /** Diamonds for reaching it the first time. */
  readonly reward: number;
}
type Range = readonly [least: number, most: number];
const any: Range = [0, 6];
const most: Range = [4, 6];

export const endings = {
  pianist: { title: '钢琴演奏家', tone: 'rose', music: most, wisdom: any, kindness: any, reward: 80 },
  astronomer: { title: '天文学家', tone: 'sky', music: any, wisdom: most, kindness: any, reward: 80 },
  shelter: { title: '动物乐园园长', tone: 'gold', music: any, wisdom: any, kindness: most, reward: 80 },
  traveller: { title: '环球旅行家', tone: 'lilac', music: [2, 2], wisdom: [2, 2], kindness: [2, 2], reward: 60 },
  // The fifth one is also for a life without any points.
  singer: { title: '森林歌唱家', tone: 'mint', music: [2, 3], wisdom: [0, 1], kindness: [2, 3], reward: 40 },
  composer: { title: '作曲家', tone: 'lilac', music: [3, 3], wisdom: [2, 3], kindness: [0, 1], reward: 50 },
  teacher: { title: '音乐老师', tone: 'sky', music: [2, 2], wisdom: [3, 3], kindness: [1, 1], reward: 50 },
  doctor: { title: '小动物医生', tone: 'sky', music: [0, 1], wisdom: [3, 3], kindness: [2, 3], reward: 50 },
  baker: { title: '甜品大师', tone: 'peach', music: [1, 1], wisdom: [2, 2], kindness: [3, 3], reward: 50 },
} as const satisfies Record<string, Ending>;
export type EndingName = keyof typeof endings;

export const endingPicture = (name: EndingName) => `res/ui/zhenzhen_life/ending/${name}.png`;
