/**
 * Cuts pictures into the pieces of a jigsaw. The board of a character or a pet fills with them as the player wins
 * chips.
 */
import { tones } from '../kit/theme/color';
import type { Picture } from './picture';
import { sparkles, sunGlow } from './scenes/nature';
import { photo } from './services/pieces';
import { box, clipped, contour, down, each, filled, line, moved, path } from './svg';

export const BOARD = { width: 300, height: 360 };

const GRIDS = { 4: [2, 2], 6: [2, 3], 9: [3, 3], 16: [4, 4] } as const;
export type PieceCount = keyof typeof GRIDS;

/** The tabs of a piece, as fractions of its shorter side: the radius of the knob, and half of its neck. */
const KNOB = 0.11;
const NECK = 0.07;
const EDGE = 3;
/** The radius of the board's corners. */
export const ROUND = 20;

interface Piece {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly outline: string;
}
/** Where the pieces lie on their board. Each picture is larger than its field by the tabs. */
export function piecesOf(count: PieceCount): Piece[] {
  const [columns, rows] = GRIDS[count];
  const width = BOARD.width / columns;
  const height = BOARD.height / rows;
  const short = Math.min(width, height);
  const margin = Math.ceil(short * (KNOB + Math.sqrt(KNOB ** 2 - NECK ** 2)) + EDGE);
  return Array.from({ length: count }, (_, index) => {
    const column = index % columns;
    const row = Math.floor(index / columns);
    // Tabs and notches alternate like the fields of a chessboard.
    const tabs = (column + row) % 2 === 0;
    const sides = [
      { isFlat: row === 0, isOut: !tabs },
      { isFlat: column === columns - 1, isOut: tabs },
      { isFlat: row === rows - 1, isOut: !tabs },
      { isFlat: column === 0, isOut: tabs },
    ];
    return {
      x: column * width - margin,
      y: row * height - margin,
      width: width + 2 * margin,
      height: height + 2 * margin,
      outline: outlineOf(margin, width, height, sides),
    };
  });
}

function outlineOf(
  margin: number,
  width: number,
  height: number,
  sides: readonly { isFlat: boolean; isOut: boolean }[],
): string {
  const left = margin;
  const top = margin;
  const right = margin + width;
  const bottom = margin + height;
  const corners = [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ] as const;
  const short = Math.min(width, height);
  /** The corners of the board are round. */
  const isRound = (corner: number) => sides[corner % 4]!.isFlat && sides[(corner + 3) % 4]!.isFlat;
  const lines = sides.map(({ isFlat, isOut }, side) => {
    const [fromX, fromY] = corners[side]!;
    const [toX, toY] = corners[(side + 1) % 4]!;
    const length = Math.hypot(toX - fromX, toY - fromY);
    const at = (way: number) => `${fromX + ((toX - fromX) * way) / length},${fromY + ((toY - fromY) * way) / length}`;
    const start = isRound(side) ? `Q${fromX},${fromY} ${at(ROUND)}` : `L${fromX},${fromY}`;
    const end = `L${at(isRound(side + 1) ? length - ROUND : length)}`;
    if (isFlat) return `${start} ${end}`;
    const neck = short * NECK;
    const knob = short * KNOB;
    return `${start} L${at(length / 2 - neck)} A${knob},${knob} 0 1 ${isOut ? 1 : 0} ${at(length / 2 + neck)} ${end}`;
  });
  // The last side ends where the first starts.
  const first = isRound(0) ? `${left},${top + ROUND}` : `${left},${top}`;
  return `M${first} ${lines.join(' ')}Z`;
}

/** What a complete board shows, drawn from its top left corner. */
export type Motif = () => string;

/** A figure with these proportions in front of a soft light. */
export const figureInLight =
  (file: string, aspect = 1): Motif =>
  () => {
    const height = Math.min(BOARD.height - 20, (BOARD.width - 20) / aspect);
    const width = height * aspect;
    return (
      filled(BOARD.width, BOARD.height, down('#a9bdfb', '#d9c6f9', '#fbd0e6', '#ffe6d8')) +
      sunGlow(BOARD.width / 2, BOARD.height * 0.5, 180) +
      sparkles(file.length, 16, BOARD.width, BOARD.height) +
      photo(file, (BOARD.width - width) / 2, BOARD.height - height - 8, width, height)
    );
  };

/** The motif, dark and grey, with the outlines of its pieces. */
export const emptyBoard = (count: PieceCount, motif: Motif) =>
  clipped(
    box(0, 0, BOARD.width, BOARD.height, ROUND),
    motif(),
    box(0, 0, BOARD.width, BOARD.height, 0, { fill: down('#7c66cf', '#a384dd', '#d09be0'), 'fill-opacity': 0.74 }),
    each(piecesOf(count), ({ x, y, outline }) =>
      moved(
        x,
        y,
        line(outline, '#fff', 4),
        path(outline, contour(tones.lilac.deep, 1.5, { 'stroke-dasharray': '7 6' })),
      ),
    ),
  );
/** A piece of the motif, drawn from its own top left corner. */
export const drawPiece = ({ x, y, outline }: Piece, motif: Motif) =>
  clipped(path(outline), moved(-x, -y, motif()), line(outline, '#fff', EDGE * 2, { 'stroke-opacity': 0.85 }));

/**
 * The pictures of a board: "gray_bg.png", which shows the motif dark and grey, and "fragment_01.png" and so on, row by
 * row.
 */
export const jigsaw = (folder: string, count: PieceCount, motif: Motif): Picture[] => [
  { path: `${folder}/gray_bg.png`, ...BOARD, draw: () => emptyBoard(count, motif) },
  ...piecesOf(count).map(
    (piece, index): Picture => ({
      path: `${folder}/fragment_0${index + 1}.png`,
      width: piece.width,
      height: piece.height,
      draw: () => drawPiece(piece, motif),
    }),
  ),
];
