import * as shape from '../../core/save/shape';
import { formatFullTime, time } from '../../core/tools/dates';
import type { CVAdvItem } from '../ads/CVAdvItem';
import { PRIORITY } from '../bus/CVEventDispatcher';
import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { CVTimer } from '../tools/CVTimer';
import { httpPost } from '../tools/http';
import { ACTIONS, type ActionName, type AdvResult, OWN_ROWS, type PayResult } from './actions';
import { EventCounters } from './EventCounters';
import { statisticsSection } from './statisticsSection';

/** As the server takes it. */
interface Row {
  readonly typeid: string;
  readonly updata: readonly string[];
}
const RECORD = shape.fields({
  cacheItems: shape.listOf<Row>(shape.entry({ typeid: shape.text(), updata: shape.listOf(shape.text('')) })),
  postMegadataTestUserId: shape.text(''),
  postMegadataTestMode: shape.number(0),
});
type Saved = shape.ValueOf<typeof RECORD>;

const MAX_BATCH = 100;
/** The save record of the game shares the storage: when nobody takes the rows, the oldest go. */
const MAX_CACHE = 1000;
/** Shorter visits, and those longer than a day, are no time played. */
const SHORTEST_VISIT = 5;
const LONGEST_VISIT = 86_400;
/** The server keeps so much of an ad's title. */
const TITLE_LENGTH = 6;

/**
 * Collects rows about what happens and uploads them in batches. A row stays on the device until the server has taken it,
 * also from one run to the next.
 */
export class CVStatisManager {
  readonly counters = new EventCounters();
  private cacheItems: Row[] = [];
  private isUploading = false;
  private gameStartTime = '';
  private lastResumeTime = 0;
  /** Testers: rows go to the test server, under this name. Empty when not testing. */
  private testUserId = '';

  constructor(private readonly sdk: CVSdkManager) {}

  private get recordKey() {
    return `CVStatisManager_record_${CVConfig.getConfig().s_sdk_megadata_game_id}`;
  }

  init() {
    const saved = this.sdk.storage.getRecord(this.recordKey, RECORD);
    this.cacheItems = saved.cacheItems;
    this.showTestUser(saved.postMegadataTestMode ? saved.postMegadataTestUserId : '');

    const { bus, moduleCheckerManager } = this.sdk;
    bus.addListener('/sdk/onGameStart', PRIORITY.NONE, () => this.onGameStart());
    bus.addListener('/sdk/onGamePause', PRIORITY.NONE, () => this.onGamePause());
    bus.addListener('/sdk/onGameResume', PRIORITY.NONE, () => {
      this.lastResumeTime = time();
    });
    moduleCheckerManager.addSection(9, () => statisticsSection(this.sdk));
    CVTimer.callLoop(CVConfig.getConfig().i_sdk_megadata_upload_span / 1000, () => this.tryUploadToServer());
  }

  getTestUser() {
    return this.testUserId;
  }
  /** Holds for the next runs too. */
  setTestUser(userId: string) {
    this.showTestUser(userId);
    this.saveRecord();
  }
  private showTestUser(userId: string) {
    this.testUserId = userId;
    const info = userId && `数据上传已开启测试模式\n测试用户id:${userId}`;
    this.sdk.moduleCheckerManager.setDebugInfo('postMegadataTestModeInfo', info);
  }
  private saveRecord() {
    this.sdk.storage.setRecord(this.recordKey, {
      cacheItems: this.cacheItems,
      postMegadataTestUserId: this.testUserId,
      postMegadataTestMode: this.testUserId ? 1 : 0,
    } satisfies Saved);
  }

  private onGameStart() {
    this.gameStartTime = formatFullTime();
    this.lastResumeTime = time();
    const config = CVConfig.getConfig();
    const { appName } = this.sdk.channelInfo.facts;
    const { s_game_name, s_sdk_cop_game_id, s_sdk_cop_channel_id, s_sdk_cop_version, s_sdk_version } = config;
    const build = [s_game_name, s_sdk_cop_game_id, appName, s_sdk_cop_channel_id, s_sdk_cop_version];
    // What is empty would tell of the device, which this channel does not know.
    this.report(OWN_ROWS.GAME_START, ['', '', ...build, '', 'gameStart', '', s_sdk_version, '', '', '']);
    this.tryUploadToServer();
  }
  private onGamePause() {
    const seconds = time() - this.lastResumeTime;
    if (seconds <= SHORTEST_VISIT || seconds > LONGEST_VISIT) return;
    this.lastResumeTime = time();
    this.report(OWN_ROWS.ONLINE_TIME, [this.gameStartTime, `${Math.floor(seconds)}`, ...this.versions], true);
  }

  private get versions() {
    const { s_sdk_cop_version, s_sdk_version } = CVConfig.getConfig();
    return [s_sdk_cop_version, s_sdk_version];
  }

  /** Without id and price when the player is only asked. */
  reportPay(result: PayResult, payId = '', cents?: number) {
    const price = cents === undefined ? '' : (cents / 100).toFixed(2);
    const { channelName } = this.sdk.channelInfo;
    this.report(OWN_ROWS.PAY, [channelName, payId, price, result, ...this.versions]);
  }

  /** `seconds` tells how long a closed ad was to be seen. */
  reportAdv(item: CVAdvItem, result: AdvResult, error = '', seconds = '') {
    const { advType, advGroupId, advId, tag, statisChannelName, statisSdkAdvId, statisNativeAdTitle } = item;
    const title = statisNativeAdTitle.slice(0, TITLE_LENGTH);
    const outcome = [statisChannelName, advType ?? '', result, error, ...this.versions];
    const fields = [...outcome, advGroupId, advId, tag, title, statisSdkAdvId, seconds];
    this.report(OWN_ROWS.ADV, fields, result === 'hide');
  }

  reportCopResult(result: 'success' | 'filed', error = '') {
    this.report(OWN_ROWS.COP_REQUEST, ['coprequest', result, ...this.versions, error, '']);
  }

  /** An event of the game. */
  reportUserActionEvent(action: ActionName, values: readonly string[]) {
    this.counters.count(action, values);
    const { type, places } = ACTIONS[action];
    const first = Array.from({ length: places }, (_, place) => values[place] ?? '');
    const { copChannelId } = this.sdk.channelInfo.facts;
    this.report(type, [...first, ...this.versions, copChannelId, ...values.slice(places)]);
  }

  /** Every row begins with the time and the player. Times that were measured go at once, also where their kind is closed. */
  private report(type: string, fields: readonly string[], isTime = false) {
    const config = CVConfig.getConfig();
    const isClosed = !isTime && config.s_sdk_megadata_close_table_type_ids.split(';').includes(type);
    if (isClosed || config.i_sdk_megadata_mode === 0) return;
    const server = this.testUserId ? '1' : config.s_sdk_megadata_server_type_id;
    const user = this.testUserId || this.sdk.channelInfo.facts.uuid;
    this.cacheItems.push({ typeid: `${server}-${type}`, updata: [formatFullTime(), user, '', ...fields] });
    this.cacheItems = this.cacheItems.slice(-MAX_CACHE);
    this.saveRecord();
    if (isTime || this.cacheItems.length >= MAX_BATCH) this.tryUploadToServer();
  }

  /** One batch at a time, the oldest rows first. What the server does not take goes again with a later one. */
  private tryUploadToServer() {
    const { s_sdk_megadata_url, s_sdk_megadata_test_url } = CVConfig.getConfig();
    const url = this.testUserId ? s_sdk_megadata_test_url : s_sdk_megadata_url;
    const batch = this.cacheItems.slice(0, MAX_BATCH);
    if (this.isUploading || !url || batch.length === 0) return;
    this.isUploading = true;
    httpPost(url, `updata=${JSON.stringify(batch)}`, {
      success: () => {
        this.isUploading = false;
        this.cacheItems = this.cacheItems.filter((row) => !batch.includes(row));
        this.saveRecord();
      },
      fail: (reason) => {
        this.isUploading = false;
        CVSDK.console.warn('CVStatisManager.tryUploadToServer', reason);
      },
    });
  }
}
