import { adFlag, box, hidden, image, label, panel, row, sprite } from '../../kit';

export default box({ width: 132, height: 160 }, [
  panel('card', { name: 'spriteBg', width: 124, height: 152, x: 4, y: 4 }, [
    hidden(panel('card_on', { name: 'spriteSelect', width: 124, height: 152 })),
    sprite(96, 96, { name: 'spriteIcon', x: 14, y: 10 }),
    label('', 'note', 116, { name: 'labelName', x: 4, y: 112, height: 28 }),
    hidden(image('res/ui/pnl_fashion_show3/new.png', { name: 'spriteNew', x: 72, y: 2, width: 50, height: 30 })),
    hidden(
      panel('pill', { name: 'nodeAd', width: 104, height: 36, x: 10, y: 76 }, [
        row({ x: 8, y: 3, gap: 4 }, [
          adFlag(28, { name: 'spriteAdFlag' }),
          label('解锁', 'name', 52, { fontSize: 21, height: 30 }),
        ]),
      ]),
    ),
  ]),
]);
