/** The jigsaw boards of the characters, and the butterfly above its own. */
import roles from '../../cfg/role_contract_db';
import { tones } from '../../kit/theme/color';
import { around } from '../arranged';
import { BOARD, drawPiece, emptyBoard, jigsaw, type Motif, piecesOf } from '../jigsaw';
import { heart, star4 } from '../motifs';
import { type Picture, pasted } from '../picture';
import { largeBustFile } from '../portraits';
import { photo } from '../services/pieces';
import { filled, moved, path, round, times } from '../svg';
import { groundAt } from './clients';

/** The character is larger than the board, so that her face fills it. */
const BUST = 420;

/** The character before rays, hearts and stars. */
export const portraitOf =
  (role: number): Motif =>
  () => {
    const { light, main, deep } = tones[groundAt(role)];
    const { width, height } = BOARD;
    return (
      filled(width, height, round(['#fff', light, main, deep], 0.5, 0.45, 0.8)) +
      around(width / 2, height / 2, 10, path('M0,0 L-24,-260 H24Z', { fill: '#fff', 'fill-opacity': 0.2 })) +
      times(16, (i) => {
        const x = (i * 97 + 22) % width;
        const y = (i * 61 + 30) % height;
        if (i % 2) return star4(x, y, 14 + (i % 3) * 6);
        return heart(x, y, 12 + (i % 4) * 4, { fill: '#fff', 'fill-opacity': 0.65 });
      }) +
      photo(largeBustFile(role), (width - BUST) / 2, 8, BUST, BUST)
    );
  };

/** This character has a second board, for her quests. */
const WITH_QUESTS = 12;
/** Dialogs that give chips one by one show which piece it is. */
const SINGLE_CHIPS = [
  { role: 14, count: 4, folder: 'kecen', digits: 1 },
  { role: 20, count: 6, folder: 'yikefu', digits: 2 },
] as const;

export default [
  // The butterfly is above its own board.
  pasted('res/ui/pnl_collect_main/collect_pet/art_05.png', 'content/taken/res/icon/pet/5.png', 280, 280),
  ...Object.values(roles).flatMap(({ contractIdx, showFragmentNum }) =>
    showFragmentNum ? jigsaw(`res/icon_role_fragment/${contractIdx}`, showFragmentNum, portraitOf(contractIdx)) : [],
  ),
  ...jigsaw(`res/icon_role_fragment/${WITH_QUESTS}/quests`, 16, portraitOf(WITH_QUESTS)),
  ...jigsaw('res/ui/pnl_class_role_get/kecen', 4, portraitOf(14)),
  ...SINGLE_CHIPS.flatMap(({ role, count, folder, digits }) =>
    piecesOf(count).map(
      (piece, index): Picture => ({
        path: `res/ui/pnl_class_role_get/${folder}/icon_${String(index + 1).padStart(digits, '0')}.png`,
        ...BOARD,
        // A single piece may show half a face, so it is shown in its place on the pale board.
        draw: () => emptyBoard(count, portraitOf(role)) + moved(piece.x, piece.y, drawPiece(piece, portraitOf(role))),
      }),
    ),
  ),
];
