/** Where parts of each type are worn: on a node of the body, or on its bones. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';

interface Place {
  readonly attachNode?: string;
  readonly bBoneTransform?: true;
}
const bones = { bBoneTransform: true } as const;
const onHead = { attachNode: 'Guadian_toufa' };

export const partPlaces: Readonly<Record<number, Place>> = {
  [PART_TYPE.headdress]: onHead,
  [PART_TYPE.hair]: bones,
  [PART_TYPE.earrings]: onHead,
  [PART_TYPE.necklace]: bones,
  [PART_TYPE.gloves]: bones,
  [PART_TYPE.dress]: bones,
  [PART_TYPE.wings]: { attachNode: 'Guadian_beibu' },
  [PART_TYPE.shoes]: bones,
  [PART_TYPE.heldInHand]: { attachNode: 'Guadian_shouchi' },
};
