/** The wall of the slipper's eggs. Curtains hide them until the player starts the search. */
import {
  backButton,
  backdrop,
  box,
  buttonFace,
  group,
  image,
  kit,
  label,
  middle,
  panel,
  ribbon,
  root,
  tappable,
} from '../../kit';

/**
 * Offsets of the eggs from the middle of the wall. The index becomes part of the node name, so
 * -176 belongs to nodeEgg0 and 176 to nodeEgg2.
 */
const EGGS = [-176, 0, 176];
const WALL = { width: 560, height: 400 };

/**
 * The tap belongs to the whole box, so the player need not hit the button drawn on it.
 */
const curtains = tappable(
  box({ name: 'buttonUnlockEggs', ...WALL, ...middle, y: 20 }, [
    image('res/ui/eggs/curtains.png', { x: 22, y: 22 }),
    label('点击开启彩蛋', 'title', 400, { x: 80, y: 140, height: 60, fontSize: 38 }),
    buttonFace('开启', { name: 'btnOpen', size: 'large', width: 240, x: WALL.width / 2, y: 262 }),
  ]),
);

/**
 * The curtains come last in their group, so they cover the eggs. They have the size and the centre
 * of the panel, whose top is 20 - 400 / 2 = -180.
 */
export default root([
  backdrop('res/ui/bg/slipper_hall.jpg'),
  group({ centerX: 0, centerY: 0 }, [
    group({ name: 'nodeNpcEffect', y: -20 }),
    image(kit('shine'), { ...middle, y: 350, width: 420, height: 380 }),
    image('res/ui/pnl_shoe/cushion.png', { ...middle, y: 352, scale: 1.3 }),
    panel('dialog', { ...WALL, centerX: 0, y: 20 - WALL.height / 2 }),
    ...EGGS.map((x, index) => group({ name: `nodeEgg${index}`, x, y: -16 })),
    curtains,
  ]),
  ribbon('水晶鞋彩蛋', { top: 30, width: 340 }),
  backButton({ y: 58 }),
]);
