import { beforeEach, expect, test, vi } from 'vitest';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { replaceMembers } from '../../core/testing';
import { ROLEIDX_NAME_MAP as ROLE } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { items, startData } from '../../data/testing';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAlert } from '../../hub/mgrAlert';
import { Sprite, timer } from '../../platform';
import { step } from '../../platform/testing';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import { CONTRACT_TYPE, type RoleContractRow } from '../../tables/roles';
import { mgrCollect } from './mgrCollect';
import { mgrPet } from './pets/mgrPet';
import { PetDNDHCallAnim } from './pets/scenes/petFilms';

const unlocked = new Set<number>();
let dances = 0;
replaceMembers(mgrGame, {
  contractIndex: 1,
  // Looks into the set at the time of the call, so a test can unlock a character halfway through.
  isContractUnlock: (index) => unlocked.has(index),
  getRecordDanceCount: () => dances,
});

/**
 * `more` is spread last, so a row may replace the doll type that it gets by default.
 */
const row = (contractIdx: number, more: Partial<RoleContractRow>) =>
  partly<RoleContractRow>({ contractIdx, type: CONTRACT_TYPE.doll, ...more });

beforeEach(() => {
  unlocked.clear();
  startData({
    role_contract_db: {
      1: row(1, { unlockTestCount: 6 }),
      21: row(21, { type: CONTRACT_TYPE.human }),
      30: row(30, { versionIdx: 3 }),
      101: row(101, { type: CONTRACT_TYPE.firePower }),
    },
    item_db: items({ pet_bwcl_chip: {}, qiuxuan_chip: {} }),
  });
  // Two tests done against the 6 that row 1 asks for give the [2, 6] below.
  registry.mgrRoleTest = partly({ getRoleTestedCount: () => 2 });
  // Three pieces of type 2 count as unlocked, 0, 2 and 5, which gives the [3, 6] below.
  registry.mgrShoe = partly({ checkPieceUnlock: (type, piece) => type === 2 && [0, 2, 5].includes(piece!) });
});

test('what counts as a chip depends on the character', () => {
  // Five dances and seven chips are more than is needed. The expected [3, 3] and [4, 4] show that
  // the held number stops at the needed one.
  dances = 5;
  models.mItem.addItem('qiuxuan_chip', 7);
  const chips = [ROLE.TGZ, ROLE.JJW, ROLE.SNQQ, ROLE.QX].map(mgrCollect.getRoleCurrentAndNeedChipCount);
  expect(chips).toEqual([
    [2, 6],
    [3, 3],
    [3, 6],
    [4, 4],
  ]);
});

test('the progress only counts what this edition has', () => {
  // Of these two only 21 counts: the row of type `firePower` raises neither number. Row 30 has
  // version 3, so it joins the total once 3 is in the list, and 2 becomes 3.
  unlocked.add(21).add(101);
  db.cop.b_version_open = [0];
  expect(mgrCollect.getRoleCollectProgress()).toEqual([1, 2]);
  db.cop.b_version_open = [0, 3];
  expect(mgrCollect.getRoleCollectProgress()).toEqual([1, 3]);

  vi.spyOn(mgrPet, 'isPetAdUnlocked').mockImplementation((pet) => pet === 'twd');
  expect(mgrCollect.getPetCollectProgress()).toEqual([1, 6]);
  models.mItem.addItem('pet_bwcl_chip', 4);
  expect(mgrCollect.getPetCollectProgress()).toEqual([2, 6]);
});

test('the gift bags offer the first of their characters who is still locked', () => {
  const open = vi.spyOn(mgrAlert, 'openPanelLoading').mockImplementation(() => {});
  const done = vi.fn();
  mgrCollect.tryShowRoleReward(true, done);
  unlocked.add(21);
  mgrCollect.tryShowRoleReward();
  const [first, second] = open.mock.calls.map(
    ([, context]) => context as { roleIdx: number; fOnClick1(got?: boolean): void },
  );
  expect([first!.roleIdx, second!.roleIdx]).toEqual([21, 15]);
  // Without `got` the first button must not run `done`.
  first!.fOnClick1();
  expect(done).not.toHaveBeenCalled();
  first!.fOnClick1(true);
  expect(done).toHaveBeenCalledOnce();
  // With both 21 and 15 unlocked nobody is left to offer, so the number of opened panels stays at
  // 2.
  unlocked.add(15);
  mgrCollect.tryShowRoleReward();
  expect(open).toHaveBeenCalledTimes(2);
});

test('a called pet arrives in its film, then the hub opens with it', () => {
  // Loads nothing, and reports the end of the film on a later tick, so that the test can look at
  // the state in between.
  vi.spyOn(PetDNDHCallAnim.prototype, 'load').mockImplementation(function (this: PetDNDHCallAnim) {
    timer.callLater(this, () => this.director.event('STOPPED'));
  });
  const open = vi.spyOn(mgrPanel, 'openPanel').mockImplementation(() => {});
  const share = vi.spyOn(mgrAlert, 'tryOpenShare').mockImplementation(() => {});
  replaceMembers(mgrVideoRecorder, { startRecordGameVideo() {} });
  vi.spyOn(mgrPanel, 'getLayerNode').mockReturnValue(new Sprite());
  const hide = vi.fn();
  mgrCollect.callPet(3, hide);
  // Neither may happen within the call itself: both wait for the film to stop.
  expect([hide.mock.calls.length, open.mock.calls.length]).toEqual([0, 0]);
  step(0.1);
  expect(hide).toHaveBeenCalledOnce();
  const [panel, context, , opened] = open.mock.calls[0]!;
  expect([panel, (context as { bZhaoHuan: boolean }).bZhaoHuan]).toEqual(['PanelMain', true]);
  // `openPanel` is mocked, so its callback has to be run by hand. The share offer comes from
  // there.
  opened!();
  expect([share.mock.calls.length, mgrPet.isShow('dndh')]).toEqual([1, true]);
});
