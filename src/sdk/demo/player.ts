/** What the demo channel stores for the player: user data, a clipboard and a profile. */
import type { StagePlace } from '../bus/commands';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

/**
 * The key has the module's name in front, which keeps it apart from other items in the same
 * storage, such as the cloud copy.
 */
const USER_DATA_KEY = 'CVModuleVuzirUrur.userData';

const PROFILE = { avatarUrl: 'res/games/crown.png', gender: 1, nickName: '模拟用户' };
const PERMISSION_BUTTON = 'AccreditButton';
const BUTTON_SIZE = { width: 100, height: 100 };
const UPPER_LEFT = { x: 0, y: 1 };

export function answerForPlayer(demo: CVModuleVuzirUrur) {
  answerUserData(demo);
  answerClipboard(demo);
  answerProfile(demo);
}

function answerUserData(demo: CVModuleVuzirUrur) {
  const { storage } = demo.sdk;
  demo.answer('/c/saveUserData', ({ userData = '' }) => {
    // A refusal skips the write, so the earlier data survives. Success needs both the decision and
    // a write that worked.
    const isStored = demo._confirm('模拟用户存档') && storage.setStorage(USER_DATA_KEY, userData);
    demo.reply('/c/saveUserDataResult', isStored);
  });
  demo.answer('/c/getUserData', () => {
    const isGood = demo._confirm('模拟获取用户存档');
    // If nothing was saved yet, the request still succeeds, with an empty text.
    const userData = isGood ? (storage.getStorage(USER_DATA_KEY) ?? '') : '';
    demo.reply('/c/getUserDataResult', isGood, { userData });
  });
}

function answerClipboard(demo: CVModuleVuzirUrur) {
  demo.answer('/c/setClipboardData', ({ clipboardData, userData }) => {
    const isGood = demo._confirm('模拟设置剪切板内容');
    // The clipboard hooks of CVModuleVuzirUrur use this same field, so both ways see one text. A
    // refusal keeps the previous one.
    if (isGood) demo.clipboardData = clipboardData;
    demo.reply('/c/setClipboardDataResult', isGood, { clipboardData, userData });
  });
  demo.answer('/c/getClipboardData', ({ userData }) => {
    const isGood = demo._confirm('模拟获取剪切板内容');
    demo.reply('/c/getClipboardDataResult', isGood, { clipboardData: isGood ? demo.clipboardData : '', userData });
  });
}

function answerProfile(demo: CVModuleVuzirUrur) {
  const { rects } = demo.sdk.moduleCheckerManager;
  // Only the position is taken from the style; the size is fixed. A missing style puts the mark at
  // 0, 0.
  const markButton = (name: string, { x, y }: StagePlace = { x: 0, y: 0 }) =>
    rects?.showReferenceRect(name, { x, y, ...BUTTON_SIZE }, UPPER_LEFT);

  demo.answer('/c/getUserInfoMsg', ({ userData = '', style }) => {
    const isGood = demo._confirm('模拟微信授权？');
    demo.reply('/c/getUserInfoMsgResult', isGood, { userData, userInfo: isGood ? PROFILE : undefined });
    // The mark appears whatever the decision, since it shows where the button would be.
    markButton('getUserInfoMsg', style);
  });

  demo.answer('/c/openUserInfoAccreditButton', ({ userData = '', style }) => {
    // Here a refusal plays the case of a player who has already agreed: the code is 0 and no
    // button is marked.
    if (!demo._confirm('模拟创建微信用户信息授权按钮？')) {
      demo.reply('/c/openUserInfoAccreditButtonResult', false, { msg: '用户已授权', userData });
      return;
    }
    markButton(PERMISSION_BUTTON, style);
    // The order matters to the game: it hears that the button exists before it receives the
    // profile.
    demo.reply('/c/openUserInfoAccreditButtonResult', true, { msg: '创建用户信息授权按钮成功', userData });
    // The demo continues as if the player had tapped the button and agreed.
    demo.reply('/c/getUserInfoMsgResult', true, { userData, userInfo: PROFILE });
  });

  demo.answer('/c/closeUserInfoAccreditButton', () => {
    demo.reply('/c/closeUserInfoAccreditButtonResult', true, { msg: '关闭用户信息授权按钮成功' });
    // The name must be the one used for opening, or the mark would stay on the screen.
    rects?.hideReferenceRect(PERMISSION_BUTTON);
  });
}
