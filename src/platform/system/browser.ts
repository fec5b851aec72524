/** The platform layer in a browser page. */
import { EventDispatcher } from '../events';
import { BrowserSound } from './BrowserSound';
import { editText } from './browserText';
import type { ErrorReport, KeySignal, PointerSignal, System, SystemSignals } from './types';

declare global {
  interface Document {
    /** "index.html" defines it, because it also needs it when this script is lost. */
    findNewBuild?(found: () => void): Promise<void>;
  }
}

const signals = new EventDispatcher<SystemSignals>();

function createScreen(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = `position:fixed;opacity:0;transition:opacity 0.3s;touch-action:none;
    user-select:none;-webkit-user-select:none;outline:none`;
  return canvas;
}
const canvas = createScreen();

const findStorage = () => {
  try {
    return window.localStorage;
  } catch {
    return null;
  }
};

/** What one line of a page measures, in pixels. Some mouse wheels count lines. */
const LINE_HEIGHT = 40;

/** A request hangs if nothing has arrived for this long. Another one may get through. */
const PATIENCE_MS = 15_000;

const readFile: System['readFile'] = (url, done, progress) => {
  const request = new XMLHttpRequest();
  request.open('GET', url);
  request.responseType = 'arraybuffer';
  request.timeout = PATIENCE_MS;
  const begun = performance.now();
  request.onprogress = ({ loaded, total }) => {
    request.timeout = performance.now() - begun + PATIENCE_MS;
    if (request.status === 200) progress?.(total > 0 ? loaded / total : 0);
  };
  request.onload = () =>
    done(request.status, request.status === 200 ? new Uint8Array(request.response as ArrayBuffer) : null);
  request.onerror = request.ontimeout = () => done(0, null);
  // A new screen asks for many files at once, and the frame in which it opens should not wait until all are sent.
  window.setTimeout(() => request.send());
};

const unzip: System['unzip'] = (bytes, format, done) => {
  const stream = new Blob([bytes as Uint8Array<ArrayBuffer>]).stream().pipeThrough(new DecompressionStream(format));
  new Response(stream).arrayBuffer().then(
    (plain) => done(new Uint8Array(plain)),
    () => done(null),
  );
};

const ask: System['ask'] = ({ url, method, headers, data }, answer) => {
  const request = new XMLHttpRequest();
  request.open(method, url);
  request.responseType = 'arraybuffer';
  for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
  request.onload = () => answer(request.status, new Uint8Array(request.response as ArrayBuffer));
  request.onerror = () => answer(0, new Uint8Array());
  request.send(data as XMLHttpRequestBodyInit | null);
  return () => request.abort();
};

export const system: System = {
  get windowWidth() {
    return window.innerWidth;
  },
  get windowHeight() {
    return window.innerHeight;
  },
  get screenShortSide() {
    return Math.min(screen.width, screen.height);
  },
  get pixelRatio() {
    return window.devicePixelRatio || 1;
  },
  get isHidden() {
    return document.hidden;
  },
  get hasFocus() {
    return !document.hidden && document.hasFocus();
  },
  userAgent: navigator.userAgent,
  isDesktop: !/Android|iPhone|iPad|iPod|Mobile/i.test(navigator.userAgent),
  get isWebBuild() {
    return '__custom_web_platform_tag__' in document && Boolean(document.__custom_web_platform_tag__);
  },
  address: location.href,
  fileList: document.querySelector('link[as="fetch"]')?.getAttribute('href') ?? 'version.json',
  findNewBuild(found) {
    // Without an answer, the game goes on.
    document.findNewBuild?.(found).catch(() => {});
  },

  canvas,
  placeCanvas(x, y, width, height) {
    Object.assign(canvas.style, { left: `${x}px`, top: `${y}px`, width: `${width}px`, height: `${height}px` });
    if (!canvas.isConnected) document.body.append(canvas);
  },
  createCanvas(width, height) {
    return Object.assign(document.createElement('canvas'), { width, height });
  },
  showNotice(notice, isShown) {
    document.getElementById(notice)?.classList.toggle('shown', isShown);
  },

  pixiAdapter: null,

  now: () => Date.now(),
  runningTime: () => performance.now(),
  startFrames() {
    const next = (time: number) => {
      requestAnimationFrame(next);
      signals.event('frame', time);
    };
    requestAnimationFrame(next);
  },
  on: (name, call) => signals.on(name, signals, call),

  setTimeout: (call, ms) => window.setTimeout(call, ms),
  clearTimeout: (id) => window.clearTimeout(id),
  setInterval: (call, ms) => window.setInterval(call, ms),
  clearInterval: (id) => window.clearInterval(id),

  readFile,
  decodePicture(bytes, isFor2D, done) {
    const blob = new Blob([bytes as Uint8Array<ArrayBuffer>]);
    createImageBitmap(blob, { premultiplyAlpha: isFor2D ? 'premultiply' : 'none' }).then(done, () => done(null));
  },
  packPicture(bytes, done) {
    const picture = new Image();
    picture.src = URL.createObjectURL(new Blob([bytes as Uint8Array<ArrayBuffer>]));
    const onLoad = () => {
      URL.revokeObjectURL(picture.src);
      done(picture);
    };
    // A listener that stayed would keep the bytes as well.
    picture.addEventListener('load', onLoad, { once: true });
  },
  unzip: 'DecompressionStream' in window ? unzip : undefined,
  drawable: (picture) => picture as ImageBitmap,

  addFont(name, bytes, done) {
    const face = new FontFace(name, bytes as Uint8Array<ArrayBuffer>);
    face.load().then(
      () => {
        document.fonts.add(face);
        done(true);
      },
      () => done(false),
    );
  },
  sound: new BrowserSound(),
  loadScript(url, isCrossOrigin, done) {
    const script = Object.assign(document.createElement('script'), { src: url });
    if (isCrossOrigin) script.crossOrigin = 'anonymous';
    script.onload = () => done(true);
    script.onerror = () => done(false);
    document.head.append(script);
  },
  ask,

  storage: findStorage(),
  editText,
  alert: (text) => window.alert(text),
  confirm: (text) => window.confirm(text),
  reload: () => window.location.reload(),
};

/** Where the pointer is on the canvas, from 0 at its left and top edge to 1. */
function placeOf({ clientX, clientY }: MouseEvent) {
  const { left, top, width, height } = canvas.getBoundingClientRect();
  return { x: (clientX - left) / width, y: (clientY - top) / height };
}
function sendPointer(kind: PointerSignal['kind'], event: PointerEvent) {
  const { pointerId: id, pointerType, button } = event;
  signals.event('pointer', { kind, id, isTouch: pointerType === 'touch', button, ...placeOf(event) });
}
/** What is pressed on the canvas: fingers, or the mouse. Each by its last press. */
const presses = new Map<number, PointerEvent>();
canvas.addEventListener('pointerdown', (event) => {
  // What is held stays in the player's hand beyond the edge of the canvas. A finger needs no such request.
  if (event.pointerType === 'mouse') canvas.setPointerCapture(event.pointerId);
  // When a first finger comes down, all others must be up, although browsers may fail to report that after a phone call
  // or a message box.
  if (event.isPrimary) for (const lost of presses.values()) endPointer('cancel', lost);
  presses.set(event.pointerId, event);
  sendPointer('down', event);
});
canvas.addEventListener('pointerleave', (event) => {
  // Firefox also reports this when the mouse leaves the window with what it holds.
  if (!presses.has(event.pointerId)) sendPointer('leave', event);
});
canvas.addEventListener('pointermove', (event) => {
  // The mouse may come back from another window in which its button was lifted.
  const isLifted = event.pointerType === 'mouse' && event.buttons === 0;
  if (isLifted && presses.has(event.pointerId)) endPointer('cancel', event);
  sendPointer('move', event);
});
function endPointer(kind: 'up' | 'cancel', event: PointerEvent) {
  presses.delete(event.pointerId);
  sendPointer(kind, event);
}
// A finger may also be lifted, or cancelled, outside the canvas.
window.addEventListener('pointerup', (event) => endPointer('up', event));
window.addEventListener('pointercancel', (event) => endPointer('cancel', event));
canvas.addEventListener('contextmenu', (event) => event.preventDefault());

/** The pixels that a wheel turns in one step, if it counts lines or pages. */
function pixelsOf(deltaMode: number) {
  if (deltaMode === WheelEvent.DOM_DELTA_LINE) return LINE_HEIGHT;
  return deltaMode === WheelEvent.DOM_DELTA_PAGE ? canvas.clientHeight : 1;
}
canvas.addEventListener('wheel', (event) => {
  if (event.ctrlKey) return;
  // The order matters: Firefox counts in lines if a page asks for the unit first.
  const { deltaX, deltaY, deltaMode } = event;
  const pixels = pixelsOf(deltaMode);
  const right = (deltaX * pixels) / canvas.clientWidth;
  const down = (deltaY * pixels) / canvas.clientHeight;
  signals.event('wheel', { ...placeOf(event), right, down });
});
/**
 * Two fingers on a trackpad would magnify the page, and push buttons out of the window. Most browsers report that as a
 * wheel with Ctrl, Safari as a gesture. A page that is magnified already, even since the last visit, can be moved back.
 */
function keepSize(event: Event) {
  if (!window.visualViewport || window.visualViewport.scale <= 1) event.preventDefault();
}
for (const name of ['wheel', 'gesturestart']) window.addEventListener(name, keepSize, { passive: false });

/** With Ctrl, these load the page again or change its size. Whoever has magnified it must be able to undo that. */
const PAGE_KEYS = ['r', '0', '-', '=', '+'];
/** In Firefox these open a bar for searching in the page, which leaves less room for the game. Alt shows the menu. */
const BAR_KEYS = ["'", '/', 'Alt'];
/** Whether the browser would open something of its own: a bar, a dialog, another page. Its tools stay. */
function disturbs({ key, ctrlKey, shiftKey, altKey }: KeyboardEvent) {
  if (ctrlKey && !altKey) return !shiftKey && !PAGE_KEYS.includes(key.toLowerCase());
  return altKey || BAR_KEYS.includes(key);
}
/** A text field has no use for Ctrl and a digit. With Alt, these are signs on some keyboards. */
const writesNothing = ({ ctrlKey, altKey, code }: KeyboardEvent) => ctrlKey && !altKey && code.startsWith('Digit');
function sendKey(kind: KeySignal['kind'], event: KeyboardEvent) {
  // What the player types is no shortcut.
  if (kind === 'down' && event.target instanceof HTMLInputElement && !writesNothing(event)) return;
  if (disturbs(event)) event.preventDefault();
  const { keyCode, ctrlKey, shiftKey, altKey } = event;
  signals.event('key', { kind, keyCode, ctrlKey, shiftKey, altKey });
}
window.addEventListener('keydown', (event) => sendKey('down', event));
window.addEventListener('keyup', (event) => sendKey('up', event));

document.addEventListener('visibilitychange', () => signals.event('visibilitychange', document.hidden));
// One in-app browser has its own event for when the player leaves the page or comes back.
document.addEventListener('qbrowserVisibilityChange', (event) => {
  const isHidden = document.hidden || ('hidden' in event && Boolean(event.hidden));
  signals.event(isHidden ? 'pagehide' : 'pageshow');
});
for (const name of ['blur', 'focus', 'pagehide', 'pageshow', 'resize'] as const) {
  window.addEventListener(name, () => signals.event(name));
}

const asError = (value: unknown) => (value instanceof Error ? value : undefined);
const sendError = (report: ErrorReport) => signals.event('error', report);
window.addEventListener('error', ({ message, filename, lineno, colno, error }) =>
  sendError({ message, source: filename, line: lineno, column: colno, error: asError(error) }),
);
window.addEventListener('unhandledrejection', ({ reason }) =>
  sendError({ message: String(reason), source: '', line: 0, column: 0, error: asError(reason) }),
);
