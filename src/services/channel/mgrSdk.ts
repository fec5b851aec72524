import type { OtherGame } from '../../contracts/messages';
import type { ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { mergeCop } from '../../data/constants/mergeCop';
import { BaseFacade } from '../../data/models/BaseFacade';
import { db } from '../../data/tables/db';
import { native } from '../../platform';
import { SDKBridge } from '../../sdk/bridge/SDKBridge';
import { SAVED } from '../saved';
import type { ChannelInfo } from './answers';
import { type Answers, answersFor } from './answers';
import { copValue } from './copValue';

/** Gets the channel's text when it was not paid. */
type Paid = (success: boolean, text: string) => void;

/** Many channels never tell about a share. Who was away for longer than this has shared. */
const SHARE_SECONDS = 4;

const RECORD_SECONDS = 120;

const send = (command: string, data?: object) => SDKBridge.sendToSdk(command, data);
/** For developers' tests, whose channel does not know such requests. */
const SIMULATED_ANSWER_SECONDS = 0.5;

/**
 * The game's side of the channel. At the start it learns what the channel can do, and the online parameters; later it
 * asks for things, and the answers go to everyone as messages.
 */
export class mgrSdk extends _mgrBase {
  /** The channel has told what it can do. */
  static isChnResult = false;
  /** The online parameters as they came. */
  static COP_INFO = '';
  /** Name of the channel, in small letters. */
  static h5_channel = '';
  static uuid = '0';
  static channelUserId = '';
  static copChannelId = '';
  static appIdOrPkgName = '';
  static packageVersion = '0';
  static cvsdkVersion = '0';
  static findmeImageUrl = '';
  /** What can be bought for money, by billing code. */
  static payInfo: Readonly<Record<string, unknown>> = {};
  static baseChannelInfo: ChannelInfo | undefined;

  /** 1 follows, 2 does not. */
  static followState = 1;
  static feedSubscribeStatus = 0;
  /** The channel offers the shortcut by itself. */
  static isInstallShortcutHasPrompt = false;

  private static answers: Answers = {};
  /** What waits for the data models. */
  private static held: Done[] = [];
  private static payments: { readonly payId: string; readonly paid: Paid }[] = [];
  /** The player may be on his way with it. */
  private static sharing: { readonly userData: unknown; readonly time: number } | null = null;

  static override onload() {
    Logger.log('mgrSdk.onload', _G.SDK_VERSION);
    this.answers = answersFor(this);
    for (const [command, handle] of Object.entries(this.answers)) {
      SDKBridge.registerCmd(command, (data) => handle(data as Parameters<typeof handle>[0]));
    }
    this.registerMsg({
      SYS_SHOW: () => this.tryGetShareAward(),
      BASE_MGR_LOADED: () => {
        for (const call of this.held.splice(0)) call();
      },
    });
    if (native) native.onBackKey = () => this.exitGame();
    send('/c/getBaseChannelInfo');
  }

  /** Tells which patches the game has. The answer is the channel's result, without which the game does not start. */
  static setVersion() {
    const { VERSION = '', P_ID = '', APP = '', CHANNEL = '' } = registry.UpdaterScript.VERSION_DATA ?? {};
    const version = { patchGameVersion: VERSION, patchPid: P_ID, patchApp: APP, patchChannel: CHANNEL };
    Logger.log('mgrSdk.setVersionData', version);
    send('/c/setVersion', version);
  }

  /** Online parameters have come, at the start or at any time later. */
  static hotfixCop_V6(text: string) {
    this.COP_INFO = text;
    let parameters: Record<string, unknown>;
    try {
      parameters = JSON.parse(text) ?? {};
    } catch (error) {
      Logger.error(`hot fix cop [${text}] error:`, error);
      return;
    }
    mergeCop(parameters);
    registry.mgrAdv.hotfixCop();
    _G.sendMsg('SDK_COP_CHANGED', parameters);
    Logger.log('mgrSdk.hotfixCop_V6');
  }

  /** Undefined until it has come. */
  static getBaseChannelInfo() {
    return this.baseChannelInfo;
  }
  /** A switch inside a list of online parameters; 0 when there is none. */
  static getSubCop(name: string) {
    const row = db.get_sub_cop_map()[name];
    return (row && copValue(row.copKey, row.idx)) ?? 0;
  }

  /** At once, or as soon as the data models are there. */
  static whenModelsAreLoaded(call: Done) {
    if (BaseFacade.isLoaded) call();
    else this.held.push(call);
  }
  /** Adds it now, or as soon as the bag is there. */
  static tryAddItem(itemId: ItemId, count: number, reason?: number) {
    this.whenModelsAreLoaded(() => _G.sendMsg('ITEM_ADD', { itemId, count, reason }));
  }

  // Payment and gift codes.

  /** `paid` is called at most once, and never when the channel stays silent. */
  static openPay(payCode: string, payId: string, paid: Paid, reason?: number) {
    this.payments.push({ payId, paid });
    send('/c/openPay', { payId: payCode, userData: JSON.stringify({ payId, reason }) });
  }
  /** The channel may answer late, or twice: each answer ends one payment for these goods, the latest first. */
  static finishPayment(payId: unknown, success: boolean, text: string) {
    const index = this.payments.findLastIndex((payment) => payment.payId === payId);
    if (index < 0) Logger.warn('mgrSdk.finishPayment: nobody waits for the payment of', payId);
    else this.payments.splice(index, 1)[0]!.paid(success, text);
  }

  static sendCDK(code: string) {
    Logger.log('请求验证码:', code);
    if (code) send('/c/useCdkey', { userId: this.uuid, cdkStr: code, channelId: '0' });
    else _G.sendMsg('UI_SHOW_TIP', '请输入兑换码!');
  }

  // Sharing and recording.

  static share(userData: unknown = 'none') {
    const { time } = Timer;
    this.sharing = { userData, time };
    const note = JSON.stringify({ userData, time });
    send('/c/openShare', { title: '', content: '', imagePath: '', url: '', userData: note });
  }
  /** The share succeeds when the channel says so, or when the player was away for long enough. */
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

  static recordGameVideo(action: 'start' | 'pause' | 'resume' | 'stop') {
    send('/c/recorderGameVideo', { action, isRecordVoice: true, durationTime: RECORD_SECONDS });
  }
  /** Only a finished recording. */
  static shareVideo(userData = '', videoTag = '') {
    const { mgrVideoRecorder } = registry;
    if (mgrVideoRecorder.recordStatus !== 3) return;
    if (mgrVideoRecorder.canShare()) {
      send('/c/shareGameVideo', { userData, videoTag });
    } else {
      _G.sendMsg('UI_SHOW_TIP', '视频分享失败');
      Logger.log('录屏时长不够!');
    }
  }
  static getRankData(dataNum: number, rankName: string, order: number, rankType: number, videoTag = '') {
    send('/c/getRankData', { dataNum, rankName, order, rankType, videoTag });
  }
  static jumpToVideoView(videoId: string, userData: unknown = '') {
    Logger.log('jumpToVideoView:', videoId);
    send('/c/jumpToVideoView', { videoId, userData });
  }

  // The player's ties to the channel.

  static openReview() {
    send('/c/openInviteComment');
  }
  static openUrlApk() {
    send('/c/openUrl', { url: db.cop.open_url_reward_url });
  }
  static sendAdvancedSetting() {
    send('/c/openAdvancedSetting');
  }
  static followOfficialAccount(type = 1) {
    send('/c/followOfficialAccount', { type });
  }
  static getFollowOfficialAccountState(type = 1) {
    send('/c/getFollowOfficialAccountState', { type });
  }
  static addSubscribe(templateIds: unknown, isNotFromClick = false) {
    send('/c/addSubscribe', { userData: '', templateIds, isNotFromClick });
  }
  static requestChannelFeedSubscribe(scene: unknown, userData?: unknown) {
    this.ask('/c/requestChannelFeedSubscribe', { scene, userData }, {});
  }
  static checkChannelFeedSubscribeStatus(scene: unknown, userData?: unknown) {
    this.ask('/c/checkChannelFeedSubscribeStatus', { scene, userData }, { status: this.feedSubscribeStatus });
  }
  static reportChannelFeedSceneLoaded(userData?: unknown) {
    send('/c/reportChannelFeedSceneLoaded', { userData });
  }
  static navigateLaunchRewardScene() {
    send('/c/navigateLaunchRewardScene');
  }
  static addGameToMyFavorite(typeId = 0, content = '一键添加到我的小程序', userData: unknown = '') {
    send('/c/addGameToMyFavorite', { typeId, content, userData });
  }
  static hasAddGameToMyFavorite() {
    return FileRecord.getData(SAVED.RecordAddGame);
  }
  static installShortcut(userData: unknown = '') {
    send('/c/installShortcut', { userData });
  }
  static get isInstallShortcut() {
    return FileRecord.getData(SAVED.RecordShortcut);
  }
  static getShortcutState(userData: unknown = '') {
    send('/c/getShortcutState', { userData });
  }

  // Other games.

  static openCvMoreGame() {
    send('/c/openCvMoreGame');
  }
  static openMoreWonderful() {
    send('/c/jumpLeisureSubject');
  }
  static opentChannelMoreGameBox() {
    send('/c/openChannelMoreGameBox');
  }
  static showChannelMoreGame(type: number | string, left?: number, top?: number) {
    const style = left === undefined || top === undefined ? undefined : { left, top };
    send('/c/showChannelMoreGame', { type, style });
  }
  /** Asks for games to show. */
  static openJump(type: 'list' | 'single' | 'reward', count = 0) {
    send('/c/openJump', { gameIndex: 0, type, count });
  }
  static jumpOtherGame(gameIndex: OtherGame['index'], type: string, userData: unknown = '') {
    Logger.log('jumpOtherGame:', gameIndex, type);
    send('/c/jumpOtherGame', { gameIndex, type, userData });
  }
  static openCrossRecommend(left: number, top: number, typeId = 0) {
    send('/c/openRecommendation', { typeId, style: { left, top } });
  }
  static closeCrossRecommend() {
    send('/c/closeRecommendation');
  }
  /** A grid of ads, in stage units from the lower left corner. */
  static openGrid(x: number, y: number, userData: unknown, type = 'single', width?: number, height?: number) {
    Logger.log('mgrSdk.openGrid', x, y, type);
    send('/c/openGridAd', { userData: { userData }, style: { x, y, width, height }, type });
  }
  static closeGridAd(type = 'single') {
    send('/c/closeGridAd', { userData: {}, type });
  }

  /** Some channels ask the player themselves whether he wants to leave. */
  static exitGame() {
    if (db.cop.isThirdExit) send('/c/exitGame');
    else _G.sendMsg('SDK_EXIT_GAME');
  }
  /** Developers: ends the tutorial. */
  static onJumpNewGuide() {
    this.answers['/c/jumpNewGuide']?.({ code: 1 });
  }

  private static ask(command: string, data: object | undefined, simulated: object) {
    if (!_G.H5_TEST) return send(command, data);
    Timer.callLater(SIMULATED_ANSWER_SECONDS, () => this.answers[`${command}Result`]?.({ code: 1, ...simulated }));
  }
}

registry.mgrSdk = mgrSdk;
declare module '../../core/registry' {
  interface Registry {
    mgrSdk: typeof mgrSdk;
  }
}
