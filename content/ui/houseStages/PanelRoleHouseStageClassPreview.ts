/** Before a class stage. */
import { button, dialog, middleRow } from '../../kit';
import { energy, photo, price } from './energy';

export default dialog({
  title: '神秘的小木屋',
  tone: 'lilac',
  close: 'buttonClose',
  body: [energy(), photo(230), price],
  buttons: [
    button('开 始', { name: 'buttonStart', size: 'large' }),
    middleRow({ name: 'nodeAd', gap: 20 }, [
      button('取 消', { name: 'buttonCancel', tone: 'lilac' }),
      button('+4体力', { name: 'buttonStartAd', sign: 'video' }),
    ]),
  ],
});
