/** A star sign in the book. A player who has asked it often enough is its expert. */
import { box, hidden, image, kit, plate, pressable, sprite } from '../../kit';

const ICON = 134;

export default box({ width: 172, height: 186 }, [
  pressable(
    box({ name: 'btnClick', width: 168, height: 182, x: 86, y: 93 }, [
      hidden(image(kit('card_ring'), { name: 'spriteClick', width: 168, height: 182 })),
      sprite(ICON, ICON, { name: 'spriteIcon', x: (168 - ICON) / 2, y: 6 }),
      plate('pill', '', 152, 38, { x: 8, y: 140, textName: 'labelNamePregrass', fontSize: 21 }),
      hidden(image('res/ui/pnl_constellation/expert.png', { name: 'spriteDrBg', x: 112, y: 2 })),
    ]),
    1.06,
  ),
]);
