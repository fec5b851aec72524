/** A stage on the ice. */
import { box, buttonFace, image, label, panel } from '../../kit';

export default box({ width: 492, height: 108 }, [
  panel('row', { name: 'spriteBg', width: 484, height: 98, x: 4, y: 4 }, [
    label('', 'name', 96, { name: 'labelStage', x: 14, y: 30, height: 40, fontSize: 25 }),
    label('', 'body', 190, { name: 'labelName', x: 112, y: 14, height: 38, fontSize: 26, align: 'left' }),
    label('', 'note', 190, { name: 'labelTime', x: 112, y: 54, height: 30, fontSize: 20, align: 'left' }),
  ]),
  image('res/ui/skating/finish.png', { name: 'spriteFinish', x: 272, y: 22, width: 62, height: 62 }),
  buttonFace('挑战', { name: 'spriteGo', width: 136, x: 412, y: 54 }),
]);
