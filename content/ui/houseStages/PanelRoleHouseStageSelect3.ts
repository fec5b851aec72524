/** The class stages, with an energy of their own. */
import { box, group, image, label, list, middle, pressable, redDot, root } from '../../kit';
import { head } from './selectPage';
import { board, sign } from './window';

const CELL = [176, 214] as const;

export default root([
  board(),
  image(sign('pupils'), { width: 448, height: 160, right: 4, bottom: -8 }),
  list('listStage', 3 * CELL[0], 840, { cell: CELL, columns: 3, centerX: 0, top: 156, bottom: 0 }),
  ...head('课堂解谜'),
  group({ centerX: 0, top: 104 }, [
    label('（教师节限定）', 'caption', 200, { x: -210, y: 4, height: 34 }),
    label('次日恢复3点', 'caption', 160, { x: 30, y: 4, height: 34 }),
  ]),
  group({ left: 0, bottom: 0 }, [
    pressable(
      box({ name: 'buttonTitle', width: 96, height: 104, x: 66, y: -70, ...middle }, [
        image(sign('title'), { x: 4, width: 88, height: 88 }),
        label('称号', 'caption', 96, { y: 74, height: 28 }),
        redDot(84, 12),
      ]),
      1.12,
    ),
  ]),
]);
