import { box, button, dialog, image, label, middleRow } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  body: [
    box({ width: 400, height: 240 }, [
      middleRow({ gap: 16, x: 200 }, [
        image(largeFigureOf(13), { name: 'mermaid', width: 168, height: 240 }),
        image(largeFigureOf(11), { name: 'bride', width: 168, height: 240 }),
      ]),
    ]),
    label('完成全部任务，带我们回家吧！', 'body', 420, { height: 44 }),
  ],
  buttons: [button('确 定', { name: 'buttonOk', width: 200 })],
});
