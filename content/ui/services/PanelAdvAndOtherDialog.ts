import { button, dialog, label, rabbit } from '../../kit';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  body: [label('', 'body', 400, { name: 'descLabel', wordWrap: true, height: 140 })],
  buttons: [
    button('取 消', { name: 'buttonOther', textName: 'otherLabel', tone: 'lilac', width: 180 }),
    button('确 定', { name: 'buttonAdv', textName: 'advLabel', width: 206, sign: 'video' }),
  ],
  over: [rabbit],
});
