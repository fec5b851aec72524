/** The stage, the root of everything visible, and the start of the platform. */
import { system } from '#system';
import { gl } from '../gl';
import { guarded, loop, reportError } from '../loop';
import type { XY } from '../math';
import { Container } from '../pixi';
import { starts } from '../steps';
import { loadDictionary } from '../text/lines';
import type { TextInput } from '../text/TextInput';
import { timer } from '../timer';
import { hitTest } from './hitTest';
import { Pointer } from './Pointer';
import { Sprite, sortUnsorted } from './Sprite';

/** The widest shape of the game, as width to height. In wider windows it is centred. */
const WIDEST_SHAPE = 3 / 4;
/** The most canvas pixels per page pixel. More would be slow without a visible difference. */
const FINEST_RATIO = 2;
/**
 * A graphics card draws at least this many pixels from left to right, even if the screen has fewer. Otherwise thin
 * lines such as those around hair would break into dots, and small texts would be smeared.
 */
const FINE_WIDTH = 1152;

/** A keyboard takes at least this share of the window's height. */
const KEYBOARD = 0.25;
/** The space between the text field and the keyboard, in page pixels. */
const ABOVE_KEYBOARD = 12;

/** Screens with a shorter side than this, in page pixels, count as phones. */
const PHONE_SIDE = 600;

/**
 * The game keeps the shape that it starts with. A phone that is held sideways will be turned, so the game gets the
 * shape that the window will have then, assuming that the browser's bars stay as high as they are now.
 */
function uprightWindow() {
  const { windowWidth, windowHeight, screenShortSide } = system;
  const isSideways = screenShortSide < PHONE_SIDE && windowWidth > screenShortSide && windowWidth > windowHeight;
  if (!isSideways) return { width: windowWidth, height: windowHeight };
  const bars = Math.max(0, screenShortSide - windowHeight);
  return { width: screenShortSide, height: Math.max(windowWidth - bars, screenShortSide) };
}

/** The root of all nodes. Its size is `width` x `height` in design pixels, which this layer calls "stage units". */
export class Stage extends Sprite {
  /** Holds the stage, stretched to canvas pixels. */
  readonly #screen = new Container();
  readonly #pointer = new Pointer(this);
  #frameWidth = 0;
  #frameHeight = 0;
  #isVisible = true;
  /** Whether the canvas has been made visible. */
  #isShown = false;
  /** The canvas's place in the page, in window pixels. */
  #canvasBox = { x: 0, y: 0, width: 1, height: 1 };
  #canvasWidth = 1;
  #canvasHeight = 1;
  /** The window for which the canvas was measured. */
  #window = { width: 0, height: 0 };
  /** The text field in which the player is typing. */
  #typing: TextInput | null = null;
  /** Whether the player has typed since the canvas was measured. Then a keyboard may be open. */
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

  /** The window's size at the start, in its own pixels; on a phone, as if held upright. */
  get frameWidth(): number {
    return this.#frameWidth;
  }
  get frameHeight(): number {
    return this.#frameHeight;
  }
  /** Canvas pixels per stage unit. */
  get clientScaleX(): number {
    return this.#canvasWidth / this.width;
  }
  get clientScaleY(): number {
    return this.#canvasHeight / this.height;
  }
  /**
   * Sets the size of the stage and stretches it over the whole canvas, in each direction separately. If the window
   * changes later, the canvas keeps its shape and stays centred.
   */
  fit(width: number, height: number): void {
    this.width = width;
    this.height = height;
    this.#screen.scale.set(this.clientScaleX, this.clientScaleY);
  }

  /** The last position of the pointer. */
  get mouse(): XY {
    return { x: this.mouseX, y: this.mouseY };
  }
  get mouseX(): number {
    return this.#pointer.x;
  }
  get mouseY(): number {
    return this.#pointer.y;
  }
  /** The node that the player is touching, while its listeners run. Null for whatever happens by itself. */
  get touched(): Sprite | null {
    return this.#pointer.target;
  }
  /** Set this to pass a touch on to a node that lies below the touched one. */
  set touched(node: Sprite) {
    this.#pointer.target = node;
  }
  /** The node that the pointer reaches at a stage point: the stage itself if no other one catches it. */
  nodeAt(x: number, y: number): Sprite {
    return hitTest(this, x, y) ?? this;
  }
  /** Tells whether a click on the node presses a button now. The mouse shows a hand over it. */
  isButton: (node: Sprite) => boolean = () => false;
  /** Call this when the player starts to watch: from now on a press counts only for what she can have seen. */
  watch(): void {
    this.#pointer.sight.isOpen = true;
  }
  /** Whether she can have seen what a press on a stage point would hit. */
  hasSeen(x: number, y: number): boolean {
    return this.#pointer.sight.hasSeen(this.nodeAt(x, y), x, y);
  }
  /** Call this when nothing reacts to the finger that is down or just lifted, for example because it has scrolled. */
  endTap(): void {
    this.#pointer.endTap();
  }
  /** Call this when the current tap has cost the player something. */
  payTap(): void {
    this.#pointer.sight.pay();
  }
  /**
   * Whether the node of the current tap has just reacted to another one, or has come while the player was tapping, or
   * she has just paid for something beside it. Anything that costs her something must not react to it.
   */
  get isTapRepeated(): boolean {
    return this.#pointer.isRepeating;
  }
  /** False while the page is hidden; each change sends `visibilitychange`. */
  get isVisible(): boolean {
    return this.#isVisible;
  }
  #pageChanged() {
    const isVisible = !system.isHidden;
    if (isVisible === this.#isVisible) return;
    this.#isVisible = isVisible;
    guarded(() => this.event('visibilitychange'));
  }
  /** Converts a stage point to page pixels, for things that lie over the canvas. Changes and returns it. */
  toPage<Point extends XY>(point: Point): Point {
    const { x, y, width, height } = this.#canvasBox;
    point.x = x + (point.x / this.width) * width;
    point.y = y + (point.y / this.height) * height;
    return point;
  }

  /** Creates the canvas for the current window. @internal */
  open(width: number, height: number): void {
    const upright = uprightWindow();
    this.#frameWidth = Math.min(upright.width, upright.height * WIDEST_SHAPE);
    this.#frameHeight = upright.height;
    this.#measure();
    if (system.canvas) Object.assign(system.canvas, { width: this.#canvasWidth, height: this.#canvasHeight });
    this.fit(width, height);
  }
  /** Centres the canvas in the window, as large as its shape allows, and sets its size in pixels. */
  #measure() {
    const { windowWidth, windowHeight } = system;
    this.#window = { width: windowWidth, height: windowHeight };
    this.#hasTyped = this.#typing !== null;
    const scale = Math.min(windowWidth / this.#frameWidth, windowHeight / this.#frameHeight);
    // On half a pixel of the screen, everything would be blurred.
    const width = Math.round(this.#frameWidth * scale);
    const height = Math.round(this.#frameHeight * scale);
    const x = Math.round((windowWidth - width) / 2);
    const y = Math.round((windowHeight - height) / 2);
    this.#canvasBox = { x, y, width, height };
    system.placeCanvas(x, y, width, height);

    const needed = gl.hasCard ? FINE_WIDTH / width : 0;
    const ratio = Math.min(Math.max(system.pixelRatio, needed), FINEST_RATIO);
    this.#canvasWidth = Math.max(1, Math.round(width * ratio));
    this.#canvasHeight = Math.max(1, Math.round(height * ratio));
    this.fit(this.width, this.height);
  }
  /** Gives the canvas as many pixels as the graphics can draw. @internal */
  refine(): void {
    this.#measure();
    gl.resize(this.#canvasWidth, this.#canvasHeight);
  }
  #followWindow() {
    if (this.#isKeyboardOpen) this.#showTyping();
    else {
      this.refine();
      this.draw();
    }
    this.#typing?.followCanvas();
  }
  /** Sets the text field in which the player is typing; null when she has finished. @internal */
  setTyping(field: TextInput | null): void {
    this.#typing = field;
    this.#hasTyped ||= field !== null;
    if (system.windowHeight !== this.#window.height) this.#followWindow();
  }
  /**
   * Some browsers of phones and tablets make the window lower for the keyboard. The game then keeps its size and
   * continues below the keyboard. The keyboard disappears a little later than the text field.
   */
  get #isKeyboardOpen(): boolean {
    if (system.isDesktop) return false;
    const { width, height } = this.#window;
    const highest = this.#typing ? height : height * (1 - KEYBOARD);
    return this.#hasTyped && system.windowWidth === width && system.windowHeight < highest;
  }
  /** Pushes the canvas up until the text field is above the keyboard. */
  #showTyping() {
    const field = this.#typing;
    if (!field) return;
    const box = this.#canvasBox;
    box.y = (this.#window.height - box.height) / 2;
    const { y: bottom } = this.toPage(field.localToGlobal({ x: 0, y: field.height }));
    box.y -= Math.max(0, bottom + ABOVE_KEYBOARD - system.windowHeight);
    system.placeCanvas(box.x, box.y, box.width, box.height);
  }
  /** @internal */
  draw(): void {
    gl.draw(this.#screen);
    // Until something is on the stage, the page itself looks better than an empty canvas.
    if (this.#isShown || this.children.length === 0) return;
    this.#isShown = true;
    if (system.canvas) system.canvas.style.opacity = '1';
  }
}
export const stage: Stage = new Stage();

/** More rounds than this at the end of one frame mean that a call keeps requesting itself. */
const MOST_TURNS = 100;

// Before drawing, new nodes are started, children are sorted, and the calls that wait for the end of the frame have
// run.
loop.on('later', () => {
  for (let turn = 0; turn < MOST_TURNS; turn++) {
    const hasStarted = starts.run();
    const hasCalled = timer.runLaters();
    const hasSorted = sortUnsorted();
    if (!hasStarted && !hasCalled && !hasSorted) return;
  }
});
loop.on('draw', () => stage.draw());

/** Runs `call` once the window has a size. A page may load in a frame that is still hidden, or before its layout. */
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
 * Creates the canvas and starts the frames. `ready` runs when the stage has its size and drawing can start; nodes and
 * loads may exist before.
 */
export function startPlatform(width: number, height: number, ready: () => void): void {
  // If the canvas were missing, the page would assume that a script was lost.
  system.placeCanvas(0, 0, 0, 0);
  whenThereIsRoom(() => {
    stage.open(width, height);
    startGraphics(ready);
  });
}
function startGraphics(ready: () => void) {
  const begin = () => {
    stage.refine();
    loadDictionary();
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
