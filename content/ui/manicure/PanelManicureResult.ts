import { box, button, group, hidden, mask, middle, panel, ribbon, root } from '../../kit';

const SIZE = { width: 480, height: 640 };

export default root([
  mask(),
  panel('dialog', { name: 'bg', ...SIZE, ...middle, centerX: 0, centerY: -10 }, [
    box({ ...SIZE, width: SIZE.width - 36, height: SIZE.height - 130, x: 18, y: 22 }, [
      group({ x: 222 + 8, y: 292 }, [group({ name: 'nodeAvatar' })]),
    ]),
    ribbon('美甲完成', { centerX: 0, top: -26 }),
    button('好 看', { name: 'buttonSure', x: SIZE.width / 2, y: SIZE.height - 56, width: 210 }),
  ]),
  hidden(group({ name: 'topLeftNode' })),
]);
