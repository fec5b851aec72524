/** The jigsaw of chips. Code shows as many of its pieces as the player has. */
import { BOARD, type PieceCount, piecesOf } from '../../art/jigsaw';
import { type Extra, holding, image, middle, sprite, type ViewNode } from '../../kit';

/** Without a folder of pictures code loads them: the board into this node, and the pieces into its children. */
export function chipBoard(count: PieceCount, { folder, ...extra }: Extra & { folder?: string } = {}): ViewNode {
  const pieces = piecesOf(count).map(({ x, y, width, height }, index) =>
    folder
      ? image(`${folder}/fragment_0${index + 1}.png`, { ...middle, x: x + width / 2, y: y + height / 2 })
      : sprite(width, height, { x, y }),
  );
  const board = folder ? image(`${folder}/gray_bg.png`, extra) : sprite(BOARD.width, BOARD.height, extra);
  return holding(board, pieces);
}
