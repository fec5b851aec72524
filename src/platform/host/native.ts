/**
 * The native shell: an app that shows the page and lends it files, updates and a channel. The app hands its shell in as
 * the global `nativeShell` before the page's scripts run. In a plain page `native` is null.
 */

export interface ZipFile {
  readonly entries: readonly { readonly name: string; readonly isFolder: boolean }[];
  read(index: number): Uint8Array | null;
  close(): void;
}

export interface NativeShell {
  readonly system: 'android' | 'ios';
  /** Reads a text that is packed with the app, or gives null when there is none. */
  readAsset(name: string): string | null;
  readonly cacheFolder: string;
  exists(path: string): boolean;
  createFolder(path: string): boolean;
  remove(path: string): boolean;
  read(path: string): Uint8Array | null;
  /** `complete` gets the transfer's result, 0 when all went well, and the HTTP status. */
  download(
    url: string,
    path: string,
    complete: (result: number, status: number) => void,
    progress?: (progress: number) => void,
  ): void;
  openZip(path: string): ZipFile | null;
  /** The files that the game reads in place of the packed ones. */
  readonly appCache: {
    keyOf(path: string): number;
    write(key: number, bytes: Uint8Array): boolean;
    /** Saves the table of files and goes on with it. */
    saveTable(text: string): boolean;
  };
  reload(): void;
  exit(): void;
  onBackKey: (() => void) | null;
  /** Calls a method of a class of the shell with one text and gives its text. */
  call(className: string, method: string, text: string): string;
  /** Lets the shell call the game under a name. */
  register(name: string, call: (text: string) => void): void;
}

declare global {
  var nativeShell: NativeShell | undefined;
}

export let native: NativeShell | null = globalThis.nativeShell ?? null;

/** From now on the game runs in this shell. @internal @public For tests. */
export function enterShell(shell: NativeShell | null): void {
  native = shell;
}
