/** The teacher slides to another score. */
import { picture } from '../../classroom/homework/marking';
import { atEdge, box, button, digits, image, label, mask, middle, panel, ribbon, root } from '../../kit';

const SIZE = { width: 500, height: 420 };
/**
 * The length of nodeScore, the line on which the knob sits. The well is 16 longer and starts 8
 * earlier, and the line at 224 runs through its middle, 208 + 32 / 2.
 */
const BAR = 380;
/**
 * With its middle at an end of the line, the knob reaches 42 beyond it, to 18 or 482, which is
 * still inside the dialog of 500.
 */
const KNOB = 84;

export default root([
  mask(),
  atEdge('nodeBox', { centerX: 0, centerY: 0 }, [
    panel('dialog', { ...SIZE, centerX: 0, centerY: 0 }, [
      ribbon('重新评分', { y: -30, width: 280 }),
      digits('0', 'class', 260, { name: 'labelScore', x: 120, y: 70, fontSize: 84 }),
      panel('well', { x: 52, y: 208, width: BAR + 16, height: 32 }),
      box({ name: 'nodeScore', x: 60, y: 224, width: BAR, height: 2 }, [
        box({ name: 'nodeSlidingBlock', width: KNOB, height: KNOB, ...middle }, [
          image(picture('flower'), { width: KNOB, height: KNOB }),
        ]),
      ]),
      label('拖动进度条改变分数', 'note', SIZE.width, { y: 270, fontSize: 21 }),
      button('确定', { name: 'buttonSure', x: SIZE.width / 2, y: 354 }),
    ]),
  ]),
]);
