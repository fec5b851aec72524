/** The babies' ornaments: one baby at a time, and what she can wear on her head. */
import { careRoom, chest } from '../../babies/views';
import { group, list, roundButton, sizeOf } from '../../kit';
import partItem from '../../prefab/babies/MakeBabyPartItem';
import typeItem from '../../prefab/babies/MakeBabyPartTypeItem';

const TYPE = sizeOf(typeItem);
const PART = sizeOf(partItem);

export default careRoom('选择饰品装扮', [
  group({ name: 'nodeBaby', y: 128 }),
  group({ name: 'nodeBtns' }, [
    roundButton('left', { name: 'buttonLast', x: -226 }),
    roundButton('right', { name: 'buttonNext', x: 226 }),
  ]),
  chest(264, [
    list('listType', 2 * PART.height, { cell: TYPE, x: 20, y: 22 }),
    list('listPart', 2 * PART.height, { cell: PART, columns: 4, x: 116, y: 22 }),
  ]),
]);
