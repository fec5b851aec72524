/** When was the first contract? A year and a month to choose. */
import { button, label, list, middle, paper, ribbon } from '../../kit';
import { CHOICE } from './choices';

const WIDTH = 540;
const LIST = { ...CHOICE, height: 5 * CHOICE.height } as const;
const cell = [CHOICE.width, CHOICE.height] as const;

export default paper({ width: WIDTH, height: 620, close: 'buttonClose' }, [
  ribbon('第一次缔结契约的时间？', { centerX: 0, top: -26, width: 520 }),
  label('年份', 'name', LIST.width, { x: 44, y: 62, height: 40 }),
  label('月份', 'name', LIST.width, { x: 286, y: 62, height: 40 }),
  list('listAge', LIST.width, LIST.height, { cell, x: 44, y: 108 }),
  list('listMonth', LIST.width, LIST.height, { cell, x: 286, y: 108 }),
  button('确定', { name: 'buttonSure', width: 220, x: WIDTH / 2, y: 558, ...middle }),
]);
