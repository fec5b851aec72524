/** Every character can own the tailor's shop, or be a customer of another character's shop. */
import type { MakeClothesCustomerRow } from '../../src/tables/make-clothes';
import type { TableContent } from '../../src/tables/registry';
import { garments } from '../garments/garments';
import { characters, headOf } from '../models/wardrobe/characters';
import { partOf } from '../models/wardrobe/garments';
import { byId } from '../pipeline/byId';
import { customerIds, friendsOf, mannersOf } from '../tailor/customers';

/** The characters who give a garment for the player's designs, with that garment. */
const givers = new Map(garments.flatMap((garment) => (garment.customer ? [[garment.customer.id, garment]] : [])));

const rows = customerIds.map((id): MakeClothesCustomerRow => {
  const { shows, settles, light } = mannersOf(id);
  const supportRoleIds = friendsOf(id, [...givers.keys()]);
  const given = givers.get(id);
  return {
    id,
    name: characters[id]!.name,
    headIcon: headOf(id),
    supportRoleIds,
    customerType: supportRoleIds.map((idx) => (givers.has(idx) ? 2 : 1)),
    modelId: given?.id,
    clothesId: partOf((given ?? garments[id % garments.length]!).design).id,
    zsAnimId: shows.body,
    zsFaceAnimId: shows.face,
    effectId1: light,
    animId: settles.body,
    faceAnimId: settles.face,
    effectId2: 'tailor_joy',
  };
});

export default byId(rows) satisfies TableContent<'make_clothes_customer_db'>;
