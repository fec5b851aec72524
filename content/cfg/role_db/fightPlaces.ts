/**
 * Where a character stands as the guardian of a card: on the left of the opponent's card, and on the right of the
 * player's.
 */
import type { RoleRow } from '../../../src/tables/roles';
import { portraits } from '../../art/portraits';
import { CARD_WAY } from '../../art/scenes/cardRing';

/** From the middle of the screen. The card hides one of her arms. */
const SIDE = 186;
/** Her face is visible above the middle of her card. */
const RISE = 14;

type FightPlace = Pick<RoleRow, 'cardPosEnemy' | 'cardPosMy' | 'bFlipEnemy' | 'bFlipMy'>;

/** She always looks at her card, so her picture is mirrored on one of the two sides. */
export function fightPlaceOf(character: number): FightPlace {
  const looksRight = (portraits[character]?.turn ?? 0) > 0;
  return {
    cardPosEnemy: [-SIDE, -CARD_WAY - RISE],
    cardPosMy: [SIDE, CARD_WAY - RISE],
    ...(looksRight ? { bFlipMy: true } : { bFlipEnemy: true }),
  };
}
