import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { sort_db_by_order } from '../../../../core/tools/lists';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { defaultPartsOf } from '../../../../data/tables/characters';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { frameFigure } from '../../../../render/camera/frameFigure';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { SkatingSuitRow } from '../../../../tables/running';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { SKATING_PHASE, SKATING_STATISTICS } from '../../constants';
import { mgrSkating } from '../mgrSkating';
import { isLocked, SkatingSuitItem } from './SkatingSuitItem';

const AD_POINT = 'unlock_skating_suit';
/** The row of the suit that the doll wears at first. */
const FIRST_SUIT = 2;
const RUNS = {
  [SKATING_PHASE.first_phase]: 'PanelFashionSkating',
  [SKATING_PHASE.second_phase]: 'PanelFashionSkating2ndPhase',
  [SKATING_PHASE.third_phase]: 'PanelFashionSkating3rdPhase',
} as const;
const FIELD_OF_VIEW = 30;
/** The space for the doll, between the top of the screen and the box with the suits. */
const ROOM = { above: 84, below: 376 };

const NODES = {
  cc_scrollView: listOf<SkatingSuitItem>(),
  cc_buttonSure: 'UIButton',
} as const;

/** The player chooses what the doll wears for skating. */
export class PanelSkatingSuit extends withNodes(PanelBase3D<PanelContexts['PanelSkatingSuit']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private curClickData = db.get_skating_suit_db(FIRST_SUIT)!;
  private avatar!: RoleAvatar;
  private readonly ad = this.own(new AskedAd(AD_POINT, (row) => this.unlock(row)));

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(this.curClickData.partIds, loader, true);
    mgrPart.addPartResList(defaultPartsOf(ROLEIDX_NAME_MAP.ZSY), loader);
  }
  override buildUi() {
    const stage = SKATING_STATISTICS[this.context.skatingPhase];
    if (stage) GameStatistics.statisOnStageStart(stage);
    this.createScene3DBack(1, FIELD_OF_VIEW);
    frameFigure(this.camera, { top: _G.top + ROOM.above, bottom: _G.bottom - ROOM.below });
    this.avatar = this.own(
      this.scene3DBack.root.addChild(new RoleAvatar(this.curClickData.partIds, (avatar) => avatar.playHuDong())),
    );
    this.fillList();
  }

  /** Suits that the player owns are always listed, those for an ad only while there is one. */
  private fillList() {
    const hasAd = mgrAdv.checkActive(AD_POINT);
    const listData = Object.values(db.get_skating_suit_db_map())
      .filter((row) => hasAd || !isLocked(row))
      .sort(sort_db_by_order);
    if (listData.some(isLocked)) mgrAdv.statisVideoShow(AD_POINT);
    this.scrollView.onItemCreate = () => new SkatingSuitItem((row) => this.onClickItem(row));
    this.scrollView.onItemChange = (item, index) => {
      const row = listData[index]!;
      item.setData(row, row.id === this.curClickData.id);
    };
    this.scrollView.updateList(listData.length);
    this.registerMsg({ ADV_SHOW_SUC: () => this.scrollView.updateItems() });
  }
  private onClickItem(row: SkatingSuitRow) {
    if (isLocked(row)) this.ad.play(row);
    else if (row.bcontract && mgrGame.contractIndex !== ROLEIDX_NAME_MAP.ZSY) {
      mgrAlert.openPanelLoading('PanelSkatingSuitTip');
    } else this.wear(row);
    this.scrollView.updateItems();
  }
  private wear(row: SkatingSuitRow) {
    this.curClickData = row;
    this.avatar.whenReady(() => this.avatar.dress(row.partIds));
  }
  private unlock(row: SkatingSuitRow) {
    // The ad counts even if the player has left meanwhile.
    mgrSkating.unLockSuit(row.id);
    if (!this.isDisposed) this.wear(row);
  }

  on_click_buttonSure() {
    const { skatingPhase, stageId } = this.context;
    const { partIds } = this.curClickData;
    mgrAlert.openGameLoading(RUNS[skatingPhase], { partIds, stageId }, () => this.close());
  }
  override on_click_buttonClose() {
    const stage = SKATING_STATISTICS[this.context.skatingPhase];
    if (stage) GameStatistics.statisOnStageEnd(stage);
    this.close();
  }
}
