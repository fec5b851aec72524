import { db } from '../../../../data/tables/db';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { StagePreview } from './StagePreview';

/** The energy that the player has, beside that of a new day. */
export function energyText() {
  return `${mgrRoleHouseStage.energyCount}/${db.get_role_house_stage_config_db('1')?.maxEnergy ?? 0}`;
}

/** The preview of a stage that costs the usual energy. With an ad it is free. */
export abstract class EnergyPreview extends StagePreview {
  protected readonly startAd = 'role_house_stage_start';
  private readonly ad = new AskedAd(this.startAd, () => (this.isInFront ? this.enterByAd() : this.payInEnergy()));

  protected get energy() {
    return mgrRoleHouseStage.energyCount;
  }
  protected get energyText() {
    return energyText();
  }
  protected spend(cost: number) {
    return mgrRoleHouseStage.tryCostEnergy(cost);
  }

  on_click_buttonStartAd() {
    if (this.stageData) this.ad.play();
    else this.close();
  }
  protected enterByAd() {
    this.close();
    if (this.stageData) this.enter(this.stageData);
  }
  /** The ad has ended late, and she may be in another stage by now. She can begin this one whenever she likes. */
  private payInEnergy() {
    mgrRoleHouseStage.addEnergy(this.stageData?.costEnergyCount ?? 0);
  }

  override dispose() {
    this.ad.dispose();
    super.dispose();
  }
}
