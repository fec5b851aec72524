import * as shape from '../../core/save/shape';
import { sprintf } from '../../core/sprintf';
import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { maskCredentials, withoutCredentials } from '../settings/credentials';
import { CVTimer } from '../tools/CVTimer';
import { httpGet } from '../tools/http';
import { parseJson } from '../tools/json';
import { CITIES } from './cities';
import { copSection } from './copSection';

export type Parameters = Readonly<Record<string, unknown>>;

const RECORD = shape.fields({ simulateCityId: shape.text(''), simulateTemplateId: shape.text('') });
type Saved = shape.ValueOf<typeof RECORD>;

const RETRY_SECONDS = 30;
/** The game starts without the parameters when this takes too long. */
const FLAG = 'cop';

/**
 * The online parameters: what the server says, over the defaults of the build. They go to the game, and over the settings
 * of the SDK. Until the server has answered once it is asked again and again.
 */
export class CVCopManager {
  localCop: Parameters = {};
  serverCop: Parameters = {};
  /** Those in force. */
  cop: Parameters = {};
  /** Testers get the parameters of another city, or of a template of the server; '' is off. */
  private simulated: Saved = { simulateCityId: '', simulateTemplateId: '' };

  constructor(private readonly sdk: CVSdkManager) {}

  private get recordKey() {
    return `CVCopManager_record_${CVConfig.getConfig().s_sdk_megadata_game_id}`;
  }

  init() {
    this.showSimulated(this.sdk.storage.getRecord(this.recordKey, RECORD));
    const defaults = Object.entries(CVConfig.getConfig().t_sdk_cop_default_cop);
    this.localCop = Object.fromEntries(defaults.map(([key, value]) => [key, String(value)]));
    this.processCop();
    this.requestServerCop();
    this.sdk.moduleCheckerManager.addSection(10, () => copSection(this.sdk));
  }

  /** The first request holds the start of the game back for a while, later ones do not. */
  requestServerCop(isRetry = false) {
    const { s_sdk_cop_addr, s_sdk_cop_game_id } = CVConfig.getConfig();
    if (!s_sdk_cop_addr || !s_sdk_cop_game_id || s_sdk_cop_game_id === '0') {
      CVSDK.console.log('禁用cop');
      return;
    }
    const { preparationFlags } = this.sdk.channelInfo;
    if (!isRetry) preparationFlags.add(FLAG);
    const url = this.getUrl();
    CVSDK.console.log('CVCopManager.requestServerCop:', url);
    httpGet(url, {
      success: (text) => {
        const parameters = readParameters(text);
        if (parameters) this.take(parameters);
        else this.retryLater('answer is no JSON');
        preparationFlags.delete(FLAG);
      },
      fail: () => {
        this.retryLater('timeout');
        preparationFlags.delete(FLAG);
      },
    });
  }

  private getUrl() {
    const { s_sdk_cop_addr, s_sdk_cop_game_id, s_sdk_cop_channel_id, s_sdk_cop_version } = CVConfig.getConfig();
    const { _sdkUserId } = this.sdk.channelInfo;
    const userId = /^\w+$/.test(_sdkUserId) ? _sdkUserId : '';
    const ids = [s_sdk_cop_game_id, s_sdk_cop_channel_id, s_sdk_cop_version, userId];
    const url = s_sdk_cop_addr + sprintf('?gameid=%d&qudao=%d&version=%d&uid=%s', ...ids);
    const { simulateCityId: city, simulateTemplateId: template } = this.simulated;
    if (!city && !template) return url;
    const ofCity = city && `&carrierid=0&zoneid=${city}`;
    const ofTemplate = template && `&templateId=${encodeURIComponent(template)}`;
    return url.replace('getdata/', 'getdatadebug') + ofCity + ofTemplate;
  }

  private take(parameters: Parameters) {
    this.sdk.statisManager.reportCopResult('success');
    this.serverCop = parameters;
    this.processCop();
    this.sdk.response('/c/copInfoResult', {
      copInfo: this.sdk.channelInfo.copInfo,
      referenceBannerHeight: CVConfig.getConfig().i_sdk_adv_reference_banner_height ?? 200,
    });
  }
  private retryLater(reason: string) {
    this.sdk.statisManager.reportCopResult('filed', reason);
    CVTimer.callLater(RETRY_SECONDS, () => this.requestServerCop(true));
  }

  private processCop() {
    const typed = Object.entries(this.serverCop).map(([key, value]) => [key, typeByKey(key, value)]);
    this.cop = { ...this.localCop, ...Object.fromEntries(typed.filter(([, value]) => value !== null)) };
    CVSDK.console.log('processCop.copresult cop:', maskCredentials(this.cop));
    const { s_sdk_cop_game_id, s_sdk_cop_channel_id, s_sdk_cop_version } = CVConfig.getConfig();
    this.sdk.channelInfo.copInfo = JSON.stringify({
      ...withoutCredentials(this.cop),
      cop_game_id: s_sdk_cop_game_id || 'unknown',
      cop_channel_id: s_sdk_cop_channel_id || 'unknown',
      cop_version: s_sdk_cop_version || 'unknown',
    });
    CVConfig.updateValueByCop(this.cop);
  }

  // For testers.

  getSimulated(): Readonly<Saved> {
    return this.simulated;
  }
  /** Holds from the next request on, also in the next run. */
  setSimulated(change: Partial<Saved>) {
    this.showSimulated({ ...this.simulated, ...change });
    this.sdk.storage.setRecord(this.recordKey, this.simulated);
  }
  private showSimulated(simulated: Saved) {
    this.simulated = simulated;
    const { simulateCityId: city, simulateTemplateId: template } = simulated;
    const { moduleCheckerManager } = this.sdk;
    const cityInfo = city && `已开启COP调试模式，模拟城市：${city}_${CITIES[city]}`;
    moduleCheckerManager.setDebugInfo('cop', cityInfo);
    moduleCheckerManager.setDebugInfo('cop_templateId', template && `已开启COP调试模式，模板id：${template}`);
  }
}

/** Null when it is no record: a network that asks for a login answers with its own page. */
function readParameters(text: string): Parameters | null {
  const parameters = parseJson(text);
  if (parameters === null) return {};
  return typeof parameters === 'object' && !Array.isArray(parameters) ? (parameters as Parameters) : null;
}

/** The server sends texts; the start of a key tells what is meant. */
function typeByKey(key: string, value: unknown) {
  if (typeof value !== 'string') return value;
  if (key.startsWith('i_')) {
    const number = Number.parseFloat(value);
    return Number.isNaN(number) ? value : number;
  }
  return key.startsWith('t_') ? (parseJson(value) ?? '') : value;
}
