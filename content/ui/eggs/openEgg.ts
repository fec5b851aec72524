/** An egg that is open at the top, so that its content is visible. It is centred on its place. */
import { group, image, kit, middle, pictureBox, type ViewNode } from '../../kit';

export const openEgg = (collect: ViewNode, lightName?: string): ViewNode =>
  group({}, [
    image(kit('shine'), { name: lightName, ...middle, y: -16, width: 176, height: 176 }),
    pictureBox(104, 104, { name: 'spriteEgg', ...middle, y: -34 }),
    image('res/ui/eggs/open_shell.png', { ...middle, y: 32 }),
    collect,
  ]);
