import { Mathf } from '../../core/tools/Mathf';
import { host, storage } from '../../platform';
import { PRIORITY } from '../bus/CVEventDispatcher';
import type { Command, Commands } from '../bus/commands';
import { showPrivacyDialog } from '../checker/privacyDialog';
import { CVChannelModuleBase } from '../modules/CVChannelModuleBase';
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

/** Who decides whether something succeeds: the person at the screen, chance, or nobody, since all does. */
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
      showPrivacyDialog('温馨提示', CVConfig.getConfig().t_sdk_privacyPolicy_dataArray, '返回'),
    );
    this.answer('/c/setVuzirururDebugMode', ({ debugMode }) => {
      this.debugMode = debugMode;
    });
  }

  private triggerAllowStartGameConfrim() {
    this.sdk.bAllowStartGame = this._confirm('是否允许启动游戏？', '');
    if (!this.sdk.bAllowStartGame) CVTimer.callLater(1, () => this.triggerAllowStartGameConfrim());
  }

  /** Decides whether a step succeeds. */
  _confirm(step: string, choice = ' 确定（成功） 取消（失败）'): boolean {
    if (this.debugMode === DEBUG_MODE.PASS) return true;
    if (this.debugMode === DEBUG_MODE.RANDOM) return Mathf.random(100) >= 50;
    return host.confirm(step + choice);
  }

  /** Takes a request of the game; nobody else gets to see it. */
  answer<Name extends Command>(command: Name, handle: (data: Commands[Name]) => void) {
    this.sdk.bus.addListener(command, PRIORITY.CHANNEL, (event) => {
      event.stopImmediatePropagation();
      handle(event.data);
    });
  }
  reply(command: string, isGood: boolean, fields: object = {}) {
    this.sdk.response(command, { code: isGood ? 1 : 0, msg: isGood ? '模拟成功' : '模拟失败', ...fields });
  }

  protected _hook_getStorage(key: string) {
    return storage.getItem(key);
  }
  protected _hook_setStorage(key: string, text: string) {
    storage.setItem(key, text);
  }
}
