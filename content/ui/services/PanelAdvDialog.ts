/** Code puts the buttons at x -105 and 105, or one at 0, so they stand about the middle. */
import { box, button, group, label, mask, middle, panel, rabbit, ribbon, root, roundButton } from '../../kit';

const width = 480;
const height = 330;

export default root([
  mask(),
  box({ name: 'bg', width, height, ...middle, centerX: 0, centerY: 0 }, [
    panel('dialog', { name: 'spriteBg', width, height }),
    ribbon('提示', { textName: 'titleLabel', centerX: 0, top: -26 }),
    rabbit,
    label('抽奖次数剩余：1次\n确定要离开吗？', 'body', 400, {
      name: 'descLabel',
      x: 40,
      y: 74,
      wordWrap: true,
      height: 140,
    }),
    group({ x: width / 2, y: height - 74 }, [
      button('放 弃', { name: 'buttonCancel', textName: 'cancelLabel', tone: 'lilac', width: 170, x: -105 }),
      button('确 定', {
        name: 'buttonYes',
        textName: 'yesLabel',
        tone: 'gold',
        width: 206,
        x: 105,
        sign: 'video',
        signName: 'spriteAdFlag',
      }),
    ]),
    roundButton('close', { name: 'buttonClose', x: width - 14, y: 12 }),
  ]),
]);
