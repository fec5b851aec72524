import { ROLE_SYSTEM_TYPE } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { withNodes } from '../../../ui/base/withNodes';
import type { ContractAnim } from '../contracts/ContractAnim';
import { RoleListPanel } from './RoleListPanel';

/** Statistics event: the player goes to the picture scroll. */
const TO_SCROLL = 37017;

const NODES = { cc_buttonToRoleEmaki: 'UIButton' } as const;

/** The pages of the characters in the collection. */
export class PanelCollectRoleDetail extends withNodes(RoleListPanel, NODES) {
  protected override readonly systemType = ROLE_SYSTEM_TYPE.PanelCollect;

  override buildUi() {
    super.buildUi();
    this.registerMsg({ START_CONTRACT: () => this.fadeOut() });
  }
  protected override firstIndex() {
    return this.context?.roleIdx ?? super.firstIndex();
  }
  protected override beginCeremony(ceremony: ContractAnim) {
    ceremony.startAnim();
  }

  /** Leads to the page of the scroll from which the player came, or else to the one with the character. */
  on_click_buttonToRoleEmaki() {
    GameStatistics.statisCommonEvent(TO_SCROLL);
    const collectType = this.context?.collectType ?? db.get_role_contract_db(this.context?.roleIdx)?.collectType;
    mgrAlert.openInstead(this, 'PanelCollectRoleEmaki', { collectType });
  }
  override on_click_buttonClose() {
    mgrAlert.openInstead(this, 'PanelCollectMain');
  }
}
