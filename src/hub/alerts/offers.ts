/** Offers that follow a game: to share its recording, and to put the game on the desktop. */
import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import { RECORD_STATUS } from '../../services/channel/codes';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import { openPanelLoading } from './transitions';

/** Seconds that a recording may take to end. */
const PATIENCE = 1;

/**
 * Ends the recording and offers to share it; the offer falls away with its owner. The first two callbacks follow the
 * share panel; `noShareCallback` runs when there is nothing to share.
 */
export function tryOpenShare(
  owner: object,
  shareIdx: number,
  desc: string,
  descWithoutShare?: string,
  closeCallback?: Done | null,
  shareSucCallback?: Done | null,
  noShareCallback?: Done | null,
) {
  mgrVideoRecorder.stopRecordGameVideo();
  const start = Timer.time;
  Timer.callLoop(
    0.1,
    (timer) => {
      const isFinished = mgrVideoRecorder.recordStatus === RECORD_STATUS.RECORD_FINISH;
      const waited = Timer.time - start;
      if (!isFinished && waited <= PATIENCE) return;
      timer.stop();
      Logger.log('tryOpenShare', waited);
      if (!isFinished || !mgrVideoRecorder.canShare()) return noShareCallback?.();
      openPanelLoading('PanelShare', { shareIdx, desc, descWithoutShare, closeCallback, shareSucCallback });
    },
    owner,
  );
}

/** Offers to put the game on the desktop, where the channel can do that and it has not been done. */
export function tryOpenInstall() {
  if (!db.cop.isSupportInstallShortcut || mgrSdk.isInstallShortcut) return;
  if (mgrSdk.isInstallShortcutHasPrompt) mgrSdk.installShortcut();
  else openPanelLoading('PanelInstall');
}
