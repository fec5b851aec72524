/** What the two dialogs about the players' age share: the notice, and the badge above a short one. */
import { asHighAsText, box, hidden, image, label, scroll, type ViewNode } from '../../kit';

const WIDTH = 440;
const BADGE = { width: 104, height: 128 };

export const ageNotice = (height: number, words = ''): ViewNode =>
  box({ width: WIDTH, height }, [
    scroll(
      'scrollView',
      WIDTH,
      height,
      asHighAsText(label(words, 'note', WIDTH, { name: 'descLabel', wordWrap: true, align: 'left' })),
    ),
    hidden(image('res/ui/pnl_loading/tip_age.png', { name: 'badge', ...BADGE, x: (WIDTH - BADGE.width) / 2 })),
  ]);
