/** The levels of the cake game: a stall with a sweet for each, and two special ones on its counter. */
import { STALL } from '../../art/scenes/cakeLand';
import { backButton, button, group, image, label, panel, progress, ribbon, root } from '../../kit';
import { land, way } from './scene';

/**
 * The y of the first row of levels, from the middle of the screen. The stall is drawn at TOP -
 * STALL.first.y, so a new TOP moves the stall and the levels together.
 */
const TOP = -278;
/**
 * Shared by the bar and the two labels at its left edge, so that they stay equally wide.
 */
const BAR = 300;

/**
 * Nodes count from 1, the index from 0. For index 5, x is (2 - 1) * STALL.column and the row is 1:
 * nodeLevel6 is at the right end of the second row.
 */
const levels = Array.from({ length: 9 }, (_, index) =>
  group({
    name: `nodeLevel${index + 1}`,
    x: ((index % 3) - 1) * STALL.column,
    y: TOP + Math.floor(index / 3) * STALL.row,
  }),
);
/**
 * The text is empty here and is reached by its own name, such as labelLevelSpe1. The flag is named
 * as well, so that each button's can be shown or hidden alone.
 */
const special = (number: 1 | 2, x: number) =>
  button('', {
    name: `buttonLevelSpe${number}`,
    textName: `labelLevelSpe${number}`,
    tone: 'lilac',
    width: 256,
    x,
    y: 240,
    flag: `spriteAdv${number}`,
  });

/**
 * The levels follow the picture of the stall, because they must be drawn over it.
 */
export default root([
  land('day'),
  group({ centerX: 0, centerY: 0 }, [
    image('res/ui/cakes/stall.png', { centerX: 0, y: TOP - STALL.first.y }),
    ribbon('跳糕糕', { width: 320, y: -500 }),
    label('黛溶篇', 'caption', 200, { x: -100, y: -427, height: 32, fontSize: 22 }),
    ...levels,
    special(1, -134),
    special(2, 134),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    panel('dialog', { width: 540, height: 152, x: -270, y: -170 }, [
      label('完成1-9关可领', 'name', BAR, { x: 28, y: 20, height: 34, fontSize: 23 }),
      progress(BAR, 'pink', { name: 'barMask', x: 28, y: 60, height: 38 }),
      label('完成奖励', 'note', BAR, { x: 28, y: 104, fontSize: 20 }),
      way('buttonPiece', '碎片', 'res/icon/dairong_chip.png', { size: 80, x: 384, y: 70 }),
      way('buttonPeiZheng', '裴筝篇', 'res/ui/cakes/level11.png', { size: 80, x: 474, y: 70 }),
    ]),
  ]),
  backButton({ name: 'buttonBack' }),
]);
