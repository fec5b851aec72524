/** A student. In the corridor the player can comfort her for an ad. */
import { classmate } from '../../classroom/classmate';
import { adFlag, button, group, middle, panel, pictureBox, tappable } from '../../kit';

/** Two students who sit side by side call at the same time. */
const WORDS = { width: 146, x: 22, y: -212 };

export default classmate(
  [
    group({ name: 'nodeAdvIcon', x: 62, y: -196 }, [
      panel('card_gold', { width: 52, height: 52, x: -26, y: -26 }, [adFlag(36, { x: 8, y: 6 })]),
    ]),
    group({ name: 'nodeAdv' }, [
      button('安慰', { name: 'buttonAdv', tone: 'gold', size: 'small', width: 130, y: 34, flag: true }),
      tappable(pictureBox(150, 250, { name: 'buttonAdvFull', y: -95, ...middle })),
    ]),
  ],
  WORDS,
);
