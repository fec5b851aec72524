import { parseJson } from '../../core/tools/json';
import type { Requests } from '../bus/commands';
import { PRIORITY } from '../CVConst';
import { CVConfig } from '../settings/CVConfig';
import { httpGet, queryOf } from '../tools/http';
import { CVModuleBase } from './CVModuleBase';

/** With this code the server's `message` contains the goods as JSON; with any other it contains the reason. */
const SERVER_SUCCESS = '0';

interface ServerAnswer {
  readonly code?: unknown;
  readonly message?: unknown;
}

interface Outcome {
  readonly code: number;
  readonly message: string;
  /** Missing if the server has not answered: it may have used up the code all the same. */
  readonly data?: readonly unknown[] | undefined;
}

/** Redeems gift codes at the gift-code server, for channels without their own codes. */
export class CVModuleCdk extends CVModuleBase {
  override init() {
    super.init();
    this.sdk.bus.answer('/c/useCdkey', PRIORITY.MODULE, (request) => this.requestUseCdk(request));
  }

  private requestUseCdk({ userId, cdkStr, channelId, requestId }: Requests['/c/useCdkey']) {
    const { s_sdk_cdk_url, s_sdk_cdk_app_id } = CVConfig.getConfig();
    const query = queryOf({ userId, cdkStr, appId: s_sdk_cdk_app_id, channelId, requestId });
    httpGet(`${s_sdk_cdk_url}?${query}`, {
      success: (text) => this.takeAnswer(readAnswer(text)),
      fail: () => this.tell({ code: 0, message: '请求超时' }),
    });
  }

  private takeAnswer({ code, message }: ServerAnswer) {
    const goods = typeof message === 'string' ? parseJson(message) : message;
    if (String(code) === SERVER_SUCCESS && Array.isArray(goods)) {
      this.tell({ code: 1, data: goods, message: '兑换成功' });
      return;
    }
    const reason = typeof message === 'string' ? message : '兑换码兑换失败';
    this.tell({ code: 0, data: code === undefined ? undefined : [], message: reason }, Number(code) || 0);
  }

  /** For a refusal, the statistics get the server's own code, which tells the reason. */
  private tell(outcome: Outcome, statisticsCode = outcome.code) {
    this.sdk.statisManager.events.reportOpenCdk(statisticsCode);
    this.sdk.response('/c/useCdkey', outcome);
  }
}

function readAnswer(text: string): ServerAnswer {
  // Some servers put the list in quotes without escaping the quotes inside it.
  return Object(parseJson(text) ?? parseJson(text.replace('"[', '[').replace(']"', ']')));
}
