/** Code puts the buttons at x -105 and 105, or one at 0, so they stand about the middle. */
import { box, button, group, hidden, image, label, mask, middle, panel, ribbon, root, roundButton } from '../../kit';

const width = 480;
const height = 520;

export default root([
  mask(),
  box({ name: 'bg', width, height, ...middle, centerX: 0, centerY: 0 }, [
    panel('dialog', { name: 'spriteBg', width, height }),
    ribbon('提示', { textName: 'titleLabel', centerX: 0, top: -26 }),
    image('res/ui/kit/shine.png', { centerX: 0, y: 62, width: 240, height: 225 }),
    image('res/ui/icon/gift.png', { name: 'imageicon', x: width / 2, y: 170, width: 160, height: 160, ...middle }),
    label('', 'body', 390, { name: 'descLabel', x: 45, y: 268, wordWrap: true, height: 120 }),
    group({ x: width / 2, y: height - 75 }, [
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
      hidden(group({ name: 'spriteButtonAd', x: 105 })),
    ]),
    roundButton('close', { name: 'buttonClose', x: width - 14, y: 12 }),
  ]),
]);
