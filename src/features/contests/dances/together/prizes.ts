/**
 * What dance-with-me gives: chips of two characters, and parts of their suits. What the player is collecting comes
 * first.
 */
import type { ContractIdx, SuitId } from '../../../../contracts/rows';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { isNewYearOpen } from './callPartner';

export interface Star {
  readonly role: ContractIdx;
  readonly suit: SuitId;
}
/** The two characters who can be won here. */
export const DREAMER: Star = { role: ROLEIDX_NAME_MAP.MJKC, suit: SUITID_NAME_MAP.MJKC };
export const PRINCESS: Star = { role: ROLEIDX_NAME_MAP.HJTGZ, suit: SUITID_NAME_MAP.HJTGZ };
/** The characters of this edition, in the order in which their prizes are given. */
const openStars = () => (isNewYearOpen() ? [PRINCESS, DREAMER] : [DREAMER]);
/** Whether the character is unlocked, which her last chip does. */
export const isWon = ({ role }: Star) => mgrGame.isContractUnlock(role);

/** Whether a dance can still give a part of the character's suit. */
function hasOpenPart(star: Star): boolean {
  const rewards = Object.values(db.get_dance_with_me_reward_db_map());
  const parts = rewards.flatMap((row) => (star === DREAMER ? row.partIds : (row.HJTGZpartIds ?? [])));
  return parts.some((id) => !models.mItem.isOwned(id));
}
/** Whether the player is collecting the character, and still needs her chips. */
const isSought = (star: Star) => registry.mgrCollect.getCollectRoleIdx() === star.role && !isWon(star);
/** Whether the player is collecting the character's suit, and still needs parts of it. */
const isSuitSought = (star: Star) => registry.mgrCollect.getCollectSuitId() === star.suit && hasOpenPart(star);

/** The character whose prizes the button of the screen shows. */
export function starOfButton(): Star | null {
  const stars = openStars();
  const isCollected = (star: Star) => isSought(star) || isSuitSought(star);
  return stars.find(isCollected) ?? stars.find((star) => !isWon(star)) ?? null;
}

/** What the player gets after a dance: a chip, a part, or nothing. */
export function nextPrize(): { readonly kind: 'chip' | 'part'; readonly star: Star } | null {
  const chip = (star: Star) => ({ kind: 'chip', star }) as const;
  const part = (star: Star) => ({ kind: 'part', star }) as const;
  for (const star of [DREAMER, PRINCESS]) if (isSought(star)) return chip(star);
  for (const star of [DREAMER, PRINCESS]) if (isSuitSought(star)) return part(star);
  for (const star of openStars()) {
    if (!isWon(star)) return chip(star);
    if (hasOpenPart(star)) return part(star);
  }
  return null;
}
