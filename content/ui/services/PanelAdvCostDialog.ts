import { button, label, middleRow, paper, priced, rabbit, ribbon } from '../../kit';

const width = 500;
const height = 350;

export default paper({ width, height, close: 'buttonClose' }, [
  ribbon('提示', { textName: 'titleLabel', top: -26 }),
  rabbit,
  label('', 'body', 420, { name: 'descLabel', x: 40, y: 66, wordWrap: true, height: 130 }),
  middleRow({ name: 'layoutBtns', gap: 16, x: width / 2, y: height - 108 }, [
    priced('解 锁', 150, { name: 'buttonCost', textName: 'costLabel', countName: 'costCount', width: 200 }),
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 170 }),
    button('免费解锁', { name: 'buttonAdv', textName: 'advLabel', width: 206, sign: 'video' }),
  ]),
]);
