import { OPTION, tween } from '../../core/motion/tween';
import { Script, type Sprite, timer } from '../../platform';

/** Where the line starts, as a share of its length. */
const START = { head: 0, middle: -0.5, tail: -1 } as const;

/**
 * Lines up the children of its node in a row or a column. When one of them appears, disappears or changes its size, the
 * others make room by themselves.
 */
export class UIHVLayout extends Script {
  // View files and code set the following fields.
  /** True for a row, false for a column. */
  horizon = true;
  /** Which part of the line is at the node's origin. */
  align: keyof typeof START = 'middle';
  space = 0;
  /** The length of every child; 0 uses the length of what each one shows. */
  itemSize = 0;
  /** Hidden children take no room. */
  ignoreInvisible = true;

  /** The length of the line at its last layout. */
  totalLen = 0;
  private dirty = false;

  get node() {
    return this.owner;
  }

  addChild(child: Sprite) {
    return this.addChildAt(child, -1);
  }
  /** A negative index counts from the end: -1 is the last place. */
  addChildAt(child: Sprite, index: number) {
    const { owner } = this;
    owner.addChildAt(child, index < 0 ? Math.max(0, owner.children.length + index + 1) : index);
    this.watch(child);
    this.setDirty();
    return child;
  }
  /** Visits the children until the visitor returns true. @public For rows whose children are checked one by one. */
  foreachChild(visit: (child: Sprite, index: number) => boolean | void) {
    this.owner.children.some((child, index) => visit(child, index) === true);
  }

  protected override onStart() {
    for (const child of this.owner.children) this.watch(child);
    this.updateLayout(0, true);
  }
  protected override onDestroy() {
    for (const child of this.owner.children) child.offCaller(this);
  }
  private watch(child: Sprite) {
    if (this.ignoreInvisible) child.on('visible', this, this.setDirty);
    child.on('resize', this, this.setDirty);
  }

  /** Lays out at the end of this frame. */
  setDirty() {
    this.dirty = true;
    timer.callLater(this, this.updateLayout);
  }
  /** Updates the layout now if it is due at the end of the frame. @public For code that measures a row at once. */
  updateIfDirty() {
    timer.runCallLater(this, this.updateLayout);
  }
  /** Lays out the children now, but without `force` only if something has changed. */
  updateLayout(seconds = 0, force = false) {
    if (!this.dirty && !force) return;
    this.dirty = false;
    const children = this.owner.children.filter(({ visible }) => visible || !this.ignoreInvisible);
    const lengths = children.map((child) => this.itemSize || (this.horizon ? child.displayWidth : child.displayHeight));
    this.totalLen = lengths.reduce((sum, length) => sum + length + this.space, 0) - this.space;
    let edge = this.totalLen * START[this.align];
    for (const [index, child] of children.entries()) {
      this.place(child, edge, seconds);
      edge += lengths[index]! + this.space;
    }
  }
  private place(child: Sprite, edge: number, seconds: number) {
    const axis = this.horizon ? 'x' : 'y';
    const place = edge + (this.horizon ? child.pivotX * child.scaleX : child.pivotY * child.scaleY);
    if (seconds > 0) {
      tween(child)
        .to(seconds, { [axis]: place }, OPTION.SINE_IN_OUT)
        .start();
    } else child[axis] = place;
  }
}
