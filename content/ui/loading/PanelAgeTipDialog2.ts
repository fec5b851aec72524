import { button, dialog } from '../../kit';
import { ageNotice } from './ageNotice';

export default dialog({
  title: '适龄提示',
  width: 520,
  close: 'buttonClose',
  // Half a line at the lower edge shows that a long text goes on.
  body: [ageNotice(456)],
  buttons: [button('确 定', { name: 'buttonYes', width: 190 })],
});
