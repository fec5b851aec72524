/** Before a normal stage. */
import { dialog } from '../../kit';
import { energy, photo, price, startButtons } from './energy';

export default dialog({
  width: 520,
  title: '神秘的小木屋',
  close: 'buttonClose',
  body: [energy(), photo(230), price],
  buttons: startButtons,
});
