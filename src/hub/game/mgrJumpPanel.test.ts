/*
 * Checks where a jump leads, how its panel opens and what becomes of the screens behind it. A test
 * makes a jump, reads the requested panels from `opened`, and calls `go()` on an entry to run the
 * callback that came with it. The shared `way` then shows in which order message, closing and
 * callback came.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { items, listen } from '../../data/testing';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../tables/codes';
import { opened, openedNames, startHub } from '../testing';
import { mgrJumpPanel } from './mgrJumpPanel';

const CHIPS = [
  'lanjiaowei_key',
  'ruanxiao_key',
  'pet_dndh_chip',
  'pet_pyq_chip',
  'chan_gong_zhu_chip',
  'meng_jing_ke_cen_chip',
  'peizheng_staves_chip',
];
/** The chips, and one story level. */
const tablesWith = (level: object) => ({
  item_db: items(Object.fromEntries(CHIPS.map((id) => [id, {}]))),
  pet_twd_level_db: { 1: { id: 1, parts: [], ...level } },
});

let models: ReturnType<typeof startHub>;
/** The events on the way, in order. */
const way: string[] = [];
listen({ JUMP_PANEL_BEFORE: () => way.push('told') });
const left = () => void way.push('left');

beforeEach(() => {
  models = startHub([], tablesWith({}));
  // Taken before the spy replaces it: calling `mgrPanel.closeLayer` inside the replacement would
  // call itself without end.
  const { closeLayer } = mgrPanel;
  vi.spyOn(mgrPanel, 'closeLayer').mockImplementation((layer) => {
    closeLayer.call(mgrPanel, layer);
    // Noted after the real method returns, so a message sent while it closes the layer stands
    // earlier in `way`.
    way.push(`closed ${layer}`);
  });
  way.length = 0;
});
test('a game opens behind the curtain, and everything else closes behind it', () => {
  mgrJumpPanel.jumpTo(JUMP_PANEL.SHOE, left, { bWanJun: true });
  expect(opened).toMatchObject([{ panel: 'PanelShoe', context: { bWanJun: true }, how: 'curtain' }]);
  // Closing hangs on the load callback, so nothing happens to the old screens before `go()`.
  expect(way).toEqual([]);
  opened[0]!.go();
  expect(way).toEqual(['told', `closed ${PANEL_LAYER.UI}`, 'left']);
});

test('when a jump opens two panels, the first stays below the second', () => {
  mgrJumpPanel.jumpTo(JUMP_PANEL.SUIT, left);
  // The second panel is requested only in this callback, after the closing, so `opened[1]` does
  // not exist earlier.
  opened[0]!.go();
  expect(way).toEqual(['told', `closed ${PANEL_LAYER.UI}`, 'left']);
  expect(opened).toMatchObject([
    { panel: 'PanelCollectMain', how: 'overlay' },
    { panel: 'PanelSuitType', how: 'curtain' },
  ]);
  // The second panel is opened without a callback, so `left` runs once and `way` stays at three
  // entries.
  opened[1]!.go();
  expect(way).toHaveLength(3);
});

// None of these closes the UI layer. An empty list means that the jump drops `left` instead of
// passing it on.
test.each([
  [JUMP_PANEL.RANK, 'PanelRank', 'overlay', ['left']],
  [JUMP_PANEL.SHOP_PAER, 'PanelShopPart', 'curtain', ['left']],
  [JUMP_PANEL.COLOR_EGG_PREVIEW, 'PanelColorEggPreview', 'overlay', []],
  [JUMP_PANEL.TMKC, 'PanelTwoYearAnniversary', 'directly', []],
  [JUMP_PANEL.DREAM, 'PanelDialog', 'overlay', []],
] as const)('jump %i opens %s on top of the current screen', (id, panel, how, callbacks) => {
  mgrJumpPanel.jumpTo(id, left);
  expect(opened).toMatchObject([{ panel, how }]);
  opened[0]!.go();
  expect(way).toEqual(callbacks);
});

test.each([
  [JUMP_PANEL.LAN_JIAO_WEI_CONTRACT, 'lanjiaowei_key', 4, 'PanelUnlockJiaoWei', 'PanelJiaoWeiContract'],
  [JUMP_PANEL.RUAN_XIAO_CONTRACT, 'ruanxiao_key', 5, 'PanelUnlockRuanXiao', 'PanelRuanXiaoContract'],
  [JUMP_PANEL.PET_DNDH, 'pet_dndh_chip', 4, 'PanelPetChipGetDNDH', 'PanelUnlockDNDH'],
  [JUMP_PANEL.PET_PYQ, 'pet_pyq_chip', 4, 'PanelPetChipGetPYQ', 'PanelUnlockPYQ'],
  [JUMP_PANEL.CHAN_GONG_ZHU_CONTRACT, 'chan_gong_zhu_chip', 4, 'PanelSkatingPreview', 'PanelChanGongZhuContract'],
  [JUMP_PANEL.MENG_JING_KE_CEN_CONTRACT, 'meng_jing_ke_cen_chip', 6, 'PanelDanceWithMe', 'PanelMengJingKeCenContract'],
] as const)('jump %i needs enough of %s', (id, chip, count, before, after) => {
  // One short of the count still leads to the first place, and reaching it exactly is enough: with
  // 3 of `lanjiaowei_key` the unlock panel opens, with the 4th the contract.
  models.mItem.addItem(chip, count - 1);
  mgrJumpPanel.jumpTo(id);
  models.mItem.addItem(chip, 1);
  mgrJumpPanel.jumpTo(id);
  expect(openedNames()).toEqual([before, after]);
});

test('a story level begins with its talk, or straight in the makeup room', () => {
  registry.mgrSpecialLevel = partly({ getCurPetTwdLevel: () => 1 });
  mgrJumpPanel.jumpTo(JUMP_PANEL.TIAO_WEN_DIE, left);
  expect(opened).toMatchObject([{ panel: 'PanelRoom', context: { type: 6 } }]);
  startHub([], tablesWith({ talkId: 't' }));
  // `false` skips the note in `mgrCollect`, which this test doesn't set up.
  mgrJumpPanel.tryAlertJumpToUnlockPet(5, false);
  expect(opened).toMatchObject([{ panel: 'PanelTalk', context: { bPetTwd: true } }]);
});

test('a locked thing becomes what the player is collecting, wherever it is won', () => {
  const collected = { role: vi.fn(), pet: vi.fn(), staff: vi.fn() };
  registry.mgrCollect = partly({
    setCollectRoleIdx: collected.role,
    setCollectPetId: collected.pet,
    setCollectStaffId: collected.staff,
    // Reports to the same mock as the setter, so the order of both calls shows.
    resetCurCollectStaffId: () => collected.staff(null),
  });
  for (const index of [5, 14, 27, 99]) mgrJumpPanel.tryAlertJumpToUnlockRole(index);
  // Two of the four indexes open nothing, yet all are noted, because noting comes first.
  // `openedNames` also empties the list, so later checks see only new panels.
  expect(openedNames()).toEqual(['PanelCollectRoleGet', 'PanelPhone']);
  expect(collected.role.mock.calls).toEqual([[5], [14], [27], [99]]);
  mgrJumpPanel.tryAlertJumpToUnlockPet(1, false);
  expect([openedNames(), collected.pet.mock.calls]).toEqual([['PanelCollectPetGet'], []]);
  // There is no lottery today.
  vi.spyOn(mgrAdv, 'getActive').mockReturnValue(false);
  // This staff is noted first, then its own entry resets the note before it asks for the lottery.
  mgrJumpPanel.tryAlertJumpToUnlockStaff('16039');
  expect([openedNames(), collected.staff.mock.calls]).toEqual([['PanelDialog'], [['16039'], [null]]]);
});
