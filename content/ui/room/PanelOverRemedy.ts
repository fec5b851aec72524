/** Code puts the two buttons at x -105 and 105 when both are visible, and moves the text of the gold one. */
import { adFlag, box, button, dialog, group, hidden, image, kit, label, pressable, rabbit, tones } from '../../kit';

const width = 230;
const height = 84;
const addPoints = pressable(
  box({ name: 'buttonAdv', width, height }, [
    image(kit('btn_gold_large'), { width, height }),
    adFlag(38, { name: 'spriteAdFlag', x: 24, y: 20 }),
    label('再加把劲', 'button', 144, { name: 'labelAdv', x: 62, height: 76, strokeColor: tones.gold.line }),
  ]),
);

export default dialog({
  title: '差一点点',
  body: [
    label('看个小视频，再加几分，\n客人就会开心地笑起来！', 'body', 400, { wordWrap: true, height: 90 }),
    box({ width: 420, height: 100 }, [
      group({ name: 'nodeButtons', x: 210, y: 50 }, [
        hidden(button('不用了', { name: 'buttonNo', tone: 'lilac', size: 'large', width: 180, x: -105 })),
        addPoints,
      ]),
    ]),
  ],
  close: 'buttonClose',
  over: [rabbit],
});
