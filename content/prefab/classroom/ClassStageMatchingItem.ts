/** The board of the matching homework. Lines are drawn under its pictures. */
import { BOARD } from '../../classroom/homework/views';
import { box, called, group, image, kit } from '../../kit';

const side = (name: string, x: number) =>
  [0, 1, 2].map((index) =>
    box({ name: `sprite${name}${index + 1}`, width: BOARD.card, height: BOARD.card, x, y: index * BOARD.step }, [
      called('on', image(kit('card_ring'), { width: BOARD.card, height: BOARD.card })),
    ]),
  );

export default group({}, [
  box({ name: 'nodeBox', width: BOARD.width, height: BOARD.height }, [
    ...side('Left', 0),
    ...side('Right', BOARD.width - BOARD.card),
  ]),
]);
