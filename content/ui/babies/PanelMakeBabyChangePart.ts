/** The babies' ornaments: one baby at a time, and what she can wear on her head. */
import { careRoom, chest } from '../../babies/views';
import { group, list, roundButton } from '../../kit';

const CELL = 116;

export default careRoom('选择饰品装扮', [
  group({ name: 'nodeBaby', y: 128 }),
  group({ name: 'nodeBtns', y: 0 }, [
    roundButton('left', { name: 'buttonLast', x: -226 }),
    roundButton('right', { name: 'buttonNext', x: 226 }),
  ]),
  list('listType', 384, 84, { cell: [96, 84], vertical: false, x: -256, y: 168 }),
  chest(238, 264, [list('listPart', 4 * CELL, 2 * CELL - 14, { cell: [CELL, CELL], columns: 4, x: 48, y: 24 })]),
]);
