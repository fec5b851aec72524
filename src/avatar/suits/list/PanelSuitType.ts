import type { SuitId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { MUSIC } from '../../../data/constants/MUSIC';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { showCount } from '../../../ui/helper/showCount';
import { mgrSuit } from '../mgrSuit';
import { collectSuitItem, GUIDED_SUIT } from './collectSuitItem';
import { collected, shareOfPlayers } from './progress';

/** The statistics stage that lasts while the list is open. */
const STAGE = 20600;

const NODES = {
  cc_barMaskMyPart: 'UIBarMask',
  cc_labelAllSuitTitle: 'Label',
  cc_labelTipDesc: 'Label',
  cc_scrollView: listOf<collectSuitItem>(),
} as const;

/** All suits, and how many parts of each the player has. */
export class PanelSuitType extends withNodes(PanelBase<SuitId | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly suitIds = mgrSuit.getAllSuits().sort((one, other) => orderOf(other) - orderOf(one));

  /** A guide points at one of the rows, so they load with the panel. */
  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/collectSuitItem.json');
  }
  override buildUi() {
    const { mgrGuide } = registry;
    if (!mgrGuide.isAllGuideFinished()) mgrGuide.dispatchGuide('ENTER_SUIT_TYPE');
    this.refresh();
    this.own(GameStatistics.stay(STAGE));
    this.scrollView.onItemCreate = () =>
      fadeInEntry(new collectSuitItem({ fOnClickItem: (suitId) => this.openSuit(suitId) }));
    this.scrollView.onItemChange = (cell, index) => cell.refreshItem(this.suitIds[index]!);
    this.scrollView.updateList(this.suitIds.length, Math.max(0, this.suitIds.indexOf(this.firstShown() ?? '')));
    mgrSound.playMusic(MUSIC.suits);
    this.registerMsg({
      ITEM_CHANGE: () => {
        this.scrollView.updateItems();
        this.refresh();
      },
      OPEN_ROLE_DETAIL_FROM_SUITDETAIL: () => this.close(),
    });
  }
  /**
   * A player who comes back from a suit continues there. Otherwise the list starts at a suit whose reward is waiting,
   * because the red dots on the way here point to it.
   */
  private firstShown(): SuitId | undefined {
    if (registry.mgrGuide.isGuiding) return GUIDED_SUIT;
    return this.context ?? this.suitIds.find((suitId) => mgrSuit.hasAward(suitId));
  }
  /** Shows how many parts of all suits the player has. */
  refresh() {
    const [owned, all] = collected(this.suitIds);
    showCount(this.barMaskMyPart, this.labelAllSuitTitle, owned, all);
    this.labelTipDesc.text = `超过全国${shareOfPlayers(owned, all)}%的玩家`;
  }

  private openSuit(suitId: SuitId) {
    registry.mgrAlert.openInstead(this, 'PanelSuitDetail', { suitIds: [suitId] });
  }
  override on_click_buttonClose() {
    registry.mgrAlert.openInstead(this, 'PanelCollectMain');
  }
}

const orderOf = (suitId: SuitId) => db.get_suit_db(suitId)?.order ?? 0;
