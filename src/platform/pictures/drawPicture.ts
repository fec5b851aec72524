/** The picture of a 2D node, at the node's size: stretched, or with borders that keep their size. */
import {
  Container,
  NineSliceSprite,
  Sprite as PixiSprite,
  Texture as PixiTexture,
  Rectangle,
  TilingSprite,
} from '../pixi';

/** Borders of a picture in its own pixels. */
export interface SizeGrid {
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly left: number;
  /** Whether the middle is tiled instead of stretched. */
  readonly tiled: boolean;
}

/** Draws the picture in that size. Reuses `view` if it is of the right kind, otherwise creates a new one. */
export function drawPicture(
  view: Container | null,
  texture: PixiTexture,
  width: number,
  height: number,
  grid: SizeGrid | null,
): Container {
  if (grid?.tiled) return drawTiled(texture, width, height, grid);
  if (grid) {
    const sliced = view instanceof NineSliceSprite ? view : new NineSliceSprite({ texture });
    const { left: leftWidth, top: topHeight, right: rightWidth, bottom: bottomHeight } = grid;
    return Object.assign(sliced, { texture, leftWidth, topHeight, rightWidth, bottomHeight, width, height });
  }
  const sprite = view instanceof PixiSprite ? view : new PixiSprite();
  sprite.texture = texture;
  sprite.scale.set(width / texture.orig.width, height / texture.orig.height);
  return sprite;
}

/** Three rows of three pieces; the middle one repeats. This is rare, so it is created again for each size. */
function drawTiled({ source, frame, orig }: PixiTexture, width: number, height: number, grid: SizeGrid): Container {
  const density = frame.width / orig.width;
  const cut = ({ start, size }: Span, { start: top, size: rows }: Span) =>
    new PixiTexture({
      source,
      frame: new Rectangle(frame.x + start * density, frame.y + top * density, size * density, rows * density),
      orig: new Rectangle(0, 0, size, rows),
    });
  const view = new Container();
  const columns = spansOf(orig.width, width, grid.left, grid.right);
  const rows = spansOf(orig.height, height, grid.top, grid.bottom);
  for (const [y, row] of rows.entries()) {
    for (const [x, column] of columns.entries()) {
      if (row.size <= 0 || column.size <= 0 || row.shownSize <= 0 || column.shownSize <= 0) continue;
      const Piece = x === 1 && y === 1 ? TilingSprite : PixiSprite;
      const texture = cut(column, row);
      const piece = new Piece({ texture, width: column.shownSize, height: row.shownSize });
      piece.position.set(column.shownStart, row.shownStart);
      piece.once('destroyed', () => texture.destroy());
      view.addChild(piece);
    }
  }
  return view;
}

/** A piece of a side: where it is in the picture, and where it is shown. */
interface Span {
  readonly start: number;
  readonly size: number;
  readonly shownStart: number;
  readonly shownSize: number;
}
function spansOf(size: number, shownSize: number, first: number, last: number): Span[] {
  return [
    { start: 0, size: first, shownStart: 0, shownSize: first },
    { start: first, size: size - first - last, shownStart: first, shownSize: shownSize - first - last },
    { start: size - last, size: last, shownStart: shownSize - last, shownSize: last },
  ];
}
