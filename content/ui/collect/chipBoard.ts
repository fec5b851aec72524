import { BOARD, type PieceCount, piecesOf } from '../../art/jigsaw';
import { called, type Extra, hidden, holding, image, kit, middle, sprite, type ViewNode } from '../../kit';

interface BoardOptions extends Extra {
  /** The folder of the pictures. Without it, code loads the board into this node, and the pieces into its children. */
  readonly folder?: string;
  /** The name of the pieces, to which a number and a "light" are added. */
  readonly piece?: string;
}
/** The jigsaw of chips. Code shows as many of its pieces as the player has. */
export function chipBoard(count: PieceCount, { folder, piece, ...extra }: BoardOptions = {}): ViewNode {
  const pieces = piecesOf(count).map(({ x, y, width, height }, index) => {
    if (!folder) return sprite(width, height, { x, y });
    const place = { ...middle, x: x + width / 2, y: y + height / 2 };
    const skin = `${folder}/fragment_0${index + 1}.png`;
    return piece
      ? holding(image(skin, { name: `${piece}${index + 1}`, ...place }), [lightOver(width, height)])
      : image(skin, place);
  });
  const board = folder ? image(`${folder}/gray_bg.png`, extra) : sprite(BOARD.width, BOARD.height, extra);
  return holding(board, pieces);
}

/** It is hidden until a new piece flies in. */
function lightOver(width: number, height: number): ViewNode {
  const size = 1.7 * Math.max(width, height);
  const light = image(kit('shine'), { ...middle, x: width / 2, y: height / 2, width: size, height: size });
  return called('light', hidden(light));
}
