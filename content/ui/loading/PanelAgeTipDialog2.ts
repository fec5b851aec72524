import { button, dialog, label } from '../../kit';

export default dialog({
  title: '适龄提示',
  width: 520,
  close: 'buttonClose',
  body: [label('', 'note', 440, { name: 'descLabel', wordWrap: true, align: 'left', valign: 'top', height: 470 })],
  buttons: [button('确 定', { name: 'buttonYes', width: 190 })],
});
