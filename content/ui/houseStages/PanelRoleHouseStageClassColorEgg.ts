/** A hidden stage has been found. */
import { button, dialog, image, label, rays, stack } from '../../kit';
import { photo } from './energy';
import { sign } from './window';

export default dialog({
  title: '发现彩蛋！',
  tone: 'lilac',
  body: [
    label('发现了隐藏解谜彩蛋，快去看看吧！', 'body', 420, { fontSize: 23, height: 40 }),
    stack({ width: 420, height: 280 }, [rays({ width: 320, height: 320 }), photo(210)]),
  ],
  buttons: [button('稍后再去', { name: 'buttonCancel', tone: 'lilac' }), button('去看看', { name: 'buttonStart' })],
  over: [image(sign('egg'), { x: 330, y: 300, width: 92, height: 92 })],
});
