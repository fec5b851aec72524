/*
 * Shows the card stages partly played. `passStages` writes marks straight into the record, while
 * the New Year stages are marked through `mgrCard`. Other panels get a line-up or items instead.
 */
import { models } from '../../data/models/models';
import { CARD_ITEM } from '../../features/card/constants';
import { mgrCard } from '../../features/card/mgrCard';
import { changeCardRecord } from '../../features/card/rules/record';
import { ownLineUp } from '../ownCards';
import type { Samples } from '../Sample';

/** The rewards of these stages would open screens of their own, so only the stages' marks are set. */
function passStages(marks: 'stagePassInfo' | 'stageFestivalPassInfo', stageIds: readonly number[]) {
  // The loop runs inside one change, so all the marks are set together.
  changeCardRecord((record) => {
    for (const stageId of stageIds) record[marks][stageId] = true;
  });
}

export default {
  PanelCardStage: { prepare: () => passStages('stagePassInfo', mgrCard.getCardNormalStageIds().slice(0, 17)) },
  PanelCardStageNewYear: {
    // Marks the first five stages; if there were fewer, `slice` would give just those.
    prepare: () => {
      for (const stageId of mgrCard.getCardNewYearStageIds().slice(0, 5)) mgrCard.markCardNewYearStagePass(stageId);
    },
  },
  PanelCardStageFestival: {
    // Four stages are passed and six items owned, so the panel has both progress and a balance to
    // show.
    prepare: () => {
      passStages('stageFestivalPassInfo', mgrCard.getCardFestivalStageIds().slice(0, 4));
      models.mItem.addItem(CARD_ITEM.festivalItem, 6);
    },
  },
  PanelCardFestivalReward: { prepare: () => models.mItem.addItem(CARD_ITEM.festivalItem, 12) },
  PanelCardStageSpecial: {
    prepare: () => {
      ownLineUp();
      models.mItem.addItem(CARD_ITEM.specialChip, 26);
    },
  },
  PanelCardStageIceLotus: {
    prepare: () => {
      ownLineUp();
      models.mItem.addItem(CARD_ITEM.iceLotusChip, 13);
    },
  },
  PanelCardStageSeal: { prepare: ownLineUp },
  PanelCardStageWinter: { prepare: ownLineUp },
  PanelCardGetUnseal: { context: { sealStageId: 3 } },
} satisfies Samples;
