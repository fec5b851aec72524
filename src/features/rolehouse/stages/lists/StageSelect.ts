import type { HouseStageId, StatisticsId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { sort_db_by_order } from '../../../../core/tools/lists';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { MoreGameIcon } from '../../../../services/otherGames/MoreGameIcon';
import type { RoleHouseChapterRow } from '../../../../tables/role-house';
import { withNodes } from '../../../../ui/base/withNodes';
import { HOUSE_DATA_FILE } from '../../scene/exportedScenes';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { EnergyPanel } from './EnergyPanel';

const STAGE_AD = 'unlock_role_house_stage';

const NODES = {
  cc_scrollView: 'ScrollView',
  cc_nodeContent: 'Sprite',
  cc_gameIcon: 'Sprite',
} as const;

/** The chapters of a group, in the order in which the player sees them. */
export function chaptersOf(group: RoleHouseChapterRow['gid']): readonly Readonly<RoleHouseChapterRow>[] {
  const chapters = Object.values(db.get_role_house_chapter_db_map());
  return chapters.filter(({ gid }) => gid === group).toSorted(sort_db_by_order);
}

/** A list of stages that cost energy. An ad can open a locked one. */
export abstract class StageSelect extends withNodes(EnergyPanel, NODES) {
  /** The statistics level for the time spent in the list. */
  protected abstract readonly level: StatisticsId;
  /** The place of the list in `jump_icon_switch`, for the icon of another game. */
  protected abstract readonly iconSlot: number;
  /** Whether a locked stage can be opened by an ad. */
  protected bAdv = false;
  private readonly stageAd = this.own(
    new AskedAd(STAGE_AD, ({ stageId }) => {
      mgrRoleHouseStage.unlockStage(stageId);
      mgrAlert.alertText('恭喜你解锁了关卡~');
    }),
  );

  protected abstract openStage(stageId: HouseStageId): void;
  protected abstract onUnlocked(): void;

  override addPreloadRes(loader: ResLoader) {
    loader.addBuffer(HOUSE_DATA_FILE);
  }
  override buildUi() {
    this.own(MoreGameIcon.addTo(this.gameIcon, this.iconSlot));
    this.bAdv = mgrAdv.checkActive(STAGE_AD);
    this.own(GameStatistics.stay(this.level));
    this.registerMsg({ ADV_SHOW_SUC: ({ advName }) => advName === STAGE_AD && this.onUnlocked() });
  }
  protected countOffer() {
    if (this.bAdv) mgrAdv.statisVideoShow(STAGE_AD);
  }

  protected onStageTap(stageId: HouseStageId) {
    if (!db.get_role_house_stage_db_map()[stageId]) return;
    if (mgrRoleHouseStage.isStageUnlocked(stageId)) this.openStage(stageId);
    else if (this.bAdv) this.stageAd.play({ stageId });
    else mgrAlert.alertDialog('关卡尚未解锁哦~');
  }
}
