import type { NodeEvents } from '../events';
import { loader } from '../files/loader';
import { DEGREE, Rectangle, type XY } from '../math';
import { drawPicture, type SizeGrid } from '../pictures/drawPicture';
import type { Texture } from '../pictures/textures';
import { Container } from '../pixi';
import { TreeNode } from '../TreeNode';
import { noteOpaque } from './backdrops';
import type { ColorFilter } from './ColorFilter';
import { Effects2D } from './Effects2D';
import { isFillingAnew } from './fillAnew';
import { Graphics } from './Graphics';

const NO_SIZE = { width: 0, height: 0 };

/** A node that listens to one of these events catches the pointer. */
const POINTER_EVENTS: ReadonlySet<keyof NodeEvents> = new Set([
  'mousedown',
  'mousemove',
  'mouseup',
  'click',
  'mouseover',
  'mouseout',
  'rightclick',
]);

/** Parents whose children may not be in the order of their `zOrder`. */
const unsorted = new Set<Sprite>();

/** Sorts the unsorted parents at the end of a frame, and returns whether anything was out of order. @internal */
export function sortUnsorted(): boolean {
  let hasSorted = false;
  for (const parent of unsorted) {
    unsorted.delete(parent);
    if (parent.sortByOrder()) hasSorted = true;
  }
  return hasSorted;
}

/**
 * The 2D node: a place in its parent, perhaps a picture or a drawing, and children above them. Units are design pixels,
 * x to the right, y down, angles in degrees clockwise.
 *
 * Everything writable may be overridden with get and set; every change goes through them. Objects such as `scrollRect`
 * take effect when they are assigned: change one, then assign it again.
 *
 * A visible node catches the pointer in its `touchAreas` if it, or any node below it, has a pointer listener;
 * `mouseEnabled` overrides that. Children come first, even outside their parent.
 */
export class Sprite extends TreeNode<Sprite> {
  /** The node's container in PixiJS: first what the node shows itself, then its children. @internal */
  readonly pixi = new Container();
  /** What represents the node in its parent: `pixi`, or the holder that keeps a mask from being drawn. */
  #frame: Container = this.pixi;
  readonly #views: Container[] = [];

  #x = 0;
  #y = 0;
  #pivotX = 0;
  #pivotY = 0;
  #rotation = 0;
  #scaleX = 1;
  #scaleY = 1;
  #width: number | null = null;
  #height: number | null = null;
  #knownWidth = 0;
  #knownHeight = 0;

  #alpha = 1;
  #visible = true;
  #zOrder = 0;
  /** Whether some child has or had its own order. */
  #hasOrders = false;

  #texture: Texture | null = null;
  #picture: Container | null = null;
  /** Counts the requested pictures, so that a late one can be recognised. */
  #pictureRequest = 0;
  #graphics: Graphics | null = null;
  #effects: Effects2D | null = null;

  #pointerNames = 0;
  /** How many nodes have pointer listeners, counting this one and everything below it. @internal */
  pointerListeners = 0;

  /**
   * Null by default: listeners decide. True: the node catches the pointer in its box without any listener, for example
   * to shade the screen. False: neither the node nor anything below it catches.
   */
  accessor mouseEnabled: boolean | null = null;
  /** True: the node's own box lets the pointer through, but its children still catch it. */
  accessor touchThrough = false;
  /** Where the node itself can catch the pointer: in its box, unless a class knows its shape better. */
  get touchAreas(): readonly Rectangle[] {
    return [new Rectangle(0, 0, this.width, this.height)];
  }

  get x(): number {
    return this.#x;
  }
  set x(x: number) {
    this.#x = x;
    this.pixi.x = x;
  }
  get y(): number {
    return this.#y;
  }
  set y(y: number) {
    this.#y = y;
    this.pixi.y = y;
  }
  pos(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }
  /** The point of this node that lies at x, y, and around which it rotates and scales. Pixels. */
  get pivotX(): number {
    return this.#pivotX;
  }
  set pivotX(x: number) {
    this.#pivotX = x;
    this.pixi.pivot.x = x;
  }
  get pivotY(): number {
    return this.#pivotY;
  }
  set pivotY(y: number) {
    this.#pivotY = y;
    this.pixi.pivot.y = y;
  }
  get rotation(): number {
    return this.#rotation;
  }
  set rotation(degrees: number) {
    this.#rotation = degrees;
    this.pixi.rotation = degrees * DEGREE;
  }
  /** 0 and negative values are allowed. Scaling does not change `width` and `height`. */
  get scaleX(): number {
    return this.#scaleX;
  }
  set scaleX(scale: number) {
    this.#scaleX = scale;
    this.pixi.scale.x = scale;
  }
  get scaleY(): number {
    return this.#scaleY;
  }
  set scaleY(scale: number) {
    this.#scaleY = scale;
    this.pixi.scale.y = scale;
  }

  /**
   * The size of the node's own box before scaling; setting it scales only the node's own picture. Until it is set, it
   * is the picture's size, which is 0 while the picture is loading.
   */
  get width(): number {
    return this.#width ?? this.naturalSize.width;
  }
  set width(width: number) {
    this.#width = width;
    this.sizeChanged();
  }
  get height(): number {
    return this.#height ?? this.naturalSize.height;
  }
  set height(height: number) {
    this.#height = height;
    this.sizeChanged();
  }
  get isWidthSet(): boolean {
    return this.#width !== null;
  }
  get isHeightSet(): boolean {
    return this.#height !== null;
  }
  /** Size times scale. */
  get displayWidth(): number {
    return this.width * this.scaleX;
  }
  get displayHeight(): number {
    return this.height * this.scaleY;
  }
  /** The size of what the node shows, used until a size is set. @internal */
  protected get naturalSize(): { readonly width: number; readonly height: number } {
    return this.#texture ?? NO_SIZE;
  }
  /** Call this when the size may have changed: picture, layout and listeners follow. @internal */
  protected sizeChanged(): void {
    const { width, height } = this;
    if (width === this.#knownWidth && height === this.#knownHeight) return;
    this.#knownWidth = width;
    this.#knownHeight = height;
    this.fitBox(width, height);
    for (const child of this.children) child.parentResized();
    this.event('resize');
  }
  /** Runs with the node's new size, to fit its picture to it. @internal */
  protected fitBox(_width: number, _height: number): void {
    this.showPicture();
  }
  /** @internal */
  parentResized(): void {}

  get alpha(): number {
    return this.#alpha;
  }
  set alpha(alpha: number) {
    this.#alpha = alpha;
    this.pixi.alpha = alpha;
  }
  /** False also hides everything below, including 3D scenes, but stops nothing: components and animations continue. */
  get visible(): boolean {
    return this.#visible;
  }
  set visible(visible: boolean) {
    if (visible === this.#visible) return;
    this.#visible = visible;
    this.#frame.visible = visible;
    this.event('visible');
  }
  /** The same as writing `visible`. */
  setVisible(visible: boolean): void {
    this.visible = visible;
  }
  /** Nodes with a higher order are drawn later; equal ones keep their order. Each frame ends by sorting `children`. */
  get zOrder(): number {
    return this.#zOrder;
  }
  set zOrder(order: number) {
    if (order === this.#zOrder) return;
    this.#zOrder = order;
    if (this.parent) this.parent.#needSorting();
  }
  #needSorting() {
    this.#hasOrders = true;
    unsorted.add(this);
  }

  /**
   * The picture below the children. It is set as soon as it is requested; `texture.ready` tells whether it has loaded.
   */
  get texture(): Texture | null {
    return this.#texture;
  }
  set texture(texture: Texture | null) {
    this.#pictureRequest += 1;
    this.#setTexture(texture);
  }
  #setTexture(texture: Texture | null) {
    if (texture === this.#texture || this.destroyed) return;
    this.#texture?.off('ready', this, this.#pictureCame);
    this.#texture?.removeReference();
    this.#texture = texture;
    texture?.addReference();
    texture?.on('ready', this, this.#pictureCame);
    this.#pictureCame();
  }
  #pictureCame() {
    this.showPicture();
    this.sizeChanged();
  }
  /**
   * Shows a picture by its url, or none if there is no url. `done` runs once its size is known, but not if it fails. A
   * later picture wins.
   */
  loadImage(url: string | null | undefined, done?: () => void): void {
    if (this.destroyed) return;
    this.#pictureRequest += 1;
    const request = this.#pictureRequest;
    const show = (texture: Texture | null) => {
      if (request !== this.#pictureRequest || this.destroyed) return;
      this.texture = texture;
      if (texture) done?.();
    };
    const cached = url ? loader.getRes(url, 'image') : null;
    if (cached || !url) {
      show(cached);
      return;
    }
    loader.load(url, 'image', show);
    // Until the picture loads, an empty node holds the texture that will show it; others keep their old picture.
    if (isFillingAnew() || !this.#texture) this.#setTexture(loader.comingTexture(url));
  }
  /** Borders of the picture that keep their size. @internal */
  protected get pictureGrid(): SizeGrid | null {
    return null;
  }
  /** @internal */
  protected get pictureWidth(): number {
    return this.width;
  }
  /** @internal */
  protected showPicture(): void {
    const shown = this.#texture?.ready ? this.#texture : null;
    noteOpaque(this, shown?.isOpaque ?? false);
    const before = this.#picture;
    this.#picture = shown && drawPicture(before, shown.pixi, this.pictureWidth, this.height, this.pictureGrid);
    if (before === this.#picture) return;
    if (before) {
      this.removeView(before);
      before.destroy({ children: true });
    }
    if (this.#picture) this.addView(this.#picture, 0);
  }
  /** A drawing under the children, above the picture. */
  get graphics(): Graphics {
    if (!this.#graphics) {
      this.#graphics = new Graphics();
      this.addView(this.#graphics.pixi);
    }
    return this.#graphics;
  }

  /** Whether the node shows anything of its own. @internal */
  get hasLook(): boolean {
    return this.#views.length > 0;
  }
  /** Shows something of the node's own, below its children; at index 0 it is the lowest. @internal */
  protected addView(view: Container, index = this.#views.length): void {
    this.#views.splice(index, 0, view);
    this.pixi.addChildAt(view, index);
  }
  /** Removes a view without destroying it. The remaining views are destroyed with the node. @internal */
  protected removeView(view: Container): void {
    this.#views.splice(this.#views.indexOf(view), 1);
    this.pixi.removeChild(view);
  }
  /** Puts the node's picture into a holder, at its place in the parent; null takes it out again. @internal */
  holdIn(holder: Container | null): void {
    const before = this.#frame;
    this.#frame = holder ?? this.pixi;
    before.parent?.addChildAt(this.#frame, before.parent.getChildIndex(before));
    before.removeFromParent();
    holder?.addChild(this.pixi);
  }

  /** Shows and catches only inside this part of the node. */
  get scrollRect(): Rectangle | null {
    return this.#effects?.scrollRect ?? null;
  }
  set scrollRect(rect: Rectangle | null) {
    this.#look.scrollRect = rect;
  }
  /**
   * Shows the node only where the mask has drawn something. A mask without a parent uses this node's own space; one in
   * the tree masks from its place there, hidden or not. The mask itself is never drawn, and touches ignore it.
   */
  get mask(): Sprite | null {
    return this.#effects?.mask ?? null;
  }
  set mask(mask: Sprite | null) {
    if (!this.destroyed) this.#look.mask = mask;
  }
  /** Colour filters for the node and everything below it. Several nodes may share a filter. */
  get filters(): readonly ColorFilter[] {
    return this.#effects?.filters ?? [];
  }
  set filters(filters: readonly ColorFilter[]) {
    this.#look.filters = filters;
  }
  /** The faded look of something that is closed: almost no colour, with a touch of lilac. Touches still work. */
  get gray(): boolean {
    return this.#effects?.gray ?? false;
  }
  set gray(gray: boolean) {
    this.#look.gray = gray;
  }
  /** Draws the node and its children as one picture, so that a child can erase parts of it. */
  get cacheAsBitmap(): boolean {
    return this.#effects?.cacheAsBitmap ?? false;
  }
  set cacheAsBitmap(on: boolean) {
    this.#look.cacheAsBitmap = on;
  }
  /**
   * Draws the node and its children once, and keeps showing that picture, which saves the passes of their masks. To
   * show later changes, set this to true again.
   */
  get isStill(): boolean {
    return this.#effects?.isStill ?? false;
  }
  set isStill(isStill: boolean) {
    this.#look.isStill = isStill;
  }
  get blendMode(): 'normal' | 'destination-out' {
    return this.#effects?.blendMode ?? 'normal';
  }
  set blendMode(mode: 'normal' | 'destination-out') {
    this.#look.blendMode = mode;
  }
  get #look() {
    this.#effects ??= new Effects2D(this);
    return this.#effects;
  }

  /**
   * Converts a point of this node to one of the stage. Like the other conversions, it changes and returns its argument.
   */
  localToGlobal<Point extends XY>(point: Point): Point {
    return this.localToAncestor(point, null);
  }
  globalToLocal<Point extends XY>(point: Point): Point {
    this.parent?.globalToLocal(point);
    this.fromParent(point);
    return point;
  }
  /** Converts a point of this node to one of a node above it, or with null to one of the stage. */
  localToAncestor<Point extends XY>(point: Point, ancestor: Sprite | null): Point {
    for (let node: Sprite | null = this; node && node !== ancestor; node = node.parent) node.#toParent(point);
    return point;
  }
  #toParent(point: XY) {
    const x = (point.x - this.#pivotX) * this.#scaleX;
    const y = (point.y - this.#pivotY) * this.#scaleY;
    const cos = Math.cos(this.#rotation * DEGREE);
    const sin = Math.sin(this.#rotation * DEGREE);
    point.x = this.#x + x * cos - y * sin;
    point.y = this.#y + x * sin + y * cos;
  }
  /**
   * Converts a point of the parent to one of this node. Returns false for a node scaled to 0, where that is impossible.
   * @internal
   */
  fromParent(point: XY): boolean {
    const x = point.x - this.#x;
    const y = point.y - this.#y;
    const cos = Math.cos(this.#rotation * DEGREE);
    const sin = Math.sin(this.#rotation * DEGREE);
    point.x = this.#pivotX + (x * cos + y * sin) / (this.#scaleX || 1);
    point.y = this.#pivotY + (y * cos - x * sin) / (this.#scaleY || 1);
    return this.#scaleX !== 0 && this.#scaleY !== 0;
  }

  /**
   * The area that the boxes of the node and everything below it cover, in the parent's space. `graphics` do not count.
   */
  getBounds(): Rectangle {
    const edges = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
    const cover = (node: Sprite) => {
      for (const corner of cornersOf(node)) {
        node.localToAncestor(corner, this.parent);
        edges.left = Math.min(edges.left, corner.x);
        edges.top = Math.min(edges.top, corner.y);
        edges.right = Math.max(edges.right, corner.x);
        edges.bottom = Math.max(edges.bottom, corner.y);
      }
      for (const child of node.children) if (child.visible) cover(child);
    };
    cover(this);
    if (edges.left > edges.right) return new Rectangle(this.#x, this.#y, 0, 0);
    return new Rectangle(edges.left, edges.top, edges.right - edges.left, edges.bottom - edges.top);
  }

  /**
   * Runs when the player has pressed and released the node. It runs inside the page's own event, before the frame.
   * @internal
   */
  tappedInPage(): void {}

  /** For subclasses: a child was added, removed or moved to another place. */
  protected childrenChanged(): void {}

  protected override childPlaced(child: Sprite, index: number, isNew: boolean) {
    this.pixi.addChildAt(child.#frame, this.#views.length + index);
    if (isNew) {
      this.#countListeners(child.pointerListeners);
      child.parentResized();
    }
    if (child.#zOrder !== 0 || this.#hasOrders) this.#needSorting();
    this.childrenChanged();
  }
  protected override childTaken(child: Sprite) {
    this.pixi.removeChild(child.#frame);
    this.#countListeners(-child.pointerListeners);
    this.childrenChanged();
  }
  /** @internal */
  sortByOrder(): boolean {
    const { children } = this;
    if (children.every((child, index) => index === 0 || child.#zOrder >= children[index - 1]!.#zOrder)) return false;
    this.sortChildren((a, b) => a.#zOrder - b.#zOrder);
    for (const [index, child] of children.entries()) this.pixi.addChildAt(child.#frame, this.#views.length + index);
    this.childrenChanged();
    return true;
  }

  protected override listened(name: keyof NodeEvents, on: boolean) {
    if (!POINTER_EVENTS.has(name)) return;
    this.#pointerNames += on ? 1 : -1;
    if (this.#pointerNames === (on ? 1 : 0)) this.#countListeners(on ? 1 : -1);
  }
  /** Whether the node has its own pointer listener. @internal */
  get listensItself(): boolean {
    return this.#pointerNames > 0;
  }
  /** Whether the node catches the pointer in its `touchAreas`, if it is visible. @internal */
  get catchesPointer(): boolean {
    return !this.touchThrough && (this.mouseEnabled ?? this.pointerListeners > 0);
  }
  #countListeners(more: number) {
    if (more === 0) return;
    for (let node: Sprite | null = this; node; node = node.parent) node.pointerListeners += more;
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    super.destroy(destroyChildren);
    this.#texture?.off('ready', this, this.#pictureCame);
    this.#texture?.removeReference();
    this.#texture = null;
    noteOpaque(this, false);
    this.#effects?.destroy();
    if (this.#graphics) {
      this.removeView(this.#graphics.pixi);
      this.#graphics.destroy();
    }
    for (const view of this.#views.splice(0)) view.destroy({ children: true });
    this.#picture = null;
  }
}

/** The corners of a node's own box; none if it has no size. */
function cornersOf({ width, height }: Sprite): XY[] {
  if (!width || !height) return [];
  return [0, width].flatMap((x) => [0, height].map((y) => ({ x, y })));
}
