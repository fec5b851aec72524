import { EventDispatcher } from './events';

/**
 * Something loaded or made that many may share. Nothing is released by itself: the game looks for resources with no lock
 * and a count of 0 and destroys them. Nodes, fonts and materials, those of loaded prefabs included, count the textures
 * they show, renderers their meshes and materials, animators their clips.
 * Lock and count of a `Texture` hold for its `bitmap` too.
 */
export abstract class Resource extends EventDispatcher<{ ready: void }> {
  /** Told of every resource that is destroyed; the loader takes it out of the cache. @internal */
  static readonly onDestroyed: ((resource: Resource) => void)[] = [];

  #url = '';
  #ready = true;
  #destroyed = false;
  #lock = false;
  #count = 0;

  /** The url that the resource was loaded from, or "" if it was made by code. */
  get url(): string {
    return this.#url;
  }
  /** @internal */
  setUrl(url: string) {
    this.#url = url;
  }

  /** Its data is there. Until then it shows nothing; the event `ready` tells when it has come. */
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
  get lock(): boolean {
    return this.#lock;
  }
  set lock(lock: boolean) {
    this.#lock = lock;
  }

  get _referenceCount(): number {
    return this.#count;
  }
  set _referenceCount(count: number) {
    this.#count = count;
  }
  addReference(): void {
    this._referenceCount += 1;
  }
  removeReference(): void {
    this._referenceCount -= 1;
  }

  get destroyed(): boolean {
    return this.#destroyed;
  }
  /** Frees the resource at once, whoever still uses it. It leaves the cache, and so does all that shows its pixels. */
  destroy(): void {
    if (this.#destroyed) return;
    this.#destroyed = true;
    for (const tell of Resource.onDestroyed) tell(this);
    this.silence();
  }
}
