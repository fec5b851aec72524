/**
 * What the platform layer needs from the machine it runs on: one object, with a version for browsers (`browser.ts`) and
 * one for Node (`node.ts`). Import it as `#system`.
 */
import type { Adapter } from 'pixi.js';
import type { KeyInput } from '../events';

/** One movement of a finger or of the mouse. */
export interface PointerSignal {
  /** "leave": the mouse has left the canvas and holds nothing; "cancel": the page has cancelled the touch. */
  readonly kind: 'down' | 'move' | 'up' | 'leave' | 'cancel';
  readonly id: number;
  /** A finger is gone when it is lifted; a mouse stays and hovers. */
  readonly isTouch: boolean;
  /** The button that was pressed or lifted last; 0 is the main one. */
  readonly button: number;
  /** Position on the canvas, from 0 at its left and top edge to 1. What is held may be dragged beyond the edges. */
  readonly x: number;
  readonly y: number;
}

/** A turn of the mouse wheel, or two fingers that move over a trackpad. */
export interface WheelSignal {
  /** Position on the canvas, as for a `PointerSignal`. */
  readonly x: number;
  readonly y: number;
  /** How far to scroll to the right and down, as a share of the canvas. */
  readonly right: number;
  readonly down: number;
}

export interface KeySignal extends KeyInput {
  readonly kind: 'down' | 'up';
}

/** An error that nobody caught. */
export interface ErrorReport {
  readonly message: string;
  readonly source: string;
  readonly line: number;
  readonly column: number;
  readonly error?: Error;
}

/** The signals of the page or the test, and the value of each. */
export interface SystemSignals {
  /** The time of a new frame, in ms; sent only after `startFrames`. */
  frame: number;
  pointer: PointerSignal;
  wheel: WheelSignal;
  key: KeySignal;
  /** The value is true if the page is now hidden. */
  visibilitychange: boolean;
  blur: void;
  focus: void;
  pagehide: void;
  pageshow: void;
  /** The window's size has changed. */
  resize: void;
  error: ErrorReport;
}

/** A decoded picture, as canvases and textures accept it. */
export type DecodedPicture = HTMLImageElement | ImageBitmap | HTMLCanvasElement;

/** The place of the text box, in window pixels. */
export interface TextPlace {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly fontSize: number;
}
/** One line of text for the player to edit, in a text box of the page over the canvas. */
export interface TextEditing extends TextPlace {
  readonly font: string;
  readonly color: string;
  readonly align: 'left' | 'center' | 'right';
  readonly text: string;
  /** The player has changed the text. Characters that are still being composed, as in Chinese, are not reported. */
  readonly onInput: (text: string) => void;
  /** The text box has lost the focus and is gone. */
  readonly onEnd: () => void;
}
export interface TextEditor {
  setText(text: string): void;
  moveTo(place: TextPlace): void;
  close(): void;
}

/** A request to a server. */
export interface NetRequest {
  readonly url: string;
  readonly method: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly data: string | Uint8Array | null;
}

/** Status 0 means that there was no response. */
export type NetAnswer = (status: number, bytes: Uint8Array) => void;

export type SoundChannel = 'music' | 'effects';

export interface SoundOrder {
  /** The name of the sound, which only tests use. */
  readonly name: string;
  readonly audio: AudioBuffer;
  readonly channel: SoundChannel;
  /** How often the sound plays; 0 repeats forever. */
  readonly loops: number;
  /** Runs when the sound has ended by itself. */
  readonly ended: () => void;
}

export interface SoundOutput {
  /** Browsers stay silent before the first touch, while the page is hidden, and during a call. */
  readonly isAwake: boolean;
  /** Null if the bytes are no sound. */
  decode(bytes: Uint8Array, done: (audio: AudioBuffer | null) => void): void;
  /**
   * Music that starts while the output sleeps can be heard as soon as it wakes. Returns a function that stops the
   * sound.
   */
  play(order: SoundOrder): () => void;
  /** 0 to 1 */
  setVolume(channel: SoundChannel, volume: number): void;
}

/** The messages that "index.html" contains. They need neither the canvas nor any file. */
export type PageNotice = 'waiting' | 'noGraphics' | 'cannotStart';

export interface System {
  /** The window, in its own pixels. */
  readonly windowWidth: number;
  readonly windowHeight: number;
  /** The shorter side of the whole screen, in the same pixels. */
  readonly screenShortSide: number;
  /** Screen pixels per window pixel. */
  readonly pixelRatio: number;
  readonly isHidden: boolean;
  /** Whether the player's keys and taps go to this window: only one of several visible windows has the focus. */
  readonly hasFocus: boolean;
  readonly userAgent: string;
  readonly isDesktop: boolean;
  /** Whether the page has set its flag `__custom_web_platform_tag__`. */
  readonly isWebBuild: boolean;
  /** The address of the page, for `host.query`. */
  readonly address: string;
  /** The address of the list of the game's files. Each build has its own. */
  readonly fileList: string;
  /** Calls back if the server has another build of the game than this page, once for each. */
  findNewBuild(found: () => void): void;

  /** The canvas on the screen; null in Node. */
  readonly canvas: HTMLCanvasElement | null;
  /** Puts the canvas into a rectangle of the page, in window pixels. */
  placeCanvas(x: number, y: number, width: number, height: number): void;
  createCanvas(width: number, height: number): HTMLCanvasElement;
  showNotice(notice: PageNotice, isShown: boolean): void;
  /** What PixiJS needs from the page; null if it finds that itself. */
  readonly pixiAdapter: Adapter | null;

  /** The wall clock, in ms since 1970. */
  now(): number;
  /** The clock of the signal `frame`, in ms. Nobody can set it. */
  runningTime(): number;
  /** From now on frames come as the signal `frame`. In Node, tests request each one. */
  startFrames(): void;
  on<Name extends keyof SystemSignals>(name: Name, call: (value: SystemSignals[Name]) => void): void;

  /** These also run while the page is hidden. In Node they follow the test's clock. */
  setTimeout(call: () => void, ms: number): number;
  clearTimeout(id: number): void;
  setInterval(call: () => void, ms: number): number;
  clearInterval(id: number): void;

  /** Reads a file of the game. Status 0 means that there was no response; `bytes` is null unless the status is 200. */
  readFile(
    url: string,
    done: (status: number, bytes: Uint8Array | null) => void,
    progress?: (progress: number) => void,
  ): void;
  /** Null if the bytes are no picture. If it is for 2D only, its colours are multiplied by alpha. */
  decodePicture(bytes: Uint8Array, isFor2D: boolean, done: (picture: DecodedPicture | null) => void): void;
  /** The picture as the browser keeps it: it is decoded whenever it is drawn. Missing if `decodePicture` gives that. */
  readonly packPicture?: (bytes: Uint8Array, done: (picture: DecodedPicture) => void) => void;
  /** Unpacks bytes while the game continues. Missing if the platform cannot do that. */
  readonly unzip?: (bytes: Uint8Array, format: 'gzip' | 'deflate', done: (plain: Uint8Array | null) => void) => void;
  /** The picture in a form that the canvases of `createCanvas` can draw. */
  drawable(picture: object): CanvasImageSource;
  /** Registers a font under the name. */
  addFont(name: string, bytes: Uint8Array, done: (isFont: boolean) => void): void;
  readonly sound: SoundOutput;
  /** Adds a script to the page and runs it. */
  loadScript(url: string, isCrossOrigin: boolean, done: (hasRun: boolean) => void): void;
  /** Sends a request to a server. Returns a function that aborts the request without a response. */
  ask(request: NetRequest, answer: NetAnswer): () => void;

  /** Texts that are kept between runs. Null if there is no storage. */
  readonly storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> | null;
  /** Opens a text box for editing. A phone's keyboard appears only if this is called inside an event of the page. */
  editText(editing: TextEditing): TextEditor;
  /** Message boxes that block everything until they are answered. */
  alert(text: string): void;
  confirm(text: string): boolean;
  /** Reloads the page. */
  reload(): void;
}
