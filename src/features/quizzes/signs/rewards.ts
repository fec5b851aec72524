import type { ContractIdx, SuitId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { randomOne } from '../../../core/tools/picks';
import { GARMENT_DROPS } from '../../../data/constants/garmentDrops';
import { models } from '../../../data/models/models';
import { CHIP_GIVER, SUIT } from './constants';

const DROP = GARMENT_DROPS.stars;

interface Player {
  /** The character and the suit that the player is collecting. */
  readonly character: ContractIdx | null;
  readonly suit: SuitId | null;
  readonly lacksChips: boolean;
}

/** What the show gives at the end: first the chips of a character, then the parts of a suit. */
export function rewardOf({ character, suit, lacksChips }: Player): 'chip' | 'missingPart' | 'part' | null {
  const chip = lacksChips ? 'chip' : null;
  if (character === CHIP_GIVER) return chip;
  if (suit === SUIT) return 'missingPart';
  return chip ?? 'part';
}

/** Draws a part of the suit that the player does not have, if there is one. */
export const drawMissingPart = (): ItemInfo | null => randomOne(models.mDrop.getMissingItems(DROP));
export const drawPart = (): ItemInfo | null => drawMissingPart() ?? randomOne(models.mDrop.makeDrop(DROP));
