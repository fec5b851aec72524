import type { Done } from '../../contracts/shared';
import { loader, type ResourceType, type ResourceTypes, Text } from '../../platform';
import { _G } from '../_G';
import { guarded } from '../guarded';
import { Logger } from '../Logger';
import { registry } from '../registry';
import { getPath } from '../tools/texts';
import { findFontPicture, readBitmapFont } from './bitmapFont';
import { keepFresh } from './freshness';
import { RES_TYPE } from './RES_TYPE';

type Loaded<Type extends ResourceType> = (resource: ResourceTypes[Type] | null) => void;
const ignore = () => {};

/** Without these files the game just lacks a picture or a movement. */
const ORNAMENT_TYPES: readonly ResourceType[] = [RES_TYPE.IMAGE, RES_TYPE.TEXTURE2D, RES_TYPE.ANIMATIONCLIP];

/** Loads single files. A cached file is passed on inside the call; a failed one gives null. */
export class mgrRes {
  /** How often a failed file is requested again, on top of the loader's own retries. */
  static retryCount = 0;
  /** The callbacks that wait for files that are loading, by type and url. */
  private static readonly loadingCallback = new Map<string, ((resource: never) => void)[]>();
  /** Files whose failure is not reported to the player: ornaments, and files that were already reported once. */
  private static readonly quietFiles = new Set<string>();

  /** Marks a file as an ornament: if it fails to load, the player is not disturbed. */
  static markOrnament(url: string) {
    this.quietFiles.add(url);
  }

  /** Returns the file if it is in the cache, else null. Loads nothing. */
  static tryLoadRes<Type extends ResourceType>(url: string, type?: Type): ResourceTypes[Type] | null {
    return loader.getRes(url, type);
  }

  /** Loads a file. If it fails, `loaded` gets null, and the player is told, unless the file is an ornament. */
  static loadRes<Type extends ResourceType>(url: string, type: Type, loaded: Loaded<Type> = ignore) {
    const cached = loader.getRes(url, type);
    if (cached !== null) return loaded(cached);
    const key = `${type} ${url}`;
    const pending = this.loadingCallback.get(key);
    if (pending) {
      pending.push(loaded);
      return;
    }
    const calls = [loaded];
    this.loadingCallback.set(key, calls);
    this.load(url, type, this.retryCount, (resource) => {
      this.loadingCallback.delete(key);
      for (const call of calls) guarded('mgrRes._loadRes complete', () => call(resource));
    });
  }

  private static load<Type extends ResourceType>(url: string, type: Type, retries: number, loaded: Loaded<Type>) {
    loader.load(url, type, (resource) => {
      if (resource === null) {
        Logger.error(`mgrRes.loadRes load [${url}] err.`);
        this.tellOfLoss(url, type);
        if (retries > 0) return this.load(url, type, retries - 1, loaded);
      }
      // The caller may need a moment until it shows the file.
      keepFresh(resource);
      loaded(resource);
    });
  }

  private static tellOfLoss(url: string, type: ResourceType) {
    if (ORNAMENT_TYPES.includes(type) || this.quietFiles.has(url)) return;
    // A view is requested by a tap, and every tap needs a response. Other files may be requested again and again.
    if (type !== RES_TYPE.PREFAB2D) this.quietFiles.add(url);
    _G.showReconnectDialog?.();
  }

  static loadTexture2D(url: string, loaded?: Loaded<'texture2D'>) {
    this.loadRes(url, RES_TYPE.TEXTURE2D, loaded);
  }
  static loadImage(url: string, loaded?: Loaded<'image'>) {
    this.loadRes(url, RES_TYPE.IMAGE, loaded);
  }
  static loadBuffer(url: string, loaded?: Loaded<'buffer'>) {
    this.loadRes(url, RES_TYPE.BUFFER, loaded);
  }
  static loadJson(url: string, loaded?: Loaded<'json'>) {
    this.loadRes(url, RES_TYPE.JSON, loaded);
  }

  /** @public For code that waits with `await`. */
  static promiseLoadAsset<Type extends ResourceType>(url: string, type: Type): Promise<ResourceTypes[Type]> {
    return new Promise((done, fail) => {
      this.loadRes(url, type, (resource) => (resource === null ? fail(null) : done(resource)));
    });
  }

  /** Loads a bitmap font, which labels then refer to by its url. `loaded` does not run if it fails. */
  static loadBmfontWithText(url: string, loaded: Done = ignore) {
    this.markOrnament(url);
    this.loadRes(url, RES_TYPE.TEXT, (description) => {
      const name = description && findFontPicture(description);
      if (!name) return;
      this.loadImage(getPath(url) + name, (picture) => {
        if (!picture) return;
        const font = readBitmapFont(description, picture);
        Logger.log('load fnt char:', url, Object.keys(font.glyphs).length);
        Text.registerBitmapFont(url, font);
        loaded();
      });
    });
  }
}

registry.mgrRes = mgrRes;
declare module '../registry' {
  interface Registry {
    mgrRes: typeof mgrRes;
  }
}
