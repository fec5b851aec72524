/**
 * The steamer with its three little plates, and the choices below it. Everything that flies is in one node, whose scale
 * makes the distances in the code fit the cells of the list.
 */
import {
  backButton,
  backdrop,
  button,
  group,
  image,
  list,
  middle,
  panel,
  pictureBox,
  root,
  sizeOf,
  type ViewNode,
} from '../../kit';
import choiceItem from '../../prefab/festivals/ZongZiItem';

const picture = (name: string, ending = 'png') => `res/ui/pnl_make_zongzi/${name}.${ending}`;

const CELL = sizeOf(choiceItem);
const LIST = { width: 3 * CELL.width, height: 2 * CELL.height, y: 92 };
/** In the code the columns are 185 apart and the rows 160; the middle column is at 370, the top row at 338. */
const SCALE = CELL.width / 185;
const WAYS = { x: -370 * SCALE, y: LIST.y + CELL.height / 2 - 338 * SCALE };
const STEAMER = { width: 500, height: 420, y: -378 };

/** A node at this place, which is relative to the middle of the steamer's picture. */
const onSteamer = (name: string, x: number, y: number, size: number): ViewNode =>
  pictureBox(size / SCALE, size / SCALE, {
    name,
    ...middle,
    x: (x - WAYS.x) / SCALE,
    y: (STEAMER.y + y - WAYS.y) / SCALE,
  });

export default root([
  backdrop(picture('bg', 'jpg'), { name: 'bg' }),
  group({ centerX: 0, centerY: 0 }, [
    image(picture('steamer'), { name: 'spritePanzi', ...STEAMER, x: -STEAMER.width / 2 }),
    panel('dialog', { name: 'boxBg', width: 560, height: LIST.height + 30, x: -280, y: LIST.y - 15 }),
    list('scrollView', LIST.height, {
      x: -LIST.width / 2,
      y: LIST.y,
      cell: CELL,
      columns: 3,
    }),
    image(picture('art_06'), { name: 'imageTip', ...middle, y: LIST.y - 36 }),
    group({ ...WAYS, scale: SCALE }, [
      onSteamer('spriteFilling', -104, 246, 140),
      onSteamer('spriteFlavour', 104, 246, 140),
      onSteamer('spriteShape', 0, 112, 140),
      onSteamer('spriteMerge', 0, 200, 10),
      onSteamer('spriteAnimIcon', 0, 200, 140),
    ]),
    image(picture('box'), { name: 'spriteBox', ...middle, y: STEAMER.y + 200 }),
    button('下一步', { name: 'buttonNext2', tone: 'lilac', size: 'large', width: 240, y: 454 }),
    button('下一步', { name: 'buttonNext', size: 'large', width: 240, y: 454 }),
  ]),
  group({ centerX: 0, top: 0 }, [image(picture('title'), { name: 'spriteTitle', ...middle, y: 70 })]),
  backButton(),
]);
