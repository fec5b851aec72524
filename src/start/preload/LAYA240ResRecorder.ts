/*
 * Records the URL and type number of files requested from the loader and exports them as a JSON
 * list. A flag in storage carries the wish to record over to the next page load, where start()
 * wraps the two load methods of the shared loader. Saving clears the flag, puts the loader's
 * methods back and downloads what was gathered.
 */
import { Logger } from '../../core/Logger';
import {
  debugTools,
  host,
  type Loader,
  loader,
  type ResourceRequest,
  type ResourceType,
  storage,
} from '../../platform';
import { LOG_TYPES, type ResLog } from './resLog';

const OPEN_KEY = 'b_record_res';
const WITHOUT_TYPE = LOG_TYPES.indexOf(undefined);

/** For developers: records which files a first game loads. Recording starts when the page is next opened. */
export class LAYA240ResRecorder {
  /**
   * Maps each URL to the index of its type in LOG_TYPES. The order of first requests becomes the
   * order of the saved list.
   */
  private readonly files = new Map<string, number>();
  private original: Pick<Loader, 'load' | 'loadAll'> | null = null;

  get isOpen() {
    return !!storage.getItem(OPEN_KEY);
  }
  open() {
    storage.setItem(OPEN_KEY, '1');
    host.alert('刷新浏览器后开始记录资源!');
  }

  start() {
    // The bound originals must be taken before the replacement; a wrapper that called loader.load
    // itself would recurse without end.
    const load = loader.load.bind(loader);
    const loadAll = loader.loadAll.bind(loader);
    this.original = { load, loadAll };
    loader.load = (url, type, ...rest) => {
      this.record(url, type);
      load(url, type, ...rest);
    };
    loader.loadAll = (requests, ...rest) => {
      for (const request of requests) this.recordRequest(request);
      loadAll(requests, ...rest);
    };
    host.alert('已启动资源记录!');
  }
  private recordRequest(request: string | ResourceRequest) {
    if (typeof request === 'string') this.record(request);
    else this.record(request.url, request.type);
  }
  /** Notes a file. Sounds are left out, because they load while they play. */
  private record(url: string, type?: ResourceType) {
    // The first request for a URL decides its type; repeats are ignored.
    if (!url || url.startsWith('http') || this.files.has(url)) return;
    // An unlisted type gives -1. Both -1 and index 0 lead to the warning, not to an entry.
    const number = type ? LOG_TYPES.indexOf(type) : WITHOUT_TYPE;
    if (number > 0) this.files.set(url, number);
    else Logger.warn('资源记录异常:', url, type);
  }

  /** Ends the recording and offers the list as a download. */
  saveRecord() {
    storage.removeItem(OPEN_KEY);
    // If start() has not run on this page, original is null, which Object.assign ignores.
    Object.assign(loader, this.original);
    if (this.files.size === 0) return host.alert('没有记录任何资源.');
    const log: ResLog = { res_log: [...this.files].map(([url, type]) => ({ url, type })) };
    const date = new Date(host.now()).toLocaleString();
    const text = JSON.stringify({ ...log, export_date: date }, null, 2);
    Logger.console_log(`资源日志 begin\n${text}\n资源日志 end`);
    Logger.log('---> 保存资源情况.');
    debugTools.download('res_log.json', text);
    host.alert('开始下载!');
  }
}
