/** The page or app around the game. */
import { system } from '#system';
import { EventDispatcher } from '../events';
import type { ErrorReport, SystemSignals } from '../system/types';
import { native } from './native';

export type { ErrorReport };

/** The page's own signals that the player leaves or returns, unfiltered: several may report the same change. */
interface HostEvents extends Pick<SystemSignals, 'visibilitychange' | 'blur' | 'focus' | 'pagehide' | 'pageshow'> {
  /** A finger has touched the game anywhere. A page in a frame may get this without ever having the focus. */
  press: void;
}

/** Objects that only the runtimes of mini-games define. */
const MINI_GAME_GLOBALS = ['wx', 'qq', 'tt', 'swan', 'hbs', 'qg', 'loadRuntime'];

/** These runtimes have their own callbacks for hiding and showing the game. */
const RUNTIMES_WITH_CALLBACKS = ['wx', 'qg', 'hbs', 'ks'];

/** A picture that a mini-game runtime loads itself, once its `src` is set. */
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

class Host extends EventDispatcher<HostEvents> {
  /** @public For code that only an app needs. */
  get isNativeShell(): boolean {
    return native !== null;
  }
  /** Whether the game runs in one of the channels' mini-game runtimes. */
  readonly isMiniGame: boolean = MINI_GAME_GLOBALS.some((name) => name in globalThis);

  get isDesktop(): boolean {
    return system.isDesktop;
  }
  /**
   * Whether the page has set `__custom_web_platform_tag__` on its document.
   * @public For code that runs only in a plain page.
   */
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
  /** The address of the list of the game's files. Each build has its own. */
  get fileList(): string {
    return system.fileList;
  }
  /** Calls back if the server has another build of the game than this page, once for each. */
  findNewBuild(found: () => void): void {
    system.findNewBuild(found);
  }
  /** A parameter of the page's address, such as `debug`. */
  query(name: string): string | null {
    return new URL(system.address).searchParams.get(name);
  }

  /** The time of day, in ms since 1970. Tests set it by hand. */
  now(): number {
    return system.now();
  }
  /** A clock that nobody can set, in ms. It may stop while the device sleeps. */
  runningTime(): number {
    return system.runningTime();
  }

  /**
   * Gets every error that nobody caught. An error ends only the call in which it happens (pointer events, timers,
   * components, load callbacks), and the frame continues. Code that replaces this function must call the previous one.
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

  /** Runs `call` right after the current task. */
  defer(call: () => void): void {
    system.setTimeout(call, 0);
  }
  /** An interval that continues while the page is hidden, unlike `timer`. Returns a number for `clearInterval`. */
  setInterval(call: () => void, ms: number): number {
    return system.setInterval(call, ms);
  }
  clearInterval(id: number): void {
    system.clearInterval(id);
  }

  /** Restarts the game. The current task and a few frames may still run. */
  reload(): void {
    if (native) native.reload();
    else system.reload();
  }

  /** Makes the page tell the player that the game cannot start. */
  showStartFailure(): void {
    system.showNotice('cannotStart', true);
  }
  /** Calls back whenever a mini-game runtime hides or shows the game. */
  watchMiniGameRuntimes(call: (isHidden: boolean) => void): void {
    for (const name of RUNTIMES_WITH_CALLBACKS) {
      const runtime = runtimeOf(name);
      runtime?.onShow?.(() => call(false));
      runtime?.onHide?.(() => call(true));
    }
  }
  /**
   * Creates an empty picture in the only runtime that needs one to show pictures from other servers; elsewhere returns
   * null.
   */
  createRuntimePicture(): RuntimePicture | null {
    return runtimeOf('tt')?.createImage?.() ?? null;
  }
  /** Adds a script to the page and runs it. The caller must know that the source is safe. */
  loadScript(url: string, isCrossOrigin: boolean, done: (hasRun: boolean) => void): void {
    system.loadScript(url, isCrossOrigin, done);
  }

  /** A message box of the page that blocks everything until it is closed. */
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
