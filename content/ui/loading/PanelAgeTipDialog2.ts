import { button, dialog } from '../../kit';
import { ageNotice } from './ageNotice';

export default dialog({
  title: '适龄提示',
  width: 520,
  close: 'buttonClose',
  body: [ageNotice(470)],
  buttons: [button('确 定', { name: 'buttonYes', width: 190 })],
});
