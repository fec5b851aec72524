/*
 * Turns the customers into stages numbered from 1 in list order, so moving a customer changes both
 * the stage number and the pay that payOf derives from it. The names of wrist, cloth and pet
 * become part ids through idOf; a customer without a pet gets two parts, not three.
 */
import { MPartType } from '../../src/tables/manicure';
import type { TableContent } from '../../src/tables/registry';
import { customers, payOf } from '../manicure/customers';
import { idOf } from '../manicure/parts';
import { characters, headOf, largeFigureOf } from '../models/wardrobe/characters';
import { byKey } from '../pipeline/byId';

export default byKey(
  'stageId',
  customers.map(({ character, wrist, cloth, pet }, index) => {
    const stageId = index + 1;
    return {
      stageId,
      name: characters[character]!.name,
      iconUrl: headOf(character),
      textureUrl: largeFigureOf(character),
      defaultPartIds: [
        idOf(MPartType.WRIST_DECORATION, wrist),
        idOf(MPartType.BACKGROUND, cloth),
        ...(pet ? [idOf(MPartType.PET_DECORATION, pet)] : []),
      ],
      dropId: payOf(stageId),
      newPartCoinCount: 20,
    };
  }),
) satisfies TableContent<'manicure_shop_stage_db'>;
