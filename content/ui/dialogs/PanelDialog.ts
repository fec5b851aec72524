import { button, dialog, label, rabbit } from '../../kit';
import { bannerPlaces } from './bannerPlaces';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  body: [label('', 'body', 390, { name: 'descLabel', wordWrap: true, height: 150 })],
  buttons: [
    button('取 消', { name: 'buttonNo', textName: 'noLabel', tone: 'lilac', width: 180 }),
    button('确 定', { name: 'buttonYes', textName: 'yesLabel', width: 180 }),
  ],
  over: [rabbit, ...bannerPlaces],
});
