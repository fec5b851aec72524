/** An entry of the card book: a card with a button that leads to its guardian, or the tile that leads to more cards. */
import { BOOK_CELL } from '../../cards/bookCells';
import { box, buttonFace, called, cardBack, cardFace, cardHeight, hidden, image, kit, label } from '../../kit';

const WIDTH = 160;
const left = (BOOK_CELL.width - WIDTH) / 2;
const TOP = 20;
const foot = TOP + cardHeight(WIDTH) - 4;

/** Its list handles the taps, because it can distinguish them from scrolling. */
const way = (name: string, words: string, tone: 'lilac' | 'pink') =>
  buttonFace(words, { name, tone, size: 'small', width: 140, x: BOOK_CELL.width / 2, y: foot + 32 });

export default box(BOOK_CELL, [
  hidden(
    box({ name: 'spriteGetMore', ...BOOK_CELL }, [
      cardBack({ width: WIDTH, x: left, y: TOP, alpha: 0.55 }),
      image(kit('round_plus'), { x: BOOK_CELL.width / 2 - 32, y: TOP + 64 }),
      label('更多卡牌在等你', 'caption', WIDTH, { x: left, y: TOP + 148, height: 30, fontSize: 19 }),
      way('spriteBtnGetMore', '获得更多', 'pink'),
    ]),
  ),
  box({ name: 'boxCard', ...BOOK_CELL }, [
    called('face', cardFace({ width: WIDTH, x: left, y: TOP })),
    way('spriteBtnFairy', '守护仙子', 'lilac'),
  ]),
]);
