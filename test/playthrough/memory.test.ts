/** What the game keeps in memory while a child plays, and that nothing is missed after a release. */
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { Game } from './Game';
import { acceptClient } from './helpClient';

const MIB = 1024 * 1024;
/** Above this the game begins to empty its pools. */
const MOST_IN_PLAY = 180;
const TABS = 15;

/** Modules are new with each start of the game. */
const modules = async () => ({
  loader: (await import('../../src/platform')).loader,
  models: (await import('../../src/data/models/models')).models,
  pools: (await import('../../src/core/_G'))._G.poolManager,
  cloudNoise: (await import('../../src/render/materials/cloudNoise')).cloudNoise,
});

test('trying on a hundred things, client after client, stays within the memory', { timeout: 240_000 }, async () => {
  const game = await Game.startToTitle();
  const { loader, models } = await modules();
  const { db, mgrPanel } = game.registry;
  for (const { id, gid, viewList } of Object.values(db.get_item_db_map())) {
    if (viewList && gid !== undefined && gid < TABS) models.mItem.addItem(id, 1);
  }
  let most = 0;
  const measure = () => {
    most = Math.max(most, loader.gpuMemory / MIB);
  };
  game.enterHub();
  for (const first of [0, 4]) {
    mgrPanel.openPanel('PanelPhone');
    game.run(1);
    const room = acceptClient(game);
    for (let tab = 0; tab < TABS; tab += 1) {
      room.openList(tab);
      for (const partId of room.list.slice(first, first + 4).map((item) => item.partId)) {
        room.tapPart(partId);
        measure();
      }
    }
    game.tap('PanelRoom/cc_btnOk');
    game.waitFor('PanelOver');
    game.tap('PanelOver/cc_buttonAdv');
    game.until(() => game.find('PanelPhoto/cc_buttonOk') !== null, 30);
    game.run(2);
    measure();
    game.tap('PanelPhoto/cc_buttonOk');
    game.waitFor('PanelItemGet');
    measure();
    for (const panel of ['PanelItemGet', 'PanelFriends'] as const) mgrPanel.findViewByName(panel)?.close(true);
    game.run(1);
  }
  expect(most).toBeLessThan(MOST_IN_PLAY);
});

test('a release at any moment of a level takes nothing that is still needed', { timeout: 120_000 }, async () => {
  const game = await Game.startToTitle();
  const { loader, pools, cloudNoise } = await modules();
  /** Waits until nothing is fresh any more. */
  const release = () => {
    game.run(31);
    pools.gc();
  };
  game.enterHub();
  release();
  game.registry.mgrPanel.openPanel('PanelPhone');
  game.run(1);
  const room = acceptClient(game);
  release();
  room.openList(12);
  room.tapPart(room.list.find(({ stageFree }) => stageFree.visible)!.partId);
  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelOver');
  game.tap('PanelOver/cc_buttonAdv');
  game.until(() => game.find('PanelPhoto/cc_buttonOk') !== null, 30);
  release();
  game.tap('PanelPhoto/cc_photo0');
  expect(game.find('PanelPhoto/cc_bg')!.texture!.bitmap.destroyed).toBe(false);
  game.tap('PanelPhoto/cc_buttonOk');
  pools.gc();
  game.waitFor('PanelItemGet');
  expect(game.find('PanelFriends/cc_photo')!.texture!.bitmap.destroyed).toBe(false);
  expect(cloudNoise()).not.toBeNull();

  release();
  expect(loader.urls).not.toContain('res/ui/bg/over_bg.jpg');
});

test('a curtain that waits long for the line keeps what the next panel has named', { timeout: 120_000 }, async () => {
  const game = await Game.startToTitle();
  const { loader } = await modules();
  game.enterHub();
  const { db, mgrPart } = game.registry;
  const [dress] = db.get_item_db(mgrPart.partsWear[PART_TYPE.dress]!)!.viewList!;
  const files = () => [db.MODEL_DB_ID.body, dress!].map((id) => loader.getRes(db.get_model_db(id)!.resPath));
  const before = files();
  game.setLine((url) => (url === 'res/ui/PanelRoom.json' ? { delay: 40 } : {}));
  game.tap('PanelMain/cc_buttonFree');
  game.waitFor('PanelRoom', 60);
  expect(files().map((file, index) => file === before[index])).toEqual([true, true]);
});
