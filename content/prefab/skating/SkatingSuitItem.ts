/*
 * A suit on a card, with hidden marks for "selected" and "new" and a pill for unlocking it by an
 * ad. The selected frame comes before the picture, so it never covers the suit.
 */
import { adPill, box, hidden, image, label, panel, sprite } from '../../kit';

export default box({ width: 132, height: 160 }, [
  panel('card', { name: 'spriteBg', width: 124, height: 152, x: 4, y: 4 }, [
    hidden(panel('card_on', { name: 'spriteSelect', width: 124, height: 152 })),
    sprite(96, 96, { name: 'spriteIcon', x: 14, y: 10 }),
    label('', 'note', 116, { name: 'labelName', x: 4, y: 112, height: 28 }),
    hidden(image('res/ui/pnl_fashion_show3/new.png', { name: 'spriteNew', x: 72, y: 2, width: 50, height: 30 })),
    adPill('nodeAd', '解锁', 10, 76, 'spriteAdFlag'),
  ]),
]);
