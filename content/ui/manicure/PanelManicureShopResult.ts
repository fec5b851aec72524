/** A customer beside her finished hand, and what she pays. Both slide in and stop at their places. */
import {
  button,
  celebration,
  group,
  icon,
  image,
  label,
  middle,
  panel,
  pictureBox,
  ribbon,
  root,
  roundButton,
  shareBlock,
} from '../../kit';

const CARD = { width: 300, height: 410 };

const pay = (name: string, y: number) =>
  panel('pill', { width: 350, height: 58, x: -175, y }, [
    image(icon('coin'), { x: 18, y: 5, width: 46, height: 46 }),
    label('', 'name', 266, { name, x: 68, y: 9, height: 40 }),
  ]);

export default root([
  celebration(20),
  group({ centerX: 0, centerY: -20 }, [
    group({ name: 'nodeEffect', y: -110 }),
    // The arm ends at the frame.
    panel('dialog', { name: 'imageBg', ...CARD, ...middle, x: 125, y: -130 }, [
      group({ name: 'nodeAvatar', x: CARD.width / 2 + 4, y: 244 }),
    ]),
    group({ name: 'nodeRole', x: -100, y: 96 }, [
      pictureBox(329, 470, { name: 'imageRole', anchorX: 0.5, anchorY: 1 }),
    ]),
    ribbon('美甲完成', { y: -462, width: 320 }),
    pay('labelFinishReward', 110),
    pay('labelNewReward', 180),
    button('收 下', { name: 'buttonSure', size: 'large', width: 240, y: 306 }),
    shareBlock({ y: 338 }, 'onNight'),
    roundButton('close', { name: 'buttonClose', x: 246, y: -420 }),
  ]),
]);
