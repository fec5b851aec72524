import { db } from '../../../../data/tables/db';
import { goToNewDay, whenInFront } from '../../../../hub/game/afterGame';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { type PreviewContext, StagePreview } from './StagePreview';

/** The player's energy, and how much a new day refills. */
export function energyText() {
  return `${mgrRoleHouseStage.energyCount}/${db.get_role_house_stage_config_db('1').maxEnergy}`;
}

/** The preview of a stage that costs the usual energy, or an ad. */
export abstract class EnergyPreview<Context extends PreviewContext> extends StagePreview<Context> {
  protected readonly startAd = 'role_house_stage_start';
  private readonly ad = this.own(new AskedAd(this.startAd, () => this.enterWithNewEnergy()));

  protected get energy() {
    return mgrRoleHouseStage.energyCount;
  }
  protected get energyText() {
    return energyText();
  }
  protected spend(cost: number) {
    return mgrRoleHouseStage.tryCostEnergy(cost);
  }
  protected giveBack(cost: number) {
    mgrRoleHouseStage.giveBackEnergy(cost);
  }

  on_click_buttonStartAd() {
    if (!goToNewDay()) this.ad.play();
  }
  /**
   * If the ad ends late, the player may be in another stage. She then keeps the energy, and can start this one later.
   */
  private enterWithNewEnergy() {
    mgrRoleHouseStage.addEnergy(this.cost);
    whenInFront(this, () => this.spend(this.cost) && this.enterByAd());
  }
  protected enterByAd() {
    this.close();
    this.enter();
  }
}
