/** The requests that the demo channel answers without doing anything. */
import { host } from '../../platform';
import type { Noted, ReplyName, RequestName } from '../bus/commands';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

/**
 * This replaces the usual wording of _confirm, since here the tester chooses a state and not the
 * success of a step.
 */
const LOGIN_CHOICE = ' 确定（已登录） 取消（未登录）';

/** The kind of account that is followed if the request does not name one. */
const DEFAULT_ACCOUNT_TYPE = 1;
/**
 * The game receives these two as the field "state", separate from the code that says whether the
 * query itself worked.
 */
const NOT_FOLLOWING = 2;
const SHORTCUT_CAN_BE_MADE = 1;

/** A message box says that these are not supported, and no answer follows. */
const REFUSED: readonly (readonly [RequestName, string])[] = [
  ['/c/openMoreGame', 'openMoreGame'],
  ['/c/openCvMoreGame', 'openCvMoreGame'],
  ['/c/openJf', 'openJf'],
  ['/c/callPhone', 'CallPhone'],
  ['/c/cvWebView', 'CvWebView'],
  ['/c/exitGame', 'ExitGame'],
];

export function answerPlainly(demo: CVModuleVuzirUrur) {
  answerLogin(demo);
  answerWithOutcome(demo);

  // There is never a shortcut yet, and no account is followed.
  demo.answer('/c/getShortcutState', () =>
    demo.sdk.response('/c/getShortcutStateResult', { state: SHORTCUT_CAN_BE_MADE, bHasPrompt: true }),
  );
  // The query always succeeds, so no decision is asked for. The msg given here replaces the usual
  // text, because reply spreads the fields last.
  demo.answer('/c/getFollowOfficialAccountState', ({ type = DEFAULT_ACCOUNT_TYPE, userData }) =>
    demo.reply('/c/getFollowOfficialAccountStateResult', true, { type, msg: '成功', state: NOT_FOLLOWING, userData }),
  );

  // These handlers send no reply, so the game must not wait for one.
  for (const [command, name] of REFUSED) {
    demo.answer(command, () => host.alert(`h5 cvsdkv6 暂不支持${name}`));
  }
}

/** The answers about the login have a code but no text. */
function answerLogin(demo: CVModuleVuzirUrur) {
  // The response goes out directly, because demo.reply would add a msg. The fields come last here
  // too, so one named "code" would win.
  const reply = (name: ReplyName, isGood: boolean, fields: Noted = {}) =>
    demo.sdk.response(name, { code: isGood ? 1 : 0, ...fields });

  demo.answer('/c/userLogin', ({ userData = '' }) =>
    reply('/c/userLoginResult', demo._confirm('模拟用户登录'), { userData }),
  );
  demo.answer('/c/userLoginReport', ({ userData = '' }) =>
    reply('/c/userLoginReportResult', demo._confirm('模拟用户数据上报'), { userData }),
  );
  // The code itself is the state here: 1 means logged in and 0 means not.
  demo.answer('/c/userIsLogin', () => reply('/c/userIsLoginResult', demo._confirm('模拟用户登录状态', LOGIN_CHOICE)));
  demo.answer('/c/loginOut', () => reply('/c/loginOutResult', demo._confirm('模拟用户登出', LOGIN_CHOICE)));
}

/** Each of these makes one decision and reports the result. */
function answerWithOutcome(demo: CVModuleVuzirUrur) {
  // The answer is named shareResult, not openShareResult, so the name cannot be derived from the
  // request.
  demo.answer('/c/openShare', ({ userData = '' }) =>
    demo.reply('/c/shareResult', demo._confirm('模拟分享'), { userData }),
  );
  demo.answer('/c/shareGameVideo', ({ userData }) =>
    demo.reply('/c/shareGameVideoResult', demo._confirm('模拟分享视频'), { userData }),
  );
  demo.answer('/c/addGameToMyFavorite', ({ userData }) =>
    demo.reply('/c/addGameToMyFavoriteResult', demo._confirm('模拟添加到收藏'), { userData }),
  );
  demo.answer('/c/installShortcut', ({ userData }) =>
    demo.reply('/c/installShortcutResult', demo._confirm('模拟添加快捷键图标'), { userData }),
  );
  // The same default type as in the state query is sent back, so both answers agree if the request
  // names none.
  demo.answer('/c/followOfficialAccount', ({ type = DEFAULT_ACCOUNT_TYPE, userData }) =>
    demo.reply('/c/followOfficialAccountResult', demo._confirm('模拟关注抖音号'), { type, userData }),
  );
  // The ids go back unchanged whatever the decision, so only the code tells the outcome.
  demo.answer('/c/addSubscribe', ({ templateIds, userData }) =>
    demo.reply('/c/addSubscribeResult', demo._confirm('模拟订阅'), { successTempleteIds: templateIds, userData }),
  );
  demo.answer('/c/navigateLaunchRewardScene', () => {
    // A refusal sends no answer at all, unlike the other requests here. It stands for a start that
    // did not come from the sidebar.
    if (demo._confirm('模拟从侧边栏进入')) demo.reply('/c/launchRewardResult', true);
  });
  demo.answer('/c/jumpToVideoView', ({ userData = '' }) => {
    const isGood = demo._confirm('模拟跳转视频');
    // The msg replaces the usual text of reply, while the code still follows from isGood.
    demo.reply('/c/jumpToVideoViewResult', isGood, { msg: isGood ? '跳转视频成功' : '跳转视频失败', userData });
  });
  demo.answer('/c/jumpLeisureSubject', ({ userData }) => {
    const isGood = demo._confirm('模拟更多精彩打开');
    const msg = isGood ? '打开盒子广告成功' : '打开盒子广告失败';
    demo.reply('/c/jumpLeisureSubjectResult', isGood, { msg, userData });
  });
  // CVModuleVuzirUrur passes this request on to later listeners. This handler opens nothing and
  // only reports the decision.
  demo.answer('/c/openUrl', ({ userData, url }) => {
    const isGood = demo._confirm('模拟跳转页面下载应用功能打开');
    demo.reply('/c/openUrlResult', isGood, { msg: isGood ? 'success' : 'fail', userData, url });
  });
  // Later listeners receive this request as well. The type and intensity are only sent back, and
  // nothing vibrates here.
  demo.answer('/c/phoneVibrate', ({ userData, type, intensity }) => {
    const isGood = demo._confirm('模拟手机振动功能打开');
    demo.reply('/c/phoneVibrateResult', isGood, { msg: isGood ? 'success' : 'fail', userData, type, intensity });
  });
}
