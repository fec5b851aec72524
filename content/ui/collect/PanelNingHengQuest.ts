/** The board of character 12: her picture in 16 pieces, and the quests that bring them. */
import { BOARD } from '../../art/jigsaw';
import {
  backButton,
  backdrop,
  box,
  button,
  holding,
  icon,
  image,
  label,
  list,
  middle,
  panel,
  progress,
  ribbon,
  root,
  screen,
  sprite,
} from '../../kit';
import { chipBoard } from './chipBoard';

/**
 * The chip board takes this as its scale, while the mask gets the multiplied size. Both must use
 * the same number, or the mask no longer fits the pieces.
 */
const ZOOM = 1.1;
const size = { width: BOARD.width * ZOOM, height: BOARD.height * ZOOM };
/**
 * Only the board is centred by calculation. The row, the list and the contract button below have
 * fixed places around x 288 (68 + 440 / 2, 28 + 520 / 2), and their y does not follow a change of
 * ZOOM.
 */
const place = { x: (screen.width - size.width) / 2, y: 104 };
const ROW = { width: 520, height: 112 };

/**
 * The board itself is called spriteChip and its pieces spriteChip1 to spriteChip16. The zero in
 * the names of their pictures is a fixed prefix, so the tenth piece is fragment_010.png.
 */
export default root([
  backdrop('res/ui/scene/garden.jpg'),
  box({ name: 'nodeAll', width: screen.width, height: screen.height, centerX: 0, centerY: 0 }, [
    panel('card', { x: place.x - 16, y: place.y - 16, width: size.width + 32, height: size.height + 32 }),
    chipBoard(16, {
      name: 'spriteChip',
      piece: 'spriteChip',
      folder: 'res/icon_role_fragment/12/quests',
      ...place,
      scale: ZOOM,
    }),
    image('res/ui/pnl_ning_heng_quest/mask.png', { name: 'spriteChipMask', ...place, ...size }),
    panel('row', { x: 68, y: 522, width: 440, height: 84 }),
    label('集齐16枚碎片，就能和宁蘅缔结契约！', 'body', 500, {
      name: 'labelTips',
      x: 38,
      y: 528,
      height: 32,
      fontSize: 22,
    }),
    progress(290, 'pink', { name: 'barMaskChips', x: 96, y: 566, height: 32 }),
    sprite(0, 0, { name: 'layoutChipCount', x: 436, y: 571 }),
    list('scrollView', 340, { cell: ROW, x: 28, y: 614, isSpread: true }),
    holding(button('缔结契约', { name: 'buttonContract', size: 'large', width: 320, x: 288, y: 780 }), [
      image(icon('heart'), { name: 'spriteContract', ...middle, x: 12, y: 12, width: 84, height: 84 }),
    ]),
  ]),
  ribbon('宁蘅的拼图', { top: 22 }),
  backButton({ y: 58 }),
]);
