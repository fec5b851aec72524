import { button, dialog, label } from '../../kit';
import { postcard } from './offer';

export default dialog({
  title: '添加到桌面',
  close: 'buttonClose',
  body: [
    postcard('install'),
    label('喜欢Zelvana娃娃？添加到桌面，下次更容易找到我哦！', 'body', 410, { wordWrap: true, height: 76 }),
  ],
  buttons: [button('好 的', { name: 'buttonOk', width: 240 })],
});
