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
      loaded();
    });
  }

  /** What a lost run has earned, while an ad may still revive the dancer. It is saved, but does not count yet. */
  private static heldEnergy = 0;

  static get curPeiZhengEnergy(): number {
    return FileRecord.getData(SAVED.pei_zheng_energy) - this.heldEnergy;
  }
  static set curPeiZhengEnergy(energy: number) {
    FileRecord.setData(SAVED.pei_zheng_energy, Math.min(energy + this.heldEnergy, this.gameCfg.peizhengFullEnergy));
  }
  /** Turns the whole score of a finished run into energy. Returns the energy from before. */
  static takeScore(score: number): number {
    const before = this.curPeiZhengEnergy;
    this.heldEnergy = 0;
    this.curPeiZhengEnergy = before + score;
    return before;
  }
  /**
   * Keeps the energy from which a revived run would go on. The score so far stays saved, whatever happens to the run.
   */
  static holdScore(before: number) {
    this.heldEnergy += this.curPeiZhengEnergy - before;
  }
  /** The player has left the run: what was held back now counts. */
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

  /** Gives the chips that this much energy has earned. Returns whether there were any. */
  static refreshChip(energy: number): boolean {
    const { unlockScore, peizhengFullEnergy } = this.gameCfg;
    const isReached = (percent: number) => energy >= Math.floor((percent / 100) * peizhengFullEnergy);
    const earned = Math.floor(((unlockScore.findLast(isReached) ?? 0) / 100) * STAFF_CHIPS);
    let isNew = false;
    for (let chip = models.mItem.getItemCount(STAFF_CHIP); chip < earned; chip += 1) {
      if (isAwarded(FIRST_CHIP + chip)) continue;
      award(FIRST_CHIP + chip);
      models.mItem.addItem(STAFF_CHIP, 1);
      isNew = true;
    }
    return isNew;
  }
}

registry.PeiZhengEnergy = PeiZhengEnergy;
declare module '../../../core/registry' {
  interface Registry {
    PeiZhengEnergy: typeof PeiZhengEnergy;
  }
}
