/** A suit of the nail shop on its hand, and below it the parts that belong to it. */
import {
  atEdge,
  backButton,
  button,
  currencyPlace,
  group,
  list,
  middle,
  panel,
  progress,
  ribbon,
  root,
} from '../../kit';
import { table } from './tools';

const CARD = { width: 440, height: 440 };
/** The panel is wider than the screen and continues below it. */
const SHELF = { width: 860, height: 440 };
const SHELF_TOP = -312;
const CELL = { width: 134, height: 142 };
const COLUMNS = 4;
const LIST_WIDTH = CELL.width * COLUMNS;

export default root([
  table,
  group({ centerX: 0, centerY: -110 }, [
    panel('dialog', { name: 'imageBg', ...CARD, ...middle, y: -60 }, [
      group({ name: 'nodeAvatar', x: CARD.width / 2, y: 200 }),
    ]),
    ribbon('套装', { textName: 'labelSuitName', y: -318, width: 340 }),
    progress(230, 'pink', { name: 'barMask', countName: 'barValue', x: -210, y: 186, height: 34 }),
    button('*10', {
      name: 'buttonAward',
      tone: 'gold',
      width: 176,
      cost: 'diamond',
      costName: 'awardIcon',
      textName: 'awardCount',
      x: 126,
      y: 203,
    }),
  ]),
  atEdge('nodeBottomCenter', { centerX: 0, bottom: 0 }, [
    panel('dialog', { ...SHELF, centerX: 0, y: SHELF_TOP }),
    list('scrollView', -SHELF_TOP - 18, {
      cell: CELL,
      columns: COLUMNS,
      isSpread: true,
      x: -LIST_WIDTH / 2,
      y: SHELF_TOP + 18,
    }),
  ]),
  currencyPlace(),
  backButton({ x: 43, y: 52, slider: 'topLeftNode' }),
]);
