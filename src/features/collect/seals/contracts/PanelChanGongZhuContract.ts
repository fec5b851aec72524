/*
 * Sets the character, suit and ad point for a contract page whose offer, scene and buttons all
 * come from ContractPanel.
 */
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { withNodes } from '../../../../ui/base/withNodes';
import { ContractPanel, OFFER_NODES } from './ContractPanel';

/** Statistics event: the contract is made. */
const CALLS = 47010;
const CALLS_WAY = { bought: 0, watched: 1 };

/** The cicada princess waits in her grove. */
export class PanelChanGongZhuContract extends withNodes(ContractPanel, OFFER_NODES) {
  protected readonly role = ROLEIDX_NAME_MAP.CGZ;
  protected readonly suit = SUITID_NAME_MAP.CGZ;

  override buildUi() {
    // The callback runs when the offer begins, just before the character is called: 0 for bought,
    // 1 for watched.
    this.makeOffer(this, 'unlock_changongzhu', (way) => GameStatistics.statisCommonEvent(CALLS, CALLS_WAY[way]));
    this.init3D();
  }
}
