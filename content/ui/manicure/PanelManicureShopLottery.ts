/** The lottery of the nail shop: one suit on its hand, and the parts that can be drawn. */
import { button, called, group, hidden, label, middleRow, panel, paper, ribbon, sprite } from '../../kit';

const WIDTH = 520;
const HEIGHT = 740;
const CARD = { width: 360, height: 356 };
const PLACE = 70;
/** The suit of the lottery has no more parts. Code hides the other places. */
const PLACES = 6;

const place = panel('input', { width: PLACE, height: PLACE }, [
  called('icon', sprite(PLACE - 12, PLACE - 12, { x: 6, y: 5 })),
]);

export default paper({ width: WIDTH, height: HEIGHT, close: 'buttonClose' }, [
  ribbon('套装', { textName: 'labelSuitName', y: -30, width: 340 }),
  panel('card_pink', { name: 'imageBg', ...CARD, x: (WIDTH - CARD.width) / 2, y: 66 }, [
    group({ name: 'nodeAvatar', x: CARD.width / 2, y: 164 }),
  ]),
  middleRow({ name: 'itemNode', gap: 6, x: WIDTH / 2, y: 440 }, Array(PLACES).fill(place)),
  label('抽一件还没有的美甲部件', 'body', 440, { name: 'tipLabel', x: (WIDTH - 440) / 2, y: 530, height: 40 }),
  group({ x: WIDTH / 2, y: HEIGHT - 74 }, [
    hidden(button('不 了', { name: 'buttonCancel', tone: 'lilac', width: 170 })),
    button('抽一件', { name: 'buttonLottery', tone: 'gold', size: 'large', width: 190, flag: true }),
  ]),
]);
