/** A finger shows the solution of the puzzle step by step. */
import { STAGE } from '../../houses/scene';
import { box, button, group, mask, middle, panel, ribbon, root, roundButton, tappable } from '../../kit';
import { sceneWindow } from './window';

const SCALE = 0.88;
const width = STAGE.width * SCALE;
const height = STAGE.height * SCALE;
const frame = { width: width + 44, height: height + 168 };

export default root([
  mask(),
  panel('dialog', { name: 'bg', ...frame, ...middle, centerX: 0, centerY: 12 }, [
    group({ x: frame.width / 2, y: 54 + height / 2 }, [
      ...sceneWindow(SCALE),
      tappable(box({ name: 'buttonEmpty', width, height, ...middle })),
    ]),
    ribbon('看我怎么做', { y: -30 }),
    roundButton('close', { name: 'buttonClose', x: frame.width - 18, y: 14 }),
    button('下一步', { name: 'buttonNextStep', x: frame.width / 2, y: frame.height - 60, width: 240 }),
    button('学会了', { name: 'buttonFinish', tone: 'mint', x: frame.width / 2, y: frame.height - 60, width: 240 }),
  ]),
]);
