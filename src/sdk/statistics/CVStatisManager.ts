import { Timer } from '../../core/Timer';
import { formatFullTime } from '../../core/tools/dates';
import { Mathf } from '../../core/tools/Mathf';
import { DAY } from '../../core/tools/seconds';
import { safeParseInt } from '../../core/tools/texts';
import type { CVAdvItem } from '../ads/CVAdvItem';
import { PRIORITY, STATIS_TYPE } from '../CVConst';
import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { COMPRESSED_UUID_LENGTH, PLAIN_UUID_DIGITS } from '../tools/ids';
import { Preparation } from '../tools/Preparation';
import { ACTIONS, type ActionName } from './actions';
import { ChannelEvents } from './ChannelEvents';
import { EventCounters } from './EventCounters';
import { type Row, Uploader } from './Uploader';

type PayResult = 'requestPay' | 'success' | 'cancel' | 'failed';

type AdvResult =
  | 'totalAdvRequest'
  | 'branchAdvRequest'
  | 'loadAdvRequest'
  | 'loadAdvSuccess'
  | 'loadAdvFailed'
  | 'playStart'
  | 'playCompletion'
  | 'success'
  | 'clicked'
  | 'failed';

/** Visits of up to this many seconds do not count as playing time. */
const SHORTEST_VISIT = 5;
const LONGEST_VISIT = DAY;

/** The server stores this many characters of an ad's title. */
const TITLE_LENGTH = 6;

/** The id and the parameter of a point event have 16 bits each. */
const HIGHEST_POINT_VALUE = 65_535;
const POINT_EVENTS_IN_CATEGORY = 1000;

/** Turns events into rows for the statistics server. The server defines the order of each row's fields. */
export class CVStatisManager {
  readonly uploader: Uploader;
  readonly events: ChannelEvents;
  readonly counters = new EventCounters();
  /** A channel that learns about the device late can delay the row of the game's start with a flag here. */
  readonly preparation = new Preparation();

  private serverTypeId = '';
  private gameStartTime = '';
  private gameStartSource = '';
  private lastResumeTime = 0;

  constructor(private readonly sdk: CVSdkManager) {
    this.uploader = new Uploader(sdk);
    this.events = new ChannelEvents(sdk);
  }

  init() {
    this.serverTypeId = CVConfig.getConfig().s_sdk_megadata_server_type_id;
    this.uploader.init();
    const { bus } = this.sdk;
    bus.addListener('/sdk/onGameStart', PRIORITY.NONE, () => this.onCmdSdkOnGameStart());
    bus.addListener('/sdk/onGamePause', PRIORITY.NONE, () => this.onCmdSdkOnGamePause());
    bus.addListener('/sdk/onGameResume', PRIORITY.NONE, () => {
      this.lastResumeTime = Timer.elapsed;
    });
  }

  /** The channel reports here where the player came from. @public For the modules of channels. */
  setGameStartSourceMsg(source: string) {
    this.gameStartSource = source;
  }

  /** A request for payment has neither an id nor a price. */
  reportPay(result: PayResult, payId = '', cents = 0) {
    const price = result === 'requestPay' ? '' : (cents / 100).toFixed(2);
    const { channelName } = this.sdk.channelInfo;
    this.report(STATIS_TYPE.PAY_INFO, [...this.head, channelName, payId, price, result, ...this.versions]);
  }

  reportAdv(item: CVAdvItem, result: AdvResult, error = '') {
    this.report(STATIS_TYPE.ADV_INFO, this.advFields(item, result, error, ''));
  }

  /** Reports that an ad was requested from one of the channel's sources, which is noted in the item. */
  reportAdvBranchRequest(item: CVAdvItem, channelName: string, sdkAdvId: string) {
    item.statisChannelName = channelName;
    item.statisSdkAdvId = sdkAdvId;
    item.statisNativeAdTitle = '';
    this.reportAdv(item, 'branchAdvRequest');
  }

  /** Reports how many seconds an ad was visible. */
  reportAdvClose(item: CVAdvItem, seconds: number) {
    this.keep(STATIS_TYPE.ADV_INFO, this.advFields(item, 'hide', '', `${seconds}`));
  }

  /** "filed" is the server's spelling of a failure. */
  reportCopResult(result: 'success' | 'filed', error = '') {
    this.report(STATIS_TYPE.COP_REQUEST, [...this.head, 'coprequest', result, ...this.versions, error, '']);
  }

  /** Reports an event of the game. */
  reportUserActionEvent(action: ActionName, allValues: readonly string[]) {
    if (action !== 'itemBuy') this.counters.count(action, allValues);
    const { type, places } = ACTIONS[action];
    const values = [...allValues];
    const duration = action === 'levelComplete' ? values.splice(-1) : [];
    const first = Array.from({ length: places }, (_, place) => values[place] ?? '');
    const { copChannelId } = this.sdk.channelInfo.facts;
    const fields = [...this.head, ...first, ...duration, ...this.versions, copChannelId, ...values.slice(places)];
    // The SDK's own rows keep the server type id from the start. Online parameters may change the one of the game's
    // rows.
    this.report(type, fields, CVConfig.getConfig().s_sdk_megadata_server_type_id);
  }

  /** Reports an event of the first generation. Its name is the first value. */
  reportUserEvent(values: readonly string[]) {
    this.report(STATIS_TYPE.USER_EVENT, [...this.head, ...values, ...this.versions, this.sdk.channelInfo.channelName]);
  }

  /** Reports a short event of the first generation, if its category is open. */
  reportPointEvent(eventId: string | number, parameter: string | number) {
    const config = CVConfig.getConfig();
    const id = toPointValue(eventId);
    const category = Math.floor(id / POINT_EVENTS_IN_CATEGORY);
    if (!config.s_sdk_megadata_point_event_open_category_ids.split(';').includes(`${category}`)) return;
    const values = [`${id}`, `${toPointValue(parameter)}`];
    const user = shortenUserId(this.sdk.channelInfo._sdkUserId);
    this.report(STATIS_TYPE.POINT_EVENT, [user, config.s_sdk_cop_channel_id, ...values]);
    this.counters.count('pointEvent', values);
  }

  /**
   * Reports a visit to another game, if that game is tracked. The id of its icon starts with its index.
   * @public For the modules of channels.
   */
  reportJumpGame(values: readonly [string, string, string, string], targetIconId: string) {
    const config = CVConfig.getConfig();
    const [gameIndex = ''] = targetIconId.split('_');
    if (!config.s_sdk_jump_game_statis_game_indexes.split(';').includes(gameIndex)) return;
    this.publish({ typeid: config.s_sdk_megadata_server_jump_game_type_id, updata: [...values, targetIconId] });
  }

  private onCmdSdkOnGameStart() {
    this.gameStartTime = formatFullTime();
    this.lastResumeTime = Timer.elapsed;
    this.preparation.whenReady(CVConfig.getConfig().i_game_start_ready_timeout / 1000, (missing) => {
      if (missing.length > 0) CVSDK.console.log('CVStatisManager reports the start without', missing.join());
      this.reportGameStart();
      this.uploader.tryUploadToServer();
    });
  }

  private reportGameStart() {
    const config = CVConfig.getConfig();
    const { facts, device } = this.sdk.channelInfo;
    this.report(STATIS_TYPE.BASE_INFO, [
      this.gameStartTime,
      this.user,
      '',
      '',
      '',
      config.s_game_name,
      config.s_sdk_cop_game_id,
      facts.appName,
      config.s_sdk_cop_channel_id,
      config.s_sdk_cop_version,
      device.osVersionMessage,
      'gameStart',
      '',
      config.s_sdk_version,
      device.equipmentModel,
      this.gameStartSource,
      device.platformVersionMessage,
    ]);
  }

  private onCmdSdkOnGamePause() {
    const seconds = Timer.elapsed - this.lastResumeTime;
    if (seconds <= SHORTEST_VISIT || seconds > LONGEST_VISIT) return;
    this.lastResumeTime = Timer.elapsed;
    const played = `${Math.floor(seconds)}`;
    this.keep(STATIS_TYPE.ONLINE_TIME, [...this.head, this.gameStartTime, played, ...this.versions]);
    const eventId = CVConfig.getConfig().s_sdk_miniplay_user_play_game_time_event_id;
    this.sdk.bus.dispatch('/sdk/channelMegadataPost', [eventId, played]);
  }

  private get user() {
    return this.uploader.getTestUser() || this.sdk.channelInfo.facts.uuid;
  }

  /** Most rows start with these fields. */
  private get head() {
    return [formatFullTime(), this.user, ''];
  }

  private get versions() {
    const { s_sdk_cop_version, s_sdk_version } = CVConfig.getConfig();
    return [s_sdk_cop_version, s_sdk_version];
  }

  private advFields(item: CVAdvItem, result: string, error: string, seconds: string) {
    return [
      ...this.head,
      item.statisChannelName,
      item.showAdvType ?? '',
      result,
      error,
      ...this.versions,
      item.advGroupId,
      item.advId,
      item.tag,
      item.statisNativeAdTitle.slice(0, TITLE_LENGTH),
      item.statisSdkAdvId,
      seconds,
    ];
  }

  /**
   * These rows are kept even if their kind is closed. The page may be closing and might not get the server's response,
   * so they wait for the next batch, or for the next start.
   */
  private keep(type: string, updata: readonly string[]) {
    this.uploader.add({ typeid: `${this.serverTypeId}-${type}`, updata });
  }

  private report(type: string, updata: readonly string[], serverTypeId = this.serverTypeId) {
    const isClosed = CVConfig.getConfig().s_sdk_megadata_close_table_type_ids.split(';').includes(type);
    if (!isClosed) this.publish({ typeid: `${serverTypeId}-${type}`, updata });
  }

  /** A channel with its own statistics receives the row, even if those of the SDK are switched off. */
  private publish(row: Row) {
    this.sdk.bus.dispatch('/sdk/cvsdkMegadataUpload', { parameter: row });
    this.uploader.add(row);
  }
}

function toPointValue(value: string | number) {
  return Mathf.clamp(safeParseInt(value, 0), 0, HIGHEST_POINT_VALUE);
}

/**
 * Returns the last 20 characters of the random part of an id such as "1_RANDOM_0". An id in another format is not
 * shortened.
 */
function shortenUserId(userId: string) {
  const [, random = ''] = /\d+_(.*)_\d/.exec(userId) ?? [];
  return random.length === COMPRESSED_UUID_LENGTH ? random.slice(PLAIN_UUID_DIGITS) : userId;
}
