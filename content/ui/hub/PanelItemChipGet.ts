/** The chips' pictures are on top of each other; each has its piece at the right place. */
import { box, button, image, kit, label, middle, middleRow, paper, ribbon } from '../../kit';

const width = 480;
const height = 590;
const half = width / 2;
const chip = (place: number) =>
  image(`res/ui/pnl_class_room/reward/icon_0${6 + (place % 4)}.png`, { name: `spriteChip${place}` });

export default paper({ width, height, close: 'buttonClose' }, [
  ribbon('集碎片', { tone: 'gold', top: -26 }),
  image(kit('doily'), { x: half, y: 200, width: 290, height: 290, ...middle }),
  image(kit('shine'), { x: half, y: 200, width: 320, height: 300, ...middle }),
  box({ x: half - 130, y: 70, width: 260, height: 260 }, [0, 1, 2, 3, 4].map(chip)),
  label('', 'body', 410, { name: 'labelTips', x: 35, y: 350, height: 90, wordWrap: true }),
  middleRow({ name: 'layoutUnlock', gap: 20, x: half, y: height - 116 }, [
    button('150', { name: 'buttonBuyUnlock', cost: 'diamond', width: 180 }),
    button('免 费', { name: 'buttonAdvUnlock', width: 180, sign: 'video' }),
  ]),
]);
