import type { ContractIdx } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP as ROLE, SUITID_NAME_MAP as SUIT } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToSuit } from '../../../../hub/wayBack/backToSuit';
import { gridAd } from '../../../../services/ads/gridAd';
import { withNodes } from '../../../../ui/base/withNodes';
import { showOnly } from '../../../../ui/helper/showOnly';
import { mgrFashionShow } from '../mgrFashionShow';
import { type EntryAct, ShowEntryPanel } from './ShowEntryPanel';

const GRID_AD = 'grid_ad_fashion_show_main';

/** Statistics events. */
const EVENT: Readonly<Record<EntryAct | 'opens' | 'stage' | 'seesThunder' | 'seesQueen' | 'seesSuit', number>> = {
  opens: 80001,
  seesThunder: 80002,
  changes: 80003,
  cancels: 80004,
  confirms: 80005,
  tries: 80006,
  begins: 80007,
  /** The time spent on this screen. */
  stage: 80017,
  seesQueen: 34002,
  seesSuit: 34018,
};

const NODES = {
  cc_nodeContract: 'Sprite',
  cc_buttonQueenContract: 'UIButton',
  cc_nodeSuit: 'Sprite',
  cc_buttonQueenSuit: 'UIButton',
  cc_nodeContractGZKC: 'Sprite',
  cc_buttonGZKCContract: 'UIButton',
  cc_nodeContractLtwj: 'Sprite',
  cc_buttonLtwjContract: 'UIButton',
} as const;

/**
 * The screen before the runway duel. The prizes of the duel help to collect three characters and a suit; one of these
 * is shown.
 */
export class PanelFashionShowMain extends withNodes(ShowEntryPanel, NODES) {
  protected override readonly shows = mgrFashionShow;

  override buildUi() {
    this.own(gridAd(GRID_AD));
    super.buildUi();
    GameStatistics.statisCommonEvent(EVENT.opens);
    this.own(GameStatistics.stay(EVENT.stage));
  }
  protected override count(act: EntryAct, value?: number) {
    GameStatistics.statisCommonEvent(EVENT[act], value);
  }

  protected override showPromotion() {
    const { nodeContract, nodeContractGZKC, nodeContractLtwj, nodeSuit } = this;
    // The newest character comes first.
    const characters = [
      [ROLE.LTWJ, nodeContractLtwj],
      [ROLE.GZKC, nodeContractGZKC],
      [ROLE.YKF, nodeContract],
    ] as const;
    const { mgrCollect } = registry;
    const collected = characters.find(([idx]) => idx === mgrCollect.getCollectRoleIdx());
    const missing = characters.find(([idx]) => !mgrGame.isContractUnlock(idx));
    const suit = mgrCollect.getCollectSuitId() === SUIT.YKF ? nodeSuit : undefined;
    const shown = collected?.[1] ?? suit ?? missing?.[1];
    showOnly([nodeContract, nodeContractGZKC, nodeContractLtwj, nodeSuit], shown);
  }
  private showCharacter(roleIdx: ContractIdx) {
    mgrAlert.openPanelLoading('PanelCollectOverRole', { bHideGetButton: true, roleIdx });
  }
  on_click_buttonQueenContract() {
    if (!this.bClickBegin) return;
    GameStatistics.statisCommonEvent(EVENT.seesQueen);
    this.showCharacter(ROLE.YKF);
  }
  on_click_buttonQueenSuit() {
    if (!this.bClickBegin) return;
    GameStatistics.statisCommonEvent(EVENT.seesSuit);
    mgrAlert.openPanelLoading('PanelSuitDetailYiKeFu');
  }
  on_click_buttonGZKCContract() {
    this.showCharacter(ROLE.GZKC);
  }
  on_click_buttonLtwjContract() {
    GameStatistics.statisCommonEvent(EVENT.seesThunder);
    this.showCharacter(ROLE.LTWJ);
  }

  /** A player who came here for a suit goes back to its page. */
  protected override leave(covered: Done) {
    const isForCharacter = registry.mgrCollect.getCollectRoleIdx() !== null;
    if (isForCharacter || !backToSuit([SUIT.YKF], covered)) super.leave(covered);
  }
}
