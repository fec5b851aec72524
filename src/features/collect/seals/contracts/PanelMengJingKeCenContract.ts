import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { withNodes } from '../../../../ui/base/withNodes';
import { ContractPanel } from './ContractPanel';

/** Statistics event: the character is called. */
const CALLS = 49014;

/** The girl of dreams was unlocked by her last chip. On this page the player can call her at any time. */
export class PanelMengJingKeCenContract extends withNodes(ContractPanel, { cc_buttonCall: 'UIButton' }) {
  protected readonly role = ROLEIDX_NAME_MAP.MJKC;
  protected readonly suit = SUITID_NAME_MAP.MJKC;

  override buildUi() {
    this.init3D();
  }
  on_click_buttonCall() {
    GameStatistics.statisCommonEvent(CALLS);
    this.call();
  }
}
