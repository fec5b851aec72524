import type { TableContent } from '../../src/tables/registry';
import { CUTS, cutIcon, cutPicture, garmentIcon, garments, questOf } from '../garments/garments';
import { largeFigureOf } from '../models/wardrobe/characters';
import { partOf } from '../models/wardrobe/garments';
import { itemRow } from '../models/wardrobe/wear';
import { byId } from '../pipeline/byId';

/** The character who asks the player to make a garment that ads unlock. */
const HOSTESS = 1;
const cuts = Array.from({ length: CUTS }, (_, cut) => cut);

export default byId(
  garments.map(({ id, design, way, isNew }) => {
    const { id: itemId, viewList } = itemRow(partOf(design));
    const icon = garmentIcon(design);
    const customer = way && 'customer' in way ? way.customer : HOSTESS;
    return {
      id,
      itemId,
      modelId: viewList![0]!,
      icon,
      iconMask: icon,
      texture: icon,
      roleTexture: largeFigureOf(customer),
      ...(isNew && { bNew: true }),
      ...(way && ('ads' in way ? { bAdv: true, advCount: way.ads } : { questId: questOf(id) })),
      materialIndex: 'canvas',
      cutTextures: cuts.map((cut) => cutPicture(design, cut)),
      cutIcons: cuts.map((cut) => cutIcon(design, cut)),
    };
  }),
) satisfies TableContent<'make_clothes_model_db'>;
