/** The blind boxes, from the hub's door until they are empty. */
import { expect, test, vi } from 'vitest';
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { beginDailyQuest, clearRewards, enterHub } from './services';
import { wildTaps } from './wildTaps';

const LONG = { timeout: 240_000 };
const DAY = 24 * 3600;
const BOXES_A_DAY = 6;

function enterShop(game: Game) {
  const button = game.find('PanelMain/cc_buttonBox');
  // After a night the doll sleeps, and the buttons have gone.
  if (button && game.placeOf(button)) game.tap(button);
  else game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.MANG_HE);
  game.waitFor('PanelMangHe', 20);
  game.run(2);
}
/** A place on the box of this index, which counts from the upper left one. */
function placeOfBox(game: Game, index: number) {
  const { x, y } = game.registry.PanelMangHe.getBoxPos();
  const COLUMN = 156;
  const ROW = 198;
  return { x: x + ((index % 3) - 1) * COLUMN, y: y - 50 + Math.floor(index / 3) * ROW };
}
function tapBox(game: Game, index: number) {
  const { x, y } = placeOfBox(game, index);
  game.tapAt(x, y);
  game.run(2);
}
/** Joins two stars of the magic circle with a slow finger. */
function joinStars(game: Game, from: number, to: number) {
  const [start, end] = [from, to].map((star) => game.registry.PanelMangHeOpen.getPointPos(star)) as [Place, Place];
  const share = (part: number) => ({ x: start.x + (end.x - start.x) * part, y: start.y + (end.y - start.y) * part });
  game.drag(Array.from({ length: 13 }, (_, step) => share(step / 12)));
}
type Place = { x: number; y: number };

/** Opens a box, and gives what was in it. */
function openBox(game: Game, index: number): string[] {
  tapBox(game, index);
  game.until(() => game.playtest.canTap('PanelMangHeOpen/cc_buttonOpenBox'));
  game.tap('PanelMangHeOpen/cc_buttonOpenBox');
  game.run(3);
  joinStars(game, 0, 3);
  game.until(() => game.panels.includes('PanelItemGet'));
  return clearRewards(game);
}

test('every box holds something new, until on the fourth day all is won', LONG, async () => {
  let game = await enterHub();
  const { prizes } = game.registry.mgrMangHe;
  const isMissing = (partId: string) => game.count(partId) === 0;
  const wanted = prizes.filter(isMissing).length;
  let won = 0;
  for (let day = 0; won < wanted; day += 1) {
    if (day > 0) game = await enterHub(game, DAY);
    enterShop(game);
    for (let box = 0; box < BOXES_A_DAY && won < wanted; box += 1) {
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

test('a box that is given up comes back, an empty shelf stays empty over a restart', LONG, async () => {
  const game = await enterHub();
  enterShop(game);
  tapBox(game, 4);
  game.until(() => game.playtest.canTap('PanelMangHeOpen/cc_buttonClose'));
  game.tap('PanelMangHeOpen/cc_buttonClose');
  game.run(2);
  expect(game.registry.mgrMangHe.count).toBe(0);
  const isQuestDone = beginDailyQuest(game, '8203');
  openBox(game, 4);
  expect(isQuestDone()).toBe(true);
  const later = await enterHub(game, 60);
  enterShop(later);
  expect([later.registry.mgrMangHe.count, later.registry.mgrMangHe.isOpened(4)]).toEqual([1, false]);
  tapBox(later, 4);
  expect(later.panels).not.toContain('PanelMangHeOpen');
  later.tap('PanelMangHe/cc_buttonClose');
  later.waitFor('PanelMain', 20);
  expect(later.panels).not.toContain('PanelMangHe');
});

test('where the whole screen plays the ad, it does so only until the circle is there', LONG, async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_adv_full_screen: 1 });
  enterShop(game);
  openBox(game, 0);
  tapBox(game, 1);
  const ads = vi.spyOn(game.registry.mgrAdv, 'dispatchAdv');
  const adCount = () => ads.mock.calls.filter(([point]) => point === 'open_manghe').length;
  const tapBackground = () => {
    game.tapAt(game.stage.width / 2, 200);
    game.run(2);
  };
  game.until(() => game.playtest.canTap('PanelMangHeOpen/cc_buttonOpenBox'));
  tapBackground();
  expect([adCount(), game.find('PanelMangHeOpen/cc_circleNode')]).toEqual([1, expect.anything()]);
  tapBackground();
  expect(adCount()).toBe(1);
  joinStars(game, 0, 3);
  game.until(() => game.panels.includes('PanelItemGet'));
  expect(clearRewards(game)).toHaveLength(1);
});

wildTaps('PanelMangHe');
