import { timer } from '../../platform';
import type { ValueOf } from '../../tables/types';
import { Queue } from '../tools/Queue';

/** What happens to an object that is returned. */
export const CACHE_GROUP = {
  /** It waits for its next use. */
  reusable: 0,
  /** It was needed only for a moment, and is disposed of. */
  temporary: 1,
} as const;
export type CacheGroup = ValueOf<typeof CACHE_GROUP>;

/** An object that may be pooled. */
export interface Pooled {
  /** Runs whenever the object is taken from the pool. */
  reuse(): void;
  /** Runs whenever the object is returned to the pool. It must make the object like new, and hide it. */
  unuse(): void;
  dispose(): void;
}

/** What the pools store on their objects. */
export interface PooledObject extends Pooled {
  __pool_id?: number;
  __pool_key?: string;
  __pool_flag_inpool?: boolean;
  cacheGroup?: CacheGroup;
  readonly isLoaded?: boolean;
  readonly destroyed?: boolean;
  readonly isResNodeDestroyed?: boolean;
}

/** The unused objects of one class and key, and when they were last needed. */
export class PoolStack {
  private readonly idle = new Queue<PooledObject>(16);

  /** How many objects are handed out and not returned yet. */
  referenceCount = 0;
  lastUseTime = 0;

  get length() {
    return this.idle.size;
  }
  get totalCount() {
    return this.referenceCount + this.idle.size;
  }
  get isAllLoaded() {
    for (let index = 0; index < this.idle.size; index++) if (!this.idle.indexOf(index)?.isLoaded) return false;
    return true;
  }

  push(item: PooledObject) {
    this.idle.enqueue(item);
  }
  /** Takes the object that has waited longest, or null if there is none. */
  pop() {
    return this.idle.dequeue();
  }

  retain() {
    this.referenceCount += 1;
    this.lastUseTime = timer.seconds;
  }
  release() {
    this.referenceCount -= 1;
    this.lastUseTime = timer.seconds;
  }

  clear() {
    for (let item = this.idle.dequeue(); item; item = this.idle.dequeue()) item.dispose();
  }
}
