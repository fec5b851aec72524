/** The mark around a right answer: a ring that is drawn around it, with a tick. */
import { disc, line, moved } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { animationOf } from '../keys';
import type { Puppet } from '../puppet';

const SECONDS = 3;
const { mint } = tones;

const ring = (color: string, width: number) =>
  line('M-6,-53 C40,-56 62,-30 60,0 C58,34 32,54 -2,53 C-38,52 -61,30 -60,-2 C-59,-34 -34,-54 6,-50', color, width);

/** It pops up, and then stands still. */
const size = (time: number) => (time < 0.2 ? 0.4 + 3.6 * time : 1 + 0.12 * Math.max(0, 1 - (time - 0.2) / 0.15));

export default {
  opening: 'right',
  make: () => ({
    bones: [{ name: 'mark' }],
    slots: [{ name: 'mark', bone: 'mark' }],
    drawings: {
      mark:
        ring('#ffffff', 13) +
        ring(mint.deep, 7) +
        disc(44, 38, 23, { fill: mint.deep, stroke: '#ffffff', 'stroke-width': 5 }) +
        moved(44, 38, line('M-11,0 L-3,9 L12,-9', '#ffffff', 7)),
    },
    animations: [
      animationOf('right', SECONDS, (phase) => {
        const scale = size(phase * SECONDS);
        return { mark: { scale: [scale, scale] } };
      }),
    ],
  }),
} satisfies Puppet;
