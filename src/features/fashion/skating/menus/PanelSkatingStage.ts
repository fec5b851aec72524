import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { SKATING_PHASE } from '../../constants';
import { mgrSkating } from '../mgrSkating';
import { SkatingStageItem } from './SkatingStageItem';

/** Statistics events: the time spent in the list, and what happens there. */
const STAGE = 42017;
const EVENT = { opened: 42018, suit: 42019 };

const NODES = {
  cc_scrollView: listOf<SkatingStageItem>(),
  cc_buttonReward: 'UIButton',
} as const;

/** The stages against the clock. */
export class PanelSkatingStage extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    GameStatistics.statisCommonEvent(EVENT.opened);
    this.own(GameStatistics.stay(STAGE));
    const stages = Object.values(db.get_skating_stage_db_map());
    this.scrollView.onItemCreate = () =>
      fadeInEntry(
        new SkatingStageItem((stageId) =>
          mgrAlert.openPanelLoading('PanelSkatingSuit', { stageId, skatingPhase: SKATING_PHASE.first_phase }),
        ),
      );
    this.scrollView.onItemChange = (item, index) => item.setData(stages[index]!);
    const next = stages.findIndex(({ id }) => mgrSkating.getStageData(id) === null);
    this.scrollView.updateList(stages.length, Math.max(0, next));
    this.registerMsg({ SKATING_STAGE_TIME: () => this.scrollView.updateItems() });
  }

  on_click_buttonReward() {
    GameStatistics.statisCommonEvent(EVENT.suit);
    mgrAlert.openPanelLoading('PanelSkatingChallengeReward', { suitId: SUITID_NAME_MAP.ZSY });
  }
  override on_click_buttonClose() {
    const { mgrCollect } = registry;
    const roleIdx = ROLEIDX_NAME_MAP.ZSY;
    const suitId = SUITID_NAME_MAP.ZSY;
    if (mgrCollect.getCollectRoleIdx() === roleIdx) backToCollection(roleIdx, () => this.close());
    else if (mgrCollect.getCollectSuitId() === suitId) {
      mgrAlert.openInstead(this, 'PanelSuitDetail', { suitIds: [suitId] });
    } else mgrAlert.openInstead(this, 'PanelSkatingPreview');
  }
}
