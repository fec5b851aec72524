/** The pets of the collection, in order. */
import type { TableContent } from '../../src/tables/registry';
import type { CollectPetRow } from '../../src/tables/roles';

/**
 * The chip's id also names the file of the entry icon, so both must change together:
 * pet_bear_energy leads to res/icon/pet_bear_energy.png. The other two pictures are named after
 * petId.
 */
const pet = (petId: number, name: string, chipId: string, showFragmentNum?: 4): CollectPetRow => ({
  petId,
  name,
  chipId,
  collectIcon: `res/icon/pet/${petId}_head.png`,
  petImage: `res/icon/pet/${petId}.png`,
  petChangeEntryIcon: `res/icon/${chipId}.png`,
  showFragmentNum,
});

/**
 * Each key repeats the petId beside it, and the two must stay equal.
 */
export default {
  1: pet(1, '斑纹澄鹿', 'pet_bwcl_chip'),
  2: pet(2, '雾崖绵熊', 'pet_bear_energy', 4),
  3: pet(3, '靛霓缎狐', 'pet_dndh_chip'),
  4: pet(4, '珀羽雀', 'pet_pyq_chip'),
  5: pet(5, '苕纹蝶', 'pet_twd_chip', 4),
  6: pet(6, '柚眠兔', 'beautiful_rabbit_chip'),
} satisfies TableContent<'collect_pet_db'>;
