/** The hand in the fairy's bubble, which asks for a tap. The tip of its finger taps on 0, 0. */
import { FINGER_TIP, hand } from '../../art/hand';
import { at, ring } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import type { Puppet } from '../puppet';

const SIZE = 0.9;
const SECONDS = 1;
/** The moment at which the finger touches. */
const TOUCH = 0.3;

export default {
  opening: 'idle',
  make: () => ({
    bones: [{ name: 'ring' }, { name: 'hand' }],
    slots: [
      { name: 'ring', bone: 'ring' },
      { name: 'hand', bone: 'hand' },
    ],
    drawings: {
      ring: ring(0, 0, 22, tones.pink.main, 5),
      hand: at(-FINGER_TIP.x * SIZE, -FINGER_TIP.y * SIZE, SIZE, 0, hand()),
    },
    animations: [
      {
        name: 'idle',
        duration: SECONDS,
        bones: {
          hand: {
            move: [
              [0, 8, 12, 'in'],
              [TOUCH, 0, 0, 'smooth'],
              [SECONDS, 8, 12],
            ],
          },
          ring: {
            scale: [
              [0, 0, 0],
              [TOUCH, 0, 0, 'out'],
              [0.85, 1, 1, 'step'],
              [SECONDS, 0, 0],
            ],
          },
        },
      },
    ],
  }),
} satisfies Puppet;
