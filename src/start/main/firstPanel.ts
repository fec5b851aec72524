/** What the player sees first: the title, or the game itself if the player comes from the channel's feed. */
import type { Done } from '../../contracts/shared';
import type { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { PanelContractInit } from '../../features/collect/contracts/PanelContractInit';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrOffline } from '../../hub/game/mgrOffline';
import { mgrAlert } from '../../hub/mgrAlert';
import { mgrSdk } from '../../services/channel/mgrSdk';

/** Statistics event: the start leads to the hub. */
const ENTERS_HUB = 1003;

export const hasContract = () => mgrGame.contractIndex !== null;

/** Opens the first panel. `next` ends the loading screen. */
export function openFirstPanel(next: Done, sceneLoader: ResLoader) {
  if (!db.cop.isLaunchGameFromChannelFeed) {
    next();
    return mgrAlert.openPanelLoading('PanelSplash');
  }
  const report = () => mgrSdk.reportChannelFeedSceneLoaded();
  if (hasContract()) {
    return enterHub(() => {
      next();
      report();
    });
  }
  // The bar of the loading screen also counts the files of the first contract.
  const files = PanelContractInit.getResLoader();
  files.setParent(sceneLoader);
  files.setLoadingCallback(() => {
    next();
    enterFirstContract(report);
  });
  files.loadAll();
}
function enterHub(opened?: Done) {
  GameStatistics.statisCommonEvent(ENTERS_HUB, 1);
  mgrAlert.openPanelLoading('PanelMain', { bFromSceneMain: true }, opened);
}
function enterFirstContract(opened: Done) {
  mgrOffline.firstPlayGame = true;
  mgrPanel.openPanel('PanelContractInit', { bSwitch: false }, false, opened);
}

/** Leads from the title to the hub, or a new player to the first contract. */
export function startGame() {
  if (hasContract()) return enterHub();
  mgrOffline.firstPlayGame = true;
  mgrAlert.openGameLoading('PanelContractInit', { bSwitch: false });
}
