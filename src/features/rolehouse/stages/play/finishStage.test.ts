import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../../../core/partly';
import { registry } from '../../../../core/registry';
import { models } from '../../../../data/models/models';
import { items, startData, startManagers } from '../../../../data/testing';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrRank } from '../../../../hub/ranks/mgrRank';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { RoleHouseChapterRow, RoleHouseStageConfigRow, RoleHouseStageRow } from '../../../../tables/role-house';
import { mgrRoleHouseStage as stages } from '../mgrRoleHouseStage';
import { finishStage } from './finishStage';

const STAFF = 'staff';
const CHIP = 'pet_bwcl_chip';
const DIAMOND = '1000';
const TITLE = 'title';

const stage = (id: string) => [id, partly<RoleHouseStageRow>({ id })] as const;
const TABLES = {
  name_db: [{ name: 'Ann', name1: 'ann' }],
  item_db: items({ [STAFF]: {}, [CHIP]: {}, [DIAMOND]: {}, [TITLE]: {}, bench: {} }),
  lottery_level: { 1: { spe_level_id: '1', rewards: [TITLE], void_rewards: [] } },
  role_house_stage_title_db: {},
  role_house_stage_db: {
    ...Object.fromEntries(['1', '31', '32', '201'].map(stage)),
    61: partly<RoleHouseStageRow>({ id: '61', rewardId: DIAMOND, rewardCount: 2 }),
  },
  role_house_chapter_db: {
    1: partly<RoleHouseChapterRow>({ id: '1', gid: 1, stageIds: ['1'] }),
    3: partly<RoleHouseChapterRow>({ id: '3', gid: 2, stageIds: ['31', '32'], rewardId: STAFF }),
    7: partly<RoleHouseChapterRow>({ id: '7', gid: 3, stageIds: ['61'] }),
  },
  role_house_stage_config_db: { 1: partly<RoleHouseStageConfigRow>({ id: '1', maxEnergy: 5, maxProgress: 2 }) },
  role_house_trigger_stage_event_db: {
    201: { id: '201', stageId: '201', rewardItemId: 'bench', roleIdx: 1 },
    202: { id: '202', stageId: '201', rewardItemId: 'bench', roleIdx: 1, bRoleHousePartUpgrade: true },
  },
};

let opened: unknown[];
let hasAd: boolean;
beforeEach(() => {
  startData(TABLES);
  stages.stopProcMsg();
  startManagers(mgrRank, stages);
  opened = [];
  hasAd = true;
  vi.spyOn(mgrAlert, 'openPanelLoading').mockImplementation((panel) => void opened.push(panel));
  vi.spyOn(mgrAlert, 'openGameLoading').mockImplementation((panel) => void opened.push(panel));
  vi.spyOn(mgrAlert, 'addAndAlert').mockImplementation(({ itemId, count }) => models.mItem.addItem(itemId, count));
  vi.spyOn(mgrAdv, 'checkActive').mockImplementation(() => hasAd);
  vi.spyOn(mgrAdv, 'getActive').mockImplementation(() => hasAd);
  vi.spyOn(mgrAdv, 'statisVideoShow').mockReturnValue();
  registry.mgrCollect = partly({ lacksChipsOfPet: () => models.mItem.getItemCount(CHIP) < 4 });
});
const finish = (played: Parameters<typeof finishStage>[0]) => finishStage(played)();

test('every second plain stage gives a chip, or else a title, or diamonds if the player has everything', () => {
  finish({ stageId: '1' });
  expect(opened).toEqual([]);
  hasAd = false;
  finish({ stageId: '1' });
  expect([opened.splice(0), stages.rewardProgress]).toEqual([['PanelLotteryTitle'], 2]);
  // The ad that opened the stage also pays for the chip, which is hers even if the page closes before the result.
  const showChip = finishStage({ stageId: '1', isAded: true });
  expect(models.mItem.getItemCount(CHIP)).toBe(1);
  showChip();
  expect(opened.splice(0)).toEqual(['PanelRoleHouseStageResult']);

  models.mItem.addItem(CHIP, 3);
  models.mItem.addItem(TITLE, 1);
  finish({ stageId: '1' });
  expect([opened, models.mItem.getItemCount(DIAMOND), stages.rewardProgress]).toEqual([[], 10, 0]);
  finish({ stageId: '1' });
  expect(models.mItem.getItemCount(DIAMOND)).toBe(10);
});

test('the last case of a chapter gives its reward once, and again if the player has lost it', () => {
  const wins = (stageId: string) => {
    const before = models.mItem.getItemCount(STAFF);
    finishStage({ stageId, roleId: '1' });
    return models.mItem.getItemCount(STAFF) - before;
  };
  expect(['31', '31', '32', '31', '32'].map(wins)).toEqual([0, 0, 1, 0, 0]);
  models.mItem.subItem(STAFF, 1);
  expect(wins('31')).toBe(1);
});

test('a class stage pays every time, before its result is shown', () => {
  for (const diamonds of [2, 4]) {
    finishStage({ stageId: '61' });
    expect([models.mItem.getItemCount(DIAMOND), opened]).toEqual([diamonds, []]);
  }
});

test('a class stage opens its result, and a house offers its prize for an ad, or gives it without one', () => {
  finish({ stageId: '61' });
  finish({ stageId: '201', eventId: '201', houseId: 'House_TGZ' });
  finish({ stageId: '201', eventId: '202', houseId: 'House_TGZ' });
  hasAd = false;
  finish({ stageId: '201', eventId: '201', houseId: 'House_TGZ' });
  expect(opened).toEqual(['PanelRoleHouseStageResult3', 'PanelRoleHousePartGet', 'PanelRoleHousePartUpgrade']);
  expect(models.mItem.getItemCount('bench')).toBe(1);
});
