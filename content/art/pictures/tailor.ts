/** The tailor's shop: what customers say, and the marks on its buttons. */
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { path } from '../svg';
import { speechBubble } from './stories';

const pathOf = (name: string) => `res/ui/pnl_making_clothes/${name}.png`;

/** A line of stitches between two rows of a list. */
const seam: Picture = {
  path: pathOf('seam'),
  width: 492,
  height: 4,
  draw: () =>
    path('M4,2 H488', {
      stroke: tones.lilac.main,
      'stroke-width': 3,
      'stroke-dasharray': '12 8',
      'stroke-linecap': 'round',
    }),
};

export default [speechBubble(pathOf('bubble')), sticker(pathOf('scissors'), emoji('scissors', { grey: 335 })), seam];
