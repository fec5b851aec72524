import { parseJson } from '../core/tools/json';
import { host } from '../platform';
import { CVAdvManager } from './ads/CVAdvManager';
import { CVEventDispatcher } from './bus/CVEventDispatcher';
import type { Command, ReplyName } from './bus/commands';
import { PRIORITY, STATIS_USER_EVENT } from './CVConst';
import { CVChannelInfo } from './channel/CVChannelInfo';
import { CVClipboardManager } from './channel/CVClipboardManager';
import { CVStorageManager } from './channel/CVStorageManager';
import { CVModuleCheckerManager } from './checker/CVModuleCheckerManager';
import { CVSDK } from './console/CVSDK';
import { gateConsole } from './console/consoleGate';
import { BUILD_MODULES, initAllModules, type ModuleClass } from './modules/CVSdkModuleLoader';
import { CVCopManager } from './online/CVCopManager';
import { CVConfig } from './settings/CVConfig';
import { CVStatisManager } from './statistics/CVStatisManager';
import { dataForLog, textForLog } from './tools/forLog';

const LONGEST_LOG = 100;

/** In this app's browser, the window's focus may be the only sign that the player is back. */
const IN_APP_BROWSER = 'MicroMessenger';

/**
 * The channel SDK inside the game. Requests arrive as JSON and go over the bus to whoever handles them; the answers go
 * back as JSON. The game is told about its channel first; until then all other answers wait.
 */
export class CVSdkManager {
  readonly bus = new CVEventDispatcher();
  readonly storage = new CVStorageManager(this.bus);
  readonly clipboard = new CVClipboardManager(this.bus);
  readonly channelInfo = new CVChannelInfo();
  readonly copManager = new CVCopManager(this);
  readonly advManager = new CVAdvManager(this);
  readonly statisManager = new CVStatisManager(this);
  readonly moduleCheckerManager = new CVModuleCheckerManager(this);

  /** The channel's module may delay the start of the game. */
  bAllowStartGame = true;
  /** The last requests and answers, for the testers' debugger. */
  readonly sdkCommunicationLog: string[] = [];

  private bChannelInfoResultResponsed = false;
  private readonly responsePending: { command: ReplyName; data: object }[] = [];
  private isPaused = false;

  constructor(private readonly onResponse: (text: string) => void) {
    gateConsole();
  }

  /** Starts the SDK. Call it once. */
  initCvsdk(modules: readonly ModuleClass[] = BUILD_MODULES) {
    // The console mirror starts early, so that it shows how the modules start. An address that the channel stores is
    // known only later.
    this.moduleCheckerManager.debugger?.startLanConsole();
    CVSDK.console.log('CVSdkManger.init');
    initAllModules(this, modules);
    this.moduleCheckerManager.debugger?.startLanConsole();

    this.advManager.init();
    this.statisManager.init();
    this.copManager.init();
    this.moduleCheckerManager.init();

    this.bus.answer('/c/getBaseChannelInfo', PRIORITY.NONE, () =>
      this.responseAtOnce('/c/getBaseChannelInfoResult', this.channelInfo.toBaseChannelInfoData()),
    );
    this.bus.answer('/c/setVersion', PRIORITY.NONE, () => this.onCmdSetVersion());
    this.bus.dispatch('/sdk/initUserLogin', {});
    this.bus.dispatch('/sdk/onGameStart', {});
    this.watchPauses();
  }

  private watchPauses() {
    host.on('visibilitychange', this, (isHidden) => this.setPaused(isHidden));
    host.on('pagehide', this, () => this.setPaused(true));
    host.on('pageshow', this, () => this.setPaused(false));
    if (host.userAgent.includes(IN_APP_BROWSER)) host.on('focus', this, () => this.setPaused(false));
    host.watchMiniGameRuntimes((isHidden) => this.setPaused(isHidden));
  }

  /** Pause and resume alternate, however many sources report the same change. */
  private setPaused(isPaused: boolean) {
    if (isPaused === this.isPaused) return;
    this.isPaused = isPaused;
    this.bus.dispatch(isPaused ? '/sdk/onGamePause' : '/sdk/onGameResume', {});
  }

  /** Handles a request of the game: JSON with its name, `cmd`, and its `data`. */
  onRequest(text: string) {
    this.recordSdkCommunicationLog(text);
    const request = parseJson(text);
    if (!request) {
      CVSDK.console.error('请仔细阅读文档,消息必须为json字符串类型');
      return;
    }
    const { cmd, data }: { cmd?: Command; data?: unknown } = Object(request);
    if (!cmd) {
      CVSDK.console.error('cmd为空,请检查是否按照文档规范配置消息');
      return;
    }
    CVSDK.console.log('CVSdkManager.onRequest', cmd, dataForLog(cmd, data));
    // The data is not checked here: the bus catches the errors that it causes in a listener.
    const isTaken = this.bus.dispatch(cmd, (data || {}) as never);
    if (!isTaken) CVSDK.console.warn(`未检测到[${cmd}]监听器`);
  }

  /** Sends the game an answer, as soon as the game knows its channel. */
  response(command: ReplyName, data: object) {
    if (this.bChannelInfoResultResponsed) {
      this.responseAtOnce(command, data);
      return;
    }
    CVSDK.console.log('  尚未发送/c/channelInfoResult，暂存消息', command);
    this.responsePending.push({ command, data });
  }

  /** Sends the game an answer that it may need before it knows its channel. */
  responseAtOnce(command: ReplyName, data: object) {
    CVSDK.console.log('CVSdkManager.response', command, dataForLog(command, data));
    const text = JSON.stringify({ cmd: command, data });
    this.onResponse(text);
    this.recordSdkCommunicationLog(text);
  }

  /**
   * Reports an event of the channel's module to the first-generation statistics.
   * @public For the modules of channels.
   */
  uploadMegadata(parts: readonly string[]) {
    this.statisManager.reportUserEvent([STATIS_USER_EVENT.COMMON_EVENT, parts.join('_')]);
  }

  private recordSdkCommunicationLog(text: string) {
    if (this.sdkCommunicationLog.length === LONGEST_LOG) this.sdkCommunicationLog.shift();
    this.sdkCommunicationLog.push(textForLog(text));
  }

  private onCmdSetVersion() {
    const seconds = CVConfig.getConfig().i_channel_info_timeout / 1000;
    const { preparation } = this.channelInfo;
    const { log } = CVSDK.console;
    if (!preparation.isReady()) log('CVSdkManager.onEventSetVersion channelInfo准备中，开启timer进行监听');
    preparation.whenReady(seconds, (missing) => {
      if (missing.length > 0) log('等待channelInfo超时！直接触发channelInfoResult。flags:', missing.join());
      else log('channelInfo准备完毕！触发channelInfoResult');
      this.doResponseChannelInfoResult();
    });
  }

  /** Tells the game about its channel, and then sends the answers that have waited for that. */
  private doResponseChannelInfoResult() {
    this.bChannelInfoResultResponsed = true;
    this.response('/c/channelInfoResult', this.channelInfo.toResponseData());
    for (const { command, data } of this.responsePending.splice(0)) this.response(command, data);
  }
}
