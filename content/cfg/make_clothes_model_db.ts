/*
 * Builds one row for each garment, taking its item, icon and cut pictures from the same design. A
 * garment with a customer shows that customer and gets a quest id; the others show HOSTESS and
 * have no quest.
 */
import type { TableContent } from '../../src/tables/registry';
import { CUTS, cutIcon, cutPicture, garmentIcon, garments, questOf } from '../garments/garments';
import { largeFigureOf } from '../models/wardrobe/characters';
import { partOf } from '../models/wardrobe/garments';
import { itemRow } from '../models/wardrobe/wear';
import { byId } from '../pipeline/byId';

/** The character who asks the player to make a garment that ads unlock. */
const HOSTESS = 1;
/**
 * Cuts count from 0, and both picture lists below use this order, so one index fits both.
 */
const cuts = Array.from({ length: CUTS }, (_, cut) => cut);

export default byId(
  garments.map(({ id, design, customer, ads, isNew }) => {
    // The item's first view serves as the model, so a design needs at least one view.
    const { id: itemId, viewList } = itemRow(partOf(design));
    const icon = garmentIcon(design);
    return {
      id,
      itemId,
      modelId: viewList![0]!,
      icon,
      iconMask: icon,
      texture: icon,
      roleTexture: largeFigureOf(customer?.id ?? HOSTESS),
      ...(isNew && { bNew: true }),
      ...(ads && { bAdv: true, advCount: ads }),
      ...(customer && { questId: questOf(id) }),
      materialIndex: 'canvas',
      cutTextures: cuts.map((cut) => cutPicture(design, cut)),
      cutIcons: cuts.map((cut) => cutIcon(design, cut)),
    };
  }),
) satisfies TableContent<'make_clothes_model_db'>;
