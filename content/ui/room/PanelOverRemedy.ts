/** Code puts the two buttons at x -105 and 105 when both are visible. */
import { box, button, dialog, group, hidden, label, rabbit } from '../../kit';

export default dialog({
  title: '差一点点',
  body: [
    label('还差几分。\n看个小视频可以加分。', 'body', 400, { wordWrap: true, height: 90 }),
    box({ width: 420, height: 100 }, [
      group({ name: 'nodeButtons', x: 210, y: 50 }, [
        hidden(button('不用了', { name: 'buttonNo', tone: 'lilac', size: 'large', width: 180, x: -105 })),
        button('再加把劲', { name: 'buttonAdv', size: 'large', width: 230, sign: 'video', signName: 'spriteAdFlag' }),
      ]),
    ]),
  ],
  close: 'buttonClose',
  over: [rabbit],
});
