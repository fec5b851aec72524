/** The hand of the one who trades with the player. She sits on the left, so it points up to the right, and taps. */
import { FINGER_TIP, hand } from '../../art/hand';
import { at, mirrored } from '../../art/svg';
import type { Puppet } from '../puppet';

const SIZE = 1.1;
/** The tip of its finger rests on the button, above which the figure stands. */
const TIP = 42;
const TAP = 0.7;

export default {
  opening: 'tap',
  make: () => ({
    bones: [{ name: 'hand', x: FINGER_TIP.x * SIZE, y: TIP - FINGER_TIP.y * SIZE }],
    slots: [{ name: 'hand', bone: 'hand' }],
    drawings: { hand: at(0, 0, SIZE, 0, mirrored(hand())) },
    animations: [
      {
        name: 'tap',
        duration: TAP,
        bones: {
          hand: {
            move: [
              [0, 0, 0, 'in'],
              [0.12, 4, -7, 'out'],
              [0.4, -4, 6, 'smooth'],
              [TAP, 0, 0],
            ],
            scale: [
              [0, 1, 1, 'in'],
              [0.12, 0.94, 0.94, 'out'],
              [0.4, 1, 1],
            ],
          },
        },
      },
    ],
  }),
} satisfies Puppet;
