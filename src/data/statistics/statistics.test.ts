/*
 * Checks the rows that reach the channel, collected in `posted`, and the saved marks that keep
 * some events from being sent twice.
 */
import { afterEach, expect, test } from 'vitest';
import { _G } from '../../core/_G';
import { FileRecord } from '../../core/save/FileRecord';
import { SAVED } from '../saved';
import { guide, posted, startData } from '../testing';
import { GameStatistics } from './GameStatistics';

// The guide's state is shared, so it must not leak into the next test.
afterEach(() => guide(false));

test('rows are text; sales and offers are not reported while a guide runs', () => {
  startData({});
  const sendAll = () => {
    GameStatistics.statisOnStageEnd(13102, 1);
    GameStatistics.statisLog(5, 'a', 'b');
    GameStatistics.statisOnItemBought('9', -3);
  };
  sendAll();
  guide(true);
  sendAll();
  const always = [
    ['levelComplete', '13102', '1', '0', '0', '0', '0', '0', '0'],
    ['commonEvent', '5', '0', '0', '0', 'a', 'b', '', '', ''],
  ];
  // The count -3 is sent as 3. The second round, under the guide, lacks only the sale.
  expect(posted).toEqual([...always, ['itemBuy', '9', '3', '0'], ...always]);
});

test('some events count once per player, even if her record comes back from the channel', () => {
  startData({});
  GameStatistics.statisCommonEventOnce(7054);
  GameStatistics.statisCommonEventOnce(7054);
  expect([posted.length, FileRecord.getData(SAVED.key_statistics)]).toEqual([1, { 7054: 1 }]);
  const copy = { __version__: _G.RECORD_VERSION, __age__: 1e6, __files__: {}, key_statistics: { 8: 1 } };
  FileRecord.receiveCloudRecord(JSON.stringify(copy), () => {});
  // The received record already marks event 8, so only the row of 7054 remains.
  GameStatistics.statisCommonEventOnce(8);
  expect(posted.length).toBe(1);
});
