import { PRIORITY } from '../bus/CVEventDispatcher';
import type { Commands } from '../bus/commands';
import { CVConfig } from '../settings/CVConfig';
import { httpGet } from '../tools/http';
import { parseJson } from '../tools/json';
import { CVModuleBase } from './CVModuleBase';

const SUCCESS = '0';

/** What the server says: the code "0" with the goods as JSON in `message`, or another code with the reason there. */
interface Answer {
  readonly code?: string | number;
  readonly message?: unknown;
}

/** Redeems gift codes at the maker's server, for channels that have no codes of their own. */
export class CVModuleCdk extends CVModuleBase {
  override init() {
    super.init();
    this.sdk.bus.addListener('/c/useCdkey', PRIORITY.MODULE, (event) => {
      event.stopImmediatePropagation();
      this.requestUseCdk(event.data);
    });
  }

  requestUseCdk({ userId, cdkStr, channelId }: Commands['/c/useCdkey']) {
    const { s_sdk_cdk_url, s_sdk_cdk_app_id } = CVConfig.getConfig();
    const query = new URLSearchParams({ userId, cdkStr, appId: s_sdk_cdk_app_id, channelId });
    httpGet(`${s_sdk_cdk_url}?${query}`, {
      success: (text) => this.answer(readAnswer(text)),
      fail: () => this.answer({ code: 0, message: '请求超时' }),
    });
  }
  private answer(answer: { code: number; message: string; data?: unknown[] }) {
    this.sdk.response('/c/useCdkey', answer);
    const event = CVConfig.getConfig().t_sdk_common_event_ids.open_cdk;
    this.sdk.statisManager.reportUserActionEvent('commonEvent', [event, `${answer.code}`]);
  }
}

function readAnswer(text: string) {
  // Some servers quote the list without escaping the quotes in it.
  const answer = parseJson(text) ?? parseJson(text.replace('"[', '[').replace(']"', ']'));
  const { code, message }: Answer = Object(answer);
  const goods = typeof message === 'string' ? parseJson(message) : message;
  if (String(code) === SUCCESS && Array.isArray(goods)) return { code: 1, data: goods, message: '兑换成功' };
  return { code: 0, data: [], message: typeof message === 'string' ? message : '兑换码兑换失败' };
}
