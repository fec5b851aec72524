import { toBase64, toUtf8 } from '../../platform';
import type { TestShell } from '../../platform/testing';
import type { ReplyName, RequestName } from '../bus/commands';
import { DEFAULT_COP, settings } from '../settings/settings';

type Fields = Readonly<Record<string, unknown>>;

/** Returns the fields of the answer to a request, or null for no answer. */
type Answerer = (request: Fields) => object | null;

/** The answers whose names are not just the request's name plus "Result". */
const REPLY_NAMES: Partial<Record<RequestName, ReplyName>> = {
  '/c/setVersion': '/c/channelInfoResult',
  '/c/openPay': '/c/payResult',
  '/c/openShare': '/c/shareResult',
  '/c/useCdkey': '/c/useCdkey',
  '/c/navigateLaunchRewardScene': '/c/launchRewardResult',
};

/** These requests succeed, and their answers contain nothing else. */
const SUCCEEDING: readonly RequestName[] = [
  '/c/openAdv',
  '/c/closeAdv',
  '/c/clickNativeAdv',
  '/c/openPay',
  '/c/openShare',
  '/c/shareGameVideo',
  '/c/openUrl',
  '/c/installShortcut',
  '/c/addGameToMyFavorite',
  '/c/followOfficialAccount',
  '/c/userLogin',
  '/c/userIsLogin',
  '/c/navigateLaunchRewardScene',
  '/c/reportChannelFeedSceneLoaded',
  '/c/requestChannelFeedSubscribe',
];

/**
 * For tests: plays the channel inside a native shell. It talks to the game like an Android shell, keeps all requests,
 * and lets the usual ones succeed. A test changes an answer with `answer` and sends other messages with `say`.
 * @public For a page without a channel.
 */
export class TestChannel {
  /** Every request of the game, the oldest first. */
  readonly requests: { readonly cmd: RequestName; readonly data: Fields }[] = [];

  private readonly answerers = new Map<RequestName, Answerer>();
  private callbackName = '';

  /** `facts` are what the channel says about itself, and `parameters` are its online parameters. */
  constructor(
    readonly shell: TestShell,
    facts: object,
    parameters: object,
  ) {
    shell.classes['demo/CVNativeController'] = {
      initCVSDK: () => '{}',
      setCallFuncName: (name) => {
        this.callbackName = name;
        return '{}';
      },
      sendMsgToSdk: (text) => {
        this.take(text);
        return '{}';
      },
    };

    const cop = Object.entries({ ...DEFAULT_COP, ...parameters });
    const copInfo = JSON.stringify(Object.fromEntries(cop.map(([key, value]) => [key, String(value)])));
    this.answer('/c/setVersion', () => ({ appName: 'testshell', copInfo, ...facts }));
    this.answer('/c/getBaseChannelInfo', () => ({ gameName: settings.s_game_name, isStartGameByTouch: true }));
    for (const name of SUCCEEDING) this.answer(name, () => ({}));
    this.answer('/c/addSubscribe', ({ templateIds }) => ({ successTempleteIds: templateIds }));
    this.answer('/c/checkChannelFeedSubscribeStatus', () => ({ status: 0 }));
    this.answer('/c/getFollowOfficialAccountState', () => ({ state: 2 }));
    this.answer('/c/getShortcutState', () => ({ state: 1, bHasPrompt: false }));
    this.answer('/c/queryShare', () => ({ result: 0 }));
    let cloudCopy: unknown = '';
    this.answer('/c/getUserCloudStorage', () => ({ data: cloudCopy }));
    this.answer('/c/setUserCloudStorage', ({ data }) => {
      cloudCopy = data;
      return {};
    });
  }

  /** Sets how a request is answered from now on. By default, the answer has the code 1 and repeats the request. */
  answer(name: RequestName, answerer: Answerer) {
    this.answerers.set(name, answerer);
  }

  /** Sends the game a message, which arrives in its next frame. */
  say(cmd: ReplyName, data: object = {}) {
    this.shell.callGame(this.callbackName, toBase64(toUtf8(JSON.stringify({ cmd, data }))));
  }

  /** The data of all requests with this name. */
  asked(name: RequestName): Fields[] {
    return this.requests.filter(({ cmd }) => cmd === name).map(({ data }) => data);
  }

  /** Tells the game that an ad was watched: the last one that was asked for, or an earlier one. */
  endAd(request = this.asked('/c/openAdv').at(-1)) {
    this.say('/c/openAdvResult', { ...request, code: 1 });
  }

  private take(text: string) {
    const { cmd, data = {} }: { cmd: RequestName; data?: Fields } = JSON.parse(text);
    this.requests.push({ cmd, data });
    const fields = this.answerers.get(cmd)?.(data);
    if (fields) this.say(REPLY_NAMES[cmd] ?? (`${cmd}Result` as ReplyName), { ...data, code: 1, msg: '', ...fields });
  }
}
