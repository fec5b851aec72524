import type { Done } from '../../contracts/shared';
import { host, storage, timer } from '../../platform';
import { _G } from '../_G';
import { callAll, guarded } from '../guarded';
import { Logger } from '../Logger';
import { MsgHandler } from '../MsgHandler';
import { registry } from '../registry';
import { Timer } from '../Timer';
import type { SaveKey, SideItem } from './keys';
import { SharedItem, store } from './SharedItem';
import * as shape from './shape';

/** The storage item that holds the record. */
export const STORAGE_KEY = `record_game${_G.GAME_ID}`;
/** A text that could not be read is kept here, in case somebody wants to repair it. */
const BROKEN_KEY = `${STORAGE_KEY}_broken`;
/** Milliseconds between two checks for changes. */
const WRITE_PAUSE = 1000;
/** After this many seconds the record is written even if only time was counted. */
const TIME_WAITS = 10;
/** No build will ever read this version. */
const DELETED_VERSION = _G.RECORD_VERSION + 123698745;

/** The record's own fields. All others belong to their owners, and are checked when these first read them. */
const RECORD = shape.fields({
  /** Grows with every change. Of two copies, the one with the higher age wins. */
  __age__: shape.index(0),
  /** Records of another version are dropped. */
  __version__: shape.number(_G.RECORD_VERSION),
  /** The names of the side items. */
  __files__: shape.mapOf(shape.oneOf([1])),
  /**
   * What the game's clock and the device's clock showed when the record was written; older records lack the device's.
   */
  __time__: shape.number(0),
  __device__: shape.optional(shape.number()),
});

type SaveRecord = shape.ValueOf<typeof RECORD> & Record<string, unknown>;
type Answer = Record<string, unknown>;

/** The `code` in the channel's reply if it has read or written its copy successfully. */
const CLOUD_SUCCESS = 1;

/**
 * The player's progress: one tree of values, written to the device within a second of a change and copied to the
 * channel. Large things are stored separately as side items, on the device only.
 */
export class FileRecord {
  private static record = newRecord();
  /** The keys whose values have been checked against their shapes. */
  private static readonly checkedKeys = new Set<string>();
  private static readonly item = new SharedItem(STORAGE_KEY);
  private static readonly savers = new Map<object, Done>();
  private static bNeedFlush = false;
  /** The frame of the last change. */
  private static changedIn = -1;
  /** Since when counted time has been waiting to be written; null if there is none. */
  private static timeWaitsSince: number | null = null;
  /** The text that did not fit on the device. It is tried again unchanged until something changes. */
  private static unwritten: string | null = null;
  /** The items that did not fit on the device when they were last written. */
  private static readonly lostItems = new Set<string>();
  /** Whether the player still has to be told that her progress may be lost. */
  private static isLossUntold = false;
  /** Whether the channel's copy has been read. Before that, nothing may overwrite it. */
  private static isCloudKnown = false;
  /** What the channel was sent last. */
  private static cloudText = '';

  static init() {
    registry.SDKBridge.registerCmd('/c/getUserCloudStorageResult', ({ code, data }: Answer) =>
      _G.sendMsg('MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT', {
        bSuccess: code === CLOUD_SUCCESS,
        storage: String(data ?? ''),
      }),
    );
    registry.SDKBridge.registerCmd('/c/setUserCloudStorageResult', ({ code, userData }: Answer) =>
      _G.sendMsg('MSG_SDK_SET_USER_CLOUD_STORAGE_REAULT', {
        bSuccess: code === CLOUD_SUCCESS,
        msg: String(userData ?? ''),
      }),
    );
    this.readRecord();
    this.isLossUntold = !storage.isLasting;
    // This does not depend on frames, because a purchase may arrive while the page is hidden.
    host.setInterval(() => guarded('FileRecord._writeRecord', () => this.lookForChanges()), WRITE_PAUSE);
    new MsgHandler().registerMsg({ SYS_HIDE: () => this.leave() });
    host.on('pagehide', this, this.leave);
  }
  /** `save` runs whenever the player leaves the page, because she may not come back. The record is written after it. */
  static beforeLeaving(owner: object, save: Done) {
    this.savers.set(owner, save);
  }
  static offLeaving(owner: object) {
    this.savers.delete(owner);
  }

  private static readRecord() {
    const text = this.item.open();
    const stored = text ? decodeRecord(text) : null;
    if (stored?.__version__ === _G.RECORD_VERSION) {
      this.setRecord(stored);
      return;
    }
    if (!text) Logger.log('提示] FileRecord._readRecord 存档未找到！重置存档！');
    else if (stored) {
      Logger.warn('警告] FileRecord._readRecord 存档版本改变！重置存档！');
      // Its side items are removed with it.
      this.record = stored;
    } else {
      Logger.warn('警告] FileRecord._readRecord 存档数据损坏！重置存档！');
      store(BROKEN_KEY, text);
    }
    this.resetRecord();
  }

  private static setRecord(record: SaveRecord) {
    this.record = record;
    this.checkedKeys.clear();
    const { __time__: time, __device__: device = time } = record;
    Timer.goOnFrom({ time, device });
  }

  /**
   * Returns the saved value; any damaged part of it is replaced by its start value. It is the stored object itself, not
   * a copy. For a key that was never set it returns a new start value, which is stored only by `setData`.
   */
  static getData<Value>({ name, shape: declared }: SaveKey<Value>): Value {
    if (!Object.hasOwn(this.record, name)) return shape.read(declared, undefined);
    if (!this.checkedKeys.has(name)) {
      this.record[name] = shape.read(declared, this.record[name]);
      this.checkedKeys.add(name);
    }
    return this.record[name] as Value;
  }
  static setData<Value>(key: SaveKey<Value>, value: NoInfer<Value>) {
    this.keep(key, value);
    this.markFlush();
  }
  /** Changes some fields of a saved value, or its entries for some ids. */
  static changeData<Value extends object>(key: SaveKey<Value>, changed: NoInfer<Partial<Value>>) {
    this.setData(key, { ...this.getData(key), ...changed });
  }
  /**
   * Like `setData`, for values that only count seconds of play. They are written with the next other change, when the
   * page is left, or after ten seconds, because writing the whole record for each second would slow the game down.
   */
  static setTime<Value>(key: SaveKey<Value>, value: NoInfer<Value>) {
    this.keep(key, value);
    this.timeWaitsSince ??= Timer.now;
  }
  private static keep<Value>({ name }: SaveKey<Value>, value: Value) {
    this.record[name] = value;
    this.checkedKeys.add(name);
    this.record.__age__ += 1;
  }

  static markFlush() {
    this.bNeedFlush = true;
    this.changedIn = timer.frame;
  }
  /** Whether something was saved in this frame, for example because of the current touch. */
  static get hasJustChanged(): boolean {
    return this.changedIn === timer.frame;
  }
  private static lookForChanges() {
    const since = this.timeWaitsSince;
    const isTimeDue = since !== null && Timer.now - since >= TIME_WAITS;
    if (this.bNeedFlush || isTimeDue) this.flush();
    else if (this.unwritten !== null && this.item.isUpToDate()) this.write(this.unwritten);
  }
  private static leave() {
    callAll('FileRecord.beforeLeaving', [...this.savers.values()]);
    if (this.bNeedFlush || this.timeWaitsSince !== null) this.flush();
  }
  /** Writes now, unless another tab has saved meanwhile. If writing fails, it is tried again. */
  static flush() {
    if (!this.item.isUpToDate()) return;
    const { time, device } = Timer.reading;
    Object.assign(this.record, { __time__: time, __device__: device });
    this.timeWaitsSince = null;
    this.bNeedFlush = false;
    const text = JSON.stringify(this.record);
    this.write(text);
    if (text !== this.cloudText) this.sendCloudRecord(text);
  }
  private static write(text: string) {
    const isStored = this.item.write(text);
    this.unwritten = isStored ? null : text;
    this.noteLoss(STORAGE_KEY, isStored);
    if (this.isLossUntold) _G.sendMsg('PROGRESS_UNSAVED');
  }
  private static noteLoss(name: string, isStored: boolean) {
    if (!isStored) {
      if (this.lostItems.size === 0) this.isLossUntold = true;
      this.lostItems.add(name);
    } else if (this.lostItems.delete(name) && this.lostItems.size === 0) {
      this.isLossUntold = false;
    }
  }
  /** Whether the player must be told that her progress may be lost. True once each time the device fills up. */
  static takeUntoldLoss(): boolean {
    const isUntold = this.isLossUntold;
    this.isLossUntold = false;
    return isUntold;
  }

  static resetRecord() {
    this.removeSideItems();
    this.setRecord(newRecord());
    this.markFlush();
  }

  /**
   * Deletes all progress, so that the game is new at the next start. With false the running game keeps what it has in
   * memory.
   */
  static deletAllData(clear = true) {
    this.removeSideItems();
    if (clear) this.setRecord(newRecord());
    this.record.__version__ = DELETED_VERSION;
    this.record.__files__ = {};
    storage.removeItem(STORAGE_KEY);
    // Otherwise the next start would restore everything from the channel.
    this.markFlush();
  }

  /** Writes a side item at once. Returns false if that failed; the previous one is then still there. */
  static setDataToFile<Value>({ name, form }: SideItem<Value>, value: NoInfer<Value>): boolean {
    if (!this.item.isUpToDate()) return false;
    this.record.__files__[name] = 1;
    this.record.__age__ += 1;
    this.markFlush();
    const text = form.toText(value);
    // An empty text is not stored.
    const isStored = !text || store(name, text);
    this.noteLoss(name, isStored);
    return isStored;
  }
  /** Reads a side item. Whatever is missing or damaged gets its start value. */
  static getDataFromFile<Value>({ name, shape: declared, form }: SideItem<Value>): Value {
    const text = storage.getItem(name);
    return shape.read(declared, text ? decode(text, form.fromText) : undefined);
  }
  static removeDataFromFile<Value>({ name }: SideItem<Value>) {
    if (!this.item.isUpToDate()) return;
    delete this.record.__files__[name];
    // What is no longer needed is no loss.
    this.noteLoss(name, true);
    storage.removeItem(name);
  }
  private static removeSideItems() {
    for (const name of Object.keys(this.record.__files__)) storage.removeItem(name);
  }

  /** Asks the channel for its copy. The reply comes as `MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT`. */
  static requestGetCloudStorage() {
    if (registry.db.cop.isSupportUserCloudStorage) {
      registry.SDKBridge.sendToSdk('/c/getUserCloudStorage', { userData: '' });
    } else {
      _G.sendMsg('MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT', { bSuccess: false, storage: '' });
    }
  }

  /** At the start: uses the channel's copy if it is as new as the record here, and then continues in any case. */
  static receiveCloudRecord(text: string, next: Done) {
    const cloud = this.decodeCloudRecord(text);
    this.isCloudKnown = true;
    if (cloud && cloud.__age__ >= this.record.__age__) {
      // Side items are not copied to the channel, so those of this device stay listed.
      this.setRecord({ ...cloud, __files__: this.record.__files__ });
    } else {
      // The channel does not have what was written so far.
      this.markFlush();
    }
    next();
  }
  /**
   * During play the record is never replaced. Sending starts unless the channel's copy is newer; returns whether it has
   * started.
   */
  static receiveLateCloudRecord(text: string): boolean {
    const cloud = this.decodeCloudRecord(text);
    if (cloud && cloud.__age__ > this.record.__age__) return false;
    this.isCloudKnown = true;
    this.markFlush();
    return true;
  }
  /** Reads the channel's copy. Returns null if there is none that this game can use. */
  private static decodeCloudRecord(text: string) {
    const cloud = text ? decodeRecord(text) : null;
    if (!cloud || cloud.__version__ === this.record.__version__) return cloud;
    Logger.warn('警告] 服务存档与本地存档版本不一致，直接使用本地存档');
    return null;
  }

  /** Copies the record, or the given text, to the channel. */
  static sendCloudRecord(text = JSON.stringify(this.record), immediately = false, userData = '') {
    if (!registry.db.cop.isSupportUserCloudStorage) {
      _G.sendMsg('MSG_SDK_SET_USER_CLOUD_STORAGE_REAULT', { bSuccess: false, msg: userData });
    } else if (this.isCloudKnown && this.item.isUpToDate()) {
      this.cloudText = text;
      const data = { userData, data: text, immediately: immediately ? 1 : 0 };
      registry.SDKBridge.sendToSdk('/c/setUserCloudStorage', data);
    }
  }

  /**
   * Replaces the record with the given text. A text that cannot be read changes nothing.
   * @public For support, which can repair a record.
   */
  static forceCoverRecord(text: string) {
    const record = decodeRecord(text);
    if (!record) return;
    this.setRecord(record);
    this.flush();
  }
}

function newRecord(): SaveRecord {
  return shape.read(RECORD, undefined);
}

function decode(text: string, fromText: (text: string) => unknown): unknown {
  try {
    return fromText(text);
  } catch (error) {
    Logger.catchError('FileRecord._decodeData', error);
    return undefined;
  }
}
function decodeRecord(text: string): SaveRecord | null {
  return shape.read(shape.nullable(RECORD), decode(text, JSON.parse));
}
