import type { Done } from '../../contracts/shared';
import { PROP, tween } from '../../core/motion/tween';
import { Sprite, Texture } from '../../platform';
import { spriteScreenShot } from '../helper/pictures';
import { pivotOnMiddle } from '../helper/places';

const COLUMNS = 20;
const ROWS = 30;

/** Seconds in which a piece vanishes, and seconds between two neighbours of a wave. */
const VANISH = 0.3;
const WAVE = 0.015;
/** The longest that a piece waits when the pieces vanish in random order. */
const LONGEST_WAIT = 0.25;

/** A picture of a node as it is now, in small pieces that crumble away. It can be played only once. */
export class ScreenPieceEffect extends Sprite {
  private readonly capture: Texture | undefined;
  private readonly pieces: { readonly column: number; readonly row: number; readonly node: Sprite }[] = [];

  /** Takes the picture. The caller adds the effect where it should appear. */
  constructor(node: Sprite) {
    super();
    this.name = 'effectNode';
    this.capture = spriteScreenShot(node);
    if (this.capture) this.cut(this.capture);
  }
  private cut(capture: Texture) {
    const width = Math.ceil(capture.width / COLUMNS);
    const height = Math.ceil(capture.height / ROWS);
    for (let column = 0; column < COLUMNS; column++) {
      for (let row = 0; row < ROWS; row++) {
        const node = this.addChild(new Sprite());
        node.name = `${column}_${row}`;
        node.texture = Texture.cut(capture, column * width, row * height, width, height);
        pivotOnMiddle(node);
        node.pos((column + 0.5) * width, (row + 0.5) * height);
        this.pieces.push({ column, row, node });
      }
    }
  }

  /** Crumbles in a wave from the top left corner to the bottom right one. */
  playEffect(done?: Done) {
    return this.crumble((column, row) => WAVE * (column + row), WAVE * (COLUMNS + ROWS), done);
  }
  /** Crumbles in random order. @public For a screen that crumbles without an order. */
  playEffectRnd(done?: Done) {
    return this.crumble(() => Math.random() * LONGEST_WAIT, LONGEST_WAIT, done);
  }
  private crumble(waitOf: (column: number, row: number) => number, longest: number, done?: Done) {
    for (const { column, row, node } of this.pieces) {
      tween(node).delay(waitOf(column, row)).to(VANISH, PROP.SCALE_ALPHA0).start();
    }
    const end = () => {
      this.dispose();
      done?.();
    };
    tween(this)
      .delay(longest + VANISH)
      .call(end)
      .start();
    return this;
  }

  dispose() {
    for (const { node } of this.pieces) node.texture?.destroy();
    this.capture?.destroy();
    this.destroy();
  }
}
