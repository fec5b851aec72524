/** A character from the fourth place on. Code writes her in a pale colour. */
import { box, image, label } from '../../kit';
import { COLUMNS, LINE } from '../../ui/anniversaries/ranking';

export default box(LINE, [
  image('res/ui/pnl_9s/pnl_tip.png', { width: LINE.width, height: LINE.height - 8 }),
  label('', 'onNight', COLUMNS.rank.width, { name: 'labelRankCount', x: COLUMNS.rank.x, y: 13, height: 40 }),
  label('', 'onNight', COLUMNS.role.width, { name: 'labelRoleName', x: COLUMNS.role.x, y: 13, height: 40 }),
  label('', 'onNight', COLUMNS.count.width, { name: 'labelCount', x: COLUMNS.count.x, y: 13, height: 40 }),
]);
