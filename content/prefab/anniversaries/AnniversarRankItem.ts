/** A character from fourth place on, with her face. Code writes her name in a pale colour. */
import { box, image, label, sprite } from '../../kit';
import { COLUMNS, LINE } from '../../ui/anniversaries/ranking';

const HEAD = 60;

export default box(LINE, [
  image('res/ui/pnl_9s/pnl_tip.png', { width: LINE.width, height: LINE.height - 8 }),
  label('', 'onNight', COLUMNS.rank.width, { name: 'labelRankCount', x: COLUMNS.rank.x, y: 13, height: 40 }),
  sprite(HEAD, HEAD, { name: 'spriteHead', x: COLUMNS.role.x - 8, y: 3 }),
  label('', 'onNight', COLUMNS.role.width - HEAD, {
    name: 'labelRoleName',
    x: COLUMNS.role.x + HEAD - 4,
    y: 13,
    height: 40,
  }),
  label('', 'onNight', COLUMNS.count.width, { name: 'labelCount', x: COLUMNS.count.x, y: 13, height: 40 }),
]);
