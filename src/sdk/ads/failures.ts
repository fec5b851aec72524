/** Turns the errors of ads into text, for the player and for the statistics. */
import { ADV_ERR_CODE, ADV_FAIL_TIP } from '../CVConst';
import { CVConfig } from '../settings/CVConfig';
import { type Key, ruleOf } from './errorRules';

const SOME_FAILURE = `${ADV_FAIL_TIP.NOAD} ${ADV_ERR_CODE.UNKNOWN}`;
const WILDCARD = '*';

/** The text for the player. `error` is what the channel's ads returned, if anything. */
export function trimErrMessage(text: string, error: unknown, channelName: string): string {
  const plain = text || SOME_FAILURE;
  if (!error) return plain;
  const { i_sdk_trim_adv_err_switch: hasTexts, t_sdk_trim_adv_err_object: texts } = CVConfig.getConfig();
  const chosen = hasTexts ? getCustomMsgFromRules(texts, { [channelName]: error }) : ADV_FAIL_TIP.NOAD;
  return chosen ? `${chosen} ${codeOf(error)}`.trim() : plain;
}

/** The text for the statistics. */
export function describeError(text: string, error: unknown): string {
  return error ? JSON.stringify(error) : text || SOME_FAILURE;
}

function codeOf(error: unknown): string {
  const { code, errCode }: { code?: unknown; errCode?: unknown } = Object(error);
  const whole = Math.trunc(Number(code || errCode));
  return Number.isNaN(whole) ? '' : `${whole}`;
}

/** Goes down the tables along the rules that are true for the data's fields, and back up if that leads nowhere. */
function getCustomMsgFromRules(texts: unknown, data: unknown): string {
  if (typeof texts === 'string') return texts;
  if (!isTable(texts) || !data) return '';
  const keys = isTable(data) ? Object.keys(data) : [data as Key];
  const rules = Object.keys(texts).filter((rule) => rule !== WILDCARD);
  if (WILDCARD in texts) rules.push(WILDCARD);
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
