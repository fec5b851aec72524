/** The card book: tabs for the rarities, and below them the cards, or the pictures on which cards belong together. */
import { BOOK_CELL, GROUP_CELL } from '../../cards/bookCells';
import { rarityMark } from '../../cards/rarityMark';
import {
  box,
  button,
  column,
  group,
  hidden,
  image,
  label,
  list,
  mask,
  middle,
  panel,
  pressable,
  redDot,
  ribbon,
  root,
  roundButton,
  tabFace,
} from '../../kit';

/**
 * The tabs, the lists and the buttons are all placed from this size.
 */
const BOOK = { width: 564, height: 976 };
const TAB = { width: 98, height: 64, gap: 7 };
/**
 * What five tabs and four gaps leave of the width, halved: (564 - 490 - 28) / 2 = 23.
 */
const LEFT = (BOOK.width - 5 * TAB.width - 4 * TAB.gap) / 2;
/**
 * The second row of tabs ends at 148 + 32 = 180, so 12 remain above the list.
 */
const LIST_TOP = 192;
/**
 * Three cells wide. The 96 at the bottom are for the draw button, which leaves 976 - 192 - 96 =
 * 688 for the list.
 */
const LIST = { width: BOOK_CELL.width * 3, height: BOOK.height - LIST_TOP - 96 };

/**
 * Gives the middle of a tab, five to a row, counted from 0. Place 7 is the third of the second
 * row: x is 23 + 2 * 105 + 49 = 282, y is 88 + 60 = 148.
 */
const tabAt = (place: number) => ({
  x: LEFT + (place % 5) * (TAB.width + TAB.gap) + TAB.width / 2,
  y: 88 + Math.floor(place / 5) * 60,
});
/**
 * Takes place 0; the tab for all cards has place 1, so the rarities begin at 2.
 */
const groupMark = pressable(
  box({ name: 'buttonTypeCardGroup', width: TAB.width, height: TAB.height, ...tabAt(0) }, [
    tabFace('卡组', 'gold', TAB.width),
    redDot(TAB.width - 8, 12),
  ]),
);
/**
 * The order is the order of the tabs, and each word is also part of a button's name, as in
 * buttonTypeSSR. Eight rarities and the two other tabs fill both rows; one more would begin a
 * third at y 208, on top of the list.
 */
const RARITIES = ['TGR', 'SGR', 'TR', 'UR', 'SSR', 'SR', 'R', 'N'];

/**
 * The two lists share this place, so that one can replace the other.
 */
const place = { x: (BOOK.width - LIST.width) / 2, y: LIST_TOP, ...LIST };
/**
 * Belongs to the box of the cards and thus vanishes with it when the groups are shown. Its x
 * counts from the list, not from the book.
 */
const noCard = hidden(
  box({ name: 'spriteNoCard', width: 300, height: 260, x: (LIST.width - 300) / 2, y: 170 }, [
    column({}, [
      image('res/ui/card/back.png', { width: 110, height: 161 }),
      label('还没有卡牌，快去抽一包吧！', 'body', 300, { height: 40 }),
    ]),
  ]),
);

/**
 * The book opens on the cards: the box of the groups starts hidden, and code must switch both
 * boxes together, or the lists would lie over each other.
 */
export default root([
  mask(),
  panel('dialog_lilac', { ...BOOK, name: 'bg', ...middle, centerX: 0, centerY: 12 }, [
    groupMark,
    rarityMark('buttonTypeAll', '全部', { width: TAB.width, ...tabAt(1) }),
    ...RARITIES.map((rarity, index) =>
      rarityMark(`buttonType${rarity}`, rarity, { width: TAB.width, ...tabAt(index + 2) }),
    ),
    box({ name: 'boxCardTypes', ...place }, [list('scrollView', LIST.height, { cell: BOOK_CELL, columns: 3 }), noCard]),
    hidden(box({ name: 'boxCardGroup', ...place }, [list('scrollViewCardGroup', LIST.height, { cell: GROUP_CELL })])),
    button('去抽卡', { name: 'buttonToDrawCard', x: BOOK.width / 2, y: BOOK.height - 54, width: 230 }),
    hidden(button('禁止恢复滚动', { name: 'buttonDebug', tone: 'lilac', size: 'small', x: 460, y: BOOK.height - 54 })),
    group({ name: 'spriteTitle', x: BOOK.width / 2, y: -26 }, [ribbon('卡牌图鉴', { tone: 'lilac', width: 300 })]),
    roundButton('close', { name: 'buttonClose', x: BOOK.width - 22, y: 18 }),
  ]),
]);
