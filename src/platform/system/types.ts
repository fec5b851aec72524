/**
 * What the platform layer needs of the machine it runs on: one object, with a version for browsers (`browser.ts`) and
 * one for Node (`node.ts`). Import it as `#system`.
 */

import type { Adapter } from 'pixi.js';

/** One movement of a finger or of the mouse. */
export interface PointerSignal {
  /** "leave": the pointer has left the canvas; "cancel": the page has taken the touch away. */
  readonly kind: 'down' | 'move' | 'up' | 'leave' | 'cancel';
  readonly id: number;
  /** A finger is gone when it lifts; a mouse stays and hovers. */
  readonly isTouch: boolean;
  /** 0 is the main button. */
  readonly button: number;
  /** Place on the canvas, from 0 at its left and top edge to 1. */
  readonly x: number;
  readonly y: number;
}

export interface KeySignal {
  readonly kind: 'down' | 'up';
  readonly keyCode: number;
  readonly ctrlKey: boolean;
  readonly shiftKey: boolean;
  readonly altKey: boolean;
  /** Keeps the page from acting on it by itself. */
  readonly cancel: () => void;
}

/** An error that nobody caught. */
export interface ErrorSignal {
  readonly message: string;
  readonly source: string;
  readonly line: number;
  readonly column: number;
  readonly error?: Error;
}

/** What the page or the test tells, and what each signal brings. */
export interface SystemSignals {
  /** The time of a new picture, in ms; comes only after `startFrames`. */
  frame: number;
  pointer: PointerSignal;
  key: KeySignal;
  /** The value is true when the page is hidden now. */
  visibilitychange: boolean;
  blur: void;
  focus: void;
  pagehide: void;
  pageshow: void;
  /** The window has another size. */
  resize: void;
  error: ErrorSignal;
}

/** A picture that has been decoded, as canvases and textures take it. */
export type DecodedPicture = HTMLImageElement | ImageBitmap | HTMLCanvasElement;

/** Where the box for a text lies, in window pixels. */
export interface TextPlace {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly fontSize: number;
}
/** One line of text for the player to edit, in a box of the page that lies over the canvas. */
export interface TextEditing extends TextPlace {
  readonly font: string;
  readonly color: string;
  readonly align: 'left' | 'center' | 'right';
  readonly text: string;
  /** The player has changed the text. Signs that are still being composed, as in Chinese, are not told. */
  readonly onInput: (text: string) => void;
  /** The box has lost the focus and is gone. */
  readonly onEnd: () => void;
}
export interface TextEditor {
  setText(text: string): void;
  moveTo(place: TextPlace): void;
  close(): void;
}

/** What a request asks a server. */
export interface NetRequest {
  readonly url: string;
  readonly method: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly data: string | Uint8Array | null;
}

/** Status 0 means that there was no answer. */
export type NetAnswer = (status: number, bytes: Uint8Array) => void;

export type SoundChannel = 'music' | 'effects';

export interface SoundOrder {
  /** The name of the sound, which only tests ask for. */
  readonly name: string;
  readonly audio: AudioBuffer;
  readonly channel: SoundChannel;
  /** How often the sound plays; 0 goes on without end. */
  readonly loops: number;
  /** Called when the sound has come to its end by itself. */
  readonly ended: () => void;
}

export interface SoundOutput {
  /** Browsers keep silent before the first touch, and while the page is hidden. */
  readonly isAwake: boolean;
  /** Null when the bytes are no sound. */
  decode(bytes: Uint8Array, done: (audio: AudioBuffer | null) => void): void;
  /** Music that begins while the output sleeps is heard as soon as it wakes. Gives a function that ends it. */
  play(order: SoundOrder): () => void;
  /** 0 to 1 */
  setVolume(channel: SoundChannel, volume: number): void;
}

/** The sentences that "index.html" keeps ready. They need neither the canvas nor any file. */
export type PageNotice = 'waiting' | 'noGraphics' | 'cannotStart';

export interface System {
  /** The window, in its own pixels. */
  readonly windowWidth: number;
  readonly windowHeight: number;
  /** The shorter side of the whole screen, in the same pixels. */
  readonly screenShortSide: number;
  /** The screen pixels to one pixel of the window. */
  readonly pixelRatio: number;
  readonly isHidden: boolean;
  /** Whether the player's keys and taps go to this window: of several that can be seen, only one has that. */
  readonly hasFocus: boolean;
  readonly userAgent: string;
  readonly isDesktop: boolean;
  /** The page has set its flag `__custom_web_platform_tag__`. */
  readonly isWebBuild: boolean;
  /** The address of the page, for `host.query`. */
  readonly address: string;

  /** The canvas on the screen; null in Node. */
  readonly canvas: HTMLCanvasElement | null;
  /** Puts the canvas into the page, in a rectangle of window pixels. */
  placeCanvas(x: number, y: number, width: number, height: number): void;
  createCanvas(width: number, height: number): HTMLCanvasElement;
  showNotice(notice: PageNotice, isShown: boolean): void;
  /** What PixiJS takes from the page; null where it finds that itself. */
  readonly pixiAdapter: Adapter | null;

  /** The wall clock, in ms since 1970. */
  now(): number;
  /** The clock by which the signal `frame` counts, in ms. Nobody can set it. */
  runningTime(): number;
  /** Frames come from now on, as the signal `frame`. In Node, tests ask for each one. */
  startFrames(): void;
  on<Name extends keyof SystemSignals>(name: Name, call: (value: SystemSignals[Name]) => void): void;

  /** These run while the page is hidden too. In Node they follow the clock of the test. */
  setTimeout(call: () => void, ms: number): number;
  clearTimeout(id: number): void;
  setInterval(call: () => void, ms: number): number;
  clearInterval(id: number): void;

  /** Reads a file of the game. Status 0 means that there was no answer; `bytes` is null unless the status is 200. */
  readFile(
    url: string,
    done: (status: number, bytes: Uint8Array | null) => void,
    progress?: (progress: number) => void,
  ): void;
  /** Null when the bytes are no picture. For 2D alone, its colour comes multiplied by alpha. */
  decodePicture(bytes: Uint8Array, isFor2D: boolean, done: (picture: DecodedPicture | null) => void): void;
  /** Unpacks bytes while the game goes on. It is missing where the platform cannot. */
  readonly unzip?: (bytes: Uint8Array, format: 'gzip' | 'deflate', done: (plain: Uint8Array | null) => void) => void;
  /** The picture as the canvases of `createCanvas` draw it. */
  drawable(picture: object): CanvasImageSource;
  /** Makes a font known under the name. */
  addFont(name: string, bytes: Uint8Array, done: (isFont: boolean) => void): void;
  readonly sound: SoundOutput;
  /** Adds a script to the page and runs it. */
  loadScript(url: string, isCrossOrigin: boolean, done: (hasRun: boolean) => void): void;
  /** Asks a server. Gives a function that ends the request without an answer. */
  ask(request: NetRequest, answer: NetAnswer): () => void;

  /** Texts that outlive the run. Null where there is none. */
  readonly storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> | null;
  /** Opens a box for editing a text. A phone's keyboard comes up only if this is called inside an event of the page. */
  editText(editing: TextEditing): TextEditor;
  /** Boxes that stop everything until they are answered. */
  alert(text: string): void;
  confirm(text: string): boolean;
  /** Loads the page again. */
  reload(): void;
}
