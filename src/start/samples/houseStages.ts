import { SPINE_DB_ID } from '../../data/constants/resourceIds';
import { db } from '../../data/tables/db';
import { nothing, type Samples } from '../Sample';

const stageId = 'picnic';

/** Nothing is to be shared before the result is seen. */
const shareNothing = () => Object.assign(db.cop, { isShareEnabled: false });

export default {
  PanelRoleHouseStage: { context: { stageId } },
  PanelRoleHouseStageTips: {
    context: { stageId, fOnCloseTips: nothing },
    isComplete: (playtest) => playtest.canTap('PanelRoleHouseStageTips/cc_buttonNextStep'),
  },
  PanelRoleHouseStageCinemaEnd: {
    isComplete: (playtest) => playtest.canTap('PanelRoleHouseStageCinemaEnd/cc_buttonStart'),
  },
  PanelRoleHouseTip: { context: { itemIds: ['1000', '1001', '1007'] } },
  PanelRoleHouseStagePreview: { context: { stageId } },
  PanelRoleHouseStagePreviewWithRole: { context: { stageId } },
  PanelRoleHouseStagePreviewWithReward: {
    context: { stageId, eventId: '201', houseId: 'House_TGZ', fCloseCallback: nothing },
  },
  PanelRoleHouseStageResult: { prepare: shareNothing, context: { stageId } },
  PanelRoleHouseStageResult2: { prepare: shareNothing, context: { stageId, roleId: '1', bReward: true } },
  PanelRoleHouseStageResult3: { context: { stageId, bInStage: false } },
  PanelRoleHouseStageClassColorEgg: { context: { stageId } },
  PanelRoleHouseStageClassPreview: { context: { stageId } },
  PanelRoleHouseUnlockTTB: { context: { spineId: SPINE_DB_ID.q_kecen } },
} satisfies Samples;
