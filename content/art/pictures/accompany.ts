/** What the screens of the companion games share: the character's bubble, and her face when she is tired. */
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { line } from '../svg';
import { speechBubble } from './stories';

const pathOf = (name: string) => `res/ui/pnl_accompany/${name}.png`;

const dreaming = () => emoji('sleeping-face')() + line('M26,-46 h16 l-16,18 h16', tones.sky.deep, 6);

export default [speechBubble(pathOf('bubble')), sticker(pathOf('tired'), dreaming)];
