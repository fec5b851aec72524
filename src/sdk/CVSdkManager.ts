import { host } from '../platform';
import { CVAdvManager } from './ads/CVAdvManager';
import { CVEventDispatcher, PRIORITY } from './bus/CVEventDispatcher';
import type { Command } from './bus/commands';
import { CVChannelInfo } from './channel/CVChannelInfo';
import { CVModuleCheckerManager } from './checker/CVModuleCheckerManager';
import { channelSection } from './checker/channelSection';
import { settingsSection } from './checker/settingsSection';
import { CVSDK } from './console/CVSDK';
import { gateConsole } from './console/consoleGate';
import { initAllModules } from './modules/CVSdkModuleLoader';
import { CVCopManager } from './online/CVCopManager';
import { CVConfig } from './settings/CVConfig';
import { CVStatisManager } from './statistics/CVStatisManager';
import { CVStorageManager } from './tools/CVStorageManager';
import { CVTimer } from './tools/CVTimer';

const MAX_LOG = 100;
const FRAME = 1 / 60;

/**
 * The channel SDK inside the game. Requests come as JSON and go over the bus to whoever answers them; the answers go back
 * as JSON. The game hears of the channel first: until then all other answers wait.
 */
export class CVSdkManager {
  readonly bus = new CVEventDispatcher();
  readonly storage = new CVStorageManager(this.bus);
  readonly channelInfo = new CVChannelInfo();
  readonly moduleCheckerManager = new CVModuleCheckerManager(this);
  readonly copManager = new CVCopManager(this);
  readonly advManager = new CVAdvManager(this);
  readonly statisManager = new CVStatisManager(this);

  /** The module of the channel may hold the game back. */
  bAllowStartGame = true;
  private bChannelInfoResultResponsed = false;
  private responsePending: { command: string; data: object }[] = [];
  /** The last requests and answers, for the testers' debugger. */
  readonly sdkCommunicationLog: string[] = [];
  private isPaused = false;

  constructor(private readonly onResponse: (text: string) => void) {
    gateConsole();
  }

  /** Starts the SDK, once. */
  initCvsdk() {
    initAllModules(this);
    this.advManager.init();
    this.statisManager.init();
    this.copManager.init();
    this.moduleCheckerManager.init();
    this.moduleCheckerManager.addSection(PRIORITY.NONE, () => settingsSection(this));
    this.moduleCheckerManager.addSection(PRIORITY.NONE, () => channelSection(this));

    this.bus.addListener('/c/getBaseChannelInfo', PRIORITY.NONE, () =>
      this.response('/c/getBaseChannelInfoResult', this.channelInfo.toBaseChannelInfoData(), true),
    );
    this.bus.addListener('/c/setVersion', PRIORITY.NONE, () => this.waitForChannelInfo());
    this.bus.dispatch('/sdk/onGameStart', {});

    host.on('visibilitychange', this, (isHidden) => this.setPaused(isHidden));
    host.on('pagehide', this, () => this.setPaused(true));
    host.on('pageshow', this, () => this.setPaused(false));
  }

  /** Several events of the page may tell of one change. */
  private setPaused(isPaused: boolean) {
    if (isPaused === this.isPaused) return;
    this.isPaused = isPaused;
    this.bus.dispatch(isPaused ? '/sdk/onGamePause' : '/sdk/onGameResume', {});
  }

  /** A request of the game: the JSON of its name, `cmd`, and its `data`. */
  onRequest(text: string) {
    const { cmd, data = {} } = JSON.parse(text);
    this.recordSdkCommunicationLog(text);
    CVSDK.console.log('CVSdkManager.onRequest', cmd, data);
    // The game speaks the language of the bus; names that nobody knows find no listener.
    const isTaken = this.bus.dispatch(cmd as Command, data as never);
    if (!isTaken) CVSDK.console.warn(`未检测到[${cmd}]监听器`);
  }

  /** An answer to the game. Forced ones do not wait until it knows the channel. */
  response(command: string, data: object, isForced = false) {
    if (!this.bChannelInfoResultResponsed && !isForced) {
      this.responsePending.push({ command, data });
      return;
    }
    CVSDK.console.log('CVSdkManager.response', command, data);
    const text = JSON.stringify({ cmd: command, data });
    this.onResponse(text);
    this.recordSdkCommunicationLog(text);
  }

  private recordSdkCommunicationLog(text: string) {
    if (this.sdkCommunicationLog.length === MAX_LOG) this.sdkCommunicationLog.shift();
    this.sdkCommunicationLog.push(text);
  }

  private waitForChannelInfo() {
    if (this.channelInfo.isReady()) {
      this.responseChannelInfo();
      return;
    }
    const limit = host.now() + CVConfig.getConfig().i_channel_info_timeout;
    CVTimer.callLoop(FRAME, (timer) => {
      const isLate = host.now() >= limit;
      if (!isLate && !this.channelInfo.isReady()) return;
      timer.stop();
      const missing = [...this.channelInfo.preparationFlags].join();
      if (isLate) CVSDK.console.log('等待channelInfo超时！直接触发channelInfoResult。flags:', missing);
      this.responseChannelInfo();
    });
  }
  private responseChannelInfo() {
    this.bChannelInfoResultResponsed = true;
    this.response('/c/channelInfoResult', this.channelInfo.toResponseData());
    for (const { command, data } of this.responsePending.splice(0)) this.response(command, data);
  }
}
