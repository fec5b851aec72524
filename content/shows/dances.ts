/** The pictures of the dances in the new-year show. */
import type { BallDance } from '../models/clips/friends/ballDances';

/** Names of the icon set. */
export const DANCE_ICONS: Readonly<Record<BallDance, string>> = {
  waltz: 'rose',
  turns: 'ballet-shoes',
  swing: 'musical-notes',
  hops: 'rabbit-face',
  stars: 'glowing-star',
  butterfly: 'butterfly',
  hearts: 'two-hearts',
  fireworks: 'fireworks',
};
export const danceIcon = (dance: string) => `res/icon/ball/${dance}.png`;
