import { Mathf } from '../../core/tools/Mathf';
import { host, storage } from '../../platform';
import type { Commands, ReplyName, RequestName } from '../bus/commands';
import { PRIORITY } from '../CVConst';
import { CVResLogTracer } from '../checker/CVResLogTracer';
import { CVChannelModuleBase } from '../modules/CVChannelModuleBase';
import { showPrivacyDialog } from '../screen/privacyDialog';
import { CVConfig } from '../settings/CVConfig';
import { CVTimer } from '../tools/CVTimer';
import { answerAds } from './ads';
import { answerChannelMasks } from './channelMasks';
import { describeChannel } from './channelRecord';
import { answerCloudStorage } from './cloudStorage';
import { answerJumps } from './jumps';
import { DEMO_PARAMETERS } from './parameters';
import { answerPlainly } from './plainAnswers';
import { answerForPlayer } from './player';
import { answerRanks } from './ranks';
import { answerServices } from './services';

/** The debug mode sets who decides whether a step succeeds: the tester, chance, or nobody (it always succeeds). */
const DEBUG_MODE = { CONFIRM: 1, RANDOM: 2, PASS: 3 };

/** The demo receives requests before all other modules, except for these. */
const LOWER_PRIORITIES: Partial<Record<RequestName, number>> = {
  '/c/openUserInfoAccreditButton': PRIORITY.MODULE,
  '/c/closeUserInfoAccreditButton': PRIORITY.MODULE,
  '/c/postMegadata': PRIORITY.MODULE,
  '/c/openGridAd': PRIORITY.MODULE,
  '/c/closeGridAd': PRIORITY.MODULE,
  '/c/jumpLeisureSubject': PRIORITY.MODULE,
  '/c/phoneVibrate': PRIORITY.MODULE,
  '/c/openUrl': PRIORITY.MODULE,
  '/c/showChannelMask': PRIORITY.MODULE,
  '/c/closeChannelMask': PRIORITY.MODULE,
  '/c/openAdvancedSetting': PRIORITY.MODULE,
  '/c/getShortcutState': PRIORITY.NONE,
};

/** Later listeners also receive these requests. */
const PASSED_ON: readonly RequestName[] = [
  '/c/phoneVibrate',
  '/c/openUrl',
  '/c/openAdvancedSetting',
  '/c/closeUserInfoAccreditButton',
];

/**
 * The channel of ordinary web pages. There is no real one, so it answers everything that the game requests: ads,
 * payment and sharing succeed at once, and nothing leaves the page. Only gift codes go to a server, if the build names
 * one.
 */
export class CVModuleVuzirUrur extends CVChannelModuleBase {
  /** The simulated clipboard. The device's own is never touched. */
  clipboardData = '';

  /** A build that turns this off keeps the demo's ads and payments out of the statistics. */
  protected readonly B_STATIS_ENABLED: boolean = true;

  private debugMode = DEBUG_MODE.PASS;

  override init() {
    super.init();
    this.triggerAllowStartGameConfrim();
    describeChannel(this.sdk.channelInfo);
    this.sdk.copManager.channelCop = DEMO_PARAMETERS;

    answerAds(this);
    answerServices(this);
    answerJumps(this);
    answerCloudStorage(this);
    answerForPlayer(this);
    answerRanks(this);
    answerChannelMasks(this);
    answerPlainly(this);
    if (!this.B_STATIS_ENABLED) this.swallowStatistics();
    this.answer('/c/openAdvancedSetting', () =>
      showPrivacyDialog('温馨提示', CVConfig.getConfig().t_sdk_privacyPolicy_dataArray, [{ text: '返回' }]),
    );
    this.answer('/c/setVuzirururDebugMode', ({ debugMode }) => {
      this.debugMode = debugMode;
    });
  }

  /** Only the debugger can switch the tracer on, so a build without the debugger does not need it. */
  override loadSubModules() {
    return import.meta.env.VITE_SDK_TAP_CODE ? [new CVResLogTracer(this.sdk)] : [];
  }

  /** Returns null in a build whose demo reports nothing. */
  get statistics() {
    return this.B_STATIS_ENABLED ? this.sdk.statisManager : null;
  }

  /** Decides whether a step succeeds. */
  _confirm(step: string, choice = ' 确定（成功） 取消（失败）'): boolean {
    switch (this.debugMode) {
      case DEBUG_MODE.PASS:
        return true;
      case DEBUG_MODE.RANDOM:
        return Mathf.random(100) >= 50;
      default:
        return host.confirm(step + choice);
    }
  }

  /** Handles a request of the game. Usually nobody else receives it. */
  answer<Name extends RequestName>(command: Name, handle: (data: Commands[Name]) => void) {
    const { bus } = this.sdk;
    const priority = LOWER_PRIORITIES[command] ?? PRIORITY.CHANNEL;
    if (PASSED_ON.includes(command)) bus.addListener(command, priority, ({ data }) => handle(data));
    else bus.answer(command, priority, handle);
  }

  /** Tells the game the result of a step. `fields` may replace the usual code and text. */
  reply(command: ReplyName, isGood: boolean, fields: object = {}) {
    this.sdk.response(command, { code: isGood ? 1 : 0, msg: isGood ? '模拟成功' : '模拟失败', ...fields });
  }

  /** Confirms the statistics events that reach the demo, but reports none of them. */
  private swallowStatistics() {
    const confirmation = { code: 1, message: '模拟成功' };
    this.answer('/c/megadataServer', () => this.sdk.response('/c/megadataServer', confirmation));
    this.answer('/c/postMegadata', () => this.sdk.response('/c/postMegadataResult', confirmation));
  }

  private triggerAllowStartGameConfrim() {
    this.sdk.bAllowStartGame = this._confirm('是否允许启动游戏？', '');
    if (!this.sdk.bAllowStartGame) CVTimer.callLater(1, () => this.triggerAllowStartGameConfrim());
  }

  protected _hook_getStorage(key: string) {
    return storage.getItem(key);
  }

  protected _hook_setStorage(key: string, text: string) {
    storage.setItem(key, text);
  }

  protected _hook_getClipboardData(finish: (text: string) => void) {
    finish(this.clipboardData);
  }

  protected _hook_setClipboardData(text: string, finish: (isStored: boolean) => void) {
    this.clipboardData = text;
    finish(true);
  }

  protected _hook_isSupportClipboard() {
    return true;
  }
}
