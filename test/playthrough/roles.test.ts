/** The lists of characters: the player changes who lives with her, gives powers, and sees how the others are won. */
import { expect, test } from 'vitest';
import { POWER } from '../../src/contracts/shared';
import { DAY } from '../../src/core/tools/seconds';
import { CHARACTERS } from '../../src/data/constants/CHARACTERS';
import { ROLE_SYSTEM_TYPE, ROLEIDX_NAME_MAP } from '../../src/data/constants/collectIds';
import type { Label } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { holdAds } from './channel';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub, followFinger, tapTwice } from './services';
import { closeStory } from './storyTaps';
import { wildTaps } from './wildTaps';

const LIST = 'PanelContract';
const PAGE = 'PanelCollectRoleDetail';
const POWER_DIALOG = 'PanelCollectUnlockPower';
const YES = 'PanelDialog/cc_buttonYes';
const NO = 'PanelDialog/cc_buttonNo';

/** A new player lives with the second character. These are next to her in the lists. */
const NEIGHBOUR = 3;
const OTHER_NEIGHBOUR = 0;

function openList(game: Game) {
  game.tap('PanelMain/cc_buttonSwitchRole');
  game.waitFor(LIST, 20);
  game.run(1);
}
/** The names in the list, from left to right. */
const names = (game: Game, panel = LIST) =>
  game.find(`${panel}/cc_scrollContent`)!.children.map((entry) => (entry.getChildByName('cc_roleName') as Label).text);
function choose(game: Game, index: number) {
  const place = names(game).indexOf(game.registry.db.get_role_contract_db(index)!.name);
  game.tap(game.find(`${LIST}/cc_scrollContent`)!.children[place]!);
  game.run(0.5);
}

test('another character comes to live with the player, and is there the next day', async () => {
  const game = await enterHub();
  const { mgrGame } = game.registry;
  mgrGame.contractUnlock(NEIGHBOUR);
  openList(game);
  expect(game.textOf(`${LIST}/cc_labelRoleName`)).toBe('棠公主');
  choose(game, NEIGHBOUR);
  expect(game.find(`${LIST}/cc_buttonEntry`)).toBeNull();
  game.tap(`${LIST}/cc_buttonOk`);
  game.run(1);
  game.tap(NO);
  game.run(1);
  game.tap(`${LIST}/cc_buttonOk`);
  game.run(1);
  expect(game.textOf('PanelDialog/cc_descLabel')).toContain('要换仙子吗');
  tapTwice(game, YES);
  followFinger(game);
  expect([mgrGame.contractIndex, game.panels[0], game.panels.includes(LIST)]).toEqual([NEIGHBOUR, 'PanelMain', false]);

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.mgrGame.contractIndex).toBe(NEIGHBOUR);
});

test('a power that was bought for one character does not come with another', async () => {
  const game = await enterHub();
  const { mgrGame, mgrPowerTest } = game.registry;
  mgrGame.contractUnlock(NEIGHBOUR);
  game.setCount(CURRENCY.diamond, 149);
  openList(game);
  game.tap(`${LIST}/cc_buttonPowerFireContract`);
  press(game, `${POWER_DIALOG}/cc_buttonBuyUnlock`);
  game.run(1);
  expect([game.count(CURRENCY.diamond), mgrPowerTest.hasRolePower(1, POWER.fire)]).toEqual([149, false]);
  game.tap('PanelDiamondGift/cc_buttonClose');
  game.run(1);
  game.setCount(CURRENCY.diamond, 400);
  tapTwice(game, `${POWER_DIALOG}/cc_buttonBuyUnlock`);
  game.run(2);
  expect([game.count(CURRENCY.diamond), mgrPowerTest.hasRolePower(1, POWER.fire)]).toEqual([250, true]);
  expect(game.textOf('PanelDialog/cc_descLabel')).toContain('火契约');
  game.tap(NO);
  game.run(1);

  choose(game, NEIGHBOUR);
  game.tap(`${LIST}/cc_buttonOk`);
  game.run(1);
  game.tap(YES);
  game.until(() => mgrGame.contractIndex === NEIGHBOUR, 20);
  expect([mgrGame.curRolePowerId, mgrPowerTest.hasRolePower(NEIGHBOUR, POWER.fire)]).toEqual([undefined, false]);
});

test('a locked character shows her chips, and a game for them leads back to her', async () => {
  const game = await enterHub();
  const { mgrCollect, mgrAlert, mgrRoleTest, mgrGame } = game.registry;
  openList(game);
  choose(game, OTHER_NEIGHBOUR);
  expect(game.find(`${LIST}/cc_buttonOk`)).toBeNull();
  expect(game.textOf(`${LIST}/cc_labelProgress`)).toBe('0/3');
  game.tap(`${LIST}/cc_buttonEntry`);
  game.waitFor('PanelCollectRoleGet');
  expect([mgrCollect.getCollectRoleIdx(), mgrCollect.getRoleSystemType()]).toEqual([
    OTHER_NEIGHBOUR,
    ROLE_SYSTEM_TYPE.PanelContract,
  ]);
  game.run(1);
  game.tap('PanelCollectRoleGet/cc_buttonClose');
  game.run(1);

  // One chip is enough for the next character, and it can be bought here.
  game.setCount(CURRENCY.diamond, 150);
  choose(game, 4);
  tapTwice(game, `${LIST}/cc_buttonBuyUnlock`);
  game.run(1);
  expect([mgrRoleTest.getRoleTestedCount(4), mgrGame.isContractUnlock(4), game.count(CURRENCY.diamond)]).toEqual([
    1,
    true,
    0,
  ]);
  // Now this character can be called with the button that the second tap has hit.
  expect(game.panels.at(-1)).toBe(LIST);
  expect(game.find(`${LIST}/cc_buttonOk`)).not.toBeNull();

  // The way back from a game.
  mgrCollect.setCollectRoleIdx(OTHER_NEIGHBOUR);
  mgrAlert.openGameLoading(PAGE, { doJump: true }, () => game.registry.mgrPanel.findViewByName(LIST)!.close());
  game.waitFor('PanelCollectRoleGet', 20);
  game.run(1);
  expect(game.textOf(`${PAGE}/cc_labelProgress`)).toBe('0/3');
  game.tap('PanelCollectRoleGet/cc_buttonClose');
  game.run(1);
  mgrRoleTest.addRoleTestedCount(OTHER_NEIGHBOUR);
  game.setCount(CURRENCY.diamond, 10);
  game.run(1);
  expect([game.textOf(`${PAGE}/cc_labelProgress`), game.panels]).toEqual(['1/3', ['PanelMain', PAGE]]);
});

test('a doll is recommended only after the player has read where the missing chips are won', async () => {
  const game = await enterHub();
  const { db, mgrAlert, mgrCollect, mgrGuide } = game.registry;
  db.cop.b_show_advget_dialog_ratio = new Array(12).fill(100);
  mgrGuide.isAllGuideFinished = () => true;
  mgrCollect.setCollectRoleIdx(NEIGHBOUR);
  mgrAlert.openGameLoading(LIST, { doJump: true });
  game.waitFor('PanelCollectRoleGet', 20);
  game.run(3);
  expect(game.panels.at(-1)).toBe('PanelCollectRoleGet');
  game.tap('PanelCollectRoleGet/cc_buttonClose');
  game.run(2);
  expect(game.panels.at(-1)).toBe('PanelAdvDialog1');
});

test('a collection that was given up ends at home: the tailor leads there again', async () => {
  const game = await enterHub();
  openList(game);
  choose(game, NEIGHBOUR);
  game.tap(`${LIST}/cc_buttonEntry`);
  press(game, 'PanelCollectRoleGet/cc_buttonClose');
  game.run(1);
  game.tap(`${LIST}/cc_buttonClose`);
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);
  // The character's chips are won there.
  game.tap('PanelMain/cc_buttonMakeClothes');
  closeStory(game);
  press(game, 'PanelMakingClothes/cc_buttonBack');
  game.until(() => game.panels.length > 0 && !game.panels.includes('PanelMakingClothes'), 40);
  expect(game.panels).toEqual(['PanelMain']);
});

test('a doll who comes for an ad is unlocked before the ceremony starts', async () => {
  const game = await enterHub();
  const { mgrAdv, mgrGame } = game.registry;
  mgrAdv.checkActive = () => true;
  game.playtest.setParameters({ b_contract_show_adv: 1 });
  openList(game);
  choose(game, NEIGHBOUR);
  game.until(() => mgrGame.isContractUnlock(NEIGHBOUR), 5);
  expect(mgrGame.contractIndex).toBe(1);
});

test('an ad brings the doll for whom it was watched, even if another one is chosen when it ends', async () => {
  const game = await enterHub();
  const { mgrAdv, mgrGame } = game.registry;
  mgrAdv.checkActive = () => true;
  const ads = holdAds(game);
  game.playtest.setParameters({ b_contract_show_adv: 1 });
  openList(game);
  choose(game, NEIGHBOUR);
  game.run(0.5);
  choose(game, OTHER_NEIGHBOUR);
  ads.end();
  game.run(0.5);
  expect([NEIGHBOUR, OTHER_NEIGHBOUR].map((idx) => mgrGame.isContractUnlock(idx))).toEqual([true, false]);
});

test('whoever comes to a character by another way finds her page of the scroll', async () => {
  const game = await enterHub();
  const character = ROLEIDX_NAME_MAP.JGZ;
  game.goTo(JUMP_PANEL.JIANG_GONG_ZHU_CONTRACT, PAGE);
  press(game, `${PAGE}/cc_buttonToRoleEmaki`, `PanelCollectRoleEmaki/cc_buttonRole${character}`);
  game.waitFor(PAGE, 20);
  expect(game.textOf(`${PAGE}/cc_labelRoleName`)).toBe(game.registry.db.get_role_contract_db(character)!.name);
});

test('the pages are between the scroll and the collection, and the list starts with the character that the parameters name', async () => {
  const game = await enterHub();
  const { db } = game.registry;
  game.openPanel('PanelCollectRoleEmaki', { collectType: 3 });
  game.run(1);
  game.tap('PanelCollectRoleEmaki/cc_buttonRole9');
  game.waitFor(PAGE, 20);
  game.run(1);
  expect(game.textOf(`${PAGE}/cc_labelRoleName`)).toBe('镜娇薇');
  db.cop.b_role_list_ad_up = 0;
  game.tap(`${PAGE}/cc_buttonToRoleEmaki`);
  press(game, 'PanelCollectRoleEmaki/cc_buttonToRoleDetail');
  game.waitFor(PAGE, 20);
  game.run(1);
  expect(names(game, PAGE)[0]).toBe(Object.values(CHARACTERS).at(-1)!.name);
  game.tap(`${PAGE}/cc_buttonClose`);
  game.waitFor('PanelCollectMain', 20);
  expect(game.panels).toEqual(['PanelMain', 'PanelCollectMain']);

  db.cop.b_role_list_ad_up = 1;
  game.run(1);
  game.tap('PanelCollectMain/cc_buttonClose');
  game.run(2);
  openList(game);
  expect(names(game)[0]).toBe('邝弈');
});

for (const panel of [LIST, PAGE] as const) wildTaps(panel);
