/** Requests over the network. */
import { HttpRequest } from '../../platform';

const FORM = 'application/x-www-form-urlencoded;charset=utf-8';

interface PostRequest {
  url: string;
  postData: string;
  timeoutMillisecond?: number;
  contentType?: string;
  success: (answer: string) => void;
  fail: (reason: string) => void;
}

/** Posts data, and calls either `success` or `fail`. `fail` gets "timeout" or the error. */
export function httpPost(options: PostRequest) {
  const { url, postData, timeoutMillisecond = 0, contentType = FORM, success, fail } = options;
  const request = new HttpRequest();
  request.timeout = timeoutMillisecond;
  request.on('COMPLETE', request, (answer) => {
    const isGood = request.status >= 200 && request.status < 300;
    if (isGood) success(String(answer));
    else fail(`on error :${request.status}`);
  });
  request.on('ERROR', request, (reason) => fail(reason === 'timeout' ? reason : `on error :${reason}`));
  request.send(url, postData, 'post', 'text', { 'Content-Type': contentType });
}

/** Reads the game's data file. @public For services outside the channel. */
export function requestHttp(caller: object, complete: (text: string) => void, error: (reason: string) => void) {
  const request = new HttpRequest();
  request.timeout = 10_000;
  request.once('COMPLETE', request, (text) => complete.call(caller, String(text)));
  request.once('ERROR', request, (reason) => error.call(caller, reason));
  request.send('res/data.data');
}
