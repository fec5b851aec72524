/** Offers after a game: to share its recording, and to put the game on the desktop. */
import type { PanelContexts } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import { RECORD_STATUS } from '../../services/channel/codes';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import { PanelShare } from '../../services/share/PanelShare';
import { PanelBase } from '../../ui/base/PanelBase';
import { offerInTurn, whenInFront } from '../game/afterGame';
import { openPanelLoading } from './transitions';

/** Seconds between two checks whether a recording has ended, and how many checks there are. */
const LOOK_PAUSE = 0.1;
const LOOKS = 10;

/**
 * Offers to share something, as soon as nothing covers this screen; the offer is dropped when it closes. Without a
 * screen, the offer waits for its turn. If there is nothing to share then, what follows the offer comes at once. What
 * follows a share comes when the player has seen her reward for it.
 */
export function offerShare(context: PanelContexts['PanelShare'], screen?: PanelBase) {
  const { shareIdx, closeCallback, shareSucCallback: shared } = context;
  const shareSucCallback = screen && shared ? () => whenInFront(screen, shared) : shared;
  const offer = () => {
    if (PanelShare.hasOffer(shareIdx)) openPanelLoading('PanelShare', { ...context, shareSucCallback });
    else closeCallback?.();
  };
  if (screen) whenInFront(screen, offer);
  else offerInTurn(offer, 0);
}

/**
 * Ends the recording and offers to share it, as `offerShare` does. The offer is dropped when `owner` closes. The first
 * two callbacks run after the share panel; `noShareCallback` runs if there is nothing to share.
 */
export function tryOpenShare(
  owner: object,
  shareIdx: number,
  desc: string,
  descWithoutShare: string,
  closeCallback?: Done | null,
  shareSucCallback?: Done | null,
  noShareCallback?: Done | null,
) {
  mgrVideoRecorder.stopRecordGameVideo();
  Timer.callLoop(
    LOOK_PAUSE,
    (timer) => {
      const isFinished = mgrVideoRecorder.recordStatus === RECORD_STATUS.RECORD_FINISH;
      if (!isFinished && timer.count < LOOKS) return;
      timer.stop();
      Logger.log('tryOpenShare', timer.count * LOOK_PAUSE);
      if (!isFinished || !mgrVideoRecorder.canShare() || !PanelShare.hasOffer(shareIdx)) return noShareCallback?.();
      const context = { shareIdx, desc, descWithoutShare, closeCallback, shareSucCallback };
      offerShare(context, owner instanceof PanelBase ? owner : undefined);
    },
    owner,
  );
}

/** Offers to put the game on the desktop, if the channel can do that and it is not there yet. */
export function tryOpenInstall() {
  if (!db.cop.isSupportInstallShortcut || mgrSdk.isInstallShortcut) return;
  if (mgrSdk.isInstallShortcutHasPrompt) mgrSdk.installShortcut();
  else openPanelLoading('PanelInstall');
}
