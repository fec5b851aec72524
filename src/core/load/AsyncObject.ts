import type { Done } from '../../contracts/shared';
import type { ResourceType } from '../../platform';
import { callAll } from '../guarded';
import { Logger } from '../Logger';
import { mgrRes } from './mgrRes';

/** Something that can end together with its owner, such as a view, an ad or a doll. It may also end earlier. */
type Owned = ({ dispose(): void } | { destroy(): void }) & { readonly destroyed?: boolean };

function end(thing: Owned) {
  if (thing.destroyed) return;
  if ('dispose' in thing) thing.dispose();
  else thing.destroy();
}

/**
 * Something that is built from one file and may be used before the file has loaded. Changes wait for the load and then
 * run in order; questions return nothing until then.
 */
export abstract class AsyncObject<Context = unknown> {
  /** The url and the type of the file. Subclasses set both. */
  resourceName = '';
  abstract readonly resourceType: ResourceType;

  /** Whether it has been disposed of. */
  destroyed = false;
  protected _isLoading = false;
  protected _isLoaded = false;
  private delayCalls: Done[] = [];
  private _owned: Owned[] = [];

  constructor(public context: Context = undefined as Context) {}

  setContext(context: Context) {
    this.context = context;
  }

  get isLoading() {
    return this._isLoading;
  }
  get isLoaded() {
    return this._isLoaded;
  }
  get isDisposed() {
    return this.destroyed;
  }
  /** Whether the object has loaded and has not been disposed of. */
  get callable() {
    return this._isLoaded && !this.destroyed;
  }

  /**
   * Loads the file and builds the object. `loaded` gets false if the file fails, if there is none, or if the load has
   * already started.
   */
  create(loaded: (success: boolean) => void = () => {}) {
    if (this._isLoaded || this._isLoading) return loaded(false);
    if (!this.resourceName) {
      Logger.error("AsyncObject.create: can't find resourceName.");
      return loaded(false);
    }
    this._isLoading = true;
    const cached = mgrRes.tryLoadRes(this.resourceName, this.resourceType);
    if (cached !== null) return this.onResLoaded(cached, loaded);
    Logger.log('异步加载资源:', this.resourceName);
    mgrRes.loadRes(this.resourceName, this.resourceType, (resource) => this.onResLoaded(resource, loaded));
  }
  /** Calls `create`, unless that has already happened. */
  tryCreate() {
    if (!this.destroyed && !this._isLoaded && !this._isLoading) this.create();
  }

  /** Receives the file. Calls made inside `loaded` still wait until the object is built. */
  protected onResLoaded(resource: unknown, loaded: (success: boolean) => void) {
    this._isLoading = false;
    if (resource === null) {
      loaded(false);
      this.onResourceLoadedFail();
      return;
    }
    loaded(true);
    if (this.destroyed) return;
    this._isLoaded = true;
    this.onResourceLoaded(resource);
    if (!this.destroyed) this.processDelayCalls();
  }
  /** Builds the object. */
  protected abstract onResourceLoaded(resource: unknown): void;
  protected onResourceLoadedFail() {
    this._isLoading = false;
    this.clearDelayCalls();
  }

  /**
   * Calls the method with this object as `this`: now or after the load, but never once it is disposed of.
   * @public For a method that may be called before the load.
   */
  safeCall<Args extends unknown[]>(method: (...args: Args) => void, ...args: Args) {
    this.callIfLoaded(() => method.apply(this, args));
  }
  callIfLoaded(call: Done) {
    if (this.destroyed) return;
    if (this._isLoaded) call();
    else this.delayCalls.push(call);
  }
  protected processDelayCalls() {
    callAll(`AsyncObject ${this.resourceName}`, this.delayCalls.splice(0));
  }
  protected clearDelayCalls() {
    this.delayCalls = [];
  }

  protected logNotFinishError() {
    Logger.error('对象未加载完成', this.resourceName);
  }

  /** Makes a thing end together with this object: `private readonly ad = this.own(new AskedAd(…))`. */
  own<Thing extends Owned | null>(thing: Thing): Thing {
    if (thing && this.destroyed) end(thing);
    else if (thing) this._owned.push(thing);
    return thing;
  }

  /**
   * Also ends what this object owns, the last thing first. While they end, this object already counts as disposed of.
   */
  dispose() {
    if (this.destroyed) return Logger.warn('AsyncObject has already disposed. resourceName:', this.resourceName);
    this.destroyed = true;
    this._isLoaded = false;
    this.clearDelayCalls();
    for (const thing of this._owned.reverse()) end(thing);
    this._owned = [];
  }
}
