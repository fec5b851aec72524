/** A new player chooses the first doll, and later ones come in their ceremonies. */
import { expect, test, vi } from 'vitest';
import { POWER } from '../../src/contracts/shared';
import { PANEL_LAYER } from '../../src/core/panel/PANEL_LAYER';
import { DAY } from '../../src/core/tools/seconds';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import type { Camera, Label, Sprite, Sprite3D } from '../../src/platform';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { Game } from './Game';
import { readSign, tapSign } from './guideSigns';
import { isScene, shownBelow } from './onScreen';
import { clearRewards, doneQuests, enterHub, tapFinger, tapThrough, waitForFinger } from './services';
import { boundsOf } from './watchHoles';
import { wildTaps } from './wildTaps';

const FINGER = 'finger';

type Ceremony = Sprite & { startAnim(): void };

/** Taps where the finger of a ceremony points, which is enough. */
function answerFinger(game: Game) {
  tapFinger(game);
  expect(game.find(FINGER)).toBeNull();
}

const contractOf = (game: Game) => game.registry.mgrGame.contractIndex;

const below = (node: Sprite3D): Sprite3D[] => [node, ...node.children.flatMap(below)];
/** How much of the ceremony is visible from left to right, for each metre of distance from its camera. */
function widthOfView(game: Game, width: number, height: number) {
  const scene = shownBelow(game.stage).find(isScene)!;
  const camera = below(scene.root).find((node): node is Camera => 'fieldOfView' in node && node.activeInHierarchy)!;
  return (2 * Math.tan((camera.fieldOfView * Math.PI) / 360) * width) / height;
}
/** Reads what the guide says, and chooses a doll. */
function choose(game: Game, doll: number) {
  game.waitToTap('PanelGuide/cc_msgMask');
  game.run(1);
  // The player taps the words, and continues to tap there.
  const { x, y } = game.lookAt('PanelGuide/cc_msgLabel');
  for (let taps = 0; taps < 4; taps++) {
    game.tapAt(x, y);
    game.run(1);
  }
  game.waitToTap('PanelContractInit/cc_buttonOk');
  game.tap(`PanelContractInit/cc_buttonRole${doll}`);
  game.run(0.5);
  game.tap('PanelContractInit/cc_buttonOk');
}

test.each([
  [576, 1024, 0],
  [576, 1252, 5],
  [768, 1024, 3],
])('at %i by %i a new player chooses doll %i, and finds her on the hub', async (width, height, doll) => {
  const game = await Game.newPlayer({ withGuides: true, screen: [width, height] });
  expect(contractOf(game)).toBeNull();
  game.tap('PanelSplash/cc_bg');
  choose(game, doll);
  // The player hits the button twice, and then taps anywhere.
  game.tapAt(width / 2, height / 2 + 394);
  game.until(() => contractOf(game) === doll);
  game.tapAt(20, 20);
  waitForFinger(game);
  // The doll's box is as wide as an upright screen.
  expect(widthOfView(game, width, height)).toBeGreaterThan(0.4);
  answerFinger(game);
  answerFinger(game);
  game.waitFor('PanelMain', 20);
  expect(game.playtest.isOpen('PanelContractInit')).toBe(false);
  // Her clothes are a gift, and complete no quest.
  expect(doneQuests(game)).toEqual([]);
  // The tutorial continues there.
  game.until(() => readSign(game.playtest) !== null, 20);

  const nextDay = await enterHub(game, DAY);
  expect(contractOf(nextDay)).toBe(doll);
});

test('on a slow connection the chosen doll waits alone, and the sign is below her', async () => {
  const game = await Game.newPlayer({ withGuides: true });
  game.tap('PanelSplash/cc_bg');
  choose(game, 2);
  game.setConnection(() => ({ delay: 5 }));
  game.run(2.5);
  const shown = shownBelow(game.stage).filter(({ alpha }) => alpha > 0);
  const figures = shown.filter(({ texture }) => /character|pnl_loading/.test(texture?.url ?? ''));
  expect(figures.map(({ texture }) => texture?.url)).toEqual(['res/icon/character/2.png']);
  const words = shown.find((node) => (node as Label).text === '加')!;
  expect(boundsOf(words).top).toBeGreaterThan(boundsOf(figures[0]!).bottom + 50);
});

test('a player who leaves during the ceremony keeps the doll', async () => {
  const game = await Game.newPlayer({ withGuides: true });
  game.tap('PanelSplash/cc_bg');
  game.waitToTap('PanelGuide/cc_msgMask');
  const again = await Game.startToTitle(game, 60, { withGuides: true });
  again.tap('PanelSplash/cc_bg');
  choose(again, 2);
  waitForFinger(again);
  const later = await enterHub(again, DAY);
  expect(contractOf(later)).toBe(2);
});

test('a child who is faster than the guide still finds the tutorial on the hub', async () => {
  const connection = (url: string) => ({ delay: url.includes('tiannv') || url.includes('PanelGuide') ? 6 : 0 });
  const game = await Game.newPlayer({ withGuides: true, connection });
  game.tap('PanelSplash/cc_bg');
  game.waitFor('PanelContractInit', 30);
  // The guide gets no message about the taps on the box and the gem.
  const { mgrGuide } = game.registry;
  const { sendMsgKey } = mgrGuide;
  mgrGuide.sendMsgKey = (key) => {
    if (!key.startsWith('CLICK_CONTRACT')) sendMsgKey.call(mgrGuide, key);
  };
  for (let turn = 0; turn < 60 && !game.panels.includes('PanelMain'); turn++) {
    tapSign(game);
    game.run(1);
  }
  mgrGuide.sendMsgKey = sendMsgKey;
  game.until(() => readSign(game.playtest) !== null, 20);
});

/** Starts the ceremony in the same way as a panel, which then closes. A second call changes nothing. */
function contract(game: Game, context: ConstructorParameters<typeof game.registry.ContractAnim>[0]) {
  const ceremony = new game.registry.ContractAnim({ ...context, finishCallback: () => ceremony.destroy() });
  game.stage.addChild(ceremony);
  ceremony.startAnim();
  ceremony.startAnim();
  return ceremony;
}

test.each([
  ['ceremony', 6],
  ['film', 26],
])('a tap on a dialog does not reach the %s below', async (_name, nextContract) => {
  const game = await enterHub();
  const { mgrPanel } = game.registry;
  mgrPanel.getLayerNode(PANEL_LAYER.UI).addChild(contract(game, { nextContract }));
  const { x, y } = waitForFinger(game);
  game.registry.mgrAlert.alertDialog('提示');
  game.waitFor('PanelDialog');
  game.run(1);
  game.tapAt(x, y);
  expect(game.find(FINGER)).not.toBeNull();
  game.playtest.close('PanelDialog');
  game.run(1);
  answerFinger(game);
});

test('a doll replaces another, once, and is greeted on the hub', async () => {
  const game = await Game.newPlayer({ withGreetings: true });
  game.enterHub();
  game.tap('PanelSign/cc_buttonGet');
  clearRewards(game);
  game.tap('PanelSign/cc_buttonClose');
  const { mgrSign } = game.registry;
  mgrSign.signData = { ...mgrSign.signData, nextTime: 0 };
  game.run(1);
  const talk = vi.spyOn(game.registry.mgrSound, 'playTalk');
  const commit = vi.spyOn(game.inside.models.mGoal, 'commit');
  const ceremony = contract(game, { nextContract: 6 });
  const changes = () => commit.mock.calls.filter(([action]) => action === 'SWITCH_ROLE').length;
  // It counts at once, because the page may close during the ceremony.
  expect(changes()).toBe(1);
  game.run(1);
  expect([contractOf(game), game.panels]).toEqual([6, []]);
  answerFinger(game);
  answerFinger(game);
  game.waitFor('PanelMain', 20);
  // First the player looks at her new doll.
  game.run(1.5);
  expect(game.panels).toEqual(['PanelMain']);
  game.run(3);
  expect([ceremony.destroyed, game.inside._G.isGuiding, changes()]).toEqual([true, false, 1]);
  expect(game.panels).toEqual(['PanelMain', 'PanelSign']);
  // The doll's last words are not interrupted by a greeting.
  expect(talk.mock.calls.flat()).toEqual(['zlv_34', 'zlv_35']);
});

test('if the bedroom fails to load for a new doll, the hub still leads to the games', async () => {
  const game = await Game.startToTitle();
  const { db, mgrGame } = game.registry;
  mgrGame.contractIndex = 1;
  const bedroom = db.get_model_db(db.MODEL_DB_ID.MainScene)!.resPath;
  game.setConnection((url) => (url === bedroom ? { failure: 404 } : {}));
  game.errors.expect(FAILED_LOAD);
  contract(game, { nextContract: 6 });
  tapThrough(game);
  game.tap('NetworkNotice/button');
  game.waitToTap('PanelMain/cc_buttonPlay');
  game.playtest.wish(ACCOMPANY_GAMES.PAISHOU);
  game.tap('PanelMain/cc_buttonPlay');
  game.waitFor('PanelInside', 20);
});

test('the greetings for a new doll come one after the other', async () => {
  const game = await Game.newPlayer({ withGreetings: true });
  game.enterHub();
  game.tap('PanelSign/cc_buttonClose');
  game.run(1);
  // The garden has been shown, and opens again only for the next present.
  game.playtest.switchOn('share_mode');
  const { cop } = game.registry.db;
  Object.assign(cop, {
    isSupportSubscribe: true,
    b_show_sub: 1,
    b_alert_subscribe: 1,
    isSupportOpenUrl: true,
    open_url_reward_url: 'gift',
    cat_ratios: cop.cat_ratios.map(() => 100),
  });
  contract(game, { nextContract: 6 });
  game.run(1);
  answerFinger(game);
  answerFinger(game);
  game.waitFor('PanelMain', 20);
  for (const panel of ['PanelSubscribe', 'PaneOpenUrlReward', 'PanelDialogCat', 'PanelShare'] as const) {
    game.run(4);
    expect(game.panels).toEqual(['PanelMain', panel]);
    game.playtest.close(panel);
  }
});

test.each([
  ['models', /\/(prop|gem)/],
  ['clips', /\.lani$/],
  ['room', /map_01/],
])('without its %s the ceremony still leads home', async (_, lost) => {
  const game = await enterHub();
  game.errors.allow(FAILED_LOAD);
  game.setConnection((url) => (lost.test(url) ? { failure: 404 } : {}));
  contract(game, { nextContract: 4 });
  for (let taps = 0; taps < 40 && !game.panels.includes('PanelMain'); taps++) {
    game.run(1);
    if (game.find(FINGER)) answerFinger(game);
  }
  game.setConnection(() => ({}));
  game.waitFor('PanelMain');
  expect(contractOf(game)).toBe(4);
});

test.each([
  ['fire', 6, POWER.fire],
  ['water', 6, POWER.water],
  ['fire', 14, POWER.fire],
  ['water', 14, POWER.water],
])('the spirit of %s gives its power to character %i', async (_, nextContract, powerId) => {
  const game = await enterHub();
  contract(game, { nextContract, powerId });
  answerFinger(game);
  waitForFinger(game);
  // The flame floats lower than the box.
  game.tapAt(game.stage.width / 2, game.stage.height / 2 + 60);
  expect(game.find(FINGER) !== null).toBe(powerId === POWER.fire);
  if (powerId === POWER.fire) answerFinger(game);
  game.waitFor('PanelMain', 20);

  const nextDay = await enterHub(game, DAY);
  expect([contractOf(nextDay), nextDay.registry.mgrGame.curRolePowerId]).toEqual([nextContract, powerId]);
});

const LOCKED = 14;

/** What figures and things are made of, except those of the hub. */
const MODELS = /^res\/(model|texture)\/(?!room)/;

test.each<readonly [string, before: number | null, (game: Game) => Ceremony]>([
  ['a doll', null, ({ registry }) => new registry.ContractAnim({ nextContract: 6 })],
  ['a person', null, ({ registry }) => new registry.ContractAnim({ nextContract: 14 })],
  ['a person who follows another one', 14, ({ registry }) => new registry.ContractAnim({ nextContract: 17 })],
  ['the spirit of fire', null, ({ registry }) => new registry.ContractAnim({ nextContract: 6, powerId: POWER.fire })],
  [
    'the spirit of fire, called from the hub,',
    null,
    (game) => {
      game.playtest.goHome();
      game.waitFor('PanelMain');
      game.run(5);
      return new game.registry.ContractAnim({ nextContract: 6, powerId: POWER.fire });
    },
  ],
  ['a princess with a film of her own', null, ({ registry }) => new registry.ContractAnim({ nextContract: 25 })],
  [
    'a character who is locked away',
    null,
    ({ registry }) => new registry.RoleContractLockAnim({ contractIdx: LOCKED, bTheater: true }),
  ],
  ['the deer', null, ({ inside }) => new inside.PetCallAnim()],
])(
  'however little memory there is, %s brings everything along for a child who takes her time',
  async (_, before, create) => {
    const watch = async (megabytes: number, patience: number) => {
      const game = await enterHub();
      const { registry } = game;
      game.frameMs = 100;
      vi.spyOn(game.inside.loader, 'gpuMemory', 'get').mockReturnValue(megabytes * 1024 ** 2);
      if (before) registry.mgrGame.setContractRole(before);
      // She comes from a game: neither a hub below nor a doll in the pool keeps a body in memory.
      game.playtest.enter('PanelCollectRoleDetail');
      game.waitFor('PanelCollectRoleDetail', 30);
      const ceremony = registry.mgrPanel.getLayerNode(PANEL_LAYER.UI).addChild(create(game));
      ceremony.startAnim();
      game.run(1);
      const seen = new Set<string>();
      // Whoever says goodbye may have the same things, so only what is there from the first finger on counts.
      let hasArrived = !(ceremony instanceof registry.ContractAnim);
      // What was freed and must load again comes late.
      game.setConnection((url) => {
        if (hasArrived && MODELS.test(url)) seen.add(url);
        return {};
      });
      for (let seconds = 1; !game.panels.includes('PanelMain'); seconds++) {
        game.run(1);
        hasArrived ||= game.find(FINGER) !== null;
        // The hub brings a doll of its own.
        const isThere = hasArrived && !game.panels.includes('PanelMain');
        const scenes = isThere ? shownBelow(game.stage).filter(isScene) : [];
        for (const { root } of scenes) for (const { name } of below(root)) seen.add(name);
        if (seconds % patience > 0 || !game.find(FINGER)) continue;
        // She also looks at another app for a moment.
        game.layAside(15);
        game.run(2);
        answerFinger(game);
      }
      return [...seen].sort();
    };
    // A little more than the game allows itself.
    expect(await watch(200, 20)).toEqual(await watch(0, 2));
  },
);

test.each([
  ['', /^$/],
  [' without the models', /\/(prop|gem)/],
  [' without her body', /res\/model\/body/],
])('a character is locked away%s, and the story continues on the hub', async (_, lost) => {
  const game = await enterHub();
  game.errors.allow(FAILED_LOAD);
  game.setConnection((url) => (lost.test(url) ? { failure: 404 } : {}));
  const finishCallback = vi.fn(() => {
    scene.destroy();
  });
  const scene = new game.registry.RoleContractLockAnim({ contractIdx: LOCKED, bTheater: true, finishCallback });
  game.stage.addChild(scene);
  scene.startAnim();
  scene.startAnim();
  waitForFinger(game);
  // This is the edge of the area that takes the tap.
  game.tapAt(game.stage.width / 2 + 200, game.stage.height / 2 + 60);
  expect(game.find(FINGER)).not.toBeNull();
  answerFinger(game);
  game.until(() => scene.destroyed, 20);
  game.waitFor('PanelMain');
  game.run(3);
  expect(finishCallback).toHaveBeenCalledOnce();
});

test.each([
  ['the first of four locks', 1, {}],
  ['the last lock', 4, {}],
  ['no lock, because all are open', 7, {}],
  ['nothing, because all files are missing', 2, { failure: 404 }],
])('the key opens %s', async (_, count, delivery) => {
  const game = await enterHub();
  game.run(2);
  game.registry.mgrRoleTest.getRoleTestedCount = () => count;
  if ('failure' in delivery) game.errors.allow(FAILED_LOAD);
  game.setConnection(() => delivery);
  const finishCallback = vi.fn(() => {
    scene.destroy();
  });
  const scene = new game.registry.RoleUnLockAnim({ finishCallback });
  game.stage.addChild(scene);
  scene.startAnim();
  for (let second = 0; second < 30 && !scene.destroyed; second++) {
    game.run(1);
    if (game.find(FINGER)) answerFinger(game);
  }
  game.run(3);
  expect(finishCallback).toHaveBeenCalledOnce();
});

test('the character won at the anniversary asks for her contract, and is on the hub after it', async () => {
  const game = await enterHub();
  game.openSample('PanelConcludeacontract');
  game.run(1);
  const talk = vi.spyOn(game.registry.mgrSound, 'playTalk');
  game.tap('PanelConcludeacontract/cc_buttonGo');
  for (let second = 0; second < 60 && game.playtest.isOpen('PanelConcludeacontract'); second++) {
    game.run(1);
    game.tapAt(game.stage.width / 2, game.stage.height / 2 + 60);
  }
  game.waitFor('PanelMain');
  expect([contractOf(game), game.playtest.isOpen('PanelConcludeacontract')]).toEqual([21, false]);
  // After a film the doll has not spoken yet.
  expect(talk).toHaveBeenLastCalledWith('zlv_36');
});

wildTaps('PanelContractInit');
wildTaps('PanelConcludeacontract');
