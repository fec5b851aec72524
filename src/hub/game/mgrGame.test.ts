/*
 * Checks the player's state in the hub: her contract, the doll's mood and sleep, daily tickets,
 * levels, and the way into the main panel. Most tests act through mgrGame or a message, then call
 * start(false) to read the same record as after a restart. What other parts would be told or asked
 * to open is read from the lists told and opened.
 */
import { expect, test, vi } from 'vitest';
import { parts } from '../../avatar/testing';
import { _G } from '../../core/_G';
import { plantInRecord } from '../../core/save/testing';
import { DAY } from '../../core/tools/seconds';
import { items, listen, wait } from '../../data/testing';
import { COUNTER, CURRENCY } from '../../tables/items';
import { ROLE_STATE } from '../constants';
import { levels, opened, startHub, told } from '../testing';
import { mgrGame } from './mgrGame';

const contract = (contractIdx: number, ...defaultParts: string[]) => ({ contractIdx, id: contractIdx, defaultParts });
const tables = {
  role_up_db: levels({}, { playMax: 10, xinQingMax: 101 }, { playMax: 12, itemId: CURRENCY.coin, itemCount: 700 }, {}),
  role_contract_db: { 1: contract(1, 'dress', 'gown', 'wand'), 7: contract(7, 'dress') },
  item_db: {
    ...parts({ dress: { gid: 12 }, gown: { gid: 12 }, wand: { gid: 15 } }),
    ...items({ [CURRENCY.coin]: {} }),
  },
};
const start = (isNewPlayer = true) => startHub([mgrGame], tables, isNewPlayer);

test('a new player has nobody under contract, a doll in a fair mood, and all plays of her level', () => {
  const { mItem } = start();
  expect([mgrGame.contractIndex, mgrGame.roleState]).toEqual([null, ROLE_STATE.awake]);
  const counts = [...Object.values(COUNTER), CURRENCY.clientTicket].map((id) => mItem.getItemCount(id));
  expect(counts).toEqual([50, 10, 10, 10, 10]);
});

// Ten tickets less 4 plus 3 make 9, and a restart a minute later changes nothing. The next day
// gives 13: the ten of the day and the 3 that were added. The 6 left of the old ten are not
// carried over, or there would be 19.
test('a new day brings commission tickets, and keeps those that the player has bought', () => {
  const tickets = start().mItem;
  tickets.subItem(CURRENCY.clientTicket, 4);
  tickets.addItem(CURRENCY.clientTicket, 3);
  wait(60);
  expect(start(false).mItem.getItemCount(CURRENCY.clientTicket)).toBe(9);
  wait(DAY);
  expect(start(false).mItem.getItemCount(CURRENCY.clientTicket)).toBe(13);
});

test('a character comes in her own clothes, and keeps her look until another one comes', () => {
  const unlocked = vi.fn();
  const listener = listen({ CONTRACT_UNLOCK: unlocked });
  start();
  // No row in the contract table has the number 99, so the contract stays empty.
  mgrGame.contractIndex = 99;
  expect(mgrGame.contractIndex).toBeNull();
  mgrGame.setContractRole(1, '2');
  mgrGame.contractIndex = 1;
  // Dress and gown share the group 12, and the later one in defaultParts wins.
  expect(mgrGame.getContractPart(1)).toEqual({ 12: 'gown', 15: 'wand' });
  expect([unlocked.mock.calls, mgrGame.curRolePowerId]).toEqual([[[1]], '2']);
  expect(told).toEqual([['hide pets'], ['power', 1, '2']]);
  // Taking the same character again without a power removes the old power, but tells the others
  // nothing new.
  mgrGame.setContractRole(1, null);
  expect([told.length, mgrGame.curRolePowerId]).toEqual([2, undefined]);
  start(false);
  expect([mgrGame.contractIndex, mgrGame.isContractUnlock(1), mgrGame.isContractUnlock(7)]).toEqual([1, true, false]);
  listener.stopProcMsg();
});

// Falling asleep is finished by the restart, while waking up is still going on after it.
test.each([
  [ROLE_STATE.fallingAsleep, ROLE_STATE.asleep],
  [ROLE_STATE.wakingUp, ROLE_STATE.wakingUp],
])('a character left in state %i is in state %i after a restart', (left, found) => {
  start();
  mgrGame.roleState = left;
  start(false);
  expect(mgrGame.roleState).toBe(found);
});

test('a skipped tutorial gives the first character to a player who has none', () => {
  start();
  _G.sendMsg('GUIDE_SKIP');
  expect(mgrGame.contractIndex).toBe(1);
  mgrGame.contractIndex = 7;
  _G.sendMsg('GUIDE_SKIP');
  expect(mgrGame.contractIndex).toBe(7);
});

test('an old record, from before characters could be collected, keeps its character', () => {
  start();
  // The record has to be planted between the two starts, because the second one reads it. It names
  // a contract but holds no list of unlocked characters.
  plantInRecord({ KEY_ROLE_DATA: { contract: 7, state: 2, lastWakupTime: 0 } });
  start(false);
  expect([mgrGame.contractIndex, mgrGame.isContractUnlock(7)]).toEqual([7, true]);
});

test('experience raises one level at a time, with more plays, a present and its show', () => {
  const { mItem } = start();
  expect([mgrGame.getRoleLevel(), mgrGame.getRoleProgress()]).toEqual([1, 0]);
  // The first level costs 10 of the 35, which leaves 25. That does not raise her again by itself;
  // the next gain, even of 1, brings level 3. The 12 plays and 700 coins come from the row of
  // level 2.
  mItem.addItem(CURRENCY.experience, 35);
  expect([
    mgrGame.getRoleLevel(),
    mItem.getItemCount(CURRENCY.experience),
    mItem.getItemCount(COUNTER.gamePlaysToday),
  ]).toEqual([2, 25, 12]);
  expect([mItem.getItemCount(CURRENCY.coin), told]).toEqual([700, [['rank', 2, 1]]]);
  mItem.addItem(CURRENCY.experience, 1);
  expect([mgrGame.getRoleLevel(), mgrGame.getRoleProgress()]).toEqual([3, 1]);
});

test('the hub opens behind the curtain', () => {
  start();
  const left = vi.fn();
  mgrGame.tryEnterMain(left);
  expect(opened).toMatchObject([{ panel: 'PanelMain', how: 'curtain' }]);
  // Opening is only recorded here, so the test itself runs the step that follows the curtain.
  opened[0]!.go();
  expect(left).toHaveBeenCalledOnce();
});
