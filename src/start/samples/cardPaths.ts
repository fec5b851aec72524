import { models } from '../../data/models/models';
import { mgrCard } from '../../features/card/mgrCard';
import type { Samples } from '../Sample';

/** Passes the stages before this one. */
const passUntil = (current: number, stageIds: readonly number[], pass: (stageId: number) => void) => {
  for (const stageId of stageIds) if (stageId < current) pass(stageId);
};

export default {
  PanelCardStageNewYear: {
    prepare: () => passUntil(6, mgrCard.getCardNewYearStageIds(), mgrCard.markCardNewYearStagePass),
  },
  PanelCardStageFestival: { prepare: () => models.mItem.addItem('festival_drop_item', 6) },
  PanelCardStageSpecial: { prepare: () => models.mItem.addItem('cp_card_chip', 26) },
  PanelCardStageIceLotus: { prepare: () => models.mItem.addItem('tgr_card_chip', 13) },
  PanelCardGetUnseal: { context: { sealStageId: 3 } },
} satisfies Samples;
