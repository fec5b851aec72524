import { mgrMakeBaby } from '../../features/craft/babies/mgrMakeBaby';
import { nothing, type Samples } from '../Sample';

/** Twelve babies, some of them with an ornament. */
function haveBabies() {
  for (let kind = 1; kind <= 24; kind += 2) {
    const parts = kind % 3 ? undefined : { '0': `${(kind % 12) + 1}` };
    mgrMakeBaby.saveBabyData({ babyId: `${kind}`, name: `小星${kind}`, bornTime: kind, parts });
  }
}

const newBaby = { roleId1: '2', roleId2: '7', finishTime: 1 } as const;

export default {
  PanelMakeBabyBook: { prepare: haveBabies },
  PanelMakeBabyChangePart: { prepare: haveBabies, context: { wantPartData: { 4: '7' } } },
  PanelMakeBabyEat: {
    prepare: haveBabies,
    context: { wantFoodData: { 3: '4' } },
    isComplete: 'cc_nodeFood10',
  },
  PanelMakeBabyGetBaby: {
    context: {
      makingBabyData: newBaby,
      fOnGetNewBaby: nothing,
      fOnClickEat: nothing,
      fOnClickWear: nothing,
      fOnClose: nothing,
    },
  },
  PanelMakeBabyMain: {
    prepare: () => {
      haveBabies();
      // The sample above leaves a baby that waits for its name, and would open that panel again.
      mgrMakeBaby.endMaking(newBaby);
    },
    isComplete: 'cc_buttonStart',
  },
  PanelMakeBabyRandomRole: { context: { selectedRoleId: '2', fOnSelectRole: nothing } },
} satisfies Samples;
