/** The shapes go home after the lesson. What matters is the window of a house, not its colour. */
import { heart, star } from '../../art/motifs';
import { contour, disc } from '../../art/svg';
import { opens, reveals, sound } from '../deeds';
import { lesson } from '../places';
import { puzzle, sort } from '../recipes';
import { inside, thing } from '../scene';

const chalk = contour('#fff', 9, { opacity: 0.9 });

export default puzzle(
  {
    name: '形状回家',
    task: '送形状宝宝回自己的小屋！',
    theme: 'candy',
    backdrop: lesson(
      'peach',
      star(-110, 0, 90, chalk) + heart(0, 4, 88, chalk) + disc(110, 0, 40, { ...chalk, 'stroke-width': 8 }),
    ),
    ground: 420,
  },
  {
    hearts: thing('heartHome', [96, 640], { theme: 'sea' }),
    stars: thing('starHome', [278, 660], { theme: 'berry' }),
    rounds: thing('roundHome', [460, 640], { theme: 'meadow' }),
    star1: thing('starChild', [75, 770], { size: 1.4, theme: 'sea' }),
    round1: thing('roundChild', [210, 760], { size: 1.4, theme: 'berry' }),
    heart1: thing('heartChild', [345, 770], { size: 1.4, theme: 'meadow' }),
    round2: thing('roundChild', [480, 760], { size: 1.4, theme: 'sun' }),
    heart2: thing('heartChild', [150, 885], { size: 1.4, theme: 'moon' }),
    parcel: thing('present', [278, 893], {
      theme: 'moon',
      size: 0.85,
      tap: [opens, sound('zlvsd_11'), reveals('thankYouCard')],
    }),
    thankYouCard: thing('letter', inside('parcel', 'inside'), { isUnseen: true, offers: '71', tipAt: [14, -16] }),
    star2: thing('starChild', [410, 885], { size: 1.4, theme: 'candy' }),
  },
  sort({ hearts: ['heart1', 'heart2'], stars: ['star1', 'star2'], rounds: ['round1', 'round2'] }),
);
