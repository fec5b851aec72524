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
  readonly lacksParts: boolean;
}

/**
 * What the show gives at the end: first the chips of a character, then the parts of a suit. A player who collects the
 * suit gets its parts first.
 */
export function rewardOf({ character, suit, lacksChips, lacksParts }: Player): 'chip' | 'part' {
  const needsPart = suit === SUIT && lacksParts && character !== CHIP_GIVER;
  return lacksChips && !needsPart ? 'chip' : 'part';
}

/** The parts of the suit that the player does not have. */
export const missingParts = () => models.mDrop.getMissingItems(DROP);
export const drawMissingPart = (): ItemInfo | null => randomOne(missingParts());
export const drawPart = (): ItemInfo | null => drawMissingPart() ?? randomOne(models.mDrop.makeDrop(DROP));
