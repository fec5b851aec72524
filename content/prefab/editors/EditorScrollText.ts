import { holding, image, make } from '../../kit';
import { fonts } from '../../kit/theme/text';

const SIZE = { width: 200, height: 40 };
const words = { font: fonts.text, fontSize: 18, color: '#ffffff', valign: 'middle' } as const;

export default holding(image('res/debug/c2_png.png', SIZE), [
  make('Label', {
    ...words,
    name: 'labelName',
    text: '事件名',
    x: 4,
    width: SIZE.width - 8,
    height: SIZE.height,
    wordWrap: true,
  }),
  image('res/debug/btn01.png', { name: 'buttonClose', width: 20, height: 20, right: 3, centerY: 0 }),
]);
