/** A place for a part that a customer asks for. */
import { box, hidden, image, kit, label, sprite } from '../../kit';

const SIZE = 120;
const whole = { width: SIZE, height: SIZE };

/**
 * The icon starts hidden, while the tag and the words are visible. Those two come after the icon
 * and would lie over it if they stayed on.
 */
export default box(whole, [
  image('res/ui/pnl_order/art_07.png', { ...whole, name: 'background' }),
  hidden(sprite(SIZE - 24, SIZE - 24, { name: 'icon', x: 12, y: 10 })),
  sprite(56, 56, { name: 'tag', x: 32, y: 18 }),
  label('请选择', 'name', SIZE - 12, { name: 'labelNo', x: 6, y: 74, height: 38, fontSize: 29 }),
  hidden(image(kit('card_ring'), { ...whole, name: 'spriteSelected' })),
]);
