/** Requests that the demo channel answers without doing anything. */
import { host } from '../../platform';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

interface PlainAnswer {
  /** What is simulated. */
  readonly step: string;
  /** Where it is not the request's name with "Result". */
  readonly reply?: string;
  /** Fields that come back as they were sent. */
  readonly echo: readonly string[];
  /** In place of the usual texts for success and failure. */
  readonly texts?: readonly [string, string];
}

const PLAIN = {
  '/c/openShare': { step: '模拟分享', reply: '/c/shareResult', echo: ['userData'] },
  '/c/shareGameVideo': { step: '模拟分享视频', echo: ['userData'] },
  '/c/addGameToMyFavorite': { step: '模拟添加到收藏', echo: ['userData'] },
  '/c/installShortcut': { step: '模拟添加快捷键图标', echo: ['userData'] },
  '/c/followOfficialAccount': { step: '模拟关注抖音号', echo: ['userData', 'type'] },
  '/c/jumpToVideoView': { step: '模拟跳转视频', echo: ['userData'], texts: ['跳转视频成功', '跳转视频失败'] },
  '/c/jumpLeisureSubject': {
    step: '模拟更多精彩打开',
    echo: ['userData'],
    texts: ['打开盒子广告成功', '打开盒子广告失败'],
  },
  '/c/openUrl': { step: '模拟跳转页面下载应用功能打开', echo: ['userData', 'url'], texts: ['success', 'fail'] },
} as const;

/** Only a box of the page tells of them. */
const REFUSED = {
  '/c/openMoreGame': 'openMoreGame',
  '/c/openCvMoreGame': 'openCvMoreGame',
  '/c/openJf': 'openJf',
  '/c/callPhone': 'CallPhone',
  '/c/cvWebView': 'CvWebView',
  '/c/exitGame': 'ExitGame',
} as const;

export type PlainRequest =
  keyof typeof PLAIN | keyof typeof REFUSED | '/c/getShortcutState' | '/c/getFollowOfficialAccountState';

const entriesOf = <Value>(table: Readonly<Partial<Record<PlainRequest, Value>>>) =>
  Object.entries(table) as [PlainRequest, Value][];

export function answerPlainly(demo: CVModuleVuzirUrur) {
  for (const [command, { step, reply, echo, texts }] of entriesOf<PlainAnswer>(PLAIN)) {
    demo.answer(command, (data) => {
      const isGood = demo._confirm(step);
      const sent = Object.fromEntries(echo.map((field) => [field, data[field]]));
      demo.reply(reply ?? `${command}Result`, isGood, texts ? { ...sent, msg: texts[isGood ? 0 : 1] } : sent);
    });
  }
  // The shortcut is never there yet, and no account is followed.
  demo.answer('/c/getShortcutState', () =>
    demo.sdk.response('/c/getShortcutStateResult', { state: 1, bHasPrompt: true }),
  );
  demo.answer('/c/getFollowOfficialAccountState', ({ type = 1, userData }) =>
    demo.sdk.response('/c/getFollowOfficialAccountStateResult', { code: 1, type, msg: '成功', state: 2, userData }),
  );
  for (const [command, name] of entriesOf<string>(REFUSED)) {
    demo.answer(command, () => host.alert(`h5 cvsdkv6 暂不支持${name}`));
  }
}
