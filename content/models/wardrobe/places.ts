/** Where parts of each type are worn: on a node of the body, or on its bones. */
interface Place {
  readonly attachNode?: string;
  readonly bBoneTransform?: true;
}
const bones = { bBoneTransform: true } as const;
const onHead = { attachNode: 'Guadian_toufa' };

export const partPlaces: Readonly<Record<number, Place>> = {
  7: onHead,
  8: bones,
  9: onHead,
  10: bones,
  11: bones,
  12: bones,
  13: { attachNode: 'Guadian_beibu' },
  14: bones,
  15: { attachNode: 'Guadian_shouchi' },
};
