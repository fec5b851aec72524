/** Asks whether the player wants to enter the address for her prize. */
import { button, dialog, label, rabbit } from '../../kit';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  body: [label('', 'body', 390, { name: 'descLabel', wordWrap: true, height: 150 })],
  buttons: [
    button('取 消', { name: 'buttonNo', textName: 'noLabel', tone: 'lilac', width: 180 }),
    button('填写地址', { name: 'buttonYes', textName: 'yesLabel', width: 200 }),
  ],
  over: [rabbit],
});
