/*
 * Fills in the parts of StagePreview for stages paid with class energy: how much there is, how to
 * spend it and how to give it back. After an ad, the new energy is added first and the cost is
 * then paid from the total. Only if that works does the panel close and enter, which plays the
 * story and then opens the stage.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { goToNewDay, whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { withNodes } from '../../../../ui/base/withNodes';
import { CLASS_ENERGY_BY_AD, mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { playStory } from '../previews/playStory';
import { StagePreview } from '../previews/StagePreview';

/** The statistics event of the ad for class energy, with its value here. */
const ENERGY_AD = { event: 38028, inPreview: 2 };

const NODES = { cc_nodeAd: 'Sprite', cc_buttonCancel: 'UIButton' } as const;

/** The page before a class stage. An ad gives energy for this stage and for more. */
export class PanelRoleHouseStageClassPreview extends withNodes(
  StagePreview<PanelContexts['PanelRoleHouseStageClassPreview']>,
  NODES,
) {
  protected readonly startAd = 'add_strength_role_house_class';
  private readonly ad = this.own(new AskedAd(this.startAd, () => this.startWithNewEnergy()));

  protected get energy() {
    return mgrRoleHouseStage.classEnergyCount;
  }
  protected get energyText() {
    return `${this.energy}`;
  }
  protected spend(cost: number) {
    return mgrRoleHouseStage.tryCostClassEnergy(cost);
  }
  protected giveBack(cost: number) {
    mgrRoleHouseStage.giveBackClassEnergy(cost);
  }

  protected override showWayIn(isByAd: boolean) {
    this.buttonStart.node.visible = !isByAd;
    this.nodeAd.visible = isByAd;
    if (isByAd) GameStatistics.statisCommonEvent(ENERGY_AD.event, ENERGY_AD.inPreview);
  }
  on_click_buttonStartAd() {
    if (!goToNewDay()) this.ad.play();
  }
  private startWithNewEnergy() {
    // Added outside whenInFront, so the player gets this energy whether or not the callback below
    // runs.
    mgrRoleHouseStage.addClassEnergy(CLASS_ENERGY_BY_AD);
    whenInFront(this, () => {
      // The way in by ad also pays the cost. If that fails, the panel stays open with a message
      // and the new energy is kept.
      if (!this.spend(this.cost)) return mgrAlert.alertText('体力不足~');
      this.close();
      this.enter();
    });
  }
  on_click_buttonCancel() {
    this.close();
  }

  protected enter() {
    const { stageId, fCloseCallback, fOnCloseStage } = this.context;
    playStory(this.stageData, () => {
      // Runs in playStory's callback, just before the stage opens, while the cancel button closes
      // the panel without calling it.
      fCloseCallback?.();
      this.openStage({ stageId, fOnCloseStage });
    });
  }
}
