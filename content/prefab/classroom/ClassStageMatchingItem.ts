/** The board of the matching homework. Lines are drawn under its pictures. */
import { picture } from '../../classroom/homework/marking';
import { BOARD } from '../../classroom/homework/pairs';
import { box, called, group, image } from '../../kit';

/**
 * The index counts from 0 for the place and from 1 for the name: spriteLeft1 is at y 0 and
 * spriteLeft3 at two steps. The mark "on" reaches 10 beyond the card.
 */
const side = (name: string, x: number) =>
  [0, 1, 2].map((index) =>
    box({ name: `sprite${name}${index + 1}`, width: BOARD.card, height: BOARD.card, x, y: index * BOARD.step }, [
      called('on', image(picture('card_chosen'), { x: -10, y: -10 })),
    ]),
  );

export default group({}, [
  box({ name: 'nodeBox', width: BOARD.width, height: BOARD.height }, [
    ...side('Left', 0),
    ...side('Right', BOARD.width - BOARD.card),
  ]),
]);
