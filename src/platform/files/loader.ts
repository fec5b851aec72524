import { system } from '#system';
import { fromUtf8 } from '../codecs';
import { host } from '../host/host';
import { SoundClip } from '../host/SoundClip';
import { guarded } from '../loop';
import { PictureAtlases } from '../pictures/PictureAtlases';
import type { PictureTable } from '../pictures/pictureTable';
import { sendPicture } from '../pictures/sendPicture';
import { type PagePicture, Texture, Texture2D } from '../pictures/textures';
import { TexturePool } from '../pixi';
import { Resource } from '../Resource';
import { Downloads, isPassing, type Order, type Retries } from './Downloads';
import { kindOf, typeOf } from './kinds';
import { readers } from './readers';
import type { ResourceRequest, ResourceType, ResourceTypes } from './resourceTypes';

/** Files of these types are never packed. */
const TEXT_TYPES: readonly ResourceType[] = ['text', 'xml', 'json', 'prefab'];
/** The mark of a WebP picture without alpha, from the 13th byte of its file on. */
const WEBP_WITHOUT_ALPHA = 'VP8 ';

type AnyResource = ResourceTypes[ResourceType];
type Answer = (resource: AnyResource | null) => void;
type Report = (progress: number) => void;

/** A file that is loading, and the callbacks that wait for it. */
interface Request {
  readonly answers: Answer[];
  readonly reports: Report[];
}

/**
 * Loads files into the cache. Cached files are passed on inside the call. A file requested twice is fetched once, and
 * all callers are told in order.
 *
 * `load` and `loadAll` may be replaced by wrappers: all code that fetches files calls them on `loader`. Skins, views
 * and skeletons check the cache first, so a slow wrapper does not delay what is already there.
 */
export class Loader {
  private readonly cache = new Map<string, { readonly type: ResourceType; readonly resource: AnyResource }>();
  private readonly requests = new Map<string, Request>();
  private readonly coming = new Map<string, Texture>();
  private readonly downloads = new Downloads();
  private readonly pictures = new PictureAtlases();
  private versions: Readonly<Record<string, string>> = {};
  /** The bytes of all views by url, once the file with all views has loaded. Each one is read when it is requested. */
  private views: ReadonlyMap<string, Uint8Array> = new Map();

  constructor() {
    Resource.onDestroyed = (resource) => this.forget(resource);
  }

  /** `complete` gets the resource, or null if it fails to load. Progress runs from 0 to 1. */
  load<Type extends ResourceType>(
    url: string,
    type: Type,
    complete?: (resource: ResourceTypes[Type] | null) => void,
    progress?: (progress: number) => void,
  ): void {
    this.request(url, type, (resource) => complete?.(resource as ResourceTypes[Type] | null), progress);
  }
  /**
   * `complete` gets true if all have loaded, and false if one has failed; the others are loaded anyway. What has come
   * counts as used until the last one is there and `complete` has run, so that it is not freed meanwhile.
   */
  loadAll(
    requests: readonly (string | ResourceRequest)[],
    complete?: (success: boolean) => void,
    progress?: (progress: number) => void,
  ): void {
    if (requests.length === 0) complete?.(true);
    const parts = requests.map(() => 0);
    const held: Resource[] = [];
    let missing = requests.length;
    let success = true;
    for (const [index, request] of requests.entries()) {
      const { url, type = typeOf(url) } = typeof request === 'string' ? { url: request } : request;
      const answer: Answer = (resource) => {
        success &&= resource !== null;
        if (resource instanceof Resource) {
          resource.addReference();
          held.push(resource);
        }
        missing -= 1;
        if (missing > 0) return;
        try {
          complete?.(success);
        } finally {
          for (const each of held) each.removeReference();
        }
      };
      this.request(url, type, answer, (part) => {
        parts[index] = part;
        progress?.(parts.reduce((sum, each) => sum + each) / parts.length);
      });
    }
  }

  /**
   * Returns the cached resource or null; never loads. A file cached with another type than `type` counts as missing.
   */
  getRes<Type extends ResourceType = ResourceType>(url: string, type?: Type): ResourceTypes[Type] | null {
    const entry = this.cache.get(url) ?? this.readView(url);
    if (!entry) return this.cutFromAtlas(url) as ResourceTypes[Type] | null;
    if (type && kindOf(type) !== kindOf(entry.type)) return null;
    return entry.resource as ResourceTypes[Type];
  }
  putRes<Type extends ResourceType>(url: string, type: Type, resource: ResourceTypes[Type]): void {
    this.cache.set(url, { type, resource });
  }
  private keep(url: string, type: ResourceType, resource: AnyResource) {
    if (resource instanceof Resource) resource.setUrl(url);
    this.putRes(url, type, resource);
  }
  /** Removes the url from the cache without destroying anything. */
  clearRes(url: string): void {
    this.cache.delete(url);
  }
  /** Removes a destroyed resource from the cache, together with every texture that shows its pixels. */
  private forget(resource: Resource) {
    for (const [url, { resource: cached }] of this.cache) {
      const isShown = cached instanceof Texture && cached.bitmap === resource;
      if (cached !== resource && !isShown) continue;
      this.cache.delete(url);
      if (isShown) cached.destroy();
    }
  }

  /** Passes on a cached file, joins a running request, or starts one. */
  private request(url: string, type: ResourceType, answer: Answer, report?: Report) {
    const cached = this.getRes(url, type);
    if (cached !== null) {
      report?.(1);
      answer(cached);
      return;
    }
    const key = `${kindOf(type)} ${url}`;
    const underWay = this.requests.get(key);
    const { answers, reports } = underWay ?? { answers: [], reports: [] };
    answers.push(answer);
    if (report) reports.push(report);
    if (underWay) return;
    this.requests.set(key, { answers, reports });
    const tell: Report = (progress) => {
      for (const each of reports) guarded(each, progress);
    };
    const done: Answer = (resource) => {
      if (resource !== null) this.keep(url, type, resource);
      this.requests.delete(key);
      tell(1);
      for (const each of answers) guarded(each, resource);
    };
    if (kindOf(type) === 'image') this.fetchPicture(url, type, done, tell);
    else if (type === 'sound') this.fetchSound(url, done, tell);
    else this.fetchFile(url, type, done, tell);
  }

  private fetchFile(url: string, type: ResourceType, done: Answer, report: Report) {
    this.fetchBytes(url, type, report, (bytes) => {
      if (!bytes) return done(null);
      const answer = (resource: AnyResource | Error | null) => {
        const isBroken = resource instanceof Error;
        if (isBroken) this.complain(url, `is a broken ${type} file: ${resource.message}`);
        else if (resource === null) this.complain(url, `is no ${type} file`);
        done(isBroken ? null : resource);
      };
      try {
        const unpacked = TEXT_TYPES.includes(type) ? bytes : this.unpack(url, bytes);
        const read = readers[type];
        if (unpacked && read) read(unpacked, url, answer);
        else answer(null);
      } catch (error) {
        answer(error);
      }
    });
  }

  private fetchPicture(url: string, type: ResourceType, done: Answer, report: Report) {
    const texture = new Texture(null);
    this.coming.set(url, texture);
    const show = (source: Texture | null) => {
      this.coming.delete(url);
      if (source) guarded(() => texture.fill(source));
      else texture.destroy();
      done(source && texture);
    };
    const atlas = this.pictures.atlasOf(url);
    if (atlas) {
      this.request(atlas, 'atlas', (page) => show(page ? this.pictures.cut(url, page as Texture) : null), report);
      return;
    }
    this.fetchBytes(url, 'image', report, (bytes) => {
      if (!bytes) return show(null);
      system.decodePicture(bytes, this.pictures.isFor2D(url), (picture) => {
        if (!picture) {
          this.complain(url, 'is no picture');
          return show(null);
        }
        const bitmap = this.bitmapOf(url, picture);
        bitmap.hasNoAlpha = fromUtf8(bytes.subarray(12, 16)) === WEBP_WITHOUT_ALPHA;
        sendPicture(bitmap, type === 'texture2D' ? 'three' : 'pixi', () => {
          show(bitmap);
          system.packPicture?.(bytes, (packed) => bitmap.pack(packed));
        });
      });
    });
  }
  private bitmapOf(url: string, picture: PagePicture) {
    const isBackdrop = this.pictures.isBackdrop(url);
    const bitmap = Texture2D.of(picture, this.pictures.densityOf(url), !isBackdrop, this.pictures.isFor2D(url));
    bitmap.setUrl(url);
    bitmap.freeWhenUnused = true;
    if (!this.pictures.isAtlas(url) && !isBackdrop) {
      bitmap.wrapModeU = bitmap.wrapModeV = 'repeat';
      bitmap.generateMipmap();
    }
    return bitmap;
  }
  /** Cuts a picture from its atlas if the atlas is loaded, so that the picture need not be loaded. */
  private cutFromAtlas(url: string): Texture | null {
    const page = this.cache.get(this.pictures.atlasOf(url) ?? '')?.resource;
    const texture = page instanceof Texture ? this.pictures.cut(url, page) : null;
    if (texture) this.keep(url, 'image', texture);
    return texture;
  }
  /** Reads a view from the file with all views, so that it need not be loaded. */
  private readView(url: string) {
    const bytes = this.views.get(url);
    if (!bytes) return undefined;
    readers.prefab?.(bytes, url, (view) => this.keep(url, 'prefab', view));
    return this.cache.get(url);
  }
  /** The texture of a picture that is loading, for nodes that show it as soon as it arrives. @internal */
  comingTexture(url: string): Texture | null {
    return this.coming.get(url) ?? null;
  }

  /** Fetches a sound. This always calls back, and soon, because the game may be silent while it waits for one. */
  private fetchSound(url: string, done: Answer, report: Report) {
    this.fetchBytes(url, 'sound', report, (bytes, mayComeLater) => {
      const clip = new SoundClip(url, bytes);
      clip.prepare(() => {
        done(clip);
        if (mayComeLater) this.clearRes(url);
      });
    });
  }

  private fetchBytes(
    url: string,
    type: ResourceType,
    report: Report,
    done: (bytes: Uint8Array | null, mayComeLater: boolean) => void,
  ) {
    const onAnswer: Order['done'] = (status, bytes) => {
      if (!bytes) this.complain(url, status > 0 ? `failed to load (status ${status})` : 'failed to load (no answer)');
      done(bytes, !bytes && isPassing(status));
    };
    this.downloads.get({ url, address: this.addressOf(url), report, retries: retriesOf(url, type), done: onAnswer });
  }
  /** Logs one clear line for a file that fails; the game continues without it. */
  private complain(url: string, why: string) {
    host.console.error(`${url} ${why}`);
    if (isOwnFile(url)) this.onLoss();
  }
  private addressOf(url: string) {
    if (!isOwnFile(url)) return url;
    const version = this.versions[url];
    return this.basePath + (version ? url.replace(/(\.\w+)?$/, `-${version}$1`) : url);
  }

  /**
   * The urls of models that nothing can replace. Like scenes, they are created even if one of their pictures does not
   * exist; any other model fails in that case.
   */
  readonly irreplaceable = new Set<string>();

  /** The path that is added before all relative urls. */
  basePath = '';
  /** Reads the table of file versions; `done` always runs. */
  loadVersions(url: string, done: () => void): void {
    this.loadTable(url, done, (table) => {
      this.versions = table as Record<string, string>;
    });
  }
  /** Reads the table that says which picture is in which atlas; `done` always runs. */
  loadAtlasTable(url: string, done: () => void): void {
    this.loadTable(url, done, (table) => this.pictures.setTable(table as PictureTable));
  }
  /** Loads the file that contains all views. From then on each of them is available at once. */
  loadViews(url: string): void {
    this.load(url, 'texts', (views) => {
      if (views) this.views = views;
    });
  }
  private loadTable(url: string, done: () => void, take: (table: object) => void) {
    this.request(url, 'json', (table) => {
      if (table && typeof table === 'object') guarded(take, table);
      done();
    });
  }
  /** Runs when one of the game's own files has failed. Replace it to look for the reason. */
  onLoss: () => void = () => {};
  /**
   * Gets the bytes of every file except texts, pictures and sounds, and returns the bytes to use; null makes the load
   * fail. Replace it to unpack files.
   */
  unpack: (url: string, bytes: Uint8Array) => Uint8Array | null = (_url, bytes) => bytes;

  /**
   * A file is tried again if there was no response or the status was 408, 429 or 5xx, after pauses that grow by
   * `retryDelay` ms: the game's own files until they arrive, those of other servers `retryCount` times and for some
   * minutes at most. Every other failure is final. Sounds are not tried again.
   */
  get retryCount(): number {
    return this.downloads.retryCount;
  }
  set retryCount(count: number) {
    this.downloads.retryCount = count;
  }
  get retryDelay(): number {
    return this.downloads.retryDelay;
  }
  set retryDelay(ms: number) {
    this.downloads.retryDelay = ms;
  }
  /** How many files are fetched in parallel. Those that wait for their next try do not count. */
  get parallelLoads(): number {
    return this.downloads.parallelLoads;
  }
  set parallelLoads(count: number) {
    this.downloads.parallelLoads = count;
  }
  get isLoading(): boolean {
    return this.requests.size > 0;
  }
  /** For how many seconds nothing has arrived, although something is expected. */
  get silence(): number {
    return this.downloads.silence / 1000;
  }
  /** Whether this has lasted so long that the connection seems dead. */
  get isSilent(): boolean {
    return this.downloads.isSilent;
  }
  /** Failed tries by url, for files that are still missing. A busy server does not count as a failure. */
  get failCounts(): Readonly<Record<string, number>> {
    return this.downloads.failCounts;
  }

  /** All urls in the cache. */
  get urls(): readonly string[] {
    return [...this.cache.keys()];
  }
  /** All textures on the GPU, including render targets: for freeing what nobody uses. */
  get textures(): readonly Texture2D[] {
    return [...Texture2D.all];
  }
  /** The urls of the pictures of each loaded atlas, by the atlas's url. */
  get atlases(): Readonly<Record<string, readonly string[]>> {
    const loaded = this.urls.filter((url) => this.pictures.isAtlas(url));
    return Object.fromEntries(loaded.map((url) => [url, this.pictures.picturesOf(url)]));
  }
  /** Bytes in use on the GPU. */
  get gpuMemory(): number {
    let sum = 0;
    for (const texture of Texture2D.all) sum += texture.bytes;
    return sum;
  }
  /** Frees the layers that filters and fading nodes have drawn on. PixiJS would keep the largest of each for good. */
  freeLayers(): void {
    TexturePool.clear(true);
  }
  /**
   * Takes pictures off the GPU that no 2D node has shown for this many seconds, the largest first, until `limit` bytes
   * are in use. They are sent again as soon as they are visible.
   */
  unloadUnseen(seconds: number, limit: number): void {
    const unseen = this.textures.filter((texture) => texture.isUnseen(seconds));
    for (const { pixiSource } of unseen.sort((one, other) => other.bytes - one.bytes)) {
      if (this.gpuMemory > limit) pixiSource.unload();
    }
  }
}

export const loader = new Loader();

/** The game's own files have relative urls. */
function isOwnFile(url: string) {
  return !/^([a-z][a-z0-9+.-]*:|\/)/i.test(url);
}
function retriesOf(url: string, type: ResourceType): Retries {
  if (type === 'sound') return 'never';
  return isOwnFile(url) ? 'untilItComes' : 'aFewTimes';
}
