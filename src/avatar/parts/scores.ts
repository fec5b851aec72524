/** How well an outfit suits a style: each part has a weight for each style tag. */
import type { PartId, PartType, Scored } from '../../contracts/rows';
import type { Outfit } from '../../contracts/shared';
import { db } from '../../data/tables/db';

/** An outfit's score for a level. */
export interface OutfitScore {
  partsScore: Record<PartType, number>;
  totalScore: number;
  suc: boolean;
  parts: Outfit;
  weight: Scored;
}

/** The score of one part. Two tags count half each, and a part without weights scores 0. */
export function scoreOf(partId: PartId, { tag1, tag2, tag1Weight, tag2Weight }: Scored): number {
  const weights = db.get_item_db(partId)?.it ?? [];
  const scoreFor = (tag: number, weight: number) => (tag ? (weights[tag - 1] ?? 0) * weight : 0);
  const sum = scoreFor(tag1, tag1Weight) + scoreFor(tag2, tag2Weight);
  return tag1 && tag2 ? sum / 2 : sum;
}

export function scoreOutfit(parts: Outfit, weight: Scored): OutfitScore {
  const scores = Object.entries(parts).map(([key, partId]) => [key, partId ? scoreOf(partId, weight) : 0] as const);
  const totalScore = scores.reduce((sum, [, score]) => sum + score, 0);
  return { partsScore: Object.fromEntries(scores), totalScore, suc: totalScore >= weight.score, parts, weight };
}

/** A tag, or two that must both fit. If one of them is missing, the other one decides. */
export type TagWish = number | { readonly tag1?: TagWish; readonly tag2?: TagWish };

export function fitsTags(wish: TagWish | undefined, one: number, other: number): boolean {
  if (!wish) return false;
  // Some tables hold their numbers as text.
  if (typeof wish !== 'object') return Number(wish) === Number(one) || Number(wish) === Number(other);
  const sides = [wish.tag1, wish.tag2];
  const fits = (side: TagWish | undefined) => fitsTags(side, one, other);
  return sides.every(Boolean) ? sides.every(fits) : sides.some(fits);
}
