import { SPINE_DB_ID } from '../../data/constants/resourceIds';
import { db } from '../../data/tables/db';
import { nothing, type Samples } from '../Sample';

const stageId = '1';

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
  PanelRoleHouseStagePreviewWithRole: { context: { stageId: '31' } },
  PanelRoleHouseStagePreviewWithReward: {
    context: { stageId: '201', eventId: '201', houseId: 'House_TGZ', fCloseCallback: nothing },
  },
  PanelRoleHouseStageResult: { prepare: shareNothing, context: { stageId } },
  PanelRoleHouseStageResult2: { prepare: shareNothing, context: { stageId: '31', roleId: '1', bReward: true } },
  PanelRoleHouseStageResult3: { context: { stageId: '61', bInStage: false } },
  PanelRoleHouseStageClassColorEgg: { context: { stageId: '71' } },
  PanelRoleHouseStageClassPreview: { context: { stageId: '61' } },
  PanelRoleHouseUnlockTTB: { context: { spineId: SPINE_DB_ID.q_kecen } },
} satisfies Samples;
