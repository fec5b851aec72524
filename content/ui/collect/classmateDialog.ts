/** The dialogs about classmates who can be won: each looks over the edge of her board. */
import { BOARD, type PieceCount } from '../../art/jigsaw';
import { group, hidden, image, label, ribbon, type ViewNode } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { chipBoard } from './chipBoard';
import { BOARD_TOP, chipFrame, SCALE } from './chipDialog';

const FIGURE = { width: 262, height: 374 };

export const classmateDialog = (role: number, title: string, content: readonly ViewNode[]): ViewNode =>
  chipFrame(
    {
      figure: image(largeFigureOf(role), { ...FIGURE, centerX: 0, y: -501 }),
      title: ribbon(title, { width: 360, y: -238 }),
    },
    content,
  );

/** The classmate's board. Code shows as many pieces as the player has. */
export const ownBoard = (count: PieceCount, folder: string, scale = SCALE): ViewNode =>
  chipBoard(count, { folder, piece: 'spriteChip', x: (-BOARD.width * scale) / 2, y: BOARD_TOP, scale });

/** Where code writes a few coloured words, and the plain text that shows their place. */
export const coloredWords = (y: number): readonly ViewNode[] => [
  hidden(label('', 'body', 400, { name: 'labelDescCankao', x: -200, y, height: 80 })),
  group({ name: 'nodeLayoutDesc', y }),
];
