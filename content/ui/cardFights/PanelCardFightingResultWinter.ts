/** The result of a winter stage. The two pieces of the card are beside it. */
import { backButton, cardFace, make, middle, root } from '../../kit';
import { ok, resultPages, unlock } from './results';
import { cardRing } from './ring';

const PIECE = 120;
const piece = (name: string, x: number) => make('Image', { name, width: PIECE, height: PIECE, ...middle, x, y: 156 });

export default root([
  cardRing(),
  resultPages({
    speaks: -140,
    won: [
      make('Image', {
        name: 'spriteLine',
        skin: 'res/ui/pnl_card_fighting/line.png',
        width: 420,
        height: 20,
        ...middle,
        y: 156,
      }),
      piece('spriteFragment1', -196),
      piece('spriteFragment2', 196),
      cardFace({ name: 'boxRewardCard', width: 176, x: -88, y: 28 }),
      unlock('获得碎片', 316, 'labelunlockDesc'),
      ok(358),
    ],
  }),
  backButton(),
]);
