/** A filling, a flavour or a shape in the list of the rice dumplings. */
import { box, hidden, panel, sprite } from '../../kit';

const CARD = { width: 164, height: 140, x: 6, y: 6 };

export default box({ width: 176, height: 152 }, [
  panel('card', { name: 'spriteBg', ...CARD }),
  hidden(panel('card_on', { name: 'spriteClick', ...CARD })),
  sprite(142, 142, { name: 'spriteIcon', x: 17, y: 3 }),
]);
