/** The offer to go on with a run: what has happened, a picture of it, and two ways out. */
import { button, dialog, holding, icon, image, label, panel, stack, type ViewNode } from '../../kit';

/** The tag on the upper edge of the button. */
const price = panel('pill', { x: 52, y: -26, width: 102, height: 38 }, [
  image(icon('diamond'), { x: 4, y: -1, width: 40, height: 40 }),
  label('100', 'count', 52, { x: 44, y: 3 }),
]);

export const revive = (
  words: string,
  picture: string,
  buy: string,
  watch: string,
  size = { width: 190, height: 190 },
): ViewNode =>
  dialog({
    width: 500,
    close: 'buttonClose',
    body: [
      stack({ width: 300, height: 236 }, [image(picture, size)]),
      label(words, 'name', 420, { fontSize: 38, wordWrap: true, height: 130 }),
    ],
    buttons: [
      holding(button(buy, { name: 'buttonBuy', tone: 'mint', width: 206 }), [price]),
      button(watch, { name: 'buttonAdv', tone: 'gold', sign: 'video', width: 206 }),
    ],
  });
