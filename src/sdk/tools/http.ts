/** Requests to the SDK's servers. Each has exactly one result, at the latest after `i_net_timeout`. */
import { parseJson } from '../../core/tools/json';
import { isPresent } from '../../core/tools/lists';
import { Mathf } from '../../core/tools/Mathf';
import { HttpRequest, toUtf8 } from '../../platform';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';

export interface Outcomes<Answer = string> {
  readonly success: (answer: Answer) => void;
  /** The reason is the status, "timeout", or "on error :" with the error. */
  readonly fail: (reason: string) => void;
}

const OK = 200;
const FORM = 'application/x-www-form-urlencoded;charset=utf-8';
const CALLBACK_NUMBERS = 1_000_000;

export function httpGet(url: string, outcomes: Outcomes) {
  send('httpGet', outcomes, (request) => request.send(url));
}

export function httpPost(url: string, body: string, outcomes: Outcomes, contentType = FORM) {
  send('httpPost', outcomes, (request) => request.send(url, body, 'post', 'text', { 'Content-Type': contentType }));
}

/**
 * Posts a text whose bytes are each combined with one value by exclusive or: the number of bytes modulo 255, plus 1.
 * The server calculates that value from the length of the body. This keeps out casual readers; it is not encryption.
 */
export function httpPostEncryption(url: string, text: string, outcomes: Outcomes) {
  const bytes = toUtf8(text);
  const key = (bytes.length % 255) + 1;
  const body = bytes.map((byte) => byte ^ key);
  send('httpPost', outcomes, (request) => request.send(url, body, 'post', 'text', { isEncrypt: '1' }));
}

/** Writes the query of an address. Fields without a value are left out. */
export function queryOf(data: Readonly<Record<string, unknown>>): string {
  const fields = Object.entries(data).filter(([, value]) => isPresent(value));
  return fields.map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`).join('&');
}

/**
 * Sends a request to a server that wraps its JSON in a call. The response is parsed as JSON and never run.
 * @public For the modules of channels.
 */
export function httpJsonp(url: string, data: Readonly<Record<string, unknown>>, { success, fail }: Outcomes<unknown>) {
  if (!url) throw new Error('参数不合法');
  const callback = `jsonp_${Mathf.random(CALLBACK_NUMBERS)}`;
  httpGet(`${url}?${queryOf({ ...data, callback })}`, {
    success: (text) => {
      const [, json = ''] = new RegExp(`^\\s*${callback}\\((.*)\\)[;\\s]*$`, 's').exec(text) ?? [];
      const value = parseJson(json);
      if (value === undefined) fail('on error :the answer is no JSONP');
      else success(value);
    },
    fail,
  });
}

function send(name: string, { success, fail }: Outcomes, start: (request: HttpRequest) => void) {
  const request = new HttpRequest();
  const giveUp = (reason: string) => {
    CVSDK.console.warn(`CVTools.${name} on error:`, reason);
    fail(reason);
  };
  request.timeout = CVConfig.getConfig().i_net_timeout;
  request.on('COMPLETE', request, (answer) => {
    if (request.status === OK) success(String(answer));
    else giveUp(`${request.status}`);
  });
  request.on('ERROR', request, (reason) => giveUp(reason === 'timeout' ? reason : `on error :${reason}`));
  try {
    start(request);
  } catch (error) {
    // A browser throws if the address is malformed.
    giveUp(`on error :${error}`);
  }
}
