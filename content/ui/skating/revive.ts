/** The offer to go on with a run: what has happened, a picture of it, and two ways out. */
import { button, dialog, image, label, middleRow, stack, type ViewNode } from '../../kit';

export const revive = (words: string, picture: string, buy: string, watch: string): ViewNode =>
  dialog({
    width: 500,
    close: 'buttonClose',
    body: [
      stack({ width: 300, height: 210 }, [image(picture, { width: 190, height: 190 })]),
      label(words, 'name', 420, { fontSize: 38, wordWrap: true, height: 112 }),
      middleRow({ gap: 6 }, [
        image('res/ui/icon/diamond.png', { width: 42, height: 42 }),
        label('100', 'count', 60, { height: 42, fontSize: 28 }),
      ]),
    ],
    buttons: [
      button(buy, { name: 'buttonBuy', tone: 'mint', width: 206 }),
      button(watch, { name: 'buttonAdv', tone: 'gold', sign: 'video', width: 206 }),
    ],
  });
