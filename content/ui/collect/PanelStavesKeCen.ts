/** The heart staff in six pieces. */
import { button, image, label, middleRow, panel, paper, priced, ribbon } from '../../kit';

const PAPER = { width: 500, height: 560 };
/**
 * The shadow and all six pieces have this same corner. What sets the pieces apart is the drawing
 * inside each picture, so none may be cropped.
 */
const BOARD = { x: 70, y: 74 };
const picture = (name: string) => `res/ui/pnl_staves_kecen/${name}.png`;

/**
 * The three buttons need 180 + 170 + 220 and two gaps of 20, which is 610, more than the 500 of
 * the paper. They fit only if at least one is hidden.
 */
export default paper({ ...PAPER, close: 'buttonClose' }, [
  panel('card_sky', { x: BOARD.x - 14, y: BOARD.y - 10, width: 388, height: 316 }),
  image(picture('shadow'), BOARD),
  ...[1, 2, 3, 4, 5, 6].map((number) => image(picture(`piece_${number}`), { name: `spriteChip${number}`, ...BOARD })),
  label('监督学生吃饭，领取法杖碎片', 'body', 420, { name: 'labelTips', x: 40, y: 384, height: 36 }),
  middleRow({ name: 'layoutBtns', gap: 20, x: PAPER.width / 2, y: 454 }, [
    priced('领 取', 100, { name: 'buttonCost', countName: 'costCount', width: 180 }),
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 170 }),
    button('免费领取', { name: 'buttonAdv', sign: 'video', width: 220 }),
  ]),
  ribbon('柯岑法杖', { top: -26 }),
]);
