import type { Done } from '../../../contracts/shared';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { type PointerInput, Sprite, type XY } from '../../../platform';
import { followPointer } from '../../../ui/helper/followPointer';

/** The cover is divided into cells of this width and height. */
const CELL = 40;
const FINGER = 20;
/** The share of the cells that must be touched to open the card. */
const ENOUGH = 0.6;
/** A drawing is rebuilt with each circle that is added to it, so a long stroke is spread over many small drawings. */
const CIRCLES = 40;
/** Seconds until the finger is heard again. */
const SOUND_PAUSE = 0.4;

/** A cover that a finger rubs away. */
export class ScratchCover {
  private readonly eraser = new Sprite();
  /** Where the finger was last; null when it has just touched the cover. */
  private last: XY | null = null;
  private circles = 0;
  private page: Sprite | null = null;
  private readonly columns: number;
  private readonly rows: number;
  private readonly touched = new Set<number>();

  /** `touchArea` listens to the finger. `frame` contains nothing but the cover. */
  constructor(
    touchArea: Sprite,
    frame: Sprite,
    private readonly cover: Sprite,
    private readonly onOpened: Done,
  ) {
    // The eraser only removes what is drawn in the same bitmap, and nothing behind it.
    frame.cacheAsBitmap = true;
    this.eraser.blendMode = 'destination-out';
    cover.addChild(this.eraser);
    this.columns = Math.ceil(cover.width / CELL);
    this.rows = Math.ceil(cover.height / CELL);
    followPointer(touchArea, {
      press: (input) => {
        this.last = null;
        this.scratch(input);
      },
      drag: (input) => this.scratch(input),
    });
  }

  /** A quick finger jumps from place to place, but it rubs everything on its way. */
  private scratch({ stageX, stageY }: PointerInput) {
    mgrSound.playSoundIfTimeout('toy_rustle', 'scratch', SOUND_PAUSE);
    const end = this.cover.globalToLocal({ x: stageX, y: stageY });
    const start = this.last ?? end;
    this.last = end;
    const steps = Math.max(1, Math.ceil(Mathf.distance(start, end) / FINGER));
    for (let step = 1; step <= steps && !this.isOpened; step++) {
      const share = step / steps;
      this.rub(Mathf.lerp(start.x, end.x, share), Mathf.lerp(start.y, end.y, share));
    }
  }
  private rub(x: number, y: number) {
    const column = Math.floor(x / CELL);
    const row = Math.floor(y / CELL);
    if (column < 0 || row < 0 || column >= this.columns || row >= this.rows) return;
    this.erase(x, y);
    this.touched.add(row * this.columns + column);
    if (this.isOpened) this.onOpened();
  }
  private get isOpened() {
    return this.touched.size >= ENOUGH * this.columns * this.rows;
  }
  private erase(x: number, y: number) {
    if (this.circles % CIRCLES === 0) this.page = this.eraser.addChild(new Sprite());
    this.circles += 1;
    this.page!.graphics.drawCircle(x, y, FINGER, '#ffffff');
  }
}
