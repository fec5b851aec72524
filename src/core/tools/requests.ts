/** Requests over the network. */
import type { Done } from '../../contracts/shared';
import { HttpRequest } from '../../platform';
import { Timer } from '../Timer';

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
  const { url, postData, timeoutMillisecond, contentType = FORM, success, fail } = options;
  const request = new HttpRequest();
  const limit = new Timer((timeoutMillisecond ?? 0) / 1000, 1, () => end(() => fail('timeout')));
  const end = (answer: Done) => {
    request.offAll();
    limit.stop();
    answer();
  };
  request.on('COMPLETE', request, (answer) => {
    const isGood = request.status >= 200 && request.status < 300;
    end(() => (isGood ? success(String(answer)) : fail(`on error :${request.status}`)));
  });
  request.on('ERROR', request, (reason) => end(() => fail(`on error :${reason}`)));
  request.send(url, postData, 'post', 'text', { 'Content-Type': contentType });
  if (timeoutMillisecond) limit.start();
}

/** Reads the game's data file. @public For services outside the channel. */
export function requestHttp(caller: object, complete: (text: string) => void, error: (reason: string) => void) {
  const request = new HttpRequest();
  request.timeout = 10_000;
  request.once('COMPLETE', request, (text) => complete.call(caller, String(text)));
  request.once('ERROR', request, (reason) => error.call(caller, reason));
  request.send('res/data.data');
}
