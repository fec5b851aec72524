/** The pages on which features show the suits that they give. */
import { expect, test } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { PanelName } from '../../src/contracts/panels';
import { CURRENCY } from '../../src/tables/items';
import type { PanelBase3D } from '../../src/ui/base/PanelBase3D';
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { clearRewards, enterHub, offerAds, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const LESSON = 'PanelSuitDetailDaiRong';
const STORY = 'PanelSuitDetailRoleHouseStage';

const listed = (game: Game, page: PanelName) => {
  const list = `${page}/cc_reuseScrollParts`;
  return game.find(list) ? entriesOf(game, list).length : 0;
};
function wornIn(game: Game, page: PanelName) {
  const { scene3DBack } = game.view<PanelBase3D>(page);
  const doll = scene3DBack.root.children.find((node) => 'getWearParts' in node) as RoleAvatar;
  return Object.values(doll.getWearParts());
}

test.each([
  { page: 'PanelSuitDetailAccompany', first: '9', arrows: ['Next1', 'Next1', 'Pre1'], suits: ['8', '25', '8'] },
  { page: 'PanelSuitDetailAccompany', first: '15', arrows: ['Next1'], suits: ['25'] },
  { page: 'PanelSuitDetailAccompany', first: '15', arrows: ['Pre1'], suits: ['9'] },
  { page: 'PanelSuitDetailDIY', first: '45', arrows: ['Next1', 'Next1', 'Pre1'], suits: ['43', '45', '43'] },
  { page: 'PanelSuitDetailDIY', first: '15', arrows: ['Next1'], suits: ['15'] },
] as const)('$page turns from $first by $arrows', async ({ page, first, arrows, suits }) => {
  const game = await enterHub();
  const { db } = game.registry;
  game.openPanel(page, { suitId: first });
  for (const [index, arrow] of arrows.entries()) {
    game.tap(`${page}/cc_button${arrow}`);
    game.run(1);
    const suit = db.get_suit_db(suits[index])!;
    expect(game.textOf(`${page}/cc_labelSuit`)).toBe(`${suit.name}套装`);
    expect(wornIn(game, page)).toEqual(expect.arrayContaining([...suit.parts]));
  }
});

test('after the lesson a part costs its diamonds once, and nothing if there is none left', async () => {
  const game = await enterHub();
  const { db } = game.registry;
  const parts = db.get_drop_db('55')!.items.map(({ id }) => id);
  const owned = () => parts.filter((partId) => game.count(partId) > 0).length;
  offerAds(game);

  game.setCount(CURRENCY.diamond, 0);
  game.openPanel(LESSON, { bReward: true });
  game.tap(`${LESSON}/cc_buttonCost`);
  game.waitFor('PanelDiamondGift');
  expect(owned()).toBe(0);
  game.tap('PanelDiamondGift/cc_buttonClose');
  game.run(1);

  game.give(CURRENCY.diamond, 250);
  tapTwice(game, `${LESSON}/cc_buttonCost`);
  clearRewards(game);
  expect([owned(), game.count(CURRENCY.diamond)]).toEqual([1, 150]);
  expect(game.find(`${LESSON}/cc_layoutBtns`)).toBeNull();
});

test("the detective story shows the reward of a chapter over the doll's own clothes, or a whole suit", async () => {
  const game = await enterHub();
  const { db } = game.registry;
  const chapters = [
    { id: '3', gid: 2, rewardId: '26004' },
    { id: '5', gid: 2, suitId: '44' },
  ];
  Object.assign(db.get_role_house_chapter_db_map(), Object.fromEntries(chapters.map((row) => [row.id, row])));
  const suit = db.get_suit_db('44')!.parts;

  game.openPanel(STORY);
  expect(listed(game, STORY)).toBe(0);
  game.tap(`${STORY}/cc_buttonYry`);
  game.run(1);
  const own = Object.values(game.registry.mgrPart.partsWear);
  expect(wornIn(game, STORY)).toEqual(expect.arrayContaining(['26004']));
  expect(wornIn(game, STORY).filter((partId) => !own.includes(partId))).toEqual(['26004']);
  expect(game.find(`${STORY}/cc_nodeType`)).toBeNull();
  game.tap(`${STORY}/cc_buttonClose`);
  game.run(1);

  game.openPanel(STORY);
  game.tap(`${STORY}/cc_buttonPwrn`);
  game.run(1);
  expect(wornIn(game, STORY).sort()).toEqual([...suit].sort());
  expect(listed(game, STORY)).toBeGreaterThan(3);
  game.tap(`${STORY}/cc_buttonClose`);
  game.run(1);

  // If opened for the chapter, the doll also wears the parts that the suit lacks.
  game.openPanel(STORY, { chapterId: '5' });
  expect(wornIn(game, STORY).length).toBeGreaterThan(suit.length);
  expect(wornIn(game, STORY)).toEqual(expect.arrayContaining([...suit]));
});

wildTaps(LESSON);
wildTaps(STORY);
