/*
 * Reads a list of files and loads them in batches through one chain of calls, then lets the game
 * continue. The chain needs its order: the list must be read before a batch is cut from it, and
 * the loader's parallel limit is restored only after the last batch. From then on LoadWatch
 * reports files that were not loaded in advance. A key press switches the recorder that produces
 * such a list.
 */
import type { Done } from '../../contracts/shared';
import { KEY } from '../../core/KEY';
import { Logger } from '../../core/Logger';
import { ResLoader } from '../../core/load/ResLoader';
import { getTemplet } from '../../core/load/templets';
import { type KeyInput, loader, type ResourceRequest } from '../../platform';
import { LAYA240ResRecorder } from './LAYA240ResRecorder';
import { LoadWatch } from './LoadWatch';
import { LOG_TYPES, RES_LOG, type ResLog } from './resLog';

const BATCHES = 50;
const PARALLEL_LOADS = 5;
const RETRIES = 2;

/** Loads all files of a first game before it starts, if the channel wants that. */
export class PreloadAllResource_Laya240 {
  private static bPreloaded = false;
  private static readonly recorder = new LAYA240ResRecorder();
  private static files: ResourceRequest[] = [];
  private static readsSkeletons = false;

  static init() {
    if (this.recorder.isOpen) this.recorder.start();
  }

  /** Loads the files once; later calls continue at once. `next` runs even if files fail. */
  static preLoadRes(next: Done, report: (progress: number) => void) {
    if (this.bPreloaded) return next();
    // Set before loading starts, so a second call during the preload also continues at once,
    // without waiting for the files.
    this.bPreloaded = true;
    const tasks = new ResLoader('preload');
    const watch = new LoadWatch();
    const { parallelLoads } = loader;
    tasks.addCall((done) => this.readLog(done));
    tasks.addCall((done) => {
      Logger.log('---> maxConcurrency', parallelLoads);
      loader.parallelLoads = PARALLEL_LOADS;
      // Without a list the loader stays unwrapped, so no file is reported as forgotten.
      if (this.files.length > 0) watch.start();
      done();
    });
    // The number of calls is fixed because the list has not been read yet when they are added.
    for (let batch = 0; batch < BATCHES; batch++) tasks.addCall((done) => this.loadBatch(batch, tasks, done));
    tasks.addCall((done) => {
      loader.parallelLoads = parallelLoads;
      watch.isComplete = true;
      done();
    });
    tasks.setLoadingCallback(() => next(), report);
    tasks.loadAll();
  }

  private static readLog(done: Done) {
    loader.load(RES_LOG, 'json', (log) => {
      if (log) {
        // A finite number of retries lets a missing file end as failed, so that its batch can
        // finish.
        loader.retryCount = RETRIES;
        const { res_log, ver } = log as ResLog;
        // Lists written by LAYA240ResRecorder have no ver, so their .sk files go through
        // getTemplet in loadBatch.
        this.readsSkeletons = !ver;
        this.files = res_log.map(({ url, type }) => ({ url, type: LOG_TYPES[type] }));
        Logger.log('---> 预加载', this.files.length, '个文件.');
      } else Logger.log('---> res_log文件不存在.');
      done();
    });
  }

  private static loadBatch(batch: number, tasks: ResLoader, done: Done) {
    // Rounding up makes sure the batches cover the whole list: 120 files give 3 per batch and fill
    // batches 0 to 39, while 10 files give 1 each and fill the first ten.
    const size = Math.ceil(this.files.length / BATCHES);
    const files = this.files.slice(batch * size, (batch + 1) * size);
    // Batches past the end of the list, or of an empty one, must still call done, or the chain
    // would stop here.
    if (files.length === 0) return done();
    Logger.log('---> 当前预加载:', batch);
    const part = new ResLoader();
    for (const file of files) {
      if (this.readsSkeletons && file.url.endsWith('.sk')) part.addCall((next) => getTemplet(file.url, () => next()));
      else part.add(file);
    }
    part.setParent(tasks);
    part.setLoadingCallback(() => done());
    part.loadAll();
  }

  /** For developers: Ctrl+P starts a recording of what loads, or saves it. */
  static onKeyDown({ keyCode, ctrlKey }: KeyInput) {
    if (keyCode !== KEY.P || !ctrlKey) return;
    if (this.recorder.isOpen) this.recorder.saveRecord();
    else this.recorder.open();
  }
}
