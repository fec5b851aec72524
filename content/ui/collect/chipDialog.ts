/**
 * The dialog with a jigsaw board. The character that it is about looks over its top edge. Code moves the buttons, whose
 * places are relative to a point near the dialog's middle.
 */
import { BOARD, type PieceCount } from '../../art/jigsaw';
import {
  box,
  button,
  called,
  change,
  group,
  image,
  kit,
  label,
  mask,
  middle,
  middleRow,
  panel,
  priced,
  rays,
  root,
  roundButton,
  sprite,
  type ViewNode,
} from '../../kit';
import { chipBoard } from './chipBoard';

const FRAME = { width: 480, top: -212, height: 606 };
/** That point is this far below the middle of the screen. */
const ORIGIN = 24;
export const BOARD_TOP = -144;
export const SCALE = 0.86;
/** How many diamonds a chip costs. */
const PRICE = 150;
export const BUTTONS_Y = 312;

export const board = (count: PieceCount): ViewNode => {
  const place = { x: (-BOARD.width * SCALE) / 2, y: BOARD_TOP, scale: SCALE };
  return box({ name: `imageChip${count}`, ...BOARD, ...place }, [called('spriteFragment', chipBoard(count))]);
};

/** Buttons in a row whose middle is at the place of the row. */
export const buttonRow = (name: string, buttons: readonly ViewNode[]): ViewNode => {
  const row = middleRow({ name, gap: 20, y: BUTTONS_Y }, buttons);
  return change({ ...row, children: row.children!.map((child) => change(child, { y: 0 })) }, { height: 0 });
};

interface Frame {
  /** The figure that looks over the top edge. */
  readonly figure: ViewNode;
  readonly title: ViewNode;
}
/** The dialog itself. Its content is placed from a point near its middle. */
export const chipFrame = ({ figure, title }: Frame, content: readonly ViewNode[]): ViewNode =>
  root([
    mask(),
    box({ name: 'bg', width: FRAME.width, height: 0, ...middle, centerX: 0, centerY: ORIGIN }, [
      group({ x: FRAME.width / 2 }, [
        rays({ y: -320, width: 430, height: 430 }),
        figure,
        panel('dialog', { width: FRAME.width, height: FRAME.height, centerX: 0, y: FRAME.top }),
        title,
        image(kit('shine'), { width: 400, height: 380, ...middle, y: BOARD_TOP + (BOARD.height * SCALE) / 2 }),
        ...content,
        roundButton('close', { name: 'buttonClose', x: FRAME.width / 2 - 12, y: FRAME.top + 14 }),
      ]),
    ]),
  ]);

interface Parts extends Frame {
  readonly boards: readonly ViewNode[];
  readonly unlock: string;
  /** The text of the dialog, if code does not set it. */
  readonly words?: string;
  /** The texts of the buttons that give a chip. Without them, the button for diamonds shows only its price. */
  readonly offers?: { readonly buy?: string; readonly ad: string };
  readonly more?: readonly ViewNode[];
}
export const chipDialog = ({
  figure,
  title,
  boards,
  unlock,
  words = '',
  offers = { ad: '领一片' },
  more = [],
}: Parts): ViewNode => {
  const { buy, ad } = offers;
  const top = 168;
  return chipFrame({ figure, title }, [
    ...boards,
    sprite(54, 54, { name: 'spriteChipIcon', x: -212, y: top + 4 }),
    label(words, 'body', 356, {
      name: 'labelDesc',
      x: -152,
      y: top,
      height: buy ? 40 : 62,
      wordWrap: true,
      fontSize: 21,
    }),
    buttonRow('layoutUnlock', [
      buy
        ? priced(buy, PRICE, { name: 'buttonBuyUnlock', width: 190 })
        : button(`${PRICE}`, { name: 'buttonBuyUnlock', cost: 'diamond', width: 180 }),
      button(ad, { name: 'buttonAdvUnlock', width: 206, sign: 'video', signName: 'spriteAdvUnlock' }),
    ]),
    button(unlock, { name: 'buttonToUnlock', size: 'large', width: 260, y: BUTTONS_Y }),
    ...more,
  ]);
};
