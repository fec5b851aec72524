/*
 * Fills the daytime stage of a run with the score, the target beside it and a button to start.
 */
import { button, digits, image, panel } from '../../kit';
import { stage } from './scene';

/**
 * The start button has the width and the y of the jump button in `stage` and comes after it, so it
 * covers that button as long as it is visible.
 */
export default stage(
  'day',
  [
    digits('', 'score', 240, { name: 'curScore', x: -120, y: 36, fontSize: 76 }),
    panel('pill', { width: 146, height: 60, x: 128, y: 34 }, [
      image('res/ui/cakes/level7.png', { width: 44, height: 44, x: 12, y: 7 }),
      digits('', 'math', 110, { name: 'targetScore', x: 44, y: -2, fontSize: 44 }),
    ]),
  ],
  [button('开始', { name: 'buttonStart', tone: 'mint', size: 'large', width: 250, y: -86 })],
);
