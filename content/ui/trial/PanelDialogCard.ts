/** The wish card that a key has turned over. */
import { button, dialog, image, label } from '../../kit';
import { keyPicture } from '../../trial/cards';

export default dialog({
  title: '心愿牌',
  width: 440,
  tone: 'lilac',
  body: [
    image(keyPicture(1), { name: 'spriteCard' }),
    label('', 'body', 350, { name: 'descLabel', wordWrap: true, height: 84, fontSize: 26 }),
  ],
  buttons: [button('好 的', { name: 'buttonSure', width: 220 })],
});
