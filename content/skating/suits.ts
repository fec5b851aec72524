/** Outfits for the ice, all on the same skates. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import { isOfType } from '../models/wardrobe/wear';

const SKATES = 79;
const { dress, gloves, hair, headdress, necklace } = PART_TYPE;
const WORN = [hair, headdress, necklace, gloves, dress];

const suit = (name: string, set: number, more: { bNew?: true; bAd?: true; bcontract?: true } = {}) => ({
  name,
  partIds: [...partsOfSet(set).filter((id) => WORN.some((type) => isOfType(id, type))), ...partsOfSet(SKATES)],
  ...more,
});

/** In the order of their ids. The doll wears the second one at first. */
export const suits = [
  suit('初雪绒绒装', 13),
  suit('冰晶芭蕾裙', 25),
  suit('暖冬斗篷装', 81),
  suit('冰舞女王装', 48, { bcontract: true, bNew: true }),
  suit('天鹅湖舞裙', 15, { bAd: true }),
  suit('骑士绒绒装', 60, { bAd: true }),
].map((row, index) => ({ id: index + 1, order: index, ...row }));

/** The picture of a suit is that of its dress. */
export const iconOf = (partIds: readonly string[]) => `res/icon/part/${partIds.find((id) => isOfType(id, dress))}.png`;
