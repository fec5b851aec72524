/** The cards of the trader. */
import { backButton, backdrop, box, button, group, hidden, image, label, list, panel, plate, root } from '../../kit';
import { TRADED } from '../../prefab/cardTrade/CardDealItem';
import { dusk, speech, TABLE, trader } from './trader';

/**
 * The list is 884 - 186 = 698 high, and the well behind it reaches 10 further at both ends. Three
 * columns fill the width exactly, without gaps.
 */
const LIST = { width: 3 * TRADED.width, top: 186, bottom: 884 };

/**
 * The order decides what is in front: nodeCardPos follows dusk, so a card put there stays bright
 * while the list and buttons darken. buttonChange and buttonChangeAd have the same place and size,
 * so only one of them may be visible.
 */
export default root([
  backdrop('res/ui/bg/card_trade.jpg'),
  box({ ...TABLE, centerX: 0, centerY: 0 }, [
    trader,
    image(speech, { x: 222, y: 34, width: 316, height: 72 }),
    label('选出想要的卡牌', 'name', 270, { x: 254, y: 48, height: 42, fontSize: 28 }),
    panel('well', { x: 16, y: LIST.top - 10, width: TABLE.width - 32, height: LIST.bottom - LIST.top + 20 }),
    list('scrollView', LIST.bottom - LIST.top, {
      cell: { width: TRADED.width, height: TRADED.height + TRADED.tip },
      columns: 3,
      x: (TABLE.width - LIST.width) / 2,
      y: LIST.top,
    }),
    plate('pill', '', 220, 36, { x: 44, y: 978, textName: 'labelRemainCount', style: 'note', fontSize: 19 }),
    button('刷新卡池', { name: 'buttonChange', tone: 'mint', x: 154, y: 938, width: 230 }),
    button('刷新卡池', { name: 'buttonChangeAd', sign: 'video', x: 154, y: 938, width: 230 }),
    button('选好了', { name: 'buttonSure', x: 418, y: 952, width: 250, size: 'large' }),
    hidden(dusk),
    group({ name: 'nodeCardPos', x: TABLE.width / 2, y: 460 }),
  ]),
  backButton({ y: 48 }),
]);
