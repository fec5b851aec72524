/** The page or app around the game. */
import { system } from '#system';
import { EventDispatcher } from '../events';
import { native } from './native';

export interface ErrorReport {
  readonly message: string;
  readonly source: string;
  readonly line: number;
  readonly column: number;
  readonly error?: Error;
}

/** The page's own signs of being left and shown again, raw: several may tell of one change. */
export interface HostEvents {
  /** The value is true when the page is hidden now. */
  visibilitychange: boolean;
  blur: void;
  focus: void;
  pagehide: void;
  pageshow: void;
  /** A finger has come down anywhere on the game. A page in a frame may get this without ever having the focus. */
  press: void;
}

/** Objects that only the runtimes of mini-games define. */
const MINI_GAME_GLOBALS = ['wx', 'qq', 'tt', 'swan', 'hbs', 'qg', 'loadRuntime'];

/** These runtimes tell by callbacks of their own when the game is hidden and shown. */
const RUNTIMES_WITH_CALLBACKS = ['wx', 'qg', 'hbs', 'ks'];

/** A picture that a mini-game runtime loads by itself, once it has its `src`. */
export interface RuntimePicture {
  width: number;
  height: number;
  src: string;
  onload: (() => void) | null;
  onerror: ((error: unknown) => void) | null;
}

interface MiniGameRuntime {
  onShow?(call: () => void): void;
  onHide?(call: () => void): void;
  createImage?(): RuntimePicture;
}
const runtimeOf = (name: string): MiniGameRuntime | undefined => Reflect.get(globalThis, name);

export class Host extends EventDispatcher<HostEvents> {
  /** @public For code that only an app needs. */
  get isNativeShell(): boolean {
    return native !== null;
  }
  /** Whether the game runs in one of the channels' mini-game runtimes. */
  readonly isMiniGame: boolean = MINI_GAME_GLOBALS.some((name) => name in globalThis);

  get isDesktop(): boolean {
    return system.isDesktop;
  }
  /** The page has set `__custom_web_platform_tag__` on its document. */
  get isWebBuild(): boolean {
    return system.isWebBuild;
  }
  get userAgent(): string {
    return system.userAgent;
  }
  get screenWidth(): number {
    return system.windowWidth;
  }
  get screenHeight(): number {
    return system.windowHeight;
  }
  /** Whether the player's keys and taps go to this window. */
  get hasFocus(): boolean {
    return system.hasFocus;
  }
  /** The address of the page. */
  get address(): string {
    return system.address;
  }
  /** A value from the page's address, such as `debug`. */
  query(name: string): string | null {
    return new URL(system.address).searchParams.get(name);
  }

  /** The time of day, in ms since 1970. Tests move it by hand. */
  now(): number {
    return system.now();
  }
  /** A clock that only runs, in ms: nobody can set it. It may stand still while the device sleeps. */
  runningTime(): number {
    return system.runningTime();
  }

  /**
   * Gets every error that nobody caught. Each call that the layer makes by itself (pointer events, timers, components,
   * answers of loads) ends there alone, and the frame goes on. Who replaces it calls the one before.
   */
  onError: (report: ErrorReport) => void = ({ message, source, line, error }) => {
    this.console.error(error ?? `${message} (${source}:${line})`);
  };
  /** Where log lines go. Each function may be replaced. */
  readonly console: Record<'info' | 'log' | 'warn' | 'error', (...values: unknown[]) => void> = {
    info: console.info.bind(console),
    log: console.log.bind(console),
    warn: console.warn.bind(console),
    error: console.error.bind(console),
  };

  /** Calls right after the running task. */
  defer(call: () => void): void {
    system.setTimeout(call, 0);
  }
  /** An interval that goes on while the page is hidden, unlike `timer`. Gives a number for `clearInterval`. */
  setInterval(call: () => void, ms: number): number {
    return system.setInterval(call, ms);
  }
  clearInterval(id: number): void {
    system.clearInterval(id);
  }

  /** Starts the game again. The running task and a few frames may still come. */
  reload(): void {
    if (native) native.reload();
    else system.reload();
  }

  /** The page tells the player that the game cannot start. */
  showStartFailure(): void {
    system.showNotice('cannotStart', true);
  }
  /** Calls whenever a mini-game runtime hides or shows the game. */
  watchMiniGameRuntimes(call: (isHidden: boolean) => void): void {
    for (const name of RUNTIMES_WITH_CALLBACKS) {
      const runtime = runtimeOf(name);
      runtime?.onShow?.(() => call(false));
      runtime?.onHide?.(() => call(true));
    }
  }
  /** Makes an empty picture in the one runtime that shows the pictures of other servers only so; elsewhere null. */
  createRuntimePicture(): RuntimePicture | null {
    return runtimeOf('tt')?.createImage?.() ?? null;
  }
  /** Adds a script to the page and runs it. The caller answers for where it comes from. */
  loadScript(url: string, isCrossOrigin: boolean, done: (hasRun: boolean) => void): void {
    system.loadScript(url, isCrossOrigin, done);
  }

  /** A box of the page that stops everything until it is answered. */
  alert(text: string): void {
    system.alert(text);
  }
  confirm(text: string): boolean {
    return system.confirm(text);
  }
}
export const host: Host = new Host();

system.on('visibilitychange', (isHidden) => host.event('visibilitychange', isHidden));
for (const name of ['blur', 'focus', 'pagehide', 'pageshow'] as const) system.on(name, () => host.event(name));
system.on('pointer', ({ kind }) => {
  if (kind === 'down') host.event('press');
});
system.on('error', (report) => host.onError(report));
