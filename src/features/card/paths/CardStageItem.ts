import { _G } from '../../../core/_G';
import { db } from '../../../data/tables/db';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CARD_STAGE_TYPE, type CardStageRow, type CardTwoYearsStageRow } from '../../../tables/card-stages';
import type { ValueOf } from '../../../tables/types';
import { withNodes } from '../../../ui/base/withNodes';
import { CARD_AD } from '../fight/endFight';
import { mgrCard } from '../mgrCard';
import { StageRow } from './StageRow';

/** The tables that a row's stage can come from. */
export const STAGE_LIST = { stages: 1, twoYears: 2 } as const;
export type StageList = ValueOf<typeof STAGE_LIST>;

const FIRST_STAGE = 1;

const NODES = { cc_buttonAdvRewardLeft: 'UIButton', cc_buttonAdvRewardRight: 'UIButton' } as const;

function currentOf({ type }: Readonly<CardStageRow | CardTwoYearsStageRow>) {
  switch (type) {
    case CARD_STAGE_TYPE.twoYears:
      return mgrCard.getCurTwoYearsStageId();
    case CARD_STAGE_TYPE.festival:
      return mgrCard.getCurFestivalStageId();
    default:
      return mgrCard.getCurNormalStageId();
  }
}
/** Whether the stage is won, but the card that it gives for an ad has not been taken. */
function hasCardWaiting({ id, type, collectReward2 }: Readonly<CardStageRow | CardTwoYearsStageRow>) {
  return (
    type === CARD_STAGE_TYPE.twoYears &&
    mgrCard.ismarkCardTwoYearStagePass(id) &&
    collectReward2?.length === 2 &&
    !mgrCard.ismarkCardTwoYearStageReward(id)
  );
}

/** A stage on the normal path, or on that of the festival or the anniversary. */
export class CardStageItem extends withNodes(StageRow, NODES) {
  /** `askForCard` plays the ad that gives an anniversary card. */
  constructor(private readonly askForCard?: (stageId: number) => void) {
    super();
  }

  refreshItem(stageId: number, list: StageList = STAGE_LIST.stages) {
    const stage =
      list === STAGE_LIST.twoYears ? db.get_card_two_years_stage_db(stageId) : db.get_card_stage_db(stageId);
    if (!stage) return;
    this.callIfLoaded(() => {
      this.showStage(stage, currentOf(stage), mgrCard.getCardDraw);
      if (stageId === FIRST_STAGE && list === STAGE_LIST.stages) {
        mgrGuide.registerGuideNode('PANELCARDSTAGE_STAGENODE1', this.buttonChallengeLeft.node);
      }
      const isCardOffered = hasCardWaiting(stage) && mgrAdv.checkActive(CARD_AD);
      this.buttonAdvRewardLeft.node.visible = isCardOffered;
      this.buttonAdvRewardRight.node.visible = isCardOffered;
    });
  }
  protected challenge(stageId: number) {
    _G.sendMsg('COST_CARD_TICKET', stageId);
  }
  on_click_buttonAdvRewardLeft() {
    this.askForCard?.(this.stageId);
  }
  on_click_buttonAdvRewardRight() {
    this.askForCard?.(this.stageId);
  }
}
