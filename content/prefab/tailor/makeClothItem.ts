/** A customer in the book of the tailor's shop. */
import { box, button, hidden, icon, image, label, panel, sprite } from '../../kit';

const CARD = { width: 236, height: 220 };

/**
 * The two tips share a line and the two buttons share a place, so code must choose among them. The
 * first tip ends at 110 and leaves room for a button, but the second takes the whole width and
 * would run under one.
 */
export default box({ width: 246, height: 230 }, [
  panel('card_pink', { ...CARD, x: 5, y: 5 }, [
    sprite(112, 112, { name: 'spriteIcon', x: 62, y: 12 }),
    hidden(image(icon('star'), { name: 'spriteVip', x: 164, y: 8, width: 48, height: 48 })),
    label('', 'name', CARD.width - 20, { name: 'labelName', x: 10, y: 124, height: 32, fontSize: 22 }),
    label('未光顾', 'note', 100, { name: 'labelTip', x: 10, y: 172, height: 28 }),
    label('逛店中', 'note', CARD.width - 20, { name: 'labelTip2', x: 10, y: 172, height: 28, color: '#e0558c' }),
    button('光顾', { name: 'buttonAd', size: 'small', tone: 'gold', width: 112, x: 166, y: 186, flag: true }),
    button('去看看', { name: 'buttonGo', size: 'small', width: 112, x: 166, y: 186 }),
  ]),
]);
