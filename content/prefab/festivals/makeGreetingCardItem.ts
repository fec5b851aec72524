/** A pose or a frame for the greeting card. */
import { adFlag, box, hidden, label, middle, panel, row, sprite } from '../../kit';

const CARD = { width: 134, height: 168 };

export default box({ width: 146, height: 182 }, [
  panel('card', { name: 'spriteClick', ...CARD, x: 73, y: 91, ...middle }, [
    hidden(panel('card_on', { name: 'spriteActive', ...CARD })),
    sprite(118, 148, { name: 'spriteAnim', x: 8, y: 9 }),
    hidden(sprite(116, 148, { name: 'spriteFrame', x: 9, y: 9 })),
    hidden(
      panel('pill', { name: 'nodeAd', width: 110, height: 36, x: 12, y: 126 }, [
        row({ x: 11, y: 3, gap: 4 }, [adFlag(28), label('免费', 'name', 52, { fontSize: 21, height: 30 })]),
      ]),
    ),
  ]),
]);
