/** What can be won for the friends' houses: by merging, by puzzles, by errands; and the titles. */
import { expect, test } from 'vitest';
import type { Game } from './Game';
import { carry, enterHouse, GUEST, HOUSE, invite, leaveHouse, TEN_MINUTES, thing, touch } from './houseVisits';
import { entriesOf } from './onScreen';
import { press, pressTwice, takeItem } from './presses';
import { enterHub, tapTwice } from './services';
import { tapThroughStory } from './storyTaps';
import { wildTaps } from './wildTaps';

const PALACE = 3;

/** Opens the upper floors, as if all keys had been found. */
function openFloors(game: Game) {
  for (const name of ['2mask', '3mask']) thing(game, name).destroy();
  game.registry.HouseCenter.instance!.saveData();
}

test('two materials of the palace become a toy there; an ad saves the wait', async () => {
  const game = await enterHub();
  enterHouse(game, PALACE);
  touch(game, 'whp_shell');
  expect(game.panels).not.toContain('PanelRoleHouseMergeMaterialGet');
  openFloors(game);
  for (const name of ['whp_shell', 'whp_wood']) {
    touch(game, name);
    press(game, 'PanelRoleHouseMergeMaterialGet/cc_buttonGo');
    game.run(1);
  }
  game.waitFor('PanelRoleHouseMerge', 20);
  const materials = entriesOf(game, 'PanelRoleHouseMerge/cc_listMaterial');
  for (const index of [0, 1]) {
    game.tap(materials[index]!);
    game.run(2);
  }
  tapTwice(game, 'PanelRoleHouseMerge/cc_buttonMerge');
  game.run(2.5);
  expect(game.textOf('PanelRoleHouseMerge/cc_labelTime')).toMatch(/^59:5/);
  game.tap('PanelRoleHouseMerge/cc_buttonCancel');
  game.run(1);
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES);
  later.openSample('PanelRoleHouseMerge');
  later.run(2);
  expect(later.textOf('PanelRoleHouseMerge/cc_labelTime')).toMatch(/^49:/);
  tapTwice(later, 'PanelRoleHouseMerge/cc_buttonFinishAd');
  pressTwice(later, 'PanelRoleHouseMerge/cc_buttonSure');
  takeItem(later);
  expect(later.count('whpSpe7')).toBe(1);
  later.tap('PanelRoleHouseMerge/cc_buttonClose');
  later.run(2);
  enterHouse(later, PALACE);
  expect(thing(later, 'whp_tortoise')).not.toBeNull();
  leaveHouse(later);

  const last = await enterHub(later, TEN_MINUTES);
  enterHouse(last, PALACE);
  expect(thing(last, 'whp_tortoise')).not.toBeNull();
});

test('an ad turns an old thing into a better one, which comes back if the file of the house is lost', async () => {
  const game = await enterHub();
  // This offer is for the friends' first house.
  game.openSample('PanelRoleHousePartUpgrade');
  game.run(1);
  tapTwice(game, 'PanelRoleHousePartUpgrade/cc_buttonUpgradeAd');
  takeItem(game);
  expect(game.count('spgSpe5')).toBe(1);
  const isBetter = (house: Game) => thing(house, 'bc_02') !== null && thing(house, 'lianhuatai') === null;
  enterHouse(game, 1);
  expect(isBetter(game)).toBe(true);
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES, {
    changeStorage: (items) => {
      for (const key of Object.keys(items)) if (key.startsWith('role_houseHouse_')) delete items[key];
    },
  });
  enterHouse(later, 1);
  expect(isBetter(later)).toBe(true);
});

/** The player is told in some house where help is needed, and goes there. */
function goHelping(game: Game, button: number) {
  game.playtest.setParameters({ b_open_role_house_special_event: 1 });
  enterHouse(game, button);
  const events = game.registry.mgrRoleHouseSpecialEvent;
  while (events.onlineTime < 198) events.addOnlineTime();
  game.run(4);
  game.tap(`${HOUSE}/cc_buttonSpecialEvent`);
  tapThroughStory(game, () => game.panels.includes('PanelRoleHouseSpecialEvent'));
  game.run(1);
  game.tap('PanelRoleHouseSpecialEvent/cc_buttonGo');
  game.run(1);
}

test('the way to an errand in another house closes the current one', async () => {
  const game = await enterHub();
  goHelping(game, 2);
  const arrived = () => game.registry.HouseCenter.instance?.houseId === 'House_TGZ';
  game.until(arrived, 30);
  game.run(5);
  expect(game.panels.filter((panel) => panel !== 'PanelMain')).toEqual([HOUSE]);
});

test('friends who were fed after the cleaning bring a gift, once', async () => {
  const game = await enterHub();
  goHelping(game, 1);
  expect(game.panels).not.toContain('PanelRoleHouseSpecialEvent');

  invite(game, 3);
  for (let snack = 0; snack < 2; snack++) carry(game, 'dangao', GUEST);
  game.waitFor('PanelRoleHouseSpecialEventResult', 20);
  game.run(2);
  expect(game.textOf('PanelRoleHouseSpecialEventResult/cc_labelTitle')).toBe('1/2');
  game.tap('PanelRoleHouseSpecialEventResult/cc_buttonClose');
  game.run(1);
  game.tap(`${HOUSE}/cc_buttonSpecialEvent`);
  press(game, 'PanelRoleHouseSpecialEventPreview2/cc_buttonSure');
  game.run(1);
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES);
  later.playtest.setParameters({ b_open_role_house_special_event: 1 });
  enterHouse(later, 1);
  later.run(2);
  for (let snack = 0; snack < 2; snack++) carry(later, 'dangao', GUEST);
  later.waitFor('PanelRoleHouseItemGet', 20);
  later.run(1);
  // Who closes the box finds it again.
  later.tap('PanelRoleHouseItemGet/cc_buttonClose');
  later.run(1);
  later.tap(`${HOUSE}/cc_buttonSpecialEvent`);
  press(later, 'PanelRoleHouseSpecialEvent/cc_buttonReward');
  later.run(1);
  tapTwice(later, 'PanelRoleHouseItemGet/cc_buttonGet');
  later.run(3);
  expect(later.count('spgSpe6')).toBe(1);
  expect(thing(later, 'bc_03')).not.toBeNull();
});

test('the page of titles leads to the stages that win one, and the title is visible on the hub, even the next time', async () => {
  const game = await enterHub();
  const { mgrRoleHouseStage: stages } = game.registry;
  game.openSample('PanelRoleHouseStageMain');
  game.tap('PanelRoleHouseStageMain/cc_btnReward1');
  press(game, 'PanelRoleHouseStageTitle/cc_buttonGo', 'PanelRoleHouseStageSelect/cc_buttonReward');
  game.run(1);
  expect(game.panels).toContain('PanelDialog');
  game.tap('PanelDialog/cc_buttonYes');
  game.run(1);
  for (let solved = 0; solved < 3; solved++) stages.addRewardProgress();
  game.tap('PanelRoleHouseStageSelect/cc_buttonReward');
  press(game, 'PanelLotteryTitle/cc_buttonStart');
  expect(game.panels).toContain('PanelLotteryTitle');
  game.run(10);
  game.tap('PanelLotteryTitle/cc_button2');
  tapTwice(game, 'PanelLotteryTitle/cc_buttonStart');
  press(game, 'PanelRoleHouseStageTitleGet/cc_buttonYes', 'PanelRoleHouseStageTitle/cc_buttonWear');
  game.run(1);
  game.tap('PanelRoleHouseStageTitle/cc_btnClose');
  game.run(2);
  const worn = stages.getWearTitleId();
  expect([game.count(worn), stages.rewardProgress]).toEqual([1, 0]);
  const later = await enterHub(game, 60);
  const banner = `res/ui/house_title/${worn.replace('title_name_', '')}.png`;
  expect(later.pictureOf('PanelMain/cc_imageTitle')).toBe(banner);
});

wildTaps('PanelRoleHouseMerge');
wildTaps('PanelLotteryTitle');
wildTaps('PanelRoleHouseSpecialEvent');
wildTaps('PanelRoleHouseDraw');
wildTaps('PanelRoleHouseItemGet');
wildTaps('PanelRoleHousePartUpgrade');
wildTaps('PanelRoleHouseStageTitle');
