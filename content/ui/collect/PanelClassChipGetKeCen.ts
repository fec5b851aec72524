import { button, group, image, kit, middle, pictureBox } from '../../kit';
import { BUTTONS_Y } from './chipDialog';
import { classmateDialog, colouredWords } from './classmateDialog';

const CHIP_Y = 0;

export default classmateDialog(14, '获得碎片', [
  image(kit('rays'), { ...middle, y: CHIP_Y, width: 340, height: 340 }),
  group({ name: 'nodeEffect', y: CHIP_Y }),
  pictureBox(196, 228, { name: 'spriteChip', ...middle, y: CHIP_Y }),
  ...colouredWords(158),
  button('放弃碎片', { name: 'buttonCancel', tone: 'lilac', width: 200, y: BUTTONS_Y }),
  button('领取碎片', {
    name: 'buttonYes',
    tone: 'gold',
    sign: 'video',
    signName: 'spriteAdFlag',
    width: 214,
    y: BUTTONS_Y,
  }),
]);
