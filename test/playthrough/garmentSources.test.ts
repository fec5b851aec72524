/**
 * The page of a garment names a game, and its button leads there. Here each of these games ends again and again for a
 * player who lacks nothing but this garment, and must give it.
 */
import { expect, test } from 'vitest';
import { isPart } from '../../src/avatar/parts/outfits';
import { CONTRACT_SOURCES } from '../../src/avatar/sources/contractSources';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import type { ContractIdx } from '../../src/contracts/rows';
import { ROLEIDX_NAME_MAP as ROLE } from '../../src/data/constants/collectIds';
import { GARMENT_DROPS } from '../../src/data/constants/garmentDrops';
import { QUEST_TYPE } from '../../src/tables/progress';
import { startWithEverything } from './everything';
import type { Game } from './Game';
import { enterHub } from './services';

type Source = keyof typeof PART_SOURCE;
/** What the end of the game does. What it returns has only been drawn, and is given after an ad or a film. */
type Ending = (game: Game) => readonly (string | null | undefined)[] | void;

const fromDrop =
  (dropId: string): Ending =>
  ({ inside }) =>
    inside.models.mDrop.makeDrop(dropId).map(({ itemId }) => itemId);

const ENDINGS: Readonly<Partial<Record<Source, Ending>>> = {
  blindBox: ({ registry }) => [registry.mgrMangHe.getRandomItem()?.itemId],
  weeklyShow: ({ registry }) => [registry.mgrSzz.makeLottery(true)?.itemId],
  sharedVideo: ({ inside }) => inside.tryGetSharePartAward(true),
  secretBall: ({ inside }) => void inside.bookDance(),
  eggWall: ({ registry, inside }) =>
    Object.values(registry.db.get_quest_db_map())
      .filter(({ type }) => type === QUEST_TYPE.colorEgg)
      .flatMap(({ dropId }) => inside.models.mDrop.makeDrop(dropId).map(({ itemId }) => itemId)),
  queensPlot: fromDrop(GARMENT_DROPS.queensPlot),
  pupilsTrial: fromDrop(GARMENT_DROPS.trial),
  company({ registry: { mgrAccompany } }) {
    mgrAccompany.randomNextGame();
    return [mgrAccompany.getCurReward()?.itemId];
  },
  makingClothes: ({ inside }) => [inside.drawSuitPart()],
  manicureShop: ({ inside }) => [inside.drawHerPart()],
  danceWithMe: ({ registry }) =>
    Object.values(registry.db.get_dance_with_me_reward_db_map()).flatMap(({ partIds, HJTGZpartIds = [] }) => [
      ...partIds,
      ...HJTGZpartIds,
    ]),
  fateTest: ({ inside }) => void inside.takeFateGift(false),
  starTest: ({ inside }) => void inside.takeStarGift(),
  dreamTest({ registry, inside }) {
    const dreams = Object.values(registry.db.get_dream_test_result_db_map());
    for (const dream of dreams) inside.takeDreamGifts(dream, false);
  },
};
/** The mirror goes through its whole list. */
const MOST_GAMES = 30;

test('each game gives the garments whose pages lead to it', async () => {
  const game = await startWithEverything();
  const { db, mgrCollect, mgrSuit, PartGetter } = game.registry;
  const { mItem } = game.inside.models;
  const names = new Map(Object.entries(PART_SOURCE).map(([name, code]) => [code as number, name as Source]));
  const kept: string[] = [];
  const tried = new Set<Source>();
  for (const { id } of Object.values(db.get_item_db_map()).filter(isPart)) {
    const source = names.get(PartGetter.getPartJumpType(id));
    const end = source && ENDINGS[source];
    const suit = mgrSuit.findSuit(id);
    // Her own garments are made, not given.
    if (!end || (source === 'makingClothes' && !suit)) continue;
    tried.add(source);
    game.setCount(id, 0);
    game.setCount('role_test_reward_fragment', 0);
    mgrCollect.resetAll();
    if (suit) mgrCollect.setCollectSuitId(suit);
    let isHers = false;
    for (let played = 0; played < MOST_GAMES && !isHers; played++) {
      isHers = end(game)?.includes(id) || mItem.isOwned(id);
    }
    if (!isHers) kept.push(`${source} ${id}`);
    game.setCount(id, 1);
  }
  expect(kept).toEqual([]);
  expect([...tried].sort()).toEqual(Object.keys(ENDINGS).sort());
});

test('a character brings the garments whose pages lead to her', async () => {
  const game = await startWithEverything();
  const { db, mgrGame, PartGetter } = game.registry;
  const { mItem } = game.inside.models;
  const garments = Object.values(db.get_item_db_map()).filter(isPart);
  const kept: string[] = [];
  for (const { code, roleIdx, label } of CONTRACT_SOURCES) {
    const hers = garments.filter(({ id }) => PartGetter.getPartJumpType(id) === code);
    mgrGame.setContractRole(roleIdx === 0 ? 1 : 0);
    for (const { id } of hers) game.setCount(id, 0);
    mgrGame.setContractRole(roleIdx);
    kept.push(...hers.filter(({ id }) => !mItem.isOwned(id)).map(({ id }) => `${label} ${id}`));
  }
  expect(kept).toEqual([]);
});

/** What gives the pieces of these characters. For a player who collects a suit, it gives the suit's parts instead. */
const TESTS: readonly (readonly [ContractIdx, (game: Game) => unknown])[] = [
  [ROLE.DQQ, ({ inside }) => inside.takeFateGift(false)],
  [ROLE.PZ, ({ inside }) => inside.takeStarGift()],
];

test('who comes to a character from the page of a suit gets her pieces, and not more parts of the suit', async () => {
  const game = await enterHub();
  const { mgrCollect, mgrRoleTest, mgrSuit } = game.registry;
  const kept: string[] = [];
  for (const [roleIdx, end] of TESTS) {
    for (const suit of mgrSuit.getAllSuits()) {
      mgrCollect.setCollectSuitId(suit);
      mgrCollect.setCollectRoleIdx(roleIdx);
      end(game);
      if (mgrRoleTest.getRoleTestedCount(roleIdx) !== 1) kept.push(`character ${roleIdx}, suit ${suit}`);
      mgrRoleTest.resetRoleTestedCount(roleIdx);
    }
  }
  expect(kept).toEqual([]);
});
