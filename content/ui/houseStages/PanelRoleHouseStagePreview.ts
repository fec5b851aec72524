/** Before a normal stage. */
import { button, dialog } from '../../kit';
import { energy, photo, price } from './energy';

export default dialog({
  width: 520,
  title: '神秘的小木屋',
  close: 'buttonClose',
  body: [energy(), photo('spriteIcon', 230), price()],
  buttons: [
    button('开 始', { name: 'buttonStart', size: 'large' }),
    button('免费开始', { name: 'buttonStartAd', tone: 'gold', size: 'large', sign: 'video', signName: 'spriteAdFlag' }),
  ],
});
