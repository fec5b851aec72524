import type { OtherGame } from '../../contracts/messages';
import type { ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { callAll } from '../../core/guarded';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { safeParseBool } from '../../core/tools/texts';
import { mergeCop } from '../../data/constants/mergeCop';
import { BaseFacade } from '../../data/models/BaseFacade';
import { db } from '../../data/tables/db';
import { native } from '../../platform';
import { SDKBridge } from '../../sdk/bridge/SDKBridge';
import type { ReplyName, RequestName } from '../../sdk/bus/commands';
import { SAVED } from '../saved';
import { type Answer, type Answers, answersFor, type ChannelInfo } from './answers';
import { ChannelRequests, send } from './ChannelRequests';
import { ANSWER_CODE, FEED_STATUS, FOLLOW_STATE, RECORD_STATUS } from './codes';
import { copValue } from './copValue';
import { askForGiftCode } from './giftCodes';
import { type Paid, Payments } from './Payments';

/** Many channels never report a share. If the player was away for longer than this, the share counts. */
const SHARE_SECONDS = 4;

/** In test builds some requests answer themselves after this time. */
const SIMULATED_ANSWER_SECONDS = 0.5;

/**
 * The game's side of the channel. At the start it learns what the channel can do, and the online parameters. Later it
 * sends requests, and the answers go to everybody as messages.
 */
export class mgrSdk extends ChannelRequests {
  /** Developers set this while they try things out; the start then warns that it is on. */
  static DEBUG_MODE = false;
  /** Whether the channel has said what it can do. */
  static isChnResult = false;
  /** The JSON text of the latest online parameters. */
  static COP_INFO = '';
  /** Whether the online parameter `i_preload_res` asks to load the files of a first game before it starts. */
  static b_pre_load_res = false;
  /** The name of the channel, in lower case. */
  static h5_channel = '';
  static uuid = '0';
  static channelUserId = '';
  static copChannelId = '';
  static appIdOrPkgName = '';
  static packageVersion = '0';
  static cvsdkVersion = '0';
  /** The address of the game's icon in the channel's app, or ''. */
  static findmeImageUrl = '';
  /** The feed from which the game was launched. */
  static channelFeedGameChannel: unknown;
  /** The goods that are sold for money, by billing code. */
  static payInfo: Readonly<Record<string, unknown>> = {};
  /** For testers: the other games that the channel reported at the start. Screens use `openJump` instead. */
  static _testJumpInfo: readonly OtherGame[] = [];
  /** The game's patches, as reported to the channel. */
  static versionData: Readonly<Record<string, unknown>> | undefined;
  static baseChannelInfo: ChannelInfo | undefined;

  static followState: number = FOLLOW_STATE.following;
  static feedSubscribeStatus: number = FEED_STATUS.notSubscribed;
  static isUserLogin = false;
  /** No channel changes this. @public For screens that list other games. */
  static readonly isSupportJumpList = false;
  /** No channel changes this. @public For channels that have their own switch for the music. */
  static readonly isMusicEnable = false;
  /** Whether the channel offers the shortcut itself. */
  static isInstallShortcutHasPrompt = false;

  private static answers: Answers = {};
  /** These calls wait for the data models. */
  private static held: Done[] = [];
  /** The share for which the player may have left the game. */
  private static sharing: { readonly userData: unknown; readonly time: number } | null = null;

  static override onload() {
    Logger.log('mgrSdk.onload', _G.SDK_VERSION);
    if (this.DEBUG_MODE) Logger.error('SDK debug开启，如果了解请忽略。');
    this.answers = answersFor(this);
    for (const [command, handle] of Object.entries(this.answers)) {
      SDKBridge.registerCmd(command as ReplyName, (data) => handle(data as Answer));
    }
    this.registerMsg({
      SYS_SHOW: () => this.tryGetShareAward(),
      BASE_MGR_LOADED: () => callAll('mgrSdk.held', this.held.splice(0)),
    });
    if (native) native.onBackKey = () => this.exitGame();
    send('/c/getBaseChannelInfo');
  }

  /** Reports which patches the game has. The answer is the channel's result, without which the game does not start. */
  static setVersion() {
    this.setVersionData();
    send('/c/setVersion', this.versionData);
  }
  static setVersionData() {
    const { VERSION = '', P_ID = '', APP = '', CHANNEL = '' } = registry.UpdaterScript.VERSION_DATA ?? {};
    this.versionData = { patchGameVersion: VERSION, patchPid: P_ID, patchApp: APP, patchChannel: CHANNEL };
    Logger.log('mgrSdk.setVersionData', this.versionData);
  }

  /** Applies online parameters. They come at the start, and may come again at any time. */
  static hotfixCop_V6(text: string) {
    this.COP_INFO = text;
    let parameters: Record<string, unknown>;
    try {
      parameters = JSON.parse(text) ?? {};
    } catch (error) {
      Logger.error(`hot fix cop [${text}] error:`, error);
      return;
    }
    this.b_pre_load_res = safeParseBool(parameters.i_preload_res);
    mergeCop(parameters);
    registry.mgrAdv.hotfixCop();
    _G.sendMsg('SDK_COP_CHANGED', parameters);
    Logger.log('mgrSdk.hotfixCop_V6');
  }

  /** The result is undefined until the channel has answered. */
  static getBaseChannelInfo() {
    return this.baseChannelInfo;
  }
  /** Returns a switch from a list in the online parameters, or 0 if there is none. */
  static getSubCop(name: string) {
    const row = db.get_sub_cop_map()[name];
    return (row && copValue(row.copKey, row.idx)) ?? 0;
  }

  /** Runs the call at once, or as soon as the data models are ready. */
  static whenModelsAreLoaded(call: Done) {
    if (BaseFacade.isLoaded) call();
    else this.held.push(call);
  }
  /** Adds the item now, or as soon as the bag is ready. */
  static tryAddItem(itemId: ItemId, count: number, reason?: number) {
    this.whenModelsAreLoaded(() => _G.sendMsg('ITEM_ADD', { itemId, count, reason }));
  }

  // Payment and gift codes.

  /** `paid` runs at most once, and never if the channel does not answer. */
  static openPay(payCode: string, payId: string, paid: Paid, reason?: number) {
    const order = Payments.begin(payId, paid);
    send('/c/openPay', { payId: payCode, userData: JSON.stringify({ ...order, reason }) });
  }

  static sendCDK(code: string) {
    Logger.log('请求验证码:', code);
    askForGiftCode(code);
  }

  // Sharing and recording.

  static share(userData: unknown = 'none') {
    const { time } = Timer;
    this.sharing = { userData, time };
    const note = JSON.stringify({ userData, time });
    send('/c/openShare', { title: '', content: '', imagePath: '', url: '', userData: note });
  }
  /** The share succeeds if the channel says so, or if the player was away for long enough. */
  static tryGetShareAward(isConfirmed = false) {
    const share = this.sharing;
    if (!share || (!isConfirmed && Timer.time - share.time <= SHARE_SECONDS)) return;
    this.sharing = null;
    _G.sendMsg('SDK_SHARE_SUC', share.userData);
  }
  static forgetShare() {
    this.sharing = null;
  }
  static queryShare() {
    this.ask('/c/queryShare', undefined, { result: 1 });
  }

  /** Only a finished recording can be shared. */
  static shareVideo(userData = '', videoTag = '') {
    const { mgrVideoRecorder } = registry;
    if (mgrVideoRecorder.recordStatus !== RECORD_STATUS.RECORD_FINISH) return;
    if (mgrVideoRecorder.canShare()) {
      send('/c/shareGameVideo', { userData, videoTag });
    } else {
      registry.mgrAlert.alertText('视频分享失败');
      Logger.log('录屏时长不够!');
    }
  }

  // What connects the player with the channel.

  static requestChannelFeedSubscribe(scene: number, userData?: unknown) {
    this.ask('/c/requestChannelFeedSubscribe', { scene, userData }, {});
  }
  static checkChannelFeedSubscribeStatus(scene: number, userData?: unknown) {
    this.ask('/c/checkChannelFeedSubscribeStatus', { scene, userData }, { status: this.feedSubscribeStatus });
  }
  /** @public For a gift to players who add the game to their list. */
  static hasAddGameToMyFavorite() {
    return FileRecord.getData(SAVED.RecordAddGame);
  }
  static get isInstallShortcut() {
    return FileRecord.getData(SAVED.RecordShortcut);
  }

  // The game itself.

  /** Some channels themselves ask the player whether she wants to leave. */
  static exitGame() {
    if (db.cop.isThirdExit) send('/c/exitGame');
    else _G.sendMsg('SDK_EXIT_GAME');
  }
  /** Lets developers end the tutorial. */
  static onJumpNewGuide() {
    this.answers['/c/jumpNewGuide']?.({ code: ANSWER_CODE.success });
  }

  /** In test builds the request answers itself with the `simulated` fields. */
  private static ask(command: RequestName, data: object | undefined, simulated: object) {
    if (!_G.H5_TEST) return send(command, data);
    const answer = { code: ANSWER_CODE.success, ...simulated };
    Timer.callLater(SIMULATED_ANSWER_SECONDS, () => this.answers[`${command}Result` as ReplyName]?.(answer));
  }
}

registry.mgrSdk = mgrSdk;
declare module '../../core/registry' {
  interface Registry {
    mgrSdk: typeof mgrSdk;
  }
}
