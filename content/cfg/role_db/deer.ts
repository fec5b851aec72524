/** The deer, which the fate test can bring like a character. */
import type { TableContent } from '../../../src/tables/registry';
import { DEER, roleOf } from '../../models/wardrobe/characters';
import pets from '../collect_pet_db';
import { fightPlaceOf } from './fightPlaces';
import { requests } from './requests';

const id = roleOf(DEER);
const { name, collectIcon: head, petImage: image } = pets[1];

export default {
  [id]: { id, name, head, image, text1: requests[id], ...fightPlaceOf(DEER) },
} satisfies TableContent<'role_db'>;
