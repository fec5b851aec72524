/** A rocking horse in pieces. */
import { assemble, puzzle } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

/**
 * Fits three loose pieces onto one body. In each pair the key is the piece and the value its place
 * on the horse; they are merely spelled alike here. No order is laid down, and the window and the
 * clock are scenery.
 */
export default puzzle(
  {
    name: '拼好小木马',
    task: '头、尾巴和马鞍该装在哪里？',
    theme: 'moon',
    backdrop: room('moon', 'stars'),
    ground: 430,
  },
  {
    window: thing('bayWindow', [120, 330]),
    clock: thing('clockOfOne', [430, 140]),
    horse: thing('horseBody', [278, 650], { size: 1.4 }),
    saddle: thing('horseSaddle', [130, 760], { size: 1.4, theme: 'berry' }),
    head: thing('horseHead', [290, 860], { size: 1.4 }),
    tail: thing('horseTail', [460, 800], { size: 1.4 }),
  },
  assemble('horse', { head: 'head', tail: 'tail', saddle: 'saddle' }),
);
