/** The question when the player made her first contract, with lists of years and months. */
import { besideClose, button, image, kit, label, list, panel, paper, ribbon } from '../../kit';
import { CHOICE } from './choices';

const WIDTH = 540;
const LIST = { ...CHOICE, height: 5 * CHOICE.height };

/** A list on a card of its own colour, with its name on a flag. */
const column = (name: string, words: string, tone: 'pink' | 'sky', x: number) => [
  panel(`card_${tone}`, { x: x - 12, y: 80, width: LIST.width + 24, height: LIST.height + 50 }),
  image(kit(`flag_${tone}`), { x: x + 40, y: 56, width: LIST.width - 80, height: 50 }),
  label(words, 'buttonSmall', LIST.width, { x, y: 60, height: 38, fontSize: 24 }),
  list(name, LIST.height, { cell: CHOICE, x, y: 116 }),
];

export default paper({ width: WIDTH, height: 640, close: 'buttonClose' }, [
  ribbon('第一次缔结契约的时间？', { top: -26, maxWidth: besideClose(WIDTH) }),
  ...column('listAge', '年份', 'pink', 46),
  ...column('listMonth', '月份', 'sky', 284),
  button('确定', { name: 'buttonSure', width: 220, x: WIDTH / 2, y: 578 }),
]);
