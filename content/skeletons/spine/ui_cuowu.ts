/** The mark on a wrong answer: a cross that shakes its head. */
import { disc, line } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { animationOf } from '../keys';
import type { Puppet } from '../puppet';

const SECONDS = 2;
const { rose } = tones;

export default {
  opening: 'wrong',
  make: () => ({
    bones: [{ name: 'mark' }],
    slots: [{ name: 'mark', bone: 'mark' }],
    drawings: {
      mark:
        disc(0, 0, 35, { fill: rose.main, stroke: '#ffffff', 'stroke-width': 6 }) +
        line('M-13,-13 L13,13 M13,-13 L-13,13', '#ffffff', 10),
    },
    animations: [
      animationOf('wrong', SECONDS, (phase) => {
        const time = phase * SECONDS;
        // The smallest of the three wins: it grows from 0 in 0.15 seconds, holds at 1, and shrinks
        // to 0 in the last 0.25. At 1.9 seconds it is 0.4.
        const shown = Math.min(1, time / 0.15, (SECONDS - time) / 0.25);
        // The factor 0.9 - time lets the swing die out, so it ends at 0 without a jump; near 0.213
        // seconds it is about 9.6 degrees.
        const shake = time > 0.15 && time < 0.9 ? 14 * Math.sin((time - 0.15) * 25) * (0.9 - time) : 0;
        return { mark: { rotate: [shake], scale: [shown, shown] } };
      }),
    ],
  }),
} satisfies Puppet;
