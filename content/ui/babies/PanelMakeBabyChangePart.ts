/** The babies' ornaments: one baby at a time, and what she can wear on her head. */
import { careRoom, chest } from '../../babies/views';
import { group, list, roundButton } from '../../kit';

const CELL = 106;

export default careRoom('选择饰品装扮', [
  group({ name: 'nodeBaby', y: 128 }),
  group({ name: 'nodeBtns' }, [
    roundButton('left', { name: 'buttonLast', x: -226 }),
    roundButton('right', { name: 'buttonNext', x: 226 }),
  ]),
  chest(264, [
    list('listType', 96, 2 * CELL, { cell: { width: 96, height: 84 }, x: 20, y: 22 }),
    list('listPart', 4 * CELL, 2 * CELL, { cell: { width: CELL, height: CELL }, columns: 4, x: 116, y: 22 }),
  ]),
]);
