/** The stage, the root of all that is shown, and the start of everything. */
import { system } from '#system';
import { gl } from '../gl';
import { guarded, loop, reportError } from '../loop';
import type { XY } from '../math';
import { Container } from '../pixi';
import { starts } from '../steps';
import { timer } from '../timer';
import { hitTest } from './hitTest';
import { Pointer } from './Pointer';
import { Sprite, sortUnsorted } from './Sprite';

/** The widest shape of the game, as width to height. In wider windows it takes the middle. */
const WIDEST_SHAPE = 3 / 4;
/** The most screen pixels to one pixel of the page. More would cost much and show nothing. */
const FINEST_RATIO = 2;

/** A keyboard takes at least this share of the window's height. */
const KEYBOARD = 0.25;
/** The room between a text that is typed and the keyboard, in pixels of the page. */
const ABOVE_KEYBOARD = 12;

/** Screens with a shorter side than this, in pixels of the page, are those of phones. */
const PHONE_SIDE = 600;

/**
 * The game keeps the shape that it starts with. A phone that lies sideways will be turned, so it gets the shape that its
 * window will have then, with the browser's bars as high as they are now.
 */
function uprightWindow() {
  const { windowWidth, windowHeight, screenShortSide } = system;
  const isSideways = screenShortSide < PHONE_SIDE && windowWidth > screenShortSide && windowWidth > windowHeight;
  if (!isSideways) return { width: windowWidth, height: windowHeight };
  const bars = Math.max(0, screenShortSide - windowHeight);
  return { width: screenShortSide, height: Math.max(windowWidth - bars, screenShortSide) };
}

/** A node over which the page holds a box for typing. */
interface Typing extends Sprite {
  /** Moves the box with the canvas. */
  followCanvas(): void;
}

/** The root of all nodes. Its size is `width` x `height` in design pixels, which this layer calls "stage units". */
export class Stage extends Sprite {
  /** Holds the stage, stretched to canvas pixels. */
  readonly #screen = new Container();
  readonly #pointer = new Pointer(this);
  #frameWidth = 0;
  #frameHeight = 0;
  #isVisible = true;
  /** The canvas has been made visible. */
  #isShown = false;
  /** The canvas in the page, in window pixels. */
  #canvasBox = { x: 0, y: 0, width: 1, height: 1 };
  #canvasWidth = 1;
  #canvasHeight = 1;
  /** The window for which the canvas was measured. */
  #window = { width: 0, height: 0 };
  #typing: Typing | null = null;
  /** The player has typed since the canvas was measured, so a keyboard may be open. */
  #hasTyped = false;

  constructor() {
    super();
    this.name = 'stage';
    this.#screen.addChild(this.pixi);
    this.refreshLife();
    system.on('visibilitychange', () => this.#pageChanged());
    system.on('resize', () => {
      if (this.#frameWidth > 0) this.#followWindow();
    });
  }
  protected override get isRoot() {
    return true;
  }

  /** The window as it was at the start, in its own pixels; on a phone as it is when held upright. */
  get frameWidth(): number {
    return this.#frameWidth;
  }
  get frameHeight(): number {
    return this.#frameHeight;
  }
  /** Canvas pixels for one stage unit. */
  get clientScaleX(): number {
    return this.#canvasWidth / this.width;
  }
  get clientScaleY(): number {
    return this.#canvasHeight / this.height;
  }
  /**
   * Gives the stage a size and stretches it over the whole canvas, each way by itself. When the window changes later,
   * the canvas keeps its shape and stays in the middle.
   */
  fit(width: number, height: number): void {
    this.width = width;
    this.height = height;
    this.#screen.scale.set(this.clientScaleX, this.clientScaleY);
  }

  /** The last position of the pointer. */
  get mouseX(): number {
    return this.#pointer.x;
  }
  get mouseY(): number {
    return this.#pointer.y;
  }
  /** What she touches, as long as its listeners run. What happens by itself has none. */
  get touched(): Sprite | null {
    return this.#pointer.target;
  }
  /** The node that the pointer reaches at a stage point: the stage itself where no other catches. */
  nodeAt(x: number, y: number): Sprite {
    return hitTest(this, x, y) ?? this;
  }
  /** The player watches from now on: a press counts only for what she can have seen. */
  watch(): void {
    this.#pointer.sight.isOpen = true;
  }
  /** Whether she can have seen what a press on a stage point would hit. */
  hasSeen(x: number, y: number): boolean {
    return this.#pointer.sight.hasSeen(this.nodeAt(x, y), x, y);
  }
  /**
   * Whether the game is answering a tap that follows quickly on others on one spot, and an earlier one of them was answered.
   * What costs the player something must not answer it.
   */
  get isTapRepeated(): boolean {
    return this.#pointer.isRepeating;
  }
  /** False while the page is hidden; each change sends `visibilitychange`. */
  get isVisible(): boolean {
    return this.#isVisible;
  }
  #pageChanged() {
    if (this.#isVisible === !system.isHidden) return;
    this.#isVisible = !system.isHidden;
    guarded(() => this.event('visibilitychange'));
  }
  /** Turns a stage point into pixels of the page, for things that lie over the canvas. Changes and returns it. */
  toPage<Point extends XY>(point: Point): Point {
    const { x, y, width, height } = this.#canvasBox;
    point.x = x + (point.x / this.width) * width;
    point.y = y + (point.y / this.height) * height;
    return point;
  }

  /** Makes the canvas for the window as it is now. @internal */
  open(width: number, height: number): void {
    const upright = uprightWindow();
    this.#frameWidth = Math.min(upright.width, upright.height * WIDEST_SHAPE);
    this.#frameHeight = upright.height;
    this.#measure();
    Object.assign(system.canvas ?? {}, { width: this.#canvasWidth, height: this.#canvasHeight });
    this.fit(width, height);
  }
  /** Lays the canvas into the middle of the window, as large as its shape allows, and finds its size in pixels. */
  #measure() {
    const { windowWidth, windowHeight } = system;
    this.#window = { width: windowWidth, height: windowHeight };
    this.#hasTyped = this.#typing !== null;
    const scale = Math.min(windowWidth / this.#frameWidth, windowHeight / this.#frameHeight);
    const width = this.#frameWidth * scale;
    const height = this.#frameHeight * scale;
    this.#canvasBox = { x: (windowWidth - width) / 2, y: (windowHeight - height) / 2, width, height };
    system.placeCanvas(this.#canvasBox.x, this.#canvasBox.y, width, height);

    const ratio = Math.min(system.pixelRatio, FINEST_RATIO);
    this.#canvasWidth = Math.max(1, Math.round(width * ratio));
    this.#canvasHeight = Math.max(1, Math.round(height * ratio));
    this.fit(this.width, this.height);
  }
  #followWindow() {
    if (this.#isKeyboardOpen) this.#showTyping();
    else {
      this.#measure();
      gl.resize(this.#canvasWidth, this.#canvasHeight);
      this.draw();
    }
    this.#typing?.followCanvas();
  }
  /** Tells where the player types; null when she has done. @internal */
  setTyping(node: Typing | null): void {
    this.#typing = node;
    this.#hasTyped ||= node !== null;
    if (system.windowHeight !== this.#window.height) this.#followWindow();
  }
  /**
   * Some browsers make the window lower for the keyboard. The game keeps its size then, and goes on below it. The
   * keyboard leaves a little later than the text is done.
   */
  get #isKeyboardOpen(): boolean {
    const { width, height } = this.#window;
    const highest = this.#typing ? height : height * (1 - KEYBOARD);
    return this.#hasTyped && system.windowWidth === width && system.windowHeight < highest;
  }
  /** Pushes the canvas up until the text that is typed stands above the keyboard. */
  #showTyping() {
    const node = this.#typing;
    if (!node) return;
    const box = this.#canvasBox;
    box.y = (this.#window.height - box.height) / 2;
    const { y: bottom } = this.toPage(node.localToGlobal({ x: 0, y: node.height }));
    box.y -= Math.max(0, bottom + ABOVE_KEYBOARD - system.windowHeight);
    system.placeCanvas(box.x, box.y, box.width, box.height);
  }
  /** @internal */
  draw(): void {
    gl.draw(this.#screen);
    // Until something is on the stage, the page itself is the better sight.
    if (this.#isShown || this.children.length === 0) return;
    this.#isShown = true;
    if (system.canvas) system.canvas.style.opacity = '1';
  }
}
export const stage: Stage = new Stage();

/** More turns than this at the end of one frame mean a call that asks for itself again and again. */
const MOST_TURNS = 100;

// Nothing is drawn unstarted, unsorted or before the calls that wait for the end of the frame.
loop.on('later', () => {
  for (let turn = 0; turn < MOST_TURNS; turn += 1) {
    const hasStarted = starts.run();
    const hasCalled = timer.runLaters();
    const hasSorted = sortUnsorted();
    if (!hasStarted && !hasCalled && !hasSorted) return;
  }
});
loop.on('draw', () => stage.draw());

/** Calls once the window has a size. A page may load in a frame that is still hidden, or before it is laid out. */
function whenThereIsRoom(call: () => void) {
  let isWaiting = true;
  const look = () => {
    if (!isWaiting || system.windowWidth === 0 || system.windowHeight === 0) return;
    isWaiting = false;
    call();
  };
  system.on('resize', look);
  look();
}

/**
 * Makes the canvas and starts the frames. `ready` follows when the stage has its size and drawing can begin; nodes and
 * loads may come before.
 */
export function startPlatform(width: number, height: number, ready: () => void): void {
  // The page takes a missing canvas for a lost script.
  system.placeCanvas(0, 0, 0, 0);
  whenThereIsRoom(() => {
    stage.open(width, height);
    startGraphics(ready);
  });
}
function startGraphics(ready: () => void) {
  const begin = () => {
    loop.start();
    guarded(ready);
  };
  const fail = (error: unknown) => {
    system.showNotice('cannotStart', true);
    reportError(error);
  };
  const onGraphics = (hasGraphics: boolean) => (hasGraphics ? begin() : system.showNotice('noGraphics', true));
  if (system.canvas) gl.start(system.canvas).then(onGraphics, fail);
  else begin();
}
