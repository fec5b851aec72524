import type { OtherGame } from '../../contracts/messages';
import { clearTween, tween } from '../../core/motion/tween';
import { TAP_DISTANCE } from '../../core/TAP_DISTANCE';
import { Mathf } from '../../core/tools/Mathf';
import { Image, type PointerInput, Rectangle, Sprite } from '../../platform';
import { loadFitted, type Size } from '../../ui/helper/loadFitted';
import { addClickEvent, registerTouchEventSafe } from '../../ui/helper/taps';
import { mgrSdk } from '../channel/mgrSdk';

const CELL_PICTURE = 'res/ui/pnl_chn/game_cell.png';
/** The distance between two games, in pixels. */
const GAP = 10;
/** Seconds per game in which the row moves from one end to the other. */
const SECONDS_A_GAME = 1.5;
const REST_SECONDS = 0.3;

/** The icons of other games behind a window. They move back and forth by themselves, and follow a finger. */
export class GameRow {
  private readonly row = new Sprite();
  /** How far the row can move; 0 if it fits into its window. */
  private range = 0;
  /** Where the finger was at the last step of a drag; null while the row is not pressed. */
  private lastTouch: number | null = null;
  private wasDragged = false;

  /** `windowNode` already has its final size. The games are lined up along `axis`. */
  constructor(
    private readonly windowNode: Sprite,
    private readonly axis: 'x' | 'y',
    private readonly cell: Size,
  ) {
    windowNode.scrollRect = new Rectangle(0, 0, windowNode.width, windowNode.height);
    windowNode.addChild(this.row);
    registerTouchEventSafe(
      windowNode,
      this,
      (input) => this.press(input),
      (input) => this.drag(input),
      () => this.release(),
    );
  }

  get isFilled() {
    return this.row.children.length > 0;
  }

  /** Only the first list is used, so that the games do not change while the player looks at them. */
  fill(games: readonly OtherGame[]) {
    if (this.isFilled) return;
    const side = this.axis === 'x' ? 'width' : 'height';
    const step = this.cell[side] + GAP;
    for (const [place, game] of games.entries()) {
      const cell = this.row.addChild(this.makeCell(game));
      cell[this.axis] = place * step;
    }
    this.range = Math.max(0, games.length * step - GAP - this.windowNode[side]);
    this.run();
  }
  private makeCell({ index, url }: OtherGame) {
    const { width, height } = this.cell;
    const cell = Object.assign(new Image(), { name: `game${index}`, skin: CELL_PICTURE, width, height });
    const icon = cell.addChild(Object.assign(new Image(), { anchorX: 0.5, x: width / 2, width, height }));
    loadFitted(icon, url);
    addClickEvent(cell, () => {
      if (!this.wasDragged) mgrSdk.jumpOtherGame(index, 'list');
    });
    return cell;
  }

  /** Puts the first game at the start of the window, and moves on from there. */
  restart() {
    this.row[this.axis] = 0;
    this.run();
  }
  stop() {
    clearTween(this.row);
  }
  /** The row first moves to the end that is farther away. */
  private run() {
    this.stop();
    const { row, axis, range } = this;
    if (range === 0) return;
    const seconds = SECONDS_A_GAME * row.children.length;
    const ends = row[axis] > -range / 2 ? [-range, 0] : [0, -range];
    const runs = ends.map((end) =>
      tween<Sprite>()
        .to(seconds, { [axis]: end })
        .delay(REST_SECONDS),
    );
    tween(row)
      .sequence(...runs)
      .repeatForever()
      .start();
  }

  private press(input: PointerInput) {
    this.stop();
    this.lastTouch = this.placeOf(input);
    this.wasDragged = false;
  }
  private drag(input: PointerInput) {
    if (this.lastTouch === null) return;
    const way = this.placeOf(input) - this.lastTouch;
    if (!this.wasDragged && Math.abs(way) <= TAP_DISTANCE) return;
    this.lastTouch += way;
    this.wasDragged = true;
    this.row[this.axis] = Mathf.clamp(this.row[this.axis] + way, -this.range, 0);
  }
  private release() {
    if (this.lastTouch === null) return;
    this.lastTouch = null;
    this.run();
  }
  private placeOf({ stageX, stageY }: PointerInput) {
    return this.axis === 'x' ? stageX : stageY;
  }
}
