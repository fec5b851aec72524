/** The yearbook: all students of the school, two per row. */
import { label, list, paper, ribbon, row } from '../../kit';

/**
 * The left number is aligned right and the right one left, so both stay close to the slash however
 * many digits they have.
 */
const count = (name: string, align: 'left' | 'right') => label('', 'body', 44, { name, fontSize: 24, align });

/**
 * Two cells of 246 from x 26 end at 518, inside the 540 of the paper.
 */
export default paper({ width: 540, height: 840, close: 'buttonClose' }, [
  ribbon('同学录', { y: -30, width: 280 }),
  row({ gap: 2, x: 212, y: 56 }, [
    count('labelLeft', 'right'),
    label('/', 'body', 20, { fontSize: 24 }),
    count('labelRight', 'left'),
  ]),
  list('scrollView', 706, { cell: { width: 246, height: 262 }, columns: 2, x: 26, y: 100 }),
]);
