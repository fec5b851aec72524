import { image, mask, middle, panel, root, roundButton } from '../../kit';

const width = 500;
const height = 700;

export default root([
  mask(),
  panel('dialog', { name: 'bg', width, height, ...middle, centerX: 0, centerY: 0 }, [
    image('', { name: 'rankBg', x: 26, y: 26, width: width - 52, height: height - 52 }),
    roundButton('close', { name: 'buttonClose', x: width - 14, y: 12 }),
  ]),
]);
