import { button, dialog, label, rabbit } from '../../kit';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  centerY: 352,
  body: [label('签订邹凇怡契约才能使用哦！', 'body', 390, { height: 60, fontSize: 26 })],
  buttons: [button('好的', { name: 'buttonSure' })],
  over: [rabbit],
});
