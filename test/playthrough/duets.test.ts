/** Dance-with-me: strokes on the pad call partners and dances, and these bring two characters with their suits. */
import { expect, test } from 'vitest';
import { DAY, HOUR } from '../../src/core/tools/seconds';
import type { Sprite } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { holdAds } from './channel';
import { drawLine } from './dancePlay';
import { Game } from './Game';
import { press, pressTwice, pressUntil } from './presses';
import { clearRewards, enterHub, listOf, tapTwice, wakeDoll, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const PANEL = 'PanelDanceWithMe';
const CALL = `${PANEL}/cc_buttonCallPartner`;
/** Where the first of the two is called. */
const CALLING = 'PanelMengJingKeCenContract';
const DREAMER = { role: 23, suit: '50', chip: 'meng_jing_ke_cen_chip' };
const PRINCESS = { role: 25, suit: '53', chip: 'huanjing_tang_gong_zhu_chip' };
const COINS = 400;

function callPartner(game: Game) {
  pressTwice(game, CALL);
  press(game, `${PANEL}/cc_buttonColor3`);
  drawLine(game, PANEL);
  tapTwice(game, `${PANEL}/cc_buttonOk`);
}
/**
 * A whole dance, up to the coins. The player has them before they are shown: `called` runs as soon as a partner has
 * come.
 */
function dance(game: Game, called = () => {}) {
  callPartner(game);
  game.waitToTap(`${PANEL}/cc_buttonDance`);
  called();
  game.run(1);
  tapTwice(game, `${PANEL}/cc_buttonDance`);
  game.waitFor('PanelItemGet', 20);
  game.tap('PanelItemGet/cc_buttonClose');
}

/** Takes the chip or the parts that follow a dance, until there is a new dance or another screen. */
function takePrize(game: Game) {
  game.run(2);
  if (game.panels.includes('PanelSkatingChallengeRewardNew')) {
    tapTwice(game, 'PanelSkatingChallengeRewardNew/cc_buttonGet');
  } else if (game.panels.includes('PanelCollectOverRole')) {
    tapTwice(game, 'PanelCollectOverRole/cc_buttonAdvUnlock');
  }
  const buttons = ['PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose', 'PanelCollectOverRole/cc_buttonClose'];
  const isOver = () => game.playtest.canTap(CALL) || game.panels.includes(CALLING);
  pressUntil(game, isOver, buttons, 30);
}
const hasSuit = (game: Game, { suit, role }: typeof DREAMER) => {
  const { db } = game.registry;
  const own = db.get_role_contract_db(role)!.defaultParts;
  return db.get_suit_db(suit)!.parts.every((id) => own.includes(id) || game.count(id) > 0);
};

test('a stroke calls a partner, the two dance, and the coins are paid once', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonDanceWithMe');
  const gained = watchPurse(game);
  dance(game, () => expect(gained().coins).toBe(COINS));
  expect(gained().coins).toBe(COINS);
  takePrize(game);
  expect(game.count(PRINCESS.chip)).toBe(1);
});

test('the prize of a dance that was paid for but not danced waits for the player', async () => {
  const game = await enterHub();
  game.goTo(JUMP_PANEL.DANCE_WITH_ME, PANEL);
  callPartner(game);
  game.run(1);
  const later = await enterHub(game, HOUR);
  // The doll has fallen asleep in the meantime.
  wakeDoll(later);
  expect(later.panels).toEqual(['PanelMain', 'PanelCollectOverRole']);
  tapTwice(later, 'PanelCollectOverRole/cc_buttonAdvUnlock');
  clearRewards(later);
  expect([later.count(PRINCESS.chip), later.panels]).toEqual([1, ['PanelMain']]);
  const nextDay = await enterHub(later, DAY);
  wakeDoll(nextDay);
  expect(nextDay.panels).toEqual(['PanelMain']);
});

test('the greetings on the hub wait until the player has seen the prize from before', async () => {
  const game = await enterHub();
  game.goTo(JUMP_PANEL.DANCE_WITH_ME, PANEL);
  callPartner(game);
  game.run(1);
  const later = await Game.startToTitle(game, 60);
  const slot = 20;
  const panel = 'PanelActivelMakingClothes';
  later.playtest.setParameters({ alert_hud_prompt_list_v2: slot, alert_hud_prompt_ratios_v2: listOf(slot + 1, 100) });
  later.enterHub();
  expect(later.panels).toEqual(['PanelMain', 'PanelCollectOverRole']);
  later.tap('PanelCollectOverRole/cc_buttonClose');
  later.waitFor(panel);
});

test('a clock that is set forwards does not shorten a dance', async () => {
  const game = await enterHub();
  game.goTo(JUMP_PANEL.DANCE_WITH_ME, PANEL);
  callPartner(game);
  press(game, `${PANEL}/cc_buttonDance`);
  game.run(2);
  game.moveClock(DAY);
  game.tap(`${PANEL}/cc_buttonClose`);
  game.run(6);
  expect(game.panels).toEqual([PANEL]);
  game.waitFor('PanelItemGet', 5);
});

test.each([
  ['the question', ['cc_buttonOk']],
  ['the list of dancers', ['cc_buttonClose', 'cc_buttonChangeRole']],
])('after an ad that ends below %s the partner comes, and the doll can dance', async (_, buttons) => {
  const question = 'PanelAdvCostDialog';
  const game = await enterHub();
  game.registry.db.cop.b_show_adv_cost = 1;
  const ads = holdAds(game);
  const gained = watchPurse(game);
  game.goTo(JUMP_PANEL.DANCE_WITH_ME, PANEL);
  callPartner(game);
  press(game, `${question}/cc_buttonAdv`);
  game.run(1);
  for (const button of buttons) {
    game.tap(`${PANEL}/${button}`);
    game.run(1.5);
  }
  ads.end();
  game.waitToTap(`${PANEL}/cc_buttonDance`);
  expect([game.panels.includes(question), gained().diamonds]).toEqual([false, 0]);
});

test('a partner whose ad ends during the next dance comes after it', async () => {
  const game = await enterHub();
  game.registry.db.cop.b_show_adv_cost = 1;
  game.give(CURRENCY.diamond, 1000);
  const ads = holdAds(game);
  game.goTo(JUMP_PANEL.DANCE_WITH_ME, PANEL);
  callPartner(game);
  press(game, 'PanelAdvCostDialog/cc_buttonAdv');
  game.playtest.closeAllBut('PanelMain');
  game.goTo(JUMP_PANEL.DANCE_WITH_ME, PANEL);
  callPartner(game);
  press(game, 'PanelAdvCostDialog/cc_buttonCost', `${PANEL}/cc_buttonDance`);
  game.run(3);
  ads.end();
  game.waitFor('PanelItemGet', 20);
  game.playtest.closeAllBut('PanelMain');
  game.goTo(JUMP_PANEL.DANCE_WITH_ME, PANEL);
  game.waitToTap(`${PANEL}/cc_buttonDance`);
});

test('dances bring both characters and their suits, across a restart', async () => {
  let game = await enterHub();
  let count = 0;
  const isDone = () => [DREAMER, PRINCESS].every((star) => game.count(star.chip) >= 6 && hasSuit(game, star));
  for (; count < 30 && !isDone(); count++) {
    if (count === 7) game = await enterHub(game, HOUR);
    if (game.panels.includes(CALLING)) {
      press(game, `${CALLING}/cc_buttonClose`);
      game.waitFor('PanelMain', 20);
    }
    if (!game.panels.includes(PANEL)) game.goTo(JUMP_PANEL.DANCE_WITH_ME, PANEL);
    dance(game);
    takePrize(game);
  }
  expect(count).toBeLessThan(20);
  for (const { role } of [DREAMER, PRINCESS]) expect(game.registry.mgrGame.isContractUnlock(role)).toBe(true);
  const nextDay = await enterHub(game, DAY);
  expect([DREAMER, PRINCESS].map((star) => hasSuit(nextDay, star))).toEqual([true, true]);
});

/** Leaves the pad after a stroke, and calls again. */
function leavePad(game: Game) {
  press(game, CALL);
  game.waitToTap(`${PANEL}/cc_buttonColor3`);
  game.run(0.5);
  drawLine(game, PANEL);
  tapTwice(game, `${PANEL}/cc_buttonClose`);
  press(game, CALL);
}

test('the pad can be left after a stroke, and then calls anybody; the usual edition has its own buttons', async () => {
  const game = await enterHub();
  game.registry.db.cop.b_version_open = [0];
  game.tap('PanelMain/cc_buttonDanceWithMe');
  leavePad(game);
  game.waitToTap(`${PANEL}/cc_buttonOk`);
  game.run(1);
  tapTwice(game, `${PANEL}/cc_buttonOk`);
  press(game, `${PANEL}/cc_buttonDance`);
  game.run(8);
  const cheers = game.targets.map(({ node }) => node.name).filter((name) => name.includes('Interaction'));
  expect(cheers).toEqual([1, 2, 3].map((button) => `cc_buttonInteraction${button}`));
  game.tap(`${PANEL}/cc_buttonClose`);
  game.run(1);
  expect(game.panels).toContain(PANEL);
  game.tap(`${PANEL}/cc_buttonInteraction1`);
  game.waitFor('PanelItemGet', 20);
});

test('a player who has borrowed a character may call while the pad is still rising', async () => {
  const game = await enterHub();
  game.openSample(PANEL);
  press(game, `${PANEL}/cc_buttonChangeRole`);
  game.run(1);
  const isForAd = (entry: Sprite) => game.inside.findChild(entry.parent!, 'cc_spriteBtnFairy')?.visible;
  game.tap(game.targets.find(({ node }) => node.name === 'cc_spriteBtn' && isForAd(node))!.node);
  game.run(3);
  expect(game.registry.mgrDanceWithMe.trialedRoleIdxes).toHaveLength(1);
  game.tap(`${PANEL}/cc_buttonSure`);
  leavePad(game);
  game.setConnection(() => ({ delay: 0.3 }));
  game.waitToTap(`${PANEL}/cc_buttonOk`);
  // The ad for the character has also paid for this.
  expect(game.find(`${PANEL}/cc_spriteOkVideo`)).toBeNull();
  game.tap(`${PANEL}/cc_buttonOk`);
  press(game, `${PANEL}/cc_buttonDance`);
  expect(game.registry.mgrDanceWithMe.trialedRoleIdxes).toEqual([]);
  game.run(2);
  game.tap(`${PANEL}/cc_buttonClose`);
  game.run(1);
  expect(game.find(CALL)).toBeNull();
});

/** The dances for which the player has seen where to draw. */
const answered = ({ registry }: Game) =>
  Object.keys(registry.db.get_dance_with_me_anim_db_map()).filter((id) =>
    registry.mgrDanceWithMe.getRecordAdDanceAnswer(id),
  );

test('an ad shows where to draw a dance, and the list remembers it', async () => {
  const LIST = 'PanelDanceWithMePreDestination';
  const game = await enterHub();
  game.openSample(PANEL);
  press(game, `${PANEL}/cc_buttonDancePre`);
  game.waitFor(LIST, 20);
  game.run(1);
  tapTwice(game, game.targets.find(({ node }) => node.name === 'cc_buttonAdv')!.node);
  game.waitFor('PanelDanceAnswer', 20);
  expect(Object.keys(game.registry.db.get_dance_with_me_anim_db_map())).toContain(answered(game)[0]);
  const nextDay = await enterHub(game, DAY);
  expect(answered(nextDay)).toHaveLength(1);
});

wildTaps(PANEL);
