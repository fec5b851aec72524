import type { PartType } from '../../contracts/rows';
import { PART_TYPE } from './PART_TYPE';

/** The part types that are painted on the doll's face. */
export const MAKEUP_TYPES: readonly PartType[] = [
  PART_TYPE.eyebrows,
  PART_TYPE.lashes,
  PART_TYPE.eyeShadow,
  PART_TYPE.lenses,
  PART_TYPE.blush,
  PART_TYPE.lips,
];
