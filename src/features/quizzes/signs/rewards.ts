import type { ContractIdx, SuitId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { CHIP_GIVER, SUIT } from './constants';

const DROP = '22';

interface Player {
  /** The character and the suit that she is collecting. */
  readonly character: ContractIdx | null;
  readonly suit: SuitId | null;
  readonly lacksChips: boolean;
}

/** What the end of the show brings: first the chips of a character, then the parts of a suit. */
export function rewardOf({ character, suit, lacksChips }: Player): 'chip' | 'missingPart' | 'part' | null {
  const chip = lacksChips ? 'chip' : null;
  if (character === CHIP_GIVER) return chip;
  if (suit === SUIT) return 'missingPart';
  return chip ?? 'part';
}

/** Draws a part of the suit that she collects and does not have. */
export function drawMissingPart(): ItemInfo | null {
  const left = (db.get_drop_db(DROP)?.items ?? []).filter(({ id }) => !models.mItem.isOwned(id));
  const drawn = randomOne(left);
  return drawn && { itemId: drawn.id, count: Mathf.random(drawn.min, drawn.max) };
}
export const drawPart = (): ItemInfo | null => randomOne(models.mDrop.makeDrop(DROP));
