/** The gift that the player must catch, and the back of the cards with prizes. */

import { tones } from '../../kit/theme/color';
import { inGrid } from '../arranged';
import { frost } from '../frost';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { rimmed, star } from '../motifs';
import type { Picture } from '../picture';
import { box, contour, group } from '../svg';

const { lilac, gold } = tones;
const CARD = { width: 240, height: 296 };
const gift = emoji('wrapped-gift');

/** The gift before it has filled with colour. */
const paleGift = () => group({ filter: frost() }, gift());

const cardBack = () =>
  box(4, 4, 232, 288, 26, rimmed(lilac, 4)) +
  box(18, 18, 204, 260, 18, contour('#fff', 4, { opacity: 0.7 })) +
  inGrid(60, 60, 120, 88, 2, 3, (x, y) => star(x, y, 26, { fill: gold.main })) +
  star(120, 148, 90, { fill: gold.main });

export default [
  sticker('res/ui/gifts/gift.png', gift, 300),
  sticker('res/ui/gifts/gift_pale.png', paleGift, 300),
  { path: 'res/ui/gifts/card_back.png', ...CARD, draw: cardBack },
] satisfies Picture[];
