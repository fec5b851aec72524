/*
 * Lists the star signs, stores the one that is tapped and opens the panel PanelAgeconstellation
 * for the next step. Opening the book starts the video recording and the statistics stage. Its
 * close button ends both, while going on to a sign leaves them running.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { closeOrGoHome } from '../../../hub/wayBack/closeOrGoHome';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { CHIP_GIVER, STAGE, SUIT } from './constants';
import { constellationTestItem } from './constellationTestItem';
import { mgrConstellationTest } from './mgrConstellationTest';
import { openPaidShow } from './paidShow';

const NODES = {
  cc_scrollView: listOf<constellationTestItem>(),
} as const;

/** The book of the star signs, in which the player chooses hers. */
export class PanelConstellationTestBook extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Minus one marks no row. Zero would not do, because onClickItem treats it as an id that can be
   * tapped.
   */
  private clickId = -1;

  override buildUi() {
    const signs = mgrConstellationTest.getAllConstellation();
    this.scrollView.onItemCreate = () =>
      fadeInEntry(new constellationTestItem({ fOnClickItem: (id) => this.onClickItem(id) }));
    // The mark is worked out from clickId whenever a row is filled, so moving it takes only a new
    // clickId and an update of the list.
    this.scrollView.onItemChange = (item, index) => {
      const row = signs[index]!;
      item.setData(row, row.id === this.clickId);
    };
    // Comes after both callbacks are set, since the list needs them to make and fill its rows.
    this.scrollView.updateList(signs.length);
    mgrVideoRecorder.startRecordGameVideo();
    GameStatistics.statisOnStageStart(STAGE);
    if (openPaidShow(() => this.close())) mgrAlert.alertText('上次的星座表演来啦~');
  }

  private onClickItem(id: number) {
    this.clickId = id;
    // Without a count this only refreshes the rows, which moves the mark to the tapped one.
    this.scrollView.updateList();
    if (id === 0) return mgrAlert.alertText('先选择你的星座吧！');
    // Stored before the next panel opens, because the later steps read the sign from the manager
    // and are not handed it.
    mgrConstellationTest.setConstellationId(id);
    mgrAlert.openPanelLoading('PanelAgeconstellation', { fOnNext: () => this.close() });
  }

  override on_click_buttonClose() {
    mgrVideoRecorder.stopRecordGameVideo();
    GameStatistics.statisOnStageEnd(STAGE);
    const { mgrCollect } = registry;
    // The book stays open below the next screen.
    if (mgrCollect.getCollectRoleIdx() === CHIP_GIVER) backToCollection(CHIP_GIVER);
    else if (mgrCollect.getCollectSuitId() === SUIT) mgrAlert.openInstead(this, 'PanelSuitDetail', { suitIds: [SUIT] });
    else closeOrGoHome(this);
  }
}
