import { MPartType } from '../../src/tables/manicure';
import type { TableContent } from '../../src/tables/registry';
import { bustOf, characters, headOf } from '../models/wardrobe/characters';

/** What a customer brings along: places in the lists of wrist pieces, tablecloths and pets. */
interface Customer {
  readonly character: number;
  readonly wrist: number;
  readonly cloth: number;
  readonly pet?: number;
}
const customers: readonly Customer[] = [
  { character: 2, wrist: 4, cloth: 1, pet: 1 },
  { character: 3, wrist: 5, cloth: 3, pet: 2 },
  { character: 14, wrist: 6, cloth: 2, pet: 3 },
  { character: 6, wrist: 1, cloth: 5, pet: 6 },
  { character: 8, wrist: 4, cloth: 6 },
  { character: 22, wrist: 6, cloth: 4, pet: 4 },
  { character: 20, wrist: 5, cloth: 2, pet: 5 },
  { character: 31, wrist: 3, cloth: 4 },
];
const partOf = (type: number, place: number) => type * 100 + place;

export default Object.fromEntries(
  customers.map(({ character, wrist, cloth, pet }, index) => {
    const stageId = index + 1;
    return [
      stageId,
      {
        stageId,
        name: characters[character]!.name,
        iconUrl: headOf(character),
        textureUrl: bustOf(character),
        defaultPartIds: [
          partOf(MPartType.WRIST_DECORATION, wrist),
          partOf(MPartType.BACKGROUND, cloth),
          ...(pet ? [partOf(MPartType.PET_DECORATION, pet)] : []),
        ],
        newPartCoinCount: 20,
      },
    ];
  }),
) satisfies TableContent<'manicure_shop_stage_db'>;
