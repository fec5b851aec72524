/** Something has happened in a house, and a player who solves the case wins a toy. */
import { adFlag, box, button, dialog, hidden, label, panel, row, sprite } from '../../kit';
import { photo } from './energy';

const prize = panel('card_gold', { width: 176, height: 214 }, [
  label('侦探奖励：', 'note', 156, { x: 10, y: 12, fontSize: 20 }),
  sprite(124, 124, { name: 'spriteItemIcon', x: 26, y: 42 }),
  label('', 'name', 160, { name: 'labelName', x: 8, y: 170, height: 32, fontSize: 21 }),
  // The player gets it for an ad.
  adFlag(44, { x: 122, y: 126 }),
]);

export default dialog({
  title: '神秘的小木屋',
  close: 'buttonClose',
  tone: 'lilac',
  width: 500,
  body: [
    label('小屋里发生了神秘事件，快去看看吧！', 'body', 440, { fontSize: 23, height: 40 }),
    row({ gap: 14 }, [photo(190), prize]),
  ],
  buttons: [
    // The button of the native banner replaces the first one.
    hidden(box({ name: 'spriteBannerBtn', width: 190, height: 70 })),
    button('狠心放弃', { name: 'buttonCancel', tone: 'lilac', width: 200 }),
    button('开始调查', { name: 'buttonStart', width: 220 }),
  ],
});
