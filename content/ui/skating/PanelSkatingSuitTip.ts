/** Whose suit this is: she stands in front of the picture, and the dialog is below her. */
import { button, dialog, label, panel, rabbit } from '../../kit';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  centerY: 352,
  behind: panel('card_sky', { width: 440, height: 660, centerX: 0, centerY: -110 }),
  body: [label('签订邹凇怡契约才能使用哦！', 'body', 390, { height: 60, fontSize: 26 })],
  buttons: [button('好的', { name: 'buttonSure' })],
  over: [rabbit],
});
