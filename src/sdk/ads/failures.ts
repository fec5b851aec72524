/** Turns the errors of ads into words: for the player and for the statistics. */
import { CVConfig } from '../settings/CVConfig';
import { type Key, ruleOf } from './errorRules';

export const NO_AD = '暂时无法播放广告，请稍后再试';
const UNKNOWN_ERROR = -105;
const SOME_FAILURE = `${NO_AD} ${UNKNOWN_ERROR}`;

/** For the player. `error` is what the channel gave, if anything. */
export function trimErrMessage(text: string, error: unknown, channelName: string): string {
  const { i_sdk_trim_adv_err_switch: hasTexts, t_sdk_trim_adv_err_object: texts } = CVConfig.getConfig();
  const chosen = error ? (hasTexts ? getCustomMsgFromRules(texts, { [channelName]: error }) : NO_AD) : '';
  return chosen ? `${chosen} ${codeOf(error)}`.trim() : text || SOME_FAILURE;
}

/** For the statistics. */
export function describeError(text: string, error: unknown): string {
  return error ? JSON.stringify(error) : text || SOME_FAILURE;
}

function codeOf(error: unknown): string {
  const { code, errCode }: { code?: unknown; errCode?: unknown } = Object(error);
  const whole = Math.trunc(Number(code || errCode));
  return Number.isNaN(whole) ? '' : `${whole}`;
}

/** Goes down the tables by the rules that are true of the data's fields, and back up where that leads nowhere. */
function getCustomMsgFromRules(texts: unknown, data: unknown): string {
  if (typeof texts === 'string') return texts;
  if (!isTable(texts) || !data) return '';
  const keys = isTable(data) ? Object.keys(data) : [data as Key];
  const rules = Object.keys(texts).sort((one, other) => Number(one === '*') - Number(other === '*'));
  for (const rule of rules) {
    for (const key of keys) {
      if (!ruleOf(rule)(key, data)) continue;
      const found = getCustomMsgFromRules(texts[rule], isTable(data) ? data[key] : undefined);
      if (found) return found;
    }
  }
  return '';
}

function isTable(value: unknown): value is Readonly<Record<string, unknown>> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
