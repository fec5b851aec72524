/** The detectives' puzzle stages: their board, and the signs of their lists. */

import { tones } from '../../kit/theme/color';
import { screen } from '../../kit/theme/metrics';
import { drawn } from '../items/drawn';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { memoBoard, specialCase } from '../scenes/memoBoard';

const sign = (name: string) => `res/ui/house_stage/${name}.png`;

export default [
  { path: 'res/ui/bg/detective_bg.jpg', width: screen.maxWidth, height: screen.maxHeight, draw: memoBoard },
  sticker(sign('hint'), emoji('light-bulb')),
  sticker(sign('energy'), emoji('high-voltage'), 64),
  sticker(sign('pin'), emoji('round-pushpin', { turn: -20 }), 48),
  sticker(sign('case'), emoji('magnifying-glass-tilted-left', { grey: 335 })),
  sticker(sign('solved'), () => drawn.star(tones.gold), 64, emoji('check-mark-button')),
  { path: sign('special'), width: 532, height: 300, draw: specialCase },
] satisfies Picture[];
