/** The gift for all quests of the day. Code shows one button in the middle, or two side by side. */
import { button, group, hidden, icon, image, kit, label, middle, paper, ribbon } from '../../kit';

const width = 480;
const half = width / 2;
const height = 440;

export default paper({ width, height, close: 'buttonClose' }, [
  ribbon('任务大礼', { top: -26 }),
  image(kit('shine'), { x: half, y: 176, width: 260, height: 242, ...middle }),
  image(icon('diamond'), { x: half, y: 168, width: 150, height: 150, ...middle }),
  label('', 'name', 380, { name: 'awardCount', x: 50, y: 264, height: 46, fontSize: 34 }),
  group({ x: half, y: height - 78 }, [
    hidden(button('领 取', { name: 'buttonGet', width: 186 })),
    button('3倍领取', { name: 'buttonAdvGet', sign: 'video', width: 206 }),
  ]),
]);
