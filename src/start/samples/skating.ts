/*
 * Contexts for the skating panels, with stage 1 wherever a stage is asked for. The preview alone
 * waits for a button. The two challenge rewards name their suit under different keys, suitId and
 * suitIdx.
 */
import { nothing, type Samples } from '../Sample';

export default {
  PanelSkatingRevive: { context: { fOnClick: nothing } },
  PanelSkating2ndPhaseRevive: { context: { fOnClick: nothing } },
  PanelSkatingPreview: { isComplete: 'cc_buttonStage3rdPhase' },
  PanelSkatingSuit: { context: { stageId: 1, skatingPhase: 1 } },
  PanelHonorRank: { context: { stageId: 1, fOnClose: nothing } },
  PanelSkatingChallengeReward: { context: { suitId: '49' } },
  PanelSkatingChallengeRewardNew: { context: { suitIdx: '48', stageId: 1, fOnClose: nothing } },
  PanelSkating3rdPhaseReward: { context: { fanNum: 30 } },
  PanelSkatingRoleGetCGZ: { context: { bAd: true, fOnClose: nothing } },
} satisfies Samples;
