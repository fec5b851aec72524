import { db } from '../../../data/tables/db';
import type { CardWinterRow } from '../../../tables/card-stages';
import { CardBossPanel } from './CardBossPanel';

/** Each win here gives a piece of a card that only the winter has. */
export class PanelCardStageWinter extends CardBossPanel<CardWinterRow> {
  protected readonly family = { previewOf: (winterStageId: number) => ({ winterStageId }) };

  protected rows() {
    return db.get_card_stage_winter_db_map();
  }
}
