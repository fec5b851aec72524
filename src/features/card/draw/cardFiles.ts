/** The files that cards need when they appear: pictures, and the lights of their rarities. */
import type { CardId } from '../../../contracts/rows';
import { ResLoader } from '../../../core/load/ResLoader';
import { db } from '../../../data/tables/db';
import { effectOf } from '../showCard';

export const RESULT_VIEW = 'res/ui/PanelCardGetResult.json';

export function addCardFiles(loader: ResLoader, cardIds: readonly CardId[]) {
  for (const cardId of cardIds) {
    const card = db.get_card_db(cardId);
    const rarity = card && db.get_card_type_db(card.type);
    if (!rarity) continue;
    loader.addImage(card.img, card.cardFrame);
    loader.addParticleId(rarity.cardGetBackEff, rarity.turnCardEff, rarity.cardGetFrontEff, effectOf(cardId));
  }
}

/**
 * Loads the files while the player still looks at the pack, so that the first card follows the light without a pause.
 */
export function loadAhead(cardIds: readonly CardId[]) {
  const loader = new ResLoader(RESULT_VIEW);
  loader.addPrefab2D(RESULT_VIEW);
  addCardFiles(loader, cardIds);
  loader.loadAll();
}
