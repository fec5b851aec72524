/** A publisher fills in all texts that players see. */
import { expect, onTestFinished, test, vi } from 'vitest';
import { textWidth } from '../../content/kit/node';
import type { Label } from '../../src/platform';
import type { AnyPanel } from '../../src/start/Sample';
import { SCREENS } from '../../tools/shot/screen';
import { Game } from './Game';
import { shownBelow } from './onScreen';
import { tapInSettingBox } from './services';

/** The letters of the health advice, which is as important to the law as the publisher's own texts. */
const READABLE = 15;
const NAME = '杭州岚鸦互动网络科技有限公司';
const MAIL = 'customer-service@fairy-cottage-dress-up.example.com';
const CONTACT = `${NAME}客户服务中心：${MAIL}`;
const SETTINGS = {
  s_sdk_licence_info: `著作权人：${NAME}/n出版单位：${NAME}/n${'批准文号：国新出审[2020]1234号　'.repeat(6)}\n备案号：1234`,
  s_sdk_age_level_info: `${NAME}提醒：\n${'本游戏适合年满8周岁的用户。'.repeat(50)}`,
  s_support_mail: MAIL,
  t_customer_service_info: [CONTACT],
  t_sdk_privacyPolicy_dataArray: [{ name: `${NAME}儿童个人信息保护规则及监护人须知`, url: 'missing.json' }],
  t_sdk_cop_default_cop: { b_advanced_setting: 1, s_kefu_text: `${CONTACT}\n电话：0571-12345678` },
};

/** Says what keeps players from reading a text. */
function faultsOf({ text, lines, fontSize, leading, width, height, wordWrap }: Label): string[] {
  const size = wordWrap ? fontSize : fontSize * Math.min(1, width / textWidth(text, fontSize));
  const needed = lines.length * (fontSize * 1.2 + leading) - leading;
  return [
    ...(size < READABLE ? [`is only ${Math.round(size)} pixels high`] : []),
    ...(needed > height + 1 ? ['is longer than its box'] : []),
    ...(/[\\/]n/.test(text) ? ['shows the sign for a new line'] : []),
  ].map((fault) => `"${text}" ${fault}`);
}
/** The publisher's texts on the screen must all be readable. */
function read(game: Game, panel?: AnyPanel) {
  const texts = (shownBelow(game.stage) as Label[]).filter(({ text }) => text?.includes(NAME) || text?.includes(MAIL));
  expect(texts).not.toEqual([]);
  expect([...texts.flatMap(faultsOf), ...(panel ? game.playtest.clashesOn(panel) : [])]).toEqual([]);
}

test.each(SCREENS)('on a screen of %i x %i all texts of the publisher can be read', async (...screen) => {
  vi.stubEnv('VITE_SDK_SETTINGS', JSON.stringify(SETTINGS));
  onTestFinished(() => void vi.unstubAllEnvs());
  const game = await Game.start(undefined, 0, { screen, connection: () => ({ delay: 1 }) });
  game.waitToTap('PanelLoading/cc_buttonAgeTip');
  read(game, 'PanelLoading');
  game.tap('PanelLoading/cc_buttonAgeTip');
  game.waitToTap('PanelAgeTipDialog2/cc_buttonYes');
  read(game, 'PanelAgeTipDialog2');
  const notice = game.find('PanelAgeTipDialog2/cc_descLabel')!;
  game.swipe({ x: screen[0] / 2, y: 600 }, { x: screen[0] / 2, y: 400 });
  expect(notice.y).toBeLessThan(-100);
  game.tap('PanelAgeTipDialog2/cc_buttonYes');

  game.setConnection(() => ({}));
  game.waitFor('PanelSplash', 60);
  read(game, 'PanelSplash');
  game.playtest.skipTutorial();
  game.playtest.skipGreetings();
  game.enterHub();
  tapInSettingBox(game, 'buttonSetting');
  game.waitFor('PanelSetting');
  read(game, 'PanelSetting');
  game.tap('PanelSetting/cc_buttonAdvanced');
  game.run(1);
  read(game);
  game.tap('SdkPrivacy/link1');
  game.run(1);
  read(game);
  for (const panel of ['PanelAddress', 'PanelActiveRule'] as const) {
    game.openSample(panel);
    game.run(1);
    read(game, panel);
  }
});

test('an age notice of any length keeps off the badge above it', async () => {
  const game = await Game.startToTitle();
  const panel = 'PanelAgeTipDialog2';
  const covered: number[] = [];
  for (let lines = 1; lines < 20; lines++) {
    const ageLevelInfo = '适合年满8周岁的用户\n'.repeat(lines);
    Object.assign(game.registry.mgrSdk.getBaseChannelInfo()!, { ageLevelInfo });
    game.openSample(panel);
    if (game.playtest.coversOn(panel).length > 0) covered.push(lines);
    game.tap(`${panel}/cc_buttonYes`);
    game.run(1);
  }
  expect(covered).toEqual([]);
});
