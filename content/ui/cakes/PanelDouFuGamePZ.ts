/*
 * Fills the night stage of a run with the energy bar and its prize, where the daytime run has a
 * target.
 */
import { digits, image, label, middle, panel } from '../../kit';
import { energyBar, STAFF, stage } from './scene';

/**
 * No nodes are given for the bottom, so the jump button stands there alone. The added score is
 * placed by its middle and therefore keeps its spot when it is scaled.
 */
export default stage('night', [
  panel('dialog_lilac', { width: 330, height: 116, x: -186, y: 22 }, [
    label('能量积满可领取', 'name', 220, { name: 'labelAward', x: 18, y: 14, height: 32, fontSize: 21 }),
    energyBar(220, { x: 18, y: 56 }),
    label('完成奖励', 'note', 90, { x: 236, y: 17, height: 26, fontSize: 17 }),
    image(STAFF, { width: 64, height: 64, x: 281, y: 72, ...middle }),
  ]),
  digits('', 'score', 200, { name: 'curScore', x: -100, y: 146, fontSize: 76 }),
  digits('', 'score', 180, { name: 'addScore', x: 130, y: 200, fontSize: 56, ...middle }),
]);
