/** The part lottery. */
import {
  backButton,
  box,
  button,
  hidden,
  image,
  label,
  mask,
  middleRow,
  panel,
  pressable,
  root,
  TICK,
} from '../../kit';
import { MIDDLE, prizeBoard } from './prizeBoard';

/**
 * The box and its label are hidden separately, so code has to show both. The box takes taps on 64
 * by 64, while the square drawn in it is 44, with 10 around it for the finger.
 */
const tick = [
  hidden(
    pressable(
      box({ name: 'buttonGouMode', width: 64, height: 64, x: MIDDLE - 96, y: 790 }, [
        panel('input', { width: 44, height: 44, x: 10, y: 10 }),
        image(TICK, { name: 'spriteGou', x: 15, y: 15 }),
      ]),
    ),
  ),
  hidden(
    label('', 'onNight', 180, {
      name: 'labelTipsGouMode',
      x: MIDDLE - 60,
      y: 770,
      height: 40,
      fontSize: 20,
      align: 'left',
    }),
  ),
];

/**
 * The row and the tick are both children of the board and take their x from MIDDLE, so they stay
 * aligned when it changes. All four buttons side by side would take 860 with their gaps.
 */
export default root([
  mask(),
  prizeBoard('幸运衣橱', [
    middleRow({ name: 'layoutBtn', gap: 20, x: MIDDLE, y: 660 }, [
      button('放 弃', { name: 'buttonCancel', tone: 'lilac', size: 'large', width: 170 }),
      button('确定', { name: 'buttonSurLottery', size: 'large', width: 170 }),
      button('获得奖励', { name: 'buttonLottery', size: 'large', width: 230 }),
      button('免费获得', { name: 'buttonAdvLottery', size: 'large', width: 230, sign: 'video' }),
    ]),
    ...tick,
  ]),
  backButton({ y: 48 }),
]);
