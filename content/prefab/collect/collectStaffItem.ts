/** A staff in the row below the doll. The one that she holds has a bright frame. */
import { hidden, panel, sprite } from '../../kit';

const SIZE = 124;

export default panel('card', { width: SIZE, height: SIZE }, [
  hidden(panel('card_on', { name: 'spriteFocus', width: SIZE, height: SIZE })),
  sprite(SIZE - 20, SIZE - 20, { name: 'spriteIcon', x: 10, y: 8 }),
]);
