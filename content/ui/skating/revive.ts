/** The offer to go on with a run: what has happened, a picture of it, and two ways out. */
import { button, dialog, image, label, stack, type ViewNode } from '../../kit';
import { priced } from './priced';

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
      priced(buy, 100, { name: 'buttonBuy', width: 206 }),
      button(watch, { name: 'buttonAdv', tone: 'gold', sign: 'video', width: 206 }),
    ],
  });
