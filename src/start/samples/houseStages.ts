/*
 * Supplies stage ids, rewards and callbacks for the stage panels of the role house. Most samples
 * are plain contexts. The two select panels instead finish stages through mgrRoleHouseStage
 * beforehand: a single stage for the first, and whole chapters for the second by way of
 * solveCases.
 */
import { SPINE_DB_ID } from '../../data/constants/resourceIds';
import { db } from '../../data/tables/db';
import { mgrRoleHouseStage } from '../../features/rolehouse/stages/mgrRoleHouseStage';
import { CURRENCY } from '../../tables/items';
import { STAGE_GROUP } from '../../tables/role-house';
import { nothing, type Samples } from '../Sample';

/**
 * Used where one ordinary stage will do; samples that need another kind name their own id, such as
 * '31' or '201'.
 */
const stageId = '1';

/** Solves all cases, so that the last one is shown. */
function solveCases() {
  mgrRoleHouseStage.setCinemaFinished();
  // Chapters of other groups are left out, so their stages keep the state they had.
  const chapters = Object.values(db.get_role_house_chapter_db_map()).filter(({ gid }) => gid === STAGE_GROUP.role);
  for (const { checkFunc, stageIds } of chapters) {
    // A chapter with a checkFunc is passed over and none of its stages are finished here. In the
    // others every id is finished, in the order of stageIds.
    if (!checkFunc) for (const id of stageIds) mgrRoleHouseStage.finishStage(id);
  }
}

export default {
  PanelRoleHouseStage: { context: { stageId } },
  PanelRoleHouseStageTips: {
    context: { stageId, fOnCloseTips: nothing },
    isComplete: 'cc_buttonNextStep',
  },
  PanelRoleHouseStageCinemaEnd: {
    isComplete: 'cc_buttonStart',
  },
  PanelRoleHouseStageSelect: { prepare: () => mgrRoleHouseStage.finishStage('1') },
  PanelRoleHouseStageSelect2: { prepare: solveCases },
  PanelRoleHouseTip: { context: { itemIds: [CURRENCY.diamond, CURRENCY.coin, CURRENCY.crystal] } },
  PanelRoleHouseStagePreview: { context: { stageId } },
  PanelRoleHouseStagePreviewWithRole: { context: { stageId: '31' } },
  PanelRoleHouseStagePreviewWithReward: {
    context: { stageId: '201', eventId: '201', houseId: 'House_TGZ', fCloseCallback: nothing },
  },
  PanelRoleHouseStageResult: { context: { won: null } },
  PanelRoleHouseStageResult2: {
    context: { stageId: '31', roleId: '1', bReward: true, won: [] },
  },
  PanelRoleHouseStageResult3: { context: { bInStage: false, won: { itemId: CURRENCY.coin, count: 50 } } },
  PanelRoleHouseStageClassColorEgg: { context: { stageId: '71' } },
  PanelRoleHouseStageClassPreview: { context: { stageId: '61' } },
  PanelRoleHouseUnlockTTB: { context: { spineId: SPINE_DB_ID.q_kecen } },
} satisfies Samples;
