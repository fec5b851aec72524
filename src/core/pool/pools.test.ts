import { beforeEach, expect, test, vi } from 'vitest';
import { loader, Texture2D } from '../../platform';
import { setConnection, step } from '../../platform/testing';
import { Logger } from '../Logger';
import { partly } from '../partly';
import { registry } from '../registry';
import { Pool } from './Pool';
import { PoolManager } from './PoolManager';
import { CACHE_GROUP } from './PoolStack';

const warn = vi.spyOn(Logger, 'warn').mockImplementation(() => {});
const warnings = () => warn.mock.calls.map(([text]) => text);

/** Notes what the pool does with it. */
class Thing {
  readonly calls: string[] = [];
  isLoaded = true;
  destroyed = false;
  constructor(readonly key: string) {}
  reuse() {
    this.calls.push('reuse');
  }
  unuse() {
    this.calls.push('unuse');
  }
  dispose() {
    this.calls.push('dispose');
    this.destroyed = true;
  }
}
const makeClass = () => class extends Thing {};

let pools: PoolManager;
beforeEach(() => {
  pools = new PoolManager();
  warn.mockClear();
  registry.db = partly({ cop: partly({ temp_ks_memory_opt_switchs: [1, 1, 1, 1] }) });
});

test('what was returned first is handed out first, by class and key', () => {
  const Doll = makeClass();
  const Other = makeClass();
  pools.register(Doll, 10);
  pools.register(Other, 10);
  const a = pools.get(Doll, 'x');
  const b = pools.get(Doll, 'x');
  const other = pools.get(Other, 'x');
  for (const item of [a, b, other]) expect(pools.put(item)).toBe(true);
  pools.clean(Other, 'x');
  expect(pools.get(Doll, 'y')).not.toBe(a);
  expect([pools.get(Doll, 'x'), pools.get(Doll, 'x')]).toEqual([a, b]);
  expect(a.calls).toEqual(['reuse', 'unuse', 'reuse']);
  expect(other.calls).toEqual(['reuse', 'unuse', 'dispose']);
});

test('a subclass shares the pools of its base but is still created as itself', () => {
  const Base = makeClass();
  class Sub extends Base {}
  pools.register(Base, 10);
  expect(pools.get(Sub, 'x')).toBeInstanceOf(Sub);
  expect(warnings()).toEqual([]);
});

test('refuses what is missing, foreign, destroyed or already there', () => {
  const Doll = makeClass();
  pools.register(Doll, 10);
  const twice = pools.get(Doll, 'x');
  const dead = pools.get(Doll, 'x');
  dead.destroyed = true;
  expect([null, new Thing('x'), twice, twice, dead].map((item) => pools.put(item))).toEqual([
    false,
    false,
    true,
    false,
    false,
  ]);
  expect(warnings()).toEqual([
    'PoolManager.put node is nil!',
    'PoolManager.put obj[KEY_POOL_ID] not found!',
    'PoolManager.put obj is already in pool! [0] key:[x]',
    'PoolManager.put obj is destroyed! [0] key:[x]',
  ]);
});

test('a full pool disposes of what is returned; one that may not grow hands out nothing more', () => {
  const Doll = makeClass();
  pools.register(Doll, 1, false);
  const first = pools.get(Doll, 'x');
  expect(pools.get(Doll, 'x')).toBeNull();
  expect(warnings()).toEqual(['PoolManager.get poolId:[0] poolKey:[x] is full.']);
  expect(pools.put(first, true)).toBe(true);
  expect(first.destroyed).toBe(true);
  expect(pools.get(Doll, 'x')).not.toBe(first);
});

test('temporary things are disposed of when they return', () => {
  const Doll = makeClass();
  pools.register(Doll, 10, true, true);
  const brief = pools.get(Doll, 'x', CACHE_GROUP.temporary);
  pools.put(brief);
  expect(brief.destroyed).toBe(true);
  expect(pools.get(Doll, 'x')).not.toBe(brief);
});

test('when memory is short, the pools are emptied that nobody has used for a while', () => {
  const Doll = makeClass();
  pools.register(Doll, 10, true, true);
  const idle = ['x', 'y', 'z'].map((key) => {
    const item = pools.get(Doll, key);
    pools.put(item);
    step(4);
    return item;
  });
  const left = () => idle.filter((item) => !item.destroyed).map(({ key }) => key);
  const memory = vi.spyOn(loader, 'gpuMemory', 'get').mockReturnValue(PoolManager.memoryReleaseLimit);
  pools.autoReleaseRes();
  expect(left()).toEqual(['x', 'y', 'z']);
  // What was used in the last seconds stays, however little memory there is.
  memory.mockReturnValue(Infinity);
  pools.autoReleaseRes();
  expect(left()).toEqual(['z']);
  memory.mockRestore();
});

test('a connection that has just died frees nothing, because nothing could come back', () => {
  const Doll = makeClass();
  pools.register(Doll, 10, true, true);
  const home = pools.get(Doll, 'home');
  pools.put(home);
  step(10);
  const memory = vi.spyOn(loader, 'gpuMemory', 'get').mockReturnValue(Infinity);
  setConnection(() => ({ failure: 0 }));
  loader.load('res/next.json', 'json');
  step(1.5);
  pools.autoReleaseRes();
  expect(home.destroyed).toBe(false);
  setConnection(() => ({}));
  step(3);
  pools.autoReleaseRes();
  expect(home.destroyed).toBe(true);
  memory.mockRestore();
});

test('garbage collection frees textures that nobody shows or locks', () => {
  const unused = new Texture2D(4, 4);
  const shown = new Texture2D(4, 4);
  const locked = new Texture2D(4, 4);
  shown.addReference();
  locked.lock = true;
  pools.gc();
  expect([unused, shown, locked, Texture2D.white].map((texture) => texture.destroyed)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('small objects come back as they were left, the last one first', () => {
  class Point {
    x = 0;
  }
  class Point3 extends Point {}
  const pool = new Pool();
  const point = pool.get(Point);
  point.x = 5;
  pool.put(point);
  pool.put(point);
  expect(warnings()).toEqual(['Pool.put obj is already in pool! [0].']);
  expect(pool.get(Point3)).toBeInstanceOf(Point3);
  expect(pool.get(Point)).toBe(point);
  expect(pool.get(Point)).not.toBe(point);
  const record = pool.getObject('ItemChangeEvent');
  pool.put(record);
  expect(pool.getObject('ItemChangeEvent')).toBe(record);
});
