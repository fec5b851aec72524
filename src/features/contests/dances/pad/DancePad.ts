import type { Done } from '../../../../contracts/shared';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { type PointerInput, Sprite, stage, type XY } from '../../../../platform';

/** Rows and columns of the pad. */
const GRID = 3;
const DANCE_LINE_WIDTH = 20;
/** A finger that has moved less than this draws nothing yet. In pixels of the pad. */
const SHORTEST_STEP = DANCE_LINE_WIDTH * Math.SQRT1_2;
/** A drawing is rebuilt each time it grows, so after this many steps the line continues in a new one. */
const STEPS_OF_DRAWING = 100;
const SOUND_PAUSE = 0.4;

interface Options {
  /** The colour of a pen; undefined for a pen that does not write. */
  readonly colorOf: (colorId: number) => string | undefined;
  readonly onTouch?: Done;
  /** Runs when the finger is lifted. A drawing that has reached a cell is finished, and the pad closes. */
  readonly onStroke: (isFinished: boolean) => void;
}

/**
 * The cell of a point, from 0 at the top left to 8 at the bottom right. A point on a border belongs to the cell before
 * it.
 */
export function cellAt({ x, y }: XY, width: number, height: number): number | null {
  const column = Math.ceil((x * GRID) / width) - 1;
  const row = Math.ceil((y * GRID) / height) - 1;
  const isInside = Math.min(column, row) >= 0 && Math.max(column, row) < GRID;
  return isInside ? row * GRID + column : null;
}

/** Draws from the lists of the cells that a stroke has used, or from that of a random cell if these lists are empty. */
export function drawFromCells<DanceId>(
  cells: readonly number[],
  dancesOf: (cell: number) => readonly DanceId[],
): DanceId | null {
  const dances = cells.flatMap(dancesOf);
  return randomOne(dances.length ? dances : dancesOf(Mathf.random(GRID ** 2) - 1));
}

/**
 * The pad on which one stroke calls a partner and a dance. It notes the colours and cells that the stroke has used,
 * each once and in order.
 */
export class DancePad {
  selectedColorId = -1;
  readonly selectedColorIds: number[] = [];
  readonly selectedBoxIndexs: number[] = [];

  private bTouchDown = false;
  /** The end of the line. */
  private p0: XY = { x: 0, y: 0 };
  private steps = 0;
  private readonly drawings: Sprite[] = [];

  constructor(
    private readonly node: Sprite,
    private readonly options: Options,
  ) {}

  /** Lets the player draw. */
  open() {
    this.node.on('mousedown', this, this.onTouchStart);
    this.node.on('mousemove', this, this.onTouchMove);
    // The finger may be lifted outside the pad.
    stage.on('mouseup', this, this.onTouchEnd);
    stage.on('mouseout', this, this.onTouchEnd);
  }
  close() {
    this.bTouchDown = false;
    this.node.offCaller(this);
    stage.offCaller(this);
  }
  /** Clears the pad. */
  clear() {
    this.selectedColorIds.length = 0;
    this.selectedBoxIndexs.length = 0;
    for (const drawing of this.drawings.splice(0)) drawing.destroy();
    this.steps = 0;
  }
  isDrawSomething() {
    return this.selectedBoxIndexs.length > 0 && this.selectedColorIds.length > 0;
  }

  private placeOf({ stageX: x, stageY: y }: PointerInput): XY {
    return this.node.globalToLocal({ x, y });
  }
  private onTouchStart(input: PointerInput) {
    this.bTouchDown = true;
    this.p0 = this.placeOf(input);
    this.options.onTouch?.();
  }
  private onTouchMove(input: PointerInput) {
    if (!this.bTouchDown) return;
    const place = this.placeOf(input);
    if (Mathf.distance(this.p0, place) >= SHORTEST_STEP) this.updateDraw(place);
  }
  private updateDraw(p1: XY) {
    const color = this.options.colorOf(this.selectedColorId);
    if (!color) return;
    mgrSound.playSoundIfTimeout('fx_brush', 'pad', SOUND_PAUSE);
    const cell = cellAt(p1, this.node.width, this.node.height);
    if (cell !== null) addOnce(this.selectedBoxIndexs, cell);
    addOnce(this.selectedColorIds, this.selectedColorId);
    const { graphics } = this.drawing();
    graphics.drawCircle(p1.x, p1.y, DANCE_LINE_WIDTH / 2, color);
    graphics.drawLine(this.p0.x, this.p0.y, p1.x, p1.y, color, DANCE_LINE_WIDTH);
    this.p0 = p1;
  }
  private drawing() {
    if (this.steps % STEPS_OF_DRAWING === 0) this.drawings.push(this.node.addChild(new Sprite()));
    this.steps += 1;
    return this.drawings.at(-1)!;
  }
  private onTouchEnd() {
    if (!this.bTouchDown) return;
    this.bTouchDown = false;
    const isFinished = this.isDrawSomething();
    if (isFinished) this.close();
    this.options.onStroke(isFinished);
  }
}

function addOnce(list: number[], entry: number) {
  if (!list.includes(entry)) list.push(entry);
}
