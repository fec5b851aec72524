/** A card for the line-up, with the power that it would add. */
import { adFlag, box, called, cardFace, cardHeight, group, hidden, image, label, panel } from '../../kit';

/** A cell of the list. The ornaments of a card need some room. */
const CELL = { width: 166, height: 288 };
const WIDTH = 146;
const HEIGHT = cardHeight(WIDTH);
const arrow = (name: string, picture: string) =>
  hidden(image(`res/ui/pnl_card_fighting/${picture}.png`, { name, x: 62, y: 5, width: 26, height: 26 }));

export default box(CELL, [
  box({ name: 'btnClick', ...CELL }, [
    cardFace({ name: 'boxCard', width: WIDTH, x: 10, y: 16 }),
    panel('pill', { name: 'layoutPowerChange', x: 10, y: HEIGHT + 22, width: WIDTH, height: 38 }, [
      label('仙力', 'name', 52, { x: 10, y: 4, height: 28, fontSize: 19 }),
      arrow('spritePowerUp', 'stronger'),
      arrow('spritePowerDown', 'weaker'),
      label('0', 'count', 52, { name: 'labelPowerDeltaValue', x: 88, y: 4, fontSize: 20 }),
    ]),
    hidden(
      group({ name: 'nodeAd' }, [
        panel('card_gold', { x: 34, y: 92, width: 98, height: 48 }),
        adFlag(34, { x: 42, y: 98 }),
        called('trial', label('试用', 'name', 50, { x: 76, y: 98, height: 34, fontSize: 20 })),
      ]),
    ),
  ]),
]);
