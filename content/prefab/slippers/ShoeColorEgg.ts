/** An egg that is open at the top, so that its content is visible. It is centred on its place. */
import { button, group, image, kit, middle, pictureBox } from '../../kit';

export default group({}, [
  image(kit('shine'), { ...middle, y: -16, width: 176, height: 176 }),
  pictureBox(104, 104, { name: 'spriteEgg', ...middle, y: -34 }),
  image('res/ui/eggs/open_shell.png', { ...middle, y: 32 }),
  button('立即领取', {
    name: 'buttonAdvGet',
    tone: 'gold',
    size: 'small',
    sign: 'video',
    signName: 'spriteAdFlag',
    width: 164,
    y: 128,
  }),
]);
