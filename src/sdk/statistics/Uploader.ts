import * as shape from '../../core/save/shape';
import { STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT } from '../CVConst';
import type { CVSdkManager } from '../CVSdkManager';
import { CVConfig } from '../settings/CVConfig';
import { CVTimer } from '../tools/CVTimer';
import { httpPost, httpPostEncryption, type Outcomes } from '../tools/http';

/** A row of the statistics, as the server takes it. */
export interface Row {
  readonly typeid: string;
  readonly updata: readonly string[];
}

const RECORD = shape.fields({
  cacheItems: shape.listOf<Row>(shape.entry({ typeid: shape.text(), updata: shape.listOf(shape.text('')) })),
  postMegadataTestUserId: shape.text(''),
  postMegadataTestMode: shape.number(0),
});

/** The save record of the game shares the storage, so the oldest rows go when nobody takes them. */
const MOST_ROWS = 1000;

/** In test mode rows go to these tables of the server, in place of the game's own. */
const TEST_TABLES = '1-';

/** Uploads rows in batches. A row stays on the device until the server has taken it, also from one run to the next. */
export class Uploader {
  private cacheItems: readonly Row[] = [];
  private isUploading = false;
  private testUserId = '';

  constructor(private readonly sdk: CVSdkManager) {}

  init() {
    const saved = this.sdk.storage.getRecord('CVStatisManager', RECORD);
    this.cacheItems = saved.cacheItems;
    this.useTestUser(saved.postMegadataTestMode ? saved.postMegadataTestUserId : '');
    CVTimer.callLoop(CVConfig.getConfig().i_sdk_megadata_upload_span / 1000, () => this.tryUploadToServer());
  }

  /** The address that rows go to now. */
  get url() {
    const { s_sdk_megadata_url, s_sdk_megadata_test_url } = CVConfig.getConfig();
    return this.testUserId ? s_sdk_megadata_test_url : s_sdk_megadata_url;
  }

  /** Gives the name under which a tester's rows go to the test server. It is empty outside the test mode. */
  getTestUser() {
    return this.testUserId;
  }

  /** Switches the test mode, also for the next runs. */
  setTestUser(userId: string) {
    this.useTestUser(userId);
    this.saveRecord();
  }

  /** Keeps a row for the next batch. While the statistics are switched off, the row is dropped. */
  add({ typeid, updata }: Row) {
    if (!CVConfig.getConfig().i_sdk_megadata_mode) return;
    const row = { typeid: this.testUserId ? typeid.replace(/^[^-]+-/, TEST_TABLES) : typeid, updata };
    this.cacheItems = [...this.cacheItems, row].slice(-MOST_ROWS);
    this.saveRecord();
    if (this.cacheItems.length >= STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT) this.tryUploadToServer();
  }

  /** Sends one batch at a time, the oldest rows first. What the server does not take goes again with a later one. */
  tryUploadToServer() {
    const batch = this.cacheItems.slice(0, STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT);
    if (this.isUploading || !this.url || batch.length === 0) return;
    this.isUploading = true;
    const outcomes: Outcomes = {
      success: () => {
        this.isUploading = false;
        this.cacheItems = this.cacheItems.filter((row) => !batch.includes(row));
        this.saveRecord();
      },
      fail: () => {
        this.isUploading = false;
      },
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

  private saveRecord() {
    this.sdk.storage.setRecord('CVStatisManager', {
      cacheItems: this.cacheItems,
      postMegadataTestUserId: this.testUserId,
      postMegadataTestMode: this.testUserId ? 1 : 0,
    });
  }
}
