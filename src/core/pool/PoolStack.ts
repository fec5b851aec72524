import { Timer } from '../Timer';
import { Queue } from '../tools/Queue';

/** What becomes of an object that is given back. */
export const CACHE_GROUP = {
  /** It waits for its next use. */
  reusable: 0,
  /** It was wanted for a moment only, and is never handed out again. */
  temporary: 1,
} as const;
export type CacheGroup = (typeof CACHE_GROUP)[keyof typeof CACHE_GROUP];

/** An object that may be pooled. */
export interface Pooled {
  /** Runs whenever the object is taken from the pool. */
  reuse(): void;
  /** Runs whenever the object is given back. It must leave it as good as new, and out of sight. */
  unuse(): void;
  dispose(): void;
}

/** What the pools write on their objects and look at. */
export interface PooledObject extends Pooled {
  __pool_id?: number;
  __pool_key?: string;
  __pool_flag_inpool?: boolean;
  cacheGroup?: CacheGroup;
  readonly isLoaded?: boolean;
  readonly destroyed?: boolean;
  readonly isResNodeDestroyed?: boolean;
}

/** The objects of one class and key that wait to be used again, and how much they are in use. */
export class PoolStack {
  private readonly idle = new Queue<PooledObject>(16);
  private readonly temporary = new Queue<PooledObject>(16);

  /** How many objects are handed out and not yet given back. */
  referenceCount = 0;
  /** How often one was handed out. */
  usedCount = 0;
  lastUseTime = 0;

  get length() {
    return this.idle.size;
  }
  get totalCount() {
    return this.referenceCount + this.idle.size + this.temporary.size;
  }
  get isAllLoaded() {
    for (let index = 0; index < this.idle.size; index += 1) if (!this.idle.indexOf(index)?.isLoaded) return false;
    return true;
  }

  push(item: PooledObject) {
    (item.cacheGroup === CACHE_GROUP.temporary ? this.temporary : this.idle).enqueue(item);
  }
  /** Takes the object that has waited longest, or null when there is none. */
  pop() {
    return this.idle.dequeue();
  }

  retain() {
    this.referenceCount += 1;
    this.usedCount += 1;
    this.lastUseTime = Timer.now;
  }
  release() {
    this.referenceCount -= 1;
    this.lastUseTime = Timer.now;
  }

  clear() {
    for (let item = this.idle.dequeue(); item; item = this.idle.dequeue()) item.dispose();
  }
  /** Disposes the temporary objects, and tells whether there were any. */
  clearTemp() {
    const { size } = this.temporary;
    for (let item = this.temporary.dequeue(); item; item = this.temporary.dequeue()) {
      item.unuse();
      item.dispose();
    }
    return size > 0;
  }
}
