/** The detectives' puzzle stages: their board, and the signs of their lists. */
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { sticker } from '../items/sticker';
import { FULL_SCREEN, type Picture } from '../picture';
import { caseDoor, DOOR, plainDoor } from '../scenes/detectives';
import { memoBoard, specialCase } from '../scenes/memoBoard';

const sign = (name: string) => `res/ui/house_stage/${name}.png`;

export default [
  { path: 'res/ui/bg/detective_bg.jpg', ...FULL_SCREEN, draw: memoBoard },
  sticker(sign('hint'), emoji('light-bulb')),
  sticker(sign('energy'), emoji('high-voltage'), 64),
  sticker(sign('pin'), emoji('round-pushpin', { turn: -20 }), 48),
  sticker(sign('case'), emoji('magnifying-glass-tilted-left', { grey: 335 })),
  sticker(sign('solved'), own('star', 'gold'), 64, emoji('check-mark-button')),
  sticker(sign('egg'), emoji('egg'), 96, own('star', 'gold')),
  sticker(sign('unknown'), emoji('red-question-mark')),
  sticker(sign('title'), emoji('graduation-cap', { grey: 262 })),
  { path: sign('hall_houses'), ...DOOR, draw: plainDoor },
  { path: sign('hall_cases'), ...DOOR, draw: caseDoor },
  { path: sign('special'), width: 532, height: 300, draw: specialCase },
] satisfies Picture[];
