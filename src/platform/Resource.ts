import { EventDispatcher } from './events';

/**
 * Something loaded or created that can be shared. Nothing is freed automatically: the game looks for resources that are
 * not locked and have a count of 0, and destroys them. Nodes, fonts and materials (also those of loaded prefabs) count
 * the textures that they show, renderers their meshes and materials, animators their clips.
 * Lock and count of a `Texture` also apply to its `bitmap`.
 */
export abstract class Resource extends EventDispatcher<{ ready: void }> {
  /** Runs for every resource that is destroyed: the loader cleans its cache. @internal */
  static onDestroyed: ((resource: Resource) => void) | null = null;

  #url = '';
  #ready = true;
  #destroyed = false;

  /** The url from which the resource was loaded, or "" if code created it. */
  get url(): string {
    return this.#url;
  }
  /** @internal */
  setUrl(url: string) {
    this.#url = url;
  }

  /** Whether its data has loaded. Until then it shows nothing; the event `ready` reports the change. */
  get ready(): boolean {
    return this.#ready;
  }
  /** Sends `ready` when it becomes true. @internal */
  setReady(ready: boolean) {
    if (this.#ready === ready || this.#destroyed) return;
    this.#ready = ready;
    if (ready) this.event('ready');
  }

  /** A locked resource is kept, whatever its count. */
  accessor lock = false;
  accessor _referenceCount = 0;
  addReference(): void {
    this._referenceCount += 1;
  }
  removeReference(): void {
    this._referenceCount -= 1;
  }

  get destroyed(): boolean {
    return this.#destroyed;
  }
  /**
   * Frees the resource at once, even if it is still in use. It is removed from the cache, together with everything that
   * shows its pixels.
   */
  destroy(): void {
    if (this.#destroyed) return;
    this.#destroyed = true;
    Resource.onDestroyed?.(this);
    this.silence();
  }
}
