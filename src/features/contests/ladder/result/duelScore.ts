/*
 * Adds up a look's points one garment at a time through addScore, so the running sum is held
 * between 0 and 10,000 after each piece.
 */
import type { PartType } from '../../../../contracts/rows';
import type { PartMap } from '../../../../contracts/shared';
import { Mathf } from '../../../../core/tools/Mathf';
import { db } from '../../../../data/tables/db';
import { ITEM_TYPE } from '../../../../tables/items';

const HIGHEST = 10_000;

export const addScore = (score: number, points: number) => Mathf.clamp(score + points, 0, HIGHEST);

/** The player's score: what her clothes and makeup are worth, by type. */
export function scoreOfLook(look: PartMap, partsScore: Readonly<Record<PartType, number>>): number {
  // Empty places and parts whose item is not of type wear are left out.
  const worn = Object.entries(look).filter(([, partId]) => partId && db.get_item_db(partId)?.type === ITEM_TYPE.wear);
  return worn.reduce((score, [type]) => addScore(score, partsScore[Number(type)] ?? 0), 0);
}
