import { loader, Sprite } from '../../../platform';
import type { ScrollView } from '../../../ui/components/ScrollView';
import { WAY, WAY_PICTURES, type WayName, wayPicture } from './way';

const HEIGHT = WAY.row * WAY.rowsInPicture;
/** A picture loads when it is this close to the window, and is freed at twice that distance. */
const NEAR = HEIGHT;

interface Piece {
  readonly sprite: Sprite;
  readonly url: string;
  isLoaded: boolean;
}

/**
 * The painted path behind the rows of a list, which starts at the lowest row. Only the pictures near the window are
 * kept.
 */
export class PaintedWay {
  private readonly ground = new Sprite();
  private pieces: Piece[] = [];
  private way: WayName | null = null;

  constructor(private readonly list: ScrollView) {}

  /** Shows a path. The list must already have its rows. */
  show(way: WayName) {
    const { content } = this.list;
    if (this.way !== way) this.lay(way);
    content.addChildAt(this.ground, 0);
    this.ground.pos((content.width - WAY.width) / 2, content.height);
    this.refresh();
  }
  private lay(way: WayName) {
    this.way = way;
    for (const { sprite } of this.pieces) sprite.destroy();
    this.pieces = Array.from({ length: WAY_PICTURES[way] }, (_, index) => {
      const sprite = this.ground.addChild(new Sprite());
      Object.assign(sprite, { y: -HEIGHT * (index + 1), width: WAY.width, height: HEIGHT });
      return { sprite, url: wayPicture(way, index), isLoaded: false };
    });
  }

  /** Loads the pictures that come near. The list calls this when it scrolls. */
  refresh() {
    const { content, height } = this.list;
    for (const piece of this.pieces) {
      const top = content.y + this.ground.y + piece.sprite.y;
      const distance = Math.max(0, top - height, -top - HEIGHT);
      if (!piece.isLoaded && distance < NEAR) {
        piece.sprite.loadImage(piece.url);
        piece.isLoaded = true;
      } else if (piece.isLoaded && distance > 2 * NEAR) {
        piece.sprite.texture = null;
        loader.getRes(piece.url, 'image')?.destroy(true);
        piece.isLoaded = false;
      }
    }
  }
}
