/** What the screens of the companion games share: the character's bubble, and her face when she is tired. */
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { path } from '../svg';
import { speechBubble } from './stories';

const pathOf = (name: string) => `res/ui/pnl_accompany/${name}.png`;

const dreaming = () =>
  emoji('sleeping-face')() +
  path('M26,-46 h16 l-16,18 h16', {
    fill: 'none',
    stroke: tones.sky.deep,
    'stroke-width': 6,
    'stroke-linejoin': 'round',
    'stroke-linecap': 'round',
  });

export default [speechBubble(pathOf('bubble')), sticker(pathOf('tired'), dreaming)];
