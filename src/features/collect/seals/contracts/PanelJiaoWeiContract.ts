import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { withNodes } from '../../../../ui/base/withNodes';
import { JiaoWeiLockAnim } from '../mirrorFilms';
import { ContractPanel, OFFER_NODES, SUIT_NODES } from './ContractPanel';

const STAGE = 20714;
/** Statistics event: the contract is made. */
const CALLS = 20713;

const NODES = { ...OFFER_NODES, ...SUIT_NODES, cc_buttonCinema: 'UIButton' } as const;

/** The page of the girl from the blue mirror, who is free now. */
export class PanelJiaoWeiContract extends withNodes(ContractPanel, NODES) {
  protected readonly role = ROLEIDX_NAME_MAP.LJW;
  protected readonly suit = SUITID_NAME_MAP.DNW;

  override buildUi() {
    this.own(GameStatistics.stay(STAGE));
    this.makeOffer(this, 'unlock_jiaowei');
    this.showSuit(this);
    this.buttonCinema.node.visible = this.nodeSuit.visible;
    this.init3D();
  }
  protected override call() {
    GameStatistics.statisCommonEvent(CALLS);
    super.call();
  }

  /** Shows again how the mirror took her in. */
  on_click_buttonCinema() {
    new JiaoWeiLockAnim().load();
  }
}
