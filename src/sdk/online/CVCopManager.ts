import * as shape from '../../core/save/shape';
import { sprintf } from '../../core/sprintf';
import { parseJson } from '../../core/tools/json';
import { Mathf } from '../../core/tools/Mathf';
import { safeParseFloat } from '../../core/tools/texts';
import { COP_RETRY_TIME_SEC, DEFAULT_REFERANCE_BANNER_HEIGHT } from '../CVConst';
import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { maskCredentials, withoutCredentials } from '../settings/credentials';
import { DEFAULT_COP } from '../settings/settings';
import { CVTimer } from '../tools/CVTimer';
import { httpGet } from '../tools/http';

export type Cop = Readonly<Record<string, unknown>>;

/** Testers can get the parameters of another city, or of a template of the server. An empty id means no simulation. */
const SIMULATION = shape.fields({ simulateCityId: shape.text(''), simulateTemplateId: shape.text('') });
type Simulation = shape.ValueOf<typeof SIMULATION>;

/** While this flag is set, the game waits for its channel, but only for a few seconds. */
const FLAG = 'cop';

/**
 * Fetches the online parameters and applies them over the build's defaults. They go to the game, and override the
 * settings of the SDK. The request is repeated until the server has answered once.
 */
export class CVCopManager {
  /** The channel's own parameters. They are set before `init`. */
  channelCop: Cop = {};
  localCop: Cop = {};
  serverCop: Cop = {};
  /** The current parameters. */
  cop: Cop = {};

  private simulation: Simulation = { simulateCityId: '', simulateTemplateId: '' };

  constructor(private readonly sdk: CVSdkManager) {}

  init() {
    // Without the debugger nobody could see or end a simulation.
    if (this.sdk.moduleCheckerManager.debugger) {
      this.useSimulation(this.sdk.storage.getRecord('CVCopManager', SIMULATION));
    }
    const ofBuild = CVConfig.getConfig().t_sdk_cop_default_cop;
    this.localCop = jsonValToStr({ ...DEFAULT_COP, ...this.channelCop, ...ofBuild });
    CVSDK.console.log('CVCopManager-init-localCop:', maskCredentials(this.localCop));
    this.processCop();
    this.requestServerCop();
  }

  get(key: string, otherwise?: unknown): unknown {
    return this.cop[key] ?? otherwise;
  }

  /** Returns 0 for a value that is not a number. */
  getNumberValue(key: string, otherwise = 0): number {
    return safeParseFloat(this.get(key, otherwise), 0);
  }

  /** @public For parameters that may be out of range. */
  getNumberValueInRange(key: string, otherwise: number, lowest: number, highest: number): number {
    return Mathf.clamp(this.getNumberValue(key, otherwise), lowest, highest);
  }

  /** @public For parameters that come as text. */
  getBooleanValue(key: string, otherwise = false): boolean {
    return Number(this.get(key, otherwise)) === 1;
  }

  /** Requests the parameters from the server, and delays the start of the game meanwhile. */
  requestServerCop() {
    const { s_sdk_cop_addr, s_sdk_cop_game_id } = CVConfig.getConfig();
    if (!s_sdk_cop_addr || !s_sdk_cop_game_id || s_sdk_cop_game_id === '0') {
      CVSDK.console.log('禁用cop');
      return;
    }
    this.sdk.channelInfo.preparation.addPreparationFlag(FLAG);
    this.fetch();
  }

  private fetch() {
    const url = this.getUrl();
    CVSDK.console.log('CVCopManager.requestServerCop:', url);
    const letGameStart = () => this.sdk.channelInfo.preparation.removePreparationFlag(FLAG);
    httpGet(url, {
      success: (text) => {
        const parameters = readParameters(text);
        if (parameters) this.take(parameters);
        else this.retryLater('answer is no JSON');
        letGameStart();
      },
      fail: (reason) => {
        CVSDK.console.warn('CVCopManager.requestServerCop http fail!', reason);
        this.retryLater('timeout');
        letGameStart();
      },
    });
  }

  private getUrl() {
    const { s_sdk_cop_addr, s_sdk_cop_game_id, s_sdk_cop_channel_id, s_sdk_cop_version } = CVConfig.getConfig();
    const { _sdkUserId } = this.sdk.channelInfo;
    const userId = /^\w+$/.test(_sdkUserId) ? _sdkUserId : '';
    const ids = [s_sdk_cop_game_id, s_sdk_cop_channel_id, s_sdk_cop_version, userId];
    const url = s_sdk_cop_addr + sprintf('?gameid=%d&qudao=%d&version=%d&uid=%s', ...ids);

    const { simulateCityId: city, simulateTemplateId: template } = this.simulation;
    if (!city && !template) return url;
    CVSDK.console.warn('使用debug模式cop地址');
    const ofCity = city && `&carrierid=0&zoneid=${city}`;
    const ofTemplate = template && `&templateId=${encodeURIComponent(template)}`;
    return url.replace('getdata/', 'getdatadebug') + ofCity + ofTemplate;
  }

  private take(parameters: Cop) {
    this.sdk.statisManager.reportCopResult('success');
    this.serverCop = parameters;
    this.processCop();
    this.sdk.response('/c/copInfoResult', {
      copInfo: this.sdk.channelInfo.copInfo,
      referenceBannerHeight: CVConfig.getConfig().i_sdk_adv_reference_banner_height ?? DEFAULT_REFERANCE_BANNER_HEIGHT,
    });
  }

  private retryLater(reason: string) {
    this.sdk.statisManager.reportCopResult('filed', reason);
    CVSDK.console.log(`CVCopManager.requestServerCop 失败后，等待${COP_RETRY_TIME_SEC}秒重新请求cop`);
    CVTimer.callLater(COP_RETRY_TIME_SEC, () => this.fetch());
  }

  private processCop() {
    const given = Object.entries(this.serverCop).filter(([, value]) => value !== null);
    const typed = given.map(([key, value]) => [key, typeByKey(key, value)]);
    this.cop = { ...this.localCop, ...Object.fromEntries(typed) };
    CVSDK.console.log('processCop.copresult cop:', maskCredentials(this.cop));

    const { s_sdk_cop_game_id, s_sdk_cop_channel_id, s_sdk_cop_version } = CVConfig.getConfig();
    this.sdk.channelInfo.copInfo = JSON.stringify({
      ...withoutCredentials(this.cop),
      cop_game_id: s_sdk_cop_game_id || 'unknown',
      cop_channel_id: s_sdk_cop_channel_id || 'unknown',
      cop_version: s_sdk_cop_version || 'unknown',
    });
    CVConfig.updateValueByCop(this.cop);
    this.sdk.bus.dispatch('/sdk/onCopChanged', {});
  }

  // Simulations of the testers.

  getSimulation(): Readonly<Simulation> {
    return this.simulation;
  }

  /** The change applies from the next request on, also in later runs. */
  setSimulation(change: Partial<Simulation>) {
    this.useSimulation({ ...this.simulation, ...change });
    this.sdk.storage.setRecord('CVCopManager', this.simulation);
  }

  private useSimulation(simulation: Simulation) {
    this.simulation = simulation;
    const { simulateCityId: city, simulateTemplateId: template } = simulation;
    const cityName = CVConfig.getConfig().t_sdk_cop_simulate_city_data[city];
    const checker = this.sdk.moduleCheckerManager;
    checker.setDebugInfo('cop', city && `已开启COP调试模式，模拟城市：${city}_${cityName}`);
    checker.setDebugInfo('cop_templateId', template && `已开启COP调试模式，模板id：${template}`);
  }
}

/** Writes the values as a server would send them: as text, with tables as JSON. */
function jsonValToStr(values: Cop): Cop {
  const toText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, toText(value)]));
}

/** Returns null if the answer is not a record: a network that requires a login answers with its own page. */
function readParameters(text: string): Cop | null {
  const parameters = parseJson(text);
  if (parameters === null) return {};
  return typeof parameters === 'object' && !Array.isArray(parameters) ? (parameters as Cop) : null;
}

/** The server sends text; the start of a key tells the type. */
function typeByKey(key: string, value: unknown) {
  if (typeof value !== 'string') return value;
  if (key.startsWith('i_')) return safeParseFloat(value, value);
  if (!key.startsWith('t_')) return value;
  const table = parseJson(value);
  if (table === undefined) CVSDK.console.log('processCop error --key:', key, ' val:', value);
  return table ?? '';
}
