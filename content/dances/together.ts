/** The dances of dance-with-me, by the cells of the pad that call them. */
import type { TogetherDance } from '../models/clips/friends/togetherDances';
import { namesOf } from '../pipeline/namesOf';
import type { Cell, Mood } from './dances';

interface TogetherInfo {
  readonly name: string;
  /** A name of the icon set. */
  readonly icon: string;
  readonly stars: 1 | 2 | 3 | 4 | 5;
  readonly cell: Cell;
  /** The backdrop of its picture. */
  readonly mood: Mood;
  /** Whether the dance came with the new-year edition. */
  readonly isNew?: true;
}

export const together: Readonly<Record<TogetherDance, TogetherInfo>> = {
  waltz: { name: '星月圆舞曲', icon: 'rose', stars: 4, cell: 5, mood: 'night' },
  minuet: { name: '公主小步舞', icon: 'crown', stars: 3, cell: 1, mood: 'rose' },
  whirl: { name: '旋风转转舞', icon: 'cyclone', stars: 3, cell: 3, mood: 'water' },
  clapping: { name: '拍拍手舞', icon: 'clapping-hands', stars: 1, cell: 2, mood: 'sun' },
  parasol: { name: '花伞回旋舞', icon: 'closed-umbrella', stars: 4, cell: 7, mood: 'rose' },
  rabbits: { name: '双兔蹦蹦舞', icon: 'rabbit-face', stars: 2, cell: 8, mood: 'meadow' },
  swans: { name: '天鹅双飞舞', icon: 'swan', stars: 3, cell: 4, mood: 'water', isNew: true },
  tango: { name: '猫步探戈', icon: 'black-cat', stars: 5, cell: 6, mood: 'rose', isNew: true },
  fireworks: { name: '烟花贺岁舞', icon: 'fireworks', stars: 5, cell: 9, mood: 'night', isNew: true },
};
export const togetherNames = namesOf(together);

export const togetherIcon = (name: TogetherDance) => `res/icon/together/${name}.png`;
