/** The marks on a button that helps with a quest: at most one is shown. Code finds them by these names. */
import { called, hidden, image, type ViewNode } from '../../kit';

const SIZE = 44;
export const questMarks = (x: number, y: number): ViewNode[] =>
  (['fire', 'water', 'key'] as const).map((mark) =>
    called(`${mark}Icon`, hidden(image(`res/ui/pnl_cp_test/mark_${mark}.png`, { x, y, width: SIZE, height: SIZE }))),
  );
