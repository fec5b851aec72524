/** A wreath of small treasures around the fairy on the curtain. It bursts open, or rises from the ground and closes. */
import type { AnimationEntry, BoneKeys, SkeletonFile } from '../../../src/platform/skeleton/skeletonFile';
import { TURN } from '../../models/shape/numbers';

const PICTURES = ['flower', 'heart', 'star', 'bow'];
const COUNT = 12;
/** The wreath is taller than wide, like the fairy. */
const RADIUS = { x: 232, y: 320 };
const SECONDS = 2.5;

const pieces = Array.from({ length: COUNT }, (_, index) => {
  const angle = ((index + 0.5) / COUNT) * TURN;
  const place = { x: Math.round(RADIUS.x * Math.sin(angle)), y: Math.round(-RADIUS.y * Math.cos(angle)) };
  return { name: `piece${index}`, picture: PICTURES[index % PICTURES.length], index, ...place };
});

/** Each piece moves by itself; at the end of its way it swings a little further. */
const animation = (name: string, wayOf: (piece: (typeof pieces)[number]) => BoneKeys): AnimationEntry => ({
  name,
  duration: SECONDS,
  bones: Object.fromEntries(pieces.map((piece) => [piece.name, wayOf(piece)])),
});
const swing = (start: number, index: number): BoneKeys['rotate'] => {
  const side = index % 2 ? 12 : -12;
  return [
    [start, -10 * side, 'out'],
    [start + 0.6, side, 'smooth'],
    [SECONDS - 0.5, -side, 'smooth'],
    [SECONDS, 0],
  ];
};

export default {
  format: 'skeleton-1',
  bones: [{ name: 'middle', y: -100 }, ...pieces.map(({ name, x, y }) => ({ name, parent: 'middle', x, y }))],
  slots: pieces.map(({ name }) => ({ name, bone: name })),
  skins: {
    normal: Object.fromEntries(pieces.map(({ name, picture }) => [name, { image: `curtain/${picture}.png` }])),
  },
  animations: [
    animation('idle1', ({ x, y, index }) => ({
      move: [
        [0, -x, -y, 'out'],
        [0.6, 0, 0],
      ],
      scale: [
        [0, 0, 0, 'out'],
        [0.5, 1.25, 1.25, 'smooth'],
        [0.8, 1, 1],
      ],
      rotate: swing(0, index),
    })),
    animation('idle2', ({ index }) => {
      // From the ground up, on both sides; they meet above the fairy.
      const begin = 0.05 + 0.1 * Math.abs(index + 0.5 - COUNT / 2);
      return {
        move: [
          [0, 0, 60],
          [begin, 0, 60, 'out'],
          [begin + 0.4, 0, 0],
        ],
        scale: [
          [0, 0, 0],
          [begin, 0, 0, 'out'],
          [begin + 0.3, 1.25, 1.25, 'smooth'],
          [begin + 0.5, 1, 1],
        ],
        rotate: swing(begin, index),
      };
    }),
  ],
} satisfies SkeletonFile;
