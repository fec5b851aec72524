import { unzipSync } from 'fflate';
import { system } from '#system';
import type { NativeShell, ZipFile } from '../host/native';

/** The methods of a class of the shell, by name. Each takes a text and returns one. */
type ShellClass = Readonly<Record<string, (text: string) => string>>;

/** A native shell that keeps everything in memory, so that tests can install updates. */
export class TestShell implements NativeShell {
  readonly system = 'android';
  readonly cacheFolder = '/cache';
  onBackKey: (() => void) | null = null;
  /** The files that can be downloaded; all other urls give 404. */
  readonly server: Record<string, Uint8Array> = {};
  /** The folders and files of the device; folders are null. */
  readonly files: Record<string, Uint8Array | null> = { [this.cacheFolder]: null };
  /** What updates have written, by path. */
  readonly updated: Record<string, Uint8Array> = {};
  table = '';
  restarts = 0;
  exits = 0;
  /** The classes whose methods the game can call, by name. */
  readonly classes: Record<string, ShellClass> = {};

  private readonly keys: string[] = [];
  private readonly entries = new Map<string, (text: string) => void>();

  /** `assets` are the texts packed with the app. */
  constructor(private readonly assets: Readonly<Record<string, string>> = {}) {}

  readAsset(name: string) {
    return this.assets[name] ?? null;
  }

  exists(path: string) {
    return this.place(path) in this.files;
  }
  createFolder(path: string) {
    this.files[this.place(path)] = null;
    return true;
  }
  remove(path: string) {
    return this.exists(path) && delete this.files[this.place(path)];
  }
  read(path: string) {
    return this.files[this.place(path)] ?? null;
  }
  private place(path: string) {
    return path.replace(/\/$/, '');
  }

  download(url: string, path: string, complete: (result: number, status: number) => void) {
    system.setTimeout(() => {
      const bytes = this.server[url];
      if (bytes) this.files[path] = bytes;
      complete(0, bytes ? 200 : 404);
    }, 0);
  }
  openZip(path: string): ZipFile | null {
    const bytes = this.read(path);
    if (!bytes) return null;
    try {
      const files = Object.entries(unzipSync(bytes));
      return {
        entries: files.map(([name]) => ({ name, isFolder: name.endsWith('/') })),
        read: (index) => files[index]?.[1] ?? null,
        close() {},
      };
    } catch {
      return null;
    }
  }

  readonly appCache = {
    keyOf: (path: string) => {
      if (!this.keys.includes(path)) this.keys.push(path);
      return this.keys.indexOf(path);
    },
    write: (key: number, bytes: Uint8Array) => {
      this.updated[this.keys[key] ?? ''] = bytes;
      return true;
    },
    saveTable: (text: string) => {
      this.table = text;
      return true;
    },
  };

  reload() {
    this.restarts += 1;
  }
  exit() {
    this.exits += 1;
  }

  call(className: string, method: string, text: string) {
    const call = this.classes[className]?.[method];
    if (!call) throw new Error(`The shell has no ${className}.${method}`);
    return call(text);
  }
  register(name: string, call: (text: string) => void) {
    this.entries.set(name, call);
  }
  /** Calls the function that the game has registered under this name. */
  callGame(name: string, text: string) {
    this.entries.get(name)?.(text);
  }
}
