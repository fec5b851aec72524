import { button, holding, icon, image, label, middleRow, panel, paper, rabbit, ribbon } from '../../kit';

const width = 500;
const height = 350;

const price = panel('pill', { width: 104, height: 38, x: 48, y: -33 }, [
  image(icon('diamond'), { x: 8, y: 4, width: 30, height: 30 }),
  label('150', 'count', 62, { name: 'costCount', x: 38, y: 3 }),
]);

export default paper({ width, height, close: 'buttonClose' }, [
  ribbon('提示', { textName: 'titleLabel', centerX: 0, top: -26 }),
  rabbit,
  label('', 'body', 420, { name: 'descLabel', x: 40, y: 66, wordWrap: true, height: 130 }),
  middleRow({ name: 'layoutBtns', gap: 16, x: width / 2, y: height - 108 }, [
    holding(button('解 锁', { name: 'buttonCost', textName: 'costLabel', tone: 'mint', width: 200 }), [price]),
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 170 }),
    button('免费解锁', {
      name: 'buttonAdv',
      textName: 'advLabel',
      tone: 'gold',
      width: 206,
      sign: 'video',
      signName: 'spriteAdFlag',
    }),
  ]),
]);
