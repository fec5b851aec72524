/** The tab of a kind of ornament. */
import { box, panel, sprite } from '../../kit';

export default box({ width: 96, height: 84 }, [
  panel('card_gold', { width: 88, height: 80, x: 4, y: 2 }, [
    sprite(68, 68, { name: 'spriteIcon', x: 10, y: 4 }),
    sprite(68, 68, { name: 'focus', x: 10, y: 4 }),
  ]),
]);
