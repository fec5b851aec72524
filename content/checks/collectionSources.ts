/**
 * Follows the game's own ways to everything that can be collected: presses "Go" for everything that is still locked,
 * and checks whether a screen opens. This module needs the game's environment: see `sources.ts`.
 */
import { mgrPartLottery } from '../../src/avatar/lottery/mgrPartLottery';
import { CONTRACT_SOURCES } from '../../src/avatar/sources/contractSources';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import { PartGetter } from '../../src/avatar/sources/PartGetter';
import type { PartId } from '../../src/contracts/rows';
import { mgrPanel } from '../../src/core/panel/mgrPanel';
import { partly } from '../../src/core/partly';
import { registry } from '../../src/core/registry';
import { ROLEIDX_NAME_MAP } from '../../src/data/constants/collectIds';
import { models } from '../../src/data/models/models';
import { isListed } from '../../src/data/tables/characters';
import { db } from '../../src/data/tables/db';
import { PETID_DICT } from '../../src/features/collect/pets/petSources';
import { ROLEIDX_DICT } from '../../src/features/collect/roles/roleSources';
import { STAFFID_DICT } from '../../src/features/collect/staves/staffSources';
import { mgrRoleTest } from '../../src/features/quizzes/mgrRoleTest';
import { mgrJumpPanel } from '../../src/hub/game/mgrJumpPanel';
import { mgrAlert } from '../../src/hub/mgrAlert';
import { mgrAdv } from '../../src/services/ads/mgrAdv';
import type { Configuration } from '../../src/tables/registry';

/** The pages that say where chips are won, and the lists on which they are based. */
const CHIP_PAGES: Readonly<Record<string, Readonly<Record<string, unknown>>>> = {
  PanelCollectRoleGet: ROLEIDX_DICT,
  PanelCollectPetGet: PETID_DICT,
  PanelCollectStaffGet: STAFFID_DICT,
};

/** Returns a function that tells which screen a call opens, if any. */
function watchScreens() {
  let opened = '';
  const note = (panel: string) => {
    opened = panel;
  };
  /** Follows a dialog that offers a way. A dialog that only says something leads nowhere. */
  const answer = (dialog: string | { confirm?: () => void }) => typeof dialog === 'object' && dialog.confirm?.();
  Object.assign(mgrAlert, { openPanelLoading: note, openGameLoading: note, alertDialog: answer });
  Object.assign(mgrPanel, { openPanel: note });
  Object.assign(mgrPartLottery, { openPanelPartLotteryProgress: () => note('PanelPartLotteryProgress') });
  Object.assign(mgrAdv, { checkActive: () => true, dispatchAdv: note });
  // Some suits are for channels that share videos.
  Object.assign(db.cop, { isSupportRecordShare: true, some_function: [1] });
  models.mItem = partly({ enoughItem: () => false });
  registry.mgrCollect = partly({
    lacksChipsOfRole: () => true,
    setCollectRoleIdx() {},
    setCollectPetId() {},
    setCollectStaffId() {},
    setCollectSuitId() {},
    resetCurCollectStaffId() {},
  });
  registry.mgrCat = partly({ openShopFor: () => note('PanelShopLvup') });
  registry.mgrSpecialLevel = partly({ getCurPetTwdLevel: () => 1, getCandyBoxLevel: () => 1 });
  registry.PeiZhengEnergy = partly({ loadConfig: (done: () => void) => done() });
  return (go: () => void) => {
    opened = '';
    go();
    return opened;
  };
}

/** Whether the character to whom a source leads really brings the part along. Other sources are games. */
function isBrought(partId: PartId, source: number) {
  const toJiang = { code: PART_SOURCE.princessJiang, roleIdx: ROLEIDX_NAME_MAP.JGZ };
  const character = [...CONTRACT_SOURCES, toJiang].find(({ code }) => code === source)?.roleIdx;
  return character === undefined || PartGetter.checkRoleLink(partId, character);
}

/** Returns the parts that nobody can win: they have no source, or its button leads nowhere. */
export function findLostParts(tables: Configuration, partIds: readonly PartId[]): PartId[] {
  db.setAllDbs(tables);
  registry.mgrPvp = partly({ allPvpPartAward: Object.keys(tables.pvp_part_award_db) });
  const screenOf = watchScreens();
  return partIds.filter((partId) => {
    const source = PartGetter.getPartJumpType(partId);
    if (!isBrought(partId, source)) return true;
    // A new level comes by itself, and its gift with it.
    if (source === PART_SOURCE.playerLevel) return false;
    return screenOf(() => PartGetter.onClickJump(source, { partId })) === '';
  });
}

/** Returns every character, pet and staff to which nothing leads. */
export function findUnreachable(tables: Configuration): string[] {
  db.setAllDbs(tables);
  const screenOf = watchScreens();
  /** A page of chips must itself know the game that gives them. */
  const leads = (id: string | number, go: () => void) => {
    const screen = screenOf(go);
    return screen in CHIP_PAGES ? id in CHIP_PAGES[screen]! : screen !== '';
  };
  /** Characters whom the fate test finds, and who need nothing else. */
  const found = Object.values(tables.role_test).map(({ contractIdx }) => contractIdx);
  const fated = new Set(found.filter((id) => mgrRoleTest.oneAdRoleIdxes.includes(id)));

  const characters = Object.values(tables.role_contract_db)
    .filter(isListed)
    .filter(({ contractIdx }) => !fated.has(contractIdx))
    .filter(({ contractIdx: id }) => !leads(id, () => mgrJumpPanel.tryAlertJumpToUnlockRole(id)));
  const pets = Object.values(tables.collect_pet_db).filter(
    ({ petId }) => !leads(petId, () => mgrJumpPanel.tryAlertJumpToUnlockPet(petId)),
  );
  const staves = Object.values(tables.collect_staff_db).filter(
    ({ staffId }) => !leads(staffId, () => mgrJumpPanel.tryAlertJumpToUnlockStaff(staffId)),
  );
  const closedGames = Object.entries(ROLEIDX_DICT).filter(([, { jump }]) => !screenOf(() => mgrJumpPanel.jumpTo(jump)));
  return [
    ...characters.map(({ id, name }) => `role_contract_db ${id}: nothing leads to ${name}`),
    ...pets.map(({ petId, name }) => `collect_pet_db ${petId}: nothing leads to ${name}`),
    ...staves.map(({ staffId, name }) => `collect_staff_db ${staffId}: nothing leads to ${name}`),
    ...closedGames.map(([id, { title }]) => `role_contract_db ${id}: "${title}" leads nowhere`),
  ];
}
