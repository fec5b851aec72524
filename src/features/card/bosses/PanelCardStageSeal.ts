import { db } from '../../../data/tables/db';
import type { CardSealRow } from '../../../tables/card-stages';
import { CardBossPanel } from './CardBossPanel';

/** Each win here breaks a chain of a sealed card. */
export class PanelCardStageSeal extends CardBossPanel<CardSealRow> {
  protected readonly family = { stage: 50006, previewOf: (sealStageId: number) => ({ sealStageId }) };

  protected rows() {
    return db.get_card_stage_seal_db_map();
  }
}
