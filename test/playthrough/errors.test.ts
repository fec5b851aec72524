/** The safety net of all playthroughs: errors that the game catches or only logs still fail a test. */
import { beforeAll, expect, test } from 'vitest';
import { SAVED } from '../../src/data/saved';
import { Game } from './Game';

let game: Game;
beforeAll(async () => {
  game = await Game.startToTitle();
});

function fail(): never {
  throw new Error('planted');
}

function breakPanel() {
  const { mgrPanel } = game.registry;
  mgrPanel.getPanelClass('PanelSaveTip')!.prototype.buildUi = fail;
  mgrPanel.openPanel('PanelSaveTip');
}
function breakListener() {
  const panel = game.registry.mgrPanel.findViewByName('PanelSplash')!;
  panel.registerMsg({ RES_LOAD_END: fail });
  game.inside._G.sendMsg('RES_LOAD_END');
}
function askForRowWithSilentConsole() {
  game.registry.SDKBridge.sendToSdk('/c/setVuzirururDebugMode', { debugMode: 0 });
  game.registry.db.get_item_db('none');
}
function loseFile() {
  game.setConnection((url) => (url.endsWith('PanelSetting.json') ? { failure: 404 } : {}));
  game.registry.mgrPanel.openPanel('PanelSetting');
}
function saveWhatWouldBeLost() {
  const { FileRecord } = game.inside;
  FileRecord.setData(SAVED.lotter_data, { first: 0, second: -1 });
  FileRecord.flush();
}

test.each([
  ['a panel that throws while it is built', breakPanel, /planted/],
  ['a listener that throws', breakListener, /planted/],
  ['a missing row, even if the console is silent', askForRowWithSilentConsole, /item_db by id \[none\]/],
  ['a saved value that does not fit its shape', saveWhatWouldBeLost, /lotter_data\.second does not fit/],
  ['a missing file', loseFile, /PanelSetting\.json failed to load/],
])('%s fails the test', (_, plant, error) => {
  plant();
  expect(() => game.run(1)).toThrow(error);
});

test('an expected error must come, and excuses no other', () => {
  game.errors.expect(/\[first\]/, /\[second\]/);
  game.registry.db.get_item_db('first');
  game.run(0);
  game.registry.db.get_item_db('third');
  expect(() => game.run(0)).toThrow(/\[third\]/);
  expect(() => game.errors.finish()).toThrow(/did not come.*second/);
});
