import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { energyText } from '../previews/EnergyPreview';

const NODES = {
  cc_labelEnergy: 'Label',
  cc_buttonStrengthAdd: 'UIButton',
  cc_btnClose: 'UIButton',
} as const;

/** A screen of the stages that shows the player's energy. Ads give more, which the stage manager adds. */
export abstract class EnergyPanel extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected readonly energyAd: keyof typeof mgrRoleHouseStage.energyAds = 'add_strength_role_house';
  protected readonly energyPerAd: number = 1;
  protected get energyText() {
    return energyText();
  }

  /**
   * Shows the energy, and the button for more. Without `countsOffer`, the statistics do not count the offer of the ad.
   */
  protected initEnergy(countsOffer = true) {
    const isOffered = mgrAdv.checkActive(this.energyAd);
    this.buttonStrengthAdd.node.visible = isOffered;
    if (isOffered && countsOffer) mgrAdv.statisVideoShow(this.energyAd);
    this.showEnergy();
    this.registerMsg({ ROLE_HOUSE_STAGE_ENERGY_COUNT_CHANGE: () => this.showEnergy() });
  }
  private showEnergy() {
    this.labelEnergy.text = this.energyText;
  }
  on_click_buttonStrengthAdd() {
    const question = `观看视频可以增加${this.energyPerAd}点体力，是否去观看视频？`;
    const ad = mgrRoleHouseStage.energyAds[this.energyAd];
    mgrAlert.alertAdvDialog(ad, question, '提示', () => ad.play(), '确定');
  }
}
