import { _G } from '../../../core/_G';
import { KEY } from '../../../core/KEY';
import { Logger } from '../../../core/Logger';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrGame } from '../../../hub/game/mgrGame';
import type { KeyInput } from '../../../platform';
import { PanelLoadingBase } from '../../../ui/loading/PanelLoadingBase';
import { PanelPanelLoading } from '../../../ui/loading/PanelPanelLoading';

/** The layers from top to bottom, without the one that shows tips as long as the game runs. */
const CLOSABLE = [PANEL_LAYER.FUNCTION, PANEL_LAYER.TIP, PANEL_LAYER.DIALOG, PANEL_LAYER.UI, PANEL_LAYER.BOTTOM];

const isLoadingScreen = (panel: unknown) => panel instanceof PanelLoadingBase || panel instanceof PanelPanelLoading;

/** The developers' shortcuts, which work on every screen. */
export class DebugKeyDown {
  static onKeyDown({ keyCode, ctrlKey, shiftKey }: KeyInput) {
    if (ctrlKey) {
      if (keyCode === KEY.D) this.openConsole();
      if (keyCode === KEY.F) this.closeTop();
    } else if (shiftKey && keyCode === KEY.C) this.offerToDeleteRecord();
    else if (keyCode === KEY.J) mgrGame.tryOpenAdvertisingTips();
  }

  private static openConsole() {
    mgrPanel.openPanel('DebugMain');
    this.debugGameInfo();
  }
  /**
   * The last screen leads to the hub, because an empty page would lead nowhere. A new player has no hub yet. Loading
   * screens close by themselves; without them, nothing would open.
   */
  private static closeTop() {
    const layer = CLOSABLE.find((each) => mgrPanel.peekStack(each));
    if (layer === undefined || isLoadingScreen(mgrPanel.peekStack(layer))) return;
    const isLastScreen = layer === PANEL_LAYER.UI && mgrPanel.getDialogViewStack().length === 1;
    if (!isLastScreen) mgrPanel.closeTop(layer);
    else if (mgrGame.contractIndex !== null) mgrGame.tryEnterMain();
  }
  private static offerToDeleteRecord() {
    mgrPanel.openPanel('PanelDialog', {
      desc: '是否清除存档?\n(下次启动有效)',
      confirm: () => FileRecord.deletAllData(false),
      cancel: () => {},
    });
  }

  static debugGameInfo() {
    Logger.logForever(`_G.canvasSize:${_G.canvasWidth}, ${_G.canvasHeight}`);
    Logger.logForever(`_G.canvasFitSize:${_G.canvasFitWidth}, ${_G.canvasFitHeight}`);
    mgrPanel.debugPanels();
    _G.poolManager.debugInfo();
    _G.pool.debugInfo();
    GameStatistics.logAllData();
  }
}

registry.DebugKeyDown = DebugKeyDown;
declare module '../../../core/registry' {
  interface Registry {
    /** Only exists in pages for developers. */
    DebugKeyDown?: Pick<typeof DebugKeyDown, 'onKeyDown'>;
  }
}
