/**
 * A question for a `ConfirmDialog`. Code puts its buttons at x -105 and 105, or one at 0, so they are placed around the
 * middle.
 */
import {
  box,
  button,
  group,
  icon,
  image,
  kit,
  label,
  mask,
  middle,
  panel,
  ribbon,
  root,
  roundButton,
  type ViewNode,
} from '../../kit';

const width = 480;
/** From the middle of the buttons to the bottom edge. */
const FOOT = 75;

export const question = (height: number, words: readonly ViewNode[], buttons: readonly ViewNode[]): ViewNode =>
  root([
    mask(),
    box({ name: 'bg', width, height, ...middle, centerX: 0, centerY: 0 }, [
      panel('dialog', { name: 'spriteBg', width, height }),
      ribbon('提示', { textName: 'titleLabel', top: -26 }),
      ...words,
      group({ x: width / 2, y: height - FOOT }, buttons),
      roundButton('close', { name: 'buttonClose', x: width - 14, y: 12 }),
    ]),
  ]);

/** The same with a picture above the text, which code may change. */
export const questionWithPicture = (buttons: readonly ViewNode[]): ViewNode =>
  question(
    520,
    [
      image(kit('shine'), { centerX: 0, y: 62, width: 240, height: 225 }),
      image(icon('gift'), { name: 'imageicon', x: width / 2, y: 170, width: 160, height: 160, ...middle }),
      label('', 'body', 390, { name: 'descLabel', x: 45, y: 268, wordWrap: true, height: 120 }),
    ],
    buttons,
  );

/** One button refuses, the other confirms with an ad. */
export const adButtons: readonly ViewNode[] = [
  button('放 弃', { name: 'buttonCancel', textName: 'cancelLabel', tone: 'lilac', width: 170, x: -105 }),
  button('确 定', {
    name: 'buttonYes',
    textName: 'yesLabel',
    width: 206,
    x: 105,
    sign: 'video',
    signName: 'spriteAdFlag',
  }),
];
