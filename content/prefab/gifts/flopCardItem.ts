/** A card that lies face down. Its symbol says whether an ad opens it. */
import { adFlag, box, image, label, middle, panel, sprite } from '../../kit';

const CARD = { width: 136, height: 168 };

export default box({ width: 148, height: 180 }, [
  panel('card_gold', { name: 'btn', ...CARD, x: 74, y: 90, ...middle }, [
    sprite(96, 96, { name: 'spriteitemIcon', x: 20, y: 18 }),
    label('', 'count', CARD.width, { name: 'labelCount', y: 120, height: 34 }),
    image('res/ui/gifts/card_back.png', { name: 'spriteCardMask', ...CARD }),
    adFlag(52, { name: 'spriteAdv', x: 42, y: 58 }),
  ]),
]);
