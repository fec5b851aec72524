/*
 * Shows a board of nine pieces, the ways to get one of them, and the button for the contract that
 * the pieces lead to.
 */
import { BOARD } from '../../art/jigsaw';
import { button, group, label, middleRow, paper, priced, ribbon } from '../../kit';
import { chipBoard } from '../collect/chipBoard';

const PAPER = { width: 480, height: 720 };
/**
 * The board grows by this factor, so the sum that centres it must use BOARD.width * ZOOM and not
 * the bare width.
 */
const ZOOM = 1.3;
const MIDDLE = PAPER.width / 2;

/**
 * The row and the contract button overlap, so they are for different states. The row itself has
 * room for buying and the video together, 206 + 8 + 232 = 446, but not for all three buttons.
 */
export default paper({ ...PAPER, close: 'buttonClose' }, [
  ribbon('黛溶碎片', { width: 320, y: -30 }),
  chipBoard(9, {
    folder: 'res/icon_role_fragment/15',
    piece: 'piece',
    x: (PAPER.width - BOARD.width * ZOOM) / 2,
    y: 60,
    scale: ZOOM,
  }),
  group({ name: 'nodeTip', x: MIDDLE, y: 544 }, [
    label('通过1-9关和黛溶签订契约', 'name', 420, { x: -210, height: 34, fontSize: 23 }),
  ]),
  middleRow({ name: 'layout', x: MIDDLE, y: 618, gap: 8 }, [
    priced('购买', 100, { name: 'buttonBuy', width: 206 }),
    button('收下', { name: 'buttonFreeGet', width: 230 }),
    button('免费获得', { name: 'buttonAdv', sign: 'video', width: 232 }),
  ]),
  button('缔结契约', { name: 'buttonContrack', size: 'large', width: 270, x: MIDDLE, y: 640 }),
]);
