/** A clue to an egg: a picture of the place to which it leads, and its name. */
import { box, button, dialog, group, sprite } from '../../kit';

const PICTURE = 190;

export default dialog({
  title: '找到线索',
  width: 470,
  close: 'buttonClose',
  body: [
    box({ name: 'nodeAnim', width: PICTURE, height: PICTURE }, [sprite(PICTURE, PICTURE, { name: 'spriteImage' })]),
    box({ width: 400, height: 44 }, [group({ name: 'nodeDesc', x: 200, y: 4 })]),
  ],
  buttons: [button('前往', { name: 'buttonGo', size: 'large', width: 220 })],
});
