/** What the views of each kind of homework share. */
import {
  backButton,
  backdrop,
  button,
  group,
  image,
  middle,
  panel,
  pictureBox,
  plate,
  root,
  sprite,
  type ViewNode,
} from '../../kit';
import { HOMEWORK, marking, picture, title } from './marking';
import { BOARD } from './pairs';
import { PIECES, pieceOf } from './puzzles';

export const PAPER = { width: 492, height: 620 };
export const paper = image(picture('paper'), { centerX: 0, centerY: 0 });

/** The three pieces, which code puts into their places. */
export const pieces = (name: string) =>
  PIECES.map((piece, index) => {
    const { width, height } = pieceOf(piece);
    return pictureBox(width, height, { name: `${name}${index + 1}`, ...middle });
  });

export const markedPuzzle = (isTeacher: boolean) => {
  const places = PIECES.map((piece) => pieceOf(piece).place);
  const photo = pieces('spritePhoto');
  // The places of a student's puzzle are complete; those of an invented one only say how far each piece is off.
  const laid = photo.map((piece, index) =>
    isTeacher ? group({ x: places[index]![0], y: places[index]![1] }, [piece]) : piece,
  );
  return marking({ rows: ['饰品', '头发', '衣服'], step: 200, isTeacher }, [
    group({ scale: HOMEWORK.width / PAPER.width }, [paper, group({ name: 'nodePhotos' }, laid)]),
  ]);
};

export const markedLines = (isTeacher: boolean) => {
  const scale = 160 / BOARD.step;
  return marking({ rows: ['第一组', '第二组', '第三组'], step: 160, isTeacher }, [
    group({
      name: 'nodeTest',
      x: (-BOARD.width / 2) * scale,
      y: (-BOARD.step - BOARD.card / 2) * scale,
      scale,
    }),
  ]);
};

/** The size of a sum with its buttons below it. */
export const SUM = { width: 520, height: 226, things: 138 };
/** The card of each sum, from top to bottom. */
export const SUM_CARDS = ['card_pink', 'card_gold', 'card_mint'] as const;
export const markedSums = (isTeacher: boolean) => {
  const scale = HOMEWORK.width / SUM.width;
  return marking({ rows: ['第一题', '第二题', '第三题'], step: 160, isTeacher }, [
    ...SUM_CARDS.map((card, index) => panel(card, { x: -190, y: index * 160 - 235, width: 380, height: 150 })),
    ...[-160, 0, 160].map((y, index) =>
      group({
        name: `nodeTest${index + 1}`,
        x: (-SUM.width / 2) * scale,
        y: y - (SUM.things / 2 + 8) * scale,
        scale,
      }),
    ),
  ]);
};

/** A screen on which the player does homework for a student. */
export const studentStage = (tip: ViewNode, content: readonly ViewNode[], end: readonly ViewNode[] = []) =>
  root([
    backdrop(picture('bg', 'jpg')),
    group({ centerX: 0, centerY: 0 }, [
      ...content,
      sprite(104, 104, { name: 'spriteRoleIcon', x: -272, y: -404 }),
      tip,
      ...end,
    ]),
    title,
    backButton({ x: 44, y: 56 }),
  ]);
export const tip = (words: string, width: number, names: { name?: string; labelName?: string } = {}) =>
  plate('card', words, width, 76, {
    name: names.name,
    x: -160,
    y: -388,
    textName: names.labelName,
    style: 'body',
    fontSize: 23,
    wordWrap: true,
  });

export const handIn = button('交 卷', { name: 'buttonFinished', size: 'large', width: 250, y: 452 });
export const sheet = (height: number, y: number) => panel('dialog', { width: 560, height, x: -280, y });
