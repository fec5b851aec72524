import { BOARD, handIn, sheet, studentStage, tip } from '../../classroom/homework/views';
import { group } from '../../kit';

export default studentStage(
  tip('', 430, { labelName: 'labelTip' }),
  [sheet(BOARD.height + 56, -282), group({ name: 'nodeTests', x: -BOARD.width / 2, y: -256 })],
  [handIn],
);
