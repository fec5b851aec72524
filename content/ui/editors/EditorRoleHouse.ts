/** The editor of the houses' event files: moments, their actions, and the chosen action. */
import { beyond, box, image, list, root, screen, scroll, wholeScreen } from '../../kit';
import { editorButton, editorLabel, editorTick } from './parts';

/**
 * Covers the screen with a plate that stops taps, and arranges the developers' tools on it. Two
 * rows of buttons fill the space above `TOP`, and three columns of equal height start there. The
 * second row begins at 44 and its buttons are 32 high, so they end 8 above the columns.
 */
const TOP = 84;
/**
 * The 120 are the 84 above the columns and 36 below them, where the line with the shortcuts
 * stands.
 */
const HEIGHT = screen.height - 120;
/** The plate's round corners are outside the screen. */
const desk = { left: -8, right: -8, top: -beyond - 8, bottom: -beyond - 8 };

/**
 * The columns are 4 apart: 4 + 128 = 132, then 136 + 162 = 298, then 302. The two selecting
 * buttons pass an empty text because the text in their caption options replaces it.
 */
export default root([
  // No tap gets past the editor.
  box({ ...wholeScreen, mouseEnabled: true }),
  image('res/debug/desk.png', desk),

  editorButton(
    '',
    166,
    { name: 'buttonSelectHouseId', x: 6, y: 6 },
    { name: 'labelSelectHouseId', text: '选择娃娃屋' },
  ),
  editorButton(
    '',
    160,
    { name: 'buttonSelectPartId', x: 178, y: 6 },
    { name: 'labelSelectPartId', text: '选择部件id' },
  ),
  editorButton('添加条件', 90, { name: 'buttonAddCondition', x: 344, y: 6 }),
  editorButton('保存', 76, { name: 'buttonSave', x: 440, y: 6, skin: 'res/debug/btn02.png' }),
  editorButton('X', 44, { name: 'buttonClose', x: 522, y: 6 }),

  editorButton('全局变量', 90, { name: 'buttonGlobalVar', x: 6, y: 44 }),
  editorButton('全局开关', 90, { name: 'buttonGlobalSwitch', x: 102, y: 44 }),
  editorButton('局部变量', 90, { name: 'buttonLocalVar', x: 198, y: 44 }),
  editorButton('验证数据', 90, { name: 'buttonCheck', x: 344, y: 44 }),
  editorTick('toggleAutoSave', { x: 446, y: 47 }),
  editorLabel('每10秒\n自动保存', 90, { x: 478, y: 42, height: 36, fontSize: 15, wordWrap: true }),

  list('scrollEvent', HEIGHT, { x: 4, y: TOP, cell: { width: 128, height: 38 } }),
  list('scrollCondition', HEIGHT, { x: 136, y: TOP, cell: { width: 162, height: 104 } }),
  scroll('scrollAction', 270, HEIGHT, box({ width: 270, height: HEIGHT }), { x: 302, y: TOP }),
  editorLabel('保存ctrl+1 隐藏ctrl+2 显示ctrl+3', 400, { x: 8, bottom: 3, height: 24, fontSize: 16, color: '#b9a9ee' }),
]);
