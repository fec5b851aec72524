/**
 * The dances for one dancer. Each has its cell on the pad, which the list of dances shows, and sometimes comes from a
 * neighbouring cell.
 */
import { type SoloName, soloClips } from '../models/clips/dances/solos';

/** The cells with the game's numbers, for its tips. */
const CELLS = {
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
export type Cell = keyof typeof CELLS;

/** The backdrops of the dances' pictures. */
export const moods = {
  water: ['#d9f4ff', '#8fd0ff', '#6f9df5'],
  rose: ['#ffe3ef', '#ffaccf', '#ee7bb4'],
  night: ['#cfc2ff', '#9a86ec', '#6a55c4'],
  meadow: ['#e6fbd8', '#a4e6b8', '#5cc6a0'],
  sun: ['#fff7cf', '#ffd98a', '#ffad72'],
} as const;
export type Mood = keyof typeof moods;

interface SoloDance {
  readonly name: string;
  readonly clip: SoloName;
  /** A name of the icon set. */
  readonly icon: string;
  readonly mood: Mood;
  readonly star: 1 | 2 | 3 | 4 | 5;
  readonly cell: Cell;
  readonly alsoIn: Cell;
}

/** In the order of the list, the newest first. */
export const soloDances: readonly SoloDance[] = [
  { name: '水之礼', clip: 'water', icon: 'water-wave', mood: 'water', star: 5, cell: 5, alsoIn: 8 },
  { name: '娇薇舞', clip: 'mirror', icon: 'mirror', mood: 'rose', star: 5, cell: 2, alsoIn: 5 },
  { name: '小天鹅', clip: 'swan', icon: 'swan', mood: 'water', star: 4, cell: 1, alsoIn: 4 },
  { name: '摘星星', clip: 'stars', icon: 'glowing-star', mood: 'night', star: 3, cell: 3, alsoIn: 2 },
  { name: '蝴蝶花园', clip: 'butterfly', icon: 'butterfly', mood: 'meadow', star: 4, cell: 4, alsoIn: 7 },
  { name: '彩虹桥', clip: 'rainbow', icon: 'rainbow', mood: 'sun', star: 2, cell: 6, alsoIn: 9 },
  { name: '小兔跳跳', clip: 'rabbit', icon: 'rabbit-face', mood: 'meadow', star: 1, cell: 7, alsoIn: 1 },
  { name: '花瓣雨', clip: 'petals', icon: 'cherry-blossom', mood: 'rose', star: 3, cell: 8, alsoIn: 6 },
  { name: '公主圆舞曲', clip: 'waltz', icon: 'crown', mood: 'night', star: 4, cell: 9, alsoIn: 3 },
  { name: '爱心恰恰', clip: 'hearts', icon: 'two-hearts', mood: 'rose', star: 3, cell: 6, alsoIn: 5 },
  { name: '发条娃娃', clip: 'clockwork', icon: 'teddy-bear', mood: 'sun', star: 2, cell: 4, alsoIn: 8 },
  { name: '闪亮偶像', clip: 'idol', icon: 'microphone', mood: 'night', star: 3, cell: 8, alsoIn: 2 },
];

export const dancePicture = ({ clip }: SoloDance) => `res/icon/dance/${clip}.png`;
export const moodPicture = (mood: Mood) => `res/ui/pnl_dance/mood_${mood}.png`;
/** The id of a dance is that of its clip. */
export const idOfDance = ({ clip }: SoloDance) => soloClips(clip).body;
export const wordsOfCell = (cell: Cell) => CELLS[cell];
export const dancesIn = (cell: number) => soloDances.filter((dance) => dance.cell === cell || dance.alsoIn === cell);
