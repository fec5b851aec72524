/*
 * Lays four picture pieces on a grey ground beside a portrait, with buttons that light a piece for
 * 100 diamonds or through a video. Three other buttons share one place that overlaps these two, so
 * code has to show one set at a time.
 */
import { button, image, label, panel, paper, priced, ribbon } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

/**
 * The 22 is also the number given to largeFigureOf, so the pieces and the portrait have to change
 * together.
 */
const folder = 'res/icon_role_fragment/22';
const CHIP = { width: 100, height: 120 };
const BOARD_X = 252;

/**
 * Pieces 1 and 2 are above, 3 and 4 below. Piece 3 gets column (3 - 1) % 2 = 0 and the lower row,
 * so x 252 and y 82 + 120 = 202.
 */
export default paper({ width: 500, height: 700, close: 'buttonClose' }, [
  ribbon('蝉公主', { width: 280, y: -30 }),
  panel('card_sky', { width: 190, height: 266, x: 30, y: 70 }, [
    image(largeFigureOf(22), { x: 8, y: 8, width: 174, height: 248 }),
  ]),
  image(`${folder}/gray_bg.png`, { x: BOARD_X, y: 82, width: 2 * CHIP.width, height: 2 * CHIP.height }),
  ...[1, 2, 3, 4].map((chip) =>
    image(`${folder}/fragment_0${chip}.png`, {
      name: `spriteChip${chip}`,
      ...CHIP,
      x: BOARD_X + ((chip - 1) % 2) * CHIP.width,
      y: 82 + (chip > 2 ? CHIP.height : 0),
    }),
  ),
  label('完成逃离蝉公主，集齐碎片\n缔结蝉公主契约', 'body', 430, { x: 35, y: 348, height: 90, wordWrap: true }),
  priced('点亮1片碎片', 100, { name: 'buttonAdd', width: 260, x: 250, y: 522 }),
  button('免费点亮', { name: 'buttonAddAd', sign: 'video', width: 240, x: 250, y: 608 }),
  button('立即前往', { name: 'buttonGo', width: 240, x: 250, y: 565 }),
  button('好的', { name: 'buttonSure', width: 240, x: 250, y: 565 }),
  button('前往解锁', { name: 'buttonUnlock', width: 240, x: 250, y: 565 }),
]);
