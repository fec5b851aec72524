import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { chipsOnSecondBoard } from '../chips';
import { ClassmatePanel } from './ClassmatePanel';

/** Statistics event: the dialog is left. The value says how. */
const LEAVES = 20040;
const WAY = { again: 0, close: 1, contract: 2 } as const;

const NODES = {
  ...numbered('cc_spriteLock', [1, 2, 3, 4], 'Sprite'),
  cc_buttonContract: 'UIButton',
  cc_buttonSure: 'UIButton',
} as const;

/** The chain that holds 柯岑: each key opens one of its locks. No way leads here yet. */
export class PanelClassRoleLockKeCen extends withNodes(
  ClassmatePanel<PanelContexts['PanelClassRoleLockKeCen'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;
  protected override readonly role = ROLEIDX_NAME_MAP.KC;

  override buildUi() {
    const [keys, needed] = chipsOnSecondBoard('kecen_key');
    const locks = [this.spriteLock1, this.spriteLock2, this.spriteLock3, this.spriteLock4];
    for (const [index, lock] of locks.entries()) lock.visible = index >= keys;
    const isFree = keys >= needed;
    this.buttonContract.node.visible = isFree;
    this.buttonSure.node.visible = !isFree && !!this.context?.bResult;
  }

  on_click_buttonContract() {
    GameStatistics.statisCommonEvent(LEAVES, WAY.contract);
    this.call();
  }
  on_click_buttonSure() {
    this.closeWith(() => GameStatistics.statisCommonEvent(LEAVES, WAY.again));
  }
  override on_click_buttonClose() {
    this.closeWith(() => GameStatistics.statisCommonEvent(LEAVES, WAY.close));
  }
}
