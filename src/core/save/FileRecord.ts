import type { SaveKey, SaveRecord, SideItems } from '../../contracts/save';
import { host, storage } from '../../platform';
import { _G } from '../_G';
import { guarded } from '../guarded';
import { Logger } from '../Logger';
import { MsgHandler } from '../MsgHandler';
import { registry } from '../registry';

const STORAGE_KEY = `record_game${_G.GAME_ID}`;
/** A text that could not be read is kept here, should anybody want to mend it. */
const BROKEN_KEY = `${STORAGE_KEY}_broken`;
/** Ms between two looks for changes. */
const WRITE_PAUSE = 1000;
/** No build will ever read this version. */
const DELETED_VERSION = _G.RECORD_VERSION + 123698745;

type SideItemName = keyof SideItems & string;
type Answer = Record<string, unknown>;

/**
 * The player's progress: one tree of values, written to the device within a second of a change and copied to the
 * channel. Bulky things stand beside it as side items, on the device only.
 */
export class FileRecord {
  private static record: Partial<SaveRecord> = {};
  private static bNeedFlush = false;
  /** The channel's copy has been looked at. Before that, nothing may overwrite it. */
  private static isCloudKnown = false;
  /** What the channel has been sent last. */
  private static cloudText = '';

  static init() {
    registry.SDKBridge.registerCmd('/c/getUserCloudStorageResult', ({ code, data }: Answer) =>
      _G.sendMsg('MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT', { bSuccess: code === 1, storage: String(data ?? '') }),
    );
    registry.SDKBridge.registerCmd('/c/setUserCloudStorageResult', ({ code, userData }: Answer) =>
      _G.sendMsg('MSG_SDK_SET_USER_CLOUD_STORAGE_REAULT', { bSuccess: code === 1, msg: String(userData ?? '') }),
    );
    this.readRecord();
    // Not by frames: what was paid for may come while the page is hidden.
    host.setInterval(() => guarded('FileRecord._writeRecord', () => this.writeChanges()), WRITE_PAUSE);
    const messages = new MsgHandler();
    messages.registerListeners({ SYS_HIDE: () => this.writeChanges() });
    messages.startProcMsg();
    host.on('pagehide', this, this.writeChanges);
  }

  private static readRecord() {
    const text = storage.getItem(STORAGE_KEY);
    const stored = text ? decodeRecord(text) : null;
    if (stored?.__version__ === _G.RECORD_VERSION) {
      this.record = stored;
      return;
    }
    if (!text) Logger.log('提示] FileRecord._readRecord 存档未找到！重置存档！');
    else if (stored) Logger.warn('警告] FileRecord._readRecord 存档版本改变！重置存档！');
    else {
      Logger.warn('警告] FileRecord._readRecord 存档数据损坏！重置存档！');
      store(BROKEN_KEY, text);
    }
    this.resetRecord();
  }

  /**
   * The stored object itself: what you change in it is saved with the next write of any key. With `otherwise` nothing of
   * another kind comes back: a damaged value counts as missing.
   */
  static getData<Key extends SaveKey>(key: Key): SaveRecord[Key] | undefined;
  static getData<Key extends SaveKey>(key: Key, otherwise: SaveRecord[Key]): SaveRecord[Key];
  static getData<Key extends SaveKey>(key: Key, otherwise?: SaveRecord[Key]) {
    const value = this.record[key];
    return otherwise === undefined || kindOf(value) === kindOf(otherwise) ? value : otherwise;
  }
  static setData<Key extends SaveKey>(key: Key, value: SaveRecord[Key]) {
    this.record[key] = value;
    this.record.__age__ = (this.record.__age__ ?? 0) + 1;
    this.markFlush();
  }

  static markFlush() {
    this.bNeedFlush = true;
  }
  private static writeChanges() {
    if (this.bNeedFlush) this.flush();
  }
  /** Writes now. What could not be written is tried again. */
  static flush() {
    const text = JSON.stringify(this.record);
    this.bNeedFlush = !store(STORAGE_KEY, text);
    if (text !== this.cloudText) this.sendCloudRecord(text);
  }

  static resetRecord() {
    this.removeSideItems();
    this.record = { __age__: 0, __version__: _G.RECORD_VERSION, __files__: {} };
    this.markFlush();
  }

  /** The next start begins anew. With false the running game keeps what it holds in memory. */
  static deletAllData(clear = true) {
    this.removeSideItems();
    if (clear) this.record = { __age__: 0 };
    this.record.__version__ = DELETED_VERSION;
    this.record.__files__ = {};
    storage.removeItem(STORAGE_KEY);
    // Else the next start would bring everything back from the channel.
    this.markFlush();
  }

  /** An empty value is not stored. */
  static setDataToFile<Name extends SideItemName>(name: Name, value: SideItems[Name], encode: boolean) {
    this.setData('__files__', { ...this.record.__files__, [name]: 1 });
    const text = encode ? JSON.stringify(value) : String(value ?? '');
    if (text) store(name, text);
  }
  /** Side items stay on the device. Not encoded: the value is a text and is stored as it is. */
  static getDataFromFile<Name extends SideItemName>(name: Name, isEncoded: boolean): SideItems[Name] | null {
    const text = storage.getItem(name);
    if (!text) return null;
    return (isEncoded ? decode(text) : text) as SideItems[Name] | null;
  }
  static removeDataFromFile(name: SideItemName) {
    delete this.record.__files__?.[name];
    storage.removeItem(name);
  }
  private static removeSideItems() {
    for (const name of Object.keys(this.record.__files__ ?? {})) storage.removeItem(name);
  }

  /** `MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT` tells the answer. */
  static requestGetCloudStorage() {
    if (registry.db.cop.isSupportUserCloudStorage) {
      registry.SDKBridge.sendToSdk('/c/getUserCloudStorage', { userData: '' });
    } else {
      _G.sendMsg('MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT', { bSuccess: false, storage: '' });
    }
  }

  /** Takes the channel's copy when it is as new as the record here, then goes on in any case. */
  static receiveCloudRecord(text: string, next: () => void) {
    this.isCloudKnown = true;
    const cloud = text ? decodeRecord(text) : null;
    const { __age__: age = 0, __version__, __files__ } = this.record;
    if (cloud && cloud.__version__ !== __version__) {
      Logger.warn('警告] 服务存档与本地存档版本不一致，直接使用本地存档');
    } else if (cloud && (age === 0 || (cloud.__age__ ?? 0) >= age)) {
      // Side items do not travel: those of this device stay listed.
      this.record = { ...cloud, __files__ };
      return next();
    }
    // The channel has not been sent what was written so far.
    this.markFlush();
    next();
  }

  /** Copies the record, or the given text, to the channel. */
  static sendCloudRecord(text = JSON.stringify(this.record), immediately = false, userData = '') {
    if (!registry.db.cop.isSupportUserCloudStorage) {
      _G.sendMsg('MSG_SDK_SET_USER_CLOUD_STORAGE_REAULT', { bSuccess: false, msg: userData });
    } else if (this.isCloudKnown) {
      this.cloudText = text;
      const data = { userData, data: text, immediately: immediately ? 1 : 0 };
      registry.SDKBridge.sendToSdk('/c/setUserCloudStorage', data);
    }
  }

  /** A text that cannot be read changes nothing. */
  static forceCoverRecord(text: string) {
    const record = decodeRecord(text);
    if (!record) return;
    this.record = record;
    this.flush();
  }
}

registry.FileRecord = FileRecord;
declare module '../registry' {
  interface Registry {
    FileRecord: typeof FileRecord;
  }
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value);

function decode(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    Logger.catchError('FileRecord._decodeData', error);
    return null;
  }
}
function decodeRecord(text: string): Partial<SaveRecord> | null {
  const value = decode(text);
  return typeof value === 'object' && !Array.isArray(value) ? value : null;
}

/** False when the device has no room. */
function store(key: string, text: string) {
  try {
    storage.setItem(key, text);
    return true;
  } catch (error) {
    Logger.catchError('FileRecord._writeRecord', error);
    return false;
  }
}
