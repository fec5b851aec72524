/*
 * Gives the player pets, chips and egg quests in various states of progress for the pet panels.
 * The state goes into the shared item, quest and pet stores, and the two egg panels use the same
 * findEggs.
 */
import { FileRecord } from '../../core/save/FileRecord';
import { COLOR_EGGS_QUEST } from '../../data/constants/features';
import { models } from '../../data/models/models';
import { mgrPet } from '../../features/collect/pets/mgrPet';
import { SAVED } from '../../features/collect/pets/saved';
import { mgrColorEggs } from '../../hub/eggs/mgrColorEggs';
import { EGGS_TYPE } from '../../tables/progress';
import { own } from '../own';
import type { Samples } from '../Sample';

/** The player has half of the pets, and some chips of the others. */
const ownSome = () => {
  // Two pets are given as items that still have to add up, the other two are unlocked outright
  // through their ad.
  own('pet_bwcl_chip', 4);
  own('pet_bear_energy', 2);
  mgrPet.setPetAdUnlocked('dndh');
  mgrPet.setPetAdUnlocked('tuzi');
};

/**
 * The saved flag and the single energy go together; ownSome gives two energies and leaves the flag
 * alone.
 */
const knowBear = () => {
  FileRecord.setData(SAVED.B_PET_BEAR_LOCKED, true);
  own('pet_bear_energy', 1);
};

/** One egg is still hidden, one has been found, one is ripe and one is open. */
const findEggs = () => {
  // At least four pet quests are needed, as the third and fourth are used below without a check.
  const [, , third, fourth] = mgrColorEggs.getAllQuest(EGGS_TYPE.PET);
  for (const egg of mgrColorEggs.getAllQuest(EGGS_TYPE.PET)) mgrColorEggs.accept(egg);
  models.mGoal.commit('EGG_STEP', 2, 'zuoqi2');
  // Both eggs are finished, but only the fourth is also committed afterwards. That difference
  // makes the third the ripe one and the fourth the open one.
  for (const egg of [third!, fourth!]) mgrColorEggs.finishColorEgg(egg);
  models.mQuest.commit(fourth!);
};

export default {
  PanelBeautifulRabbit: { prepare: () => own('beautiful_rabbit_chip', 3) },
  PanelCollectPetDetail: { prepare: ownSome, context: { petId: 2 } },
  PanelCollectPetEmaki: { prepare: ownSome },
  PanelPetChipGetDNDH: { prepare: () => own('pet_dndh_chip', 2) },
  PanelPetChipGetPYQ: { context: { bAd: true } },
  PanelPetChipGetRewardDNDH: {
    prepare: () => own('pet_dndh_chip', 1),
    context: { bDressUpRoom: true },
  },
  PanelPetColorEggGet: { context: COLOR_EGGS_QUEST.ZUO_QI2, prepare: findEggs },
  PanelPetColorEggs: { prepare: findEggs },
  PanelUnlockWYMX: { prepare: knowBear },
} satisfies Samples;
