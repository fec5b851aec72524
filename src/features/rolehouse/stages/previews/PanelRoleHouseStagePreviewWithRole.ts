import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { randomOne } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { HOUSE_DATA_FILE } from '../../scene/exportedScenes';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { EnergyPreview } from './EnergyPreview';
import { playStory } from './playStory';
import { RoleHouseStageRoleItem } from './RoleHouseStageRoleItem';

const ROLE_AD = 'unlock_role_house_stage_role';

const NODES = { cc_scroll: listOf<RoleHouseStageRoleItem>() } as const;

/** The page before a stage of the detectives, where the player chooses who solves the case. */
export class PanelRoleHouseStagePreviewWithRole extends withNodes(
  EnergyPreview<PanelContexts['PanelRoleHouseStagePreviewWithRole']>,
  NODES,
) {
  /** Whether an ad can unlock a detective. */
  private bAdv = false;
  private selectedRoleId = '';
  private readonly roleAd = this.own(
    new AskedAd(ROLE_AD, ({ roleId }) => {
      mgrRoleHouseStage.unlockRole(roleId);
      if (!this.isDisposed) this.choose(roleId);
    }),
  );

  private get roleIds() {
    return this.stageData.usableRoleIds ?? [];
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addBuffer(HOUSE_DATA_FILE);
  }
  override buildUi() {
    this.helpNewcomer();
    super.buildUi();
    this.bAdv = mgrAdv.checkActive(ROLE_AD);
    const open = this.roleIds.filter((id) => mgrRoleHouseStage.isRoleUnlock(id));
    this.selectedRoleId = randomOne(open) ?? '';
    if (this.bAdv && open.length < this.roleIds.length) mgrAdv.statisVideoShow(ROLE_AD);
    this.showRoles();
    mgrGuide.registerGuideNode('PANELHOUSE2_START', this.buttonStart.node);
  }
  /** In the tutorial, the player always gets enough energy to start. */
  private helpNewcomer() {
    const missing = this.cost - mgrRoleHouseStage.energyCount;
    if (_G.isGuiding && missing > 0) mgrRoleHouseStage.addEnergy(missing);
  }

  private showRoles() {
    this.scroll.onItemCreate = () => fadeInEntry(new RoleHouseStageRoleItem((roleId) => this.onRoleTap(roleId)));
    this.scroll.onItemChange = (item, index) => {
      const roleId = this.roleIds[index]!;
      item.refreshItem(roleId, roleId === this.selectedRoleId, this.bAdv);
    };
    this.scroll.updateList(this.roleIds.length);
    this.registerMsg({ ADV_SHOW_SUC: () => this.scroll.updateItems() });
  }
  private choose(roleId: string) {
    this.selectedRoleId = roleId;
    this.scroll.updateItems();
  }
  private onRoleTap(roleId: string) {
    if (roleId === this.selectedRoleId) return;
    if (mgrRoleHouseStage.isRoleUnlock(roleId)) this.choose(roleId);
    else if (this.bAdv) this.roleAd.play({ roleId });
    else mgrAlert.alertDialog('这个角色还没有解锁哦~');
  }

  override on_click_buttonStart() {
    if (this.hasRole()) super.on_click_buttonStart();
  }
  override on_click_buttonStartAd() {
    if (this.hasRole()) super.on_click_buttonStartAd();
  }
  private hasRole() {
    if (!this.selectedRoleId) mgrAlert.alertDialog('请先选择一个侦探哦~');
    return !!this.selectedRoleId;
  }

  protected enter() {
    const { stageId, eventId, houseId, fCloseCallback } = this.context;
    const roleId = this.selectedRoleId;
    const begin = () => {
      fCloseCallback?.();
      this.openStage({ stageId, roleId, eventId, houseId });
    };
    playStory(this.stageData, begin, db.get_role_house_stage_role_db(roleId)?.spineId);
  }
}
