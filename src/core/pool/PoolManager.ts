import { type ClassOf, loader, Prefab, timer } from '../../platform';
import { _G } from '../_G';
import { Logger } from '../Logger';
import { FRESH_SECONDS } from '../load/freshness';
import { ResLoader } from '../load/ResLoader';
import { dropDestroyedTemplets } from '../load/templets';
import { registry } from '../registry';
import { Timer } from '../Timer';
import { CACHE_GROUP, type CacheGroup, type Pooled, type PooledObject, PoolStack } from './PoolStack';
import { freeLeftScenes, freeUnusedFiles, isUnused, unusedTextures, WITH_PICTURES } from './unusedFiles';

/** A subclass that is not registered itself shares the pools of its base class. */
type PooledClass = ClassOf<Pooled> & { __pool_id?: number };

interface PoolConfig {
  readonly reuseClass: PooledClass;
  /** How many idle objects are kept for each key. */
  readonly maxCount: number;
  /** Whether more than `maxCount` objects may be in use. */
  readonly bOverload: boolean;
  bAutoRelease: boolean;
  readonly pools: Record<string, PoolStack>;
}

const DEFAULT_KEY = '__default_pool_key__';
const MIB = 1024 * 1024;
/** After so many seconds of silence, the connection may be dead, and nothing that is freed could come back. */
const SILENCE = 1;

/** Positions in the channel's list of memory switches. */
const SPINE_SWITCH = 1;
const ATLAS_SWITCH = 2;
const isSwitchedOn = (place: number) => registry.db.cop.temp_ks_memory_opt_switchs[place] === 1;

/**
 * Keeps objects that are expensive to create for the next use, by class and key, and frees them when memory runs short.
 */
export class PoolManager {
  static readonly memoryAutoReleaseLimit = 260 * MIB;
  static readonly memoryReleaseLimit = 180 * MIB;
  /** Almost every screen needs less than this. */
  static readonly memoryBudget = 110 * MIB;
  /** How many pools are emptied at once. With more, a slow device would stutter. */
  static readonly releasePerCount = 8;

  /** The registered classes, by pool id. */
  private readonly poolConfigs: PoolConfig[] = [];
  /** Classes whose unused objects hold so many pictures that `releaseLeftovers` disposes of them. */
  readonly emptiedBetweenGames = new Set<ClassOf<Pooled>>();

  /** Registers a class with the pool, which keeps up to `maxCount` unused objects for each key. */
  register(type: ClassOf<Pooled>, maxCount: number, bOverload = true, bAutoRelease = false) {
    if (Object.hasOwn(type, '__pool_id')) return Logger.error('PoolManager.register class is registed.', type);
    const reuseClass: PooledClass = type;
    reuseClass.__pool_id = this.poolConfigs.length;
    this.poolConfigs.push({ reuseClass, maxCount, bOverload, bAutoRelease, pools: {} });
  }

  /** Allows the pools of a class to be emptied when memory runs short. */
  setAutoRelease(type: ClassOf<Pooled>) {
    const config = this.configOf(type);
    if (config) config.bAutoRelease = true;
  }

  /**
   * Takes an unused object or creates one. It returns null only if the pool is full and was registered without
   * `bOverload`.
   */
  get<Item extends Pooled, Key>(
    type: new (key: Key) => Item,
    key?: NoInfer<Key>,
    group: CacheGroup = CACHE_GROUP.reusable,
  ): Item {
    if (!this.configOf(type)) {
      Logger.warn('PoolManager.get class is not register.', type);
      this.register(type, 1000);
    }
    const id = (type as PooledClass).__pool_id!;
    const { pools, bOverload, maxCount } = this.poolConfigs[id]!;
    const poolKey = `${key ?? DEFAULT_KEY}`;
    pools[poolKey] ??= new PoolStack();
    const pool = pools[poolKey];
    let item = pool.pop();
    if (!item) {
      if (!bOverload && pool.totalCount >= maxCount) {
        Logger.warn(`PoolManager.get poolId:[${id}] poolKey:[${poolKey}] is full.`);
        return null!;
      }
      item = new type((key ?? DEFAULT_KEY) as Key);
      item.__pool_id = id;
      item.__pool_key = poolKey;
    }
    pool.retain();
    item.reuse();
    item.__pool_flag_inpool = false;
    item.cacheGroup = group;
    return item as Pooled as Item;
  }

  /**
   * Takes an object back; with `dispose` it is not kept. Returns false if the object is destroyed or was already
   * returned.
   */
  put(returned: Pooled | null | undefined, dispose = false): boolean {
    if (!returned) return refuse('node is nil!');
    const item: PooledObject = returned;
    const { __pool_id: id, __pool_key: key } = item;
    if (id === undefined) return refuse('obj[KEY_POOL_ID] not found!');
    if (key === undefined) return refuse('obj[KEY_POOL_KEY] not found!');
    const config = this.poolConfigs[id];
    const pool = config?.pools[key];
    if (!pool) return refuse(`config not found! poolId:[${id}] key:[${key}]`);
    if (item.__pool_flag_inpool) return refuse(`obj is already in pool! [${id}] key:[${key}]`);
    if (item.destroyed || item.isResNodeDestroyed) return refuse(`obj is destroyed! [${id}] key:[${key}]`);
    item.unuse();
    const isKept = !dispose && item.cacheGroup !== CACHE_GROUP.temporary && pool.length < config.maxCount;
    if (isKept) {
      item.__pool_flag_inpool = true;
      pool.push(item);
    } else item.dispose();
    pool.release();
    return true;
  }

  /** Disposes of a class's unused objects, for all keys or for one. */
  clean(type: ClassOf<Pooled>, key?: string) {
    const pools = this.configOf(type)?.pools ?? {};
    for (const [poolKey, pool] of Object.entries(pools)) if (key === undefined || poolKey === key) pool.clear();
  }

  /**
   * Frees what the last game has left behind, however much memory there is. Only the scene of its room stays, as
   * long as there is enough memory. While something is loading, the connection may be dead, and what leads home stays.
   */
  releaseLeftovers() {
    if (loader.isLoading) return;
    if (loader.gpuMemory > PoolManager.memoryBudget) freeLeftScenes();
    for (const type of this.emptiedBetweenGames) this.clean(type);
    loader.freeLayers();
    this.gc();
  }

  /**
   * If the pictures exceed the limit, frees those that nobody shows. If that is not enough, also empties some pools,
   * the longest unused first. What was used in the last seconds stays, and so does everything while somebody waits for
   * files.
   */
  autoReleaseRes(limit = PoolManager.memoryReleaseLimit) {
    const isEnough = () => loader.gpuMemory <= limit;
    if (isEnough() || loader.silence > SILENCE || ResLoader.isAwaited) return;
    freeLeftScenes();
    // Meshes and clips stay: they hold no pictures, and a game may have loaded them ahead.
    this.gc(WITH_PICTURES);
    if (isEnough()) return;
    const idle = this.releasablePools
      .filter((pool) => pool.length > 0 && pool.lastUseTime < timer.seconds - FRESH_SECONDS && pool.isAllLoaded)
      .sort((one, other) => one.lastUseTime - other.lastUseTime);
    for (const pool of idle.slice(0, PoolManager.releasePerCount)) pool.clear();
    this.gc(WITH_PICTURES);
    // Covered screens keep their pictures, but not on the graphics card.
    loader.unloadUnseen(FRESH_SECONDS, limit);
  }

  /** Frees every resource that is neither locked, used nor fresh. Atlases are freed only if the channel allows it. */
  gc(kinds?: typeof WITH_PICTURES) {
    this.destroyUnusedResources(kinds);
    if (isSwitchedOn(ATLAS_SWITCH)) this.releaseUnuseAtlas();
    if (isSwitchedOn(SPINE_SWITCH)) dropDestroyedTemplets();
  }
  /** Frees everything unused except atlases. */
  destroyUnusedResources(kinds?: typeof WITH_PICTURES) {
    freeUnusedFiles(kinds);
    const { atlases } = loader;
    for (const texture of unusedTextures()) if (!(texture.url in atlases)) texture.destroy();
  }
  /** Frees the atlases of which no picture is used, and returns whether there were any. */
  releaseUnuseAtlas(): boolean {
    const { atlases } = loader;
    const pages = unusedTextures().filter(({ url }) => url in atlases);
    for (const page of pages) page.destroy();
    return pages.length > 0;
  }

  /**
   * Forgets the first view file that nobody uses. Returns false if all are in use.
   * @public For a device that runs out of memory.
   */
  releaseUnusedPrefab() {
    const url = loader.urls.find((each) => {
      const file = loader.getRes(each);
      return file instanceof Prefab && isUnused(file);
    });
    if (!url) return false;
    loader.clearRes(url);
    return true;
  }

  /** Checks the memory twice a second. @public For developers who are looking for a leak. */
  startWatchMemery() {
    Timer.callLoop(0.5, () => this.checkMemery());
  }
  checkMemery() {
    if (loader.gpuMemory <= PoolManager.memoryAutoReleaseLimit) return;
    Logger.error('触发自动释放资源.此时说明内存已经达到警戒线.');
    this.autoReleaseRes();
  }

  debugInfo() {
    const lines = this.poolConfigs.flatMap(({ reuseClass, pools }, id) =>
      Object.entries(pools)
        .filter(([, pool]) => pool.length > 0 || pool.referenceCount > 0)
        .map(
          ([key, { length, referenceCount }]) =>
            `pool:${id}    class:${reuseClass.name}    key:${key}    cached:${length}    used:${referenceCount}`,
        ),
    );
    Logger.console_log(['\n------ debug PoolManager ------', ...lines].join('\n'));
  }

  /** @public For developers who are looking for a leak. */
  debugClassId() {
    for (const [id, { reuseClass }] of this.poolConfigs.entries()) {
      const [head] = String(reuseClass).split('{');
      Logger.console_log(head, reuseClass.name, id);
    }
  }

  private configOf(type: PooledClass): PoolConfig | undefined {
    return this.poolConfigs[type.__pool_id ?? -1];
  }
  private get releasablePools() {
    return this.poolConfigs.filter((config) => config.bAutoRelease).flatMap(({ pools }) => Object.values(pools));
  }
}
_G.poolManager = new PoolManager();

function refuse(reason: string) {
  Logger.warn(`PoolManager.put ${reason}`);
  return false;
}
