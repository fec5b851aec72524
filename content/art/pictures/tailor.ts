/** The tailor's shop: what customers say, and the marks on its buttons. */
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { line } from '../svg';
import { framed, girl } from './chips';
import { speechBubble } from './stories';

const pathOf = (name: string) => `res/ui/pnl_making_clothes/${name}.png`;

/** A line of stitches between two rows of a list. */
const seam: Picture = {
  path: pathOf('seam'),
  width: 492,
  height: 4,
  draw: () => line('M4,2 H488', tones.lilac.main, 3, { 'stroke-dasharray': '12 8' }),
};

/** A chip of the character who can be won through the shop. */
const DANCER = 3;
const dancerChip = framed('res/icon_chip/icon_rq.png', 'mint', girl(DANCER));

export default [
  sticker('res/icon_chip/icon_pyq.png', own('bird', 'gold', 'peach')),
  dancerChip,
  speechBubble(pathOf('bubble')),
  sticker(pathOf('scissors'), emoji('scissors', { grey: 335 })),
  seam,
];
