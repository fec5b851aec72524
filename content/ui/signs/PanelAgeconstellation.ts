/** The player's age, typed with ten keys. */
import { box, button, dialog, digits, icon, image, label, list, panel } from '../../kit';

export default dialog({
  title: '你几岁啦？',
  width: 520,
  tone: 'lilac',
  close: 'btnClose',
  body: [
    box({ width: 460, height: 108 }, [
      panel('card_gold', { width: 170, height: 104, x: 145 }, [
        digits('', 'over', 150, { name: 'labelAge', x: 10, y: 14, height: 76, fontSize: 64 }),
      ]),
      label('岁', 'name', 50, { x: 324, y: 40, height: 46, fontSize: 34 }),
      image(icon('birthday'), { x: 44, y: 14, width: 84, height: 84 }),
    ]),
    list('scrollView', 184, { cell: { width: 92, height: 92 }, columns: 5 }),
  ],
  buttons: [
    button('重 选', { name: 'buttonCancel', tone: 'lilac', width: 180 }),
    button('祈 福', { name: 'buttonToGo', width: 210 }),
  ],
});
