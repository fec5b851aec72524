import { mgrMakeBaby } from '../../features/craft/babies/mgrMakeBaby';
import { nothing, type Samples } from '../Sample';

/** Twelve babies, some of them with an ornament. */
function haveBabies() {
  for (let kind = 1; kind <= 24; kind += 2) {
    const parts = kind % 3 ? undefined : { '0': `${(kind % 12) + 1}` };
    mgrMakeBaby.saveBabyData({ babyId: `${kind}`, name: `小星${kind}`, bornTime: kind, parts });
  }
}

export default {
  PanelMakeBabyBook: { prepare: haveBabies },
  PanelMakeBabyChangePart: { prepare: haveBabies, context: { wantPartData: { 4: '7' } } },
  PanelMakeBabyEat: {
    prepare: haveBabies,
    context: { wantFoodData: { 3: '4' } },
    isComplete: (playtest) => playtest.canTap('PanelMakeBabyEat/cc_nodeFood10'),
  },
  PanelMakeBabyGetBaby: {
    context: {
      makingBabyData: { roleId1: '2', roleId2: '7', finishTime: 0 },
      fOnGetNewBaby: nothing,
      fOnClickEat: nothing,
      fOnClickWear: nothing,
      fOnClose: nothing,
    },
  },
  PanelMakeBabyMain: {
    prepare: () => {
      haveBabies();
      // A baby that waits for its name would open the next panel.
      mgrMakeBaby.saveMakingBabyData(null);
    },
    isComplete: (playtest) => playtest.canTap('PanelMakeBabyMain/cc_buttonStart'),
  },
  PanelMakeBabyRandomRole: { context: { selectedRoleId: '2', fOnSelectRole: nothing } },
} satisfies Samples;
