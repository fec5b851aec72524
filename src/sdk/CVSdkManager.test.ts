/*
 * Plays the part of the game against a fresh SDK: `ask` sends a command and gives back its
 * answers, while `replies` gathers the answers of the whole run. Most answers wait until the game
 * knows its channel, so several tests send "/c/setVersion" first and then allow for that one extra
 * reply. Other tests pass their own list of modules to `startSdk`, or listen on the bus, to see
 * the order of the start and the pauses.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { host } from '../platform';
import { serverAnswers, setPageHidden } from '../platform/testing';
import { PRIORITY } from './CVConst';
import { CVModuleBase } from './modules/CVModuleBase';
import { CVModuleUserData } from './modules/CVModuleUserData';
import { GENERAL_MODULES } from './modules/CVSdkModuleLoader';
import { BareChannel, startSdk, startServer, WITHOUT_DEMO } from './testing';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('pause and resume alternate, whichever of page, runtime and in-app browser reports them', () => {
  // Both stubs must be in place before `startSdk`, because the SDK registers its callbacks and
  // reads the user agent once, at the end of its start.
  const runtime = { onShow: vi.fn(), onHide: vi.fn() };
  vi.stubGlobal('ks', runtime);
  vi.spyOn(host, 'userAgent', 'get').mockReturnValue('Mobile MicroMessenger/8');
  const { bus } = startSdk().sdk;
  const heard: string[] = [];
  bus.addListener('/sdk/onGamePause', 1, () => heard.push('pause'));
  bus.addListener('/sdk/onGameResume', 1, () => heard.push('resume'));

  // The first argument of the last call is the callback that the SDK gave to the runtime. After it
  // has paused the game, "pagehide" finds the state unchanged and adds nothing.
  runtime.onHide.mock.lastCall?.[0]();
  host.event('pagehide');
  runtime.onShow.mock.lastCall?.[0]();
  expect(heard).toEqual(['pause', 'resume']);
  // The focus resumes the game while the page still counts as hidden, so the page's own return
  // afterwards is no change and the list stays at four.
  setPageHidden(true);
  host.event('focus');
  expect(heard).toEqual(['pause', 'resume', 'pause', 'resume']);
  setPageHidden(false);
  expect(heard).toHaveLength(4);
});

test('broken requests get no answer, but one whose data is null does', () => {
  const { sdk, ask, replies } = startSdk();
  ask('/c/setVersion');
  for (const text of ['<html>', 'null', '{}', '{"cmd":"/c/unknown"}']) sdk.onRequest(text);
  // The one reply is the channel's description. Had it not been requested first, answers to the
  // broken requests would be held back and this count could not reveal them.
  expect(replies).toHaveLength(1);
  expect(ask('/c/openShare', null)).toMatchObject([{ cmd: '/c/shareResult', data: { code: 1 } }]);
});

test('modules start in order with their sub-modules, even if one of them throws, and before the login', () => {
  const steps: string[] = [];
  class Follower extends CVModuleBase {
    override init() {
      steps.push('follower');
      // Each instance adds its own listener, hence two logins: one from the sub-module of `Broken`
      // and one from the module in the list. They hear the login only because it is dispatched
      // after all modules have started.
      this.sdk.bus.addListener('/sdk/initUserLogin', 1, () => steps.push('login'));
    }
  }
  class Broken extends CVModuleBase {
    override loadSubModules = () => [new Follower(this.sdk)];
    override init() {
      steps.push('broken');
      throw new Error();
    }
  }
  startSdk({}, [Broken, Follower]);
  expect(steps).toEqual(['broken', 'follower', 'follower', 'login', 'login']);
});

test.each([
  ['with', WITHOUT_DEMO, true, ['获取失败', '保存成功', '获取成功']],
  ['without', GENERAL_MODULES, false, ['获取失败', '保存失败', '获取失败']],
])('the clipboard of a channel %s one', (_, modules, isSupported, texts) => {
  const { ask } = startSdk({}, modules);
  expect(ask('/c/setVersion')[0]?.data.isSupportClipboardData).toBe(isSupported);
  // The order matters: the first read finds nothing copied yet and fails even with support, and
  // the last one shows whether the text was kept.
  const answers = [
    ...ask('/c/getClipboardData'),
    ...ask('/c/setClipboardData', { clipboardData: 'copied' }),
    ...ask('/c/getClipboardData'),
  ];
  expect(answers.map(({ data }) => data.msg)).toEqual(texts);
  expect(answers[2]?.data.clipboardData).toBe(isSupported ? 'copied' : null);
});

test('testers see that the save record was copied, but not its contents', () => {
  const { sdk, ask } = startSdk();
  // The request is logged on arrival, before it is handled, so the test need not ask for the
  // channel first.
  ask('/c/setUserCloudStorage', { data: '{"address":"花园路一号"}' });
  const log = sdk.sdkCommunicationLog.join();
  expect([log.includes('/c/setUserCloudStorage'), log.includes('花园路')]).toEqual([true, false]);
});

test('the user-data server is asked only if its module is switched on', async () => {
  const kept = new Map<string | null, string | null>();
  const address = await startServer((response, url, body) => {
    const form = new URLSearchParams(body);
    if (body) kept.set(form.get('userId'), form.get('data'));
    const data = kept.get(url.searchParams.get('userId'));
    // On the server 0 means success, whereas the game gets 1 for success. The first read finds no
    // record, so the server's 1 reaches the game as code 0.
    response.end(JSON.stringify({ code: body || data ? 0 : 1, data }));
  });
  const settings = { s_sdk_user_data_save_url: address, s_sdk_user_data_get_url: address };
  const talk = async ({ ask, replies }: ReturnType<typeof startSdk>) => {
    ask('/c/setVersion');
    for (const command of ['/c/getUserData', '/c/saveUserData', '/c/getUserData']) {
      // The "=" and "&" in the text would split the form into other fields if the module sent it
      // unencoded.
      ask(command, { userData: 'a=1&b' });
      // Without this wait the second read could overtake the save.
      await serverAnswers();
    }
    return replies.slice(1).map(({ data }) => data);
  };
  expect(await talk(startSdk(settings, WITHOUT_DEMO))).toEqual([]);

  class SwitchedOn extends CVModuleUserData {
    protected override readonly priority = PRIORITY.MODULE;
  }
  expect(await talk(startSdk(settings, [SwitchedOn, BareChannel]))).toMatchObject([
    { code: 0, msg: '读取存档失败' },
    { code: 1, msg: '存档成功' },
    { code: 1, userData: 'a=1&b' },
  ]);
});
