/** The game with a connection that breaks, is slow, or never delivers a file. */
import { expect, test, vi } from 'vitest';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { GModel } from '../../src/render/models/GModel';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { FAILED_LOAD, LOSSES } from '../../tools/ErrorLog';
import { hasTurn, todaysShare } from '../today';
import { Game } from './Game';
import { skipFirstRun } from './guideSigns';
import { homeOf } from './onHub';
import { press, pressUntil, turnBack } from './presses';
import { Room } from './Room';
import { enterHub } from './services';

const GAP_FRAMES = 600;
/**
 * An interruption starts at each of the first files, and then at every fifth: at half of them today, at the others
 * tomorrow.
 */
const FIRST_FILES = 8;
const EVERY = 5;
const DAYS = 2;
/** Each of the files before the title is lost once in this many days. */
const FILE_DAYS = 6;

const dollOf = (game: Game) => homeOf(game)?.avatar;

/** The doll's parts, and the picture on each material. */
function lookOf(game: Game) {
  const doll = dollOf(game)!;
  const parts = doll.getWearParts();
  const worn = Object.values(parts).flatMap((partId) => doll.getPartById(partId!)!.views);
  const models: GModel[] = [doll.baseBody, doll.baseFace, ...worn.flatMap(({ model }) => model ?? [])];
  const pictures = models.map((model) => model.sharedMaterials.map(({ albedoTexture }) => albedoTexture?.url));
  return { parts, pictures };
}

/** Plays until the hub is open. The connection fails for ten seconds, starting with the request of this number. */
async function startWithGap(firstLost: number) {
  let requests = 0;
  let framesLeft = 0;
  const lost = new Set<string>();
  const connection = (url: string) => {
    requests += 1;
    if (requests === firstLost) framesLeft = GAP_FRAMES;
    if (framesLeft === 0) lost.delete(url);
    // The requests that only check the connection do not have to arrive either.
    else if (!/\.mp3$|\?/.test(url)) lost.add(url);
    return framesLeft > 0 ? { failure: 0 } : { delay: 0.05 };
  };
  const game = await Game.start(undefined, 0, { connection });
  // Nobody waits for a sound: it is requested again the next time it is played.
  game.errors.allow(/\.mp3 failed to load|load \[.*\.mp3\]/);
  let wasSilent = false;
  const runUntil = (isSo: () => boolean) =>
    game.until(() => {
      if (framesLeft === GAP_FRAMES / 4 && lost.size > 0) wasSilent = game.pageNotices.length === 0;
      framesLeft = Math.max(0, framesLeft - 1);
      return isSo();
    }, 40);

  const isFree = () => !game.find('PanelLoading') && !game.find('PanelReconnectDialog');
  runUntil(() => game.panels.includes('PanelSplash') && isFree() && !game.find('PanelPanelLoading'));
  game.playtest.skipTutorial();
  game.playtest.skipGreetings();
  game.tap('PanelSplash/cc_bg');
  runUntil(() => !!dollOf(game)?.isInit && framesLeft === 0 && lost.size === 0 && isFree());
  game.run(0.5);
  return { game, requests, wasSilent };
}

test('an interruption of ten seconds never stops the start', async () => {
  const { game: undisturbed, requests } = await startWithGap(0);
  const expected = { look: lookOf(undisturbed), wasSilent: false, notices: [], hasFailed: false };
  expect(requests).toBeGreaterThan(50);
  for (let request = 1; request <= requests; request += request < FIRST_FILES ? 1 : EVERY) {
    if (!hasTurn(request, DAYS)) continue;
    const { game, wasSilent } = await startWithGap(request);
    const found = { look: lookOf(game), wasSilent, notices: game.pageNotices, hasFailed: !!game.find('NetworkNotice') };
    expect(found, `interruption from request ${request} on`).toEqual(expected);
  }
});

/** Starts the game without the files whose URLs match. */
async function startWithout(files: RegExp) {
  const game = await Game.start(undefined, 0, { connection: (url) => (files.test(url) ? { failure: 404 } : {}) });
  game.errors.expect(FAILED_LOAD);
  game.errors.allow(/it lacks/);
  return game;
}

/** The same, until the hub is open. */
async function comeHomeWithout(files: RegExp) {
  const game = await startWithout(files);
  game.waitFor('PanelSplash', 60);
  game.playtest.skipTutorial();
  game.playtest.skipGreetings();
  game.enterHub();
  return game;
}

test('without a connection the doll still moves and answers taps', async () => {
  const game = await enterHub();
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  const doll = dollOf(game)!;
  const answers = vi.spyOn(doll, 'playHuDong');
  const head = game.inside.findChild(doll.baseBody.node, 'Bip001 Head')!;
  for (let looks = 0; looks < 60; looks++) {
    const { x, y, z } = head.transform.position;
    if (game.find('PanelReconnectDialog')) press(game, 'PanelReconnectDialog/cc_buttonYes');
    else game.tap('PanelMain/cc_touchNode');
    game.run(1);
    expect(head.transform.position).not.toEqual({ x, y, z });
  }
  expect(answers.mock.results.filter(({ value }) => value).length).toBeGreaterThan(7);
});

test('a question is asked without the button of its banner', async () => {
  const game = await startWithout(/vbuttonAdBanner/);
  game.waitFor('PanelSplash', 60);
  game.registry.mgrAlert.alertDialog('?');
  game.waitFor('PanelDialog');
  expect(game.find('NetworkNotice')).toBeNull();
});

test('without any effects the player still gets home and into the makeup room', async () => {
  const game = await comeHomeWithout(/^res\/effect\/.*\.lh$|pnl_loading\/role/);
  game.tap('PanelMain/cc_buttonFree');
  game.waitFor('PanelRoom');
  expect(game.find('NetworkNotice')).toBeNull();
});

test.each(['model', 'picture'])('without the %s of her dress the doll wears another', async (kind) => {
  const first = await enterHub();
  const { parts } = lookOf(first);
  const model = dollOf(first)!.getPartByType(PART_TYPE.dress)!.views[0]!.model!;
  const url = kind === 'model' ? model.resourceName : model.sharedMaterial.albedoTexture!.url;

  const game = await startWithout(new RegExp(url));
  game.waitFor('PanelSplash', 60);
  game.enterHub();
  const spare = lookOf(game).parts;
  expect(spare).toEqual({ ...parts, [PART_TYPE.dress]: expect.any(String) });
  expect(spare[PART_TYPE.dress]).not.toBe(parts[PART_TYPE.dress]);
  expect([game.registry.mgrPart.partsWear, game.find('NetworkNotice')]).toEqual([parts, null]);
});

test('without the pictures of face, body and rooms the doll can still be dressed', async () => {
  const game = await comeHomeWithout(/^res\/texture\/(doll\/body|face\/(skin|nothing)|room\/\w+)\.webp$/);
  expect(dollOf(game)?.isInit).toBe(true);
  game.tap('PanelMain/cc_buttonFree');
  expect(new Room(game).list.length).toBeGreaterThan(0);
  expect(game.find('NetworkNotice')).toBeNull();
});

test('without its first scene the page says that the game cannot start', async () => {
  const game = await startWithout(/^MainScene/);
  game.errors.allow(/holds no scene/);
  game.until(() => game.pageNotices.includes('cannotStart'), 1);
});

test('whatever file the server has lost, the game opens its title, or says that it cannot', async () => {
  const files = new Set<string>();
  const listen = (url: string) => {
    files.add(url);
    return {};
  };
  (await Game.start(undefined, 0, { connection: listen })).waitFor('PanelSplash', 60);
  for (const lost of todaysShare([...files], FILE_DAYS)) {
    const connection = (url: string) => (url === lost ? { failure: 404 } : {});
    const game = await Game.start(undefined, 0, { connection });
    game.errors.allow(...LOSSES);
    const speaks = () => game.pageNotices.length > 0 || game.find('NetworkNotice') !== null;
    expect(() => game.until(() => game.panels.includes('PanelSplash') || speaks(), 20), lost).not.toThrow();
  }
});

test.each([
  { first: 'buttonFree', second: 'buttonEntrust', opens: 'PanelRoom', stays: 'PanelPhone' },
  { first: 'buttonEntrust', second: 'buttonFree', opens: 'PanelPhone', stays: 'PanelRoom' },
])('with late files a second tap does nothing after $first', async ({ first, second, opens, stays }) => {
  const game = await enterHub();
  game.setConnection(() => ({ delay: 0.3 }));
  // Memory is freed at each curtain, so the second curtain is the one that might load late.
  game.tap('PanelMain/cc_buttonFree');
  new Room(game);
  game.tap('PanelRoom/cc_btnBack');
  game.waitFor('PanelMain', 30);
  game.run(4);

  const { x, y } = game.placeOf(game.find(`PanelMain/cc_${second}`)!)!;
  game.tap(`PanelMain/cc_${first}`);
  expect(game.find('PanelGameLoading1') ?? game.find('PanelPanelLoading')).not.toBeNull();
  game.until(() => {
    game.tapAt(x, y);
    return game.panels.includes(opens);
  });
  game.run(4);
  expect(game.panels).not.toContain(stays);
});

test.each([
  { way: 'buttonDaily', lost: 'panel' },
  { way: 'buttonFree', lost: 'game behind the curtain' },
])('without a connection the player can leave the $lost that is loading, and try again later', async ({ way }) => {
  const game = await enterHub();
  game.setConnection(() => ({ failure: 0 }));
  game.errors.allow(/\.mp3/);
  game.tap(`PanelMain/cc_${way}`);
  turnBack(game);
  game.waitToTap(`PanelMain/cc_${way}`, 10);
  expect(game.panels).toEqual(['PanelMain']);

  game.setConnection(() => ({}));
  game.run(5);
  expect(game.panels).toEqual(['PanelMain']);
  game.tap(`PanelMain/cc_${way}`);
  game.until(() => game.panels.length > 1 || !game.panels.includes('PanelMain'), 20);
  expect(game.find('NetworkNotice')).toBeNull();
});

test('without a connection the player gets home from a screen that opens by itself, even if its view is missing', async () => {
  const game = await enterHub();
  game.openSample('PanelSuitType');
  game.run(2);
  game.splitViews();
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  game.registry.mgrAlert.openPanelLoading('PanelSzz');
  turnBack(game);
  game.until(() => game.panels.join() === 'PanelMain', 20);
  game.waitToTap('PanelMain/cc_buttonFree');
  game.setConnection(() => ({}));
  game.run(5);
  expect(game.panels).toEqual(['PanelMain']);
});

test('what would not load without a connection can be put on when the connection is back', async () => {
  const game = await enterHub();
  const { defaultParts } = game.registry.db.get_role_contract_db(14)!;
  const doll = dollOf(game)!;
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  doll.dress(defaultParts);
  turnBack(game);
  game.waitToTap('PanelMain/cc_buttonFree');
  game.setConnection(() => ({}));
  game.run(5);
  doll.dress(defaultParts);
  game.run(2);
  expect(Object.values(doll.getWearParts()).sort()).toEqual([...defaultParts].sort());
});

test('while the present of the day loads the player can do something else, and it appears back on the hub', async () => {
  const game = await Game.newPlayer({ withGreetings: true });
  const delays: Readonly<Record<string, number>> = { 'res/ui/PanelSign.json': 6, 'res/ui/PanelContract.json': 12 };
  game.setConnection((url) => ({ delay: delays[url] ?? 0 }));
  game.enterHub();
  press(game, 'PanelMain/cc_buttonSwitchRole');
  game.waitFor('PanelContract', 20);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain', 'PanelContract']);
  press(game, 'PanelContract/cc_buttonClose');
  game.waitFor('PanelSign');
});

test('the present of the day appears at once, however long the player has looked at something else', async () => {
  const game = await Game.newPlayer({ withGreetings: true });
  game.setConnection((url) => ({ delay: url === 'res/ui/PanelSign.json' ? 6 : 0 }));
  game.enterHub();
  press(game, 'PanelMain/cc_buttonSwitchRole');
  game.waitFor('PanelContract', 20);
  game.run(45);
  game.errors.allow(/\.mp3/);
  game.setConnection(() => ({ failure: 0 }));
  press(game, 'PanelContract/cc_buttonClose');
  game.waitFor('PanelSign', 2);
});

test('the present of the day does not open again if the player has opened it while it loaded', async () => {
  const game = await Game.newPlayer({ withGreetings: true });
  game.setConnection((url) => ({ delay: url === 'res/ui/PanelSign.json' ? 6 : 0 }));
  game.enterHub();
  press(game, 'PanelMain/cc_buttonSettingBox', 'PanelMain/cc_buttonSign', 'PanelSign/cc_buttonClose');
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);
});

test('an offer that is still loading when the player leaves its screen blocks nothing on the hub', async () => {
  const game = await Game.newPlayer({ withGreetings: true });
  game.setConnection((url) => ({ delay: url.endsWith('PanelSetting.json') ? 100 : 0 }));
  game.registry.mgrAlert.openUnasked('PanelSetting');
  game.enterHub();
  game.waitFor('PanelSign');
});

test('offers that open by themselves wait for the end of a guide that started in the meantime', async () => {
  const game = await enterHub();
  game.registry.mgrAlert.openUnasked('PanelSetting');
  game.registry.mgrGuide.play([game.inside.GUD.waitTime(99)]);
  game.run(5);
  expect(game.panels).toEqual(['PanelMain', 'PanelGuide']);
  game.registry.mgrGuide.forceClose();
  game.waitFor('PanelSetting');
});

test('a game that the player leaves just as it opens does not start its guide on the hub', async () => {
  const game = await enterHub();
  game.playtest.allowGuides();
  skipFirstRun(game);
  game.setConnection(() => ({ delay: 7 }));
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.DANCE_DRAW_INSIDE);
  game.until(() => game.panels.includes('PanelDanceDraw'), 30);
  game.tap('wayBack');
  game.setConnection(() => ({}));
  game.waitFor('PanelMain', 20);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);
});

test('the player can help a client while unrequested offers are still loading', async () => {
  const game = await enterHub();
  game.splitViews();
  game.setConnection((url) => ({ delay: /PanelPartLottery|PanelUnlockJgz/.test(url) ? 100 : 0 }));
  press(
    game,
    'PanelMain/cc_buttonEntrust',
    'PanelPhone/cc_buttonYes',
    'PanelTalk/cc_buttonStart',
    'PanelRoom/cc_btnOk',
    'PanelOver/cc_buttonAdv',
  );
  const wayOn = ['PanelPhoto/cc_buttonOk', 'PanelItemGet/cc_buttonClose', 'PanelFriends/cc_buttonOk'];
  pressUntil(game, () => game.panels.includes('PanelPhone'), wayOn, 60);
});

test('the curtain waits for its own files, whatever else has finished loading', async () => {
  const game = await enterHub();
  game.setConnection((url) => (url.endsWith('.ls') ? { delay: 8 } : {}));
  game.tap('PanelMain/cc_buttonFree');
  // The doll reports the end of a load with every change of her parts.
  dollOf(game)!.setParts(game.registry.mgrPart.partsWear);
  game.run(6);
  expect([game.panels.includes('PanelRoom'), !!game.find('PanelGameLoading1')]).toEqual([false, true]);
  game.waitFor('PanelRoom');
});

test('a panel that opens without an overlay also blocks taps', async () => {
  const game = await enterHub();
  game.setConnection(() => ({ delay: 0.3 }));
  game.registry.mgrPanel.openPanel('PanelSetting');
  game.tap('PanelMain/cc_buttonEntrust');
  game.run(4);
  expect(game.panels).toEqual(['PanelMain', 'PanelSetting']);
});

test.each([
  ['the makeup room', /PanelRoom\.json/, 0],
  ["the client's post", /PanelFriends\.json/, 3],
])('without %s the player gets home from a client, with the reward', async (_, lost, diamonds) => {
  const game = await enterHub();
  game.errors.expect(FAILED_LOAD);
  game.splitViews();
  game.setConnection((url) => (lost.test(url) ? { failure: 404 } : {}));
  const before = game.count(CURRENCY.diamond);
  press(game, 'PanelMain/cc_buttonEntrust', 'PanelPhone/cc_buttonYes', 'PanelTalk/cc_buttonStart');
  const wayOn = [
    'PanelPartLotteryProgress/cc_buttonClose',
    'PanelRoom/cc_btnOk',
    'PanelOver/cc_buttonAdv',
    'PanelPhoto/cc_buttonOk',
  ];
  pressUntil(game, () => game.find('NetworkNotice') !== null, wayOn);
  game.waitFor('PanelMain', 30);
  expect([game.panels, game.count(CURRENCY.diamond) - before]).toEqual([['PanelMain'], diamonds]);
});

test('guides, and questions that were asked before, also open after a game if the connection is lost', async () => {
  const game = await enterHub();
  const { mgrAlert, mgrGuide } = game.registry;
  mgrAlert.alertDialog('?');
  press(game, 'PanelDialog/cc_buttonYes');
  game.playtest.enter('PanelRoom');
  // After half a minute, files that nobody uses can be freed.
  game.run(40);
  game.playtest.goHome();
  game.waitFor('PanelMain', 30);
  game.run(5);

  game.errors.allow(/\.mp3/);
  game.setConnection(() => ({ failure: 0 }));
  mgrAlert.alertDialog('?');
  game.waitFor('PanelDialog', 1);
  press(game, 'PanelDialog/cc_buttonYes');
  mgrGuide.play([game.inside.GUD.waitTime(99)]);
  game.waitFor('PanelGuide', 1);
});
