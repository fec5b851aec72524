/** What the game does with each answer of the channel. Most answers are sent to everybody as messages. */
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ChannelAnswer, Messages } from '../../contracts/messages';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { safeParseInt } from '../../core/tools/texts';
import { db } from '../../data/tables/db';
import { SDKBridge } from '../../sdk/bridge/SDKBridge';
import type { ReplyName } from '../../sdk/bus/commands';
import { CURRENCY } from '../../tables/items';
import { SAVED } from '../saved';
import { type ChannelResult, takeChannelResult } from './channelResult';
import { ACCOUNT, ANSWER_CODE, FEED_STATUS, FOLLOW_STATE, isEmpty, isSuccess, SHORTCUT_POSSIBLE } from './codes';
import { takeGiftCodeAnswer } from './giftCodes';
import type { mgrSdk } from './mgrSdk';
import { type Order, Payments } from './Payments';
import { readNote } from './readNote';
import { toggleGuides } from './toggleGuides';

/** What the channel says about the game. */
export interface ChannelInfo {
  gameName: string;
  gameLanguage: string;
  channelName: string;
  appName: string;
  isShowLicenceInfo: boolean;
  licenceInfo: string;
  isShowAgeLevelInfo: boolean;
  ageLevelInfo: string;
}

/** Each answer has some of these fields. */
export interface Answer extends ChannelAnswer {
  /** The user data comes back unchanged from the request. */
  readonly userData?: unknown;
  /**
   * Shared by several answers: the account answers compare it as a number with `ACCOUNT.main`,
   * while the list of other games passes it on as it came.
   */
  readonly type?: number | string;
  /**
   * Its meaning depends on the answer. The shortcut answer compares it with `SHORTCUT_POSSIBLE`,
   * and the account answer stores it as the follow state, so 1 means "can be added" in one and
   * "following" in the other.
   */
  readonly state?: number;
  readonly status?: number;
  readonly bHasPrompt?: boolean;
  /** How often the player has shared. */
  readonly result?: number;
  /**
   * Pairs of item and count, either of which may come as text. The handler below reads the count
   * of the first pair and no more.
   */
  readonly rewards?: readonly (readonly [item: number | string, count: number | string])[];
  readonly advId?: string;
  readonly lifeCycle?: string;
  readonly bTest?: boolean;
  readonly copInfo?: string;
}
export type Answers = Readonly<Partial<Record<ReplyName, (answer: Answer) => void>>>;

/**
 * Fills the gaps of a partial answer, so that readers of `sdk.baseChannelInfo` find text or false
 * in fields that the channel left out.
 */
const UNKNOWN_CHANNEL: ChannelInfo = {
  gameName: '',
  gameLanguage: '',
  channelName: '',
  appName: '',
  isShowLicenceInfo: false,
  licenceInfo: '',
  isShowAgeLevelInfo: false,
  ageLevelInfo: '',
};

/** The channel may grant each player these diamonds once. */
const BONUS = { count: 40, reason: ITEM_REASON.channelBonus };
/** The player gets these coins for a visit to the channel's own list of games. */
const MORE_GAMES_COINS = 600;

/** The code of the recorder's answer says which action has succeeded. The code 0 means that one has failed. */
const RECORDER_ACTIONS = ['', 'start', 'pause', 'resume', 'stop'] as const;

const tell = _G.sendMsg;
/**
 * Looks up `mgrAlert` at each call instead of once here, so this module can be loaded before the
 * alert manager is registered.
 */
const tip = (text: string) => registry.mgrAlert.alertText(text);
const ignore = () => {};

/**
 * Merges the groups into one table whose handlers all work on the given `sdk`. If two groups had
 * the same key, the later one would silently win, so each answer belongs in a single group.
 */
export function answersFor(sdk: typeof mgrSdk): Answers {
  return {
    ...aboutChannel(sdk),
    ...aboutPayment(sdk),
    ...aboutSharing(sdk),
    ...aboutOtherGames(sdk),
    ...aboutPlayer(sdk),
    ...aboutGame(sdk),
  };
}

const aboutChannel = (sdk: typeof mgrSdk): Answers => ({
  '/c/channelInfoResult': (answer) => {
    // An empty answer must stop here. `takeChannelResult` turns missing flags into "off" and marks
    // the result as received, so it would switch off whatever the channel supports.
    if (!isEmpty(answer)) takeChannelResult(sdk, answer as unknown as ChannelResult);
  },
  '/c/copInfoResult': ({ copInfo = '' }) => sdk.hotfixCop_V6(copInfo),
  '/c/getBaseChannelInfoResult': (answer) => {
    if (isEmpty(answer)) return;
    sdk.baseChannelInfo = { ...UNKNOWN_CHANNEL, ...(answer as Partial<ChannelInfo>) };
    // Listeners get the answer as it came, without the defaults that `baseChannelInfo` has.
    tell('GET_BASE_CHANGE_RESULT', { baseChange: answer });
  },
});

const aboutPayment = (sdk: typeof mgrSdk): Answers => ({
  '/c/payResult': (answer) => {
    Logger.log('onPayResult', answer.code);
    const order = readNote(answer.userData) as unknown as Order;
    const isPaid = isSuccess(answer);
    const isCancelled = Number(answer.code) === ANSWER_CODE.cancelled;
    // Payments of this run come first, since their `paid` callback is still in memory. A repeated
    // answer no longer finds it and goes on to `endEarlier`, which finds no saved payment either
    // and gives nothing.
    if (Payments.end(order, isPaid, answer.msg ?? '', isCancelled)) return;
    // The saved record is needed here, hence the wait. A failed payment is also removed from the
    // record, but `endEarlier` then returns false and no message brings the goods.
    sdk.whenModelsAreLoaded(() => Payments.endEarlier(order, isPaid) && tell('SDK_PRE_PAY', order.payId));
  },
  // These goods were paid for in an earlier run, which ended before they were given.
  '/c/prePayResult': (answer) => {
    if (!isSuccess(answer)) return;
    const order = readNote(answer.userData) as unknown as Order;
    // The id may come back as a number, but orders are compared with `===`, so 7 must become "7"
    // to match a saved payment. A missing id becomes empty text and ends the handler below.
    const payId = String(order.payId ?? '');
    Logger.log('onBeforePayResult payId: ', payId);
    if (!payId) return;
    // Goods that only a later version sells wait for that version.
    sdk.whenModelsAreLoaded(
      () => db.get_pay_db(payId) && Payments.recover({ ...order, payId }) && tell('SDK_PRE_PAY', payId),
    );
    Logger.log('已恢复购买payId:', payId);
  },
  '/c/useCdkey': takeGiftCodeAnswer,
  '/c/extraBonus': (answer) => {
    if (!isSuccess(answer)) return;
    sdk.whenModelsAreLoaded(() => {
      // Checked inside the callback, not before it. If two answers arrive while the models are
      // loading, both callbacks run later, and the second must see the flag that the first has
      // set.
      if (FileRecord.getData(SAVED.extraBonusReward)) return;
      FileRecord.setData(SAVED.extraBonusReward, true);
      sdk.tryAddItem(CURRENCY.diamond, BONUS.count, BONUS.reason);
    });
  },
});

const aboutSharing = (sdk: typeof mgrSdk): Answers => ({
  '/c/shareResult': (answer) => {
    if (isSuccess(answer)) return sdk.tryGetShareAward(true);
    sdk.forgetShare();
    // The note wraps the data that the caller of the share gave, so the inner `userData` is what
    // listeners receive.
    tell('SDK_SHARE_FAIL', readNote(answer.userData).userData);
  },
  '/c/appShareResult': ignore,
  '/c/queryShareResult': (answer) => {
    if (isSuccess(answer)) tell('SDK_QUERY_SHARE_RESULT', { count: answer.result ?? 0 });
    else Logger.warn(answer.msg);
  },
  '/c/recorderGameVideoResult': ({ code, msg = '' }) => {
    // Code 2 or "2" gives "pause", and 0 gives the empty text of a failure. A missing or unknown
    // code, such as 7, gives undefined and is dropped.
    const action = RECORDER_ACTIONS[Number(code)];
    // Compares with undefined because the empty text is falsy too, and a failure still has to be
    // reported.
    if (action !== undefined) tell('RECORD_GAME_VIDEO_RESULT', { bSuccessful: action !== '', action, msg });
  },
  '/c/shareGameVideoResult': (answer) => {
    const bSuccessful = isSuccess(answer);
    // Two messages go out for one answer: this one has only the outcome in its name, the next one
    // also carries the text and the user data.
    tell(bSuccessful ? 'SDK_VIDEO_SHARE_SUC' : 'SDK_VIDEO_SHARE_FAIL');
    tell('SHARE_VIDEO_RESULT', { msg: answer.msg ?? '', userData: answer.userData, bSuccessful });
  },
  '/c/getRankDataResult': (answer) => {
    if (!isSuccess(answer)) return Logger.warn('排行榜数据获取失败');
    tell('SDK_GET_RANK_DATA_RESULT', answer as unknown as Messages['SDK_GET_RANK_DATA_RESULT']);
    Logger.log('排行榜数据获取成功');
  },
  '/c/jumpToVideoViewResult': (answer) => {
    if (isSuccess(answer)) tell('SDK_JUMP_TO_VIDEO_VIEW_SUC', answer.userData);
    else Logger.log(answer.msg);
  },
});

const aboutOtherGames = (sdk: typeof mgrSdk): Answers => ({
  '/c/openJumpResult': (answer) => {
    if (!isSuccess(answer)) return Logger.warn('互推列表获取失败：', answer.type, answer.msg);
    const { jumpInfo, type } = answer as unknown as Messages['SDK_OPEN_JUMP_RESULT'];
    // A successful answer may lack the list. Listeners then get an empty one.
    tell('SDK_OPEN_JUMP_RESULT', { jumpInfo: jumpInfo ?? [], type });
  },
  '/c/jumpOtherGameResult': (answer) => {
    if (isSuccess(answer)) tell('SDK_JUMP_GAME_SUC', answer.userData);
    else Logger.log(answer.msg);
  },
  '/c/jumpOtherGameRewardResult': (answer) => {
    if (!isSuccess(answer)) return Logger.warn('onJumpOtherGameRewardResult no reward:', answer.msg);
    const reward = answer.rewards?.[0];
    // Only the count is used and the item is ignored: a first pair of [5, "30"] gives 30 diamonds.
    // A count that cannot be read gives 0.
    if (reward) sdk.tryAddItem(CURRENCY.diamond, safeParseInt(reward[1], 0), ITEM_REASON.otherGameVisited);
    // Sent for each successful answer, even if it had no reward.
    tell('SDK_JUMP_GAME_REWARD', answer.userData);
  },
  '/c/onChannelMoreGameRewardResult': (answer) => {
    if (isSuccess(answer)) sdk.tryAddItem(CURRENCY.coin, MORE_GAMES_COINS);
  },
});

const aboutPlayer = (sdk: typeof mgrSdk): Answers => ({
  '/c/userIsLoginResult': (answer) => {
    sdk.isUserLogin = isSuccess(answer);
    tell('SDK_LOGIN_STATE', sdk.isUserLogin);
  },
  '/c/userLoginResult': (answer) => {
    // A failed login also overwrites an earlier true.
    sdk.isUserLogin = isSuccess(answer);
    tell('SDK_LOGIN_RESULT', sdk.isUserLogin);
  },
  '/c/getUserDataResult': ignore,
  '/c/getClipboardDataResult': ignore,
  // Only the success code brings the gifts; every other code counts as a failure.
  '/c/openUrlResult': (answer) =>
    tell('OPEN_URL_APK_REWARD', isSuccess(answer) ? ANSWER_CODE.success : ANSWER_CODE.failure),
  '/c/addSubscribeResult': (answer) => {
    // The spelling of `successTempleteIds` is that of the answer and of the message, so it cannot
    // be corrected in this place alone.
    const { successTempleteIds, msg = '' } = answer;
    if (isSuccess(answer)) return tell('MSG_ON_ADD_SUBSCRIBE_RESULT', { successTempleteIds, msg });
    tip('订阅失败');
    Logger.error('订阅失败', msg);
  },
  '/c/addGameToMyFavoriteResult': (answer) => {
    if (isSuccess(answer)) FileRecord.setData(SAVED.RecordAddGame, true);
  },
  '/c/installShortcutResult': (answer) => {
    if (!isSuccess(answer)) return Logger.warn(answer.msg);
    // Diamonds are given for this message, and two taps bring two answers.
    if (sdk.isInstallShortcut) return;
    // Saved before the message goes out, so that listeners already find the shortcut recorded.
    FileRecord.setData(SAVED.RecordShortcut, true);
    tell('SDK_INSTALL_SHORTCUT_SUC', answer.userData);
  },
  '/c/getShortcutStateResult': ({ state = 0, bHasPrompt = false, userData }) => {
    // Replaces the flag from the channel's result at the start. A missing state counts as 0, so
    // the shortcut is then not offered as possible.
    db.cop.isSupportInstallShortcut = Number(state) === SHORTCUT_POSSIBLE;
    sdk.isInstallShortcutHasPrompt = bHasPrompt;
    tell('SDK_GET_SHORTCUT_STATE_SUC', { state, bHasPrompt, userData });
  },
  '/c/followOfficialAccountResult': (answer) => {
    // Uses `||` rather than `??`, so that an empty message is replaced by the default text too.
    if (!isSuccess(answer)) return tip(answer.msg || '暂时无法跳转，请重试');
    // Only the main account has a gift.
    if (Number(answer.type) !== ACCOUNT.main) return;
    sdk.followState = FOLLOW_STATE.following;
    tell('SDK_FOLLOW_OFFICIAL_ACCOUNT_SUC', answer);
  },
  '/c/getFollowOfficialAccountStateResult': (answer) => {
    if (!isSuccess(answer) || Number(answer.type) !== ACCOUNT.main) return;
    sdk.followState = Number(answer.state);
    tell('SDK_GET_FOLLOW_OFFICIAL_ACCOUNT_STATE_SUC', answer);
  },
  '/c/launchRewardResult': () => tell('SDK_LAUNCH_REWARD_RESULT'),
  '/c/reportChannelFeedSceneLoadedResult': ignore,
  '/c/requestChannelFeedSubscribeResult': (answer) => {
    // A failure leaves the status as it was. The message below is sent in both cases, so listeners
    // have to look at the code themselves.
    if (isSuccess(answer)) sdk.feedSubscribeStatus = FEED_STATUS.subscribed;
    tell('SDK_REQUEST_CHANNEL_FEED_SUBSCRIBE_RESULT', answer);
  },
  '/c/checkChannelFeedSubscribeStatusResult': (answer) => {
    if (!isSuccess(answer)) return;
    sdk.feedSubscribeStatus = Number(answer.status ?? FEED_STATUS.notSubscribed);
    tell('CHECK_CHANNEL_FEED_SUBSCRIBE_STATUS_SUC', answer);
  },
});

const aboutGame = (sdk: typeof mgrSdk): Answers => ({
  '/c/exitGame': () => tell('SDK_EXIT_GAME'),
  '/c/lifeCycle': ({ lifeCycle }) => {
    // Other life cycle events are ignored.
    if (lifeCycle === 'onBackPressed') sdk.exitGame();
  },
  '/c/closeAdvResult': (answer) => {
    if (!isSuccess(answer)) return;
    Logger.log('关闭广告成功');
    tell('CLOSE_INST_ADV_REULST', { advId: answer.advId ?? '' });
  },
  '/c/changePatchInfo': ({ bTest }) => {
    if (bTest) registry.UpdaterScript.changeToTestPatchInfo();
    else registry.UpdaterScript.changeToNormalPatchInfo();
    tip(bTest ? '切换到测试补丁' : '切换到正式补丁');
    // Here the game answers the channel: this reports that the request to change the patch was
    // handled.
    SDKBridge.sendToSdk('/c/changePatchInfoResult', { code: ANSWER_CODE.success });
  },
  '/c/jumpNewGuide': () => {
    // The hub is already loading.
    if (mgrPanel.findViewByName('PanelGameLoading1')) return;
    tip('收到跳过引导消息');
    toggleGuides();
    tip('跳过引导成功');
  },
});
