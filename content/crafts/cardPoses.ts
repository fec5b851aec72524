/** The poses for greeting cards: each with a suit in whose picture the doll has this pose. */
import type { postures } from '../art/poses';

interface CardPose {
  readonly name: keyof typeof postures;
  readonly suit: number;
  readonly isForAd?: true;
}
export const cardPoses: readonly CardPose[] = [
  { name: 'cheers', suit: 3 },
  { name: 'cheeks', suit: 9, isForAd: true },
  { name: 'curtsy', suit: 1 },
  { name: 'leaps', suit: 10, isForAd: true },
  { name: 'waves', suit: 7 },
  { name: 'dreams', suit: 2, isForAd: true },
  { name: 'proud', suit: 25 },
  { name: 'invites', suit: 15 },
];
export const poseClip = (name: string) => `card_pose-${name}`;
