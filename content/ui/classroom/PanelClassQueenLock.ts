/** A notice: 柯岑 is locked away, and the queen's class knows more. */
import { button, dialog, image, kit, label, rays, stack } from '../../kit';
import { figureOf } from '../../models/wardrobe/characters';

/**
 * Chooses the figure only; the words below name her separately, so change both together.
 */
const KECEN = 14;

/**
 * The order in the stack matters: rays behind, then the figure, and the lock last so that it
 * covers her.
 */
export default dialog({
  title: '女王的阴谋',
  close: 'buttonClose',
  body: [
    stack({ width: 400, height: 330 }, [
      rays({ width: 380, height: 380 }),
      image(figureOf(KECEN, true), { width: 224, height: 320 }),
      image(kit('card_lock'), { width: 92, height: 92 }),
    ]),
    label('柯岑被关起来了！去女王的课堂，找到打开锁链的钥匙吧。', 'body', 400, {
      wordWrap: true,
      height: 76,
      fontSize: 23,
    }),
  ],
  buttons: [button('立即前往', { name: 'buttonToGo', size: 'large', width: 270 })],
});
