import type { AnimationId, EffectId, ModelId, SpineId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { loader, Prefab, Resource, type ResourceRequest, type ResourceType, shaderDebug, timer } from '../../platform';
import { _G } from '../_G';
import { guarded } from '../guarded';
import { Logger } from '../Logger';
import { registry } from '../registry';
import { Timer } from '../Timer';
import { Mathf } from '../tools/Mathf';
import { keepFresh } from './freshness';
import { KeptFiles } from './KeptFiles';
import { mgrRes } from './mgrRes';
import { RES_TYPE } from './RES_TYPE';

type Item = string | ResourceRequest;
/** What is missing needs no file. */
type Maybe<Wanted> = Wanted | null | undefined;

/** A piece of work that runs after the files. It must call `next` when it has finished. */
type Step = (next: Done) => void;

const secondsSince = (time: number) => Mathf.round(Timer.time - time, 2);

/** Whether a cached file can be used at once. A view also needs its pictures, which may still be loading. */
function isComplete(cached: unknown) {
  if (!(cached instanceof Prefab)) return cached !== null;
  return (cached.json.loadList ?? []).every((url) => loader.getRes(url) !== null);
}

/**
 * Loads a list of files, then runs a list of steps, one per frame. It reports its progress and disposes of itself. A
 * loader can be used only once. Panels get theirs in `addPreloadRes`, and only add to it.
 */
export class ResLoader {
  private static readonly awaited = new Set<ResLoader>();
  /** Whether somebody is waiting for files. The files found in the cache must stay there until they are used. */
  static get isAwaited(): boolean {
    return this.awaited.size > 0;
  }

  private urls: ResourceRequest[] = [];
  /** All files of the list, also those that were in the cache. */
  private wanted: readonly ResourceRequest[] = [];
  private kept: KeptFiles | null = null;
  /** What was made from the files. */
  private made: KeptFiles | null = null;
  /** The files that need to be kept only until their first use. */
  private readonly forOnce = new Set<string>();
  private calls: { readonly step: Step; readonly weight: number }[] = [];
  private completeCallback: (success: boolean) => void = () => {};
  private progressCallback: (progress: number) => void = () => {};
  private parent: ResLoader | null = null;

  private readonly taskName: string;
  private resStartTime = 0;
  private callStartTime = 0;
  private curCallIndex = -1;
  isLoading = false;
  /** Whether the loading has ended, successfully or not. */
  isLoaded = false;
  destroyed = false;

  /** With `bLog` the loader logs its progress and how long everything took. */
  constructor(
    name = '',
    private readonly bLog = false,
  ) {
    this.taskName = name && `(${name})`;
  }

  get resCount() {
    return this.urls.length;
  }
  get totalCallWeight() {
    return this.weightUntil(this.calls.length);
  }
  /** Whether there are no files to load. Steps do not count. */
  get isEmpty() {
    return this.urls.length === 0;
  }

  /** If there is nothing to do, `complete` runs inside `loadAll`. After a failed file no step runs. */
  setLoadingCallback(complete: (success: boolean) => void, progress: (progress: number) => void = () => {}) {
    this.completeCallback = complete;
    this.progressCallback = progress;
  }

  add(item: Maybe<Item> | readonly Maybe<Item>[], type: ResourceType = RES_TYPE.PREFAB2D) {
    if (this.isLoading) return Logger.error(`ResLoader${this.taskName} is loading!`);
    for (const each of [item].flat()) {
      if (!each) continue;
      const request = typeof each === 'string' ? { url: each, type } : each;
      // Who asks for it apart from that may need it longer.
      this.forOnce.delete(request.url);
      this.urls.push(request);
    }
  }
  /** Calls `add`, which adds clothes and the like: they stay in memory until a doll wears them, and not longer. */
  addForOnce(add: Done) {
    const before = this.urls.map(({ url }) => url);
    add();
    // What two dolls wear one after the other is needed longer.
    const isShared = ({ url }: ResourceRequest) => before.includes(url);
    for (const request of this.urls.slice(before.length)) if (!isShared(request)) this.forOnce.add(request.url);
  }
  addPrefab2D(...urls: readonly Maybe<string>[]) {
    this.add(urls, RES_TYPE.PREFAB2D);
  }
  /** Adds the file of a model or of a 3D scene. */
  addModel(url: string) {
    this.add(url, RES_TYPE.PREFAB3D);
  }
  addTexture2D(...urls: readonly Maybe<string>[]) {
    this.add(urls, RES_TYPE.TEXTURE2D);
  }
  addImage(...urls: readonly Maybe<string>[]) {
    this.add(urls, RES_TYPE.IMAGE);
  }
  addBuffer(url: string) {
    this.add(url, RES_TYPE.BUFFER);
  }
  addJson(url: string) {
    this.add(url, RES_TYPE.JSON);
  }
  /** @public For screens with long texts. */
  addText(url: string) {
    this.add(url, RES_TYPE.TEXT);
  }
  addMaterail(url: string) {
    this.add(url, RES_TYPE.MATERIAL);
  }
  addAnimationClip(url: string) {
    this.add(url, RES_TYPE.ANIMATIONCLIP);
  }

  addModelId(...ids: readonly Maybe<ModelId>[]) {
    for (const id of ids) this.addWithShaders(id, registry.db.get_model_db(id)?.resPath);
  }
  addParticleId(...ids: readonly Maybe<EffectId>[]) {
    for (const id of ids) this.addWithShaders(id, registry.db.get_effect_db(id)?.res);
  }
  addAnimationId(...ids: readonly Maybe<AnimationId>[]) {
    for (const id of ids) {
      const row = registry.db.get_animation_db(id);
      if (row) this.addAnimationClip(row.path);
    }
  }
  /** Adds figures, each with the picture that lies beside its file. */
  addSpine(...ids: readonly Maybe<SpineId>[]) {
    for (const id of ids) {
      const row = registry.db.get_spine_db(id);
      if (!row) continue;
      this.addBuffer(row.skeletonData);
      this.addImage(row.skeletonData.replace(/sk$/, 'webp'));
    }
  }
  private addWithShaders(id: Maybe<ModelId | EffectId>, url: string | undefined) {
    if (!id || !url) return;
    if (!loader.getRes(url, RES_TYPE.PREFAB3D)) this.tryCompileShader(id);
    this.addModel(url);
  }

  /** Compiles the shaders that the model or effect needs, so that it appears without a stutter. */
  tryCompileShader(id: ModelId | EffectId) {
    if (!_G.shaderVariantData[id]) return;
    this.addCall((next) => {
      ResLoader.compileShader(id);
      Timer.callLaterFrame(1, () => next());
    });
  }
  static compileShader(id: ModelId | EffectId) {
    for (const { shaderName, subShaderIndex, passIndex, defineNames } of _G.shaderVariantData[id] ?? []) {
      shaderDebug.compileShaderByDefineNames(shaderName, subShaderIndex, passIndex, defineNames);
    }
  }

  /**
   * Adds a step that runs after the files and must call `next`. Its weight counts for the progress; a file has weight
   * 1.
   */
  addCall(step: Step, weight = 1) {
    this.calls.push({ step, weight });
  }

  /** Makes this loader report its progress as that of the parent's current step. */
  setParent(parent: ResLoader) {
    if (this.parent) Logger.warn(`ResLoader${this.taskName}.setParent: parent already exists.`);
    this.parent = parent;
  }

  /**
   * Keeps the files in memory until the returned object ends: `this.own(loader.keepFiles())`. Otherwise they may be
   * freed if nobody uses them within some seconds. Loaders that report to this one keep theirs in the same way.
   */
  keepFiles(): KeptFiles {
    this.kept = new KeptFiles();
    if (this.isLoaded) this.handOver();
    return this.kept;
  }
  /** Keeps what was made from files, such as a painting: whoever still uses it may go before the loading ends. */
  keepMade(thing: Resource) {
    this.made ??= new KeptFiles();
    this.made.add(thing, false);
  }
  private handOver() {
    const kept = this.kept ?? this.parent?.kept;
    if (!kept) return;
    this.made?.passOn(kept);
    // While the callback runs, what has just come counts as used.
    const loaded = new Set(this.urls.map(({ url }) => url));
    for (const { url, type } of this.wanted) {
      const file = loader.getRes(url, type);
      if (!(file instanceof Resource)) continue;
      // What a doll on another screen already wears may be gone with her before it is needed here.
      kept.add(file, this.forOnce.has(url) && (loaded.has(url) || !KeptFiles.isUsed(file)));
    }
  }

  /**
   * Loads view files one by one, each with its pictures, and all other files at the same time. The file that was added
   * last goes first.
   */
  loadAll() {
    if (!this.begin()) return;
    ResLoader.awaited.add(this);
    if (this.isEmpty) return this.onResourcesLoaded(true);
    const requests = this.urls.reverse();
    const views = requests.filter(({ type }) => type === RES_TYPE.PREFAB2D);
    const files = requests.filter(({ type }) => type !== RES_TYPE.PREFAB2D);
    const total = this.resCount + this.totalCallWeight;
    const done = { views: 0, files: 0 };
    const report = () => this.onProgress((done.views + done.files) / total);

    let missing = 2;
    let success = true;
    const onListLoaded = (isLoaded: boolean) => {
      success &&= isLoaded;
      missing -= 1;
      if (missing > 0) return;
      // Also if one is lost, or if the player has stopped waiting: a ceremony still shows what has come.
      for (const { url, type } of requests) keepFresh(loader.getRes(url, type));
      if (!success) Logger.error(`ResLoader${this.taskName} 资源加载错误.`);
      this.onResourcesLoaded(success);
    };
    this.loadViews(views, 0, onListLoaded, (count) => {
      done.views = count;
      report();
    });
    loader.loadAll(files, onListLoaded, (share) => {
      done.files = share * files.length;
      report();
    });
  }

  private loadViews(
    views: readonly ResourceRequest[],
    index: number,
    complete: (success: boolean) => void,
    report: (count: number) => void,
  ) {
    const view = views[index];
    if (!view) return complete(true);
    const onLoaded = (success: boolean) => {
      if (this.destroyed) return this.tellDisposed('_loadPrefab.onAllLoaded');
      if (!success) return this.end(false);
      report(index + 1);
      this.loadViews(views, index + 1, complete, report);
    };
    loader.load(view.url, RES_TYPE.PREFAB2D, (prefab) => {
      if (prefab) loader.loadAll(prefab.json.loadList ?? [], onLoaded);
      else onLoaded(false);
    });
  }

  /**
   * Loads the files in the order of adding, with a pause after each. A failed file ends the loading.
   * @public For files that are needed only later.
   */
  loadOneByOne(pause = 1) {
    if (this.begin()) this.loadNext(pause);
  }
  private loadNext(pause: number) {
    const next = this.urls.shift();
    if (!next) return this.onResourcesLoaded(true);
    mgrRes.loadRes(next.url, next.type ?? RES_TYPE.BUFFER, (resource) => {
      if (this.destroyed) return;
      if (resource !== null) return timer.once(pause * 1000, this, this.loadNext, pause);
      Logger.error(`ResLoader${this.taskName}.loadOneByOne error, url:${next.url}`);
      this.onResourcesLoaded(false);
    });
  }

  private begin() {
    if (this.destroyed) {
      this.tellDisposed('begin');
      return false;
    }
    if (this.isLoading) {
      Logger.error(`ResLoader${this.taskName} is loading!`);
      return false;
    }
    this.isLoading = true;
    this.resStartTime = Timer.time;
    this.clearDuplicateRes();
    return true;
  }
  /** Drops cached files from the list, and keeps every other file only once, where it was added last. */
  private clearDuplicateRes() {
    this.wanted = this.urls;
    const missing = new Map<string, ResourceRequest>();
    for (const request of this.urls.toReversed()) {
      const cached = loader.getRes(request.url, request.type);
      if (isComplete(cached)) keepFresh(cached);
      else if (!missing.has(request.url)) missing.set(request.url, request);
    }
    this.urls = [...missing.values()].reverse();
  }

  private onResourcesLoaded(success: boolean) {
    if (this.destroyed) return;
    this.log(`资源加载结束:${success}，耗时：${secondsSince(this.resStartTime)}`);
    this.callStartTime = Timer.time;
    if (!success) return this.end(false);
    this.log('开始执行call!');
    this.processCalls(0);
  }

  private processCalls(index: number) {
    this.curCallIndex = index;
    const call = this.calls[index];
    if (!call) {
      this.onProgress(1);
      this.end(true);
      return;
    }
    this.log(`执行索引：${index}`);
    this.setCallProgress(0);
    try {
      // Several calls of `next` in one frame count as one.
      call.step(() => {
        if (this.destroyed) this.tellDisposed('_processCalls');
        else timer.frameOnce(1, this, this.processCalls, index + 1);
      });
    } catch (error) {
      Logger.catchError(`ResLoader${this.taskName}._processCalls index:${index}`, error);
      this.end(false);
    }
  }

  /** Reports the progress of the current step, from 0 to 1. */
  setCallProgress(progress: number) {
    const call = this.calls[this.curCallIndex];
    if (!call) return;
    const done = this.resCount + this.weightUntil(this.curCallIndex) + call.weight * progress;
    this.onProgress(done / (this.resCount + this.totalCallWeight));
  }
  private weightUntil(index: number) {
    return this.calls.slice(0, index).reduce((sum, { weight }) => sum + weight, 0);
  }
  private onProgress(progress: number) {
    if (this.destroyed) return Logger.log('TaskManager 已经死亡，为啥还在调用？');
    this.progressCallback(progress);
    this.parent?.setCallProgress(progress);
    this.log(`加载进度: [${Mathf.round(progress, 2)}]`);
  }

  private end(success: boolean) {
    this.log(`执行完成，耗时：${secondsSince(this.callStartTime)}`);
    this.log(`总耗时：${secondsSince(this.resStartTime)}`);
    this.isLoaded = true;
    this.handOver();
    guarded(`ResLoader${this.taskName}.onComplete[${success}]`, () => this.completeCallback(success));
    this.dispose();
  }

  /** Ends the loading as if the missing files had failed. */
  giveUp() {
    if (!this.destroyed) this.end(false);
  }
  /** Stops the loader; none of its callbacks will run. Nobody needs what it has loaded so far. */
  dispose() {
    if (!this.isLoaded) this.kept?.dispose();
    this.made?.dispose();
    timer.clearAll(this);
    ResLoader.awaited.delete(this);
    this.destroyed = true;
    this.urls = [];
    this.calls = [];
    this.parent = null;
  }

  /** An early end is only a warning, because a panel that closes while it loads disposes of its loader. */
  private tellDisposed(step: string) {
    if (!this.isLoaded) Logger.warn(`ResLoader.${step} ${this.taskName}被提前销毁!`);
  }
  private log(text: string) {
    if (this.bLog) Logger.log(`ResLoader${this.taskName} ${text}`);
  }
}
