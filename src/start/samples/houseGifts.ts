import { mgrRoleHouse } from '../../features/rolehouse/mgrRoleHouse';
import { nothing, type Samples } from '../Sample';

function findMaterials() {
  for (const id of ['1', '2', '3', '4', '5']) mgrRoleHouse.unlockMergeMaterial(id);
}

export default {
  PanelRoleHouseMerge: { prepare: findMaterials },
  PanelRoleHouseMergeMaterialGet: { prepare: findMaterials, context: { materialId: '3' } },
  PanelRoleHouseMergeOpenTip: { context: { fOnSure: nothing } },
  PanelRoleHousePartGet: { context: { itemId: 'spgSpe3', eventId: '203', fOnClose: nothing } },
  PanelRoleHousePartUpgrade: { context: { eventId: '201', fOnClose: nothing } },
  PanelRoleHouseItemGet: { context: { itemId: 'spgSpe6', fOnSuccess: nothing } },
} satisfies Samples;
