import { models } from '../../data/models/models';
import { mgrPet } from '../../features/collect/pets/mgrPet';
import type { Samples } from '../Sample';

/** The player has half of the pets, and some chips of the others. */
const ownSome = () => {
  models.mItem.addItem('pet_bwcl_chip', 4);
  models.mItem.addItem('pet_bear_energy', 2);
  mgrPet.setPetAdUnlocked('dndh');
  mgrPet.setPetAdUnlocked('tuzi');
};

export default {
  PanelBeautifulRabbit: { prepare: () => models.mItem.addItem('beautiful_rabbit_chip', 2) },
  PanelCollectPetDetail: { prepare: ownSome, context: { petId: 2 } },
  PanelCollectPetEmaki: { prepare: ownSome },
  PanelCollectPetGet: { context: { petId: 1 } },
} satisfies Samples;
