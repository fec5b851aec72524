/** The card hub. The player's cards float in the middle of the hall, with the doors to everything else below them. */
import {
  atEdge,
  backdrop,
  box,
  button,
  group,
  hidden,
  image,
  kit,
  list,
  middle,
  pressable,
  redDot,
  root,
  roundButton,
  screen,
  sizeOf,
  type ViewNode,
} from '../../kit';
import cardItem from '../../prefab/cardHub/CardMainItem';

const picture = (name: string) => `res/ui/pnl_card_main/${name}.png`;

/** The room of one card. The panel scales the cards by their distance from the middle. */
const CELL = sizeOf(cardItem);
/**
 * The doors stand 276 apart across (x -138 and 138) and 124 apart down (y -196 and -72), so this
 * size leaves gaps of 14 and 8. A larger door needs new places too.
 */
const DOOR = { width: 262, height: 116 };

/**
 * `more` comes after the art and so lies on top of it. Its places count from the door's own
 * corner, not from the screen.
 */
const door = (name: string, art: string, x: number, y: number, more: readonly ViewNode[] = []) =>
  pressable(box({ name, ...DOOR, x, y }, [image(picture(art)), ...more]), 1.05);

/**
 * The season box is pressable as a whole and carries the name. The small button inside it has
 * none, so code can only look up the box. The doors hang from the bottom edge, which is why their
 * y is negative. The red dot of the first door is at x 262 - 14 = 248, just inside its right edge,
 * and moves along if DOOR gets wider.
 */
export default root([
  backdrop('res/ui/pnl_card_main/bg.jpg'),
  list('scrollView', screen.width, {
    cell: CELL,
    vertical: false,
    left: 0,
    right: 0,
    centerY: -34,
  }),
  group({ centerX: 0, top: 0 }, [image(picture('title'), { name: 'spriteTitle', x: -165, y: 14 })]),
  group({ name: 'nodeLeftTop', left: 0, top: 0 }, [
    roundButton('back', { name: 'buttonClose', x: 46, y: 58 }),
    pressable(
      box({ name: 'buttonToHotStage', width: 118, height: 150, x: 72, y: 196 }, [
        image(picture('season')),
        button('前往', { size: 'small', width: 96, x: 59, y: 118 }),
        hidden(image(picture('art_17'), { name: 'spriteTitleBg', x: -16, y: -40 })),
        image(kit('flag_hot'), { name: 'nodeRoleHouseHot2', x: 66, y: -12 }),
      ]),
      1.06,
    ),
  ]),
  group({ right: 0, top: 0 }, [
    pressable(
      box({ name: 'buttonCardBook', width: 118, height: 134, x: -70, y: 190 }, [
        image(picture('book')),
        redDot(106, 14),
      ]),
    ),
  ]),
  atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
    door('buttonCardDraw', 'draw', -138, -196, [redDot(DOOR.width - 14, 20)]),
    door('buttonCardStage', 'stage', 138, -196),
    door('buttonCardPvp', 'pvp', -138, -72),
    door('buttonCardDeal', 'deal', 138, -72, [
      image(picture('deal_sign'), { name: 'spriteDeal', ...middle, x: 64, y: 20 }),
    ]),
  ]),
]);
