/*
 * Gives the player staves or chips of them before the staff panels open. Where a panel depends on
 * more than items, the saved flag or the selected staff is set as well.
 */
import { FileRecord } from '../../core/save/FileRecord';
import { PeiZhengEnergy } from '../../features/arcade/cakes/PeiZhengEnergy';
import { mgrCollect } from '../../features/collect/mgrCollect';
import { SAVED } from '../../features/collect/staves/saved';
import { mgrAlert } from '../../hub/mgrAlert';
import { own } from '../own';
import type { Samples } from '../Sample';

export default {
  PanelCollectStaffDetail: { prepare: () => own('26001', 1) },
  PanelCollectStaffGet: { context: { staffId: '26001' } },
  PanelStavesKeCen: { prepare: () => own('kecen_staves_chip', 4), context: { bReward: true } },
  PanelStavesPeiZheng: {
    prepare: () => own('peizheng_staves_chip', 5),
    // The panel is opened from the callback of loadConfig, so it cannot appear before the config
    // has been loaded.
    open: () => PeiZhengEnergy.loadConfig(() => mgrAlert.openPanelLoading('PanelStavesPeiZheng', { bNewPiece: true })),
  },
  PanelUnlockALZS: {
    prepare() {
      own('alzs_chip', 2);
      FileRecord.setData(SAVED.B_ALZS_LOCKED, true);
    },
  },
  PanelUnlockStaveYGZ: {
    prepare() {
      own('ygz_staves_chip', 1);
      // PanelUnlockStaveYGZ takes no context, so the staff is selected in mgrCollect instead.
      mgrCollect.setCollectStaffId('26006');
    },
  },
} satisfies Samples;
