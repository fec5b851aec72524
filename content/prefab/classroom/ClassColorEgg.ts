/** An egg that is open at the top, so that the clothes in it are visible. It is centred on its place. */
import { button, group, image, kit, middle, pictureBox } from '../../kit';

export default group({}, [
  image(kit('shine'), { name: 'spriteLight', ...middle, y: -16, width: 176, height: 176 }),
  pictureBox(104, 104, { name: 'spriteEgg', ...middle, y: -34 }),
  image('res/ui/eggs/open_shell.png', { ...middle, y: 32 }),
  button('领取', {
    name: 'buttonOpen',
    tone: 'gold',
    size: 'small',
    sign: 'video',
    signName: 'spriteAdFlag',
    width: 140,
    y: 158,
  }),
]);
