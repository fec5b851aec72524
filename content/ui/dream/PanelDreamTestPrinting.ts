/** The nine prints of the balloons. Code turns one of them over. */
import { printOrder, printPicture } from '../../dreams/dreams';
import { box, button, called, dialog, image, label, middle, panel } from '../../kit';

/**
 * Three slots and two gaps make a grid of 438 by 498, which fits the dialog's width of 510.
 */
const SLOT = { width: 138, height: 158 };
const GAP = 12;
const ICON = 104;

/**
 * `printOrder` fills the grid row by row, while node names count from 1: index 5 goes to column 2
 * of row 1, at x 300, y 170, as `spritePrinting6`. A new order therefore also moves prints to
 * other node names.
 */
const slot = (print: (typeof printOrder)[number], index: number) =>
  panel(
    'card_pink',
    {
      name: `spritePrinting${index + 1}`,
      ...SLOT,
      x: (index % 3) * (SLOT.width + GAP),
      y: Math.floor(index / 3) * (SLOT.height + GAP),
    },
    [
      // Its middle stays in place while it turns.
      called(
        'imageIcon',
        image(printPicture(print), { ...middle, width: ICON, height: ICON, x: SLOT.width / 2, y: 66 }),
      ),
      called('labelName', label('', 'name', SLOT.width - 12, { x: 6, y: 118, fontSize: 21 })),
    ],
  );

export default dialog({
  title: '气球印花',
  width: 510,
  body: [
    box({ width: 3 * SLOT.width + 2 * GAP, height: 3 * SLOT.height + 2 * GAP }, printOrder.map(slot)),
    label('每点亮一个印花，就有守护仙子送你气球！', 'body', 430, { height: 34, fontSize: 21 }),
  ],
  buttons: [button('好的', { name: 'buttonOk', size: 'large', width: 230 })],
});
