/** The blind boxes, from the hub's door until they are empty. */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import type { Scene3D, XY } from '../../src/platform';
import { enterBoxes, joinStars, openBox, startBox, tapBox } from './boxPlay';
import { followSigns } from './followSigns';
import { Game } from './Game';
import { skipFirstRun } from './guideSigns';
import { press } from './presses';
import { beginDailyQuest, clearRewards, enterHub } from './services';
import { wildTaps } from './wildTaps';

const BOXES_A_DAY = 6;

test('every box contains something new, until on the fourth day everything is won', async () => {
  let game = await enterHub();
  const { prizes } = game.registry.mgrMangHe;
  const isMissing = (partId: string) => game.count(partId) === 0;
  const wanted = prizes.filter(isMissing).length;
  let won = 0;
  for (let day = 0; won < wanted; day++) {
    if (day > 0) game = await enterHub(game, DAY);
    enterBoxes(game);
    for (let box = 0; box < BOXES_A_DAY && won < wanted; box++) {
      expect(game.textOf('PanelMangHe/cc_labelRewardCount')).toBe(`${BOXES_A_DAY - box}`);
      expect(openBox(game, box)).toHaveLength(1);
      won += 1;
      expect(prizes.filter(isMissing)).toHaveLength(wanted - won);
    }
  }
  expect(game.registry.mgrMangHe.canGetItem).toBe(false);
  tapBox(game, BOXES_A_DAY - 1);
  expect(clearRewards(game)).toEqual(['恭喜，你已经获得所有奖励']);
});

test('a box that is given up comes back; an empty shelf stays empty after a restart', async () => {
  const game = await enterHub();
  enterBoxes(game);
  tapBox(game, 4);
  press(game, 'PanelMangHeOpen/cc_buttonClose');
  game.run(2);
  expect(game.registry.mgrMangHe.count).toBe(0);
  const isQuestDone = beginDailyQuest(game, '8203');
  openBox(game, 4);
  expect(isQuestDone()).toBe(true);
  const later = await enterHub(game, 60);
  enterBoxes(later);
  expect([later.registry.mgrMangHe.count, later.registry.mgrMangHe.isOpened(4)]).toEqual([1, false]);
  tapBox(later, 4);
  expect(later.panels).not.toContain('PanelMangHeOpen');
  later.tap('PanelMangHe/cc_buttonClose');
  later.waitFor('PanelMain', 20);
  expect(later.panels).not.toContain('PanelMangHe');
});

test('on a slow connection the chosen box stays on the shelf until it flies to the player', async () => {
  const game = await enterHub();
  enterBoxes(game);
  const shelf = game.find('PanelMangHe/cc_boxesNode')!.children.at(-1) as Scene3D;
  const state = () => [game.panels.at(-1), shelf.root.getChildByName('manghe4')!.active];
  game.setConnection(() => ({ delay: 3 }));
  tapBox(game, 4);
  expect(state()).toEqual(['PanelMangHe', true]);
  game.waitFor('PanelMangHeOpen');
  game.run(1);
  expect(state()).toEqual(['PanelMangHeOpen', false]);
});

test('on a slow connection an open box waits for the window of its prize', async () => {
  const game = await enterHub();
  enterBoxes(game);
  startBox(game, 4);
  game.setConnection(() => ({ delay: 3 }));
  game.until(() => {
    expect(game.panels).toContain('PanelMangHeOpen');
    return game.panels.includes('PanelItemGet');
  }, 20);
  game.run(1);
  expect(game.panels).not.toContain('PanelMangHeOpen');
});

test('on a slow phone a quick stroke joins the stars that it passes between two frames', async () => {
  const game = await enterHub();
  enterBoxes(game);
  tapBox(game, 4);
  press(game, 'PanelMangHeOpen/cc_buttonOpenBox');
  game.run(3);
  const [start, end] = [0, 3].map((star) => game.registry.PanelMangHeOpen.getPointPos(star)) as [XY, XY];
  game.drag([start, { x: end.x + 0.3 * (end.x - start.x), y: end.y + 0.3 * (end.y - start.y) }]);
  game.waitFor('PanelItemGet');
});

test('on a slow connection the stars appear together with their circle', async () => {
  const game = await enterHub();
  enterBoxes(game);
  tapBox(game, 4);
  game.setConnection(() => ({ delay: 3 }));
  press(game, 'PanelMangHeOpen/cc_buttonOpenBox');
  game.run(1);
  const stars = game.find('PanelMangHeOpen/cc_centerNode')!.children;
  expect(stars.map(({ texture }) => texture?.url)).toEqual(Array(6).fill(expect.stringContaining('point')));
});

test('an ad for a box that did not open opens the next one', async () => {
  const game = await enterHub();
  enterBoxes(game);
  openBox(game, 0);
  tapBox(game, 1);
  press(game, 'PanelMangHeOpen/cc_buttonOpenBox');
  game.run(3);
  const later = await enterHub(game, 60);
  enterBoxes(later);
  const ads = vi.spyOn(later.registry.mgrAdv, 'dispatchAdv');
  // It was the last ad of the day.
  vi.spyOn(later.registry.mgrAdv, 'getActive').mockReturnValue(false);
  expect(openBox(later, 1)).toHaveLength(1);
  expect(ads.mock.calls.some(([point]) => point === 'open_manghe')).toBe(false);
  expect(later.registry.mgrMangHe.isPaid).toBe(false);
});

test('if the whole screen plays the ad, it does so only until the circle appears', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_adv_full_screen: 1 });
  enterBoxes(game);
  openBox(game, 0);
  tapBox(game, 1);
  const ads = vi.spyOn(game.registry.mgrAdv, 'dispatchAdv');
  const adCount = () => ads.mock.calls.filter(([point]) => point === 'open_manghe').length;
  const tapBackground = () => {
    game.tapAt(game.stage.width / 2, 200);
    game.run(2);
  };
  game.waitToTap('PanelMangHeOpen/cc_buttonOpenBox');
  tapBackground();
  expect([adCount(), game.find('PanelMangHeOpen/cc_circleNode')]).toEqual([1, expect.anything()]);
  tapBackground();
  expect(adCount()).toBe(1);
  joinStars(game);
  game.waitFor('PanelItemGet');
  expect(clearRewards(game)).toHaveLength(1);
});

/** Enters the shelf, and does what the fairy says until only a line in the magic circle is missing. */
function followToCircle(game: Game) {
  const isLetGo = () => game.find('PanelGuide/cc_blockNode') === null;
  enterBoxes(game);
  followSigns(game, isLetGo);
  game.run(0.5);
  tapBox(game, 1);
  followSigns(game, () => isLetGo() && game.find('PanelMangHeOpen/cc_circleNode') !== null);
  expect(game.registry.mgrGuide.getCurGuideId()).toBe('ENTER_MANGHE_OPEN');
}

test('a player who does not understand the drawing of her first box can leave, and is shown it again', async () => {
  const withGuides = { withGuides: true };
  const game = await Game.newPlayer(withGuides);
  skipFirstRun(game);
  game.enterHub();
  followToCircle(game);
  game.tap('PanelMangHeOpen/cc_buttonClose');
  game.run(1);
  expect([game.panels.at(-1), game.registry.mgrGuide.isGuiding]).toEqual(['PanelMangHe', false]);
  game.tap('PanelMangHe/cc_buttonClose');
  game.waitFor('PanelMain', 20);

  const later = await enterHub(game, DAY, withGuides);
  followToCircle(later);
  joinStars(later);
  later.until(() => later.panels.includes('PanelItemGet'));
  expect(clearRewards(later)).toHaveLength(1);
  tapBox(later, 2);
  later.run(2);
  expect(later.registry.mgrGuide.isGuiding).toBe(false);
});

wildTaps('PanelMangHe');
