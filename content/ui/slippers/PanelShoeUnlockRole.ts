/** A princess who could not be chosen before is available now. */
import { button, dialog, label, rays, sprite, stack } from '../../kit';

export default dialog({
  title: '恭喜解锁新公主',
  width: 470,
  isParty: true,
  body: [
    stack({ width: 260, height: 210 }, [
      rays({ width: 260, height: 260 }),
      sprite(180, 180, { name: 'spriteRoleHead' }),
    ]),
    label('快为她换上漂亮的鞋子吧！', 'body', 400, { height: 44 }),
  ],
  buttons: [button('好的', { name: 'buttonOk', size: 'large', width: 220 })],
});
