/**
 * The friends' houses: from the hub over the map, with guests, riddles and locked toys, and all of it is there the next
 * time.
 */
import { expect, test } from 'vitest';
import palace from '../../content/houses/scenes/House_TGZ';
import amberPalace from '../../content/houses/scenes/House_WHP';
import type { Scene3D, Sprite } from '../../src/platform';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { SCREENS } from '../../tools/shot/screen';
import { holdAds } from './channel';
import { Game } from './Game';
import { solve } from './houseStagePlay';
import {
  carry,
  declinePuzzle,
  drop,
  enterHouse,
  entries,
  GUEST,
  HOUSE,
  invite,
  leaveHouse,
  MAP,
  makeMoves,
  motionOf,
  OFFER,
  TEN_MINUTES,
  thing,
} from './houseVisits';
import { press } from './presses';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

/** How many effects play in a scene, beside its camera. */
const effectsIn = ({ root }: Scene3D) => root.children.length - 1;

test('a friend is invited, sits down and eats, and is still there later', async () => {
  const game = await enterHub();
  enterHouse(game, 1);
  invite(game, 3);
  const guests = thing(game, GUEST).parent!;
  expect(guests.children.filter(({ name }) => name === GUEST)).toHaveLength(1);
  carry(game, GUEST, 'tgz_stool');
  expect(thing(game, GUEST).parent!.name).toBe('tgzstool-seat');
  drop(game, 'dangao', GUEST);
  game.until(() => motionOf(game, GUEST) === 'eat', 3);
  game.run(3);
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES);
  enterHouse(later, 1);
  expect(thing(later, GUEST).parent!.name).toBe('tgzstool-seat');
  later.tap(`${HOUSE}/cc_buttonInvite`);
  later.run(1);
  const backButtons = entries(later).map((entry) => entry.getChildByName('cc_buttonBack')!);
  const shown = backButtons.filter(({ visible }) => visible);
  expect(shown).toHaveLength(1);
  later.tap(shown[0]!);
  later.run(1);
  expect(later.find(`${HOUSE}/${GUEST}`)).toBeNull();
});

test('a child who has just put something down finds it there, even if the page closes at once', async () => {
  const game = await enterHub();
  enterHouse(game, 1);
  invite(game, 3);
  carry(game, GUEST, 'tgz_stool');
  game.layAside(1);
  const later = await enterHub(game, TEN_MINUTES);
  enterHouse(later, 1);
  expect(thing(later, GUEST).parent!.name).toBe('tgzstool-seat');
});

test.each([
  { screen: [576, 1024], share: 0.5 },
  { screen: [576, 1252], share: 1 },
] as const)('an invited friend is visible above the list of friends: $screen $share', async ({ screen, share }) => {
  const game = await Game.newPlayer({ screen });
  game.enterHub();
  enterHouse(game, 1);
  game.registry.HouseCenter.instance!.scrollToPercent(share, 0);
  game.tap(`${HOUSE}/cc_buttonInvite`);
  game.run(1);
  game.tap(entries(game)[3]!);
  game.run(3);
  const friend = thing(game, GUEST);
  expect(game.targets.some(({ node }) => node === friend)).toBe(true);
});

test.each(SCREENS)(
  'on a screen of %i x %i, the title and the buttons cover nothing in the highest floor',
  async (...screen) => {
    const game = await Game.newPlayer({ screen });
    game.enterHub();
    const covered: string[] = [];
    for (const { houseId } of Object.values(game.inside.db.get_house_db_map())) {
      game.playtest.open(HOUSE, { houseId });
      game.waitFor(HOUSE, 30);
      const house = game.registry.HouseCenter.instance!;
      house.scrollToPercent(0, 0);
      const top = house.housePartRoot!.localToGlobal({ x: 0, y: 0 }).y;
      for (const name of ['cc_spriteTitle', 'cc_buttonClose', 'cc_buttonInvite']) {
        const node = thing(game, name);
        if (node.localToGlobal({ x: 0, y: node.height }).y > top) covered.push(`${houseId}: ${name}`);
      }
      game.playtest.closeAllBut('PanelMain');
      game.run(1);
    }
    expect(covered).toEqual([]);
  },
);

test('three keys open the next floor, for good', async () => {
  const game = await enterHub();
  enterHouse(game, 1);
  const isOpen = () => game.registry.mgrRoleHouse.isFloorUnlock('House_TGZ', 2);
  const wasOpen = palace.ways![0].map((move) => {
    const before = isOpen();
    makeMoves(game, [move]);
    return before;
  });
  expect([wasOpen.includes(true), isOpen()]).toEqual([false, true]);

  const later = await enterHub(game, TEN_MINUTES);
  enterHouse(later, 1);
  expect([later.find(`${HOUSE}/2chuanlian`), later.find(`${HOUSE}/3chuanlian`)?.name]).toEqual([null, '3chuanlian']);
});

test.each([
  { button: 1, house: palace, news: 'PanelRoleHouseTip/cc_buttonYes' },
  { button: 3, house: amberPalace, news: 'PanelRoleHouseMergeOpenTip/cc_buttonSure' },
])('$news is read before a puzzle is offered', async ({ button, house, news }) => {
  const game = await enterHub();
  enterHouse(game, button);
  for (const moves of house.ways!) {
    makeMoves(game, moves.slice(0, -1));
    // So much time must pass between two offers.
    game.run(90);
    makeMoves(game, moves.slice(-1));
    const isOffered = () => game.panels.includes(OFFER);
    if (moves === house.ways!.at(-1)) {
      game.run(3);
      expect(isOffered()).toBe(false);
      // The new toys glitter, but not through this screen.
      const scenes = [game.inside._G.effectScene!, game.registry.HouseCenter.instance!.screen!.scene3DEffect];
      if (house === palace) expect(scenes.map(effectsIn)).toEqual([0, 3]);
      game.tap(news);
    }
    game.until(isOffered, 5);
    declinePuzzle(game);
  }
});

test('an ad opens a closed house once, and another one a toy in it', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonRoleHouse');
  game.waitFor(MAP, 20);
  expect(game.find(`${MAP}/cc_spriteAd5`)).not.toBeNull();
  tapTwice(game, `${MAP}/cc_buttonHouse5`);
  game.waitFor(HOUSE, 40);
  expect(game.registry.mgrRoleHouse.getRoleHouseAdvCount('House_TTB')).toBe(1);
  game.run(2);
  leaveHouse(game);
  expect(game.find(`${MAP}/cc_spriteAd5`)).toBeNull();

  enterHouse(game, 1);
  tapTwice(game, thing(game, 'tgz_bird'));
  game.run(5);
  expect(game.registry.mgrRoleHouse.isPartUnlock('tgz_bird')).toBe(true);
  expect(thing(game, 'tgz_bird').getChildByName('tgz_bird')).toBeNull();
});

test('ads that end during a later visit open the toy, and let the friend in', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const { mgrRoleHouse } = game.registry;
  const FRIEND = '9';
  const TOY = 'tgz_bird';
  enterHouse(game, 1);
  channel.answer('/c/openAdv', () => null);
  const watch = (ask: () => void) => {
    ask();
    game.run(1);
    return channel.asked('/c/openAdv').at(-1);
  };
  const forToy = watch(() => game.tap(thing(game, TOY)));
  const forFriend = watch(() => {
    game.tap(`${HOUSE}/cc_buttonInvite`);
    game.run(1);
    const needsAd = (entry: Sprite) => entry.getChildByName('cc_nodeHead')!.getChildByName('cc_spriteAdv')!.visible;
    game.tap(entries(game).find(needsAd)!);
  });
  leaveHouse(game);
  enterHouse(game, 2);
  channel.endAd(forFriend);
  game.run(1);
  expect(mgrRoleHouse.isRoleUnlock(FRIEND, 'House_TGZ')).toBe(true);
  leaveHouse(game);
  enterHouse(game, 1);
  channel.endAd(forToy);
  game.run(1);
  expect([mgrRoleHouse.isPartUnlock(TOY), thing(game, TOY).getChildByName(TOY)]).toEqual([true, null]);

  // What was earned is kept on a day without videos.
  leaveHouse(game);
  channel.say('/c/advValidCountResult', { video: 0, interstitial: 1 });
  enterHouse(game, 1);
  const [friends] = mgrRoleHouse.getroleList();
  expect(friends).toContain(FRIEND);
  expect(
    friends.every((id) => mgrRoleHouse.isRoleUnlock(id, 'House_TGZ') || !mgrRoleHouse.isVideoUnlock(id, 'House_TGZ')),
  ).toBe(true);
});

test('a house in which she has played on a day without videos is still open the next day', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const PLAYED = 5;
  const OTHER = 6;
  channel.say('/c/advValidCountResult', { video: 0, interstitial: 1 });
  enterHouse(game, PLAYED);
  channel.say('/c/advValidCountResult', { video: 1, interstitial: 1 });
  leaveHouse(game);
  const isClosed = (button: number) => game.find(`${MAP}/cc_spriteAd${button}`) !== null;
  expect([isClosed(PLAYED), isClosed(OTHER)]).toEqual([false, true]);
});

test('the jumps lead directly into their houses, where a closed one asks for its ad', async () => {
  const game = await enterHub();
  const jumps = [
    ['LTW', null],
    ['WGL', 'PanelAdvDialog'],
    ['TTB', 'PanelRoleHouseUnlockTTB'],
    ['SHC', 'PanelRoleHouseUnlockTTB'],
    ['WHP', 'PanelRoleHouseUnlockTTB'],
  ] as const;
  for (const [id, offer] of jumps) {
    game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL[`ROLE_HOUSE_${id}`]);
    game.until(() => game.registry.HouseCenter.instance?.houseId === `House_${id}`, 30);
    game.run(3);
    const isOpen = () => game.registry.mgrRoleHouse.getRoleHouseAdvCount(`House_${id}`) > 0;
    if (!offer) continue;
    expect([id, game.playtest.isOpen(offer), isOpen()]).toEqual([id, true, false]);
    game.tap(`${offer}/cc_buttonYes`);
    game.run(3);
    expect([id, game.playtest.isOpen(offer), isOpen()]).toEqual([id, false, true]);
  }
});

test.each([
  ['WGL', 'PanelAdvDialog'],
  ['TTB', 'PanelRoleHouseUnlockTTB'],
] as const)('a player who is back in %s when her ad ends is not asked for another one', async (id, offer) => {
  const game = await enterHub();
  const ads = holdAds(game);
  const enter = () => {
    game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL[`ROLE_HOUSE_${id}`]);
    game.waitFor(HOUSE, 30);
    game.until(() => game.playtest.isOpen(offer), 10);
    game.run(1);
  };
  enter();
  game.tap(`${offer}/cc_buttonYes`);
  game.run(1);
  leaveHouse(game);
  enter();
  ads.end();
  game.run(3);
  declinePuzzle(game);
  expect(game.panels.slice(-1)).toEqual([HOUSE]);
});

test('two thumbs that tap while a closed house opens do not lose its offer', async () => {
  const game = await enterHub();
  const offer = 'PanelRoleHouseUnlockTTB';
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.ROLE_HOUSE_TTB);
  game.waitFor(HOUSE, 30);
  const whereYesWillBe = { x: 288, y: 700 };
  for (let taps = 0; taps < 10; taps++) {
    game.tapAt(100, 400);
    game.run(0.1);
    if (game.playtest.isOpen(offer)) game.tapAt(whereYesWillBe.x, whereYesWillBe.y);
    game.run(0.1);
  }
  expect(game.lookAt(`${offer}/cc_buttonYes`)).toEqual(whereYesWillBe);
});

test('a sign leads to its puzzle, whose prize takes its place in the house', async () => {
  const game = await enterHub();
  enterHouse(game, 1);
  const old = 'lianhuatai';
  const better = 'bc_02';
  // The sign has the name of the thing on which it hangs.
  game.tap(thing(game, `${old}/${old}`));
  press(game, 'PanelRoleHouseStagePreviewWithReward/cc_buttonStart');
  game.waitFor('PanelRoleHouseStage', 30);
  game.run(3);
  solve(game, '201');
  game.waitFor('PanelRoleHousePartUpgrade', 30);
  tapTwice(game, 'PanelRoleHousePartUpgrade/cc_buttonUpgradeAd');
  press(game, 'PanelItemGet/cc_buttonClose');
  game.waitFor(HOUSE, 30);
  game.run(5);
  expect([thing(game, better).name, game.find(`${HOUSE}/${old}`)]).toEqual([better, null]);
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES);
  enterHouse(later, 1);
  expect([thing(later, better).name, later.find(`${HOUSE}/${old}`)]).toEqual([better, null]);
});

wildTaps(MAP);
wildTaps(HOUSE);
