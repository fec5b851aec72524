/** The hand of the one who trades with the player. It comes from above and taps with its finger. */
import { FINGER_TIP, hand } from '../../art/hand';
import { at } from '../../art/svg';
import type { Puppet } from '../puppet';

const SIZE = 1.05;
/** The hand is drawn so that it points up to the left; turned by this many degrees it points down. */
const TURN = -141;
/** Where the tip of the finger rests: on the button, above which the figure is placed. */
const TIP = 32;
const REACH = Math.hypot(FINGER_TIP.x, FINGER_TIP.y) * SIZE;
const TAP = 0.7;

export default {
  opening: 'tap',
  make: () => ({
    bones: [{ name: 'hand', y: TIP - REACH }],
    slots: [{ name: 'hand', bone: 'hand' }],
    drawings: { hand: at(0, 0, SIZE, TURN, hand()) },
    animations: [
      {
        name: 'tap',
        duration: TAP,
        bones: {
          hand: {
            move: [
              [0, 0, 0, 'in'],
              [0.12, 0, 8, 'out'],
              [0.4, 0, -6, 'smooth'],
              [TAP, 0, 0],
            ],
            scale: [
              [0, 1, 1, 'in'],
              [0.12, 1.05, 0.93, 'out'],
              [0.4, 1, 1],
            ],
          },
        },
      },
    ],
  }),
} satisfies Puppet;
