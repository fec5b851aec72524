/** The wall of the deer's eggs: a magic circle for four gems, and the eggs that hide them. */
import { backButton, backdrop, button, gridAdPlace, group, image, middle, ribbon, root } from '../../kit';
import { gemInSocket, magicCircle } from './magicCircle';

/** The gems are at the corners of the circle. */
const GEMS = [
  [-116, -116, 'red'],
  [116, -116, 'blue'],
  [-116, 116, 'green'],
  [116, 116, 'gold'],
] as const;
/**
 * Offsets from the middle of the lower group. Each nest is drawn 62 below its egg's place, so the
 * egg at y 258 has its nest at 320. The index counts from zero here, giving nodeEgg0 to nodeEgg3,
 * while the gems' nodes count from one.
 */
const EGGS = [
  [-140, 0],
  [140, 0],
  [-140, 258],
  [140, 258],
] as const;
/**
 * Leaves 57 of the 330 wide circle free on either side of the deer.
 */
const DEER = 216;

/**
 * The nests come before nodeEggs so that they lie behind the eggs. The buttons in nodeBtns have no
 * places of their own, so code decides which are seen and where.
 */
export default root([
  backdrop('res/ui/pnl_pet/glade.jpg'),
  ribbon('澄鹿彩蛋', { top: 22 }),
  group({ centerX: 0, centerY: -250 }, [
    magicCircle,
    image('res/icon/pet/1.png', { ...middle, width: DEER, height: DEER }),
    ...GEMS.map(([x, y, gem], index) => gemInSocket(gem, index, x, y, 78)),
  ]),
  group({ centerX: 0, centerY: 58 }, [
    ...EGGS.map(([x, y]) => image('res/ui/pnl_pet/nest.png', { ...middle, x, y: y + 62 })),
    group(
      { name: 'nodeEggs' },
      EGGS.map(([x, y], index) => group({ name: `nodeEgg${index}`, x, y })),
    ),
    group({ name: 'nodeBtns', y: 110 }, [
      button('召唤澄鹿', { name: 'buttonShow', size: 'large', width: 280 }),
      button('收起澄鹿', { name: 'buttonHide', tone: 'lilac', size: 'large', width: 280 }),
      button('召唤澄鹿', { name: 'buttonAdvGet', size: 'large', sign: 'video', width: 290 }),
      button('100', { name: 'buttonGet', size: 'large', cost: 'diamond', width: 220 }),
      button('放 弃', { name: 'buttonCancel', tone: 'lilac', size: 'large', width: 180 }),
    ]),
  ]),
  gridAdPlace({ left: 0, centerY: -346 }),
  backButton({ y: 58 }),
]);
