import type { Done } from '../../../contracts/shared';
import { RES_TYPE } from '../../../core/load/RES_TYPE';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { models } from '../../../data/models/models';
import { mgrAlert } from '../../../hub/mgrAlert';
import { SAVED } from '../saved';
import { STAFF_CHIP, STAFF_CHIPS } from './cakeStages';
import { award, isAwarded } from './levelChips';
import { type CakeSettings, type PartnerRow, partnerRowOf } from './settings';

export const SETTINGS_FILE = 'res/cfg/DouFuGameConfig.json';
/** The level under which the first chip of the staff is noted. */
const FIRST_CHIP = 21;

/** The energy that the player gathers in endless mode. It earns her the nine chips of a staff. */
export class PeiZhengEnergy {
  /** The settings, once `loadConfig` has called back. */
  static gameCfg: CakeSettings;
  /** The partner row that the last run started with, and how many runs have failed since the player reached it. */
  static curStageCfg: PartnerRow | null = null;
  static failCount = 0;

  static loadConfig(loaded: Done) {
    mgrAlert.openResWait(SETTINGS_FILE, RES_TYPE.JSON, (settings) => {
      if (!settings) return;
      this.gameCfg = settings as CakeSettings;
      this.restoreEnergy();
      loaded();
    });
  }

  /** What the current run has earned. It is saved, but counts only when the run is over. */
  private static heldEnergy = 0;

  static get curPeiZhengEnergy(): number {
    return FileRecord.getData(SAVED.pei_zheng_energy) - this.heldEnergy;
  }
  static set curPeiZhengEnergy(energy: number) {
    FileRecord.setData(SAVED.pei_zheng_energy, Math.min(energy + this.heldEnergy, this.gameCfg.peizhengFullEnergy));
  }
  /**
   * Saves the whole score of the current run. So it is never lost, even if the player leaves the run or closes the
   * page.
   */
  static holdScore(score: number) {
    const before = this.curPeiZhengEnergy;
    this.heldEnergy = Math.min(score, this.gameCfg.peizhengFullEnergy - before);
    FileRecord.setData(SAVED.pei_zheng_energy, before + this.heldEnergy);
  }
  /** The run is over: its score counts. */
  static keepScore() {
    this.heldEnergy = 0;
  }
  /** What percentage of the full energy this is. */
  static percentOf(energy: number) {
    return (energy / this.gameCfg.peizhengFullEnergy) * 100;
  }
  static getCurPartnerConfig(energy: number): PartnerRow {
    return partnerRowOf(this.gameCfg, this.percentOf(energy));
  }

  private static energyOf(percent: number) {
    return Math.floor((percent / 100) * this.gameCfg.peizhengFullEnergy);
  }
  /** Gives the chips that this much energy has earned. Returns whether there were any. */
  static refreshChip(energy: number): boolean {
    const earned = chipsOf(this.gameCfg.unlockScore.findLast((percent) => energy >= this.energyOf(percent)) ?? 0);
    let isNew = false;
    for (let chip = models.mItem.getItemCount(STAFF_CHIP); chip < earned; chip++) {
      if (isAwarded(FIRST_CHIP + chip)) continue;
      award(FIRST_CHIP + chip);
      models.mItem.addItem(STAFF_CHIP, 1);
      isNew = true;
    }
    return isNew;
  }
  /**
   * In older versions, a run that the player left lost its energy, but not its chips. They tell what she had earned.
   */
  private static restoreEnergy() {
    let chips = STAFF_CHIPS;
    while (chips > 0 && !isAwarded(FIRST_CHIP + chips - 1)) chips -= 1;
    const earned = this.energyOf(this.gameCfg.unlockScore.find((percent) => chipsOf(percent) >= chips) ?? 0);
    if (chips > 0 && FileRecord.getData(SAVED.pei_zheng_energy) < earned) {
      FileRecord.setData(SAVED.pei_zheng_energy, earned);
    }
  }
}

const chipsOf = (percent: number) => Math.floor((percent / 100) * STAFF_CHIPS);

registry.PeiZhengEnergy = PeiZhengEnergy;
declare module '../../../core/registry' {
  interface Registry {
    PeiZhengEnergy: typeof PeiZhengEnergy;
  }
}
