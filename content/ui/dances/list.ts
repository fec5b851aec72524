/** The dances of a ball: a full page, and the card of each dance. */
import {
  backButton,
  backdrop,
  box,
  button,
  group,
  hidden,
  icon,
  image,
  label,
  list,
  middle,
  panel,
  plate,
  ribbon,
  root,
  sheet,
  sprite,
  stars,
  type ViewNode,
} from '../../kit';

/**
 * The space of one dance in the list. Two columns make 528, so the list starts at x -264 to stand
 * in the middle.
 */
const CELL = { width: 264, height: 286 };
/**
 * Smaller than the cell, which leaves 8 at the left, right and top, and 10 below.
 */
const CARD = { width: 248, height: 268 };
/**
 * The frame is 16 larger than this and `spriteBg` 2 larger, so the frame of 120 keeps a rim of 7
 * around the 106 of `spriteBg`.
 */
const ICON = 104;

/** The page with a title over two columns of dances. Code fits the list's height to the screen. */
export const danceList = (background: string): ViewNode =>
  root([
    backdrop(background),
    group({ centerX: 0, top: 0 }, [
      ribbon('舞步预览', { y: 27 }),
      list('scrollView', 720, { x: -CELL.width, y: 134, cell: CELL, columns: 2 }),
    ]),
    // The list ends behind this sheet on every screen.
    sheet(194),
    group({ centerX: 0, bottom: 0 }, [
      label('每支舞都藏在画板的一个格子里，\n跳过一次，就能随时查看！', 'name', 400, {
        x: -200,
        y: -128,
        height: 84,
        fontSize: 25,
        wordWrap: true,
      }),
      image(icon('dance'), { ...middle, x: -236, y: -84, width: 84, height: 84, rotation: -10 }),
      image(icon('music'), { ...middle, x: 236, y: -84, width: 76, height: 76, rotation: 10 }),
    ]),
    backButton(),
  ]);

/**
 * The root has the size of a cell, so the margins around the card separate neighbours. The name
 * and the pictures start empty and are reached by node name. Both buttons lie at x 124, y 234 and
 * start hidden: show one at a time, or `buttonAdv` covers `buttonShow`. `spriteNew` starts at y
 * 137 and overlaps the foot of the frame, which ends at 166.
 */
export const danceCard: ViewNode = box(CELL, [
  panel('card', { ...CARD, x: 8, y: 8 }, [
    label('', 'name', CARD.width - 24, { name: 'labelName', x: 12, y: 12, height: 36, fontSize: 25 }),
    image('res/ui/pnl_dance/dance_frame.png', {
      x: (CARD.width - ICON - 16) / 2,
      y: 46,
      width: ICON + 16,
      height: ICON + 16,
    }),
    sprite(ICON + 2, ICON + 2, { name: 'spriteBg', x: (CARD.width - ICON - 2) / 2, y: 53 }),
    sprite(84, 84, { name: 'spriteIcon', x: (CARD.width - 84) / 2, y: 46 + (ICON + 16 - 84) / 2 }),
    stars('stars', 26, { x: CARD.width / 2, y: 174 }),
    hidden(plate('pill', '未跳过', 92, 32, { name: 'spriteNew', x: (CARD.width - 92) / 2, y: 137, fontSize: 19 })),
    hidden(
      button('查 看', { name: 'buttonShow', size: 'small', tone: 'lilac', width: 150, x: CARD.width / 2, y: 234 }),
    ),
    hidden(
      button('教我跳', {
        name: 'buttonAdv',
        size: 'small',
        width: 170,
        x: CARD.width / 2,
        y: 234,
        flag: 'spriteAdFlag',
      }),
    ),
  ]),
]);
