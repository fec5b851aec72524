/** What students earn in the fairy school: flowers, ranks, and an armband for the doll. */
import { expect, test, vi } from 'vitest';
import type { Game } from './Game';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const STUDENT = 10;

/** The student's homework was very good. Returns what is called when the player has seen her record. */
function openRecord(game: Game) {
  const fOnRewardEnd = vi.fn();
  game.registry.mgrClassRoom.addRoleFlowerCount(STUDENT);
  game.openPanel('PanelClassReward', { roleId: STUDENT, fOnRewardEnd });
  game.run(2);
  return fOnRewardEnd;
}

test('a student earns flowers and rises: for free, and then once for each ad', async () => {
  const game = await enterHub();
  const { mgrClassRoom } = game.registry;
  const earned = () => [mgrClassRoom.getRoleFlowerCount(STUDENT), mgrClassRoom.getRoleLevel(STUDENT)];

  const hasEnded = openRecord(game);
  tapTwice(game, 'PanelClassReward/cc_buttonStart');
  game.run(2);
  expect(earned()).toEqual([1, 1]);
  expect(hasEnded).toHaveBeenCalledOnce();

  const hasEndedAgain = openRecord(game);
  expect(game.textOf('PanelClassReward/cc_labelDesc')).toBe('可以评选小队长了！');
  game.tap('PanelClassReward/cc_buttonAdv');
  game.until(() => !game.panels.includes('PanelClassReward'));
  game.run(2);
  expect(earned()).toEqual([2, 2]);
  expect(hasEndedAgain).toHaveBeenCalledOnce();

  const later = await enterHub(game, 600);
  expect(later.registry.mgrClassRoom.getRoleLevel(STUDENT)).toBe(2);
});

test('an egg of the wall gives its suit once, even if it was found before', async () => {
  const game = await enterHub();
  const { mgrColorEggs, db } = game.registry;
  const found = '6000';
  const hidden = '6001';
  mgrColorEggs.accept(found);
  game.openPanel('PanelClassRoomPastRole');
  game.run(1);
  game.tap('PanelClassRoomPastRole/cc_buttonColorEgg');
  game.waitFor('PanelClassColorEggs');
  game.run(1);

  for (const [place, egg] of [found, hidden].entries()) {
    const parts = db.get_drop_db(db.get_quest_db(egg)!.dropId)!.items.map(({ id }) => id);
    // A new player has some of the makeup.
    const missing = () => parts.filter((id) => game.count(id) === 0);
    expect(missing().length).toBeGreaterThan(4);
    tapTwice(game, `PanelClassColorEggs/cc_nodeEgg${place}/cc_buttonOpen`);
    game.until(() => mgrColorEggs.isFinished(egg));
    // Each part is shown separately, and there are more of them than one call closes.
    clearRewards(game);
    clearRewards(game);
    expect(missing()).toEqual([]);
    expect(game.find(`PanelClassColorEggs/cc_nodeEgg${place}/cc_buttonOpen`)).toBeNull();
  }
  const later = await enterHub(game, 600);
  expect([found, hidden].map((egg) => later.registry.mgrColorEggs.isFinished(egg))).toEqual([true, true]);
});

wildTaps('PanelClassReward');
wildTaps('PanelClassColorEggs');
wildTaps('PanelClassRoomPastRole');
