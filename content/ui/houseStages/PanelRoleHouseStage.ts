/** The screen of a puzzle: its name and its question are above it. */
import { STAGE } from '../../houses/scene';
import { adFlag, box, group, image, label, panel, pressable, root, roundButton } from '../../kit';
import { board, sceneWindow, sign } from './window';

/** The window leaves room for the title, and both are in the middle of tall screens. */
const DOWN = 47;
const HEAD = DOWN - STAGE.height / 2 - 54;

export default root([
  board,
  group({ centerX: 0, centerY: DOWN }, sceneWindow()),
  group({ centerX: 0, centerY: HEAD }, [
    panel('card', { x: -196, y: -41, width: 386, height: 84 }, [
      label('', 'name', 360, { name: 'titleLabel', x: 13, y: 5, height: 38 }),
      label('', 'body', 366, { name: 'descLabel', x: 10, y: 42, height: 32, fontSize: 20 }),
    ]),
    pressable(
      box({ name: 'buttonTips', width: 84, height: 88, x: 238 }, [
        image(sign('hint'), { x: 2, y: -4, width: 80, height: 80 }),
        label('提示', 'caption', 84, { y: 60 }),
        adFlag(34, { x: 52, y: -4 }),
      ]),
      1.12,
    ),
  ]),
  group({ name: 'topLeftNode', left: 0, centerY: HEAD }, [roundButton('back', { name: 'btnClose', x: 46 })]),
]);
