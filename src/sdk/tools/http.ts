/** Requests to the servers of the channel. */
import { HttpRequest } from '../../platform';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';

/** Exactly one of them is called. */
interface Answers {
  readonly success: (text: string) => void;
  /** With the status, or with the reason when there was no answer. */
  readonly fail: (reason: string) => void;
}

const FORM = { 'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8' };

export function httpGet(url: string, answers: Answers) {
  send(answers, (request) => request.send(url));
}
export function httpPost(url: string, body: string, answers: Answers) {
  send(answers, (request) => request.send(url, body, 'post', 'text', FORM));
}

function send({ success, fail }: Answers, start: (request: HttpRequest) => void) {
  const request = new HttpRequest();
  const giveUp = (reason: string) => {
    CVSDK.console.warn('CVTools.http on error:', reason);
    fail(reason);
  };
  request.timeout = CVConfig.getConfig().i_net_timeout;
  request.on('COMPLETE', request, (answer) => {
    if (request.status === 200) success(String(answer));
    else giveUp(`${request.status}`);
  });
  request.on('ERROR', request, giveUp);
  try {
    start(request);
  } catch (error) {
    // The address is none.
    giveUp(`on error :${error}`);
  }
}
