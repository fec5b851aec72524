import { clearTween, OPTION, scaleTo, tween } from '../../../../core/motion/tween';
import { Mathf } from '../../../../core/tools/Mathf';
import { Image, type Sprite } from '../../../../platform';
import type { DOUFU_VERSIONS } from '../../constants';
import { DouFu } from './DouFu';
import { DouFuGirl } from './DouFuGirl';
import { DouFuNode } from './DouFuNode';
import { CAKE, DANCER, farAway, rootScale, type Side } from './measures';

const BOARD = 'res/ui/pnl_doufu_game/bangzi.png';
const SCROLLS = 0.3;
/** When the whole tower is shown: its height on the screen, its largest scale, and how far the background sinks. */
const OVERVIEW = { height: 600, largest: 0.5, sinks: [100, 300], fromScale: 600 / 410 } as const;

/** The cakes with the dancer on top, the boards on which they come, and the view of them. */
export class Tower {
  /** The cakes, the lowest first. */
  readonly cakes: DouFu[] = [];
  readonly role: DouFuGirl;
  private readonly boards: Readonly<Record<Side, DouFuNode>>;
  private readonly rootY: number;
  private readonly backgroundY: number;
  private isOutlined = false;

  constructor(
    private readonly root: Sprite,
    private readonly background: Sprite,
    private readonly version: (typeof DOUFU_VERSIONS)[number],
  ) {
    this.rootY = root.y;
    this.backgroundY = background.y;
    this.role = root.addChild(new DouFuGirl(version.role));
    this.boards = { '-1': this.addBoard(-1), 1: this.addBoard(1) };
  }
  private addBoard(side: Side) {
    const board = this.root.addChild(new DouFuNode(0, 0));
    board.addChild(Object.assign(new Image(), { skin: BOARD, x: -60 * side, y: -110, scaleX: side }));
    return board;
  }

  /** Starts again with one cake. */
  reset() {
    this.role.removePartner();
    this.role.setSingleState();
    this.role.idle();
    for (const cake of this.cakes.splice(0)) cake.destroy();
    this.addCake(0);
    this.standOnTop();
    this.showAtOnce();
    for (const side of [1, -1] as const) this.boards[side].setXY(farAway() * side, 1 - CAKE.height);
    this.hideBoards();
  }
  private addCake(x: number) {
    const cake = this.root.addChild(new DouFu(this.version.cake));
    cake.setXY(x, this.topY);
    this.cakes.push(cake);
    if (this.isOutlined) cake.show_debug_rect();
    return cake;
  }
  /** Brings a cake on its board. */
  bringCake(side: Side) {
    const cake = this.addCake(farAway() * side);
    const board = this.boards[side];
    board.setXY(cake.x, cake.y + 1);
    board.visible = true;
    return cake;
  }
  moveBoard(side: Side, x: number) {
    this.boards[side].x = x;
  }
  hideBoards() {
    for (const board of Object.values(this.boards)) board.visible = false;
  }
  dropTopCake() {
    this.cakes.pop()?.destroy();
  }

  /** Where the dancer's feet are when she stands on the topmost cake. */
  get topY() {
    return -this.cakes.length * CAKE.height;
  }
  standOnTop() {
    this.role.setXY(0, this.topY);
  }

  private get scrolledY() {
    return this.rootY + (this.cakes.length - 1) * CAKE.height * rootScale;
  }
  /** Scrolls as the tower grows. */
  scroll() {
    tween(this.root, true).to(SCROLLS, { y: this.scrolledY }, OPTION.SINE_IN_OUT).start();
  }
  /** Shows the top of the tower without any motion. */
  showAtOnce() {
    clearTween(this.root);
    clearTween(this.background);
    Object.assign(this.root, { x: 0, y: this.scrolledY, ...scaleTo(rootScale) });
    this.background.y = this.backgroundY;
  }
  /** Zooms out until the whole tower shows. */
  showWhole() {
    const height = DANCER.height - this.role.y;
    const { largest, sinks, fromScale } = OVERVIEW;
    const scale = OVERVIEW.height / height;
    const y = this.backgroundY - Mathf.lerpFromInverseLerp(...sinks, largest, fromScale, scale);
    tween(this.background, true).to(SCROLLS, { y }, OPTION.SINE_IN_OUT).start();
    const shown = Math.min(scale, largest);
    const whole = { ...scaleTo(shown), y: (height / 2) * shown };
    tween(this.root, true).to(SCROLLS, whole, OPTION.SINE_IN_OUT).start();
  }

  /** Outlines the dancer and all cakes, also those to come. */
  showDebugRect() {
    this.isOutlined = true;
    for (const box of [this.role, ...this.cakes]) box.show_debug_rect();
  }
}
