/**
 * Whatever has happened to the values stored on the device, the child can continue with everything that was not
 * damaged.
 */
import { beforeAll, expect, test } from 'vitest';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { MINUTE } from '../../src/core/tools/seconds';
import { CLOUD_COPY } from '../../src/sdk/demo/cloudStorage';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { helpClient } from './helpClient';
import { clearRewards, enterHub } from './services';

type Tree = Record<string, unknown>;
type Path = readonly string[];

const COINS = CURRENCY.coin;
const TICKETS = CURRENCY.clientTicket;
const TEN_CLIENTS_QUEST = '1810';

const isTree = (value: unknown): value is Tree => typeof value === 'object' && value !== null;
const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);
const valueAt = (tree: unknown, path: Path) => path.reduce((at, name) => (isTree(at) ? at[name] : undefined), tree);

/** The paths of all values below, at any depth. */
function pathsIn(tree: unknown): Path[] {
  if (!isTree(tree)) return [];
  return Object.entries(tree).flatMap(([name, value]) => [[name], ...pathsIn(value).map((path) => [name, ...path])]);
}
function put(tree: Tree, path: Path, value: unknown) {
  (valueAt(tree, path.slice(0, -1)) as Tree)[path.at(-1)!] = value;
}
/** What a damaged value may take with it: the entry to which it belongs. In a list the later entries move up. */
function entryOf(tree: Tree, path: Path): Path {
  const list = path.findIndex((_, length) => Array.isArray(valueAt(tree, path.slice(0, length))));
  if (list > 0) return path.slice(0, list);
  return path.length > 2 ? path.slice(0, -1) : path;
}
/** One value of each other kind. */
function wrongValuesFor(value: unknown): unknown[] {
  return [null, 'text', 7.5, [[]], { a: [] }, true].filter((wrong) => kindOf(wrong) !== kindOf(value));
}

/** The player has helped a client, and has taken the reward of the first quest. */
let played: Game;
beforeAll(async () => {
  played = await enterHub();
  helpClient(played);
  takeQuestReward(played);
});

function takeQuestReward(game: Game) {
  expect(game.textOf('PanelMain/cc_mainQuestTip')).toBe('点击领奖');
  game.tap('PanelMain/cc_buttonMainQuest');
  game.waitFor('PanelItemGet');
  clearRewards(game);
  game.run(2);
}
const recordOf = (game: Game): Tree => JSON.parse(game.saved[STORAGE_KEY]!);

/** The player comes back to a device on which each stored tree of values was damaged. */
async function comeBack(damage: (tree: Tree, item: string) => void) {
  const changeStorage = (items: Record<string, string>) => {
    delete items[CLOUD_COPY];
    for (const [item, text] of Object.entries(items).filter(([, stored]) => stored.startsWith('{'))) {
      const tree: Tree = JSON.parse(text);
      damage(tree, item);
      items[item] = JSON.stringify(tree);
    }
  };
  return enterHub(played, MINUTE, { changeStorage });
}

test('every key of a played record has its shape, which returns the value as it was stored', () => {
  const { __age__, __version__, __files__, __time__, __device__, ...stored } = recordOf(played);
  const { KEYS, read } = played.inside;
  const keys = KEYS.filter(({ name }) => name in stored);
  expect(Object.fromEntries(keys.map(({ name, shape }) => [name, read(shape, stored[name])]))).toEqual(stored);
});

test('a value of another kind is never read, wherever it is, and costs at most the entry that contains it', () => {
  const { KEYS, read } = played.inside;
  const record = recordOf(played);
  let cases = 0;
  for (const { name, shape } of KEYS.filter((key) => key.name in record)) {
    const sound = { [name]: record[name] };
    const leaves = pathsIn(sound).filter((path) => !isTree(valueAt(sound, path)));
    for (const path of pathsIn(sound)) {
      // Nails are saved as null or as a row, and any object can be repaired to become one.
      const wrongs = valueAt(sound, path) === null ? ['text'] : wrongValuesFor(valueAt(sound, path));
      const entry = entryOf(sound, path).join('/');
      const elsewhere = leaves.filter((leaf) => !`${leaf.join('/')}/`.startsWith(`${entry}/`));
      for (const wrong of wrongs) {
        const damaged = structuredClone(sound);
        put(damaged, path, wrong);
        const mended = { [name]: read(shape, damaged[name]) };
        const what = `${path.join('/')} = ${JSON.stringify(wrong)}`;
        if (wrong !== null) expect(valueAt(mended, path), what).not.toEqual(wrong);
        expect(
          elsewhere.filter((leaf) => valueAt(mended, leaf) !== valueAt(sound, leaf)),
          what,
        ).toEqual([]);
        cases += 1;
      }
    }
  }
  expect(cases).toBeGreaterThan(1000);
});

test.each([1, 2, 3, 4, 5])('with all values at depth %i damaged, a client can still be helped', async (depth) => {
  const game = await comeBack((tree) => {
    const paths = pathsIn(tree).filter((path) => path.length === depth);
    paths.forEach((path, place) => {
      const wrongs = wrongValuesFor(valueAt(tree, path));
      put(tree, path, wrongs[place % wrongs.length]);
    });
  });
  const helped = game.registry.mgrLevel.getLastLevel();
  helpClient(game);
  expect([game.registry.mgrLevel.getLastLevel(), game.registry.mgrGame.getRoleLevel() > 0]).toEqual([helped + 1, true]);
});

test('the player keeps what was not damaged, and quests and level count again', async () => {
  const game = await comeBack((record, item) => {
    if (item !== STORAGE_KEY) return;
    record.KEY_ROLE_DATA = 5;
    put(record, ['KEY_LAST_LEVEL', '0'], 'text');
    put(record, ['up_data', 'levels'], null);
    put(record, ['items_data', COINS], 'many');
    const goals = pathsIn(record).filter((path) => path[0] === 's_goal_data' && path.length === 4);
    for (const path of goals) put(record, path, 'text');
    put(record, ['up_data', 'byLaterBuild'], 1);
    record.byLaterBuild = [1];
  });
  const { mgrGame, mgrLevel } = game.registry;
  const { [COINS]: _, ...things } = played.inside.models.mItem.getAllItemInBag();
  expect(Object.keys(things).filter((id) => played.count(id) > 0 && game.count(id) === 0)).toEqual([]);
  expect([game.count(TICKETS), game.count(COINS)]).toEqual([played.count(TICKETS), expect.any(Number)]);
  expect([mgrGame.contractIndex, mgrGame.getRoleLevel(), mgrLevel.getLastLevel()]).toEqual([1, 1, 0]);
  expect(recordOf(game)).toMatchObject({ byLaterBuild: [1], up_data: { byLaterBuild: 1 } });

  const { mQuest } = game.inside.models;
  helpClient(game);
  expect(mQuest.getCurValue(TEN_CLIENTS_QUEST)).toBe(1);
  mQuest.finishQuest(TEN_CLIENTS_QUEST);
  expect(mQuest.isCommitable(TEN_CLIENTS_QUEST)).toBe(true);
});

test('after an update that shortens the tables, the player continues with the last client', async () => {
  const game = await comeBack((record, item) => {
    if (item !== STORAGE_KEY) return;
    put(record, ['KEY_LAST_LEVEL', '0', 'index'], 9999);
    put(record, ['KEY_ROLE_DATA', 'contract'], 9999);
    for (const track of Object.keys(valueAt(record, ['up_data', 'levels']) as Tree)) {
      put(record, ['up_data', 'levels', track], 9999);
    }
  });
  const { mgrLevel } = game.registry;
  expect(mgrLevel.getLastLevel()).toBe(mgrLevel.getMaxLevelIndex());
  helpClient(game);
  expect(mgrLevel.isEndStage()).toBe(true);
});
