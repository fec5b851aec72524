/**
 * The platform layer without a browser: files are read from disk, nothing is drawn, and time passes only when a test
 * says so. Responses and timeouts arrive while time passes, never between two lines of a test.
 */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { unzipSync } from 'node:zlib';
import { createCanvas, GlobalFonts, Image } from '@napi-rs/canvas';
import type { Adapter } from 'pixi.js';
import { EventDispatcher } from '../events';
import { NodeSound } from './NodeSound';
import { pictureSize } from './pictureSize';
import type {
  DecodedPicture,
  NetAnswer,
  NetRequest,
  PageNotice,
  System,
  SystemSignals,
  TextEditing,
  TextEditor,
} from './types';

/** PixiJS needs both while it loads. */
Object.assign(globalThis, { self: globalThis });
if (!('navigator' in globalThis)) {
  Object.defineProperty(globalThis, 'navigator', { value: { userAgent: 'node', platform: '' }, configurable: true });
}

/** For PixiJS, Node's canvases and pictures work like those of a page. */
const pixiAdapter = {
  createCanvas: (width = 1, height = 1) => createCanvas(width, height),
  createImage: () => new Image(),
  getCanvasRenderingContext2D: () => ({ prototype: Object.getPrototypeOf(createCanvas(1, 1).getContext('2d')) }),
  getWebGLRenderingContext: () => class {},
  getNavigator: () => ({ userAgent: 'node', gpu: null }),
  getBaseUrl: () => 'http://localhost/',
  getFontFaceSet: () => null,
  fetch: () => Promise.reject(new Error('PixiJS loads no files')),
  parseXML: () => {
    throw new Error('PixiJS reads no XML');
  },
} as unknown as Adapter;

/**
 * A loaded picture. Hardly any test reads pixels, and decoding them all would take much time, and memory that nobody
 * frees.
 */
class StoredPicture {
  constructor(
    private readonly bytes: Uint8Array,
    readonly width: number,
    readonly height: number,
  ) {}
  decode(): Image {
    const image = new Image();
    image.onerror = () => {};
    image.src = this.bytes;
    return image;
  }
}

/** Returns plain bytes: the `slice` of a buffer would not copy anything. */
function unzip(bytes: Uint8Array): Uint8Array | null {
  try {
    return new Uint8Array(unzipSync(bytes));
  } catch {
    return null;
  }
}

interface Task {
  readonly id: number;
  due: number;
  readonly call: () => void;
  /** The interval in ms, or null for a single call. */
  readonly every: number | null;
}

/** Servers that a test has started on this machine get real requests. */
const THIS_MACHINE = 'http://127.0.0.1:';

/** The most calls at one moment: enough for any chain of files that load each other, but it stops an endless one. */
const CALLS_AT_ONCE = 10_000;

/** What the device's clock shows at the start. */
const BEGINNING = Date.UTC(2026, 0, 1, 12);

class NodeSystem implements System {
  windowWidth = 576;
  windowHeight = 1024;
  screenShortSide = 1080;
  pixelRatio = 1;
  isHidden = false;
  hasFocus = true;
  userAgent = 'node';
  isDesktop = true;
  isWebBuild = true;
  address = 'http://localhost/';
  fileList = 'version.json';
  readonly canvas = null;
  readonly pixiAdapter = pixiAdapter;
  /** Where files are read from. */
  root = 'public';

  private readonly signals = new EventDispatcher<SystemSignals>();
  private time = 0;
  private tasks: Task[] = [];
  private lastId = 0;
  private readonly items: Record<string, string> = {};

  readonly storage = {
    getItem: (key: string) => this.items[key] ?? null,
    setItem: (key: string, text: string) => {
      this.items[key] = text;
    },
    removeItem: (key: string) => {
      delete this.items[key];
    },
  };

  /** For tests: the notices that the page is showing. */
  readonly notices = new Set<PageNotice>();
  showNotice(notice: PageNotice, isShown: boolean) {
    if (isShown) this.notices.add(notice);
    else this.notices.delete(notice);
  }

  placeCanvas() {}
  createCanvas(width: number, height: number) {
    addGameFonts();
    return createCanvas(width, height) as unknown as HTMLCanvasElement;
  }

  /** For tests: how far the player has set the device's clock forwards, in ms. */
  clockShift = 0;
  now() {
    return Math.round(BEGINNING + this.time + this.clockShift);
  }
  runningTime() {
    return this.time;
  }
  startFrames() {}
  on: System['on'] = (name, call) => this.signals.on(name, this, call);
  /** For tests: sends signals as the page would. */
  readonly send: EventDispatcher<SystemSignals>['event'] = (name, ...value) => this.signals.event(name, ...value);

  setTimeout(call: () => void, ms: number) {
    return this.add(call, ms, null);
  }
  setInterval(call: () => void, ms: number) {
    return this.add(call, ms, Math.max(ms, 1));
  }
  clearTimeout(id: number) {
    this.tasks = this.tasks.filter((task) => task.id !== id);
  }
  clearInterval(id: number) {
    this.clearTimeout(id);
  }
  private add(call: () => void, ms: number, every: number | null) {
    this.lastId += 1;
    this.tasks.push({ id: this.lastId, due: this.time + Math.max(ms, 0), call, every });
    return this.lastId;
  }

  /** Advances the clock and runs the calls that are due on the way, each at its own time. */
  passTime(ms: number) {
    const end = this.time + ms;
    for (let calls = 0; calls < CALLS_AT_ONCE; calls++) {
      const task = this.nextTask();
      if (!task || task.due > end) break;
      this.time = Math.max(this.time, task.due);
      if (task.every === null) this.clearTimeout(task.id);
      else task.due += task.every;
      this.call(task.call);
    }
    this.time = end;
  }
  /** Runs a call. An error in it is caught and reported, as in a page. */
  private call(call: () => void) {
    try {
      call();
    } catch (error) {
      const known = error instanceof Error ? error : undefined;
      this.send('error', { message: String(error), source: '', line: 0, column: 0, error: known });
    }
  }
  private nextTask() {
    let next = this.tasks[0];
    for (const task of this.tasks) if (next && task.due < next.due) next = task;
    return next;
  }

  readFile: System['readFile'] = (url, done) => {
    this.setTimeout(() => {
      const path = join(this.root, decodeURIComponent(url.replace(/[?#].*$/, '')));
      const isFile = existsSync(path) && statSync(path).isFile();
      if (isFile) done(200, new Uint8Array(readFileSync(path)));
      else done(404, null);
    }, 0);
  };
  decodePicture: System['decodePicture'] = (bytes, _isFor2D, done) => {
    const size = pictureSize(bytes);
    const picture = size && (new StoredPicture(bytes, size.width, size.height) as object as DecodedPicture);
    this.setTimeout(() => done(picture), 0);
  };
  /** Several times faster than the library that also runs in pages. */
  unzip: NonNullable<System['unzip']> = (bytes, _format, done) => done(unzip(bytes));
  drawable(picture: object) {
    const image = picture instanceof StoredPicture ? picture.decode() : picture;
    return image as HTMLImageElement;
  }

  addFont: System['addFont'] = (name, bytes, done) => {
    const isFont = GlobalFonts.has(name) || GlobalFonts.register(Buffer.from(bytes), name) !== null;
    this.setTimeout(() => done(isFont), 0);
  };
  readonly sound = new NodeSound();
  /** There is no page for a script to run in. */
  loadScript: System['loadScript'] = (_url, _isCrossOrigin, done) => {
    this.setTimeout(() => done(false), 0);
  };
  /** For tests: all other servers. Null means no response. */
  server: (request: NetRequest) => { readonly status: number; readonly bytes: Uint8Array } | null = () => null;
  ask: System['ask'] = (request, answer) => {
    if (request.url.startsWith(THIS_MACHINE)) return this.askThisMachine(request, answer);
    const id = this.setTimeout(() => {
      const { status, bytes } = this.server(request) ?? { status: 0, bytes: new Uint8Array() };
      answer(status, bytes);
    }, 0);
    return () => this.clearTimeout(id);
  };
  /** Requests to servers on this machine that have no response yet. */
  openRequests = 0;
  private askThisMachine({ url, method, headers, data }: NetRequest, answer: NetAnswer) {
    const control = new AbortController();
    const body = data as string | Uint8Array<ArrayBuffer> | null;
    this.openRequests += 1;
    fetch(url, { method, headers, body, signal: control.signal })
      .then(async (reply) => ({ status: reply.status, bytes: new Uint8Array(await reply.arrayBuffer()) }))
      .catch(() => ({ status: 0, bytes: new Uint8Array() }))
      .then(({ status, bytes }) => {
        this.openRequests -= 1;
        if (!control.signal.aborted) answer(status, bytes);
      });
    return () => control.abort();
  }

  /** The text that the player is editing. */
  editing: TextEditing | null = null;
  editText(editing: TextEditing): TextEditor {
    this.editing = editing;
    const close = () => {
      if (this.editing !== editing) return;
      this.editing = null;
      editing.onEnd();
    };
    return { setText() {}, moveTo() {}, close };
  }
  reload() {}
  findNewBuild() {}
  alert() {}
  confirm() {
    return true;
  }
}

export const system = new NodeSystem();

const FONTS = 'public/res/font';
let hasGameFonts = false;

/**
 * Makes texts measure as they do on the page. Loading fonts takes time and many tests need none, so they are loaded at
 * first use.
 */
function addGameFonts() {
  if (hasGameFonts) return;
  hasGameFonts = true;
  // An earlier game in the same test has loaded them.
  if (GlobalFonts.has('sans-serif')) return;
  for (const file of existsSync(FONTS) ? readdirSync(FONTS) : []) {
    const [isFont, name] = /^(.+)\.(?:woff2|ttf)$/.exec(file) ?? [];
    if (isFont) GlobalFonts.registerFromPath(join(FONTS, file), name);
    // The game's font is also the default font, whatever fonts the machine has.
    if (name === 'GameText') GlobalFonts.registerFromPath(join(FONTS, file), 'sans-serif');
  }
}
