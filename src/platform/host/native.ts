/**
 * The native shell: an app that shows the page and gives it files, updates and a channel. The app sets the global
 * `nativeShell` before the page's scripts run. In an ordinary page `native` is null.
 */

export interface ZipFile {
  readonly entries: readonly { readonly name: string; readonly isFolder: boolean }[];
  read(index: number): Uint8Array | null;
  close(): void;
}

export interface NativeShell {
  readonly system: 'android' | 'ios';
  /** Reads a text that is packed with the app. Returns null if there is none. */
  readAsset(name: string): string | null;
  readonly cacheFolder: string;
  exists(path: string): boolean;
  createFolder(path: string): boolean;
  remove(path: string): boolean;
  read(path: string): Uint8Array | null;
  /** `complete` gets the transfer's result, 0 for success, and the HTTP status. */
  download(
    url: string,
    path: string,
    complete: (result: number, status: number) => void,
    progress?: (progress: number) => void,
  ): void;
  openZip(path: string): ZipFile | null;
  /** The files that the game reads instead of the packed ones. */
  readonly appCache: {
    keyOf(path: string): number;
    write(key: number, bytes: Uint8Array): boolean;
    /** Saves the table of files and uses it from now on. */
    saveTable(text: string): boolean;
  };
  reload(): void;
  exit(): void;
  onBackKey: (() => void) | null;
  /** Calls a method of a class of the shell with one text, and returns its text. */
  call(className: string, method: string, text: string): string;
  /** Lets the shell call the game under a name. */
  register(name: string, call: (text: string) => void): void;
}

declare global {
  var nativeShell: NativeShell | undefined;
}

export let native: NativeShell | null = globalThis.nativeShell ?? null;

/** Makes the game run in this shell from now on. @internal @public For tests. */
export function enterShell(shell: NativeShell): void {
  native = shell;
}
