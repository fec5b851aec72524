/** The files that cards need when they appear: pictures, and the lights of their rarities. */
import type { CardId } from '../../../contracts/rows';
import type { KeptFiles } from '../../../core/load/KeptFiles';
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

/** Loads the cards and the screen that shows them, for an owner who keeps them until then. */
export function loadAhead(cardIds: readonly CardId[]): KeptFiles {
  const loader = new ResLoader(RESULT_VIEW);
  loader.addPrefab2D(RESULT_VIEW);
  addCardFiles(loader, cardIds);
  loader.loadAll();
  return loader.keepFiles();
}
