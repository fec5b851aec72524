/** How marking homework differs between the courses. */
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { registry } from '../../../core/registry';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import type { Offered } from '../../../hub/chips/dueOffers';
import { mgrAlert } from '../../../hub/mgrAlert';

export interface Course {
  /** Pixels from one row of marks to the next. */
  readonly rowStep: number;
  /** The chip that is offered after the reward. */
  readonly chip?: Offered;
  /** Runs after the player has seen her reward. */
  readonly afterReward?: Done;
  /** Whether praise also honours the student. */
  readonly hasHonours?: true;
}

const fOnClick2 = () => _G.sendMsg('CLASS_ROOM_TO_COLLECT');

export const PUZZLE: Course = {
  rowStep: 200,
  chip: ROLEIDX_NAME_MAP.QX,
  afterReward() {
    if (registry.mgrCollect.lacksChipsOfRole(ROLEIDX_NAME_MAP.QX)) {
      mgrAlert.openPanelLoading('PanelCollectOverRole', { roleIdx: ROLEIDX_NAME_MAP.QX, fOnClick2 });
    }
  },
};
export const MATCHING: Course = {
  rowStep: 160,
  chip: 'pet_bear_energy',
  afterReward() {
    if (registry.mgrCollect.lacksChipsOfPet(PETID_NAME_MAP.WYMX)) {
      mgrAlert.openPanelLoading('PanelCollectOverPet', { petId: PETID_NAME_MAP.WYMX, fOnClick2 });
    }
  },
};
export const MATH: Course = { rowStep: 160, hasHonours: true };
