/** What the opponents of the ladder wear. */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { allParts } from '../../../avatar/parts/outfits';
import type { PartId, PartType, PvpRow } from '../../../contracts/rows';
import { Mathf } from '../../../core/tools/Mathf';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';
import { db } from '../../../data/tables/db';

/** Every opponent wears parts of these types, whatever they cost her. */
const ALWAYS: readonly PartType[] = [PART_TYPE.eyebrows, PART_TYPE.lashes, PART_TYPE.hair, PART_TYPE.dress];
/** For the rest, an opponent chooses among the types below this one. */
const FIRST_EXTRA: PartType = PART_TYPE.wings;

const qualityOf = (part: PartId) => db.get_item_db(part)?.quality ?? 0;

/**
 * Invents an outfit for a match. Each part has a quality that the match allows, and its worth is subtracted from the
 * score that the opponent is meant to reach. When that is used up, she wears the usual parts.
 */
export function inventOutfit(match: PvpRow): PartId[] {
  const outfit: PartId[] = [];
  let budget = match.score;
  const choose = (type: PartType) => {
    const parts = allParts(type);
    const start = Mathf.random(parts.length);
    const inTurn = [...parts.slice(start), ...parts.slice(0, start)];
    const fits = (part: PartId) => qualityOf(part) >= match.qualityMin && qualityOf(part) <= match.qualityMax;
    const chosen = inTurn.find(fits);
    if (!chosen) return;
    outfit.push(chosen);
    budget -= mgrPart.calcPartScore(chosen, match);
  };

  for (const type of ALWAYS) choose(type);
  const first = Mathf.random(FIRST_EXTRA);
  for (let step = 0; step < FIRST_EXTRA && budget > 0; step++) {
    const type = (first + step) % FIRST_EXTRA;
    if (!ALWAYS.includes(type)) choose(type);
  }
  return mgrPart.checkDefaultParts(outfit);
}

const BEST_QUALITY = 5;

/** The outfit of the champion: for each type, the first of the best parts. She keeps her own shoes. */
export function championOutfit(): PartId[] {
  const types = Object.values(PART_TYPE).filter((type) => type !== PART_TYPE.shoes);
  return types.flatMap((type) => allParts(type).find((part) => qualityOf(part) === BEST_QUALITY) ?? []);
}
