/** The trader behind her table, with whom both screens of a trade start. */
import { box, image, kit, plate, screen, sprite, type ViewNode } from '../../kit';

/** Both screens are drawn in the size of the smallest screen, in the middle of a larger one. */
export const TABLE = { width: screen.width, height: screen.height };

export const trader: ViewNode = box({ name: 'nodeHead', width: 124, height: 150, x: 88, y: 10 }, [
  image('res/ui/pnl_card_pvp/lens.png', { width: 124, height: 124 }),
  sprite(100, 100, { name: 'spriteHead', x: 12, y: 12 }),
  plate('pill', '', 124, 36, { y: 112, textName: 'labelName', fontSize: 20 }),
]);

export const speech = 'res/ui/pnl_card_deal_operation/bubble.png';
/** Fills the whole canvas behind a card that is shown. */
export const dusk = image(kit('dusk'), { name: 'spriteMask', left: -120, right: -120, top: -130, bottom: -130 });
