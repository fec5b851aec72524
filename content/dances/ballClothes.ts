/**
 * What characters wear to the ball. A long or narrow dress would hide their steps, so these characters come in a
 * dancing dress of their colour; all others come in their own clothes.
 */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { isOfType } from '../models/wardrobe/wear';
import { type PieceName, piece } from '../shows/pieces';

const dancingDresses: Readonly<Record<number, PieceName>> = {
  2: 'tutu lilac',
  9: 'tutu sky',
  22: 'tutu mint',
  27: 'petals red',
  29: 'petals mint',
  36: 'tutu rose',
};

export function clothesForBall(character: number, parts: readonly string[]): readonly string[] {
  const dress = dancingDresses[character];
  return dress ? [...parts.filter((id) => !isOfType(id, PART_TYPE.dress)), piece(dress)] : parts;
}
