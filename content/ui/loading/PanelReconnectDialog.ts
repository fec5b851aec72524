/*
 * Asks the player to check the network and restart; resName starts empty, in small type below the
 * dialog's lower edge.
 */
import { button, dialog, label } from '../../kit';

export default dialog({
  title: '提示',
  tone: 'lilac',
  body: [
    label('网络可能出问题了，请检查网络并重启游戏……', 'body', 380, { name: 'descLabel', wordWrap: true, height: 120 }),
  ],
  buttons: [button('确 定', { name: 'buttonYes', width: 190 })],
  over: [label('', 'note', 420, { name: 'resName', centerX: 0, bottom: -30, fontSize: 13, color: '#cbb8ee' })],
});
