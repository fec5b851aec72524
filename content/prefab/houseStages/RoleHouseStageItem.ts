/** A normal stage: a photograph on the board, with its name. */
import { box, label, middle, middleRow, panel, place } from '../../kit';
import { photo } from '../../ui/houseStages/energy';
import { stageMarks } from './stageMarks';

/**
 * The marks are given by their bottom right corner: with 146, 142 and a size of 48 they start at
 * 98, 94. They come last, so they lie over the photograph and the top edge of the name's plate.
 */
export default box({ width: 160, height: 190 }, [
  box({ name: 'nodeAll', width: 152, height: 176, x: 80, y: 92, ...middle }, [
    place(7, 4, photo(124)),
    panel('pill', { y: 138, width: 152, height: 36 }),
    middleRow({ name: 'layoutName', gap: 0, x: 76, y: 139 }, [
      label('', 'name', 140, { name: 'labelName', height: 32, fontSize: 18 }),
    ]),
    ...stageMarks(146, 142, 48),
  ]),
]);
