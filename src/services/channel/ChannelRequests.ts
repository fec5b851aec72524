import type { OtherGame } from '../../contracts/messages';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { db } from '../../data/tables/db';
import { SDKBridge } from '../../sdk/bridge/SDKBridge';
import type { RequestName } from '../../sdk/bus/commands';
import { ACCOUNT } from './codes';

/** The longest recording that the channel is asked for. */
const RECORD_SECONDS = 120;
/** The user data of requests about the channel's game icons. */
const EMPTY_NOTE = '{}';

export const send = (command: RequestName, data?: object) => SDKBridge.sendToSdk(command, data);

/**
 * The half of `mgrSdk` that only passes requests on to the channel. The answers are sent to everybody as messages; a
 * channel that does not know a request does not answer.
 */
export class ChannelRequests extends _mgrBase {
  // The player's account.

  /** @public For channels with accounts. */
  static checkLoginState() {
    send('/c/userIsLogin');
  }
  /** @public For channels with accounts. */
  static login(userData: unknown = '') {
    send('/c/userLogin', { userData });
  }
  /** @public For channels with their own copy of the player's data. */
  static saveUserData(userData: string) {
    send('/c/saveUserData', { userData });
  }
  /** @public For channels with their own copy of the player's data. */
  static getUserData() {
    send('/c/getUserData');
  }

  // The device, and the channel's own pages.

  /** @public For a text that the player may take along. */
  static setClipboardData(clipboardData: string, userData: unknown = '') {
    send('/c/setClipboardData', { clipboardData, userData });
  }
  /** @public For a text that the player brings along. */
  static getClipboardData(userData: unknown = '') {
    send('/c/getClipboardData', { userData });
  }
  /** @public For a customer service with a telephone. */
  static callPhone(phoneNum: string) {
    send('/c/callPhone', { phoneNum });
  }
  static openWebView(url: string) {
    send('/c/cvWebView', { url });
  }
  /** Whether the online parameters contain the address of a page with news. */
  static get isUrlNotice() {
    return db.cop.url_notice !== '';
  }
  /** @public For notices that are web pages. */
  static openUrlNotice() {
    if (this.isUrlNotice) this.openWebView(db.cop.url_notice);
  }
  static sendAdvancedSetting() {
    send('/c/openAdvancedSetting');
  }
  /** Opens the channel's page of bonus points. @public For channels that have such points. */
  static openJf() {
    send('/c/openJf');
  }

  // Recordings and their ranking.

  static recordGameVideo(
    action: 'start' | 'pause' | 'resume' | 'stop',
    isRecordVoice = true,
    durationTime = RECORD_SECONDS,
  ) {
    send('/c/recorderGameVideo', { action, isRecordVoice, durationTime });
  }
  static getRankData(dataNum: number, rankName: string, order: number, rankType: number, videoTag = '') {
    send('/c/getRankData', { dataNum, rankName, order, rankType, videoTag });
  }
  static jumpToVideoView(videoId: string, userData: unknown = '') {
    Logger.log('jumpToVideoView:', videoId);
    send('/c/jumpToVideoView', { videoId, userData });
  }

  // What connects the player with the channel.

  static openReview() {
    send('/c/openInviteComment');
  }
  static openUrlApk() {
    send('/c/openUrl', { url: db.cop.open_url_reward_url });
  }
  static followOfficialAccount(type: number = ACCOUNT.main) {
    send('/c/followOfficialAccount', { type });
  }
  static getFollowOfficialAccountState(type: number = ACCOUNT.main) {
    send('/c/getFollowOfficialAccountState', { type });
  }
  static addSubscribe(templateIds: readonly number[], isNotFromClick = false) {
    send('/c/addSubscribe', { userData: '', templateIds, isNotFromClick });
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
  static installShortcut(userData: unknown = '') {
    send('/c/installShortcut', { userData });
  }
  static getShortcutState(userData: unknown = '') {
    send('/c/getShortcutState', { userData });
  }

  // Other games, shown by the game itself.

  /** Requests games to show. A count of 0 requests all. */
  static openJump(type: 'list' | 'single' | 'reward', count = 0) {
    send('/c/openJump', { gameIndex: 0, type, count });
  }
  static jumpOtherGame(gameIndex: OtherGame['index'], type: string, userData: unknown = '') {
    Logger.log('jumpOtherGame:', gameIndex, type);
    send('/c/jumpOtherGame', { gameIndex, type, userData });
  }

  // Other games and ads, drawn by the channel.

  /** @public For channels with their own list of games. */
  static openMoreGame() {
    send('/c/openMoreGame');
  }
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
  /** @public For a screen that needs the place of the channel's games. */
  static hideChannelMoreGame() {
    send('/c/hideChannelMoreGame');
  }
  /** `left` and `top` are pixels of the page. */
  static openCrossRecommend(left: number, top: number, typeId = 0) {
    send('/c/openRecommendation', { typeId, style: { left, top } });
  }
  static closeCrossRecommend() {
    send('/c/closeRecommendation');
  }
  /** `x` and `y` are shares of the screen, counted from its bottom left corner. */
  static openGrid(x: number, y: number, userData: unknown, type = 'single', width?: number, height?: number) {
    Logger.log('mgrSdk.openGrid', x, y, type);
    send('/c/openGridAd', { userData: { userData }, style: { x, y, width, height }, type });
  }
  static closeGridAd(type = 'single') {
    send('/c/closeGridAd', { userData: {}, type });
  }
  /** Requests one icon for each entry of `style`. @public For channels that draw icons over the game. */
  static createGameIcon(style: readonly object[]) {
    send('/c/createGameIcon', { style, count: style.length, userData: EMPTY_NOTE });
  }
  /** @public For channels that draw icons over the game. */
  static controlGameIcon(type: string) {
    send('/c/gameIconHandler', { type, userData: EMPTY_NOTE });
  }
  /**
   * Passes a message to the special ad module of one channel.
   * @public For the one channel that has a module for ads.
   */
  static sendToAdModule(type: string, dataMsg: unknown) {
    send('/c/mpsdkAdHandler', { type, dataMsg });
  }
}
