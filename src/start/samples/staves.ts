import { FileRecord } from '../../core/save/FileRecord';
import { models } from '../../data/models/models';
import { PeiZhengEnergy } from '../../features/arcade/cakes/PeiZhengEnergy';
import { mgrCollect } from '../../features/collect/mgrCollect';
import { SAVED } from '../../features/collect/staves/saved';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Samples } from '../Sample';

const own = (itemId: string, count: number) => () => models.mItem.addItem(itemId, count);

export default {
  PanelCollectStaffDetail: { prepare: own('26001', 1) },
  PanelCollectStaffGet: { context: { staffId: '26001' } },
  PanelStavesKeCen: { prepare: own('kecen_staves_chip', 4), context: { bReward: true } },
  PanelStavesPeiZheng: {
    prepare: own('peizheng_staves_chip', 5),
    open: () => PeiZhengEnergy.loadConfig(() => mgrAlert.openPanelLoading('PanelStavesPeiZheng', { bNewPiece: true })),
  },
  PanelUnlockALZS: {
    prepare() {
      models.mItem.addItem('alzs_chip', 2);
      FileRecord.setData(SAVED.B_ALZS_LOCKED, true);
    },
  },
  PanelUnlockStaveYGZ: {
    prepare() {
      models.mItem.addItem('ygz_staves_chip', 1);
      mgrCollect.setCollectStaffId('26006');
    },
  },
} satisfies Samples;
