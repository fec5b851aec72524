import * as shape from '../../core/save/shape';
import { Timer } from '../../core/Timer';
import { STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT } from '../CVConst';
import type { CVSdkManager } from '../CVSdkManager';
import { CVConfig } from '../settings/CVConfig';
import { CVTimer } from '../tools/CVTimer';
import { httpPost, httpPostEncryption, type Outcomes } from '../tools/http';

/** A row of the statistics in the server's format. */
export interface Row {
  readonly typeid: string;
  readonly updata: readonly string[];
}

const RECORD = shape.fields({
  cacheItems: shape.listOf<Row>(shape.entry({ typeid: shape.text(), updata: shape.listOf(shape.text('')) })),
  /** When this tab or another started to send the first rows; 0 if none are being sent. */
  uploadingSince: shape.number(0),
  postMegadataTestUserId: shape.text(''),
  postMegadataTestMode: shape.number(0),
});

type UploadRecord = shape.ValueOf<typeof RECORD>;

/** The game's save record uses the same storage, so the oldest rows are dropped if no server accepts them. */
const MOST_ROWS = 1000;

/** Milliseconds that the server has for a batch. If it is asked again too early, it gets the same rows twice. */
const LONGEST_UPLOAD = 60_000;

/** In test mode rows go to these tables of the server instead of the game's own. */
const TEST_TABLES = '1-';

/**
 * Uploads rows in batches. A row stays on the device until the server has accepted it, even across runs. All tabs of
 * the game share the record, so each change starts from its current content.
 */
export class Uploader {
  private testUserId = '';
  /** The record while there is no room for it on the device. */
  private unstored: UploadRecord | null = null;

  constructor(private readonly sdk: CVSdkManager) {}

  init() {
    // Without the debugger nobody could see or end the test mode.
    if (this.sdk.moduleCheckerManager.debugger) {
      const { postMegadataTestMode, postMegadataTestUserId } = this.record;
      this.useTestUser(postMegadataTestMode ? postMegadataTestUserId : '');
    }
    CVTimer.callLoop(CVConfig.getConfig().i_sdk_megadata_upload_span / 1000, () => this.tryUploadToServer());
  }

  /** The address that currently receives the rows. */
  get url() {
    const { s_sdk_megadata_url, s_sdk_megadata_test_url } = CVConfig.getConfig();
    return this.testUserId ? s_sdk_megadata_test_url : s_sdk_megadata_url;
  }

  /** Returns the name under which a tester's rows go to the test server. Empty outside the test mode. */
  getTestUser() {
    return this.testUserId;
  }

  /** Switches the test mode on or off, also for later runs. */
  setTestUser(userId: string) {
    this.useTestUser(userId);
    this.update(() => ({ postMegadataTestUserId: userId, postMegadataTestMode: userId ? 1 : 0 }));
  }

  /** Keeps a row for the next batch. If the statistics are switched off, the row is dropped. */
  add({ typeid, updata }: Row) {
    if (!CVConfig.getConfig().i_sdk_megadata_mode) return;
    const row = { typeid: this.testUserId ? typeid.replace(/^[^-]+-/, TEST_TABLES) : typeid, updata };
    const record = this.update(({ cacheItems }) => ({ cacheItems: [...cacheItems, row].slice(-MOST_ROWS) }));
    if (record.cacheItems.length >= STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT) this.tryUploadToServer(record);
  }

  /** Sends one batch at a time, the oldest rows first. What the server does not accept is sent again later. */
  tryUploadToServer({ cacheItems, uploadingSince } = this.record) {
    const batch = cacheItems.slice(0, STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT);
    if (isUnderWay(uploadingSince) || !this.url || batch.length === 0) return;
    this.update(() => ({ uploadingSince: Timer.now }));
    const outcomes: Outcomes = {
      timeout: LONGEST_UPLOAD,
      success: () => this.update((record) => ({ cacheItems: without(record.cacheItems, batch), uploadingSince: 0 })),
      fail: () => this.update(() => ({ uploadingSince: 0 })),
    };
    const text = JSON.stringify(batch);
    if (CVConfig.getConfig().i_sdk_megadata_encrypt) httpPostEncryption(this.url, text, outcomes);
    else httpPost(this.url, `updata=${text}`, outcomes);
  }

  private useTestUser(userId: string) {
    this.testUserId = userId;
    const info = userId && `数据上传已开启测试模式\n测试用户id:${userId}`;
    this.sdk.moduleCheckerManager.setDebugInfo('postMegadataTestModeInfo', info);
  }

  private get record(): UploadRecord {
    return this.unstored ?? this.sdk.storage.getRecord('CVStatisManager', RECORD);
  }
  private update(change: (record: UploadRecord) => Partial<UploadRecord>): UploadRecord {
    const { record } = this;
    const changed = { ...record, ...change(record) };
    const isStored = this.sdk.storage.setRecord('CVStatisManager', changed);
    this.unstored = isStored ? null : changed;
    return changed;
  }
}

/** A tab that was closed meanwhile never gets the response, so this ends automatically. */
function isUnderWay(uploadingSince: number): boolean {
  const seconds = Timer.now - uploadingSince;
  return seconds >= 0 && seconds < (2 * LONGEST_UPLOAD) / 1000;
}

/**
 * Removes the sent rows that are still at the start of the list. Some may have been dropped meanwhile, or also sent by
 * another tab.
 */
function without(rows: readonly Row[], sent: readonly Row[]): Row[] {
  const left = [...rows];
  for (const row of sent) if (JSON.stringify(row) === JSON.stringify(left[0])) left.shift();
  return left;
}
