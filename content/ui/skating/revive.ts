/** The offer to continue a run: what has happened, a picture of it, and two buttons. */
import { box, button, dialog, label, priced, stack, type ViewNode } from '../../kit';

export const revive = (words: string, pictures: readonly ViewNode[], buy: string, watch: string): ViewNode =>
  dialog({
    width: 500,
    close: 'buttonClose',
    body: [
      stack({ width: 400, height: 250 }, pictures),
      label(words, 'name', 420, { fontSize: 34, wordWrap: true, height: 104 }),
      // The price hangs over the button.
      box({ width: 1, height: 4 }),
    ],
    buttons: [
      priced(buy, 100, { name: 'buttonBuy', width: 206 }),
      button(watch, { name: 'buttonAdv', sign: 'video', width: 206 }),
    ],
  });
