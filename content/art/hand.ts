/** The hand that shows where to tap: in effects, in the tutorial and in its bubble. */
import { tones } from '../kit/theme/color';
import { bow, edged } from './motifs';
import { down, group, line, path } from './svg';

const { pink } = tones;

/** The tip of the finger in the hand's box of 100, counted from its middle. */
export const FINGER_TIP = { x: -32, y: -40 };

/** A white glove with a bow, around 0, 0. */
export function hand(): string {
  const shape =
    'M-32,-46 C-24,-50 -17,-45 -14,-37 L-2,-8 C2,-16 12,-17 17,-10 C23,-15 32,-12 34,-4 C41,-6 47,0 47,8 C48,26 42,38 28,44 L2,50 C-12,47 -28,38 -44,24 C-50,17 -44,8 -35,11 L-12,19 L-38,-32 C-41,-38 -38,-44 -32,-46Z';
  const outline = edged(pink, 3.5);
  return group(
    { transform: 'scale(.92)' },
    path(shape, { fill: '#fff', stroke: '#fff', 'stroke-width': 11, 'stroke-linejoin': 'round' }),
    path(shape, { fill: down('#ffffff', '#fff6fb', '#ffdcec'), ...outline }),
    line('M-2,-8 L4,6 M17,-10 L20,3 M34,-4 L33,7', pink.line, 3.5),
    bow(14, 33, 34, pink, -18),
  );
}
