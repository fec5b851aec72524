import { _G } from '../_G';
import { Logger } from '../Logger';

interface Stamped {
  __pool_id2?: number;
  __pool_flag_inpool?: boolean;
}

/** Small reusable objects, such as vectors and event records. They come back as they were left. */
export class Pool {
  private readonly pools: { readonly name: string; readonly idle: object[] }[] = [];
  private readonly key2id: Record<string, number> = {};

  get<Item extends object>(type: new () => Item): Item {
    const stamped: Stamped & typeof type = type;
    // A subclass must not get the objects of its base.
    if (!Object.hasOwn(type, '__pool_id2')) stamped.__pool_id2 = this.addPool(type.name || 'unkown');
    return this.take(stamped.__pool_id2!, () => new type()) as Item;
  }

  /** Takes a plain object from the pool of that key. New objects are empty. */
  getObject(key: string): object {
    this.key2id[key] ??= this.addPool(key);
    return this.take(this.key2id[key], () => ({}));
  }

  put(item: object) {
    const stamped: Stamped = item;
    const id = stamped.__pool_id2;
    if (id === undefined) return Logger.warn('Pool.put obj[KEY_POOL_ID] not found!');
    if (stamped.__pool_flag_inpool) return Logger.warn(`Pool.put obj is already in pool! [${id}].`);
    stamped.__pool_flag_inpool = true;
    this.pools[id]?.idle.push(item);
  }

  debugInfo() {
    const lines = this.pools.map(({ name, idle }, id) => `pool:${id}    name:${name}    cached:${idle.length}`);
    Logger.console_log(['\n------ debug pools ------', ...lines, ''].join('\n'));
  }

  private addPool(name: string) {
    return this.pools.push({ name, idle: [] }) - 1;
  }
  private take(id: number, make: () => object) {
    const item: Stamped = this.pools[id]?.idle.pop() ?? Object.assign(make(), { __pool_id2: id });
    item.__pool_flag_inpool = false;
    return item;
  }
}
_G.pool = new Pool();
