import type { Done } from '../../../contracts/shared';
import { type PointerInput, Sprite, stage } from '../../../platform';

/** The cover counts as a grid of cells this wide and tall. */
const CELL = 40;
const FINGER = 20;
/** The share of the cells that a finger must have touched. */
const ENOUGH = 0.6;
/** A drawing is made anew with each circle that is added to it, so a long stroke is spread over many small ones. */
const CIRCLES = 40;

/** A cover that a finger rubs away. */
export class ScratchCover {
  private readonly eraser = new Sprite();
  private circles = 0;
  private page: Sprite | null = null;
  private readonly columns: number;
  private readonly rows: number;
  private readonly touched = new Set<number>();

  /** `touchArea` takes the finger. `frame` holds nothing but the cover. */
  constructor(
    private readonly touchArea: Sprite,
    frame: Sprite,
    private readonly cover: Sprite,
    private readonly onOpened: Done,
  ) {
    // The eraser takes away what is drawn in the same picture, and nothing behind it.
    frame.cacheAsBitmap = true;
    this.eraser.blendMode = 'destination-out';
    cover.addChild(this.eraser);
    this.columns = Math.ceil(cover.width / CELL);
    this.rows = Math.ceil(cover.height / CELL);
    touchArea.on('mousedown', this, this.onPress);
  }

  private onPress(input: PointerInput) {
    this.release();
    stage.on('mousemove', this, this.scratch);
    stage.on('mouseup', this, this.release);
    stage.on('mouseout', this, this.release);
    this.scratch(input);
  }
  private release() {
    stage.offCaller(this);
  }
  private scratch({ stageX, stageY }: PointerInput) {
    const { x, y } = this.cover.globalToLocal({ x: stageX, y: stageY });
    const column = Math.floor(x / CELL);
    const row = Math.floor(y / CELL);
    if (column < 0 || row < 0 || column >= this.columns || row >= this.rows) return;
    this.erase(x, y);
    this.touched.add(row * this.columns + column);
    if (this.touched.size < ENOUGH * this.columns * this.rows) return;
    this.dispose();
    this.onOpened();
  }
  private erase(x: number, y: number) {
    if (this.circles % CIRCLES === 0) this.page = this.eraser.addChild(new Sprite());
    this.circles += 1;
    this.page!.graphics.drawCircle(x, y, FINGER, '#ffffff');
  }

  dispose() {
    this.release();
    this.touchArea.offCaller(this);
  }
}
