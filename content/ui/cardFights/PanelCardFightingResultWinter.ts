/** The result of a winter stage. The two pieces of the card are beside it. */
import { backButton, cardFace, image, middle, pictureBox, root } from '../../kit';
import { ok, resultPages, unlock } from './results';
import { cardRing, fightPicture } from './ring';

const PIECE = 120;
const piece = (name: string, x: number) => pictureBox(PIECE, PIECE, { name, ...middle, x, y: 156 });

export default root([
  cardRing,
  resultPages([
    image(fightPicture('line'), { name: 'spriteLine', ...middle, y: 156 }),
    piece('spriteFragment1', -196),
    piece('spriteFragment2', 196),
    cardFace({ name: 'boxRewardCard', width: 176, x: -88, y: 28 }),
    unlock('获得碎片', 'labelunlockDesc'),
    ok(358),
  ]),
  backButton(),
]);
