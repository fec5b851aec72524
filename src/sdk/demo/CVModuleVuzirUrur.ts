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
import { answerPlainly } from './plainAnswers';
import { answerForPlayer } from './player';
import { answerRanks } from './ranks';
import { answerServices } from './services';

/** The debug mode says who decides whether a step succeeds: the person at the screen, chance, or nobody. */
const DEBUG_MODE = { CONFIRM: 1, RANDOM: 2, PASS: 3 };

/**
 * The channel of plain web pages. No real one is there, so it answers by itself all that the game asks for: ads, payment
 * and sharing succeed at once, and nothing leaves the page.
 */
export class CVModuleVuzirUrur extends CVChannelModuleBase {
  /** The simulated clipboard. The one of the device is never touched. */
  clipboardData = '';

  private debugMode = DEBUG_MODE.PASS;

  override init() {
    super.init();
    this.triggerAllowStartGameConfrim();
    describeChannel(this.sdk.channelInfo);

    answerAds(this);
    answerServices(this);
    answerJumps(this);
    answerCloudStorage(this);
    answerForPlayer(this);
    answerRanks(this);
    answerChannelMasks(this);
    answerPlainly(this);
    this.answer('/c/openAdvancedSetting', () =>
      showPrivacyDialog('温馨提示', CVConfig.getConfig().t_sdk_privacyPolicy_dataArray, [{ text: '返回' }]),
    );
    this.answer('/c/setVuzirururDebugMode', ({ debugMode }) => {
      this.debugMode = debugMode;
    });
  }

  /** Only the debugger can switch the tracer on, so a build without one goes without the other. */
  override loadSubModules() {
    return import.meta.env.VITE_SDK_TAP_CODE ? [new CVResLogTracer(this.sdk)] : [];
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

  /** Takes a request of the game; nobody else gets to see it. */
  answer<Name extends RequestName>(command: Name, handle: (data: Commands[Name]) => void) {
    this.sdk.bus.answer(command, PRIORITY.CHANNEL, handle);
  }

  /** Tells the game the outcome of a step. The fields may replace the usual code and text. */
  reply(command: ReplyName, isGood: boolean, fields: object = {}) {
    this.sdk.response(command, { code: isGood ? 1 : 0, msg: isGood ? '模拟成功' : '模拟失败', ...fields });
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
